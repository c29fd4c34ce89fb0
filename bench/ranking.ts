/*
 * Times the opening of a contest's ranking with 1,000 entries in three rounds, then scrolls
 * through it. A route replaces the opponents in the contest's response and keeps the rest of it.
 * Each round opens the contest anew and times just the press on the ranking's tab.
 */
import type { Page } from 'playwright-core';
import type { UserContestDto } from '@/foundation/records';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button, label, openLink, tab } from '../e2e/harness/steps';
import { afterPreloading, inApp, settle, signInQuietly } from './browser/app';
import { hasText, timePress } from './browser/mainThread';
import { scrollToEnd } from './browser/scroll';
import { type Bench, time } from './report/figures';

const ENTRIES = 1000;
const ROUNDS = 3;

const enlargeRanking = (page: Page) =>
  page.route(/\/userContests\/\d+\?/, async route => {
    const response = await route.fetch();
    const entry: UserContestDto = await response.json();
    const { opponents: few = [] } = entry;
    // Repeats the real opponents, of which there must be at least one. Id, rank and name are made
    // unique: index 2 becomes id 3, rank 3 and 对手3, the name that the timing below waits for.
    const opponents = Array.from({ length: ENTRIES }, (_, index) => ({
      ...few[index % few.length],
      id: index + 1,
      ranking: index + 1,
      user: { ...few[index % few.length].user, nick: `对手${index + 1}` },
    }));
    await route.fulfill({ response, json: { ...entry, opponents } });
  });

async function openRanking(app: OpenedApp) {
  const { page } = app;
  await signInQuietly(app);
  await enlargeRanking(page);
  await openLink(app, 'mycontests');
  await tab(page, '进行中').click();
  await afterPreloading(page);

  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // From the second round on, the contest of the round before is still open.
    if (round) await label(page, '返回').click();
    await button(page, '巅峰锦标赛').click();
    await tab(page, '排行榜').waitFor();
    await settle(page);
    times.push(await timePress(tab(page, '排行榜'), hasText('对手3')));
    await settle(page);
  }
  // The ranking stays open after the last round, so it can be scrolled at once. It must reach
  // 1,000 × 40 = 40,000 points.
  return [time('opening', times, 150), ...(await scrollToEnd(page, ENTRIES))];
}

export const benches: Bench[] = [{ name: 'a ranking of 1,000 entries', run: inApp(openRanking) }];
