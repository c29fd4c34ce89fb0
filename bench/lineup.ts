import type { Page } from 'playwright-core';
import type { PlayerGameDto } from '@/foundation/records';
import { playerOf } from '../e2e/harness/entries';
import { closeEverything } from '../e2e/harness/openApp';
import { button, openLink, words } from '../e2e/harness/steps';
import { middle, openBuiltApp, pause, scroll, timed } from './browser/measure';

const ROUNDS = 7;

/** The first place of the lineup has 500 players to choose from. */
const enlargePool = (page: Page) =>
  page.route('**/playerGames?**', async route => {
    const response = await route.fetch();
    const { data }: { data: PlayerGameDto[] } = await response.json();
    const guards = data.filter(({ position }) => position === 'PG');
    const more = Array.from({ length: 500 }, (_, index) => ({
      ...guards[index % guards.length],
      playerUniqueId: `more:${index}`,
      salary: 3_000 + ((index * 370) % 7_001),
    }));
    await route.fulfill({ response, json: { data: [...data, ...more] } });
  });

async function pickPlayers(): Promise<string> {
  const app = await openBuiltApp();
  const { page, sandbox } = app;
  await enlargePool(page);
  const contest = await (await playerOf(sandbox.url)).find('巅峰锦标赛');
  await openLink(app, `lobby/contestinfo?id=${contest.id}&sportsId=${contest.sportsId}`);
  await button(page, '创建阵容').waitFor();
  await pause(page);
  await button(page, '创建阵容').click();
  await words(page, '清除全部').waitFor();
  await pause(page);

  const times: Record<string, number[]> = { open: [], sort: [], filter: [], pick: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.open.push(await timed(page, round ? '^替换' : '挑选'));
    await pause(page);
    times.sort.push(await timed(page, '^工资'));
    await button(page, /真实比赛/).click();
    await pause(page);
    times.filter.push(await timed(page, '@'));
    await pause(page);
    times.pick.push(await timed(page, '^(添加|替换)'));
    await pause(page);
  }
  await timed(page, '^替换');
  const longest = await scroll(page, 130);
  await app.close();
  await closeEverything();
  const figures = Object.entries(times).map(
    ([name, all]) => `${name} ${middle(all).toFixed(0)} ms`,
  );
  return `${figures.join(', ')}, scroll ${longest || 'below 50'} ms`;
}

export const benches = [
  {
    name: 'choosing from 500 players in a browser (open within 150 ms, all else within 50)',
    run: pickPlayers,
  },
];
