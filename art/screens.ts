/*
 * Draws full app screens, a lobby, a contest list and a contest's details, by joining SVG strings
 * in paint order. Each starts with `page` to cover the ground, and the pieces after it have
 * absolute coordinates, so moving one block doesn't shift those below it. Repeated rows and
 * columns come from small arrays whose index sets the offset.
 */
import { blue, day, gold, mint, night, quiet, white } from './palette.ts';
import { courtLines } from './scenes.ts';
import { at, clip, glow, group, linear, path, polygon, rect, stroke } from './svg.ts';
import { activeTab, inactiveTab, tabs } from './tabs.ts';
import { figures, letters, words } from './text.ts';
import { basketball, football, gamepad, medal, trophy } from './things.ts';
import { amount, button, card, contestCard, H, navBar, outlined, statusBar, W } from './ui.ts';

/** The app's screens as the tutorial, the intro and the help pages show them. */

const middle = { 'text-anchor': 'middle' } as const;
const page = (ground: string = day.ground) => rect(0, 0, W, H, { fill: ground });

/** The lobby: three sports to open, basketball where the second page wants the press. */
export function lobby(): string {
  // One sport's band, 230 high, with `y` as its top edge. The clip is needed because the glow, of
  // radius 260 around y + 60, would otherwise spill into the neighbours. The dividing line is
  // added after the group, along the band's lower edge.
  const section = (
    y: number,
    name: string,
    body: string,
    colors: readonly [string, string],
    leagues: string,
  ) =>
    group(
      { 'clip-path': clip(rect(0, y, W, 230)) },
      rect(0, y, W, 230, { fill: linear([night.raised, night.card], 20) }),
      glow(620, y + 60, 260, colors[0], 0.5),
      polygon(
        [
          [520, y],
          [600, y],
          [540, y + 230],
          [460, y + 230],
        ],
        { fill: colors[1], 'fill-opacity': 0.12 },
      ),
      at(590, y + 128, 1.9, body),
      words(name, 56, y + 112, 54, { bold: true, fill: white, 'letter-spacing': 6 }),
      words(leagues, 58, y + 164, 27, { fill: quiet.soft }),
    ) + rect(0, y + 229, W, 1.5, { fill: night.line });
  // The bands at 413, 643 and 873 follow the banner without gaps, as it ends at 128 + 285 = 413; a
  // different banner height means shifting all three. In the tab bar index 0 is falsy, so the
  // first tab alone is drawn active. The tabs stand 150 apart from x 47.
  return (
    page(night.ground) +
    rect(0, 0, W, 128, { fill: night.card }) +
    statusBar() +
    letters('ZEMBRIX', W / 2, 98, 44, {
      fill: white,
      'font-style': 'italic',
      'letter-spacing': 3,
      ...middle,
    }) +
    rect(0, 128, W, 285, { fill: linear(['#183C9E', '#0E2160'], 30) }) +
    glow(560, 270, 240, mint, 0.4) +
    at(590, 268, 1.7, trophy()) +
    words('今晚开打', 56, 248, 54, { bold: true, fill: white }) +
    words('选一组球员，赢一份奖池', 58, 306, 30, { fill: '#BFD0FF' }) +
    section(413, '足球', football(), ['#00BA6B', mint], '西甲 · 英超 · 欧冠 · 中超') +
    section(643, '篮球', basketball(), ['#FF8E00', gold], 'NBA · CBA') +
    section(873, '电竞', gamepad(), [blue, mint], '英雄联盟 · 王者荣耀 · DOTA2') +
    rect(0, 1234, W, 100, { fill: night.card }) +
    (['lobby', 'my', 'fantasy', 'community', 'me'] as const)
      .map((name, i) => at(47 + i * 150, 1256, 2.3, (i ? inactiveTab : activeTab)(tabs[name])))
      .join('')
  );
}

/**
 * The card tops are literal and unevenly spaced, 189 to 203 apart, so an inserted card needs its
 * own y and the later ones new values. The underline, x 76 to 144, is centred on the first label
 * at 110; the other labels stand at 270, 430 and 590.
 */
export const contestList = () =>
  page() +
  navBar('NBA') +
  rect(0, 128, W, 84, { fill: night.card }) +
  words('推荐', 110, 182, 30, { bold: true, fill: white, ...middle }) +
  rect(76, 204, 68, 6, { rx: 3, fill: mint }) +
  ['均分赛', '锦标赛', '单挑']
    .map((name, i) => words(name, 270 + i * 160, 182, 30, { fill: quiet.soft, ...middle }))
    .join('') +
  contestCard(232, '周末巅峰赛', '86/100', '10', '1,200') +
  contestCard(421, '单挑擂台', '1/2', '5', '9') +
  contestCard(619, '新手训练营', '42/50', '5', '500') +
  contestCard(822, '今夜三分雨', '17/30', '8', '260') +
  contestCard(1025, '九人大阵容', '60/200', '20', '4,000');

/**
 * The court is 94 × 6.7, about 630 high, and runs past the header's end at 430, but its white
 * lines don't show on the white page there. The figures 42/50, 500 and 5 repeat this contest's
 * card in `contestList`, so change them together. The white bar at 1166 has to come before the two
 * buttons it carries.
 */
export const contestInfo = () =>
  page(white) +
  rect(0, 0, W, 430, { fill: linear(['#F47A20', '#8F2D12', night.card], 75) }) +
  group({ opacity: 0.25 }, at(40, 40, 6.7, courtLines(white, 0.5))) +
  statusBar() +
  path('M50 66L32 84L50 102', stroke(white, 5)) +
  words('新手训练营', W / 2, 190, 50, { bold: true, fill: white, ...middle }) +
  words('今天 19:30 开赛', W / 2, 244, 28, { fill: '#FFE0C2', ...middle }) +
  [
    ['42/50', '参赛者'],
    ['500', '总奖池'],
    ['5', '入场点券'],
  ]
    .map(
      ([value, name], i) =>
        figures(value, 145 + i * 230, 340, 52, { fill: white, ...middle }) +
        words(name, 145 + i * 230, 382, 25, { fill: '#FFE0C2', ...middle }),
    )
    .join('') +
  words('奖励', 40, 506, 32, { bold: true, fill: night.card }) +
  [
    ['1', '120'],
    ['2', '80'],
    ['3', '50'],
  ]
    .map(
      ([rank, prize], i) =>
        at(78, 582 + i * 108, 0.72, medal(rank)) +
        words(`第 ${rank} 名`, 140, 596 + i * 108, 30, { fill: night.card }) +
        amount(prize, 640, 598 + i * 108, 42, '#E59A00'),
    )
    .join('') +
  words('今晚的比赛', 40, 918, 32, { bold: true, fill: night.card }) +
  [0, 1]
    .map(
      i =>
        card(40 + i * 345, 946, 325, 130, '#F4F6FC') +
        words(i ? '金州  vs  休斯敦' : '洛杉矶  vs  波士顿', 202 + i * 345, 1022, 28, {
          bold: true,
          fill: night.card,
          ...middle,
        }),
    )
    .join('') +
  rect(0, 1166, W, 168, { fill: white }) +
  rect(0, 1166, W, 2, { fill: day.line }) +
  outlined(22, 1190, 340, 130, '已有阵容') +
  button(386, 1190, 340, 130, '创建阵容');
