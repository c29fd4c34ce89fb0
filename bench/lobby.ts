/*
 * Measures what the app costs when nobody touches it, and how much it renders on the way back to
 * the lobby. The first bench sums the main thread's tasks while it merely waits, in the lobby and
 * then on "我的". The second counts rendered components over three returns and reports the median.
 */
import type { Page } from 'playwright-core';
import type { OpenedApp } from '../e2e/harness/openApp';
import { tab, words } from '../e2e/harness/steps';
import { afterPreloading, inApp, settle, signInQuietly } from './browser/app';
import { timeTasks } from './browser/mainThread';
import { watchRenders } from './browser/renders';
import { type Bench, median, time } from './report/figures';

async function switchTo(page: Page, name: string) {
  await tab(page, name).click();
  // This second belongs to the measurement: `countRenders` runs this function, so renders count
  // until it is over.
  await page.waitForTimeout(1000);
}

async function openLobby(app: OpenedApp) {
  await signInQuietly(app);
  await tab(app.page, '竞赛大厅').click();
  await words(app.page, '更多竞猜').waitFor();
  await afterPreloading(app.page);
  await settle(app.page);
}

async function leaveAlone(app: OpenedApp) {
  const { page } = app;
  const idleFor = async (ms: number) =>
    (await timeTasks(page, () => page.waitForTimeout(ms))).total;
  await openLobby(app);
  const lobby = await idleFor(10_000);
  await switchTo(page, '我的');
  const me = await idleFor(5000);
  // Includes CSS transitions and animations started by script, not just CSS animations.
  const animations = await page.evaluate(() => document.getAnimations().length);
  return [
    time('the lobby in 10 s', lobby, 380),
    time('"我的" in 5 s', me),
    { name: 'running animations on "我的"', value: animations, limit: 0 },
  ];
}

async function returnToLobby(app: OpenedApp) {
  const { page } = app;
  // Must come before the lobby is opened, because it reloads the page. React looks for the hook
  // while it loads.
  const countRenders = await watchRenders(page);
  await openLobby(app);
  const counts: number[] = [];
  for (let round = 0; round < 3; round += 1) {
    // Leaves the lobby outside the count, so that only the return is counted.
    await switchTo(page, '我的');
    counts.push(await countRenders(() => switchTo(page, '竞赛大厅')));
  }
  return [{ name: 'components rendered in the first second', value: median(counts), limit: 500 }];
}

export const benches: Bench[] = [
  { name: 'the app left alone', run: inApp(leaveAlone) },
  { name: 'returning from "我的" to the lobby', run: inApp(returnToLobby) },
];
