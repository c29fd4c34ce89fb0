/*
 * Draws the empty-state pictures in a single ink colour: a line glyph or a podium on a common
 * backdrop. Each key of `states` becomes a file name and its value selects the glyph, so a new
 * state needs just one more row.
 */
import { type GlyphName, glyph } from '../glyphs.ts';
import { picture } from '../picture.ts';
import { at, circle, group, path, rect, slant, stroke } from '../svg.ts';

/** The drawings use one colour at several opacities, so their detail survives tinting. */
const ink = '#9AA5BF';

/**
 * The body is appended last because SVG paints in document order; placed earlier, it would lie
 * under the disc.
 */
const scene = (body: string) =>
  circle(125, 118, 96, { fill: ink, 'fill-opacity': 0.14 }) +
  rect(45, 226, 160, 8, { rx: 4, fill: ink, 'fill-opacity': 0.22 }) +
  slant(20, 52, 9, 24, { fill: ink, 'fill-opacity': 0.55 }) +
  slant(212, 34, 7, 18, { fill: ink, 'fill-opacity': 0.55 }) +
  slant(222, 150, 10, 26, { fill: ink, 'fill-opacity': 0.4 }) +
  circle(34, 168, 6, stroke(ink, 3.5, { 'stroke-opacity': 0.5 })) +
  body;

const podium =
  group(
    stroke(ink, 6),
    path('M92 206V106a8 8 0 0 1 8-8H150V206zM92 140H42V206M150 124H208V206M30 206H220'),
  ) +
  group({ fill: ink, 'fill-opacity': 0.25 }, path('M92 206V106a8 8 0 0 1 8-8H150V206z')) +
  path('M114 128L126 120V160', stroke(ink, 7)) +
  at(121, 62, 0.5, group(stroke(ink, 12), path('M-30 -30H30V0a30 30 0 0 1-60 0z')));

const states: Record<string, GlyphName> = {
  noNewsData: 'file',
  'no-data-memberlist': 'people',
  'no-data-basketball': 'hoop',
  'no-data-soccer': 'football',
  'no-data-lol': 'pad',
  'no-data-pointmall-log': 'bag',
  'no-data-point-log': 'receipt',
  'no-data-trophy': 'trophy',
};

/**
 * A 132-unit glyph starting at (59, 52) has its middle at (125, 118), the disc's centre. The
 * podium keeps the 250-unit box at 300 pixels so that it fits the same scene.
 */
export const emptyStates = [
  ...Object.entries(states).map(([file, name]) =>
    picture(`${file}.png`, [250, 250], () => scene(glyph(name, ink, 132, 59, 52, 1.25))),
  ),
  picture('podium.png', [300, 300], () => scene(podium), { box: [250, 250] }),
];
