/*
 * Lets sign-outs, refreshes and a second tab cross each other, and checks which user the page ends
 * up with and that no sign-in opens unasked. The last test opens a contest whose games are null.
 * In each test the disturbance is set up before the step that meets it.
 */
import { people } from '../sandbox/world/seeds';
import { findContest, openContest } from './harness/lineups';
import { holdRequest, withResponse } from './harness/network';
import { installApp, startOnMeTab } from './harness/startApp';
import { button, comeBack, label, launch, signIn, signOut, words } from './harness/steps';
import { waitWhileBusy } from './harness/waiting';

test('a sign-out during a slow refresh leads to the guest page and opens no sign-in', async () => {
  const app = await startOnMeTab();
  const { page } = app;
  await button(page, '设置').click();
  await label(page, 'acc-btn-quit').waitFor();

  // The hold has to precede `comeBack`, which sends the request. Waiting for `sent` makes sure
  // that the sign-out happens while the request is still unanswered.
  const held = await holdRequest(page, '/v1/clients/metadata*');
  await comeBack(page);
  await held.sent;
  await label(page, 'acc-btn-quit').click();
  await button(page, '确定').click();
  await label(page, 'acc-btn-login').waitFor();
  await app.shoot('session-signed-out');
  expect(await page.getByLabel('acc-btn-login-with-password').count()).toBe(0);
  await app.close();
});

test('a browser tab goes on with the session that another tab has renewed or begun', async () => {
  const app = await startOnMeTab();
  const { page, control } = app;
  // Pages of one context share their `localStorage`, so what one tab stores is there for the
  // other.
  const other = await app.context.newPage();
  await waitWhileBusy(other);
  await launch({ page: other, url: app.url });

  await control.expireTokens('user');
  // The token response has arrived before the first tab asks for its details, so that tab meets a
  // session renewed elsewhere.
  await withResponse(other, /oauth\/token/, () => comeBack(other));
  await button(page, '明细').click();
  await words(page, '参加竞赛').waitFor();
  await app.pressBack();

  await signOut(other);
  await signIn(other, people.celebrity);
  await comeBack(page);
  await words(page, '超级玩家阿泽').waitFor();
  expect(await page.getByLabel('acc-btn-login-with-password').count()).toBe(0);
  await app.close();
});

test('a contest whose games are null opens like one without games', async () => {
  const app = await installApp();
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  // The stub copies the contest that was found and changes one field, so a failure can only stem
  // from the null.
  await app.control.stub({
    path: `/fantasy/api/v0/contests/${contest.id}`,
    body: JSON.stringify({ ...contest, contestGames: null }),
  });
  await openContest(app, contest);
  await app.shoot('session-null-games');
  expect(await page.getByText('页面出错了').count()).toBe(0);
  await app.close();
});
