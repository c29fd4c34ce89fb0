import { night, white } from './palette.ts';
import { vignette } from './scenes.ts';
import { at, circle, corners, linear, type Point, path, polygon, rect, stroke } from './svg.ts';

type Land = {
  ground: readonly string[];
  lane: string;
  river: string;
  base: readonly [string, string];
  wood: string;
};

/** A battlefield: three lanes between two bases, a river across, woods between. */
export function battlefield(
  w: number,
  h: number,
  { ground, lane, river, base, wood }: Land,
  calm = 0,
): string {
  const lanes = `M${w * 0.1} ${h * 0.86}V${h * 0.14}a${w * 0.05} ${w * 0.05} 0 0 1 ${w * 0.05} ${-w * 0.05}H${w * 0.9}M${w * 0.1} ${h * 0.9}H${w * 0.85}a${w * 0.05} ${w * 0.05} 0 0 0 ${w * 0.05} ${-w * 0.05}V${h * 0.12}M${w * 0.12} ${h * 0.88}L${w * 0.88} ${h * 0.12}`;
  const woods: Point[] = [
    [0.27, 0.3],
    [0.36, 0.5],
    [0.22, 0.56],
    [0.42, 0.24],
    [0.72, 0.7],
    [0.62, 0.5],
    [0.78, 0.46],
    [0.56, 0.78],
    [0.3, 0.42],
    [0.68, 0.6],
    [0.48, 0.34],
    [0.5, 0.68],
  ];
  const towers: Point[] = [
    [0.1, 0.32],
    [0.1, 0.56],
    [0.34, 0.09],
    [0.6, 0.09],
    [0.42, 0.9],
    [0.66, 0.9],
    [0.9, 0.44],
    [0.9, 0.68],
    [0.33, 0.67],
    [0.67, 0.33],
  ];
  return (
    rect(0, 0, w, h, { fill: linear(ground, 45) }) +
    path(
      `M0 ${h * 0.1}C${w * 0.3} ${h * 0.2} ${w * 0.35} ${h * 0.42} ${w * 0.5} ${h * 0.5}C${w * 0.66} ${h * 0.58} ${w * 0.7} ${h * 0.82} ${w} ${h * 0.9}`,
      stroke(river, w * 0.085, { 'stroke-opacity': 0.6 }),
    ) +
    woods
      .map(([x, y], i) =>
        at(
          w * x,
          h * y,
          w / 640,
          [0, 1, 2]
            .map(k =>
              circle((k - 1) * 24, (k % 2) * -14, 22 + ((i + k) % 3) * 5, {
                fill: wood,
                'fill-opacity': 0.55,
              }),
            )
            .join(''),
        ),
      )
      .join('') +
    path(lanes, stroke('#000', w * 0.062, { 'stroke-opacity': 0.2 })) +
    path(lanes, stroke(lane, w * 0.05, { 'stroke-opacity': 0.85 })) +
    towers
      .map(([x, y]) =>
        polygon(corners(4, w * 0.022, w * x, h * y), {
          fill: base[x + (1 - y) > 1 ? 1 : 0],
          stroke: white,
          'stroke-opacity': 0.5,
          'stroke-width': 2,
        }),
      )
      .join('') +
    [
      [0.1, 0.9],
      [0.9, 0.1],
    ]
      .map(
        ([x, y], i) =>
          circle(w * x, h * y, w * 0.085, { fill: base[i], 'fill-opacity': 0.35 }) +
          polygon(corners(6, w * 0.055, w * x, h * y), {
            fill: base[i],
            stroke: white,
            'stroke-width': 4,
          }),
      )
      .join('') +
    (calm ? rect(0, 0, w, h, { fill: night.deep, 'fill-opacity': calm }) : '') +
    vignette(w, h, 0.5)
  );
}

export const rift: Land = {
  ground: ['#17463F', '#0E3140', '#123A57'],
  lane: '#B89B6A',
  river: '#2AA6C9',
  base: ['#2A6EFF', '#E5344A'],
  wood: '#0B2A26',
};
export const ancient: Land = {
  ground: ['#3B4A23', '#2B2A22', '#43211C'],
  lane: '#A08A66',
  river: '#3C8A86',
  base: ['#6FBF44', '#D8402B'],
  wood: '#1B2413',
};
export const canyon: Land = {
  ground: ['#2B2A7A', '#1E1F5C', '#4A2A78'],
  lane: '#BEA16E',
  river: '#4FA3E8',
  base: ['#35CEFC', '#FF6B8A'],
  wood: '#14154A',
};
