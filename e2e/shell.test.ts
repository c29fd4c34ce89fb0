import type { Page } from 'playwright-core';
import { openApp } from './harness/openApp';

const linkTo = (url: string, route: string) => `${url}/?route=${encodeURIComponent(`#/${route}`)}`;

const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true }).first();

async function passIntro(page: Page) {
  await page.getByRole('tab', { name: '第4页' }).click();
  await page.waitForTimeout(800);
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await page.mouse.click(width / 2, height * 0.86);
  await tab(page, '竞赛大厅').waitFor();
}

test('the intro comes once; links lead to screens that can be left in every way', async () => {
  const app = await openApp();
  const { page, url } = app;
  await passIntro(page);
  await app.shoot('shell-tabs');

  // The second start goes straight on, here to what a link asks for.
  await page.goto(linkTo(url, 'setting/howtoplay/aboutcoin'));
  const title = page.getByText('关于金币').filter({ visible: true }).first();
  await title.waitFor();
  await app.shoot('shell-link');
  await page.getByRole('button', { name: '返回' }).filter({ visible: true }).first().click();
  await tab(page, '我的').waitFor();

  // The browser's own way back and forward.
  await page.goto(linkTo(url, 'setting/howtoplay/aboutcoin'));
  await title.waitFor();
  await page.goBack();
  await tab(page, '我的').waitFor();
  await page.goForward();
  await title.waitFor();

  expect(app.errors).toEqual([]);
  await app.close();
});

test('a web page opens under a bar, and nothing but a web page', async () => {
  const app = await openApp({ viewport: { width: 414, height: 896 } });
  const { page, url } = app;
  await passIntro(page);
  const show = (source: string) =>
    page.goto(linkTo(url, `community/webviewcontainer?title=News&source=${source}`));

  await show(`${app.sandbox.url}/`);
  await page.locator('iframe').waitFor();
  await app.shoot('shell-web-page');
  await show('javascript:alert(1)');
  await page.getByText('加载失败了...').waitFor();
  expect(await page.locator('iframe').count()).toBe(0);
  await page.getByRole('button', { name: '返回' }).filter({ visible: true }).first().click();
  await tab(page, '社区').waitFor();

  expect(app.errors).toEqual([]);
  await app.close();
});
