/*
 * Draws parts of phone screens as strings of SVG, which callers join with `+`. Whatever comes
 * later in a string covers what came before, so backgrounds are written first and text last. Most
 * coordinates are absolute on the page, while badges, portraits and currency signs are drawn
 * around their own origin and then moved and scaled by `at`.
 */
import { blue, day, gold, mint, night, quiet, white } from './palette.ts';
import { lookOf, portrait } from './people.ts';
import { at, circle, glow, group, linear, path, polygon, rect, slant, stroke } from './svg.ts';
import { figures, words } from './text.ts';
import { coin, ticket } from './things.ts';

/** Pieces of the app's own screens, simplified, on a page of 750 by 1334. */

export const W = 750;
export const H = 1334;
const middle = { 'text-anchor': 'middle' } as const;
const end = { 'text-anchor': 'end' } as const;

export const statusBar = (ink: string = white) =>
  figures('9:41', 40, 32, 24, { fill: ink }) +
  rect(654, 13, 46, 22, { rx: 6, fill: 'none', stroke: ink, 'stroke-width': 2.5 }) +
  rect(658, 17, 32, 14, { rx: 3, fill: ink });

/**
 * Fills the top 128 units of the page, so content has to start below that.
 */
export const navBar = (title: string, back = true) =>
  rect(0, 0, W, 128, { fill: night.card }) +
  statusBar() +
  (back ? path('M50 66L32 84L50 102', stroke(white, 5)) : '') +
  words(title, W / 2, 97, 34, { bold: true, fill: white, ...middle });

/**
 * The shadow is the same rectangle, 5 units lower and drawn first. It reaches past the given
 * height, so stacked cards need a gap.
 */
export const card = (x: number, y: number, w: number, h: number, fill: string = day.card) =>
  rect(x, y + 5, w, h, { rx: 14, fill: '#1F2230', 'fill-opacity': 0.08 }) +
  rect(x, y, w, h, { rx: 14, fill });

/**
 * The radius is capped at half the height: a button 20 high gets 10, and from 28 up it stays 14.
 * Text is placed by its baseline, hence the shift of 0.36 of the font size below the middle. A
 * list of colours as `ground` becomes a gradient.
 */
export const button = (
  x: number,
  y: number,
  w: number,
  h: number,
  label: string,
  ground: string | readonly string[] = mint,
  ink: string = night.ground,
  size = 32,
) =>
  rect(x, y, w, h, {
    rx: Math.min(14, h / 2),
    fill: typeof ground === 'string' ? ground : linear(ground, 0),
  }) +
  words(label, x + w / 2, y + h / 2 + size * 0.36, size, {
    bold: true,
    fill: ink,
    'letter-spacing': 2,
    ...middle,
  });

/**
 * Inset by 1.5, half the stroke's width, so that the outer edge of the line lands exactly on the
 * given rectangle.
 */
export const outlined = (
  x: number,
  y: number,
  w: number,
  h: number,
  label: string,
  ink: string = night.card,
) =>
  rect(x + 1.5, y + 1.5, w - 3, h - 3, { rx: 14, fill: day.card, stroke: ink, 'stroke-width': 3 }) +
  words(label, x + w / 2, y + h / 2 + 11, 31, {
    bold: true,
    fill: ink,
    'letter-spacing': 2,
    ...middle,
  });

/**
 * The text ends at `x` and the sign follows to its right, so leave room there. At size 52 the sign
 * sits 28.6 right of `x`, 18.7 above the baseline, at a scale of 0.44.
 */
export const amount = (
  text: string,
  x: number,
  y: number,
  size: number,
  ink: string = gold,
  sign: () => string = coin,
) =>
  figures(text, x, y, size, { fill: ink, ...end }) +
  at(x + size * 0.55, y - size * 0.36, size / 118, sign());

/** A contest as the lists show it: when, what, how many, for how much. */
export function contestCard(
  y: number,
  name: string,
  people: string,
  fee: string,
  prize: string,
  time = '今天 19:30 开赛',
): string {
  // The tinted footer ends where the card does, 124 + 62 = 186, and shares its radius so that the
  // lower corners coincide.
  return (
    card(20, y, 710, 186) +
    rect(20, y + 124, 710, 62, { rx: 14, fill: '#F4F6FC' }) +
    rect(44, y + 22, 206, 38, { rx: 19, fill: '#EEF1FA' }) +
    words(time, 147, y + 49, 22, { fill: quiet.mid, ...middle }) +
    words(name, 44, y + 102, 31, { bold: true, fill: night.card }) +
    amount(prize, 664, y + 84, 52, '#E59A00') +
    words('奖池', 690, y + 112, 20, { fill: quiet.soft, ...end }) +
    words('参赛人数', 44, y + 165, 22, { fill: quiet.soft }) +
    figures(people, 142, y + 166, 25, { fill: night.card }) +
    words('入场', 560, y + 165, 22, { fill: quiet.soft }) +
    amount(fee, 648, y + 167, 28, night.card, () => ticket())
  );
}

/**
 * Figures arrive already formatted, with `salary` lacking its dollar sign. `added` has three
 * states: left out draws no button, false a plus, true a minus on grey.
 */
export type Row = {
  name: string;
  team: string;
  position: string;
  points: string;
  salary: string;
  look: number;
  shirt: string;
  added?: boolean;
};

export function playerRow(y: number, row: Row, height = 150): string {
  // Everything but the background and the dividing line hangs from this middle, so another
  // `height` changes the spacing between rows but not the size of their contents.
  const m = y + height / 2;
  return (
    rect(0, y, W, height, { fill: day.card }) +
    rect(24, y + height - 1, W - 48, 1.5, { fill: day.line }) +
    badge(row.position, 52, m) +
    at(140, m, 0.94, portrait(lookOf(row.look, row.shirt))) +
    words(row.name, 206, m - 6, 30, { bold: true, fill: night.card }) +
    words(row.team, 206, m + 34, 23, { fill: quiet.soft }) +
    figures(row.points, 470, m + 2, 36, { fill: night.card, ...middle }) +
    words('场均得分', 470, m + 34, 20, { fill: quiet.soft, ...middle }) +
    figures(`$${row.salary}`, 588, m + 14, 36, { fill: blue, ...middle }) +
    (row.added === undefined
      ? ''
      : circle(690, m, 26, { fill: row.added ? '#C6CDDF' : mint }) +
        path(
          row.added ? `M678 ${m}H702` : `M678 ${m}H702M690 ${m - 12}V${m + 12}`,
          stroke(row.added ? white : night.ground, 5),
        ))
  );
}

/**
 * Colours by position code. A code without an entry falls back to grey in `badge`.
 */
const positions: Record<string, string> = {
  PG: blue,
  SG: '#00A3D6',
  SF: '#00BA6B',
  PF: '#FF8E00',
  C: '#F34242',
  U: '#7B4DFF',
};
/**
 * Drawn around the origin, so `x` and `y` are the badge's centre and `size` scales it from there.
 */
export const badge = (code: string, x: number, y: number, size = 1) =>
  at(
    x,
    y,
    size,
    rect(-27, -17, 54, 34, { rx: 9, fill: positions[code] ?? quiet.mid }) +
      figures(code, 0, 9, 25, { fill: white, ...middle }),
  );

/** Everything goes dark but the place that can be pressed. */
export const spotlight = (x: number, y: number, w: number, h: number) =>
  path(
    `M0 0H${W}V${H}H0zM${x + 14} ${y}a14 14 0 0 0-14 14v${h - 28}a14 14 0 0 0 14 14h${w - 28}a14 14 0 0 0 14-14v${-(h - 28)}a14 14 0 0 0-14-14z`,
    { fill: night.deep, 'fill-opacity': 0.74, 'fill-rule': 'evenodd' },
  ) + rect(x, y, w, h, { rx: 14, fill: 'none', stroke: mint, 'stroke-width': 5 });

/** What the tutorial says, in a bubble whose tip points up or down at the lit place. */
export function says(
  step: string,
  lines: readonly string[],
  y: number,
  tip?: { x: number; up: boolean },
): string {
  // Two lines give 196: the last baseline is then at 162, which leaves 34 below it.
  const height = 96 + lines.length * 50;
  const edge = tip?.up ? y : y + height;
  // The base of the tip reaches 2 units into the bubble so that no seam shows between them, and
  // its point stands 30 outside. Without `tip` the bubble is a plain rounded rectangle.
  const point = tip
    ? polygon(
        [
          [tip.x - 24, edge + (tip.up ? 2 : -2)],
          [tip.x + 24, edge + (tip.up ? 2 : -2)],
          [tip.x, edge + (tip.up ? -30 : 30)],
        ],
        { fill: white },
      )
    : '';
  return (
    rect(50, y, 650, height, { rx: 24, fill: white }) +
    point +
    slant(84, y + 28, 12, 30, { fill: mint }) +
    words(step, 112, y + 55, 30, { bold: true, fill: blue }) +
    lines.map((line, i) => words(line, 86, y + 112 + i * 50, 32, { fill: night.card })).join('')
  );
}

/** The small invitation to go on where the whole page can be pressed. */
export const tapAnywhere = (y = 1252) =>
  group(
    {},
    glow(W / 2, y - 10, 130, mint, 0.25),
    words('点击任意位置继续', W / 2, y, 28, { fill: mint, 'letter-spacing': 6, ...middle }),
  );
