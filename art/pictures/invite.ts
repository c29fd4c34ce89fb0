/*
 * Draws the backdrops, headers and button grounds for inviting friends. `header` places the
 * friends, gift, coins and tickets relative to the ribbon's height, while the title stays at a
 * fixed place, so moving the ribbon changes the room between them. `ground` paints the blue
 * backdrop at whatever size it is given. The exported list uses each of the two helpers for a
 * large and a small variant.
 */
import { gold, metal, white } from '../palette.ts';
import { lookOf, player } from '../people.ts';
import { picture } from '../picture.ts';
import { beams, confetti } from '../scenes.ts';
import { at, clip, ellipse, glow, group, linear, path, polygon, rect, stroke } from '../svg.ts';
import { words } from '../text.ts';
import { coin, gift, ticket } from '../things.ts';

const middle = { 'text-anchor': 'middle' } as const;
const sky = ['#3A7BFF', '#2347D9', '#161F8C'] as const;
/**
 * The header and the page background throw confetti from this same list, so their colours match.
 */
const party = [gold, '#FF5A46', white, '#35CEFC'] as const;

/** Two friends behind a gift. The ribbon below stays empty for the app's text. */
const header = (ribbonY: number) =>
  glow(375, 270, 250, '#7FB0FF', 0.6) +
  confetti(750, ribbonY - 30, 46, party, 31) +
  words('邀请好友 一起赢', 375, 118, 78, {
    bold: true,
    fill: linear([white, '#FFF0B8', metal.base]),
    stroke: '#10207A',
    'stroke-width': 18,
    'stroke-linejoin': 'round',
    'paint-order': 'stroke',
    ...middle,
  }) +
  ellipse(375, ribbonY - 26, 290, 26, { fill: '#0F1A6B', 'fill-opacity': 0.5 }) +
  at(206, ribbonY - 138, 2.1, player(lookOf(2, '#FF8E00'))) +
  at(544, ribbonY - 138, 2.1, player(lookOf(7, '#00BA6B'))) +
  at(375, ribbonY - 128, 2.3, gift('#E5344A')) +
  at(92, ribbonY - 96, 0.86, coin(), -10) +
  at(662, ribbonY - 96, 0.86, coin(), 10) +
  at(666, ribbonY - 230, 0.8, ticket()) +
  at(86, ribbonY - 226, 0.7, ticket('#FFC200', -20)) +
  polygon(
    [
      [24, ribbonY + 16],
      [90, ribbonY + 16],
      [90, ribbonY + 96],
      [24, ribbonY + 96],
      [48, ribbonY + 56],
    ],
    { fill: '#B3261E' },
  ) +
  polygon(
    [
      [726, ribbonY + 16],
      [660, ribbonY + 16],
      [660, ribbonY + 96],
      [726, ribbonY + 96],
      [702, ribbonY + 56],
    ],
    { fill: '#B3261E' },
  ) +
  rect(54, ribbonY, 642, 84, { rx: 10, fill: linear(['#FF6A46', '#E5322B']) }) +
  rect(62, ribbonY + 8, 626, 68, {
    rx: 7,
    fill: 'none',
    stroke: '#FFC9A8',
    'stroke-opacity': 0.6,
    'stroke-width': 2,
  });

/**
 * The glow is placed by fractions of the size, so one function suits both backdrops: its centre
 * lies at 293.48 for a height of 1334 and at 211.2 for 960. The order matters, since the opaque
 * rectangle would hide the glow and the beams if it came later.
 */
const ground = (w: number, h: number) =>
  rect(0, 0, w, h, { fill: linear(sky) }) +
  glow(w / 2, h * 0.22, w * 0.75, '#6FA3FF', 0.7) +
  beams(w, h, [white, '#9CC0FF', white, '#9CC0FF'], 0.16);

/**
 * The small header is the full drawing scaled by 0.904, because 750 × 0.904 gives its width of
 * 678. Its ribbon tails end at 414 + 96 = 510, or about 461 after scaling. The small background is
 * a PNG because its clipped corners must stay transparent, which JPEG cannot store. Corner radii
 * of 53 and 55 are half the heights of 106 and 110, which makes the button ends fully round.
 */
export const invitePictures = [
  picture(
    'settings/invite/background.jpg',
    [750, 1334],
    () => ground(750, 1334) + confetti(750, 1334, 40, party, 41),
  ),
  picture('settings/invite/header.png', [750, 600], () => header(408)),
  picture('settings/invite/small_header.png', [678, 543], () => at(0, 0, 0.904, header(414))),
  picture('settings/invite/small_bg.png', [690, 960], () =>
    group({ 'clip-path': clip(rect(0, 0, 690, 960, { rx: 30 })) }, ground(690, 960)),
  ),
  picture(
    'settings/invite/awards-button-outline.png',
    [650, 120],
    () =>
      rect(7, 7, 636, 106, {
        rx: 53,
        fill: '#0F1A6B',
        'fill-opacity': 0.55,
        stroke: '#15AFE8',
        'stroke-opacity': 0.45,
        'stroke-width': 12,
      }) + rect(7, 7, 636, 106, { rx: 53, fill: 'none', stroke: '#BEF0FF', 'stroke-width': 4 }),
  ),
  picture(
    'settings/invite/invite-button.png',
    [690, 130],
    () =>
      rect(6, 16, 678, 110, { rx: 55, fill: '#B3261E' }) +
      rect(6, 4, 678, 110, { rx: 55, fill: linear(['#FFB02E', '#FF6A1F', '#F24110']) }) +
      path('M52 24H638', stroke(white, 10, { 'stroke-opacity': 0.4 })),
  ),
];
