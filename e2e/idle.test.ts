import type { Page } from 'playwright-core';
import { openApp } from './harness/openApp';
import { button, passIntro, signIn, tab, withoutDailyReward } from './harness/steps';

const untilNothingIsAnimated = (page: Page) =>
  page.waitForFunction(() => document.getAnimations().length === 0);

test('no unseen spinner turns behind the idle lobby or "我的"', async () => {
  const app = await openApp();
  const { page } = app;
  await passIntro(page);
  await withoutDailyReward(app);
  await signIn(page);
  await tab(page, '竞赛大厅').click();
  await button(page, /未开始/).waitFor();
  await untilNothingIsAnimated(page);

  await tab(page, '我的').click();
  await untilNothingIsAnimated(page);
  await app.close();
});
