import { type Motif, motif } from './motifs.ts';
import { brightness, mix, tone, white } from './palette.ts';
import {
  type Attributes,
  at,
  circle,
  clip,
  corners,
  group,
  linear,
  path,
  polygon,
  rect,
} from './svg.ts';
import { fitted } from './text.ts';

/** Emblem outlines, about 96 units high and centred on the origin. */
const outlines = {
  shield:
    'M0 -49C13 -42 28 -40 42 -40V-4C42 24 22 40 0 49C-22 40 -42 24 -42 -4V-40C-28 -40 -13 -42 0 -49z',
  round: 'M0 -47A47 47 0 1 0 0.01 -47z',
  plate:
    'M-36 -45H36A6 6 0 0 1 42 -39V6C42 28 20 42 0 49C-20 42 -42 28 -42 6V-39A6 6 0 0 1 -36 -45z',
  hexagon: 'M0 -49L43 -25V25L0 49L-43 25V-25z',
  blade: 'M-30 -44H46L38 18L0 48L-40 22z',
  wedge: 'M-46 -38L0 -48L46 -38L34 28L0 48L-34 28z',
  badge: 'M-28 -47H28L46 -29V29L28 47H-28L-46 29V-29z',
} as const;
export type Outline = keyof typeof outlines;

type Pattern = (color: string) => string;
const bars =
  (turn: number, count: number): Pattern =>
  color =>
    group(
      { transform: `rotate(${turn})` },
      ...Array.from({ length: count }, (_, i) =>
        rect(-50 + (i * 2 + 1) * (100 / (count * 2 + 1)), -75, 100 / (count * 2 + 1), 150, {
          fill: color,
        }),
      ),
    );

/** Background patterns for the letters, like those of shirts and pennants. */
const patterns = {
  plain: () => '',
  stripes: bars(0, 3),
  hoops: bars(90, 2),
  sash: color =>
    polygon(
      [
        [-60, 30],
        [30, -60],
        [62, -60],
        [-60, 62],
      ],
      { fill: color },
    ),
  halves: color => rect(0, -60, 60, 120, { fill: color }),
  quarters: color => rect(0, -60, 60, 62, { fill: color }) + rect(-60, 2, 60, 60, { fill: color }),
  chief: color => rect(-60, -60, 120, 42, { fill: color }),
  chevron: color =>
    polygon(
      [
        [-60, 62],
        [0, 14],
        [60, 62],
        [60, 92],
        [0, 44],
        [-60, 92],
      ],
      { fill: color },
    ) +
    polygon(
      [
        [-60, 20],
        [0, -28],
        [60, 20],
        [60, 44],
        [0, -4],
        [-60, 44],
      ],
      { fill: color, 'fill-opacity': 0.5 },
    ),
  rays: color =>
    corners(8, 90, 0, 6)
      .map(([x, y]) =>
        polygon(
          [
            [0, 6],
            [x, y],
            [x * 0.8 - y * 0.3, y * 0.8 + x * 0.3],
          ],
          { fill: color, 'fill-opacity': 0.55 },
        ),
      )
      .join(''),
  split: color =>
    polygon(
      [
        [60, -60],
        [60, 60],
        [-30, 60],
        [14, -60],
      ],
      { fill: color },
    ),
} as const satisfies Record<string, Pattern>;
export type PatternName = keyof typeof patterns;

export type Crest = {
  outline: Outline;
  pattern: PatternName;
  colors: readonly [field: string, second: string];
  sign: Motif;
  /** One line, or two where a name is too long to be read in one. */
  lines: readonly string[];
  lean?: boolean;
};

/** Letters that stay readable on any pattern: white or dark, with a broad edge of the opposite tone. */
function lettering({ lines, colors: [field], lean }: Crest): string {
  const light = brightness(field) < 0.72;
  const fill = light ? white : tone(field, -0.86);
  const edge = light ? tone(field, -0.55) : white;
  const bare = { fill, 'font-style': lean ? 'italic' : undefined };
  const edged = {
    ...bare,
    stroke: edge,
    'stroke-width': 9,
    'stroke-linejoin': 'round',
    'paint-order': 'stroke',
  };
  if (lines.length === 1) return fitted(lines[0], 0, 13, 74, 47, edged);
  const both = (style: Attributes) =>
    fitted(lines[0], 0, -1, 66, 33, style) + fitted(lines[1], 0, 25, 66, 33, style);
  // Draw the fill again on top, because the second line's stroke covers the bottom of the first.
  return both(edged) + both(bare);
}

/** A team's emblem, centred on the origin in a 100 × 100 box. */
export function crest(item: Crest): string {
  const { outline, pattern, colors, sign, lines } = item;
  const [field, second] = colors;
  const shape = (scale: number, fill: string) => at(0, 0, scale, path(outlines[outline], { fill }));
  const inside = clip(path(outlines[outline], { transform: 'scale(0.83)' }));
  const behindSign = pattern === 'chief' ? second : field;
  const contrasts = Math.abs(brightness(second) - brightness(behindSign)) > 0.25;
  const signColor = contrasts ? second : brightness(behindSign) > 0.6 ? tone(field, -0.7) : white;
  return (
    shape(1, tone(field, -0.5)) +
    shape(0.94, white) +
    shape(0.83, linear([tone(field, 0.16), field], 60)) +
    group(
      { 'clip-path': inside },
      patterns[pattern](contrasts ? mix(field, second, 0.45) : second),
      polygon(
        [
          [60, -60],
          [60, 60],
          [-60, 60],
        ],
        { fill: '#000', 'fill-opacity': 0.1 },
      ),
    ) +
    at(0, lines.length > 1 ? -29 : -24, lines.length > 1 ? 0.62 : 0.82, motif(sign, signColor)) +
    lettering(item)
  );
}

/** A flag's colours in a round emblem with the country's letters below. */
export function flagCrest(code: string, flag: string, ring: string): string {
  const inside = clip(circle(0, 0, 41));
  const style = {
    fill: white,
    stroke: '#12141D',
    'stroke-width': 9,
    'stroke-linejoin': 'round',
    'paint-order': 'stroke',
  };
  return (
    circle(0, 0, 48, { fill: tone(ring, -0.35) }) +
    circle(0, 0, 45, { fill: white }) +
    group(
      { 'clip-path': inside },
      flag,
      polygon(
        [
          [60, -60],
          [60, 60],
          [-60, 60],
        ],
        { fill: '#000', 'fill-opacity': 0.08 },
      ),
    ) +
    fitted(code, 0, 27, 66, 36, style)
  );
}
