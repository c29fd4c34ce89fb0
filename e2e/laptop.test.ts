import type { Locator } from 'playwright-core';
import { atRest } from './harness/atRest';
import { fillAtRandom } from './harness/lineups';
import { drag } from './harness/mouse';
import { openApp } from './harness/openApp';
import {
  answerSignIn,
  button,
  openLeague,
  selectedTab,
  tab,
  withoutDailyReward,
  words,
} from './harness/steps';

const laptop = {
  viewport: { width: 1440, height: 900 },
  context: { hasTouch: false, deviceScaleFactor: 1 },
};
const frame = { x: 525, y: 50, width: 390, height: 800 };

/** Waits until the element is at rest at that distance from the window's left edge. */
async function restsAt(element: Locator, x: number) {
  await element
    .page()
    .waitForFunction(
      ({ node, left }) => Math.abs((node?.getBoundingClientRect().x ?? 0) - left) < 1,
      { node: await element.elementHandle(), left: x },
    );
}

test('a mouse alone leads from the intro to a paid entry, in a phone frame', async () => {
  const app = await openApp(laptop);
  const { page } = app;
  const phone = page.locator('body');
  await withoutDailyReward(app);
  await selectedTab(page, '第1页').waitFor();
  expect(await phone.boundingBox()).toEqual(frame);
  for (const next of [2, 3, 4]) {
    await drag(phone, { x: -120 });
    await selectedTab(page, `第${next}页`).waitFor();
  }
  await app.shoot('laptop-intro');
  await button(page, '立即开始').click();
  await tab(page, '竞赛大厅').waitFor();

  await button(page, '新手教程，带你上场').click();
  await button(page, '六人阵容，赢累积奖池').click();
  await openLeague(page, '篮球', 'NBA');
  await words(page, '新手福利').waitFor();
  await atRest(page);
  const card = button(page, /巅峰锦标赛/);
  // Dragging a card down refreshes the list and doesn't open the card.
  const refreshed = page.waitForRequest(/\/contests\b/i);
  await drag(card, { y: 140 });
  await refreshed;
  await app.shoot('laptop-list');
  expect(await button(page, '创建阵容').count()).toBe(0);

  const tag = words(page, '新手福利');
  const before = await tag.boundingBox();
  await drag(tag, { x: -60 });
  expect((await tag.boundingBox())?.x).toBeLessThan(before?.x ?? 0);

  await card.click();
  await button(page, '创建阵容').waitFor();
  await atRest(page);
  await drag(phone, { x: -260 });
  await selectedTab(page, '奖励设置').waitFor();
  await button(page, '创建阵容').click();
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await answerSignIn(page);
  await button(page, '确认', true).waitFor();
  await app.shoot('laptop-cost');

  await page.setViewportSize({ width: 900, height: 400 });
  await restsAt(phone, 353);
  expect(await phone.boundingBox()).toMatchObject({ y: 0, width: 195, height: 400 });
  await app.shoot('laptop-resized');
  await button(page, '确认', true).click();
  await words(page, '阵容创建成功!').waitFor();
  await app.close();
});
