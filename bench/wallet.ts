import type { Page } from 'playwright-core';
import { closeEverything } from '../e2e/harness/openApp';
import { button, signIn, withoutDailyReward } from '../e2e/harness/steps';
import { choice, openFromMeTab } from '../e2e/harness/wallet';
import { middle, openBuiltApp, pause, scroll } from './browser/measure';
import { threadTime } from './browser/threadTime';

const ROUNDS = 3;
const kinds = [1, 4, 8, 211, 101, 12];

const logs = Array.from({ length: 1000 }, (_, index) => ({
  createdTime: new Date(Date.now() - index * 3_600_000).toISOString(),
  pointEventType: { id: kinds[index % kinds.length], name: `明细 ${index}` },
  deltaPoint: index + 1,
}));

/** Resolves once the page has been painted with a row of this label in the given place. */
const painted = (page: Page, place: number, label: string) =>
  page.evaluate(
    async ([index, text]) => {
      const read = () =>
        [...document.querySelectorAll('[role=listitem]')].filter(item =>
          item.textContent?.includes('明细 '),
        );
      while (!read()[index]?.textContent?.includes(text)) await new Promise(requestAnimationFrame);
      await new Promise(resolve => setTimeout(resolve));
      console.timeStamp();
    },
    [place, label] as const,
  );

async function browse(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  await withoutDailyReward(app);
  await page.reload();
  await signIn(page);
  let respond = async () => {};
  await page.route('**/userPointLogs/search*', route => {
    respond = () => route.fulfill({ json: logs, headers: { 'access-control-allow-origin': '*' } });
  });

  const opened: number[] = [];
  const filtered: number[] = [];
  let longest = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    await openFromMeTab(page, '明细');
    await pause(page);
    const open = () => Promise.all([respond(), painted(page, 1, '明细 1+')]);
    opened.push((await threadTime(page, open)).total);
    await button(page, '全部类型').click();
    await pause(page);
    const debits = await choice(page, '支出').elementHandle();
    const click = () => debits?.evaluate((option: HTMLElement) => option.click());
    const filter = () => Promise.all([click(), painted(page, 1, '明细 3-')]);
    filtered.push((await threadTime(page, filter)).total);
    await pause(page);
    if (round === ROUNDS - 1) ({ longest } = await threadTime(page, () => scroll(page, 75)));
    await button(page, '返回').click();
  }
  await app.close();
  await closeEverything();
  const [open, filter] = [opened, filtered].map(times => middle(times).toFixed(0));
  return `open ${open} ms, filter ${filter} ms, scroll ${longest.toFixed(0)} ms`;
}

export const benches = [
  { name: 'a ledger of 1,000 rows (open within 150 ms, filter and scroll within 50)', run: browse },
];
