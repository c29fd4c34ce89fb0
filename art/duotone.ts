import { type GlyphName, glyph, glyphs } from './glyphs.ts';
import { blue, white } from './palette.ts';
import { at, group } from './svg.ts';

/**
 * A line icon over a filled, slightly offset copy of itself, used for active and highlighted icons.
 * It is `size` units square, with its upper left corner at the origin.
 */
export const duotone = (
  name: GlyphName,
  size = 24,
  line: string = white,
  body: string = blue,
  weight = 1.8,
) =>
  at(
    size * 0.055,
    size * 0.055,
    size / 24,
    group({ color: body, fill: body }, at(0, 0, 0.97, glyphs[name])),
  ) + at(0, 0, 0.97, glyph(name, line, size, 0, 0, weight));
