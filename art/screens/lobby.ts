/*
 * Draws the app's start page as one SVG string: a banner, a row for a random challenge, three rows
 * of sports and the tab bar. Later pieces cover earlier ones, so the page ground comes first and
 * each panel precedes its text. The tops and heights of the sports rows are passed in by hand and
 * have to add up, because nothing here computes the layout.
 */
import { type GlyphName, glyph } from '../glyphs.ts';
import { blue, night, quiet, white } from '../palette.ts';
import { at, circle, glow, linear, path, rect, stroke } from '../svg.ts';
import { activeTab, inactiveTab, tabs } from '../tabs.ts';
import { figures, letters, words } from '../text.ts';
import { trophy } from '../things.ts';
import { amount, end, middle, page, statusBar, W } from './widgets.ts';

/**
 * The panel is inset by 2 at top and bottom, so touching rows show a gap of 4. The calls chain 643
 * + 234 = 877, 877 + 178 = 1055 and 1055 + 178 = 1233, just above the tab bar at 1234; a changed
 * height means moving the rows below it.
 */
const sport = (top: number, height: number, icon: GlyphName, name: string, countdown: string) => {
  // The row's contents hang on its middle, so they stay centred at either height: 643 + 234 / 2 =
  // 760 for basketball.
  const y = top + height / 2;
  return (
    rect(0, top + 2, W, height - 4, { fill: linear([night.raised, night.ground]) }) +
    glyph(icon, white, 56, 30, y - 28, 1.6) +
    words(name, 116, y + 14, 40, { fill: white }) +
    figures(countdown, 620, y + 10, 30, { fill: quiet.pale, 'letter-spacing': 3, ...end }) +
    rect(656, y - 32, 64, 64, { rx: 10, fill: night.line }) +
    path(`M677 ${y - 5}h22l-11 13z`, { fill: white })
  );
};

/**
 * Order runs from left to right and the first entry is drawn as active. `as const` keeps the ids
 * as literal types, so the compiler checks each lookup in `tabs`.
 */
const tabBar = [
  ['lobby', '竞赛大厅'],
  ['my', '我的赛事'],
  ['fantasy', '范特西'],
  ['community', '社区'],
  ['me', '我的'],
] as const;

/** The lobby, with basketball in the tap area of the tutorial's second page. */
export const lobby = () =>
  page('#0B0C12') +
  statusBar() +
  letters('ZEMBRIX', W / 2, 102, 46, {
    fill: white,
    'font-style': 'italic',
    'letter-spacing': 2,
    ...middle,
  }) +
  rect(70, 156, 610, 324, { rx: 8, fill: linear(['#0E2160', blue], 25) }) +
  glow(540, 318, 140, white, 0.3) +
  at(540, 318, 2, trophy()) +
  words('今晚开打', 112, 310, 54, { bold: true, fill: white }) +
  words('组建你的梦之队', 114, 366, 28, { fill: '#BFD0FF' }) +
  [186, 340]
    .map(
      x => circle(x, 562, 36, stroke(night.line, 3)) + glyph('person', quiet.mid, 36, x - 18, 544),
    )
    .join('') +
  letters('VS', 262, 574, 34, { fill: white, 'font-style': 'italic', ...middle }) +
  words('随机挑战', 412, 554, 28, { bold: true, fill: white, 'letter-spacing': 14 }) +
  words('最高赢', 412, 598, 24, { fill: quiet.soft }) +
  amount('180', 536, 598, 28) +
  sport(643, 234, 'hoop', '篮球', '30:49') +
  sport(877, 178, 'football', '足球', '01:00:49') +
  sport(1055, 178, 'pad', '电竞', '01:30:49') +
  rect(0, 1234, W, 100, { fill: night.card }) +
  tabBar
    .map(
      ([icon, name], i) =>
        at(51 + i * 150, 1244, 2, (i ? inactiveTab : activeTab)(tabs[icon])) +
        words(name, 75 + i * 150, 1320, 20, { fill: i ? quiet.mid : white, ...middle }),
    )
    .join('');
