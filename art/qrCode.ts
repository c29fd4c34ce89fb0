import { toQR } from 'toqr';
import { night, white } from './palette.ts';
import { group, path, rect } from './svg.ts';

/** The highest error correction level, because the logo in the middle hides some modules. */
const HIGH_CORRECTION = 2;

/** A QR code `size` units square on white, with a quiet zone and `middle` drawn on top. */
export function qrCode(text: string, size: number, middle: string): string {
  const modules = toQR(text, HIGH_CORRECTION);
  const side = Math.sqrt(modules.length);
  const margin = 3;
  const scale = size / (side + margin * 2);
  const dark = Array.from(modules, (on, i) =>
    on ? `M${(i % side) + margin} ${Math.floor(i / side) + margin}h1.02v1.02h-1.02z` : '',
  );
  return (
    rect(0, 0, size, size, { fill: white }) +
    group({ transform: `scale(${scale})` }, path(dark.join(''), { fill: night.ground })) +
    middle
  );
}
