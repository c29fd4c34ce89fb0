import { tone, white } from './palette.ts';
import { circle, clip, ellipse, group, path, rect } from './svg.ts';
import { letters } from './text.ts';

export type Look = {
  skin?: string;
  hair?: string;
  /** 0 short, 1 afro, 2 swept, 3 headband, 4 long, 5 shaved with beard */
  style?: number;
  shirt?: string;
  trim?: string;
  number?: string;
};

const hairs = [
  'M-19 -14C-21 -40 21 -40 19 -14C14 -22 4 -25 -6 -24C-13 -23 -17 -20 -19 -14z',
  'M-22 -10C-32 -30 -18 -46 0 -46C18 -46 32 -30 22 -10C18 -22 8 -26 0 -26C-8 -26 -18 -22 -22 -10z',
  'M-19 -12C-24 -34 -4 -44 14 -38C24 -35 22 -22 18 -14C10 -18 2 -28 -8 -26C-14 -24 -17 -19 -19 -12z',
  'M-19 -16C-20 -40 20 -40 19 -16C12 -23 -12 -23 -19 -16z',
  'M-20 4C-30 -36 -12 -42 0 -42C12 -42 30 -36 20 4L16 -12C8 -16 -2 -24 -8 -26C-12 -20 -15 -14 -16 -12z',
];

/**
 * A player's head and shoulders, centred on the origin in a 100 × 100 box and cut at its bottom.
 */
export function player({
  skin = '#E8B48C',
  hair = '#2B2430',
  style = 0,
  shirt = '#2A6EFF',
  trim = white,
  number,
}: Look = {}): string {
  const dark = tone(skin, -0.16);
  return (
    path('M-46 52C-44 26 -28 20 -13 17H13C28 20 44 26 46 52z', { fill: shirt }) +
    path('M13 17C28 20 44 26 46 52H14z', { fill: '#000', 'fill-opacity': 0.14 }) +
    path('M-13 17C-10 28 10 28 13 17L9 14H-9z', { fill: trim }) +
    path('M-9 2H9V17C6 24 -6 24 -9 17z', { fill: dark }) +
    (number ? letters(number, 0, 47, 21, { 'text-anchor': 'middle', fill: trim }) : '') +
    ellipse(-19, -9, 4, 6, { fill: dark }) +
    ellipse(19, -9, 4, 6, { fill: dark }) +
    path('M-19 -16C-19 -34 19 -34 19 -16V-6C19 8 9 15 0 15C-9 15 -19 8 -19 -6z', { fill: skin }) +
    path('M4 -30C14 -28 19 -24 19 -16V-6C19 8 9 15 0 15C8 8 10 -10 4 -30z', {
      fill: '#000',
      'fill-opacity': 0.07,
    }) +
    (style === 5
      ? path('M-19 -6C-19 10 -8 17 0 17C8 17 19 10 19 -6C16 2 8 3 0 3C-8 3 -16 2 -19 -6z', {
          fill: hair,
        })
      : path(hairs[style], { fill: hair })) +
    (style === 3 ? rect(-19.5, -20, 39, 6, { fill: trim }) : '') +
    circle(-7, -8, 2.2, { fill: '#1F2230' }) +
    circle(7, -8, 2.2, { fill: '#1F2230' }) +
    path('M-5 5C-2 8 2 8 5 5', {
      fill: 'none',
      stroke: style === 5 ? white : '#8A4B33',
      'stroke-width': 1.8,
      'stroke-linecap': 'round',
    })
  );
}

/** The same player in a disc of radius 50. */
export const portrait = (look: Look, ground = '#DEE6F6') =>
  circle(0, 0, 50, { fill: ground }) + group({ 'clip-path': clip(circle(0, 0, 50)) }, player(look));

const skins = ['#F2C6A0', '#E8B48C', '#C98B5E', '#8D5A3B', '#5E3A28'];
const hairColors = ['#2B2430', '#171419', '#5A3A26', '#8C5A2B'];

/** Derives a repeatable skin, hair colour and hairstyle from a number. */
export const lookOf = (n: number, shirt: string, trim = white): Look => ({
  skin: skins[(n * 7 + 1) % skins.length],
  hair: hairColors[(n * 5) % hairColors.length],
  style: (n * 11 + 2) % 6,
  shirt,
  trim,
});
