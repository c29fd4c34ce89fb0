/*
 * Draws the guessing game's pennants, banners, corner marks and backgrounds. Small builders take a
 * word or some colours and return SVG strings joined with +, where later pieces cover earlier
 * ones. The exported list calls them from deferred functions with the texts and colours of each
 * variant. The builders hold coordinates for one fixed size, so the size given in the list has to
 * agree with the numbers inside the builder.
 */
import { glyph } from '../glyphs.ts';
import { blue, metal, mint, night, silver, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { nightScene } from '../scenes.ts';
import { at, group, linear, path, polygon, rect, slant, stroke } from '../svg.ts';
import { letters, words } from '../text.ts';
import { coin, trophy } from '../things.ts';

/**
 * With `as const` the value keeps the literal type 'middle' instead of widening to string when it
 * is spread into text options.
 */
const centred = { 'text-anchor': 'middle' } as const;
const bold = { bold: true, fill: white, ...centred } as const;

/** A result's pennant: gold for a win, grey for a loss. */
const pennant = (word: string, colors: readonly string[], ink: string, tones: typeof metal) =>
  polygon(
    [
      [30, 0],
      [232, 0],
      [232, 176],
      [131, 226],
      [30, 176],
    ],
    { fill: linear(colors) },
  ) +
  polygon(
    [
      [131, 0],
      [232, 0],
      [232, 176],
      [131, 226],
    ],
    { fill: '#000', 'fill-opacity': 0.08 },
  ) +
  path('M44 0V168L131 210L218 168V0', stroke(white, 3, { 'stroke-opacity': 0.55 })) +
  at(131, 66, 0.86, trophy(tones)) +
  words(word, 131, 164, 44, { bold: true, fill: ink, ...centred });

/**
 * `colors` needs two entries, because the tails take the second one as a flat fill while the panel
 * uses the whole list as a gradient. The tails come first: the panel starts at x 22 and covers
 * their inner ends, which reach x 36. They end at y 50 and the panel at 45, so 5 units hang out
 * below.
 */
const banner = (word: string, colors: readonly string[]) =>
  polygon(
    [
      [0, 10],
      [36, 10],
      [36, 50],
      [0, 50],
      [12, 30],
    ],
    { fill: colors[1] },
  ) +
  polygon(
    [
      [180, 10],
      [144, 10],
      [144, 50],
      [180, 50],
      [168, 30],
    ],
    { fill: colors[1] },
  ) +
  rect(22, 3, 136, 42, { rx: 4, fill: linear(colors) }) +
  letters(word, 90, 35, 34, { fill: white, 'letter-spacing': 2, ...centred });

/**
 * The glyph is drawn from its top left corner, so the inner shift of -21, half its size of 42,
 * puts its centre on (92, 36). The pale polygon follows the long diagonal edge of the triangle.
 */
const corner = (colors: readonly string[]) =>
  path('M0 0H100a28 28 0 0 1 28 28V128z', { fill: linear(colors, 45) }) +
  polygon(
    [
      [0, 0],
      [24, 0],
      [128, 104],
      [128, 128],
    ],
    { fill: white, 'fill-opacity': 0.22 },
  ) +
  at(92, 36, 1, at(-21, -21, 1, glyph('bulb', white, 42, 0, 0, 2.2)));

/**
 * Each triple is x, top and size. The baseline lies at y + s, so [60, 70, 90] gives a mark of size
 * 144 on baseline 160. Even positions are white and odd ones mint.
 */
const wallpaper = (near: string, far: string) =>
  nightScene(447, 348, [near, far]) +
  group(
    { opacity: 0.16 },
    ...[
      [60, 70, 90],
      [330, 40, 70],
      [210, 190, 120],
      [40, 250, 60],
      [380, 240, 80],
    ].map(([x, y, s], i) =>
      letters('?', x, y + s, s * 1.6, { fill: i % 2 ? mint : white, ...centred }),
    ),
  );

/**
 * The winning pennant spreads `metal` and overrides two tones, so that its trophy is paler than
 * the cloth made from the same metal. In the joined banner the translation must stand before the
 * rotation: the words then turn around (94, 41), whereas the reverse order would swing that point
 * itself around the picture's corner.
 */
export const guessPictures = [
  picture('guess-game-flag-win.png', [262, 237], () =>
    pennant('猜中了', [metal.light, metal.base], '#5A3600', {
      ...metal,
      light: '#FFF6D1',
      base: '#FFE27A',
    }),
  ),
  picture('guess-game-flag-lose.png', [262, 237], () =>
    pennant('未猜中', ['#C3C9D8', '#98A0B5'], white, silver),
  ),
  picture('guess-game-banner-win.png', [180, 54], () => banner('WIN', ['#FFB02E', '#F07A00'])),
  picture('guess-game-banner-tie.png', [180, 54], () => banner('DRAW', ['#8B93AB', '#666E87'])),
  picture(
    'guess-game-joined-banner.png',
    [135, 135],
    () =>
      polygon(
        [
          [30, 0],
          [82, 0],
          [135, 53],
          [135, 105],
        ],
        { fill: linear([mint, '#00B8D9'], 45) },
      ) +
      group(
        { transform: 'translate(94 41) rotate(45)' },
        words('已参与', 0, 7, 25, { bold: true, fill: night.ground, ...centred }),
      ),
  ),
  picture(
    'guess-game-joined-top-banner.png',
    [204, 51],
    () =>
      path('M6 0H198L186 39a14 14 0 0 1-13 10H31a14 14 0 0 1-13-10z', {
        fill: linear([mint, '#00B8D9'], 0),
      }) +
      words('已参与', 102, 35, 29, {
        bold: true,
        fill: night.ground,
        'letter-spacing': 4,
        ...centred,
      }),
  ),
  picture('guessgame_combi_corner.png', [128, 128], () => corner(['#00D6B4', blue])),
  picture('guessgame_combi_corner_blue.png', [128, 128], () => corner(['#8A8CFF', '#4749FF'])),
  picture(
    'guessgame_combi_icon.png',
    [375, 97],
    () =>
      slant(6, 8, 338, 80, { fill: linear([blue, '#7B4DFF'], 0) }) +
      slant(4, 8, 14, 80, { fill: mint }) +
      at(62, 49, 0.62, coin()) +
      words('组合竞猜', 218, 67, 52, { ...bold, 'letter-spacing': 3 }),
  ),
  picture('guessgame_combi_bg.jpg', [447, 348], () => wallpaper('#7B4DFF', blue)),
  picture('guessgame_bg.jpg', [447, 348], () => wallpaper(mint, blue)),
  picture(
    'guessgame_text_bg.png',
    [435, 273],
    () =>
      rect(3, 3, 429, 267, { rx: 18, fill: linear(['#DDE8FF', '#BFD3FA'], 60) }) +
      polygon(
        [
          [300, 3],
          [380, 3],
          [300, 270],
          [220, 270],
        ],
        { fill: white, 'fill-opacity': 0.35 },
      ) +
      letters('?', 376, 246, 110, { fill: white, 'fill-opacity': 0.8, ...centred }),
  ),
];
