import { blue, coral, gold, mint, night, orange, tone, white } from '../../art/palette';
import { portrait } from '../../art/people';
import { at, glow, linear, rect, slant } from '../../art/svg';
import { words } from '../../art/text';
import {
  basketball,
  coin,
  crown,
  football,
  gamepad,
  gift,
  medal,
  redPocket,
  ticket,
  trophy,
} from '../../art/things';
import type { Drawing } from './draw';

const things = {
  basketball,
  football,
  gamepad,
  trophy,
  coin,
  ticket: () => ticket(),
  gift: () => gift(),
  crown,
  redPocket,
  medal: () => medal('1'),
  star: () => portrait({ style: 2, shirt: blue, trim: gold, number: '7' }),
  keeper: () => portrait({ style: 0, shirt: '#00BA6B', trim: white, number: '1' }),
};

type Thing = keyof typeof things;

type Poster = {
  size: readonly [width: number, height: number];
  ground: readonly string[];
  things: readonly Thing[];
  /** The objects' horizontal position, as a fraction of the width. */
  place?: number;
  title?: string;
  line?: string;
};

/** Draws objects on a gradient with slanted bars, and an optional title. */
export function poster(given: Poster | Drawing): Drawing {
  if ('draw' in given) return given;
  const { ground, things: names, place = 0.5, title, line } = given;
  const [width, height] = given.size;
  const upright = height > width;
  const unit = Math.min(width, height);
  const accent = ground[ground.length - 1];
  const draw = () => {
    // Tall phones crop the sides of an upright poster.
    const scale = (upright ? width * (names.length > 1 ? 0.44 : 0.62) : height * 0.78) / 100;
    const [x, y] = upright
      ? [width / 2, height * 0.42]
      : [width * (title ? 0.8 : place), height / 2];
    const bars = [0.1, 0.32, 0.62, 0.9].map((place, i) =>
      slant(width * place, -10, unit * (i % 2 ? 0.05 : 0.16), height + 20, {
        fill: white,
        'fill-opacity': i % 2 ? 0.1 : 0.05,
      }),
    );
    const objects = names.map((name, i) => {
      const shift = (i - (names.length - 1) / 2) * scale * 62;
      return at(x + shift, y + (i % 2) * scale * 12, scale * (i ? 0.72 : 1), things[name]());
    });
    const [tx, ty, anchor] = upright
      ? [width / 2, height * 0.74, 'middle']
      : [width * 0.07, line ? height * 0.5 : height * 0.58, 'start'];
    // The width left for the title: beside the objects, or below them on an upright poster.
    const room = upright ? width * 0.56 : x - scale * (24 + 31 * names.length) - tx;
    const size = Math.min(unit * (upright ? 0.11 : 0.19), room / Math.max(title?.length ?? 1, 4));
    // A banner as wide as the screen is low, so half the title's size would be too small to read.
    const lineSize = Math.max(size * 0.5, width / 28);
    return (
      rect(0, 0, width, height, { fill: linear([...ground], 25) }) +
      bars.join('') +
      glow(x, y, unit * 0.55, tone(accent, 0.4), 0.55) +
      objects.join('') +
      (title
        ? words(title, tx, ty, size, { 'font-weight': 700, fill: white, 'text-anchor': anchor })
        : '') +
      (line
        ? words(line, tx, ty + size * 0.6 + lineSize, lineSize, {
            fill: tone(accent, 0.7),
            'text-anchor': anchor,
          })
        : '')
    );
  };
  return { width, height, draw };
}

/** Text on a transparent background, for cards and tabs. */
const lettering = (text: string, fill: string): Drawing => ({
  width: 44 * text.length,
  height: 48,
  draw: () => words(text, 22 * text.length, 40, 42, { bold: true, fill, 'text-anchor': 'middle' }),
});

/** A voucher card with its title and description. */
const voucher = (title: string, line: string, ground: readonly string[]): Drawing => ({
  width: 440,
  height: 302,
  draw: () =>
    rect(0, 0, 440, 302, { fill: linear([...ground], 25) }) +
    slant(330, -10, 70, 322, { fill: white, 'fill-opacity': 0.1 }) +
    words(title, 36, 146, 76, { bold: true, fill: white }) +
    words(line, 38, 214, 38, { fill: white, 'fill-opacity': 0.85 }) +
    at(378, 244, 0.7, coin()),
});

/**
 * A contest card renders white and grey text along all four edges of its cover, so the background
 * is almost black and the crown sits in the gap between title and prize.
 */
const promotionCover: Drawing = {
  width: 710,
  height: 245,
  draw: () =>
    rect(0, 0, 710, 245, { fill: linear(['#33230A', '#120C03', '#000000@0.7'], 0) }) +
    glow(364, 126, 100, gold, 0.3) +
    at(364, 126, 0.62, crown()),
};

const dusk = [night.deep, '#1B2A5C', blue];
const dawn = ['#3A1450', '#B0305A', orange];
const field = ['#08281E', '#0B6B4A', mint];
const honour = ['#2A1B05', '#8A5A0A', gold];
const fire = ['#3A0710', '#A81C28', coral];

const banner = [849, 450] as const;
const splash = [750, 1334] as const;
const button = [750, 165] as const;

/** Pictures with a name of their own, by folder and name. */
export const posters: Record<string, Poster | Drawing> = {
  'banners/basketball': {
    size: banner,
    ground: dusk,
    things: ['basketball'],
    title: '今夜篮球嘉年华',
    line: '组建你的梦之队',
  },
  'banners/guess': {
    size: banner,
    ground: dawn,
    things: ['trophy'],
    title: '每日竞猜',
    line: '猜中瓜分奖池',
  },
  'banners/invite': {
    size: banner,
    ground: fire,
    things: ['gift', 'ticket'],
    title: '邀请好友',
    line: '双方都得点券',
  },
  'banners/esports': {
    size: banner,
    ground: field,
    things: ['gamepad'],
    title: '电竞战队争霸',
    line: '六人阵容，一决高下',
  },
  'covers/promotion': promotionCover,
  'covers/tab': { size: [240, 80], ground: dusk, things: ['medal'] },
  'covers/invite': {
    size: [750, 180],
    ground: fire,
    things: ['gift', 'redPocket'],
    title: '邀请有奖',
    line: '每邀一位好友得5点券',
  },
  'covers/laliga': { size: button, ground: dawn, things: ['football'], place: 0.82 },
  'covers/worldcup': { size: button, ground: field, things: ['trophy'], place: 0.57 },
  'covers/share': { size: [300, 300], ground: dusk, things: ['trophy'] },
  'splash/season': {
    size: splash,
    ground: dusk,
    things: ['basketball', 'star'],
    title: '新赛季开打',
    line: '今晚，谁是你的首发？',
  },
  'splash/cup': {
    size: splash,
    ground: field,
    things: ['football', 'keeper'],
    title: '绿茵之夜',
    line: '八人阵容，争夺大奖',
  },
  'splash/tall': {
    size: [750, 2600],
    ground: dawn,
    things: ['trophy', 'coin'],
    title: '活动规则长图',
    line: '向上滑动查看全部',
  },
  'tags/carnival': lettering('全明星', orange),
  'tags/champions': lettering('冠军', '#7A4B00'),
  'goods/ball': { size: [440, 302], ground: ['#FFFFFF', '#E9EDF7'], things: ['basketball'] },
  'goods/boots': { size: [440, 302], ground: ['#FFFFFF', '#E9EDF7'], things: ['football'] },
  'goods/pad': { size: [440, 302], ground: ['#FFFFFF', '#E9EDF7'], things: ['gamepad'] },
  'goods/skin': { size: [750, 430], ground: dawn, things: ['star', 'crown'] },
  'goods/youku': voucher('优酷', '会员月卡', dusk),
  'goods/iqiyi': voucher('爱奇艺', '会员月卡', field),
  'goods/tencent': voucher('腾讯视频', '会员月卡', honour),
  'goods/qq': voucher('5 Q币', '充入QQ账号', dawn),
  'goods/mobile': voucher('500M', '移动流量包', dusk),
  'goods/unicom': voucher('500M', '联通流量包', fire),
  'goods/telecom': voucher('500M', '电信流量包', field),
};

const newsGrounds = [dusk, dawn, field, honour, fire];
const newsSizes = [
  [640, 360],
  [480, 480],
  [360, 540],
  [800, 300],
] as const;

/** News and posts come with pictures of all proportions. */
export const newsPicture = (number: number, things: readonly Thing[]): Drawing =>
  poster({
    size: newsSizes[number % newsSizes.length],
    ground: newsGrounds[number % newsGrounds.length],
    things: [things[number % things.length]],
  });
