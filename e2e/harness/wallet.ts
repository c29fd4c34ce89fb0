import type { Page } from 'playwright-core';
import { PointEventType } from '@/foundation/codes/commerce';
import { withResponse } from './network';
import type { OpenedApp } from './openApp';
import { button, choice, tab, words } from './steps';
import { readLedger, readUser } from './users';

export async function openFromMeTab(page: Page, name: string | RegExp) {
  await tab(page, '我的').click();
  await button(page, name).click();
}

export async function openRecharge(page: Page) {
  await openFromMeTab(page, /充值/);
  await choice(page, /^60点券/).waitFor();
}

/** Presses the pay button, then this button in the stand-in for the wallet or Apple's store. */
export async function payAndAnswer(page: Page, answer: string) {
  await button(page, '去充值').click();
  await button(page, answer, true).click();
}

/** Pays in the recharge modal, and waits until it has closed and the app has the new balance. */
export async function payInModal(page: Page) {
  await withResponse(page, /signedin\/users/, () => payAndAnswer(page, '支付'));
  await button(page, '去充值').waitFor({ state: 'hidden' });
}

export const balanceShown = (page: Page, tickets: number) =>
  words(page, new RegExp(`^我的点券${tickets.toLocaleString('en')}$`)).waitFor();

/** The tickets that the services hold for a user, and each recharge in their ledger. */
export const readTickets = async (app: OpenedApp, phone: string) => ({
  tickets: (await readUser(app, phone)).currentPoint,
  recharges: await readLedger(app, phone, [PointEventType.PointTopup]),
});
