import type { Page } from 'playwright-core';
import { atRest } from './atRest';
import type { OpenedApp } from './openApp';
import { button, choice, openLink, words } from './steps';

export async function openFriends(app: Pick<OpenedApp, 'page' | 'url'>) {
  await openLink(app, 'community/friends');
  await words(app.page, '发现通讯录好友').waitFor();
}

export async function search(page: Page, text: string) {
  const field = page.getByPlaceholder('搜索用户名/昵称');
  await field.fill(text);
  await field.press('Enter');
}

/** Goes from the first step of creating a contest to its prize options, choosing an NBA slate. */
export async function chooseSlate(page: Page) {
  await button(page, '下一步').click();
  await atRest(page);
  await choice(page, /NBA/).click();
  await choice(page, /场比赛/).click();
  await atRest(page);
}
