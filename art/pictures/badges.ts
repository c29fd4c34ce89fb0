import { logo, mark } from '../brand.ts';
import { glyph } from '../glyphs.ts';
import { blue, coral, gold, metal, mint, night, orange, quiet, silver, white } from '../palette.ts';
import { picture } from '../picture.ts';
import {
  at,
  circle,
  clip,
  group,
  linear,
  path,
  polygon,
  rect,
  slant,
  star,
  stroke,
} from '../svg.ts';
import { letters, words } from '../text.ts';
import {
  basketball,
  coin,
  coupon,
  football,
  gamepad,
  redPocket,
  ticket,
  trophy,
} from '../things.ts';

const icon = (
  file: string,
  size: readonly [number, number],
  draw: () => string,
  box: readonly [number, number] = size,
) => picture(`icon/${file}.png`, size, draw, { box });

const thing = (file: string, size: number, body: () => string, scale = 0.96) =>
  icon(file, [size, size], () => at(50, 50, scale, body()), [100, 100]);

/** A one-character badge that shows a player's status. */
const flag = (file: string, word: string, ground: string, hollow = false) =>
  icon(
    file,
    [42, 42],
    () =>
      rect(3, 3, 36, 36, {
        rx: 9,
        fill: hollow ? 'none' : ground,
        stroke: ground,
        'stroke-width': 4,
        'stroke-dasharray': hollow ? '7 4' : undefined,
      }) +
      words(word, 21, 30.5, 26, {
        bold: true,
        'text-anchor': 'middle',
        fill: hollow ? ground : white,
      }),
  );

const shieldShape = 'M33 3L62 12V40C62 57 49 67 33 72C17 67 4 57 4 40V12z';
const memberShape = 'M8 4H84L114 37.5L84 71H8a5 5 0 0 1-5-5V9a5 5 0 0 1 5-5z';
const plate = (
  file: string,
  shape: string,
  size: readonly [number, number],
  colors: [string, string],
) => icon(file, size, () => path(shape, { fill: linear(colors, 60) }));

const runner = (color: string) =>
  circle(21, 7, 6, { fill: color }) +
  group(
    stroke(color, 6),
    path('M18 17L13 30L20 38L16 52M13 30L6 40L-3 41M18 18L28 26L35 22M17 18L7 20L3 28'),
  );

const pole = (width: number) =>
  rect(2, 3, 5, 63, { rx: 2.5, fill: silver.base }) +
  polygon(
    [
      [7, 6],
      [width, 6],
      [width - 9, 27],
      [width, 48],
      [7, 48],
    ],
    { fill: linear(['#FF9861', '#FF7328'], 60) },
  );

export const badges = [
  icon('arrow-back-lightgray', [24, 39], () => path('M18 5L6 19.5L18 34', stroke('#C6C7D2', 5))),
  icon(
    'x-clear-field',
    [48, 48],
    () => circle(24, 24, 22, { fill: '#C6C7D2' }) + glyph('cross', white, 22, 13, 13, 3.2),
  ),
  icon('crown', [81, 66], () =>
    path('M9 53L3 16L25 31L40.5 5L56 31L78 16L72 53a4 4 0 0 1-4 3H13a4 4 0 0 1-4-3z', {
      fill: gold,
    }),
  ),
  thing('coin-gold', 90, coin, 1),
  thing('coupon-light', 60, coupon, 1),
  thing('red-pocket', 90, redPocket),
  thing('nb-basketball', 48, basketball),
  thing('nb-soccer', 48, football),
  thing('nb-eSports', 48, () => gamepad()),
  icon(
    'linewithpoints',
    [240, 15],
    () =>
      rect(14, 6.5, 212, 2, { fill: '#C9CFDF' }) +
      circle(6, 7.5, 4.5, { fill: '#C9CFDF' }) +
      circle(234, 7.5, 4.5, { fill: '#C9CFDF' }),
  ),
  icon('esports-mouse', [33, 48], () => at(-7.5, -0.2, 1, glyph('mouse', white, 48, 0, 0, 2.2))),
  icon('sandlass', [27, 36], () => at(-4.5, 0, 1, glyph('hourglass', white, 36, 0, 0, 2.4))),
  icon('in-progress-dots', [99, 27], () =>
    [13.5, 49.5, 85.5]
      .map((x, i) => circle(x, 13.5, 9.5, { fill: blue, 'fill-opacity': 1 - i * 0.3 }))
      .join(''),
  ),
  icon(
    'lock',
    [42, 50],
    () =>
      path('M10 22V15a11 11 0 0 1 22 0v7', stroke(orange, 5)) +
      rect(3, 20, 36, 28, { rx: 6, fill: orange }) +
      circle(21, 31, 4, { fill: white }) +
      rect(19.3, 32, 3.4, 9, { rx: 1.7, fill: white }),
  ),
  icon('logo_aboutus', [228, 228], () => at(114, 114, 1.55, mark())),
  icon('logo-text', [150, 150], () => at(75, 75, 1.45, logo())),
  icon('share-logo', [90, 90], () => at(45, 45, 0.84, mark(night.card, blue))),
  icon(
    'share-two-tickets',
    [153, 141],
    () => at(88, 62, 0.95, ticket(gold, -62)) + at(66, 78, 1, ticket()),
  ),
  icon(
    'new',
    [87, 36],
    () =>
      slant(2, 3, 73, 30, { fill: coral }) +
      letters('NEW', 43, 27.5, 27, {
        'text-anchor': 'middle',
        fill: white,
        'font-style': 'italic',
      }),
  ),
  icon(
    'new-inactive',
    [87, 36],
    () =>
      slant(2, 3, 73, 30, { fill: quiet.mid }) +
      letters('NEW', 43, 27.5, 27, {
        'text-anchor': 'middle',
        fill: white,
        'font-style': 'italic',
      }),
  ),
  icon(
    'vs-icon',
    [174, 108],
    () =>
      polygon(
        [
          [107, 0],
          [116, 0],
          [67, 108],
          [58, 108],
        ],
        { fill: white, 'fill-opacity': 0.55 },
      ) +
      letters('V', 48, 82, 92, { 'text-anchor': 'middle', fill: white, 'font-style': 'italic' }) +
      letters('S', 129, 96, 92, { 'text-anchor': 'middle', fill: white, 'font-style': 'italic' }),
  ),
  flag('starterPlayer', '首', '#00BA6B'),
  flag('starterPlayerPredicted', '首', '#00BA6B', true),
  flag('main-player', '主', blue),
  flag('substitute', '替', '#8D93A8'),
  flag('multi-contest', '多', orange),
  plate('shield', shieldShape, [66, 75], ['#E6EAF4', '#CDD4E5']),
  plate('shield-active', shieldShape, [66, 75], ['#5C90FF', blue]),
  plate('member', memberShape, [120, 75], ['#E6EAF4', '#D3DAE9']),
  plate('member-active', memberShape, [120, 75], ['#5C90FF', blue]),
  icon('flag', [105, 99], () => pole(67), [70, 66]),
  icon('flag-long', [173, 99], () => pole(113), [115, 66]),
  icon(
    'crossing',
    [114, 59],
    () => {
      const band = polygon([
        [4, 0],
        [54, 0],
        [72, 39],
        [22, 39],
      ]);
      const cells = Array.from({ length: 24 }, (_, i) =>
        rect((i % 6) * 13, Math.floor(i / 6) * 9.75, 13, 9.75, {
          fill: (i + Math.floor(i / 6)) % 2 ? white : night.card,
        }),
      );
      return group({ 'clip-path': clip(band) }, ...cells);
    },
    [76, 39],
  ),
  icon('runner', [68, 100], () => at(9.5, 4, 1.3, runner(mint)), [60, 88]),
  icon('star', [45, 45], () =>
    star(22.5, 23.5, 21, {
      fill: gold,
      stroke: white,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
  ),
  icon(
    'celebLine',
    [12, 48],
    () => rect(4, 0, 4, 36, { rx: 2, fill: mint }) + circle(6, 41, 6, { fill: mint }),
  ),
  icon(
    'q',
    [105, 105],
    () =>
      circle(52.5, 52.5, 50, { fill: linear([mint, '#00B8D9'], 60) }) +
      circle(52, 51, 23, stroke(night.card, 10)) +
      path('M56 59L76 79', stroke(night.card, 10)),
  ),
  icon(
    'WorldCupRussia',
    [180, 180],
    () =>
      at(90, 84, 1.5, trophy()) +
      letters('2018', 90, 176, 30, { 'text-anchor': 'middle', fill: gold }),
  ),
  picture('separator.png', [6, 180], () =>
    rect(2, 0, 2, 180, { fill: linear([`${night.line}/0`, '#4A4F6B', `${night.line}/0`]) }),
  ),
  picture('logo-watermark.png', [249, 249], () =>
    at(124.5, 124.5, 2.2, logo('#C9CFDF', '#DCE0EB')),
  ),
  picture(
    'tutorial/skip.png',
    [258, 90],
    () =>
      rect(3, 3, 252, 84, {
        rx: 42,
        fill: night.deep,
        'fill-opacity': 0.72,
        stroke: white,
        'stroke-opacity': 0.8,
        'stroke-width': 3,
      }) +
      words('跳过', 104, 59, 38, { 'text-anchor': 'middle', fill: white, 'letter-spacing': 4 }) +
      group(stroke(white, 5), path('M168 30L183 45L168 60M190 30L205 45L190 60')),
  ),
  picture('settings/underline.png', [360, 30], () =>
    path('M6 20C90 8 250 8 354 16C250 14 110 17 20 25z', {
      fill: metal.base,
      'fill-opacity': 0.75,
    }),
  ),
];
