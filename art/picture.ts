import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, extname } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { faces } from './fonts.ts';
import { takeDefinitions } from './svg.ts';

/** One file under `src/assets/`: its size in pixels and what it shows. */
export type Picture = {
  path: string;
  width: number;
  height: number;
  /** The drawing, in units of `box`; an animated picture is drawn once for each frame. */
  draw: (frame: number) => string;
  box: readonly [number, number];
  frames: number;
  /** How long each frame is shown, in milliseconds. */
  delay: number;
};

export function picture(
  path: string,
  size: readonly [number, number],
  draw: (frame: number) => string,
  options: Partial<Pick<Picture, 'box' | 'frames' | 'delay'>> = {},
): Picture {
  const [width, height] = size;
  return { path, width, height, draw, box: size, frames: 1, delay: 80, ...options };
}

function toSvg({ draw, box, width, height }: Picture, frame = 0): string {
  const body = draw(frame);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${box.join(' ')}"><defs>${takeDefinitions()}</defs>${body}</svg>`;
}

function render(svg: string): Buffer {
  return Buffer.from(new Resvg(svg, { font: faces(svg) }).render().asPng());
}

/** GIF has no partial transparency, so edge pixels are blended with the dark background. */
async function animate(frames: Buffer[], { width, height, delay }: Picture): Promise<Buffer> {
  const ground = [0x1b, 0x1e, 0x2b];
  const pixels = Buffer.concat(
    await Promise.all(frames.map(frame => sharp(frame).ensureAlpha().raw().toBuffer())),
  );
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3] / 255;
    for (let c = 0; c < 3; c++) pixels[i + c] = pixels[i + c] * alpha + ground[c] * (1 - alpha);
    pixels[i + 3] = alpha > 0.3 ? 255 : 0;
  }
  const raw = { width, height: height * frames.length, channels: 4 as const, pageHeight: height };
  return sharp(pixels, { raw }).gif({ delay, loop: 0, effort: 10 }).toBuffer();
}

/** A PNG above this size in bytes is reduced to 256 colours. */
const FULL_COLOUR_LIMIT = 60_000;

/** Renders a picture in the format of its file extension. */
export async function encode(item: Picture): Promise<Buffer> {
  const frames = Array.from({ length: item.frames }, (_, i) => render(toSvg(item, i)));
  switch (extname(item.path)) {
    case '.jpg':
      return sharp(frames[0])
        .flatten({ background: '#191C27' })
        .jpeg({ quality: 84, mozjpeg: true, chromaSubsampling: '4:4:4' })
        .toBuffer();
    case '.gif':
      return animate(frames, item);
    default: {
      const full = await sharp(frames[0]).png({ effort: 10 }).toBuffer();
      if (full.length < FULL_COLOUR_LIMIT) return full;
      return sharp(frames[0]).png({ palette: true, quality: 100, effort: 10 }).toBuffer();
    }
  }
}

export async function write(item: Picture, folder: string): Promise<number> {
  const file = `${folder}/${item.path}`;
  const data = await encode(item);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
  return data.length;
}
