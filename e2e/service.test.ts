import type { Page } from 'playwright-core';
import { controlOf } from '../sandbox/controlClient';
import { type OpenedApp, openApp } from './harness/openApp';
import {
  button,
  comeBack,
  passIntro,
  signIn,
  tab,
  withoutDailyReward,
  words,
} from './harness/steps';

async function open() {
  const app = await openApp();
  await passIntro(app.page);
  return { ...app, control: controlOf(app.sandbox.url) };
}

async function end(app: OpenedApp) {
  await app.close();
}

/** Changes what the phone has kept. */
const rewrite = (page: Page, change: (key: string, text: string) => string) =>
  page.evaluate(`for (const key of Object.keys(localStorage))
    localStorage.setItem(key, (${change})(key, localStorage.getItem(key)))`);

test('an expired session is renewed once for all who wait, and broken records stop nothing', async () => {
  const app = await open();
  const { page, control } = app;
  await withoutDailyReward(app);
  await signIn(page);
  await words(page, '小赞').waitFor();

  await control.expireTokens('user');
  await control.expireTokens('service');
  const before = (await control.requests()).length;
  await page.reload();
  await tab(page, '我的').click();
  await words(page, '小赞').waitFor();
  const asked = (await control.requests()).slice(before);
  const refused = asked.filter(({ status, path }) => status === 401 && !path.includes('games'));
  const refreshes = asked.filter(({ body }) => JSON.stringify(body)?.includes('refresh_token'));
  expect(refused.length).toBeGreaterThan(1);
  expect(refreshes).toHaveLength(1);

  await rewrite(page, (key, text) => {
    if (key.includes('refreshToken') || key.includes('Flag')) return text;
    return key.startsWith('zembrix-secure:') ? '%%%' : '{"value":';
  });
  // Without a connection the session can't be renewed, but nobody has to sign in again for that.
  const services = `${app.sandbox.url}/**`;
  await page.route(services, request => request.abort());
  await page.reload();
  await tab(page, '我的').click();
  await words(page, '游客').waitFor();
  await page.unroute(services);
  await tab(page, '竞赛大厅').click();
  await tab(page, '我的').click();
  await words(page, '小赞').waitFor();
  await end(app);
});

test('late answers and foreign pages are told, and nothing is called empty for them', async () => {
  const app = await open();
  const { page, control } = app;
  await withoutDailyReward(app);
  await signIn(page);

  const entries = '/fantasy/api/v2/userContests/search';
  await control.stub({ path: entries, status: 200, body: '<html>Log in to our network</html>' });
  await tab(page, '我的赛事').click();
  await words(page, /^请求失败，请重试$/).waitFor();
  expect(await words(page, '暂无未开始的比赛').count()).toBe(0);
  await app.shoot('service-foreign-page');

  await control.clearStubs();
  await control.stub({ path: '/fantasy/api/v1/clients/metadata', delay: 5_000 });
  await page.clock.install();
  await comeBack(page);
  await page.waitForTimeout(500);
  await page.clock.fastForward(30_000);
  await words(page, '请求服务器超时').waitFor();
  await end(app);
});

test('files are kept by their tags, and notices come one at a time', async () => {
  const app = await open();
  const { page, control } = app;
  const release = { version: '9.0.0', updateDesc: '新版上线' };
  await control.changeConfig({
    alerts: [{ id: 'a', text: '今晚23点维护', maxSnoozeCount: 1 }],
    platforms: { IOS: release, ANDROID: release },
  });

  /** The start finds an old copy and asks whether it still holds. */
  const restart = async () => {
    await rewrite(page, (_, text) => text.replace(/"cacheEntryTime":\d+/, '"cacheEntryTime":1'));
    const answer = page.waitForResponse(/base\.json/);
    await page.reload();
    return (await answer).status();
  };
  await restart();
  await tab(page, '竞赛大厅').waitFor();
  expect(await restart()).toBe(304);

  await words(page, '今晚23点维护').waitFor();
  await button(page, '知道了').click();
  await words(page, '今晚23点维护').waitFor({ state: 'detached' });
  await comeBack(page);
  await words(page, '新版上线').waitFor();
  await app.shoot('service-update');
  await button(page, '暂不更新').click();
  await words(page, '新版上线').waitFor({ state: 'detached' });
  await comeBack(page);
  await page.waitForTimeout(1_000);
  expect(await words(page, '新版上线').count()).toBe(0);
  await end(app);
});
