import type { Page } from 'playwright-core';
import type { UserContestDto } from '@/foundation/records';
import { closeEverything } from '../e2e/harness/openApp';
import { button, label, openLink, signIn, tab, withoutDailyReward } from '../e2e/harness/steps';
import { middle, openBuiltApp, pause, scroll, timed } from './browser/measure';

const ROUNDS = 7;

const enlargeRanking = (page: Page) =>
  page.route(/\/userContests\/\d+\?/, async route => {
    const response = await route.fetch();
    const entry: UserContestDto = await response.json();
    const { opponents: few = [] } = entry;
    const opponents = Array.from({ length: 1_000 }, (_, index) => ({
      ...few[index % few.length],
      id: index + 1,
      ranking: index + 1,
    }));
    await route.fulfill({ response, json: { ...entry, opponents } });
  });

async function openRanking(): Promise<string> {
  const app = await openBuiltApp();
  const { page } = app;
  await withoutDailyReward(app);
  await signIn(page);
  await enlargeRanking(page);
  await openLink(app, 'mycontests');
  await tab(page, '进行中').click();

  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    if (round) await label(page, '返回').click();
    await pause(page);
    await button(page, '巅峰锦标赛').click();
    await tab(page, '排行榜').waitFor();
    await pause(page);
    times.push(await timed(page, '^排行榜$'));
  }
  await pause(page);
  const longest = await scroll(page, 190);
  await app.close();
  await closeEverything();
  return `open ${middle(times).toFixed(0)} ms, scroll ${longest || 'below 50'} ms`;
}

export const benches = [
  {
    name: 'a ranking of 1,000 entries in a browser (open within 150 ms, scroll within 50)',
    run: openRanking,
  },
];
