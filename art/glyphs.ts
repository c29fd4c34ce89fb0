import { at, circle, corners, group, path, polygon, rect, star } from './svg.ts';

const solid = { fill: 'currentColor' };
const dot = (x: number, y: number, r = 1.4) => circle(x, y, r, { ...solid, stroke: 'none' });
const line = (d: string) => path(d);

/** A football: the patch in the middle and the seams that lead from it to the rim. */
function footballSeams(): string {
  const inner = corners(5, 4.2, 12, 12);
  const outer = corners(5, 9.9, 12, 12);
  const seams = inner.map((p, i) => path(`M${p.join(' ')}L${outer[i].join(' ')}`));
  return polygon(inner, { ...solid }) + seams.join('');
}

const cup = line('M7 3h10v6.5a5 5 0 0 1-10 0z');
const handles = line('M7 5.2H3.2v1.6A3.8 3.8 0 0 0 7 10.4M17 5.2h3.8v1.6A3.8 3.8 0 0 1 17 10.4');
const ticketBody = 'M2.5 7h19v2.9a2.1 2.1 0 0 0 0 4.2V17h-19v-2.9a2.1 2.1 0 0 0 0-4.2z';

/**
 * Line icons in a 24 × 24 box, with a margin of 2 and round strokes 2 wide. They set no colour, so
 * screens can tint them.
 */
export const glyphs = {
  arrowLeft: line('M15.5 3.5L7 12l8.5 8.5'),
  arrowRight: line('M8.5 3.5L17 12l-8.5 8.5'),
  cross: line('M4.5 4.5l15 15M19.5 4.5l-15 15'),
  check: line('M3.5 12.5l6 6L20.5 6'),
  plus: line('M12 3.5v17M3.5 12h17'),
  help:
    circle(12, 12, 9.5) + line('M9 9.4a3 3 0 1 1 4.4 2.7c-1 .6-1.4 1.1-1.4 2.2') + dot(12, 17.3),
  warn: line('M12 3.2L22 20.5H2z') + line('M12 9.8v4.6') + dot(12, 17.4, 1.2),
  trophy: cup + handles + line('M12 14.5v3.6M9 18.2h6l1 3H8z'),
  ticket: at(12, 12, 1, at(-12, -12, 1, line(ticketBody) + line('M8.3 10v4M15.7 10v4')), -45),
  coin: circle(12, 12, 9.7) + line('M15.9 9.3a4.7 4.7 0 1 0 .9 3.2h-4'),
  coupon:
    line(
      'M4.5 21.5V5.5a3 3 0 0 1 3-3h9a3 3 0 0 1 3 3v16L17 19.5l-2.5 2-2.5-2-2.5 2-2.5-2zM8.5 7h7',
    ) +
    dot(8.3, 12.5) +
    dot(12, 12.5) +
    dot(15.7, 12.5),
  crown: line('M3.4 17.5L2.2 6.8l5.4 4.4L12 3.8l4.4 7.4 5.4-4.4-1.2 10.7zM4 21h16'),
  gift:
    line('M4 11.5h16V21H4zM2.5 7.2h19v4.3h-19zM12 7.2V21') +
    line('M12 7C10.5 1.8 5.6 2 6.3 5.2 6.7 6.8 9 7 12 7c3 0 5.3-.2 5.7-1.8C18.4 2 13.5 1.8 12 7'),
  clock: circle(12, 12, 9.5) + line('M12 6.3V12l4 2.6'),
  hourglass:
    line(
      'M5.5 2.5h13M5.5 21.5h13M7.5 2.5c0 5.5 4.5 6 4.5 9.5 0-3.5 4.5-4 4.5-9.5M7.5 21.5c0-5.5 4.5-6 4.5-9.5 0 3.5 4.5 4 4.5 9.5',
    ) + path('M9 20.3c.4-2 1.7-3 3-3s2.6 1 3 3z', { ...solid, stroke: 'none' }),
  lock:
    rect(4, 10.5, 16, 11, { rx: 2.5 }) + line('M7.7 10.5V7a4.3 4.3 0 0 1 8.6 0v3.5M12 14.8v2.6'),
  play: path('M7 4l13 8-13 8z', solid),
  list: line('M8.5 5.5H21M8.5 12H21M8.5 18.5H21') + dot(3.8, 5.5) + dot(3.8, 12) + dot(3.8, 18.5),
  lineup:
    rect(3, 3.5, 18, 17, { rx: 3 }) +
    dot(7.8, 9, 1.7) +
    dot(7.8, 15, 1.7) +
    line('M12 9h5M12 15h5'),
  file: line('M5.5 2.5H14l4.5 4.5v14.5h-13zM14 2.5V7h4.5M9 12.5h6M9 16.8h6'),
  receipt: line('M5 21.5v-19h14v19l-2.4-2-2.3 2-2.3-2-2.3 2-2.3-2zM9 8h6M9 12.5h6'),
  person: circle(12, 7.5, 4.5) + line('M3 21.2c.7-5 4.3-7.2 9-7.2s8.3 2.2 9 7.2z'),
  people:
    circle(9, 8, 4) +
    line('M1.8 20.5c.5-4.5 3.3-6.5 7.2-6.5s6.7 2 7.2 6.5z') +
    line('M15 4.3a4 4 0 0 1 0 7.4M18.3 14.6c2.3.9 3.6 2.8 3.9 5.9'),
  pencil: line(
    'M3.5 20.5l1.2-5L16 4.2a2.1 2.1 0 0 1 3 0l.8.8a2.1 2.1 0 0 1 0 3L8.5 19.3zM14 6.2l3.8 3.8',
  ),
  share: line('M12 15.5V3M7.3 7.5L12 2.8l4.7 4.7M7 11H4v10.2h16V11h-3'),
  download: line('M12 3v12.5M6.8 10.5L12 15.7l5.2-5.2M4 21h16'),
  link: line(
    'M9.8 14.2a4.3 4.3 0 0 0 6.1 0l3.7-3.7a4.3 4.3 0 0 0-6.1-6.1l-1.7 1.7M14.2 9.8a4.3 4.3 0 0 0-6.1 0l-3.7 3.7a4.3 4.3 0 0 0 6.1 6.1l1.7-1.7',
  ),
  phone: rect(6, 2.3, 12, 19.4, { rx: 2.6 }) + line('M10.5 18.3h3'),
  chat:
    line(
      'M5 3.5h14a2.5 2.5 0 0 1 2.5 2.5v8.5A2.5 2.5 0 0 1 19 17h-7.5L6.5 21v-4H5a2.5 2.5 0 0 1-2.5-2.5V6A2.5 2.5 0 0 1 5 3.5z',
    ) +
    dot(8, 10.2) +
    dot(12, 10.2) +
    dot(16, 10.2),
  forum:
    line('M4.5 3H14a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H8.5L5 16v-3h-.5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z') +
    line('M19 8h.5a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H19v3l-3.5-3H11'),
  calendar:
    rect(3, 4.7, 18, 16.6, { rx: 2.6 }) +
    line('M3 10h18M8 2.3v4M16 2.3v4') +
    dot(8, 14) +
    dot(12, 14) +
    dot(16, 14) +
    dot(8, 17.6) +
    dot(12, 17.6),
  dots: dot(4.5, 12, 2.1) + dot(12, 12, 2.1) + dot(19.5, 12, 2.1),
  eye:
    line('M2 12c2.6-4.7 6-7 10-7s7.4 2.3 10 7c-2.6 4.7-6 7-10 7s-7.4-2.3-10-7z') +
    circle(12, 12, 3),
  eyeClosed: line(
    'M2.5 9c2.4 4 5.5 6 9.5 6s7.1-2 9.5-6M12 15v3.8M5.8 13.4L4 16.8M18.2 13.4l1.8 3.4',
  ),
  rocket:
    line(
      'M12 2.2c4 3 5.3 7.5 4.3 13H7.7c-1-5.5.3-10 4.3-13zM7.4 11L4 15.3v4l3.9-2.2M16.6 11l3.4 4.3v4l-3.9-2.2M12 18v3.8',
    ) + circle(12, 8.8, 1.8),
  bolt: line('M13.5 2.3L4.5 13.6h6L9.3 21.7 19.5 9.9h-6.7z'),
  flag: line('M5 21.7V2.8M5 3.8h14l-3.3 4.6L19 13H5'),
  shield: line('M12 2.3l8.5 3v6.4c0 5-3.3 8.2-8.5 10-5.2-1.8-8.5-5-8.5-10V5.3z'),
  star: star(12, 12.6, 10.2),
  trend: line('M2.5 17.5l6.3-6.3 4.2 4.2 8-9M14.8 6.2H21v6.2'),
  wallet: rect(2.5, 5, 19, 14.5, { rx: 2.6 }) + line('M2.5 10h19M6.3 15h4.2'),
  bag: line('M4.2 8h15.6L21 21.3H3zM8.3 11V6.8a3.7 3.7 0 0 1 7.4 0V11'),
  swap: line('M3 8.3h17.5L16 3.8M21 15.7H3.5L8 20.2'),
  fire: line(
    'M12 2.5c.5 4 6.5 6 6.5 12a6.5 6.5 0 0 1-13 0c0-3 1.5-4.8 2.8-6 .2 2 .9 3 2 3.5C10 8.5 10.5 5.5 12 2.5z',
  ),
  bulb: line('M8.5 16.5c0-2.5-3-3.8-3-7.6a6.5 6.5 0 0 1 13 0c0 3.8-3 5.1-3 7.6zM9.5 20.8h5'),
  basketball:
    circle(12, 12, 9.7) +
    line('M12 2.3v19.4M2.3 12h19.4M5.3 5c3.6 4 3.6 10 0 14M18.7 5c-3.6 4-3.6 10 0 14'),
  hoop:
    rect(2.3, 2.5, 19.4, 12.5, { rx: 2 }) +
    rect(8, 6.5, 8, 5.5) +
    line('M6.5 15h11M8 15l1.3 6.5M16 15l-1.3 6.5M12 15v6.5M8.8 18.3h6.4'),
  football: circle(12, 12, 9.7) + footballSeams(),
  pad:
    line(
      'M7.3 6h9.4a5.6 5.6 0 0 1 5.3 6.3l-.7 4.3a2.7 2.7 0 0 1-4.9 1.1L14.5 15h-5l-1.9 2.7a2.7 2.7 0 0 1-4.9-1.1L2 12.3A5.6 5.6 0 0 1 7.3 6z',
    ) +
    line('M8 8.6v4M6 10.6h4') +
    dot(15, 9.4, 1.2) +
    dot(17.6, 11.7, 1.2),
  mouse: rect(5.7, 2.3, 12.6, 19.4, { rx: 6.3 }) + line('M12 2.5v7M5.7 9.8h12.6'),
  grid:
    rect(3, 3, 7.5, 7.5, { rx: 2 }) +
    rect(13.5, 3, 7.5, 7.5, { rx: 2 }) +
    rect(3, 13.5, 7.5, 7.5, { rx: 2 }) +
    rect(13.5, 13.5, 7.5, 7.5, { rx: 2 }),
  tags: line('M3 4.5v7.3l9 9 7.5-7.5-9-9z') + dot(7, 8.5, 1.5) + line('M15.5 4.8l6 6'),
} as const;

export type GlyphName = keyof typeof glyphs;

/** Draws a line icon `size` units square, with its upper left corner at x, y. */
export function glyph(name: GlyphName, color: string, size = 24, x = 0, y = 0, weight = 2): string {
  const ink = { color, fill: 'none', stroke: 'currentColor', 'stroke-width': weight };
  const ends = { 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };
  return at(x, y, size / 24, group({ ...ink, ...ends }, glyphs[name]));
}
