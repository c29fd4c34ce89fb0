/*
 * Gives the page the safe-area insets of a phone with bars at both ends and follows a user from
 * the intro to a paid entry, measuring controls on the way. `edgesOf` supplies the positions,
 * `expectBetweenBars` compares them with the insets, and `expectReachable` scrolls first, for
 * targets further down the page.
 */
import type { Locator, Page } from 'playwright-core';
import { confirm, fillAtRandom, openContestList } from './harness/lineups';
import { prepareApp } from './harness/openApp';
import { button, label, passIntro, signIn, tab, withoutDailyReward, words } from './harness/steps';
import { TIMEOUT_MS } from './harness/waiting';

// An Android phone with a camera cut-out and the three-button bar.
const viewport = { width: 412, height: 915 };
const insets = { top: 48, bottom: 48 };
/**
 * 915 - 48 = 867: a control may end at this line but not below it.
 */
const BOTTOM_BAR_TOP = viewport.height - insets.bottom;

async function openWithInsets() {
  const app = await prepareApp({ viewport });
  // The override works through Chromium's DevTools protocol and has to be sent before the page
  // loads.
  const devTools = await app.context.newCDPSession(app.page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets });
  // The app reads the insets once, at start.
  await app.page.goto(app.url);
  await withoutDailyReward(app);
  return app;
}

async function edgesOf(target: Locator) {
  // The box is relative to the viewport, so it can be compared with the bars however far the page
  // is scrolled. Rounding forgives fractions: a bottom edge at 867.4 counts as 867.
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} is not visible`);
  return { top: Math.round(box.y), bottom: Math.round(box.y + box.height) };
}

async function expectBetweenBars(target: Locator, limit = BOTTOM_BAR_TOP) {
  const { top, bottom } = await edgesOf(target);
  expect(top).toBeGreaterThanOrEqual(insets.top);
  expect(bottom).toBeLessThanOrEqual(limit);
}

/** Scrolls until the target is above the limit, and fails if the page ends before that. */
async function expectReachable(page: Page, target: Locator, limit: number) {
  // The wheel scrolls what lies under the pointer, so the pointer goes to the middle of the width
  // and 70% down, over the content.
  await page.mouse.move(viewport.width / 2, viewport.height * 0.7);
  const deadline = Date.now() + TIMEOUT_MS;
  while (Date.now() < deadline) {
    // Visibility is asked first because `edgesOf` throws for a target without a box.
    if ((await target.isVisible()) && (await edgesOf(target)).bottom <= limit) break;
    await page.mouse.wheel(0, 600);
  }
  // Runs after the deadline as well, and then fails the test. It also catches a target that has
  // been scrolled under the top bar.
  await expectBetweenBars(target, limit);
}

test("from the intro to a paid entry nothing lies under the system's bars", async () => {
  const app = await openWithInsets();
  const { page } = app;
  await expectBetweenBars(tab(page, '第4页'));
  await passIntro(page);

  const lobbyTab = tab(page, '竞赛大厅');
  await expectBetweenBars(lobbyTab);
  // The lobby has its own tab bar, so its content has to clear the top of that bar, not just the
  // system's.
  await expectReachable(page, words(page, '创建自由竞赛'), (await edgesOf(lobbyTab)).top);
  await signIn(page);

  await openContestList(app);
  await expectBetweenBars(button(page, '返回'));
  await words(page, '巅峰锦标赛').click();
  await button(page, '创建阵容').waitFor();
  for (const name of ['返回', '分享', '帮助', '创建阵容']) {
    await expectBetweenBars(button(page, name));
  }
  expect((await button(page, '分享').boundingBox())?.width).toBeGreaterThanOrEqual(44);

  await button(page, '创建阵容').click();
  await expectBetweenBars(button(page, '随机生成'));
  await fillAtRandom(page);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await expectBetweenBars(label(page, '分享'));
  await expectBetweenBars(button(page, '返回大厅'));
  await app.shoot('system-bars-success');

  await openContestList(app);
  await expectReachable(page, words(page, '没有更多'), BOTTOM_BAR_TOP);
  await app.close();
});
