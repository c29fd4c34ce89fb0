import type { Page } from 'playwright-core';
import { DEMO_PASSWORD, people } from '../../sandbox/world/seeds';
import { atRest } from './atRest';
import type { OpenedApp } from './openApp';
import { untilStored } from './waiting';

// All tabs and covered screens stay mounted, so these locators match only visible elements.

export const button = (page: Page, name: string | RegExp, exact = false) =>
  page.getByRole('button', { name, exact }).filter({ visible: true }).first();

export const label = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).first();

export const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true }).first();

export const selectedTab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true, selected: true }).filter({ visible: true }).first();

export const words = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();

export const choice = (page: Page, name: string | RegExp, exact = false) =>
  page.getByRole('radio', { name, exact }).filter({ visible: true }).first();

export const choices = (page: Page) => page.getByRole('radio').filter({ visible: true });

export const rows = (page: Page, hasText?: string | RegExp) =>
  page.getByRole('listitem').filter({ hasText, visible: true });

export const listEnd = (page: Page) => words(page, '没有更多了');

type Phone = Pick<OpenedApp, 'page' | 'url'>;

/**
 * When a screen closes, the app steps back in the browser's history a moment later. If a new page
 * is loading by then, that step replaces it with the previous address, and the link is lost.
 */
const stopHistorySteps = (page: Page) => page.evaluate('void (history.go = () => {})');

async function load(page: Page, address: string) {
  await stopHistorySteps(page);
  await page.goto(address);
}

/** Starts the app as its icon does, and waits for the lobby. */
export async function launch({ page, url }: Phone) {
  await load(page, url);
  await tab(page, '竞赛大厅').waitFor();
}

/** Starts the app as a link in another app does, with a route such as "lobby/contestinfo?id=5". */
export const openLink = ({ page, url }: Phone, route: string) =>
  load(page, `${url}/?route=${encodeURIComponent(`#/${route}`)}`);

/** Reloads the page. After `openLink` the app then follows that link again. */
export async function restart(page: Page) {
  await stopHistorySteps(page);
  await page.reload();
}

/** Leaves the app for a file of the same origin, where its storage can still be reached. */
export const quit = ({ page, url }: Phone) => load(page, `${url}/metadata.json`);

const setVisibility = (page: Page, visibilityState: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibilityState);

/** Sends the app to the background and brings it back, at once or after this time. */
export async function comeBack(page: Page, msAway = 0) {
  await setVisibility(page, 'hidden');
  if (msAway) await page.clock.setSystemTime(Date.now() + msAway);
  await setVisibility(page, 'visible');
}

export async function passIntro(page: Page) {
  await page.getByRole('tab', { name: '第4页' }).click();
  await button(page, '立即开始').click();
  await tab(page, '竞赛大厅').waitFor();
}

/** Opens a league's contests from the lobby, which first scrolls the expanded section to its top. */
export async function openLeague(page: Page, group: string, league: string) {
  await button(page, group, true).click();
  await button(page, league, true).waitFor();
  await atRest(page);
  await button(page, league, true).click();
}

/** Makes the daily check-in return no reward, so that no dialog opens after signing in. */
export const withoutDailyReward = ({ control }: Pick<OpenedApp, 'control'>) =>
  control.stub({ path: '/auth/api/users/signin', status: 200, body: '{}' });

/** Signs in with a password, in the dialog that is open or about to open. */
export async function answerSignIn(page: Page, phone: string = people.demo) {
  const withPassword = label(page, 'acc-btn-login-with-password');
  await withPassword.click();
  await label(page, 'acc-txtinput-phonenumber-2').fill(phone);
  await label(page, 'acc-txtinput-login-password').fill(DEMO_PASSWORD);
  await label(page, 'acc-btn-login-password').click();
  await withPassword.waitFor({ state: 'detached' });
  await untilStored(page, 'zembrix-secure:authToken');
}

/** Requests and submits a verification code in the open sign-in dialog. */
export async function submitCode(page: Page, phone: string, code = '123456') {
  await label(page, 'acc-txtinput-phonenumber-1').fill(phone);
  await label(page, 'acc-btn-vcode').click();
  await label(page, 'acc-txtinput-vcode').fill(code);
  await label(page, 'acc-btn-login-submit').click();
}

export async function signIn(page: Page, phone?: string) {
  await tab(page, '我的').click();
  await label(page, 'acc-btn-login').click();
  await answerSignIn(page, phone);
}

export async function signOut(page: Page) {
  await tab(page, '我的').click();
  await button(page, '设置', true).click();
  await label(page, 'acc-btn-quit').click();
  await button(page, '确定').click();
  await label(page, 'acc-btn-login').waitFor();
}
