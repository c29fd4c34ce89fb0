/*
 * Draws the pictures of the lottery: its logo, a tall background, a panel and one placeholder for
 * each position. A single logo drawing is scaled and shifted into three files, so a change to it
 * shows in all of them. The placeholders come from a table of position codes and colours, whose
 * keys also end up in the file names. Layers are joined as strings, and their order decides what
 * covers what.
 */
import { blue, gold, metal, mint, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { beams, confetti, courtLines, vignette } from '../scenes.ts';
import {
  at,
  circle,
  clip,
  glow,
  group,
  linear,
  path,
  polygon,
  rect,
  slant,
  stroke,
} from '../svg.ts';
import { fitted, letters, words } from '../text.ts';
import { basketball, coin } from '../things.ts';

const centred = { 'text-anchor': 'middle' } as const;

/** The lottery's logo, in a 600 × 320 box. */
function heading(): string {
  // Painting the stroke before the fill keeps the letters at full width: of the 22 units of
  // outline, only the outer 11 remain visible. Round joins keep sharp corners of the characters
  // from growing spikes at that width.
  const bold = {
    bold: true,
    'paint-order': 'stroke',
    'stroke-linejoin': 'round',
    ...centred,
  } as const;
  // The coins come before the title, so its outline covers them where they meet. The rays above
  // the ball reach up to y = -22, outside the box, which is why the callers shift the logo down.
  // They also choose the scale by width: 600 × 0.49 = 294 fits the 300 pixels of the home logo.
  return (
    glow(300, 165, 150, gold, 0.4) +
    [
      [70, 84, 0.52],
      [540, 76, 0.6],
      [40, 210, 0.42],
      [568, 206, 0.46],
    ]
      .map(([x, y, s]) => at(x, y, s, coin()))
      .join('') +
    at(300, 66, 1.18, basketball()) +
    path('M236 18L214 -4M364 18L386 -4M300 -8V-22', stroke(gold, 7)) +
    words('超级乐透', 300, 218, 116, {
      ...bold,
      fill: linear(['#FFF3B0', metal.base, metal.shade]),
      stroke: '#0A1E8A',
      'stroke-width': 22,
    }) +
    slant(118, 248, 346, 50, { fill: linear(['#FF5A46', '#E5234B'], 0) }) +
    words('六人阵容 · 奖池累积', 300, 284, 31, { bold: true, fill: white, ...centred })
  );
}

/** The colours of the position badges, which replace the placards once the players are known. */
const places = {
  pg: '#94E12C',
  sg: '#FFB037',
  sf: '#31D6F9',
  pf: '#4C5BFF',
  c: '#F74D26',
  u: '#FD3F6A',
};

/** The placeholder for an unknown player: a shirt without a face. */
function placard(code: string, color: string): string {
  // Used just as a clip, so it needs no fill. It must match the visible card below in position and
  // radius, or the coloured band would stick out at the corners.
  const shape = rect(4, 4, 92, 92, { rx: 18 });
  // The band spans the full width down to 100, and the clip trims it to the card's edge at 96. It
  // is painted over the shirt, and the code is written on it in capitals, so `pg` reads `PG`.
  return (
    rect(4, 4, 92, 92, { rx: 18, fill: linear(['#EAF0FF', '#CBD7F5']) }) +
    group(
      { 'clip-path': clip(shape) },
      path('M8 100C10 70 30 62 50 62C70 62 90 70 92 100z', { fill: '#A9B7DC' }),
      circle(50, 40, 21, { fill: '#B9C5E4' }),
      rect(0, 70, 100, 30, { fill: color }),
    ) +
    letters('?', 50, 52, 34, { fill: white, ...centred }) +
    fitted(code.toUpperCase(), 50, 83, 60, 22, { fill: white })
  );
}

/**
 * At scale 8.7, 100 units of court lines become 870 pixels, from -60 to 810, so they run past both
 * edges of the 750. The extra vertical factor of 0.62 flattens the court. The vignette stays
 * outside the faint group and keeps its full strength.
 */
const scene = () =>
  rect(0, 0, 750, 1334, { fill: linear(['#12309A', '#0B1B63', '#091547', '#060D2E']) }) +
  glow(375, 260, 480, '#3D6BFF', 0.55) +
  beams(750, 1334, [white, '#6C8CFF', white, '#6C8CFF', white], 0.1) +
  // The decoration is faint because small text is rendered over the whole picture.
  group(
    { opacity: 0.2 },
    at(-60, 830, 8.7, group({ transform: 'scale(1 0.62)' }, courtLines('#5C7CFF', 0.35))),
    confetti(750, 900, 60, [gold, mint, blue, white, '#FF5A46'], 11),
  ) +
  vignette(750, 1334);

/**
 * The stroke set on the ball's outer group is inherited by the circle and the seams, which set
 * none of their own. A new entry in `places` adds another `player_` file here without further
 * changes.
 */
export const lottoPictures = [
  picture('lobby/lotto/basketball_logo_bg.png', [560, 562], () =>
    at(
      280,
      281,
      5.5,
      group(
        stroke(white, 2.4),
        circle(0, 0, 50),
        group(
          { transform: 'rotate(-18)' },
          path('M0 -50V50M-50 0H50M-36 -35C-14 -18 -14 18 -36 35M36 -35C14 -18 14 18 36 35'),
        ),
      ),
    ),
  ),
  picture('lobby/lotto/lotto_bg.jpg', [750, 1334], scene),
  picture('lobby/lotto/lotto_logo.png', [602, 320], () => at(0, 18, 0.98, heading())),
  picture('lobby/lotto/lotto_logo_home.png', [300, 160], () => at(0, 9, 0.49, heading())),
  picture(
    'lobby/lotto/lotto_share_logo.png',
    [560, 397],
    () =>
      at(0, 96, 0.93, heading()) +
      words('一起来玩超级乐透', 280, 44, 38, {
        bold: true,
        fill: white,
        'letter-spacing': 6,
        ...centred,
      }),
  ),
  picture(
    'lobby/lotto/player_position_bg.png',
    [600, 640],
    () =>
      rect(4, 4, 592, 632, { rx: 28, fill: linear([white, '#E6EDFF']) }) +
      path('M4 120V32A28 28 0 0 1 32 4H568a28 28 0 0 1 28 28V120C420 176 180 176 4 120z', {
        fill: linear([blue, '#5B8DFF'], 0),
      }) +
      polygon(
        [
          [470, 4],
          [520, 4],
          [440, 150],
          [390, 152],
        ],
        { fill: white, 'fill-opacity': 0.12 },
      ),
  ),
  ...Object.entries(places).map(([code, color]) =>
    picture(`lobby/lotto/player_${code}.png`, [183, 183], () => placard(code, color), {
      box: [100, 100],
    }),
  ),
];
