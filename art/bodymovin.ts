import type { Point } from './svg.ts';

/** The parts of the Bodymovin format that the animations are built from. */

type Bezier = { i: number[][]; o: number[][]; v: number[][]; c: boolean };

export const short = (n: number) => Math.round(n * 100) / 100;

/** Converts an SVG path of absolute M, L, H, V, C and Z commands to Bodymovin's Bezier form. */
export function bezier(
  d: string,
  move: (x: number, y: number) => Point = (x, y) => [x, y],
): Bezier {
  const parts = d.match(/[MLHVCZ]|-?\d*\.?\d+/gi) ?? [];
  const shape: Bezier = { i: [], o: [], v: [], c: /z/i.test(d) };
  let [x, y, at] = [0, 0, 0];
  const number = () => Number(parts[at++]);
  const add = () => {
    shape.v.push(move(x, y).map(short));
    shape.i.push([0, 0]);
    shape.o.push([0, 0]);
  };
  const offset = (px: number, py: number) => {
    const [from, to] = [move(x, y), move(px, py)];
    return [short(to[0] - from[0]), short(to[1] - from[1])];
  };
  let command = 'M';
  while (at < parts.length) {
    if (/[a-z]/i.test(parts[at])) command = parts[at++].toUpperCase();
    if (command === 'Z') break;
    if (command === 'C') {
      shape.o[shape.o.length - 1] = offset(number(), number());
      const [hx, hy] = [number(), number()];
      [x, y] = [number(), number()];
      add();
      shape.i[shape.i.length - 1] = offset(hx, hy);
    } else {
      if (command !== 'V') x = number();
      if (command !== 'H') y = number();
      add();
    }
  }
  return shape;
}

export const still = (k: unknown) => ({ a: 0, k });
export const rgba = (color: string) =>
  still([...[1, 3, 5].map(i => short(Number.parseInt(color.slice(i, i + 2), 16) / 255)), 1]);

type Key = [frame: number, value: number[]];

/** An animated value that eases between keyframes. */
export function moving(keys: Key[]) {
  const steps = keys.slice(0, -1).map(([t, s], n) => ({
    t,
    s,
    e: keys[n + 1][1],
    i: { x: s.map(() => 0.5), y: s.map(() => 1) },
    o: { x: s.map(() => 0.4), y: s.map(() => 0) },
  }));
  return { a: 1, k: [...steps, { t: keys[keys.length - 1][0] }] };
}

export const transform = (parts: Record<string, unknown> = {}) => ({
  o: still(100),
  r: still(0),
  p: still([0, 0, 0]),
  a: still([0, 0, 0]),
  s: still([100, 100, 100]),
  ...parts,
});
export const groupEnd = {
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
  sk: still(0),
  sa: still(0),
};

export const filled = (shapes: Bezier[], color: string, opacity = 100) => ({
  ty: 'gr',
  it: [
    ...shapes.map(k => ({ ty: 'sh', ks: still(k) })),
    { ty: 'fl', c: rgba(color), o: still(opacity), r: 1 },
    groupEnd,
  ],
});
