/*
 * Shares a lineup as a picture and checks the texts drawn on its canvas. `recordTexts` wraps
 * `fillText` just before the picture is made, and `drawn` then holds the texts in drawing order.
 */
import { people } from '../sandbox/world/seeds';
import { confirm, fillAtRandom, findContest, openBuilder } from './harness/lineups';
import { startApp } from './harness/startApp';
import { button, words } from './harness/steps';

// Records each text that is drawn on a canvas, with the place that it takes there.
const recordTexts = `
  const draw = CanvasRenderingContext2D.prototype.fillText;
  window.drawn = [];
  CanvasRenderingContext2D.prototype.fillText = function (text, left, top) {
    drawn.push({ text, left, top, right: left + this.measureText(text).width });
    return draw.call(this, text, left, top);
  };
`;

/**
 * Coordinates as passed to `fillText`; `right` is `left` plus the measured width.
 */
type Drawn = { text: string; left: number; top: number; right: number };

test('in the picture of a lineup no text runs into the next', async () => {
  const app = await startApp({ user: people.demo });
  const { page } = app;
  await openBuilder(app, await findContest(app, '巅峰锦标赛'));
  await fillAtRandom(page);
  await confirm(page);
  await button(page, /分享|晒/).click();
  await page.evaluate(recordTexts);
  await button(page, '微信').click();
  await words(page, /data:image\/png/).waitFor();

  const drawn = await page.evaluate<Drawn[]>('drawn');
  // Also proves that texts were recorded, as an empty list would pass the check below.
  expect(drawn.map(({ text }) => text).join('')).toContain('Zembrix范特西');
  // Compares neighbours with the same `top`. A text from 10 to 60 overlaps one that starts at 55,
  // but not one at 59.7, as half a unit is allowed for rounding. The last text has no neighbour
  // and drops out.
  const overlapping = drawn.filter(({ top, right }, index) => {
    const next = drawn[index + 1];
    return next?.top === top && next.left > drawn[index].left && next.left < right - 0.5;
  });
  expect(overlapping).toEqual([]);
  await app.close();
});
