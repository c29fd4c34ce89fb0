import { duotone } from '../duotone.ts';
import { glyph } from '../glyphs.ts';
import { blue, coral, mint, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { at, circle, group, linear, path, rect, stroke } from '../svg.ts';
import { letters } from '../text.ts';

/** Body, line and accents of a tab's drawing on a field of 24. */
type Tab = { body: string; line: string; accent: string };

const bubble =
  'M6 3h12.5a3 3 0 0 1 3 3v8.5a3 3 0 0 1-3 3H12.5L7.5 21.5v-4H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z';
const plate = 'M7 3.5H22L18.3 17.5H3.3z';
const person = 'M3 21.3c.6-5 4.2-7.3 9-7.3s8.4 2.3 9 7.3z';
const podium = 'M8.5 21.3V7.7a1.5 1.5 0 0 1 1.5-1.5h5.5v15.1z';
const whistle = 'M10 8h11.8v4.6h-5.4A6.6 6.6 0 1 1 10 8z';

const tabs: Record<string, Tab> = {
  lobby: {
    body: path(whistle),
    line: path(whistle) + circle(10, 14.6, 2.3),
    accent: path('M3.3 6.5L4.8 8M7 3.5l.8 2M11.5 2.8l-.3 2'),
  },
  my: {
    body: path(podium),
    line: path(`${podium}M8.5 13.2H2.5v8.1h6M15.5 10.8h6v10.5h-6`),
    accent: path('M10.8 10.3l1.6-1v6.2'),
  },
  community: {
    body: path(bubble),
    line: path(bubble),
    accent: path('M7.7 9.8c.8 4.4 8.3 4.4 9.1 0z'),
  },
  fantasy: {
    body: path(plate),
    line: path(plate),
    accent: path('M10.5 14.3l1.7-7.3h5.3M11.3 10.7h4.3M5 21h10.5'),
  },
  me: {
    body: circle(12, 7.6, 4.6) + path(person),
    line: circle(12, 7.6, 4.6) + path(person),
    accent: path('M9.7 7.2a2.5 2.5 0 0 1 2.3-2.3'),
  },
};

const inactive = ({ line, accent }: Tab) => group(stroke('#6A6E86', 1.7), line, accent);
const active = ({ body, line, accent }: Tab) =>
  at(0.9, 0.7, 1, group({ fill: blue }, body)) +
  group(stroke(white, 1.7), line) +
  group(stroke(mint, 1.9), accent);

/** A round button with a word-free sign, as the sign-in dialog shows the outside services. */
const service = (glyphCode: string, ground: string) =>
  circle(50, 50, 50, { fill: ground }) +
  letters(glyphCode, 50, 68, 52, {
    'font-family': 'FontAwesome',
    'font-weight': 400,
    'text-anchor': 'middle',
    fill: white,
  });

const coded = (code: number) => String.fromCodePoint(code);
const wechat = coded(0xf1d7);
const payment = (sign: string, ground: string, font?: string) =>
  rect(0, 0, 100, 100, { rx: 22, fill: linear([ground, ground]) }) +
  (font
    ? letters(sign, 50, 72, 60, {
        'font-family': font,
        'font-weight': 400,
        'text-anchor': 'middle',
        fill: white,
      })
    : letters(sign, 50, 79, 82, { 'text-anchor': 'middle', fill: white }));

export const barIcons = [
  ...Object.entries(tabs).flatMap(([name, tab]) => [
    picture(`TabBar/${name}.png`, [78, 78], () => inactive(tab), { box: [24, 24] }),
    picture(`TabBar/${name}-active.png`, [78, 78], () => active(tab), { box: [24, 24] }),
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
  picture('icon/alipay.png', [75, 75], () => payment('¥', '#1677FF'), { box: [100, 100] }),
  picture(
    'icon/wepay.png',
    [75, 66],
    () =>
      letters(wechat, 50, 80, 88, {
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
