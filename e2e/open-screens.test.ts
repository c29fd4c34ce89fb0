import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { playerOf } from './harness/entries';
import { openContestList } from './harness/lineups';
import { installApp } from './harness/startApp';
import { button, comeBack, label, selectedTab, tab, words } from './harness/steps';
import { until } from './harness/waiting';

const NBA = 1;
const EPL = 11;

test('the open tab stays with its tag, and the first opens when the tag is withdrawn', async () => {
  const app = await installApp();
  const { page } = app;
  await openContestList(app, NBA);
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
  await selectedTab(page, '专家进阶').waitFor();
  await words(page, '专家进阶赛').waitFor();
  await app.shoot('open-screens-tag-moved');

  changeTags = tags => tags.slice(0, 2);
  await comeBack(page);
  await selectedTab(page, name).waitFor();
  await words(page, '巅峰锦标赛').waitFor();
  await app.shoot('open-screens-tag-withdrawn');
  await app.close();
});

/** How far the scoreboard is scrolled, once it has come to rest. */
async function stripOffset(page: Page) {
  const day = words(page, /^(昨天|今天|明天) \d/);
  await day.waitFor();
  await atRest(page);
  return day.evaluate(cell => {
    let strip: Element | null = cell;
    while (strip && getComputedStyle(strip).overflowX !== 'auto') strip = strip.parentElement;
    return strip?.scrollLeft;
  });
}

test("another league's scoreboard begins where it does when opened directly", async () => {
  const app = await installApp();
  const { page } = app;
  await openContestList(app, NBA);
  const direct = await stripOffset(page);
  await openContestList(app, EPL);
  await button(page, '英超', true).click();
  await page.getByRole('radio', { name: 'NBA', exact: true }).click();
  await button(page, 'NBA', true).waitFor();
  await until(page, async () => (await stripOffset(page)) === direct);
  await app.shoot('open-screens-scoreboard');
  await app.close();
});

/** Opens the contest list for a user who has entered one of its contests. */
async function openListWithEntry() {
  const app = await installApp({ user: people.demo });
  const player = await playerOf(app.sandbox.url);
  const contest = await player.find('巅峰锦标赛');
  await player.enter(contest, await player.draft(contest));
  await openContestList(app, NBA);
  const entered = words(app.page, /已参赛 [1-9]/);
  await entered.waitFor();
  return { app, contest, entered };
}

test("an open list drops the user's entries when the session ends", async () => {
  const { app, entered } = await openListWithEntry();
  const { page, control } = app;
  await control.expireTokens('user');
  await control.expireTokens('refresh');
  await button(page, '刷新').press('Enter');
  await entered.waitFor({ state: 'hidden' });
  await words(page, '巅峰锦标赛').waitFor();
  await app.shoot('open-screens-next-user');
  await app.close();
});

test('after hours away, neither the open contest nor the list under it offers what has started', async () => {
  const { app, contest, entered } = await openListWithEntry();
  const { page, control } = app;
  await entered.click();
  await button(page, '创建阵容').waitFor();

  const { skipped } = await control.advanceContest(Number(contest.id));
  await comeBack(page, skipped);
  await button(page, '竞赛已开始').waitFor();
  await label(page, '返回').click();
  await tab(page, '专家进阶').waitFor();
  await entered.waitFor({ state: 'hidden' });
  await words(page, '巅峰锦标赛').waitFor();
  await app.close();
});
