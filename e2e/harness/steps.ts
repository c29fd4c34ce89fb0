import type { Page } from 'playwright-core';
import { controlOf } from '../../sandbox/controlClient';
import { DEMO_PASSWORD, people } from '../../sandbox/world/seeds';
import type { OpenedApp } from './openApp';

// All tabs and the screens beneath others stay mounted: only what is seen counts.

export const button = (page: Page, name: string | RegExp, exact = false) =>
  page.getByRole('button', { name, exact }).filter({ visible: true }).first();

export const label = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).first();

export const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true }).first();

export const words = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();

/**
 * A screen that has only just opened lets no other open, so that a hasty tap counts once; and the
 * lobby moves the section that was opened to its top.
 */
export const settle = (page: Page) => page.waitForTimeout(700);

/** The dots under the pictures turn them where nobody can swipe. */
export async function passIntro(page: Page) {
  await page.getByRole('tab', { name: '第4页' }).click();
  await button(page, '立即开始').click();
  await tab(page, '竞赛大厅').waitFor();
}

/** Starts the app as a link in another app does, here to a route such as "lobby/contestinfo?id=5". */
export const openLink = ({ page, url }: Pick<OpenedApp, 'page' | 'url'>, route: string) =>
  page.goto(`${url}/?route=${encodeURIComponent(`#/${route}`)}`);

/** The day's sign-in brings nothing then, and no dialog comes up after signing in. */
export const withoutDailyReward = ({ sandbox }: OpenedApp) =>
  controlOf(sandbox.url).stub({ path: '/auth/api/users/signin', status: 200, body: '{}' });

/** Fills in the sign-in dialog that is open or about to. */
export async function answerSignIn(page: Page, phone: string = people.demo) {
  const withPassword = label(page, 'acc-btn-login-with-password');
  await withPassword.click();
  await label(page, 'acc-txtinput-phonenumber-2').fill(phone);
  await label(page, 'acc-txtinput-login-password').fill(DEMO_PASSWORD);
  await label(page, 'acc-btn-login-password').click();
  await withPassword.waitFor({ state: 'detached' });
}

export async function signIn(page: Page, phone?: string) {
  await tab(page, '我的').click();
  await label(page, 'acc-btn-login').click();
  await answerSignIn(page, phone);
}

/** As a user who looks at another app and returns. */
export const comeBack = (page: Page) =>
  page.evaluate(() => {
    for (const visibilityState of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {
        configurable: true,
        value: visibilityState,
      });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
