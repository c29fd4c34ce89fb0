/*
 * Starts the app in unusual ways, by links, with blocked storage and with a web page to show, and
 * checks that the user reaches a screen and can leave it again. Where the intro is part of the
 * test, `passIntro` has to run before the tabs can be used.
 */
import { openApp, prepareApp } from './harness/openApp';
import { installApp } from './harness/startApp';
import { button, label, openLink, passIntro, tab, words } from './harness/steps';

test('the intro comes once; links lead to screens that can be left in every way', async () => {
  const app = await openApp();
  const { page } = app;
  await passIntro(page);
  await app.shoot('shell-tabs');

  // The second start skips the intro and follows the link.
  const title = words(page, '服务条款');
  await openLink(app, 'setting/userprotocol');
  await title.waitFor();
  await app.shoot('shell-link');
  await button(page, '返回').click();
  await tab(page, '我的').waitFor();

  // The browser's Back and Forward.
  await openLink(app, 'setting/userprotocol');
  await title.waitFor();
  await app.pressBack();
  await tab(page, '我的').waitFor();
  await page.goForward();
  await title.waitFor();
  await app.close();
});

test('the app starts where the browser blocks its storage', async () => {
  const app = await prepareApp();
  const { page } = app;
  // An init script runs before the page's own scripts, so it has to be added before `goto`. The
  // getter throws on the mere mention of `localStorage`, not only on reading a record.
  await page.addInitScript(() => {
    const get = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get, configurable: true });
  });
  await page.goto(app.url);
  await passIntro(page);
  await tab(page, '我的').click();
  await label(page, 'acc-btn-login').waitFor();
  await app.close();
});

test('the web view opens a web page under a bar, and refuses a script URL', async () => {
  const app = await installApp({ viewport: { width: 414, height: 896 } });
  const { page } = app;
  const show = (source: string) =>
    openLink(app, `community/webviewcontainer?title=News&source=${source}`);

  await show(`${app.sandbox.url}/`);
  await page.locator('iframe').waitFor();
  await app.shoot('shell-web-page');
  await show('javascript:alert(1)');
  await words(page, '加载失败了...').waitFor();
  // Counted after the error message has appeared; earlier, a missing frame would prove nothing.
  expect(await page.locator('iframe').count()).toBe(0);
  await button(page, '返回').click();
  await tab(page, '社区').waitFor();
  await app.close();
});
