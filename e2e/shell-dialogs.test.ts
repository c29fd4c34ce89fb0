import { controlOf } from '../sandbox/controlClient';
import { type OpenedApp, openApp } from './harness/openApp';
import { button, label, passIntro, tab, words } from './harness/steps';

/** The ads of a start are those that an earlier run has kept. */
async function startWithAd({ page, sandbox }: OpenedApp, ad: object) {
  const startApp = [{ url: `${sandbox.url}/pictures/people/3.png`, ...ad }];
  await controlOf(sandbox.url).changeConfig({ ads: { startApp } });
  await passIntro(page);
  await page.waitForFunction('Object.values(localStorage).join().includes("startApp\\":[{")');
  await page.reload();
}

test('the start-up ad ends by itself, by skipping, and when its page is left', async () => {
  const app = await openApp();
  const { page, sandbox } = app;
  const lobby = tab(page, '竞赛大厅');

  await startWithAd(app, { countDown: 3, jumpWebUrl: `${sandbox.url}/web/home` });
  await button(page, '跳过03s').waitFor();
  expect(await tab(page, '第4页').count()).toBe(0);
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
  await app.close();
});

test('the history brings back neither the start-up ad nor a closed dialog', async () => {
  const app = await openApp();
  const { page } = app;
  await startWithAd(app, { countDown: 60, jumpWebUrl: `${app.sandbox.url}/` });
  await button(page, 'GO').click();
  await button(page, '返回').click();
  await tab(page, '我的').waitFor();
  await page.waitForFunction('!navigation.canGoBack');
  await page.goForward();
  await tab(page, '我的').click();

  const dialog = label(page, 'acc-btn-login-with-password');
  await label(page, 'acc-btn-login').click();
  await dialog.waitFor();
  await page.goBack();
  await dialog.waitFor({ state: 'detached' });
  await tab(page, '我的').click({ trial: true });
  await page.goForward();
  await tab(page, '竞赛大厅').click();
  await app.close();
});

test('a first sign-in of the day brings a reward, which is shared with friends', async () => {
  const app = await openApp({ settings: { MISSING_APPS: 'weibo' } });
  const { page } = app;
  await passIntro(page);
  await tab(page, '我的').click();
  await label(page, 'acc-btn-login').click();
  await button(page, '微信登录').click();
  await button(page, '授权：已注册的账号').click();
  await words(page, '每日登录奖励').waitFor();
  await app.shoot('dialogs-reward');

  const openSheet = () => button(page, '邀请好友').click();
  await openSheet();
  await button(page, '朋友圈').waitFor();
  await app.shoot('dialogs-share');
  await button(page, '朋友圈').click();
  await words(page, '微信 · shareToTimeline').waitFor();
  await words(page, /inviteCode=/).waitFor();
  await button(page, '分享').click();

  await openSheet();
  await button(page, '微博').click();
  await words(page, '没有安装微博').waitFor();

  await button(page, /查看活动规则/).click();
  await words(page, '特别声明').waitFor();
  await button(page, '返回').click();
  await button(page, '关闭').click();
  await words(page, '每日登录奖励').waitFor({ state: 'detached' });
  await tab(page, '我的').waitFor();
  await app.close();
});
