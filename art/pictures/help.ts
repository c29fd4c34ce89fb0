/*
 * Draws the help icons, two sketches of where to tap, and two long sheets about vouchers. The
 * sheets are driven by data: `uses` and `sources` hold a drawing, a title and a line for each row,
 * and `ways` stacks the rows downwards from a given height. Picture heights are fixed numbers and
 * do not follow the lists, so adding a row also means enlarging the sheet.
 */
import { duotone } from '../duotone.ts';
import { type GlyphName, glyph } from '../glyphs.ts';
import { blue, gold, mint, night, quiet, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { at, circle, glow, group, path, rect, slant, stroke } from '../svg.ts';
import { figures, words } from '../text.ts';
import { basketball, coin, gift, medal, redPocket, shadow, ticket, trophy } from '../things.ts';

const middle = { 'text-anchor': 'middle' } as const;
const ink = night.card;

/** Category icons on white cards: dark line, golden body. */
const category = (file: string, name: GlyphName, size: readonly [number, number]) => {
  // The icon is as large as the shorter side and centred along the longer one. For [105, 99] the
  // scale is 99, with offsets of 3 and 0; for [66, 81] it is 66, with offsets of 0 and 7.5.
  const scale = Math.min(...size);
  return picture(`settings/help/${file}.png`, size, () =>
    at((size[0] - scale) / 2, (size[1] - scale) / 2, 1, duotone(name, scale, ink, gold, 1.9)),
  );
};
/**
 * The glyph's 24 units fill the 24-unit box exactly, without a margin.
 */
const section = (file: string, name: GlyphName) =>
  picture(`settings/help/${file}.png`, [60, 60], () => glyph(name, gold, 24, 0, 0, 2.2), {
    box: [24, 24],
  });

/**
 * One outline serves twice, as a gold fill and as a dark line. The fill is scaled by 0.97 and
 * moved by 3, so its left edge goes from 6 to 8.82 while the right one barely moves, from 93 to
 * 93.21.
 */
const book = 'M49.5 14C40 6 22 5 6 8V64C22 61 40 62 49.5 70C59 62 77 61 93 64V8C77 5 59 6 49.5 14z';

/** A ring that marks where to tap. */
const touch = (x: number, y: number) =>
  circle(x, y, 20, stroke(mint, 4)) +
  circle(x, y, 30, stroke(mint, 2.5, { 'stroke-opacity': 0.5 })) +
  circle(x, y, 9, { fill: mint });

/** The switch in the bar of "我的赛事". */
const stepOne = () =>
  rect(2, 2, 626, 176, { rx: 20, fill: night.card }) +
  rect(155, 46, 320, 88, { rx: 44, fill: night.raised }) +
  rect(313, 48, 160, 84, { rx: 42, ...stroke(blue, 4) }) +
  words('竞赛', 237, 103, 36, { fill: quiet.soft, ...middle }) +
  words('竞猜', 393, 103, 36, { bold: true, fill: white, ...middle }) +
  touch(470, 130);
/** The two tabs of the guess games in "我的赛事". */
const stepTwo = () =>
  rect(2, 2, 506, 206, { rx: 20, fill: night.card }) +
  words('未开始', 130, 82, 36, { fill: quiet.soft, ...middle }) +
  words('已结束', 360, 82, 36, { bold: true, fill: white, ...middle }) +
  rect(308, 106, 104, 6, { rx: 3, fill: mint }) +
  rect(28, 138, 454, 44, { rx: 10, fill: night.line }) +
  touch(456, 96);

/**
 * `body` is a function, so a drawing is made when its row is drawn and not when the module loads.
 * It must be drawn around the origin, since the row moves that point to the middle of the icon's
 * place.
 */
type Way = readonly [body: () => string, title: string, line: string];
/**
 * Four rows starting at 208 end at 784 on a sheet 800 high. A fifth would begin at 800, on the
 * lower edge.
 */
const uses: readonly Way[] = [
  [() => trophy(), '参加竞赛', '每场竞赛都写着入场点券，组好阵容就能上场'],
  [() => basketball(), '参与竞猜', '猜比赛、猜球员，用点券支持你的判断'],
  [() => medal('1'), '创建比赛', '自己开一间房，约好友或全网玩家来战'],
  [() => coin(), '赢取金币', '排名进入奖励区，点券就换回了金币'],
];
/**
 * Six rows starting at 118 end at 990 on a sheet 1015 high.
 */
const sources: readonly Way[] = [
  [() => gift(), '新人注册', '完成注册，点券和参赛券自动到账'],
  [() => medal('7'), '每日登录', '每天首次登录，点券和参赛券自动到账'],
  [() => redPocket(), '邀请好友', '好友输入你的邀请码，双方都得点券'],
  [() => trophy(), '竞赛获奖', '部分竞赛的奖池就是点券，赢了直接到账'],
  [() => coin(), '金币兑换', '在兑换商城，用金币换点券继续玩'],
  [() => ticket(), '直接充值', '在「我的」页面点充值，即时到账'],
];

/** A list of rows, each with an icon, a title and a line of explanation. */
const ways = (list: readonly Way[], y: number) =>
  list
    .map(([body, title, line], i) => {
      // Rows are 132 high and repeat every 148 units, which leaves a gap of 16. With y = 208 the
      // third row (i = 2) starts at 504, and everything in the row is placed relative to that.
      const top = y + i * 148;
      return (
        rect(12, top, 726, 132, { rx: 20, fill: i % 2 ? '#F2FBFA' : '#F1F5FF' }) +
        at(84, top + 66, 0.86, body()) +
        slant(160, top + 32, 9, 26, { fill: mint }) +
        words(title, 182, top + 56, 34, { bold: true, fill: ink }) +
        words(line, 160, top + 103, 26, { fill: quiet.mid })
      );
    })
    .join('');

/**
 * The headings of both sheets spell out the number of rows, and the second also shows it as a
 * large 6. These are plain texts, so they have to be changed by hand together with `uses` and
 * `sources`.
 */
export const helpPictures = [
  picture(
    'settings/help/books.png',
    [99, 75],
    () =>
      at(3, 3, 0.97, path(book, { fill: gold })) +
      path(book, stroke(ink, 6)) +
      path(
        'M49.5 14V70M18 24C26 23 32 24 38 27M18 40C26 39 32 40 38 43M81 24C73 23 67 24 61 27M81 40C73 39 67 40 61 43',
        stroke(ink, 5),
      ),
  ),
  category('competition', 'trophy', [105, 99]),
  category('guess', 'bulb', [90, 99]),
  category('recharge', 'wallet', [75, 75]),
  category('hotQuestion', 'fire', [72, 72]),
  category('category', 'grid', [66, 81]),
  section('fantasy', 'pad'),
  section('result', 'lineup'),
  section('howLong', 'clock'),
  section('gifts', 'gift'),
  picture('settings/help/step1.png', [630, 180], stepOne),
  picture('settings/help/step2.png', [510, 210], stepTwo),
  picture(
    'aboutticket1.png',
    [750, 800],
    () =>
      glow(620, 90, 120, blue, 0.12) +
      at(98, 104, 1.2, shadow(80, 62, 0.2) + ticket()) +
      words('一张点券，四种玩法', 190, 100, 44, { bold: true, fill: ink }) +
      words('点券是入场的门票，没有有效期', 190, 150, 28, { fill: quiet.mid }) +
      ways(uses, 208),
  ),
  picture(
    'aboutticket2.png',
    [750, 1015],
    () =>
      words('六种办法，点券不断', 24, 66, 44, { bold: true, fill: ink }) +
      figures('6', 690, 84, 96, { fill: '#E4EBFA', ...middle }) +
      ways(sources, 118),
  ),
  picture('backtotop.png', [90, 90], () =>
    group(stroke(white, 9), path('M45 78V28M22 48L45 25L68 48M20 12H70')),
  ),
  picture('redpocket.png', [165, 165], () => at(82.5, 82.5, 1.6, redPocket(), -8)),
];
