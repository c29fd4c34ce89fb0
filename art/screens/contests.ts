/*
 * Draws two pages of the app as SVG strings: a league's list of contests and the details of the
 * contest that samples.ts supplies. Both join their elements from back to front, since SVG paints
 * in document order, and both take their matches from one table of games. Team aliases become
 * crests through a lookup filled once at import. The pages are functions, not constants, because
 * their gradients and clips must be registered anew for each picture.
 */
import { crest } from '../crest.ts';
import { glyph } from '../glyphs.ts';
import { blue, day, gold, night, quiet, white } from '../palette.ts';
import { courtLines } from '../scenes.ts';
import { at, clip, group, linear, rect } from '../svg.ts';
import { crestsOf } from '../teamCrests.ts';
import { figures, words } from '../text.ts';
import { contest } from './samples.ts';
import {
  amount,
  backArrow,
  divider,
  end,
  footer,
  middle,
  navBar,
  page,
  statusBar,
  W,
} from './widgets.ts';

/**
 * The list shows no start time, so the type drops it. `contest` still fits, as TypeScript accepts
 * extra properties on a value that isn't a fresh literal.
 */
type Card = Omit<typeof contest, 'start'>;

/**
 * y is the card's top edge. The line at y + 126 parts the name and prize from the row of counts,
 * and a height of 190 leaves a gap of 12 at the list's step of 202.
 */
const card = (y: number, { name, people, fee, prize }: Card) =>
  rect(20, y, 714, 190, { rx: 10, fill: day.card }) +
  glyph('hourglass', quiet.soft, 22, 46, y + 20) +
  figures('00:30:49', 74, y + 40, 25, { fill: quiet.soft, 'letter-spacing': 3 }) +
  words(name, 48, y + 98, 29, { fill: night.card }) +
  amount(prize, 600, y + 96, 48, quiet.mid) +
  rect(20, y + 126, 714, 2, { fill: day.ground }) +
  glyph('person', gold, 28, 46, y + 144) +
  figures(people, 82, y + 168, 27, { fill: night.card }) +
  words('未参赛 0/1', 206, y + 167, 22, { fill: quiet.soft }) +
  glyph('ticket', gold, 30, 586, y + 143) +
  figures(fee, 624, y + 168, 27, { fill: night.card });

/**
 * Order sets position: index 1, the shared contest, spans 616 to 806. The fifth card starts at
 * 1222 and runs past the page height of 1334.
 */
const cards: Card[] = [
  { name: '巅峰锦标赛', people: '117/200', fee: '10', prize: '1,800' },
  contest,
  { name: '今夜三分雨', people: '17/30', fee: '8', prize: '216' },
  { name: '单挑擂台', people: '1/2', fee: '20', prize: '36' },
  { name: '周末狂欢夜', people: '60/200', fee: '20', prize: '3,600' },
];

const crests = new Map(crestsOf('nbaLogo'));

/**
 * An alias that the nbaLogo data lacks stops the drawing with an error instead of leaving a gap.
 */
function emblem(alias: string, x: number, y: number, scale: number): string {
  const item = crests.get(alias);
  if (!item) throw new Error(`No team is called ${alias}.`);
  return at(x, y, scale, crest(item));
}

/**
 * The first game borrows contest.start, so its time agrees with the header of the details page.
 * The list takes three rows and ignores the times; the details page shows all four.
 */
const games = [
  ['LAL', '湖人', 'BOS', '凯尔特人', contest.start],
  ['GS', '勇士', 'HOU', '火箭', '20:00'],
  ['MIA', '热火', 'CHI', '公牛', '20:30'],
  ['DAL', '独行侠', 'PHO', '太阳', '21:00'],
];

/** A league's contests; the second card lies in the tap area of the tutorial's third page. */
export const contestList = () =>
  page('#EEF0F8') +
  navBar('NBA') +
  rect(0, 128, W, 144, { fill: night.card }) +
  games
    .slice(0, 3)
    .map(
      ([away, awayName, home, homeName], i) =>
        emblem(away, 56 + i * 240, 166, 0.44) +
        words(awayName, 90 + i * 240, 174, 22, { fill: white }) +
        emblem(home, 56 + i * 240, 226, 0.44) +
        words(homeName, 90 + i * 240, 234, 22, { fill: white }),
    )
    .join('') +
  ['推荐', '全明星', '新手福利', '专家进阶']
    .map(
      (name, i) =>
        rect(20 + i * 182, 284, 168, 110, { rx: 14, fill: linear([night.card, '#1B2A5C'], 25) }) +
        words(name, 104 + i * 182, 348, 25, { bold: true, fill: white, ...middle }),
    )
    .join('') +
  rect(44, 398, 120, 5, { rx: 2.5, fill: blue }) +
  cards.map((item, i) => card(414 + i * 202, item)).join('');

/**
 * The header's clip sits on the outer group, so its rectangle is in page units and escapes the 6.7
 * scale applied to the court lines inside.
 */
export const contestInfo = () =>
  page() +
  rect(0, 0, W, 366, { fill: linear(['#D2601E', '#6E2A18'], 75) }) +
  group(
    { opacity: 0.25, 'clip-path': clip(rect(0, 0, W, 366)) },
    at(40, -130, 6.7, courtLines(white, 0.5)),
  ) +
  statusBar() +
  backArrow() +
  [
    ['0', '时'],
    ['30', '分'],
    ['49', '秒'],
  ]
    .map(
      ([value, unit], i) =>
        rect(226 + i * 104, 148, 68, 68, { rx: 4, fill: white }) +
        figures(value, 260 + i * 104, 199, 46, {
          fill: night.card,
          'font-weight': 400,
          ...middle,
        }) +
        words(unit, 300 + i * 104, 202, 22, { fill: white }),
    )
    .join('') +
  [
    [contest.fee, '入场费'],
    [contest.people, '人数'],
    [contest.prize, '金币'],
    [contest.start, '开赛时间'],
  ]
    .map(
      ([value, name], i) =>
        figures(value, 108 + i * 178, 282, 50, { fill: white, 'font-weight': 400, ...middle }) +
        words(name, 108 + i * 178, 336, 26, { fill: white, ...middle }),
    )
    .join('') +
  ['真实比赛', '奖励设置', '参赛者']
    .map((name, i) =>
      words(name, 125 + i * 250, 420, 28, {
        bold: !i,
        fill: i ? quiet.mid : night.card,
        ...middle,
      }),
    )
    .join('') +
  divider(453) +
  rect(83, 448, 84, 5, { fill: blue }) +
  games
    .map(([away, awayName, home, homeName, start], i) => {
      // Rows start at 534, 702, 870 and 1038. The last row's names lie at 1118, clear of the
      // footer, which begins at 1168.
      const y = 534 + i * 168;
      return (
        emblem(away, 124, y, 0.88) +
        words(awayName, 124, y + 80, 24, { fill: night.card, ...middle }) +
        words('@', 238, y + 22, 24, { fill: night.card, ...middle }) +
        emblem(home, 352, y, 0.88) +
        words(homeName, 352, y + 80, 24, { fill: night.card, ...middle }) +
        words(`今天 ${start}`, 614, y + 22, 24, { fill: night.card, ...end }) +
        words('北京时间', 712, y + 22, 20, { fill: quiet.soft, ...end })
      );
    })
    .join('') +
  footer('已有阵容', '创建阵容');
