import { blue, mint, night, white } from '../palette.ts';
import { group, linear, path, polygon, rect, slant } from '../svg.ts';
import { words } from '../text.ts';
import { H, middle, W } from './widgets.ts';

const wholePage = `M0 0H${W}V${H}H0z`;

/** Fades the page's top and bottom into the screen's colour, which tall phones show around it. */
export const fadedEnds = (area = wholePage) =>
  path(area, {
    fill: linear([night.ground, `${night.ground}/0@0.09`, `${night.ground}/0@0.9`, night.ground]),
    'fill-rule': 'evenodd',
  });

/** Dims the page except for the tap area. */
export function spotlight(x: number, y: number, w: number, h: number): string {
  const around = `${wholePage}M${x + 14} ${y}a14 14 0 0 0-14 14v${h - 28}a14 14 0 0 0 14 14h${w - 28}a14 14 0 0 0 14-14v${-(h - 28)}a14 14 0 0 0-14-14z`;
  return (
    path(around, { fill: night.deep, 'fill-opacity': 0.74, 'fill-rule': 'evenodd' }) +
    fadedEnds(around) +
    rect(x, y, w, h, { rx: 14, fill: 'none', stroke: mint, 'stroke-width': 5 })
  );
}

/** A tutorial step's speech bubble, pointing up or down at the highlighted area. */
export function says(
  step: string,
  lines: readonly string[],
  y: number,
  tip?: { x: number; up: boolean },
): string {
  const height = 96 + lines.length * 50;
  const edge = tip?.up ? y : y + height;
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

/** The hint to continue, for pages that take a tap anywhere. */
export const tapAnywhere = (y = 1252) =>
  group(
    {},
    rect(W / 2 - 176, y - 46, 352, 72, { rx: 36, fill: night.deep }),
    words('点击任意位置继续', W / 2, y, 28, { fill: mint, 'letter-spacing': 6, ...middle }),
  );
