/*
 * Draws the shop's pictures: items, the steps of redeeming, result badges, backgrounds and a
 * promotional popup. Small builders fix the size and file name pattern of a family, and the
 * callers supply just the part that differs. Some builders return a finished picture and others a
 * string of SVG to be placed inside one, so the two kinds can't be swapped. Shadows and grounds
 * come first in each string because later parts are painted on top.
 */
import { duotone } from '../duotone.ts';
import { glyph } from '../glyphs.ts';
import { blue, coral, gold, metal, mint, night, orange, quiet, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { beams, confetti } from '../scenes.ts';
import {
  at,
  blur,
  circle,
  clip,
  ellipse,
  glow,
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
import { coin, gift, redPocket, shadow, ticket } from '../things.ts';

const middle = { 'text-anchor': 'middle' } as const;
const green = '#00BA6B';
/**
 * A code point from the private use area, which has no standard shape. It shows the logo just with
 * the icon font that `sign` sets, so don't pass it to `words` or to `letters` alone.
 */
const wechat = String.fromCodePoint(0xf1d7);
/**
 * The x is the middle of the sign, half the picture's width where it stands alone (51 of 102, 42
 * of 84), and y is the text baseline, not the centre.
 */
const sign = (code: string, x: number, y: number, size: number, fill: string) =>
  letters(code, x, y, size, { 'font-family': 'FontAwesome', 'font-weight': 400, fill, ...middle });

/** A mall item's picture. Its middle stays free for the badge with the item's value. */
const item = (file: string, draw: () => string) => picture(`mall/${file}.png`, [358, 246], draw);
/** A plastic card on its shadow. */
const plastic = (colors: readonly string[], body: string) =>
  rect(66, 66, 240, 144, { rx: 16, fill: '#1F2230', 'fill-opacity': 0.28, filter: blur(9) }) +
  group(
    { transform: 'rotate(-7 179 123)' },
    rect(58, 50, 242, 148, { rx: 16, fill: linear(colors, 30) }),
    group(
      { 'clip-path': clip(rect(58, 50, 242, 148, { rx: 16 })) },
      polygon(
        [
          [220, 50],
          [262, 50],
          [212, 198],
          [170, 198],
        ],
        { fill: white, 'fill-opacity': 0.16 },
      ),
    ),
    body,
  );

/**
 * The steps share a square of 102 pixels, so 51 is the middle that the drawings below are built
 * around.
 */
const step = (file: string, draw: () => string) => picture(`mall/${file}.png`, [102, 102], draw);
/**
 * The outline spans 22 to 80, with its centre at 51, and has no fill. The body is painted last and
 * isn't clipped, so it may cross the frame. The second step relies on painting order instead: it
 * passes an empty body and adds a white disc of radius 56 × 0.56, about 31, which hides the frame
 * behind the coin.
 */
const phone = (body: string) =>
  rect(22, 4, 58, 94, { rx: 11, fill: 'none', stroke: green, 'stroke-width': 6 }) +
  rect(42, 86, 18, 4, { rx: 2, fill: green }) +
  body;

/** The background of a mall item's large picture. */
const stage = (colors: readonly string[], extra: string) =>
  rect(0, 0, 750, 440, { fill: linear(colors) }) +
  beams(750, 440, [white, white, white, white], 0.2) +
  glow(375, 210, 260, white, 0.5) +
  ellipse(375, 384, 270, 36, { fill: '#1F2230', 'fill-opacity': 0.1 }) +
  ellipse(375, 372, 270, 36, { fill: white, 'fill-opacity': 0.85 }) +
  extra;

/**
 * Needs at least two colours: the pair fills the inner disc as a gradient, and the second alone
 * tints the pale halo around it. The body is drawn in pixels about the centre at 150, within the
 * inner radius of 112. These files go to the top folder, not to `mall/`.
 */
const state = (file: string, colors: readonly string[], body: string) =>
  picture(
    `redeem-${file}.png`,
    [300, 300],
    () =>
      circle(150, 150, 142, { fill: colors[1], 'fill-opacity': 0.14 }) +
      circle(150, 150, 112, { fill: linear(colors, 60) }) +
      body,
  );

/**
 * A body given to `plastic` sits in the turned group and tilts with the card, while the card's
 * shadow stays level. Each red pocket is joined to its shadow before `at`, so both scale and turn
 * together. The ring of `processing` has dashes of 8 and gaps of 36: its circumference of about
 * 528 holds 12 of these, like the marks of a clock, so radius and dashes belong together. In
 * `june_pop.png` the card starts at y = 70, and the gift and coins are left out of its clip so
 * that they can rise above that edge.
 */
export const mallPictures = [
  item(
    'item-red-pocket',
    () =>
      at(104, 130, 1.5, shadow(70, 54) + redPocket(), -14) +
      at(179, 132, 1.8, shadow(70, 54) + redPocket(), 7) +
      at(270, 192, 0.72, coin()),
  ),
  item('item-ticket', () => at(179, 123, 2.9, ticket(undefined, 0))),
  item('item-jd-card', () =>
    plastic(
      ['#7D6BFF', '#4433D1'],
      glyph('bag', white, 52, 74, 68, 2) +
        words('礼品卡', 78, 184, 24, { fill: white }) +
        at(254, 152, 0.6, gift(orange)),
    ),
  ),
  item(
    'item-phone-top-up',
    () =>
      rect(126, 34, 118, 196, { rx: 20, fill: '#1F2230', 'fill-opacity': 0.28, filter: blur(9) }) +
      rect(120, 18, 118, 208, { rx: 20, fill: night.card }) +
      rect(128, 32, 102, 172, { rx: 8, fill: linear(['#4A5590', '#2A3157']) }) +
      words('话费', 179, 68, 28, { bold: true, fill: white, ...middle }) +
      words('充值', 179, 194, 28, { bold: true, fill: white, ...middle }) +
      at(256, 190, 0.72, coin()) +
      slant(64, 70, 10, 30, { fill: '#3DB9F7' }) +
      slant(86, 120, 8, 22, { fill: mint }),
  ),
  step('mall-redeem-icon1', () => sign(wechat, 51, 80, 80, green)),
  step(
    'mall-redeem-icon2',
    () => phone('') + at(62, 52, 0.56, circle(0, 0, 56, { fill: white }) + coin()),
  ),
  step('mall-redeem-icon3', () => at(51, 51, 0.98, redPocket())),
  step('mall-redeem-icon4', () =>
    phone(glyph('person', green, 36, 33, 22, 3) + path('M38 72H64', stroke(green, 5))),
  ),
  picture('mall/red-pocket.png', [126, 126], () => at(63, 63, 1.24, redPocket())),
  picture('mall/eye.png', [132, 87], () =>
    at(10, -13, 1, duotone('eye', 112, night.card, mint, 1.6)),
  ),
  picture('mall/wechatgrouplogo.png', [84, 75], () => sign(wechat, 42, 61, 66, green)),
  picture(
    'mall/redeem-fllow.png',
    [611, 375],
    () =>
      rect(4, 8, 603, 363, { rx: 18, fill: white, stroke: '#CFEFE0', 'stroke-width': 4 }) +
      path('M4 26A18 18 0 0 1 22 8H589a18 18 0 0 1 18 18V60H4z', { fill: '#E6F8EF' }) +
      rect(50, 163, 511, 92, { rx: 10, fill: '#F3FBF7' }),
  ),
  picture(
    'mall/redeem-help.png',
    [555, 229],
    () =>
      path(
        'M30 8H525a22 22 0 0 1 22 22V199a22 22 0 0 1-22 22H30A22 22 0 0 1 8 199V70L-2 50L8 34V30A22 22 0 0 1 30 8z',
        { fill: '#EAF8F1' },
      ) +
      sign(wechat, 86, 138, 84, green) +
      words('微信里搜索公众号', 148, 88, 40, { bold: true, fill: night.card }) +
      words('点关注，再点菜单「绑定账号」', 148, 146, 27, { fill: quiet.mid }) +
      words('绑定一次，以后都不用再来', 148, 188, 27, { fill: quiet.mid }),
  ),
  picture('mall/mall-bg.png', [750, 440], () =>
    stage(['#FFE1D8', '#FFF5F0'], confetti(750, 300, 34, [coral, gold, orange], 3)),
  ),
  picture('mall/mall-bg-simple-oval.png', [750, 440], () => stage(['#DCE7FF', '#F4F8FF'], '')),
  state('success', ['#2FD08A', green], path('M100 152L136 188L204 116', stroke(white, 24))),
  state(
    'failure',
    ['#FF6B5E', '#E50707'],
    path('M112 112L188 188M188 112L112 188', stroke(white, 24)),
  ),
  state(
    'refunded',
    ['#FFB02E', orange],
    path('M112 118H172a36 36 0 0 1 0 72H118M138 90L110 118L138 146', stroke(white, 20)),
  ),
  state(
    'processing',
    ['#5C90FF', blue],
    path('M150 96V154L188 178', stroke(white, 20)) +
      circle(
        150,
        150,
        84,
        stroke(white, 8, { 'stroke-opacity': 0.35, 'stroke-dasharray': '8 36' }),
      ),
  ),
  picture(
    'june_pop.png',
    [648, 852],
    () =>
      rect(4, 70, 640, 778, { rx: 34, fill: linear(['#FF8A3C', '#F0452F', '#C31F3C']) }) +
      group(
        { 'clip-path': clip(rect(4, 70, 640, 778, { rx: 34 })) },
        beams(648, 852, [white, gold, white], 0.24),
        glow(324, 210, 300, gold, 0.6),
        confetti(648, 400, 50, [metal.light, white, mint], 17),
      ) +
      at(324, 148, 2.2, gift('#7B4DFF')) +
      at(150, 190, 0.9, coin(), -10) +
      at(502, 184, 1, coin(), 10) +
      words('充值有礼', 324, 346, 92, {
        bold: true,
        fill: white,
        stroke: '#A8182F',
        'stroke-width': 16,
        'stroke-linejoin': 'round',
        'paint-order': 'stroke',
        'letter-spacing': 8,
        ...middle,
      }),
  ),
  picture(
    'june_pop_box.png',
    [225, 303],
    () =>
      rect(3, 3, 219, 297, { rx: 22, fill: linear([metal.light, metal.base]) }) +
      rect(14, 14, 197, 196, { rx: 16, fill: linear(['#E5344A', '#B21F3C']) }) +
      at(112, 72, 0.82, ticket()) +
      star(48, 44, 9, { fill: gold }) +
      star(180, 54, 7, { fill: gold }),
  ),
];
