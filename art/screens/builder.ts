/*
 * Draws a lineup builder at any stage of completion and a list for picking a point guard, both
 * from sample data. `builder` derives its state from one count: the salary left, the number of
 * open positions and which slots show a player. `athleteRow` serves both filled slots and the
 * list, with the left edge and the salary's right edge passed in. Rows are laid out around a
 * centre line y, so the offsets inside them are relative to it.
 */
import { glyph } from '../glyphs.ts';
import { blue, mint, night, quiet, white } from '../palette.ts';
import { lookOf, player } from '../people.ts';
import { at, circle, path, rect, stroke } from '../svg.ts';
import { figures, words } from '../text.ts';
import { type Athlete, contest, pointGuards, positionNames, SALARY_CAP, squad } from './samples.ts';
import { divider, end, footer, middle, navBar, page, W } from './widgets.ts';

/** The lineup builder and its list of players, as the tutorial and the intro show them. */

const SALARY_RED = '#F0183C';
const SLOT_GREY = '#8E9BBA';
/**
 * Offsets inside a slot don't depend on this, so a new height spaces the slots differently without
 * resizing their content, and the tutorial's highlights over them would need new numbers.
 */
const SLOT_HEIGHT = 160;

/**
 * The fixed locale keeps the comma grouping the same on every machine: 4166.67 gives 4,167.
 */
const thousands = (salary: number) => Math.round(salary).toLocaleString('en-US');

/** Photo, name, form, game and salary around the line y. */
const athleteRow = (x: number, y: number, athlete: Athlete, salaryEnd: number) =>
  at(x + 52, y - 2, 1.06, player(lookOf(athlete.look, athlete.shirt))) +
  words(athlete.name, x + 114, y - 28, 29, { fill: night.card }) +
  words(`场均 ${athlete.average}`, x + 114, y + 11, 24, { fill: night.card }) +
  path(`M${x + 240} ${y + 3}h104`, stroke(blue, 1.5, { 'stroke-dasharray': '5 5' })) +
  path(
    `M${x + 248} ${y + 11}l22 ${-4 - (athlete.look % 4) * 4}l22 9l22 -12l22 3`,
    stroke(mint, 3),
  ) +
  words(athlete.game, x + 114, y + 50, 23, { fill: quiet.soft }) +
  figures(`$${thousands(athlete.salary)}`, salaryEnd, y + 11, 29, { fill: SALARY_RED, ...end });

/**
 * The blue tab starts at x -20, so only its right-hand corners show as round. The position's name
 * is split into characters to stack them 26 apart.
 */
const filledSlot = (y: number, athlete: Athlete) =>
  rect(-20, y - 46, 56, 92, { rx: 18, fill: blue }) +
  [...positionNames[athlete.position]]
    .map((character, i) => words(character, 17, y - 5 + i * 26, 20, { fill: white, ...middle }))
    .join('') +
  athleteRow(42, y, athlete, 622) +
  glyph('swap', blue, 34, 664, y - 17, 2.4);

/**
 * Takes a whole athlete but reads just the position, so that `builder` can choose between this and
 * `filledSlot` in one call.
 */
const emptySlot = (y: number, { position }: Athlete) =>
  figures(`- ${position} -`, 78, y - 2, 32, { fill: SLOT_GREY, ...middle }) +
  words(positionNames[position], 78, y + 30, 21, { fill: SLOT_GREY, ...middle }) +
  circle(204, y - 8, 25, { fill: '#C6CDDF' }) +
  path(`M156 ${y + 56}c0-48 96-48 96 0z`, { fill: '#C6CDDF' }) +
  glyph('plus', blue, 30, 262, y - 15, 4) +
  words(`挑选${positionNames[position]}`, 296, y + 10, 29, { fill: blue });

/** The builder with the first `count` slots filled. The last slots are scrolled out of view. */
export function builder(count: number): string {
  // For a count of 0 the slice is empty, the sum is 0 and the full cap is left.
  const left = SALARY_CAP - squad.slice(0, count).reduce((sum, { salary }) => sum + salary, 0);
  // Reaches 0 for a full squad, where `Math.max(open, 1)` keeps the average from dividing by zero.
  // Counts should stay between 0 and `squad.length`.
  const open = squad.length - count;
  return (
    page() +
    navBar(contest.name) +
    figures(`$ ${thousands(left)}`, 32, 166, 32, { fill: SALARY_RED }) +
    words(`可用（人均 $${thousands(left / Math.max(open, 1))}）`, 32, 195, 20, {
      fill: SALARY_RED,
      'fill-opacity': 0.7,
    }) +
    words('清除全部', 718, 178, 24, { fill: blue, ...end }) +
    squad
      .map((athlete, i) => {
        // Slot 0 spans 208 to 368 and is centred on 288. The footer is painted after the slots, so
        // it lies over any that reach that far down.
        const top = 208 + i * SLOT_HEIGHT;
        return divider(top) + (i < count ? filledSlot : emptySlot)(top + SLOT_HEIGHT / 2, athlete);
      })
      .join('') +
    footer('随机生成', '确认创建', open === 0)
  );
}

/**
 * Nothing is spent at this point, so the amounts at the bottom equal those of `builder(0)`.
 */
export const playerList = () =>
  page() +
  navBar('挑选控卫') +
  rect(0, 128, W, 72, { fill: night.line }) +
  glyph('basketball', white, 28, 22, 150) +
  words('真实比赛', 60, 173, 24, { fill: white }) +
  ['工资', '评分', '预估分']
    .map((name, i) => words(name, 452 + i * 116, 173, 24, { bold: true, fill: white, ...middle }))
    .join('') +
  pointGuards
    .map((athlete, i) => {
      // A row runs from y - 76 to y + 76, so the first starts at 200, right where the heading bar
      // ends (128 + 72).
      const y = 276 + i * 152;
      return (
        athleteRow(18, y, athlete, 610) +
        circle(670, y, 44, { fill: blue }) +
        glyph('plus', white, 32, 654, y - 16, 4) +
        divider(y + 76)
      );
    })
    .join('') +
  rect(0, 1244, W, 90, { fill: night.card }) +
  words('可用', 32, 1299, 24, { fill: quiet.soft }) +
  figures(`$${thousands(SALARY_CAP)}`, 88, 1300, 32, { fill: SALARY_RED }) +
  words(`人均 $${thousands(SALARY_CAP / squad.length)}`, 718, 1297, 20, { fill: white, ...end });
