/*
 * Turns one table of leagues into emblems, scoreboard markers and name tiles, and adds the
 * inactive sport icons, a guess tag and a ring for avatars. For an emblem, the sport selects the
 * outline, the two colours fill it and the sign goes on top. Emblems are drawn around the origin,
 * so callers move them to (50, 50), the middle of the 100-unit box, whereas tiles use the box's
 * coordinates directly. Changing a league's entry affects all the pictures made from it.
 */
import { glyph } from '../glyphs.ts';
import { type Motif, motif } from '../motifs.ts';
import { tone, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { at, circle, clip, corners, group, linear, path, polygon, rect } from '../svg.ts';
import { fitted, words } from '../text.ts';

type Sport = 'basketball' | 'football' | 'esports';
type League = {
  sport: Sport;
  /**
   * In the emblem the first colour is the ground and the second a slanted field over the right
   * side. The tile hands them to its gradient in reverse order.
   */
  colors: readonly [string, string];
  /**
   * The two ball names are drawn as line glyphs; other values go to `motif`.
   */
  sign: Motif | 'basketball' | 'football';
  /**
   * White when left out, through the default in `emblem`.
   */
  signColor?: string;
  /**
   * The text on the tile. Its characters and length decide how it is set.
   */
  name: string;
  /**
   * Part of the tile's file name, so spelling and case matter. It may differ from the table's key:
   * llg gives league-llg.png but Tag-Laliga.png.
   */
  tag: string;
};

/** Our own league logos: the outline identifies the sport, the colours the league. */
const leagues: Record<string, League> = {
  nba: {
    sport: 'basketball',
    colors: ['#1D5FD0', '#E5344A'],
    sign: 'basketball',
    name: 'NBA',
    tag: 'NBA',
  },
  cba: {
    sport: 'basketball',
    colors: ['#E0262E', '#FFB400'],
    sign: 'basketball',
    name: 'CBA',
    tag: 'CBA',
  },
  epl: {
    sport: 'football',
    colors: ['#4B1D6B', '#E90052'],
    sign: 'crown',
    name: '英超',
    tag: 'EPL',
  },
  ucl: {
    sport: 'football',
    colors: ['#10207A', '#2A6EFF'],
    sign: 'stars',
    name: '欧冠',
    tag: 'UCL',
  },
  llg: {
    sport: 'football',
    colors: ['#FF5A36', '#FFB02E'],
    sign: 'sun',
    name: '西甲',
    tag: 'Laliga',
  },
  csl: {
    sport: 'football',
    colors: ['#C8161D', '#F2994A'],
    sign: 'flame',
    signColor: '#FFE27A',
    name: '中超',
    tag: 'CSL',
  },
  afc: {
    sport: 'football',
    colors: ['#007D8A', '#00C2A8'],
    sign: 'wave',
    name: '亚冠',
    tag: 'AFC',
  },
  fwc: {
    sport: 'football',
    colors: ['#B98500', '#FFC200'],
    sign: 'football',
    name: '世界杯',
    tag: 'FWC',
  },
  lol: {
    sport: 'esports',
    colors: ['#0B2A4A', '#1A6A8E'],
    sign: 'gem',
    signColor: '#F0C96A',
    name: 'LOL',
    tag: 'LOL',
  },
  dota: {
    sport: 'esports',
    colors: ['#7A1512', '#D8402B'],
    sign: 'claw',
    name: 'DOTA2',
    tag: 'DOTA2',
  },
  kog: {
    sport: 'esports',
    colors: ['#1B2179', '#5B4BE0'],
    sign: 'sword',
    signColor: '#FFD76A',
    name: '王者',
    tag: 'KOG',
  },
};

/**
 * Outlines have to stay within 50 units of the origin, because the emblem's ground covers only
 * that square. The circle stops at x 0.01 and lets z close the gap, since SVG leaves out an arc
 * whose start and end coincide. The esports outline joins the computed corner points, rounded to
 * one decimal, into a closed polygon.
 */
const outline: Record<Sport, string> = {
  basketball: 'M0 -48A48 48 0 1 0 0.01 -48z',
  football:
    'M0 -49C13 -42 28 -40 42 -40V-4C42 24 22 40 0 49C-22 40 -42 24 -42 -4V-40C-28 -40 -13 -42 0 -49z',
  esports: `M${corners(6, 49)
    .map(p => p.map(n => n.toFixed(1)).join(' '))
    .join('L')}z`,
};

/**
 * The outline is used twice: at full size in white, and at 0.88 as the clip for the colours. The
 * difference is the white rim; for the circle of radius 48 the colour ends at 42.24, which leaves
 * 5.76. The sign lies outside the clipped group and is not cut. The stars motif gets a smaller
 * scale than the others.
 */
function emblem({ sport, colors, sign, signColor = white }: League): string {
  const inside = clip(path(outline[sport], { transform: 'scale(0.88)' }));
  return (
    path(outline[sport], { fill: white }) +
    group(
      { 'clip-path': inside },
      rect(-50, -50, 100, 100, { fill: colors[0] }),
      polygon(
        [
          [60, -60],
          [60, 60],
          [-32, 60],
          [18, -60],
        ],
        { fill: colors[1] },
      ),
    ) +
    (sign === 'basketball' || sign === 'football'
      ? glyph(sign, signColor, 62, -31, -31, 2)
      : at(0, 0, sign === 'stars' ? 1.5 : 2.1, motif(sign, signColor)))
  );
}

/** A tile with the league's name, large enough to be read at 30 points. */
function tile(name: string, [first, second]: readonly [string, string]): string {
  // One character outside printable ASCII is enough to choose `words`. So '英超' is set there in
  // bold, while 'DOTA2' goes to `fitted` in italics.
  const chinese = /[^\x20-\x7e]/.test(name);
  // Read only by the branch for Chinese names. '英超' has two characters and gets size 40 with its
  // baseline at 64.8; '世界杯' has three and gets size 29 with its baseline at 60.73. The offset of
  // 0.37 of the size brings the characters to the tile's middle.
  const size = name.length > 2 ? 29 : 40;
  return (
    rect(2, 2, 96, 96, { rx: 22, fill: linear([second, first], 60) }) +
    group(
      { 'clip-path': clip(rect(2, 2, 96, 96, { rx: 22 })) },
      polygon(
        [
          [0, 100],
          [0, 72],
          [100, 45],
          [100, 100],
        ],
        { fill: '#000', 'fill-opacity': 0.14 },
      ),
    ) +
    (chinese
      ? words(name, 50, 50 + size * 0.37, size, {
          bold: true,
          'text-anchor': 'middle',
          fill: white,
        })
      : fitted(name, 50, 50, 82, 54, { fill: white, 'font-style': 'italic' }))
  );
}

/**
 * `as const` keeps the box a pair of numbers; otherwise its type would widen to an array of any
 * length.
 */
const box = { box: [100, 100] as const };
const inactive = '#C9CDDC';

/** A ring with a transparent middle for the celebrity's avatar. */
const celebrityRing = () =>
  circle(50, 52, 41, {
    fill: 'none',
    stroke: linear(['#FFE27A', '#E59A00'], 50),
    'stroke-width': 11,
  }) +
  circle(50, 52, 34.5, { fill: 'none', stroke: tone('#E59A00', -0.35), 'stroke-width': 1.5 }) +
  at(50, 10, 0.92, motif('crown', '#FFC200')) +
  at(17, 83, 0.5, motif('star', white)) +
  at(83, 83, 0.5, motif('star', white));

/**
 * Each league yields three entries: its emblem at 87 and at 60 pixels, and its tile at 90. The
 * emblem's two files take their names from the key, the tile's from the tag.
 */
export const leaguePictures = [
  ...Object.entries(leagues).flatMap(([code, league]) => [
    picture(`home/league-${code}.png`, [87, 87], () => at(50, 50, 1, emblem(league)), box),
    picture(
      `home/scoreboard/marker-${code}.png`,
      [60, 60],
      () => at(50, 50, 1, emblem(league)),
      box,
    ),
    picture(
      `lobby/tags/Tag-${league.tag}.png`,
      [90, 90],
      () => tile(league.name, league.colors),
      box,
    ),
  ]),
  picture('lobby/tags/Tag-Guess.png', [90, 90], () => tile('竞猜', ['#2A6EFF', '#00C9A7']), box),
  picture('lobby/tags/celebContestTag.png', [120, 120], celebrityRing, box),
  picture(
    'home/league-llg-inactive.png',
    [78, 78],
    () => glyph('shield', inactive, 100, 0, 0, 1.8) + at(50, 48, 1.35, motif('sun', inactive)),
    box,
  ),
  picture(
    'home/sports-bball-inactive.png',
    [78, 78],
    () => glyph('hoop', inactive, 100, 0, 0, 1.8),
    box,
  ),
  picture(
    'home/sports-soccer-inactive.png',
    [78, 78],
    () => glyph('football', inactive, 100, 0, 0, 1.8),
    box,
  ),
  picture(
    'home/sports-esports-inactive.png',
    [78, 78],
    () => glyph('pad', inactive, 100, 0, 0, 1.8),
    box,
  ),
  ...(['lol', 'dota', 'kog'] as const).flatMap(code => {
    // Only these logo files say dota2; the home pictures keep the key, as in league-dota.png.
    const name = code === 'dota' ? 'dota2' : code;
    const { colors, ...rest } = leagues[code];
    // A copy, so the shared table entry keeps its colours for the other drawings. The league's
    // second colour becomes the ground and a tone of it the slanted field: for dota the ground
    // changes from #7A1512 to #D8402B. This version goes into the file ending in -dark.
    const bright = { ...rest, colors: [colors[1], tone(colors[1], 0.3)] as const };
    return [
      picture(
        `sportsTypesLogo/${name}.png`,
        [144, 144],
        () => at(50, 50, 1, emblem(leagues[code])),
        box,
      ),
      picture(
        `sportsTypesLogo/${name}-dark.png`,
        [144, 144],
        () => at(50, 50, 1, emblem(bright)),
        box,
      ),
    ];
  }),
];
