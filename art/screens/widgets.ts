/*
 * Supplies the parts that the app's pages share: the page size, the bars at top and foot, coin
 * amounts and badges. Each function returns an SVG string in page units, and callers join these
 * strings in painting order, with the page ground first.
 */
import { blue, day, gold, night, white } from '../palette.ts';
import { at, path, rect, stroke } from '../svg.ts';
import { figures, words } from '../text.ts';
import { coin } from '../things.ts';

/** Pieces of the app's own screens, simplified, on a page of 750 by 1334. */

export const W = 750;
export const H = 1334;
/**
 * Spread this into a text's attributes to make x the centre of the text; `end` makes x its right
 * edge.
 */
export const middle = { 'text-anchor': 'middle' } as const;
export const end = { 'text-anchor': 'end' } as const;

export const page = (ground: string = white) => rect(0, 0, W, H, { fill: ground });

export const divider = (y: number) => rect(0, y - 1, W, 2, { fill: day.line });

/**
 * The ink is white, so the bar needs a dark or coloured ground painted before it.
 */
export const statusBar = () =>
  figures('9:41', 40, 32, 24, { fill: white }) +
  rect(654, 13, 46, 22, { rx: 6, ...stroke(white, 2.5) }) +
  rect(658, 17, 32, 14, { rx: 3, fill: white });

export const backArrow = () => path('M50 66L32 84L50 102', stroke(white, 5));

/**
 * Covers the top 128 units and includes the status bar, so a page that uses it shouldn't add
 * another.
 */
export const navBar = (title: string, hasBack = true) =>
  rect(0, 0, W, 128, { fill: night.card }) +
  statusBar() +
  (hasBack ? backArrow() : '') +
  words(title, W / 2, 97, 34, { bold: true, fill: white, ...middle });

/** An outlined button beside a filled one, at the foot of the page. */
export const footer = (left: string, right: string, isEnabled = true) =>
  rect(0, 1168, W, 166, { fill: white }) +
  rect(33, 1201, 334, 106, { rx: 6, ...stroke(blue, 2) }) +
  words(left, 200, 1265, 30, { fill: blue, ...middle }) +
  rect(392, 1200, 328, 108, { rx: 6, fill: isEnabled ? blue : '#8E9BBA' }) +
  words(right, 556, 1265, 30, { fill: white, ...middle });

/** An amount of coins, right-aligned at x. */
export const amount = (text: string, x: number, y: number, size: number, ink: string = gold) =>
  figures(text, x, y, size, { fill: ink, ...end }) +
  at(x + size * 0.55, y - size * 0.36, size / 118, coin());

/**
 * The pill is drawn around the origin and then placed, so `size` scales it about its own centre at
 * x, y.
 */
export const badge = (code: string, x: number, y: number, size = 1) =>
  at(
    x,
    y,
    size,
    rect(-27, -17, 54, 34, { rx: 17, fill: blue }) +
      figures(code, 0, 9, 25, { fill: white, ...middle }),
  );
