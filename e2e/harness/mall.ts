import type { Page } from 'playwright-core';
import { controlOf } from '../../sandbox/controlClient';
import { people } from '../../sandbox/world/seeds';
import { type AppOptions, openApp } from './openApp';
import { button, passIntro, settle, signIn, withoutDailyReward, words } from './steps';

/** Presses a button on a screen that has only just opened. */
export async function press(page: Page, name: string | RegExp) {
  await button(page, name).waitFor();
  await settle(page);
  await button(page, name).click();
}

/** The demo account in the mall's home, with so many coins. */
export async function openMall(coins: number, options?: AppOptions) {
  const app = await openApp(options);
  const control = controlOf(app.sandbox.url);
  await withoutDailyReward(app);
  await control.setBalance(people.demo, { coins });
  await passIntro(app.page);
  await signIn(app.page);
  await press(app.page, '兑换商城');
  await words(app.page, '红包专区').waitFor();

  const sentOrders = async () =>
    (await control.requests()).filter(({ path }) => path.endsWith('/pointMallOrders'));
  return { ...app, control, sentOrders };
}
