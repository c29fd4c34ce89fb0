import { mint, white } from './palette.ts';
import { at, group, polygon } from './svg.ts';
import { letters } from './text.ts';

/** The Z of the product: two bars and a stroke of light between them, leaning forward. */
export const mark = (bars: string = white, light: string = mint) =>
  polygon(
    [
      [-29, -42],
      [50, -42],
      [43.5, -19],
      [-35.5, -19],
    ],
    { fill: bars },
  ) +
  polygon(
    [
      [9, -13],
      [42, -13],
      [-9, 13],
      [-42, 13],
    ],
    { fill: light },
  ) +
  polygon(
    [
      [-43.5, 19],
      [35.5, 19],
      [29, 42],
      [-50, 42],
    ],
    { fill: bars },
  );

export const wordmark = (color: string = white, size = 30) =>
  letters('ZEMBRIX', 0, 0, size, {
    fill: color,
    'font-style': 'italic',
    'text-anchor': 'middle',
    'letter-spacing': size * 0.04,
  });

/** The mark above the wordmark, in a 100 × 100 box. */
export const logo = (color: string = white, light: string = mint) =>
  group({}, at(0, -15, 0.62, mark(color, light)), at(0, 39, 1, wordmark(color, 28)));
