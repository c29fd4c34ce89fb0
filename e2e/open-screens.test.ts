import type { Page } from 'playwright-core';
import { controlOf } from '../sandbox/controlClient';
import { playerOf } from './harness/entries';
import { openApp } from './harness/openApp';
import {
  button,
  comeBack,
  openLink,
  passIntro,
  settle,
  signIn,
  tab,
  withoutDailyReward,
  words,
} from './harness/steps';

const NBA = 1;
const EPL = 11;

async function start() {
  const app = await openApp();
  await passIntro(app.page);
  const openList = async (sportsId: number) => {
    await openLink(app, `lobby/contestlist?sportsId=${sportsId}`);
    await words(app.page, '巅峰锦标赛').waitFor();
    await settle(app.page);
  };
  return { ...app, openList };
}

test('the open tab stays with its tag, and the first opens when the tag is withdrawn', async () => {
  const app = await start();
  const { page } = app;
  await app.openList(NBA);
  await tab(page, '专家进阶').click();
  await words(page, '专家进阶赛').waitFor();

  let changeTags = (tags: unknown[]) => tags.slice(1);
  await page.route('**/clients/metadata*', async route => {
    const response = await route.fetch();
    const json = await response.json();
    json.sportsToContestTags[NBA] = changeTags(json.sportsToContestTags[NBA]);
    await route.fulfill({ response, json });
  });
  const firstTag = page.getByRole('tab').filter({ visible: true }).first();
  const name = (await firstTag.getAttribute('aria-label')) ?? '';
  await comeBack(page);
  await tab(page, name).waitFor({ state: 'hidden' });
  await page.getByRole('tab', { name: '专家进阶', selected: true }).waitFor();
  await words(page, '专家进阶赛').waitFor();
  await app.shoot('open-screens-tag-moved');

  changeTags = tags => tags.slice(0, 2);
  await comeBack(page);
  await page.getByRole('tab', { name, selected: true }).waitFor();
  await words(page, '巅峰锦标赛').waitFor();
  await app.shoot('open-screens-tag-withdrawn');
  await app.close();
});

/** How far the scoreboard is scrolled, once it has come to rest. */
async function stripOffset(page: Page) {
  const day = words(page, /^(昨天|今天|明天) \d/);
  await day.waitFor();
  await settle(page);
  return day.evaluate(cell => {
    let strip: Element | null = cell;
    while (strip && getComputedStyle(strip).overflowX !== 'auto') strip = strip.parentElement;
    return strip?.scrollLeft;
  });
}

test("another league's scoreboard begins where it does when opened directly", async () => {
  const app = await start();
  const { page } = app;
  await app.openList(NBA);
  const direct = await stripOffset(page);
  await app.openList(EPL);
  await button(page, '英超', true).click();
  await page.getByRole('radio', { name: 'NBA', exact: true }).click();
  await button(page, 'NBA', true).waitFor();
  expect(await stripOffset(page)).toBe(direct);
  await app.shoot('open-screens-scoreboard');
  await app.close();
});

test("an open list drops the user's entries when the session ends", async () => {
  const app = await start();
  const { page } = app;
  const player = await playerOf(app.sandbox.url);
  const contest = await player.find('巅峰锦标赛');
  await player.enter(contest, await player.draft(contest));
  await withoutDailyReward(app);
  await signIn(page);
  await app.openList(NBA);
  const entered = words(page, /已参赛 [1-9]/);
  await entered.waitFor();

  const control = controlOf(app.sandbox.url);
  await control.expireTokens('user');
  await control.expireTokens('refresh');
  await button(page, '刷新').press('Enter');
  await entered.waitFor({ state: 'hidden' });
  await words(page, '巅峰锦标赛').waitFor();
  await app.shoot('open-screens-next-user');
  await app.close();
});
