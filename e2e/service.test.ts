/*
 * Disturbs the tokens, the storage, the responses or the connection, and checks what the user then
 * sees. Each test brings the app into a known state, changes something through `control`,
 * `rewrite` or the network helpers, and then starts the app or comes back to it. Storage is
 * rewritten only after `quit`, so that the next start reads the changed records and no running app
 * writes over them.
 */
import type { Page } from 'playwright-core';
import { atRest } from './harness/atRest';
import { cutServices, holdRequest, withResponse } from './harness/network';
import { installApp, startOnMeTab } from './harness/startApp';
import { button, comeBack, launch, quit, tab, words } from './harness/steps';
import { untilStored } from './harness/waiting';

/** Rewrites every record in the page's storage. */
const rewrite = (page: Page, change: (key: string, text: string) => string) =>
  page.evaluate(`for (const key of Object.keys(localStorage))
    localStorage.setItem(key, (${change})(key, localStorage.getItem(key)))`);

test('an expired token is refreshed once for all requests, and corrupt records are ignored', async () => {
  const app = await startOnMeTab();
  const { page, control } = app;
  await words(page, '小赞').waitFor();

  await quit(app);
  await control.expireTokens('user');
  await control.expireTokens('service');
  // Marks the end of the log, so that the slice below leaves out the requests of the first run.
  const before = (await control.requests()).length;
  await launch(app);
  await tab(page, '我的').click();
  await words(page, '小赞').waitFor();
  const requests = (await control.requests()).slice(before);
  const refused = requests.filter(({ status, path }) => status === 401 && !path.includes('games'));
  // `JSON.stringify` returns undefined for a request without a body, hence the `?.`.
  const refreshes = requests.filter(({ body }) => JSON.stringify(body)?.includes('refresh_token'));
  // With a single refused request, one refresh would not show that several requests share it.
  expect(refused.length).toBeGreaterThan(1);
  expect(refreshes).toHaveLength(1);

  await quit(app);
  // The callback is sent to the page as source text, so it can use its parameters but nothing from
  // this file's scope. Refresh tokens and flags stay as they are; what doesn't have the prefix
  // becomes JSON that breaks off after `"value":` and can't be parsed.
  await rewrite(page, (key, text) => {
    if (key.includes('refreshToken') || key.includes('Flag')) return text;
    return key.startsWith('zembrix-secure:') ? '%%%' : '{"value":';
  });
  // Without a connection the session can't be renewed, but nobody has to sign in again for that.
  const reconnect = await cutServices(app);
  await launch(app);
  await tab(page, '我的').click();
  await words(page, '游客').waitFor();
  await reconnect();
  await tab(page, '竞赛大厅').click();
  await tab(page, '我的').click();
  await words(page, '小赞').waitFor();
  await app.close();
});

test("a captive portal's page and a time-out show errors, not the empty state", async () => {
  const app = await startOnMeTab();
  const { page, control } = app;

  const entries = '/fantasy/api/v2/userContests/search';
  // The status is 200, so only the body tells that this isn't the service's answer.
  await control.stub({ path: entries, status: 200, body: '<html>Log in to our network</html>' });
  await tab(page, '我的赛事').click();
  await words(page, /^请求失败，请重试$/).waitFor();
  expect(await words(page, '暂无未开始的比赛').count()).toBe(0);
  await app.shoot('service-foreign-page');

  // A failed read doesn't replace a toast that still shows.
  await page.getByRole('alert').first().waitFor({ state: 'hidden' });
  await control.clearStubs();
  // The order matters: the hold and the fake clock have to be there before `comeBack` sends the
  // request, and the clock may jump only once the request is under way, or the time-out would not
  // have begun.
  const held = await holdRequest(page, '/v1/clients/metadata*');
  await page.clock.install();
  await comeBack(page);
  await held.sent;
  await page.clock.fastForward(30_000);
  await words(page, '请求服务器超时').waitFor();
  await app.close();
});

test('cached files are revalidated by ETag, and notices come one at a time', async () => {
  const app = await installApp();
  const { page, control } = app;
  const release = { version: '9.0.0', updateDesc: '新版上线' };
  await control.changeConfig({
    alerts: [{ id: 'a', text: '今晚23点维护', maxSnoozeCount: 1 }],
    platforms: { IOS: release, ANDROID: release },
  });

  /** Restarts with an outdated cache, and returns the status of the configuration's response. */
  const revalidate = async () => {
    await quit(app);
    // An entry time such as 1700000000000 becomes 1, which makes the entry look long outdated
    // while the rest of the record stays usable.
    await rewrite(page, (_, text) => text.replace(/"cacheEntryTime":\d+/, '"cacheEntryTime":1'));
    return (await withResponse(page, /base\.json/, () => page.goto(app.url))).status();
  };
  await launch(app);
  await untilStored(page, '今晚23点维护');
  // A 304 carries no body, so the notice awaited next has to come from the cached copy.
  expect(await revalidate()).toBe(304);

  await words(page, '今晚23点维护').waitFor();
  await button(page, '知道了').click();
  await words(page, '今晚23点维护').waitFor({ state: 'detached' });
  await comeBack(page);
  await words(page, '新版上线').waitFor();
  await app.shoot('service-update');
  await button(page, '暂不更新').click();
  await words(page, '新版上线').waitFor({ state: 'detached' });
  // Waits for the response and for the page to settle, because a count taken at once would be 0
  // even if the notice were about to return.
  await withResponse(page, /clients\/metadata/, () => comeBack(page));
  await atRest(page);
  expect(await words(page, '新版上线').count()).toBe(0);
  await app.close();
});
