/*
 * Lists the icons for bars, menus, sign-in, payment and sharing as picture entries. Each entry
 * pairs an output path and a pixel size with a function that returns SVG markup, so building the
 * list draws nothing by itself. Line glyphs use a 24-unit box and logos a larger one. Each box has
 * the same proportions as its pixel size, for instance 100 by 88 units for 75 by 66 pixels, so a
 * changed size needs a matching box.
 */
import { duotone } from '../duotone.ts';
import { glyph } from '../glyphs.ts';
import { coral, mint, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { circle, group, path, rect, stroke } from '../svg.ts';
import { activeTab, inactiveTab, tabs } from '../tabs.ts';
import { letters, words } from '../text.ts';

/** A round button with an outside service's logo, for the sign-in dialog. */
const service = (glyphCode: string, ground: string) =>
  circle(50, 50, 50, { fill: ground }) +
  letters(glyphCode, 50, 68, 52, {
    'font-family': 'FontAwesome',
    'font-weight': 400,
    'text-anchor': 'middle',
    fill: white,
  });

/**
 * These code points lie in Unicode's private-use area, so the resulting character has a meaningful
 * shape only in an icon font. That is why each place that draws one names FontAwesome as its
 * family.
 */
const coded = (code: number) => String.fromCodePoint(code);
const wechat = coded(0xf1d7);
const alipay = () =>
  rect(0, 0, 100, 100, { rx: 22, fill: '#1677FF' }) +
  words('支', 50, 76, 70, { bold: true, 'text-anchor': 'middle', fill: white });

/**
 * The entries for points-mall, addfund and record read two more arrays by the same index: index 1
 * joins addfund to the wallet and the short stroke 'M15.5 15h2.5'. Reordering one array means
 * reordering all three. The red dot has radius 3.6 around (20, 4.6), so it ends at x 23.6, just
 * inside the 24-unit box.
 */
export const barIcons = [
  ...Object.entries(tabs).flatMap(([name, tab]) => [
    picture(`TabBar/${name}.png`, [78, 78], () => inactiveTab(tab), { box: [24, 24] }),
    picture(`TabBar/${name}-active.png`, [78, 78], () => activeTab(tab), { box: [24, 24] }),
  ]),
  picture(
    'navbar/community-with-red-dot.png',
    [66, 66],
    () => glyph('people', white) + circle(20, 4.6, 3.6, { fill: coral }),
    { box: [24, 24] },
  ),
  picture('navbar/fantasygame.png', [66, 66], () => duotone('pad'), { box: [24, 24] }),
  picture('navbar/guessgame.png', [66, 66], () => duotone('bulb'), { box: [24, 24] }),
  ...(['points-mall', 'addfund', 'record'] as const).map((file, i) =>
    picture(
      `icon/${file}.png`,
      [90, 90],
      () =>
        duotone((['bag', 'wallet', 'receipt'] as const)[i]) +
        group(stroke(mint, 1.9), path(['M9 15.5h6', 'M15.5 15h2.5', 'M9 8h6'][i])),
      { box: [24, 24] },
    ),
  ),
  picture('icon/wechat.png', [132, 132], () => service(wechat, '#57AE16'), { box: [100, 100] }),
  picture('icon/qq.png', [132, 132], () => service(coded(0xf1d6), '#1DBDE7'), { box: [100, 100] }),
  picture('icon/weibo.png', [132, 132], () => service(coded(0xf18a), '#F8432C'), {
    box: [100, 100],
  }),
  picture('icon/alipay.png', [75, 75], alipay, { box: [100, 100] }),
  picture(
    'icon/wepay.png',
    [75, 66],
    () =>
      letters(wechat, 50, 73, 80, {
        'font-family': 'FontAwesome',
        'font-weight': 400,
        'text-anchor': 'middle',
        fill: '#57AE16',
      }),
    { box: [100, 88] },
  ),
  picture(
    'icon/iappay.png',
    [72, 44],
    () =>
      rect(2, 2, 86, 51, { rx: 9, fill: '#1F2230' }) +
      letters(coded(0xf179), 26, 39, 34, {
        'font-family': 'FontAwesome',
        'font-weight': 400,
        'text-anchor': 'middle',
        fill: white,
      }) +
      letters('PAY', 60, 39, 31, { 'text-anchor': 'middle', fill: white }),
    { box: [90, 55] },
  ),
  picture(
    'icon/moments.png',
    [90, 90],
    () =>
      group(
        stroke(white, 2),
        circle(12, 12, 9.6),
        ...[0, 60, 120, 180, 240, 300].map(turn =>
          group({ transform: `rotate(${turn} 12 12)` }, path('M12 2.4L16.3 9.8')),
        ),
      ),
    { box: [24, 24] },
  ),
  picture('icon/qqzone.png', [90, 90], () => glyph('star', white), { box: [24, 24] }),
];
