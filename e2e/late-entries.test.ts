import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { playerOf } from './harness/entries';
import {
  confirm,
  ENTRIES,
  expectEntered,
  fillAtRandom,
  findContest,
  openBuilder,
  openContest,
  readBooks,
} from './harness/lineups';
import { delayRequest, holdRequest, loseRequest, loseResponse } from './harness/network';
import { installApp } from './harness/startApp';
import { answerSignIn, button, label, rows, words } from './harness/steps';

const BULK = '/userContests/bulk';

async function openOnBuilder() {
  const app = await installApp({ user: people.demo });
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(app.page);
  return { app, page: app.page, contest };
}

async function chooseMoreContests(page: Page) {
  await words(page, '阵容创建成功!').waitFor();
  await button(page, '匹配其它竞赛').click();
  const free = rows(page, /未参赛/);
  for (const name of ['单挑擂台', '每日免费赛']) {
    await free.filter({ hasText: name }).getByRole('checkbox').click();
  }
}

test("another device's entry is not mistaken for one that never arrived", async () => {
  const { app, page, contest } = await openOnBuilder();
  const other = await playerOf(app.sandbox.url);
  const picks = await other.draft(contest);
  const { entries } = await readBooks(app, contest);
  await page.route(`**${ENTRIES}`, route => other.enter(contest, picks).then(() => route.abort()));
  await confirm(page);
  await words(page, /网络连接错误/).waitFor();
  await button(page, '确认创建').click();
  await words(page, `${entries + 1}/5`).waitFor();
  await app.shoot('late-entry-not-made');
  await app.close();
});

test('an entry that the services book late is paid once', async () => {
  const { app, page, contest } = await openOnBuilder();
  const before = await readBooks(app, contest);
  const entry = await delayRequest(page, ENTRIES);
  await confirm(page);
  await words(page, '系统繁忙，请稍后再试').waitFor();
  await app.shoot('late-entry-not-booked');
  await entry.deliver();
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  expectEntered(before, await readBooks(app, contest), 1, contest.entryFee ?? 0);
  await app.close();
});

test("an entry whose response arrives after leaving shows a toast, and isn't mistaken for the next", async () => {
  const { app, page, contest } = await openOnBuilder();
  const { entries } = await readBooks(app, contest);
  const held = await holdRequest(page, ENTRIES);
  await confirm(page);
  await held.sent;
  await label(page, '返回').click();
  await button(page, '创建阵容').waitFor();
  held.release();
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot('late-entry-toast');

  // The second entry never arrives: the first must not be mistaken for it.
  await loseRequest(page, ENTRIES);
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await confirm(page);
  await words(page, /网络连接错误/).waitFor();
  await button(page, '确认创建').click();
  await words(page, `${entries + 1}/5`).waitFor();
  await app.close();
});

test('a bulk entry whose response arrives after leaving shows a toast and no dialog', async () => {
  const { app, page } = await openOnBuilder();
  await confirm(page);
  await chooseMoreContests(page);
  const held = await holdRequest(page, BULK);
  await button(page, /立即加入/).click();
  await held.sent;
  await app.pressBack();
  await button(page, '匹配其它竞赛').waitFor();
  held.release();
  await words(page, '2场竞赛加入成功！').waitFor();
  await app.shoot('late-bulk-toast');
  await button(page, '匹配其它竞赛').click();
  await words(page, '单挑擂台').waitFor();
  expect(await button(page, '继续匹配').count()).toBe(0);
  await app.close();
});

test('a bulk entry whose response is lost is found', async () => {
  const { app, page } = await openOnBuilder();
  await confirm(page);
  await chooseMoreContests(page);
  await loseResponse(page, BULK);
  await button(page, /立即加入/).click();
  await words(page, '2场竞赛加入成功！').waitFor();
  await app.shoot('late-bulk-found');
  await button(page, '继续匹配').click();
  await app.close();
});

test('saved lineups offer a retry, not the empty state, when the session has ended', async () => {
  const app = await installApp({ user: people.demo });
  const { page, control } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const player = await playerOf(app.sandbox.url);
  await player.enter(contest, await player.draft(contest));
  await openContest(app, contest);
  await atRest(page); // The start's requests must not meet the expired tokens first.
  await control.expireTokens('user');
  await control.expireTokens('refresh');
  await button(page, '已有阵容').click();
  const retry = button(page, /重试|重新加载/);
  await retry.waitFor();
  await app.shoot('late-saved-lineups-failed');
  expect(await words(page, '暂无阵容').count()).toBe(0);
  await retry.click();
  await answerSignIn(page, people.demo);
  await words(page, /已加入/).waitFor();
  await app.close();
});
