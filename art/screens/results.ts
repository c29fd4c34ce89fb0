/*
 * Draws the page that confirms an entry and the final ranking, each as one SVG string painted from
 * back to front. The first takes its contest and players from samples.ts, while the ranking's rows
 * are written out in place. The entrant count on the first page is also fixed text: 43/50, one
 * more than the sample contest's 42/50, so a change to the sample has to be repeated here.
 */
import { glyph } from '../glyphs.ts';
import { blue, gold, metal, mint, night, quiet, white } from '../palette.ts';
import { lookOf, portrait } from '../people.ts';
import { confetti, courtLines, nightScene } from '../scenes.ts';
import { at, linear, rect } from '../svg.ts';
import { figures, words } from '../text.ts';
import { trophy } from '../things.ts';
import { contest, squad } from './samples.ts';
import { amount, badge, footer, H, middle, navBar, page, statusBar, W } from './widgets.ts';

/** The players shown on the court: index in the squad, x and y. */
const onCourt = [
  [6, 136, 730],
  [8, W / 2, 790],
  [7, 614, 730],
];

/** The page that confirms an entry. */
export const entered = () =>
  page('#00BA6B') +
  glyph('basketball', '#00AD63', 640, 55, 150, 0.4) +
  navBar(contest.name, false) +
  words('阵容创建成功!', W / 2, 300, 44, { bold: true, fill: white, ...middle }) +
  words(contest.name, W / 2, 366, 32, { fill: white, ...middle }) +
  words(`今天 ${contest.start} 开赛`, W / 2, 414, 25, { fill: white, ...middle }) +
  [
    ['43/50', '参赛者'],
    [contest.prize, '金币'],
  ]
    .map(
      ([value, name], i) =>
        figures(value, 208 + i * 334, 530, 50, { fill: white, ...middle }) +
        words(name, 208 + i * 334, 574, 25, { fill: white, ...middle }),
    )
    .join('') +
  rect(20, 620, 710, 600, { rx: 16, fill: linear(['#E0A062', '#C9803F']) }) +
  rect(268, 639, 214, 255, { fill: '#6676A8' }) +
  at(40, 636, 6.7, courtLines(white, 0.5)) +
  onCourt
    .map(([slot, x, y]) => {
      // slot is an index into `squad`, so reordering the lineup changes who stands here. Slot 8,
      // for example, puts the centre 石磊 in the middle at 375, 790, with the name plate and badge
      // hung below the portrait.
      const { look, shirt, name, position } = squad[slot];
      return (
        at(x, y, 1.15, portrait(lookOf(look, shirt), white)) +
        rect(x - 48, y + 52, 96, 32, { rx: 6, fill: night.card, 'fill-opacity': 0.8 }) +
        words(name, x, y + 76, 22, { fill: white, ...middle }) +
        badge(position, x, y + 112)
      );
    })
    .join('') +
  footer('返回大厅', '匹配其它竞赛');

/**
 * rows cuts the list from the top; values above 6 still give the six rows that exist. The sixth
 * ends at 520 + 5 * 122 + 106 = 1236, inside the page.
 */
export const ranking = (rows = 4) =>
  nightScene(W, H, [gold, blue]) +
  confetti(W, 640, 70, [gold, mint, blue, white], 5) +
  statusBar() +
  at(W / 2, 268, 2.5, trophy()) +
  words('比赛结束', W / 2, 470, 58, { bold: true, fill: white, 'letter-spacing': 8, ...middle }) +
  [
    ['1', '我', '238.4', '100'],
    ['2', '风之子', '231.0', '80'],
    ['3', '绝杀先生', '226.7', '50'],
    ['4', '板凳匪徒', '219.5', '30'],
    ['5', '小前锋', '214.2', '20'],
    ['6', '夜场主力', '208.8', '10'],
  ]
    .slice(0, rows)
    .map(([rank, name, points, prize], i) => {
      // A step of 122 leaves 16 between rows 106 high. Index 0 is the user's own row, marked by
      // the blue fill and bold name; its look, 0 * 3 + 4 = 4, and its shirt are those of squad[0].
      // The other rows step through looks 7, 10, 13 and so on in grey shirts.
      const y = 520 + i * 122;
      return (
        rect(50, y, 650, 106, { rx: 16, fill: i ? night.raised : blue }) +
        figures(rank, 96, y + 68, 44, { fill: i ? quiet.soft : white, ...middle }) +
        at(170, y + 53, 0.7, portrait(lookOf(i * 3 + 4, i ? '#6A6E86' : '#552583'))) +
        words(name, 226, y + 64, 30, { bold: !i, fill: white }) +
        figures(points, 470, y + 66, 38, { fill: white, ...middle }) +
        amount(prize, 622, y + 66, 36, metal.light)
      );
    })
    .join('');
