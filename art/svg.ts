/** Functions that return the SVG elements of the drawings as strings. */

export type Attributes = Record<string, string | number | undefined>;
export type Point = readonly [number, number];

let definitions: string[] = [];

/** Returns and clears the `<defs>` collected since the last call. Call it once per picture. */
export function takeDefinitions(): string {
  const all = definitions.join('');
  definitions = [];
  return all;
}

function define(make: (id: string) => string): string {
  const id = `d${definitions.length}`;
  definitions.push(make(id));
  return `url(#${id})`;
}

const round = (n: number) => String(Math.round(n * 1000) / 1000);

export function element(name: string, attributes: Attributes, ...children: string[]): string {
  const list = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? round(value) : value}"`);
  return `<${name}${list.join('')}>${children.join('')}</${name}>`;
}

export const path = (d: string, a: Attributes = {}) => element('path', { d, ...a });
export const circle = (cx: number, cy: number, r: number, a: Attributes = {}) =>
  element('circle', { cx, cy, r, ...a });
export const ellipse = (cx: number, cy: number, rx: number, ry: number, a: Attributes = {}) =>
  element('ellipse', { cx, cy, rx, ry, ...a });
export const rect = (x: number, y: number, w: number, h: number, a: Attributes = {}) =>
  element('rect', { x, y, width: w, height: h, ...a });
export const polygon = (points: readonly Point[], a: Attributes = {}) =>
  element('polygon', { points: points.map(p => p.map(round).join(',')).join(' '), ...a });
export const group = (a: Attributes, ...children: string[]) => element('g', a, ...children);

/** Places `body` at x, y, scaled and rotated about its own origin. */
export const at = (x: number, y: number, scale: number, body: string, turn = 0) =>
  group(
    { transform: `translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${round(scale)})` },
    body,
  );

/** The attributes of an unfilled stroke with round caps and joins. */
export const stroke = (color: string, width: number, a: Attributes = {}): Attributes => ({
  fill: 'none',
  stroke: color,
  'stroke-width': width,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
  ...a,
});

/**
 * Gradient stops, written `color` or `color/opacity`. They are evenly spaced unless they end in
 * `@offset`.
 */
function stops(colors: readonly string[]): string[] {
  return colors.map((stop, i) => {
    const [paint, place] = stop.split('@');
    const [color, opacity] = paint.split('/');
    return element('stop', {
      offset: place ?? i / (colors.length - 1),
      'stop-color': color,
      'stop-opacity': opacity,
    });
  });
}

/** A gradient from top to bottom, or along an angle in degrees (0 from left to right). */
export function linear(colors: readonly string[], angle = 90): string {
  const [x, y] = [Math.cos((angle * Math.PI) / 180) / 2, Math.sin((angle * Math.PI) / 180) / 2];
  const ends = { x1: 0.5 - x, y1: 0.5 - y, x2: 0.5 + x, y2: 0.5 + y };
  return define(id => element('linearGradient', { id, ...ends }, ...stops(colors)));
}

export function radial(colors: readonly string[], cx = 0.5, cy = 0.5, r = 0.5): string {
  return define(id => element('radialGradient', { id, cx, cy, r }, ...stops(colors)));
}

export function clip(shape: string): string {
  return define(id => element('clipPath', { id }, shape));
}

export function blur(amount: number): string {
  const box = { x: '-50%', y: '-50%', width: '200%', height: '200%' };
  return define(id =>
    element('filter', { id, ...box }, element('feGaussianBlur', { stdDeviation: amount })),
  );
}

/** A radial glow of one colour, to put behind a picture's main subject. */
export const glow = (x: number, y: number, r: number, color: string, opacity = 0.5) =>
  circle(x, y, r, { fill: radial([`${color}/${opacity}`, `${color}/0`]) });

/** A bar leaning forward like the letters of the wordmark. */
export const slant = (x: number, y: number, w: number, h: number, a: Attributes = {}) =>
  polygon(
    [
      [x + h * LEAN, y],
      [x + w + h * LEAN, y],
      [x + w, y + h],
      [x, y + h],
    ],
    a,
  );

/** How far leaning shapes move to the right for each unit of height. */
export const LEAN = 0.27;

/** Corners of a regular polygon, the first one on top. */
export const corners = (count: number, r: number, cx = 0, cy = 0, turn = 0): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((turn - 90 + (i * 360) / count) * Math.PI) / 180;
    return [cx + r * Math.cos(angle), cy + r * Math.sin(angle)] as const;
  });

/** A star with its points on `r` and its notches on `r * depth`. */
export const star = (
  cx: number,
  cy: number,
  r: number,
  a: Attributes = {},
  points = 5,
  depth = 0.45,
) => {
  const outer = corners(points, r, cx, cy);
  const inner = corners(points, r * depth, cx, cy, 180 / points);
  return polygon(
    outer.flatMap((p, i) => [p, inner[i]]),
    a,
  );
};
