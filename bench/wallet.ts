import type { Page } from 'playwright-core';
import { closeEverything } from '../e2e/harness/openApp';
import { button, signIn, withoutDailyReward } from '../e2e/harness/steps';
import { choice, openFromMeTab, row } from '../e2e/harness/wallet';
import { middle, openBuiltApp, pause, scroll } from './browser/measure';

const ROUNDS = 5;
const kinds = [1, 4, 8, 211, 101, 12];

const logs = Array.from({ length: 1000 }, (_, index) => ({
  createdTime: new Date(Date.now() - index * 3_600_000).toISOString(),
  pointEventType: { id: kinds[index % kinds.length], name: `明细 ${index}` },
  deltaPoint: index + 1,
}));

/** The main thread's time from an action until the page has come to rest, in milliseconds. */
async function busyTime(page: Page, act: () => Promise<unknown>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
  };
  const before = await read();
  await act();
  await pause(page);
  const spent = (await read()) - before;
  await session.detach();
  return spent;
}

async function browse(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  await withoutDailyReward(app);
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
    opened.push(await busyTime(page, () => respond()));
    await row(page, '明细 0').waitFor();
    await button(page, '全部类型').click();
    await pause(page);
    const debits = await choice(page, '支出').elementHandle();
    filtered.push(await busyTime(page, async () => debits?.dispatchEvent('click')));
    if (round === ROUNDS - 1) longest = await scroll(page, 110);
    await button(page, '返回').click();
  }
  await app.close();
  await closeEverything();
  const [open, filter] = [opened, filtered].map(times => middle(times).toFixed(0));
  return `open ${open} ms, filter ${filter} ms, scroll ${longest || 'below 50'} ms`;
}

export const benches = [
  { name: 'a ledger of 1,000 rows (open within 150 ms, filter and scroll within 50)', run: browse },
];
