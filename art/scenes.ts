import { blue, mint, night, white } from './palette.ts';
import { circle, glow, group, linear, path, polygon, radial, rect, stroke } from './svg.ts';

/** Beams of floodlight, leaning like the wordmark. */
export function beams(w: number, h: number, colors: readonly string[], opacity = 0.12): string {
  return colors
    .map((color, i) => {
      // Each beam gets an equal column, wide at even places and half as wide at odd ones. For w
      // 750, h 375 and four colours the first has x 93.75 and width 150: its top runs from 195 to
      // 345, its bottom from 3.75 to 153.75.
      const x = (w * (i + 0.5)) / colors.length;
      const width = w * (i % 2 ? 0.1 : 0.2);
      return polygon(
        [
          [x + h * 0.27, 0],
          [x + width + h * 0.27, 0],
          [x + width * 0.4, h],
          [x - width * 0.6, h],
        ],
        { fill: linear([`${color}/${opacity}`, `${color}/0`]) },
      );
    })
    .join('');
}

/** The background of night scenes: a dark gradient, two glows and floodlight beams. */
export function nightScene(
  w: number,
  h: number,
  colors: readonly [string, string] = [mint, blue],
  top: string = night.raised,
): string {
  const [near, far] = colors;
  // `far` glows strongly at the upper left, `near` faintly at the right. In the beams white takes
  // the even places and comes out wide, the two colours narrow.
  return (
    rect(0, 0, w, h, { fill: linear([top, night.ground, night.deep]) }) +
    glow(w * 0.15, h * 0.1, w * 0.7, far, 0.35) +
    glow(w * 0.9, h * 0.55, w * 0.6, near, 0.16) +
    beams(w, h, [white, far, white, near], 0.1)
  );
}

/** Confetti for pictures of wins. `seed` determines the positions. */
export function confetti(
  w: number,
  h: number,
  count: number,
  colors: readonly string[],
  seed = 7,
): string {
  let state = seed;
  const random = () => {
    // A Lehmer generator with modulus 2^31 - 1, whose products stay below 2^53 and are therefore
    // exact. A seed of 0 would stay 0 and pile the pieces up in one corner, so pass a positive
    // whole number below the modulus.
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
  return Array.from({ length: count }, (_, i) => {
    // Each piece uses five random numbers, these four and then the opacity. Adding or reordering a
    // call changes the picture for every existing seed.
    const [x, y, size, turn] = [random() * w, random() * h, 9 + random() * 13, random() * 360];
    const fill = colors[i % colors.length];
    const shape =
      i % 4 === 0
        ? circle(0, 0, size * 0.4, { fill })
        : rect(-size / 2, -size / 4, size, size / 2, { fill, rx: 1 });
    return group(
      {
        transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)})`,
        opacity: (0.5 + random() * 0.5).toFixed(2),
      },
      shape,
    );
  }).join('');
}

/** Half a basketball court from above, in a 100 × 94 box with the basket at the top. */
export const courtLines = (color: string, width = 0.8) =>
  group(
    stroke(color, width, { 'stroke-linecap': 'butt' }),
    rect(0.5, 0.5, 99, 93),
    rect(34, 0.5, 32, 38),
    path('M38 38.5A12 12 0 0 0 62 38.5'),
    path('M38 38.5A12 12 0 0 1 62 38.5', { 'stroke-dasharray': '3 2.5' }),
    path('M6 .5V28A47.5 47.5 0 0 0 94 28V.5'),
    path('M42 8H58M44 8a6 6 0 0 0 12 0'),
    circle(50, 10, 1.5),
    path('M38 93.5A12 12 0 0 1 62 93.5'),
  );

/** An upright football pitch in a box 100 wide and `h` high. */
export const pitchLines = (color: string, h: number, width = 0.8) =>
  group(
    stroke(color, width, { 'stroke-linecap': 'butt' }),
    rect(2, 2, 96, h - 4),
    path(`M2 ${h / 2}H98`),
    circle(50, h / 2, 11),
    rect(26, 2, 48, 15),
    rect(38, 2, 24, 6),
    path('M41 17A11 11 0 0 0 59 17'),
    rect(26, h - 17, 48, 15),
    rect(38, h - 8, 24, 6),
    path(`M41 ${h - 17}A11 11 0 0 1 59 ${h - 17}`),
  );

/** Grass mown in stripes. */
export const grass = (w: number, h: number, stripes: number, light = '#1FA35C', dark = '#178F4E') =>
  Array.from({ length: stripes }, (_, i) =>
    rect(0, (i * h) / stripes, w, h / stripes + 1, { fill: i % 2 ? light : dark }),
  ).join('');

/**
 * Clear up to half the radius, then darkening to `opacity` at the end.
 */
export const vignette = (w: number, h: number, opacity = 0.45) =>
  rect(0, 0, w, h, { fill: radial(['#000000/0@0.5', `#000000/${opacity}`], 0.5, 0.45, 0.75) });
