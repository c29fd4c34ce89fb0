/*
 * Adds 480 contests to the sandbox, scrolls their list to its end and then opens a contest five
 * times. The contests must be added before the list is opened. The five times shrink to their
 * median, while the figures of the scrolling are passed on unchanged.
 */
import type { OpenedApp } from '../e2e/harness/openApp';
import { button, openLink, tab, words } from '../e2e/harness/steps';
import { controlOf } from '../sandbox/controlClient';
import { afterPreloading, inApp, settle } from './browser/app';
import { timePress } from './browser/mainThread';
import { scrollToEnd } from './browser/scroll';
import { type Bench, time } from './report/figures';

const NBA = 1;
const ADDED = 480;
const ROUNDS = 5;

async function browse(app: OpenedApp) {
  const { page } = app;
  await controlOf(app.sandbox.url).addContests(NBA, ADDED);
  await openLink(app, `lobby/contestlist?sportsId=${NBA}`);
  await words(page, '巅峰锦标赛').waitFor();
  await afterPreloading(page);
  // Fails unless the list reaches 480 × 40 = 19,200 points.
  const scrolling = await scrollToEnd(page, ADDED);

  await tab(page, '专家进阶').click();
  const opened: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // The first round starts on the list, a later one on the contest that the round before opened.
    if (round) await button(page, '返回').click();
    await settle(page);
    opened.push(await timePress(button(page, '专家进阶赛'), 'count(//*[@aria-label="帮助"])'));
    await settle(page);
  }
  return [time('opening one', opened, 100), ...scrolling];
}

export const benches: Bench[] = [{ name: '500 contests', run: inApp(browse) }];
