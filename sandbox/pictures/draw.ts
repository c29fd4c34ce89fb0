import { Resvg } from '@resvg/resvg-js';
import { faces } from '../../art/fonts';
import { takeDefinitions } from '../../art/svg';

export type Drawing = {
  width: number;
  height: number;
  /** The SVG view box; defaults to the picture's size. */
  box?: readonly [x: number, y: number, width: number, height: number];
  draw: () => string;
};

/** Falls back to the system's fonts if the artwork's Chinese font is missing. */
function fontsFor(svg: string) {
  try {
    return faces(svg);
  } catch {
    return { loadSystemFonts: true };
  }
}

export function toPng({ width, height, box = [0, 0, width, height], draw }: Drawing): Buffer {
  const body = draw();
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box.join(' ')}"><defs>${takeDefinitions()}</defs>${body}</svg>`;
  return Buffer.from(new Resvg(svg, { font: fontsFor(svg) }).render().asPng());
}
