import type { Page } from 'playwright-core';
import type { OpenedApp } from './openApp';
import { button, openLink, settle, words } from './steps';

/** Presses a button that opens a screen, and waits until that one lets the next open. */
export async function goOn(page: Page, name: string | RegExp, exact = false) {
  await button(page, name, exact).click();
  await settle(page);
}

export const choice = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name, exact: true }).filter({ visible: true }).first();

export async function openFriends(app: Pick<OpenedApp, 'page' | 'url'>) {
  await openLink(app, 'community/friends');
  await words(app.page, '发现通讯录好友').waitFor();
  await settle(app.page);
}

export async function search(page: Page, text: string) {
  const field = page.getByPlaceholder('搜索用户名/昵称');
  await field.fill(text);
  await field.press('Enter');
  await settle(page);
}

/** From the first step of creating a contest to its prize options, with an NBA slate chosen. */
export async function chooseSlate(page: Page) {
  await goOn(page, '下一步');
  await choice(page, /NBA/).click();
  await choice(page, /场比赛/).click();
  await settle(page);
}
