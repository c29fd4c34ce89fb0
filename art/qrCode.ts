import { toQR } from 'toqr';
import { night, white } from './palette.ts';
import { group, path, rect } from './svg.ts';

/** Enough spare modules that the mark in the middle may hide some. */
const HIGH_CORRECTION = 2;

/** A QR code of `size` on white, with a quiet margin and something in its middle. */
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
