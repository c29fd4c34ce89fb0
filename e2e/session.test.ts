import { controlOf } from '../sandbox/controlClient';
import { playerOf } from './harness/entries';
import { openApp } from './harness/openApp';
import {
  button,
  comeBack,
  label,
  openLink,
  passIntro,
  settle,
  signIn,
  withoutDailyReward,
} from './harness/steps';

test('a sign-out during a slow refresh leads to the guest page and opens no sign-in', async () => {
  const app = await openApp();
  const { page } = app;
  await withoutDailyReward(app);
  await passIntro(page);
  await signIn(page);
  await settle(page);
  await button(page, '设置').click();
  await label(page, 'acc-btn-quit').waitFor();

  const metadata = '/fantasy/api/v1/clients/metadata';
  await controlOf(app.sandbox.url).stub({ path: metadata, delay: 20_000, times: 1 });
  await Promise.all([page.waitForRequest(`**${metadata}`), comeBack(page)]);
  await label(page, 'acc-btn-quit').click();
  await button(page, '确定').click();
  await label(page, 'acc-btn-login').waitFor();
  await settle(page);
  await app.shoot('session-signed-out');
  expect(await page.getByLabel('acc-btn-login-with-password').count()).toBe(0);
  await app.close();
});

test('a contest whose games are null opens like one without games', async () => {
  const app = await openApp();
  const { page } = app;
  await passIntro(page);
  const contest = await (await playerOf(app.sandbox.url)).find('巅峰锦标赛');
  await controlOf(app.sandbox.url).stub({
    path: `/fantasy/api/v0/contests/${contest.id}`,
    body: JSON.stringify({ ...contest, contestGames: null }),
  });
  await openLink(app, `lobby/contestinfo?id=${contest.id}&sportsId=${contest.sportsId}`);
  await button(page, '创建阵容').waitFor();
  await settle(page);
  await app.shoot('session-null-games');
  expect(await page.getByText('页面出错了').count()).toBe(0);
  await app.close();
});
