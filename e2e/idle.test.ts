import type { Page } from 'playwright-core';
import { startApp } from './harness/startApp';
import { button, signIn, tab } from './harness/steps';

const untilNothingIsAnimated = (page: Page) =>
  page.waitForFunction(() => document.getAnimations().length === 0);

test('no hidden spinner keeps animating behind the idle lobby or "我的"', async () => {
  const app = await startApp();
  const { page } = app;
  await signIn(page);
  await tab(page, '竞赛大厅').click();
  await button(page, /未开始/).waitFor();
  await untilNothingIsAnimated(page);

  await tab(page, '我的').click();
  await untilNothingIsAnimated(page);
  await app.close();
});
