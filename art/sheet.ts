/*
 * Lays pictures out in a grid and writes it as one PNG. The loop resizes each picture once, queues
 * it twice as an overlay and collects SVG for the two panels and the caption. That SVG becomes the
 * base image, and the overlays are composited onto it, so the panels lie behind the pictures.
 */
import { writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import type { Picture } from './picture.ts';

/** Writes a contact sheet that shows each picture on a dark and on a light background. */
export async function contactSheet(
  pictures: Picture[],
  assets: string,
  file: string,
  cell: number,
) {
  const columns = Math.max(1, Math.floor(1500 / (cell * 2 + 24)));
  // A tile holds two panels of cell + 8 side by side, and 34 extra units of height for the margins
  // and caption. With a cell of 120 a tile is 264 wide, so 5 columns fit in 1500.
  const [wide, high] = [cell * 2 + 24, cell + 34];
  const rows = Math.ceil(pictures.length / columns);
  const layers: OverlayOptions[] = [];
  const captions: string[] = [];
  for (const [i, { path }] of pictures.entries()) {
    const [x, y] = [(i % columns) * wide, Math.floor(i / columns) * high];
    const input = await sharp(join(assets, path))
      .resize(cell, cell, { fit: 'inside', withoutEnlargement: false })
      .toBuffer({ resolveWithObject: true });
    // Centres the picture by half the spare space. The shift rounds down because sharp takes whole
    // pixel offsets: a height of 75 in a cell of 120 gives 45 >> 1 = 22.
    const [dx, dy] = [(cell - input.info.width) >> 1, (cell - input.info.height) >> 1];
    layers.push({ input: input.data, left: x + 6 + dx, top: y + 6 + dy });
    layers.push({ input: input.data, left: x + 14 + cell + dx, top: y + 6 + dy });
    captions.push(
      `<rect x="${x + 2}" y="${y + 2}" width="${cell + 8}" height="${cell + 8}" fill="#191C27"/>`,
      `<rect x="${x + 10 + cell}" y="${y + 2}" width="${cell + 8}" height="${cell + 8}" fill="#F6F7FD"/>`,
      `<text x="${x + 4}" y="${y + cell + 24}" font-family="DejaVu Sans" font-size="10">${basename(path)}</text>`,
    );
  }
  const size = { width: columns * wide, height: rows * high };
  const page = `<svg xmlns="http://www.w3.org/2000/svg" ${Object.entries(size)
    .map(([k, v]) => `${k}="${v}"`)
    .join(' ')}><rect width="100%" height="100%" fill="#9AA0B5"/>${captions.join('')}</svg>`;
  // The image is complete before the write begins, so a failure in sharp leaves an existing file
  // untouched.
  writeFileSync(file, await sharp(Buffer.from(page)).composite(layers).png().toBuffer());
}
