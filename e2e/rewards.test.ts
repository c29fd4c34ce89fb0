/*
 * Rewrites the estimated points in the service's contest responses to a six-digit number and
 * checks, on a screen 320 pixels wide, that the label still fits on one line, first in the list of
 * running contests and then in a contest's ranking. The route has to be set before the first tab
 * is opened, since a response that has already arrived isn't changed.
 */
import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { startApp } from './harness/startApp';
import { button, tab, words } from './harness/steps';

/**
 * `all()` doesn't wait, and an empty list would pass the loop unchecked, so the text has to be
 * there first.
 */
async function expectOnOneLine(page: Page, text: string) {
  await words(page, text).waitFor();
  await atRest(page);
  const found = await page.getByText(text).filter({ visible: true }).all();
  const boxes = await Promise.all(found.map(one => one.boundingBox()));
  // A box that is null gives undefined, which fails the comparison too.
  for (const box of boxes) expect(box?.height).toBeLessThan(24);
}

test('on a narrow phone a large reward leaves its label whole', async () => {
  const app = await startApp({ user: people.demo, viewport: { width: 320, height: 568 } });
  const { page } = app;
  await page.route(/\/userContests\//, async route => {
    const response = await route.fetch();
    const body = await response.text();
    await route.fulfill({
      response,
      body: body.replace(/"estimatedPoint":[\d.]+/g, '"estimatedPoint":123456.5'),
    });
  });
  await tab(page, '我的赛事').click();
  await tab(page, '进行中').click();
  await words(page, '123456.5').waitFor();
  await expectOnOneLine(page, '预计奖励');
  await app.shoot('rewards-live-320');
  await button(page, '五五开入门赛').click();
  await tab(page, '排行榜').click();
  await expectOnOneLine(page, '预计奖励');
  await app.shoot('rewards-ranking-320');
  await app.close();
});
