/*
 * Builds the win animation as one plain object when the module loads. Path strings become beziers,
 * beziers become filled or stroked groups, and `layer` wraps those groups for one of four assets.
 * The root composition then puts each asset in place by its id, so `refId` and `id` must match.
 * All keyframes count in frames of the same clock, 97 at 25 a second, or about 3.9 seconds.
 */
import { bezier, filled, groupEnd, moving, rgba, short, still, transform } from './bodymovin.ts';
import { gold, metal, mint, night, white } from './palette.ts';
import { corners, LEAN } from './svg.ts';

/**
 * The win animation, in the Bodymovin format: rays rotate, confetti falls, the trophy scales in and
 * "YOU WON" is traced. The top and bottom stay empty for the app's text and button.
 */
const FRAMES = 97;
/**
 * Shared by the root and every placed asset, so positions inside an asset use the same 750 by 1334
 * grid as the page.
 */
const SIZE = { w: 750, h: 1334 };

/**
 * A shape layer (`ty: 4`) that lasts the whole animation. Anything that should appear later has to
 * be hidden by its own keyframes. `ind` must be unique within its list of layers.
 */
const layer = (ind: number, nm: string, shapes: unknown[], ks = transform()) => ({
  ddd: 0,
  ind,
  ty: 4,
  nm,
  sr: 1,
  ks,
  ao: 0,
  shapes,
  ip: 0,
  op: FRAMES,
  st: 0,
  bm: 0,
});

/**
 * Outlines 110 units tall with the baseline at y = 110. Each string is one contour, so O has two.
 * A letter used in `word` needs an entry here, or loading the module throws.
 */
const letterShapes: Record<string, readonly string[]> = {
  Y: ['M0 0L26 0L38 38L50 0L76 0L50 66L50 110L26 110L26 66Z'],
  O: [
    'M22 0H54C68 0 76 8 76 22V88C76 102 68 110 54 110H22C8 110 0 102 0 88V22C0 8 8 0 22 0Z',
    'M30 22H46C50 22 52 24 52 28V82C52 86 50 88 46 88H30C26 88 24 86 24 82V28C24 24 26 22 30 22Z',
  ],
  U: [
    'M0 0H24V80C24 86 27 88 38 88C49 88 52 86 52 80V0H76V84C76 102 66 110 38 110C10 110 0 102 0 84Z',
  ],
  W: ['M0 0H24L34 74L44 0H64L74 74L84 0H108L90 110H62L54 52L46 110H18Z'],
  N: ['M0 0H26L52 62V0H76V110H50L24 48V110H0Z'],
};

/** Leaves room for the outline's width above the letters. */
const LETTER_TOP = 4;

/** Letter, place, first frame. */
const word: readonly [letter: string, x: number, start: number][] = [
  ['Y', 92, 0],
  ['O', 182, 2],
  ['U', 272, 4],
  ['W', 392, 1],
  ['O', 514, 3],
  ['N', 604, 4],
];

/**
 * The slant moves points sideways by their height above the baseline: the foot stays put and the
 * top shifts by 110 × `LEAN`. The trim follows the group because it acts on shapes listed before
 * it. It runs for 15 frames, so Y is traced from frame 8 to 23 and N from 12 to 27.
 */
const letterLayers = word.map(([letter, x, start], n) =>
  layer(
    n + 1,
    letter,
    [
      {
        ty: 'gr',
        it: [
          ...letterShapes[letter].map(d => ({
            ty: 'sh',
            ks: still(bezier(d, (px, py) => [px + (110 - py) * LEAN, py])),
          })),
          { ty: 'st', c: rgba(white), o: still(100), w: still(4), lc: 2, lj: 2 },
          groupEnd,
        ],
      },
      {
        ty: 'tm',
        s: still(0),
        e: moving([
          [start + 8, [0]],
          [start + 23, [100]],
        ]),
        o: still(0),
        m: 1,
      },
    ],
    transform({ p: still([x, LETTER_TOP, 0]) }),
  ),
);

const leftHandle = 'M-29 -36H-46V-33C-46 -14 -38 -2 -22 0L-24 -7C-34 -9 -39 -18 -39.5 -29.5H-29Z';
/**
 * Alternates outer and inner corners, ten in all. The 36 is half of the 72 degrees between five
 * points, which puts each inner corner midway between two tips.
 */
const starShape = corners(5, 12, 1, -12)
  .flatMap((p, n) => [p, corners(5, 5.4, 1, -12, 36)[n]])
  .map(p => p.join(' '));

/** The trophy's shapes from front to back, as Bodymovin orders them. */
const trophyGroups = [
  filled([bezier(`M${starShape.join('L')}Z`)], metal.deep, 80),
  filled([bezier('M-22 -33H-17V-14C-17 -4 -14 2 -10 7C-17 4 -22 -4 -22 -14Z')], white, 65),
  filled(
    [
      bezier(
        'M-28 -49H28C31 -49 33 -47 33 -44C33 -41 31 -39 28 -39H-28C-31 -39 -33 -41 -33 -44C-33 -47 -31 -49 -28 -49Z',
      ),
    ],
    metal.light,
  ),
  filled([bezier('M5 -42H29V-14C29 8 15 19 0 21C8 10 9 -10 5 -42Z')], '#E9AB00'),
  filled([bezier('M-29 -42H29V-14C29 8 15 19 0 21C-15 19 -29 8 -29 -14Z')], metal.base),
  filled([bezier(leftHandle)], metal.base),
  filled([bezier(leftHandle, (x, y) => [-x, y])], metal.shade),
  filled([bezier('M-12 41H12V46H-12Z')], metal.base),
  filled([bezier('M-27 37H27V50H-27Z')], night.line),
  filled([bezier('M-19 31H19V39H-19Z')], metal.base),
  filled([bezier('M-6 17H6L10 34H-10Z')], metal.shade),
];

/**
 * Each ray is a thin triangle from the origin: the corner (900, 0) gives the far points (900, 90)
 * and (900, -90). The length of 900 exceeds the 785 or so from the rays' centre to the farthest
 * page corner.
 */
const rays = corners(12, 900).map(([x, y]) =>
  bezier(
    `M0 0L${short(x - y * 0.1)} ${short(y + x * 0.1)}L${short(x + y * 0.1)} ${short(y - x * 0.1)}Z`,
  ),
);

/** Each piece of confetti falls once and fades out before the loop restarts. */
const scraps = Array.from({ length: 26 }, (_, n) => {
  // Scatters the pieces without randomness, so each build gives the same picture. x stays within
  // 25 to 724.
  const x = ((n * 173) % 700) + 25;
  // Starts range from frame 6 to 27. The latest fall therefore ends at 27 + 66 = 93, before the
  // loop ends at 97.
  const start = 6 + ((n * 7) % 22);
  const side = n % 2 ? 40 : -40;
  return layer(
    n + 1,
    `scrap ${n + 1}`,
    [filled([bezier('M-11 -5L13 -5L11 5L-13 5Z')], [gold, mint, '#2A6EFF', white][n % 4])],
    transform({
      p: moving([
        [start, [x, 380 - (n % 5) * 60, 0]],
        [start + 66, [x + side, 1290 - (n % 4) * 60, 0]],
      ]),
      r: moving([
        [start, [n * 40]],
        [start + 66, [n * 40 + (n % 2 ? 400 : -340)]],
      ]),
      o: moving([
        [start, [0]],
        [start + 6, [100]],
        [start + 50, [100]],
        [start + 66, [0]],
      ]),
    }),
  );
});

/** Places an asset. Players cut off whatever lies outside the asset's own `SIZE`. */
const placed = (ind: number, refId: string, ks: unknown) => ({
  ddd: 0,
  ind,
  ty: 0,
  nm: refId,
  refId,
  sr: 1,
  ks,
  ao: 0,
  ...SIZE,
  ip: 0,
  op: FRAMES,
  st: 0,
  bm: 0,
});

/**
 * Layers run from front to back, so confetti covers everything and rays lie behind. The trophy's
 * anchor is its centre within the asset, which makes it grow in place, overshoot to 108% and
 * settle. Rays turn 30 degrees, exactly the gap between twelve of them, so the last frame meets
 * the first without a jump.
 */
export const trophyAnimation = {
  v: '4.6.0',
  fr: 25,
  ip: 0,
  op: FRAMES,
  ...SIZE,
  nm: 'trophy',
  ddd: 0,
  assets: [
    { id: 'letters', layers: letterLayers },
    {
      id: 'trophy',
      layers: [
        layer(
          1,
          'trophy',
          trophyGroups,
          transform({ p: still([375, 667, 0]), s: still([420, 420, 100]) }),
        ),
      ],
    },
    {
      id: 'rays',
      layers: [
        layer(
          1,
          'rays',
          [filled(rays, gold, 13)],
          transform({
            p: still([375, 690, 0]),
            r: {
              a: 1,
              k: [
                { t: 0, s: [0], e: [30], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
                { t: FRAMES },
              ],
            },
          }),
        ),
      ],
    },
    { id: 'scraps', layers: scraps },
  ],
  layers: [
    placed(1, 'scraps', transform()),
    placed(
      2,
      'letters',
      transform({
        p: still([375, 930, 0]),
        a: still([401, LETTER_TOP, 0]),
        s: still([76, 76, 100]),
      }),
    ),
    placed(
      3,
      'trophy',
      transform({
        p: still([375, 690, 0]),
        a: still([375, 667, 0]),
        s: moving([
          [0, [40, 40, 100]],
          [9, [108, 108, 100]],
          [14, [97, 97, 100]],
          [19, [100, 100, 100]],
          [58, [104, 104, 100]],
          [FRAMES, [100, 100, 100]],
        ]),
        o: moving([
          [0, [0]],
          [5, [100]],
        ]),
      }),
    ),
    placed(4, 'rays', transform()),
  ],
};
