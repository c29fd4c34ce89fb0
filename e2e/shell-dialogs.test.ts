/*
 * Walks through what the app lays over its tabs: the start-up ad, the sign-in dialog and the daily
 * reward with its share sheet. Each is opened, left in one or more ways, and the tabs underneath
 * are then awaited or clicked. The ad tests go through `startWithAd`, which configures an ad, lets
 * one run store it and restarts; later restarts show the same ad again.
 */
import { atRest } from './harness/atRest';
import type { OpenedApp } from './harness/openApp';
import { installApp, startApp } from './harness/startApp';
import { button, label, launch, restart, tab, words } from './harness/steps';
import { untilStored } from './harness/waiting';

/** A start shows the ads that an earlier run has saved, so this starts the app twice. */
async function startWithAd(app: OpenedApp, ad: object) {
  // `ad` is spread last, so a test can replace the picture's URL as well as add fields.
  const ads = { startApp: [{ url: `${app.sandbox.url}/pictures/people/3.png`, ...ad }] };
  await app.control.changeConfig({ ads });
  await launch(app);
  // A restart before the record is stored would find no ad to show.
  await untilStored(app.page, 'startApp":[{');
  await restart(app.page);
}

test('the start-up ad ends by itself, by skipping, and when its page is left', async () => {
  const app = await installApp();
  const { page, sandbox } = app;
  const lobby = tab(page, '竞赛大厅');

  // Installed before the app starts, so that the countdown runs on the fake clock from its
  // beginning.
  await page.clock.install();
  await startWithAd(app, { countDown: 30, jumpWebUrl: `${sandbox.url}/web/home` });
  // Accepts 20 to 39 seconds, since some of the 30 may have passed: 跳过27s matches, 跳过9s doesn't.
  await button(page, /^跳过[23]\ds$/).waitFor();
  expect(await tab(page, '第4页').count()).toBe(0);
  await app.shoot('dialogs-splash');
  expect(await lobby.count()).toBe(0);
  // `runFor` fires the timers that fall due on the way, so a countdown ticks through its seconds
  // instead of jumping.
  await page.clock.runFor(30_000);
  await lobby.waitFor();

  await restart(page);
  await button(page, /跳过/).click();
  await lobby.waitFor();

  await restart(page);
  await button(page, 'GO').click();
  await page.locator('iframe').waitFor();
  // 35 seconds exceed the whole countdown of 30, so a countdown that went on would have opened the
  // lobby by now.
  await page.clock.runFor(35_000); // The countdown is paused while the page is open.
  await atRest(page);
  expect(await lobby.count()).toBe(0);
  await button(page, '返回').click();
  await lobby.waitFor();

  await restart(page);
  await button(page, 'GO').click();
  await page.locator('iframe').waitFor();
  await app.pressBack();
  await lobby.waitFor();
  await app.close();
});

test('the history brings back neither the start-up ad nor a closed dialog', async () => {
  const app = await installApp();
  const { page } = app;
  // This test runs on the real clock; a minute keeps the ad from ending before GO is clicked.
  await startWithAd(app, { countDown: 60, jumpWebUrl: `${app.sandbox.url}/` });
  await button(page, 'GO').click();
  await button(page, '返回').click();
  await tab(page, '我的').waitFor();
  // The app steps back from the page's entry to the ad's, which the tabs replace.
  await page.waitForFunction('navigation.canGoForward');
  await page.goForward();
  // A click fails while something covers its target, so this also shows that the ad hasn't come
  // back.
  await tab(page, '我的').click();

  const dialog = label(page, 'acc-btn-login-with-password');
  await label(page, 'acc-btn-login').click();
  await dialog.waitFor();
  await app.pressBack();
  await dialog.waitFor({ state: 'detached' });
  // A trial click makes the same checks as a real one but doesn't press, so it only proves that
  // nothing covers the tab.
  await tab(page, '我的').click({ trial: true });
  await page.goForward();
  await tab(page, '竞赛大厅').click();
  await app.close();
});

test('a first sign-in of the day brings a reward, which is shared with friends', async () => {
  // Makes the later attempt to share on 微博 end with the message that the app isn't installed.
  const app = await startApp({ settings: { MISSING_APPS: 'weibo' } });
  const { page } = app;
  await app.control.clearStubs(); // This journey wants the daily reward.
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

  // The rules open over the reward: after the return its close button has to be there still.
  await button(page, /查看活动规则/).click();
  await words(page, '特别声明').waitFor();
  await button(page, '返回').click();
  await button(page, '关闭').click();
  await words(page, '每日登录奖励').waitFor({ state: 'detached' });
  await tab(page, '我的').waitFor();
  await app.close();
});
