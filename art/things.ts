/*
 * Draws the game's objects as SVG strings, stacking flat shapes from back to front. Many functions
 * build their outline twice: once painted, and once bare for `shaded`, which uses it to clip a
 * dark overlay. Gradients, clips and blurs are stored in svg.ts under ids that restart with each
 * picture, so call these functions anew for every picture; a string kept from an earlier one would
 * point to missing or wrong definitions.
 */
import { blue, gold, leather, metal, mint, night, silver, sky, tone, white } from './palette.ts';
import {
  at,
  blur,
  circle,
  clip,
  corners,
  ellipse,
  group,
  linear,
  path,
  polygon,
  radial,
  rect,
  star,
  stroke,
} from './svg.ts';
import { letters } from './text.ts';

/**
 * The game's objects, each centred on the origin in a 100 × 100 box, to be placed with `at`. Light
 * comes from the upper left, so the lower right half is one flat tone darker. Nothing has an
 * outline.
 */

/** Darkens a shape's lower right half to give it depth. */
const shaded = (shape: string, opacity = 0.16, edge = 'M60 -60V60H-60L12 -12z') =>
  group({ 'clip-path': clip(shape) }, path(edge, { fill: '#000', 'fill-opacity': opacity }));

/**
 * Lies just below an object's 100-unit box. The default width of 60 gives radii of 30 and about
 * 5.5 before the blur.
 */
export const shadow = (width = 60, y = 52, opacity = 0.35) =>
  ellipse(0, y, width / 2, width / 11, { fill: '#000', 'fill-opacity': opacity, filter: blur(3) });

export function coin(): string {
  // Bare copy of the face for the clip. It has the radius of the painted face, 37, so the shade
  // stays off the darker ring that reaches to 42.
  const face = circle(0, 0, 37);
  return (
    circle(0, 0, 50, { fill: linear([metal.light, metal.base, metal.shade], 50) }) +
    circle(0, 0, 42, { fill: metal.deep }) +
    circle(0, 0, 37, { fill: metal.base }) +
    shaded(face, 0.12) +
    path(
      'M15 -13A20 20 0 1 0 20 4H3',
      stroke(metal.deep, 9, { 'stroke-linecap': 'butt', 'stroke-linejoin': 'miter' }),
    ) +
    path('M-31 -16A35 35 0 0 1 -10 -33', stroke(white, 4, { 'stroke-opacity': 0.75 }))
  );
}

/**
 * The two arcs of radius 8 bend inward and cut the notches halfway up each end.
 */
const ticketShape = 'M-48 -25H48V-8a8 8 0 0 0 0 16V25H-48V8a8 8 0 0 0 0 -16z';

/** A ticket lying aslant, with notched ends and two slots. */
export function ticket(color = sky, turn = -45): string {
  // The shading edge runs along the ticket because the body is turned afterwards. At -45 degrees
  // the middle of the lower side, 0, 25, moves to about 17.7, 17.7, so the dark half ends up at
  // the lower right. A different turn needs another edge.
  const body =
    path(ticketShape, { fill: linear([tone(color, 0.35), color], 60) }) +
    shaded(path(ticketShape), 0.14, 'M-60 4L60 -8V60H-60z') +
    [-27, 27]
      .map(x => path(`M${x} -17V17`, stroke(white, 4, { 'stroke-dasharray': '1 8.3' })))
      .join('') +
    star(0, 1, 15, { fill: white });
  return at(0, 0, 1, body, turn);
}

/**
 * The lower edge zigzags between 46 and 37 in six steps of about 11.3, from x = 34 back to -34.
 */
const couponShape =
  'M-34 46V-38a10 10 0 0 1 10 -10H24a10 10 0 0 1 10 10V46L22.7 37 11.3 46 0 37 -11.3 46 -22.7 37z';

export function coupon(): string {
  return (
    path(couponShape, {
      fill: linear([white, '#FFF1C9'], 60),
      stroke: '#FCBA35',
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }) +
    shaded(path(couponShape), 0.05) +
    rect(-20, -34, 40, 7, { rx: 3.5, fill: '#FCBA35' }) +
    [-16, 0, 16].map(x => circle(x, 2, 5, { fill: '#FCBA35' })).join('') +
    rect(-20, 18, 24, 5, { rx: 2.5, fill: '#F3DDA6' })
  );
}

const bowl = 'M-29 -42H29V-14C29 8 15 19 0 21C-15 19 -29 8 -29 -14z';

/**
 * Any palette with the same tone names works. The handles and stem come before the bowl, which
 * hides their inner ends. The shading edge is nearly upright here, so it darkens the bowl's right
 * side instead of a diagonal half.
 */
export function trophy(tones = metal): string {
  // One handle is drawn for the right and mirrored by a horizontal scale of -1. The left one takes
  // the base tone and the right one the shade tone, since mirroring alone would light both alike.
  const handle = (side: number) =>
    at(
      0,
      0,
      1,
      group(
        { transform: `scale(${side} 1)` },
        path('M27 -33H43C43 -13 36 -4 23 -3', stroke(side < 0 ? tones.base : tones.shade, 6.5)),
      ),
    );
  return (
    handle(-1) +
    handle(1) +
    path('M-6 17H6L10 34H-10z', { fill: tones.shade }) +
    path(bowl, { fill: linear([tones.light, tones.base], 35) }) +
    shaded(path(bowl), 0.14, 'M4 -60L14 60H60V-60z') +
    rect(-33, -49, 66, 10, { rx: 5, fill: tones.light }) +
    path('M-20 -33V-14C-20 -5 -17 1 -12 6', stroke(white, 4, { 'stroke-opacity': 0.7 })) +
    star(1, -12, 12, { fill: tones.deep, 'fill-opacity': 0.75 }) +
    rect(-19, 31, 38, 8, { rx: 3, fill: tones.base }) +
    rect(-27, 37, 54, 13, { rx: 4, fill: night.line }) +
    rect(-12, 41, 24, 5, { rx: 2, fill: tones.base })
  );
}

/**
 * The gradient's centre at 0.34, 0.3 of the box is the point -16, -20, towards the light. The
 * seams run out to 52 so that they reach the rim of 50 at any rotation, and the clip trims the
 * excess.
 */
export function basketball(): string {
  const ball = circle(0, 0, 50);
  const seam = stroke(leather.deep, 3.4);
  return (
    circle(0, 0, 50, {
      fill: radial([leather.light, `${leather.base}@0.55`, leather.shade], 0.34, 0.3, 0.8),
    }) +
    group(
      { 'clip-path': clip(ball), transform: 'rotate(-18)' },
      path('M0 -52V52M-52 0H52M-36 -40C-14 -18 -14 18 -36 40M36 -40C14 -18 14 18 36 40', seam),
    ) +
    path('M-36 -20A41 41 0 0 1 -12 -39', stroke(white, 5, { 'stroke-opacity': 0.45 }))
  );
}

export function football(): string {
  const ball = circle(0, 0, 50);
  const ink = night.raised;
  // The middle patch. `outer` uses the same turn of 8 degrees, so the seams between matching
  // corners run straight out from the centre.
  const inner = corners(5, 19, 0, 0, 8);
  const outer = corners(5, 39, 0, 0, 8);
  // Rim patches sit at 44 = 8 + 36 degrees, midway between the seams. Their centres at 51 are
  // outside the ball, so the clip leaves just the inner part. Adding 180 points one corner back at
  // the centre, reaching in to 51 - 17 = 34.
  const patches = corners(5, 51, 0, 0, 44).map(([x, y], i) =>
    polygon(corners(5, 17, x, y, 44 + i * 72 + 180), { fill: ink }),
  );
  const seams = inner.map((p, i) => path(`M${p.join(' ')}L${outer[i].join(' ')}`, stroke(ink, 3)));
  // Links neighbouring seam ends through a point at radius 38 in the direction of the patch
  // between them. That point lies beneath the patch, which is painted later, so the bend is
  // hidden. The remainder by 5 joins the last corner to the first.
  const ring = outer.map((p, i) => {
    const [x, y] = corners(5, 38, 0, 0, 44)[i];
    const next = outer[(i + 1) % 5];
    return path(`M${p.join(' ')}L${x} ${y}L${next.join(' ')}`, stroke(ink, 3));
  });
  return (
    circle(0, 0, 50, { fill: radial([white, '#F2F4FA@0.6', '#C3CADB'], 0.36, 0.3, 0.8) }) +
    group(
      { 'clip-path': clip(ball) },
      polygon(inner, { fill: ink }),
      ...seams,
      ...ring,
      ...patches,
    ) +
    shaded(ball, 0.08) +
    circle(0, 0, 49, { fill: 'none', stroke: '#DCE1EC', 'stroke-width': 2.5 })
  );
}

const padShape =
  'M-22 -26H22C38 -26 47 -15 48 2L50 22C51 36 35 40 28 29L19 17H-19L-28 29C-35 40 -51 36 -50 22L-48 2C-47 -15 -38 -26 -22 -26z';

/**
 * `color` affects the body alone. The four buttons stand around 19, -3, with offsets of 11
 * sideways and 9 up and down.
 */
export function gamepad(color = blue): string {
  return (
    path(padShape, { fill: linear([tone(color, 0.3), color], 60) }) +
    shaded(path(padShape), 0.15) +
    path('M-25 -15V5M-35 -5H-15', stroke(white, 7)) +
    circle(19, -12, 4.5, { fill: mint }) +
    circle(30, -3, 4.5, { fill: gold }) +
    circle(8, -3, 4.5, { fill: white, 'fill-opacity': 0.5 }) +
    circle(19, 6, 4.5, { fill: white, 'fill-opacity': 0.5 })
  );
}

/**
 * The order makes the overlaps work: the lid, from -26 to -6, covers the top of the box and the
 * lower edge of the bow, and the last strip darkens the lid's lower edge.
 */
export function gift(color = blue): string {
  const box = rect(-38, -8, 76, 54, { rx: 5 });
  return (
    rect(-38, -8, 76, 54, { rx: 5, fill: linear([tone(color, 0.2), color], 60) }) +
    shaded(box, 0.15) +
    rect(-8, -8, 16, 54, { fill: gold }) +
    path(
      'M0 -26C-8 -54 -38 -50 -32 -34C-29 -26 -12 -25 0 -26C12 -25 29 -26 32 -34C38 -50 8 -54 0 -26z',
      stroke(gold, 7),
    ) +
    rect(-44, -26, 88, 20, { rx: 5, fill: tone(color, 0.25) }) +
    rect(-8, -26, 16, 20, { fill: metal.light }) +
    rect(-44, -10, 88, 4, { fill: '#000', 'fill-opacity': 0.15 })
  );
}

/** A red envelope for gifts of money. */
export function redPocket(): string {
  // Used for both the shade and the flap. The flap is drawn out to 40 on each side, and this clip
  // cuts it to the paper's width of 36 and its rounded corners.
  const paper = rect(-36, -48, 72, 96, { rx: 8 });
  return (
    rect(-36, -48, 72, 96, { rx: 8, fill: linear(['#FF6A55', '#E5342B'], 60) }) +
    shaded(paper, 0.1) +
    group(
      { 'clip-path': clip(paper) },
      path('M-40 -50H40V-16C20 2 -20 2 -40 -16z', { fill: '#C9261F' }),
    ) +
    circle(0, -6, 16, { fill: linear([metal.light, metal.base], 50) }) +
    letters('¥', 0, 2.5, 24, { 'text-anchor': 'middle', fill: '#B5301B' })
  );
}

export function crown(): string {
  // The small balls below are centred 2 units above the three tips, and the band starts at 32,
  // where the outline's stroke ends. Move them together with this path.
  const shape = 'M-42 30L-48 -22L-22 -2L0 -38L22 -2L48 -22L42 30z';
  return (
    path(shape, {
      fill: linear([metal.light, metal.base], 50),
      stroke: metal.base,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    shaded(path(shape), 0.14) +
    [
      [-48, -24],
      [0, -40],
      [48, -24],
    ]
      .map(([x, y]) => circle(x, y, 6, { fill: metal.light }))
      .join('') +
    rect(-42, 32, 84, 11, { rx: 4, fill: metal.shade }) +
    circle(0, 14, 7, { fill: mint }) +
    circle(-24, 17, 4.5, { fill: white }) +
    circle(24, 17, 4.5, { fill: white })
  );
}

/** A round medal on a ribbon, with a rank on it. */
export function medal(rank: string, tones = metal): string {
  // The ribbon's halves cross behind the disc, so they come first. The disc is centred at y = 16,
  // not at the origin, hence its own shading edge; with a radius of 33 it ends at 49, inside the
  // box.
  return (
    path('M-26 -50H-4L8 -12L-10 -6z', { fill: blue }) +
    path('M26 -50H4L-8 -12L10 -6z', { fill: mint }) +
    circle(0, 16, 33, { fill: linear([tones.light, tones.shade], 50) }) +
    circle(0, 16, 26, { fill: tones.base }) +
    shaded(circle(0, 16, 26), 0.1, 'M60 -40V70H-40L14 16z') +
    letters(rank, 0, 29, 38, { 'text-anchor': 'middle', fill: tones.deep })
  );
}

/**
 * Passed on so that callers can choose the tones of a trophy or medal without importing the
 * palette.
 */
export { metal, silver };
