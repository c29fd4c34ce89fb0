import type { Page } from 'playwright-core';
import { controlOf } from '../sandbox/controlClient';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import {
  confirm,
  ENTRIES,
  fillAtRandom,
  findContest,
  openBuilder,
  openContest,
  openSignedIn,
  readBooks,
} from './harness/lineups';
import { answerSignIn, button, label, settle, words } from './harness/steps';

const BULK = '/userContests/bulk';

/** Holds the next request of a path back until the returned function is called. */
async function hold(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route(`**${path}`, route => released.then(() => route.continue()), { times: 1 });
  return release;
}

async function openOnBuilder() {
  const app = await openSignedIn();
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(app.page);
  return { app, page: app.page, contest };
}

async function chooseMoreContests(page: Page) {
  await words(page, '阵容创建成功!').waitFor();
  await settle(page);
  await button(page, '匹配其它竞赛').click();
  const free = page.getByRole('listitem').filter({ hasText: /未参赛/, visible: true });
  for (const name of ['单挑擂台', '每日免费赛']) {
    await free.filter({ hasText: name }).getByRole('checkbox').click();
  }
}

test("another device's entry is not taken for one that never arrived", async () => {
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

test('an entry that is answered after leaving is told, and not taken for the next one', async () => {
  const { app, page, contest } = await openOnBuilder();
  const { entries } = await readBooks(app, contest);
  const release = await hold(page, ENTRIES);
  await confirm(page);
  await page.waitForRequest(`**${ENTRIES}`);
  await label(page, '返回').click();
  await button(page, '确定返回').click();
  await button(page, '创建阵容').waitFor();
  await settle(page);
  release();
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot('late-entry-told');

  // The second entry never arrives: the first must not be taken for it.
  await page.route(`**${ENTRIES}`, route => route.abort());
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await confirm(page);
  await words(page, /网络连接错误/).waitFor();
  await button(page, '确认创建').click();
  await words(page, `${entries + 1}/5`).waitFor();
  await app.close();
});

test('a bulk entry that is answered after leaving tells its result and leaves no dialog', async () => {
  const { app, page } = await openOnBuilder();
  await confirm(page);
  await chooseMoreContests(page);
  const release = await hold(page, BULK);
  await Promise.all([page.waitForRequest(`**${BULK}`), button(page, /立即加入/).click()]);
  await page.goBack();
  await button(page, '匹配其它竞赛').waitFor();
  await settle(page);
  release();
  await words(page, '2场竞赛加入成功！').waitFor();
  await app.shoot('late-bulk-told');
  await button(page, '匹配其它竞赛').click();
  await words(page, '单挑擂台').waitFor();
  expect(await button(page, '继续匹配').count()).toBe(0);
  await app.close();
});

test('a bulk entry whose response is lost is found', async () => {
  const { app, page } = await openOnBuilder();
  await confirm(page);
  await chooseMoreContests(page);
  await page.route(`**${BULK}`, route => route.fetch().then(() => route.abort()));
  await button(page, /立即加入/).click();
  await words(page, '2场竞赛加入成功！').waitFor();
  await app.shoot('late-bulk-found');
  await button(page, '继续匹配').click();
  await app.close();
});

test('saved lineups are not called empty when the session has ended', async () => {
  const app = await openSignedIn();
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const player = await playerOf(app.sandbox.url);
  await player.enter(contest, await player.draft(contest));
  await openContest(app, contest);
  const control = controlOf(app.sandbox.url);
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
