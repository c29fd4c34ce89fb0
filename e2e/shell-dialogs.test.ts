import type { Page } from 'playwright-core';
import { controlOf } from '../sandbox/controlClient';
import { type OpenedApp, openApp } from './harness/openApp';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true }).first();

/** The dots under the pictures turn them where nobody can swipe. */
async function passIntro(page: Page) {
  await page.getByRole('tab', { name: '第4页' }).click();
  await page.waitForTimeout(800);
  await button(page, '立即开始').click();
  await tab(page, '竞赛大厅').waitFor();
}

/** The ads of a start are those that an earlier run has kept. */
async function startWithAd({ page, sandbox }: OpenedApp, ad: object) {
  const startApp = [{ url: `${sandbox.url}/pictures/people/3.png`, ...ad }];
  const body = JSON.stringify({ general: {}, ads: { startApp } });
  const path = '/appconfig/base.json';
  await controlOf(sandbox.url).answer({ path, status: 200, body });
  const arrived = page.waitForResponse(reply => reply.url().endsWith(path));
  await passIntro(page);
  await arrived;
  await page.waitForTimeout(500);
  await page.reload();
}

test('the start-up ad ends by itself, by skipping, and when its page is left', async () => {
  const app = await openApp();
  const { page, sandbox } = app;
  const lobby = tab(page, '竞赛大厅');

  await startWithAd(app, { countDown: 3, jumpWebUrl: `${sandbox.url}/web/home` });
  await button(page, '跳过03s').waitFor();
  expect(await page.getByRole('tab', { name: '第4页' }).count()).toBe(0);
  await app.shoot('dialogs-splash');
  expect(await lobby.count()).toBe(0);
  await lobby.waitFor();

  await page.reload();
  await button(page, /跳过/).click();
  await lobby.waitFor();

  await page.reload();
  await button(page, 'GO').click();
  await page.locator('iframe').waitFor();
  await page.waitForTimeout(3500); // Its time would be over by now.
  expect(await lobby.count()).toBe(0);
  await button(page, '返回').click();
  await lobby.waitFor();

  await page.reload();
  await button(page, 'GO').click();
  await page.locator('iframe').waitFor();
  await page.goBack();
  await lobby.waitFor();

  expect(app.errors).toEqual([]);
  await app.close();
});

test('a first sign-in of the day brings a reward, which is shared with friends', async () => {
  const app = await openApp({ settings: { MISSING_APPS: 'weibo' } });
  const { page } = app;
  await passIntro(page);
  await tab(page, '我的').click();
  await page.getByText('登录').filter({ visible: true }).first().click();
  await button(page, '微信登录').click();
  await button(page, '授权：已注册的账号').click();
  await page.getByText('每日登录奖励').waitFor();
  await app.shoot('dialogs-reward');

  const openSheet = () => button(page, '邀请好友').click();
  await openSheet();
  await button(page, '朋友圈').waitFor();
  await app.shoot('dialogs-share');
  await button(page, '朋友圈').click();
  await page.getByText('微信 · shareToTimeline').waitFor();
  await page.getByText(/inviteCode=/).waitFor();
  await button(page, '分享').click();

  await openSheet();
  await button(page, '微博').click();
  await page.getByText('没有安装微博').filter({ visible: true }).first().waitFor();

  await button(page, /查看活动规则/).click();
  await page.getByText('特别声明').waitFor();
  await button(page, '返回').click();
  await button(page, '关闭').click();
  await page.getByText('每日登录奖励').waitFor({ state: 'detached' });
  await tab(page, '我的').waitFor();

  expect(app.errors).toEqual([]);
  await app.close();
});
