import type { Page } from 'playwright-core';
import { type Figure, time } from '../report/figures';
import { timeTasks } from './mainThread';

const POINTER = { x: 180, y: 400 };
const STEP = 400;
const LEAST_ROW_HEIGHT = 40;
/** A list that hasn't scrolled for this long is at its end, if it is tall enough for all rows. */
const END_MS = 700;
const STUCK_MS = 10_000;

function findList({ x, y }: typeof POINTER) {
  let list = document.elementFromPoint(x, y);
  const scrolls = (box: Element) =>
    box.scrollHeight > box.clientHeight && /auto|scroll/.test(getComputedStyle(box).overflowY);
  while (list && !scrolls(list)) list = list.parentElement;
  if (!list) throw new Error('No list lies under the pointer.');
  return list;
}

/** Scrolls the list in the middle of the window to its end. Fails if it can't hold `rows` rows. */
export async function scrollToEnd(page: Page, rows: number): Promise<Figure[]> {
  const list = await page.evaluateHandle(findList, POINTER);
  await page.mouse.move(POINTER.x, POINTER.y);
  let mostMounted = 0;
  const { longest } = await timeTasks(page, async () => {
    let offset = 0;
    for (let movedAt = Date.now(); ; ) {
      await page.mouse.wheel(0, STEP);
      const [next, mounted] = await list.evaluate(box => [
        box.scrollTop,
        box.firstElementChild?.childElementCount ?? 0,
      ]);
      mostMounted = Math.max(mostMounted, mounted);
      if (next > offset) [offset, movedAt] = [next, Date.now()];
      const stillFor = Date.now() - movedAt;
      if (stillFor > END_MS && offset >= rows * LEAST_ROW_HEIGHT) return;
      if (stillFor > STUCK_MS) throw new Error(`A list of ${rows} rows ended at ${offset} points.`);
    }
  });
  return [
    time('longest task while scrolling to the end', longest, 50),
    { name: 'most rows mounted, with header and spacers', value: mostMounted },
  ];
}
