/*
 * Composes SVG backgrounds and decorations and pairs them with file names and sizes in
 * `sharePictures`. `strip`, `arena` and `header` are layouts that take colours and a function for
 * the sport's object, so one layout serves several leagues or sports. The line art is built once
 * when the module loads and reused as a string, while the objects are drawn on each call. Markup
 * order is paint order, so gradients come first and beams, glows and objects go on top.
 */
import { mark } from '../brand.ts';
import { blue, gold, metal, mint, night, white } from '../palette.ts';
import { lookOf, player } from '../people.ts';
import { picture } from '../picture.ts';
import { beams, confetti, courtLines, nightScene, pitchLines, vignette } from '../scenes.ts';
import { at, circle, clip, glow, group, linear, path, polygon, rect, stroke } from '../svg.ts';
import { words } from '../text.ts';
import { basketball, coin, football, gamepad } from '../things.ts';

const centred = { 'text-anchor': 'middle' } as const;

/** The strip behind a shared lineup's prize and score, in the league's colours. */
function strip(h: number, colors: readonly string[], lines: string, body: () => string): string {
  // The clip is needed because the line art is taller than a strip: `hoopLines` reaches from y -30
  // to about 562, while the tallest strip ends at 375. Both objects scale with the height, so the
  // right one is drawn at about 1.97 in a 375 strip and about 1.08 in a 206 strip.
  return (
    rect(0, 0, 750, h, { fill: linear(colors, 20) }) +
    group({ 'clip-path': clip(rect(0, 0, 750, h)), opacity: 0.28 }, lines) +
    beams(750, h, [white, white, white, white], 0.14) +
    at(690, h * 0.5, h / 190, group({ opacity: 0.32 }, body()), 12) +
    at(40, h * 0.62, h / 260, group({ opacity: 0.22 }, body()), -20)
  );
}

const hoopLines = at(60, -30, 6.3, courtLines(white, 0.6));
/**
 * The 100 × 100 pitch grows to 750 × 750, as wide as a strip. Moving it up by 180 puts the halfway
 * line at 50 × 7.5 - 180 = 195, near the middle of a 375 strip.
 */
const fieldLines = group(
  { transform: 'translate(0 -180) scale(7.5)' },
  pitchLines(white, 100, 0.6),
);
/**
 * Two rows of twelve cells that share edges. A cell is 70 wide and 80 high with upright sides of
 * 40, so the second row is shifted by 35 and lies 60 lower: cell 0 is at (0, 100), cell 12 at (35,
 * 160).
 */
const hexes = Array.from({ length: 24 }, (_, i) =>
  path(
    'M0 -40L35 -20V20L0 40L-35 20V-20z',
    stroke(white, 2, {
      transform: `translate(${(i % 12) * 70 + (i > 11 ? 35 : 0)} ${i > 11 ? 160 : 100})`,
    }),
  ),
).join('');

/** Blurred lights of an arena, behind an open lobby section. */
const arena = (colors: readonly [string, string], body: () => string) =>
  rect(0, 0, 375, 500, { fill: linear([night.raised, night.ground, night.deep]) }) +
  [
    [60, 80, 130, 0],
    [300, 60, 150, 1],
    [200, 210, 170, 0],
    [40, 330, 130, 1],
    [340, 360, 150, 0],
  ]
    .map(([x, y, r, i]) => glow(x, y, r, colors[i], 0.42))
    .join('') +
  at(268, 130, 1.9, group({ opacity: 0.24 }, body())) +
  vignette(375, 500, 0.6);

/** A contest's header: its sport's floodlit field, with a plain lower half for the numbers. */
const header = (colors: readonly string[], lines: string, body: () => string) =>
  rect(0, 0, 750, 560, { fill: linear(colors, 70) }) +
  group({ opacity: 0.24 }, lines) +
  beams(750, 560, [white, white, white], 0.16) +
  at(640, 130, 2.5, group({ opacity: 0.5 }, body()), 12) +
  rect(0, 240, 750, 320, { fill: linear([`${night.deep}/0`, `${night.deep}/0.62`]) });

/**
 * `colors` needs `as const` because `arena` takes exactly two, and a plain array would widen to
 * `string[]`. `deep` goes to `header`, which accepts a list of any length. The keys end up in file
 * names.
 */
const sports = {
  basketball: {
    colors: ['#FF8E00', '#F34242'] as const,
    deep: ['#E8762B', '#9C3A17', '#3A1C1F'],
    lines: at(60, 20, 6.3, courtLines(white, 0.5)),
    body: basketball,
  },
  soccer: {
    colors: ['#00BA6B', '#35CEFC'] as const,
    deep: ['#17A45F', '#0B6B4C', '#0F2E33'],
    lines: group({ transform: 'translate(0 -90) scale(7.5)' }, pitchLines(white, 100, 0.5)),
    body: football,
  },
  esports: {
    colors: ['#2A6EFF', '#7B4DFF'] as const,
    deep: ['#3D63E8', '#3A2C9E', '#171A3D'],
    lines: group({ transform: 'translate(-60 -40) scale(2)' }, hexes),
    // Wrapped in a function because the layouts call `body` without arguments, which leaves no
    // other place to pass the colour.
    body: () => gamepad('#7B8BFF'),
  },
};

/**
 * Drawn around the origin, from -39 to 39 across and -33 to 33 down, so a turn of 180 makes it an
 * opening mark without moving it.
 */
const closingQuote = path(
  'M-39 -33h34v30c0 20-12 32-34 36v-14c9-3 14-8 15-18h-15zM5 -33h34v30c0 20-12 32-34 36v-14c9-3 14-8 15-18h-15z',
  { fill: white, 'fill-opacity': 0.28 },
);

/**
 * A strip's height is given twice, in the picture size and in the call, and the two must agree.
 * `arena` and `header` are fixed at 375 × 500 and 750 × 560, so those sizes can't be changed here
 * alone.
 */
export const sharePictures = [
  picture('sharelineup-bg.jpg', [750, 375], () =>
    strip(375, ['#C2272D', '#8E1A20', '#4E1013'], hoopLines, basketball),
  ),
  picture('cba-share-bg.jpg', [750, 375], () =>
    strip(375, ['#FFD24A', '#F5A800', '#C77A00'], hoopLines, basketball),
  ),
  picture('soccer-bg.jpg', [750, 375], () =>
    strip(375, ['#0A78D1', '#014F97', '#00264D'], fieldLines, football),
  ),
  picture('lol-share-bg.jpg', [750, 206], () =>
    strip(206, ['#2FC1E8', '#235ABF', '#12306E'], hexes, () => gamepad(blue)),
  ),
  picture('dota2-share-bg.jpg', [750, 212], () =>
    strip(212, ['#8A8069', '#3A342A', '#141210'], hexes, () => gamepad('#8A8069')),
  ),
  picture('kog-share-bg.jpg', [750, 219], () =>
    strip(219, ['#BEA16E', '#3B2F9E', '#160F5C'], hexes, () => gamepad('#5B4BE0')),
  ),
  picture(
    'quote.png',
    [750, 210],
    () =>
      polygon(
        [
          [46, 26],
          [722, 26],
          [704, 184],
          [28, 184],
        ],
        { fill: linear([blue, '#7B4DFF'], 0) },
      ) +
      polygon(
        [
          [46, 26],
          [62, 26],
          [44, 184],
          [28, 184],
        ],
        { fill: mint },
      ) +
      // The slogan fills the middle of the banner, so the marks keep to its upper and lower corner.
      at(108, 62, 0.62, closingQuote, 180) +
      at(666, 156, 0.62, closingQuote),
  ),
  ...Object.entries(sports).flatMap(([name, { colors, deep, lines, body }]) => [
    picture(`${name}-lbbg-fuzzy.jpg`, [375, 500], () => arena(colors, body)),
    picture(`lobby/${name}-info-tbg.jpg`, [750, 560], () => header(deep, lines, body)),
  ]),
  picture(
    'about-bg.jpg',
    [750, 1334],
    () => nightScene(750, 1334) + at(375, 1010, 7.4, group({ opacity: 0.05 }, mark(white, white))),
  ),
  picture(
    'yellow-chat.png',
    [168, 186],
    () =>
      path(
        'M84 8C130 8 160 38 160 78C160 118 130 146 88 148L58 178L60 143C28 134 8 110 8 78C8 38 38 8 84 8z',
        { fill: linear([metal.light, metal.base], 60) },
      ) + path('M34 56C42 36 60 26 80 25', stroke(white, 7, { 'stroke-opacity': 0.7 })),
  ),
  picture('close-border.png', [138, 138], () => circle(69, 69, 65, stroke(white, 4))),
  picture(
    'worldCup/world_cup_bg.jpg',
    [375, 667],
    () =>
      nightScene(375, 667, [gold, '#00BA6B']) +
      at(188, 300, 2.6, football()) +
      confetti(375, 420, 40, [gold, mint, white], 9),
  ),
  picture(
    'worldCup/world_cup_champion.png',
    [240, 240],
    () =>
      at(120, 122, 2.1, player({ ...lookOf(4, '#FFC200', night.card) })) + at(196, 60, 0.7, coin()),
  ),
  picture(
    'worldCup/world_cup_popup.png',
    [480, 600],
    () =>
      rect(4, 40, 472, 556, { rx: 32, fill: linear(['#00BA6B', '#056B45']) }) +
      at(240, 170, 2.6, football()) +
      words('世界杯竞猜', 240, 400, 62, { bold: true, fill: white, ...centred }) +
      words('每场都猜，天天有奖', 240, 460, 32, { fill: '#D7FFE9', ...centred }),
  ),
];
