import type { Page } from 'playwright-core';
import type { PlayerGameDto } from '@/foundation/records';
import { playerOf } from '../e2e/harness/entries';
import { closeEverything, openApp } from '../e2e/harness/openApp';
import { button, openLink, passIntro, words } from '../e2e/harness/steps';
import { exportApp, webBuildFolder } from '../scripts/webBuild';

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

/** From a press until the page that shows other buttons has been painted. */
const timed = (page: Page, wanted: string) =>
  page.evaluate(async pattern => {
    const read = () =>
      [...document.querySelectorAll('[role=button], [role=radio]')]
        .filter(element => getComputedStyle(element).visibility === 'visible')
        .map(element => ({
          element: element as HTMLElement,
          name: element.ariaLabel ?? element.textContent ?? '',
        }));
    const names = () => read().map(({ name }) => name);
    const before = String(names());
    const pressed = read().find(({ name }) => new RegExp(pattern).test(name));
    const start = performance.now();
    pressed?.element.click();
    do await new Promise(requestAnimationFrame);
    while (String(names()) === before);
    await new Promise(resolve => setTimeout(resolve));
    return performance.now() - start;
  }, wanted);

/** How long the page was busy at a time while 500 rows went by. */
async function scroll(page: Page): Promise<number> {
  await page.evaluate(() => {
    const longest = { ms: 0 };
    new PerformanceObserver(tasks => {
      for (const { duration } of tasks.getEntries()) longest.ms = Math.max(longest.ms, duration);
    }).observe({ type: 'longtask' });
    Object.assign(globalThis, { longest });
  });
  await page.mouse.move(180, 400);
  for (let turns = 0; turns < 130; turns += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(30);
  }
  return page.evaluate(() => (globalThis as unknown as { longest: { ms: number } }).longest.ms);
}

const pause = (page: Page) => page.waitForTimeout(700);
const middle = (times: number[]) => times.sort((one, other) => one - other)[times.length >> 1];

async function pickPlayers(): Promise<string> {
  if (!process.env.WEB_BUILD) exportApp('web', webBuildFolder);
  const app = await openApp();
  const { page, sandbox } = app;
  // The compiler of this script names functions with a helper that the page lacks.
  await page.addInitScript('globalThis.__name = run => run');
  await enlargePool(page);
  await passIntro(page);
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
  const longest = await scroll(page);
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
