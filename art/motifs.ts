import { circle, corners, group, path, rect, star } from './svg.ts';

/** Small solid symbols for emblems, about 26 units wide and centred on the origin. */
const shapes = {
  star: star(0, 1, 14),
  stars: star(0, -1, 9) + star(-15, 3, 6) + star(15, 3, 6),
  bolt: path('M3 -14L-10 3H-1L-4 14L10 -4H2z'),
  flame: path(
    'M0 -14C1 -7 10 -4 10 5C10 11 5 14 0 14C-5 14 -10 11 -10 5C-10 1 -7 -2 -5 -4C-5 -1 -4 1 -2 1C-3 -5 -3 -10 0 -14z',
  ),
  sun:
    circle(0, 0, 7) +
    corners(8, 11)
      .map(([x, y]) => circle(x, y, 2.4))
      .join(''),
  wave: path('M-15 3C-10 -8 -3 -8 0 -2C3 3 9 3 15 -5C13 6 8 11 0 9C-7 7 -10 4 -15 3z'),
  peak: path('M-16 10L-5 -10L1 0L5 -5L16 10z'),
  wing: path(
    'M-15 -8C-4 -10 8 -8 15 -12C14 -3 7 1 2 2C6 2 8 2 10 1C7 7 0 9 -4 8C-2 9 0 9 1 9C-6 14 -13 7 -15 -8z',
  ),
  crown: path('M-13 9L-15 -7L-6 0L0 -11L6 0L15 -7L13 9z'),
  rocket: path(
    'M0 -15C6 -9 7 -2 5 6H-5C-7 -2 -6 -9 0 -15zM-7 0L-12 9L-6 7zM7 0L12 9L6 7zM-3 8H3L0 15z',
  ),
  leaf:
    [0, 120, 240]
      .map(turn =>
        group({ transform: `rotate(${turn})` }, path('M0 0C-9 -5 -7 -14 0 -10C7 -14 9 -5 0 0z')),
      )
      .join('') + path('M-1 0L3 14H6L1 0z'),
  tree: path('M0 -15L10 0H5L12 9H2V14H-2V9H-12L-5 0H-10z'),
  gear:
    circle(0, 0, 9) +
    corners(8, 10)
      .map(([x, y], i) =>
        group({ transform: `translate(${x} ${y}) rotate(${i * 45})` }, rect(-2.5, -3.5, 5, 7)),
      )
      .join(''),
  anchor: path(
    'M-2 -8H-6V-11H-2A4 4 0 1 1 2 -11H6V-8H2V9C6 8 9 5 10 1L14 4C12 11 6 14 0 15C-6 14 -12 11 -14 4L-10 1C-9 5 -6 8 -2 9z',
  ),
  tower: path('M-10 14V-6H-12V-13H-7V-9H-3V-13H3V-9H7V-13H12V-6H10V14H3V6A3 3 0 0 0 -3 6V14z'),
  bridge: path(
    'M-16 8V4C-11 3 -9 -3 -8 -10H-5C-4 -3 -2 2 0 2C2 2 4 -3 5 -10H8C9 -3 11 3 16 4V8H8V13H5V8H-5V13H-8V8z',
  ),
  snow: [0, 60, 120]
    .map(turn =>
      group(
        { transform: `rotate(${turn})` },
        rect(-1.6, -14, 3.2, 28, { rx: 1.6 }),
        path('M0 -7L5 -12L6 -10L0 -4L-6 -10L-5 -12zM0 7L5 12L6 10L0 4L-6 10L-5 12z'),
      ),
    )
    .join(''),
  moon: path('M5 -14A14 14 0 1 0 12 8A11 11 0 0 1 5 -14z'),
  gem: path('M-8 -10H8L14 -2L0 13L-14 -2z'),
  sword: path('M0 -15L4 -10V4H10V8H2.5V14H-2.5V8H-10V4H-4V-10z'),
  arrow: path('M-14 8L0 -13L14 8L0 1z'),
  claw: path(
    'M-12 10C-12 0 -10 -8 -6 -13C-6 -4 -6 3 -6 10zM-3 11C-3 0 -1 -9 2 -14C3 -4 3 3 3 11zM6 10C6 2 8 -5 11 -10C12 -3 12 4 12 10z',
  ),
  wheel:
    path('M0 -14A14 14 0 1 0 0.01 -14zM0 -9A9 9 0 1 1 -0.01 -9z', { 'fill-rule': 'evenodd' }) +
    rect(-1.5, -12, 3, 24) +
    rect(-12, -1.5, 24, 3),
  drop: path('M0 -14C7 -5 10 0 10 5A10 9 0 0 1 -10 5C-10 0 -7 -5 0 -14z'),
  horns: path(
    'M-15 -10C-14 -2 -9 1 -5 1C-4 6 -2 11 0 14C2 11 4 6 5 1C9 1 14 -2 15 -10C11 -6 7 -6 4 -6H-4C-7 -6 -11 -6 -15 -10z',
  ),
  fang: path('M-13 -9L-4 -5L0 -10L4 -5L13 -9L9 5L4 1L3 13L0 8L-3 13L-4 1L-9 5z'),
  eye: path('M-15 0C-8 -9 8 -9 15 0C8 9 -8 9 -15 0zM0 -5A5 5 0 1 0 0.01 -5z', {
    'fill-rule': 'evenodd',
  }),
} as const;

export type Motif = keyof typeof shapes;
export const isMotif = (name: string): name is Motif => Object.hasOwn(shapes, name);
export const motif = (name: Motif, color: string) => group({ fill: color }, shapes[name]);
