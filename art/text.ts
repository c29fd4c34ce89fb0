import { Resvg } from '@resvg/resvg-js';
import { faces } from './fonts.ts';
import { type Attributes, element } from './svg.ts';

const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

type Style = Record<string, string | number | boolean | undefined>;

/** Chinese, or a line that mixes Chinese and figures. */
export const words = (text: string, x: number, y: number, size: number, style: Style = {}) => {
  const { bold, ...rest } = style as Attributes & { bold?: boolean };
  const font = { 'font-family': 'Noto Sans CJK SC', 'font-weight': bold ? 700 : 400 };
  return element('text', { x, y, 'font-size': size, ...font, ...rest }, escaped(text));
};

/** Amounts, scores and times, in the app's number font. */
export const figures = (text: string, x: number, y: number, size: number, a: Attributes = {}) =>
  element(
    'text',
    { x, y, 'font-size': size, 'font-family': 'Roboto Condensed', 'font-weight': 700, ...a },
    escaped(text),
  );

/** Latin lettering of emblems, headings and tags. */
export const letters = (text: string, x: number, y: number, size: number, a: Attributes = {}) =>
  element(
    'text',
    { x, y, 'font-size': size, 'font-family': 'Barlow Condensed', 'font-weight': 800, ...a },
    escaped(text),
  );

const widths = new Map<string, number>();

/** Measures the width of Latin lettering at font size 100. */
function letterWidth(text: string): number {
  const known = widths.get(text);
  if (known) return known;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="200">${letters(text, 10, 120, 100)}</svg>`;
  const width = new Resvg(svg, { font: faces(svg) }).getBBox()?.width ?? text.length * 45;
  widths.set(text, width);
  return width;
}

/**
 * Lettering centred on x. Text wider than `width` is first condensed a little, then scaled down.
 */
export function fitted(
  text: string,
  x: number,
  y: number,
  width: number,
  size: number,
  a: Attributes = {},
) {
  const natural = (letterWidth(text) * size) / 100;
  const squeeze = Math.min(1, Math.max(0.86, width / natural));
  const scale = Math.min(1, width / (natural * squeeze));
  return element(
    'g',
    {
      transform: `translate(${x} ${y}) scale(${(squeeze * scale).toFixed(4)} ${scale.toFixed(4)})`,
    },
    letters(text, 0, size * 0.35, size, { 'text-anchor': 'middle', ...a }),
  );
}
