/*
 * Draws the artwork that explains contest payouts in two formats: a wide card with a title and a
 * line of text, and a bare 240 × 200 picture. Both formats call the same drawing functions in
 * `payouts`, so a change to one shows up twice. `lines` ties each drawing to its wording under a
 * short key, `explained` builds the card around it, and `payoutPictures` walks the table to make
 * the named pictures.
 */
import { blue, gold, metal, mint, night, quiet, silver, white } from '../palette.ts';
import { lookOf, portrait } from '../people.ts';
import { picture } from '../picture.ts';
import { at, circle, linear, path, polygon, rect, slant, stroke } from '../svg.ts';
import { figures, letters, words } from '../text.ts';
import { coin, medal, trophy } from '../things.ts';

const middle = { 'text-anchor': 'middle' } as const;
const shirts = ['#2A6EFF', '#00BA6B', '#FF8E00', '#7B4DFF'];

/** The four payout types of contests, each in a 240 × 200 box. */
const payouts = {
  /** Every winner gets the same. */
  even: () =>
    [0, 1, 2]
      .map(
        i =>
          at(50 + i * 70, 62, 0.58, portrait(lookOf(i * 5 + 1, shirts[i]))) +
          rect(22 + i * 70, 104, 56, 62, { rx: 8, fill: linear([mint, '#00C2D6']) }) +
          at(50 + i * 70, 136, 0.4, coin()),
      )
      .join('') + path('M14 182H226', stroke('#C6CDDF', 4, { 'stroke-dasharray': '10 9' })),
  /** The higher the place, the larger the prize. */
  tiered: () =>
    [
      [48, 112, 54, '2', silver],
      [120, 76, 90, '1', metal],
      [192, 130, 36, '3', { light: '#F2B98A', base: '#D98A55', shade: '#A85F30', deep: '#6E3510' }],
    ]
      .map(
        ([x, y, h, rank, tones]) =>
          rect((x as number) - 33, y as number, 66, h as number, {
            rx: 6,
            fill: linear([blue, '#1A46B8']),
          }) +
          at(x as number, (y as number) - 28, 0.52, medal(rank as string, tones as typeof metal)),
      )
      .join('') +
    [
      [120, 3],
      [48, 2],
      [192, 1],
    ]
      .map(([x, n]) =>
        Array.from({ length: n }, (_, i) => at(x, 156 - i * 22, 0.2, coin())).join(''),
      )
      .join('') +
    rect(8, 166, 224, 6, { rx: 3, fill: '#C6CDDF' }),
  /** Two players, one pool. */
  duel: () =>
    at(56, 96, 0.94, portrait(lookOf(4, blue))) +
    at(184, 96, 0.94, portrait(lookOf(7, '#F34242'))) +
    polygon(
      [
        [132, 34],
        [146, 34],
        [108, 158],
        [94, 158],
      ],
      { fill: white, 'fill-opacity': 0.9 },
    ) +
    circle(56, 96, 49, stroke(gold, 6)) +
    circle(120, 96, 27, { fill: night.card }) +
    letters('VS', 119, 108, 34, { fill: gold, 'font-style': 'italic', ...middle }) +
    at(56, 34, 0.34, trophy()),
  /** The entry fee comes back several times over. */
  multiple: () =>
    at(46, 112, 0.62, coin()) +
    path('M90 112H124M110 96L126 112L110 128', stroke(mint, 8)) +
    [0, 1, 2].map(i => at(182 - (i % 2) * 4, 142 - i * 26, 0.66, coin())).join('') +
    slant(128, 12, 82, 44, { fill: '#F34242' }) +
    figures('×3', 174, 46, 36, { fill: white, ...middle }),
};

/**
 * Each key becomes part of a description file's name and is also looked up by the second list in
 * `payoutPictures`, so a rename has to be made in both places. The first element is the drawing
 * function itself, not its markup.
 */
const lines: Record<string, readonly [draw: () => string, title: string, line: string]> = {
  avg: [payouts.even, '均分赛', '排名靠前的玩家平分奖池'],
  champion: [payouts.tiered, '锦标赛', '名次越高，奖励越多'],
  '1v1': [payouts.duel, '1 VS 1', '得分高的人赢走整个奖池'],
  beishu: [payouts.multiple, '翻倍赛', '赢了，入场费成倍拿回'],
};

/**
 * The tinted panel is round on its left side only: the third rectangle, from x 230 to 264, squares
 * off the right corners, whose curve starts at 240. The drawing is placed at (14, 50) and so fills
 * x 14 to 254 and y 50 to 250 of that panel.
 */
const explained = (draw: () => string, title: string, line: string) =>
  rect(0, 0, 600, 300, { rx: 24, fill: white }) +
  rect(0, 0, 264, 300, { rx: 24, fill: '#EEF3FF' }) +
  rect(230, 0, 34, 300, { fill: '#EEF3FF' }) +
  at(14, 50, 1, draw()) +
  slant(296, 104, 11, 30, { fill: mint }) +
  words(title, 322, 132, 34, { bold: true, fill: night.card }) +
  words(line, 294, 190, 25, { fill: quiet.mid });

/**
 * The pairs give the file name first and the key second because they differ in one case:
 * `championship.png` is drawn from `champion`. A key absent from `lines` would throw while the
 * module loads, as `lines[name][0]` is read at once.
 */
export const payoutPictures = [
  ...Object.entries(lines).map(([name, [draw, title, line]]) =>
    picture(`description/${name}-description.png`, [600, 300], () => explained(draw, title, line)),
  ),
  ...[
    ['avg', 'avg'],
    ['championship', 'champion'],
    ['1v1', '1v1'],
    ['beishu', 'beishu'],
  ].map(([file, name]) => picture(`${file}.png`, [240, 200], lines[name][0])),
];
