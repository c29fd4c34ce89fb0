import { type Crest, crest, flagCrest, type PatternName } from '../../art/crest';
import { flags } from '../../art/data/flags';
import { type Folder, ownDarkArt } from '../../art/data/teams';
import { type Motif, motif } from '../../art/motifs';
import { blue, gold, mint, night, tone, white } from '../../art/palette';
import { lookOf, player } from '../../art/people';
import { at, circle, ellipse, linear, path, rect, stroke } from '../../art/svg';
import { brightForm, crestsOf } from '../../art/teamCrests';
import { rowOf } from '../core/input';
import { hash } from '../core/random';
import { type Drawing, toPng } from './draw';
import { newsPicture, poster, posters } from './posters';

const signs: Motif[] = [
  'star',
  'bolt',
  'flame',
  'sun',
  'wave',
  'peak',
  'wing',
  'crown',
  'gem',
  'sword',
  'claw',
  'moon',
  'horns',
  'fang',
  'eye',
];
const shirts = [
  '#2A6EFF',
  '#C8102E',
  '#00A37A',
  '#F58426',
  '#552583',
  '#1D428A',
  '#E8B100',
  '#23242B',
  '#B5121B',
  '#0E8A5F',
];
const grounds = ['#DEE6F6', '#FFE3C9', '#D8F5EC', '#E9DFFB', '#FFF0BF', '#FFD9DC', '#D3ECFF'];
const patterns: PatternName[] = ['plain', 'stripes', 'sash', 'chevron', 'rays', 'halves'];

const pick = <T>(list: readonly T[], number: number): T => list[number % list.length];

/** The number is hashed, so that neighbours in a list don't look alike. */
const bust = (number: number) => {
  const mixed = hash(`face ${number}`);
  return player(
    lookOf(
      mixed % 10_007,
      pick(shirts, mixed >>> 8),
      pick([white, gold, mint, night.deep], mixed >>> 16),
    ),
  );
};

const square = (size: number, draw: () => string): Drawing => ({
  width: size,
  height: size,
  box: [-50, -50, 100, 100],
  draw,
});

const emojiFaces: Record<string, (tone: string) => string> = {
  smile: ink => path('M-18 6C-10 24 10 24 18 6', stroke(ink, 5)) + eyes(ink),
  wow: ink => ellipse(0, 16, 9, 12, { fill: ink }) + eyes(ink),
  cool: ink =>
    rect(-30, -16, 26, 15, { rx: 6, fill: ink }) +
    rect(4, -16, 26, 15, { rx: 6, fill: ink }) +
    path('M-12 16C-4 22 8 20 14 12', stroke(ink, 5)),
  cry: ink =>
    path('M-14 20C-6 10 6 10 14 20', stroke(ink, 5)) +
    eyes(ink) +
    path('M-16 -2C-22 8 -12 14 -10 6z', { fill: '#35CEFC' }),
  angry: ink =>
    path('M-12 18C-6 12 6 12 12 18', stroke(ink, 5)) +
    eyes(ink) +
    path('M-24 -22L-8 -14M24 -22L8 -14', stroke(ink, 5)),
  wink: ink =>
    path('M-16 8C-8 22 10 22 16 8', stroke(ink, 5)) +
    circle(-13, -9, 5, { fill: ink }) +
    path('M6 -9H22', stroke(ink, 5)),
  sleep: ink => path('M-22 -8H-6M6 -8H22M-6 16H6', stroke(ink, 5)),
  love: ink =>
    path('M-16 8C-8 22 8 22 16 8', stroke(ink, 5)) +
    [-14, 14]
      .map(x =>
        at(x, -8, 0.55, path('M0 12C-20 -4 -10 -18 0 -8C10 -18 20 -4 0 12z', { fill: '#F34242' })),
      )
      .join(''),
};

const eyes = (ink: string) => circle(-13, -9, 5, { fill: ink }) + circle(13, -9, 5, { fill: ink });

export const emojiNames = Object.keys(emojiFaces);
export const emojiGrounds = { smileys: '#FFC82C', teams: '#35CEFC', league: '#00ECBC' };

const emoji = (set: string, name: string) => {
  const ground = rowOf<string>(emojiGrounds, set);
  const face = rowOf(emojiFaces, name);
  return ground && face
    ? square(
        160,
        () =>
          circle(0, 0, 46, { fill: linear([tone(ground, 0.3), ground], 60) }) + face(night.deep),
      )
    : undefined;
};

/** Pictures that are generated from a number; the same number gives the same picture. */
const numbered: Record<string, (number: number) => Drawing> = {
  players: number => ({
    width: 200,
    height: 200,
    box: [-50, -46, 100, 100],
    draw: () => bust(number),
  }),
  people: number =>
    square(
      180,
      () =>
        rect(-50, -50, 100, 100, { fill: pick(grounds, number) }) + at(0, 4, 0.92, bust(number)),
    ),
  champions: number =>
    square(
      120,
      () =>
        rect(-50, -50, 100, 100, {
          fill: linear([tone(pick(shirts, number), -0.4), pick(shirts, number)], 60),
        }) + at(0, 0, 2.2, motif(pick(signs, number * 7), white)),
    ),
  news: number => newsPicture(number, ['trophy', 'medal', 'crown']),
  'news-basketball': number => newsPicture(number, ['basketball', 'star', 'trophy']),
  'news-soccer': number => newsPicture(number, ['football', 'keeper', 'trophy']),
  'news-esports': number => newsPicture(number, ['gamepad', 'crown', 'trophy']),
};

function find(folder: string, name: string): Drawing | undefined {
  const known = rowOf(posters, `${folder}/${name}`);
  if (known) return poster(known);
  if (folder.startsWith('emojis-')) return emoji(folder.slice('emojis-'.length), name);
  return /^\d{1,7}$/.test(name) ? rowOf(numbered, folder)?.(Number(name)) : undefined;
}

const drawn = new Map<string, Buffer>();

function once(key: string, drawing: Drawing | undefined): Buffer | undefined {
  if (!drawing) return undefined;
  const picture = drawn.get(key) ?? toPng(drawing);
  drawn.set(key, picture);
  return picture;
}

export const pictureOf = (folder: string, name: string): Buffer | undefined =>
  drawn.get(`${folder}/${name}`) ?? once(`${folder}/${name}`, find(folder, name));

/** The leagues that share a badge folder of the media host. If two share an alias, the first wins. */
const leaguesOf: Record<string, readonly Folder[]> = {
  1: ['nbaLogo', 'cbaLogo'],
  2: ['eplLogo', 'llgLogo', 'uclLogo', 'cslLogo', 'afcLogo'],
  21: ['lolLogo/lpl', 'lolLogo/lck', 'lolLogo/lcsNA', 'lolLogo/lcsEU'],
  22: ['dota2Logo'],
  23: ['kplLogo'],
};

/** The badge for a team alias, as the app ships it. An unknown alias gets a generated one. */
export const badgeOf = (folder: string, alias: string, dark: boolean): Buffer =>
  once(
    `badge/${folder}/${alias}/${dark}`,
    square(144, () => drawBadge(folder, alias, dark)),
  ) as Buffer;

function drawBadge(folder: string, alias: string, dark: boolean): string {
  const country = alias.startsWith('I_') ? rowOf(flags, alias.slice(2)) : undefined;
  if (country) return flagCrest(alias.slice(2), country[1], country[0]);
  for (const league of rowOf(leaguesOf, folder) ?? []) {
    const known = new Map(crestsOf(league)).get(alias);
    if (known) {
      return crest(dark && ownDarkArt[league]?.aliases.includes(alias) ? brightForm(known) : known);
    }
  }
  return crest(inventCrest(alias, dark));
}

function inventCrest(alias: string, dark: boolean): Crest {
  const number = hash(alias);
  return {
    outline: pick(['shield', 'round', 'plate', 'hexagon', 'badge'] as const, number),
    pattern: pick(patterns, number >>> 3),
    colors: [dark ? white : pick(shirts, number >>> 5), dark ? blue : white],
    sign: pick(signs, number >>> 7),
    lines: [alias.slice(0, 6)],
  };
}
