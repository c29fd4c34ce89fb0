import type { Page } from 'playwright-core';
import { PointEventType } from '@/foundation/codes/commerce';
import { controlOf } from '../../sandbox/controlClient';
import { people } from '../../sandbox/world/seeds';
import { type AppOptions, type OpenedApp, openApp } from './openApp';
import { button, passIntro, settle, signIn, tab, withoutDailyReward, words } from './steps';

export const choice = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true }).first();

export const row = (page: Page, text: string | RegExp) =>
  page.getByRole('listitem').filter({ hasText: text, visible: true });

export async function openMeTab(options: AppOptions & { config?: object } = {}, phone?: string) {
  const app = await openApp(options);
  const control = controlOf(app.sandbox.url);
  if (options.config) await control.changeConfig(options.config);
  await withoutDailyReward(app);
  await passIntro(app.page);
  await signIn(app.page, phone);
  return { ...app, control };
}

export async function openFromMeTab(page: Page, name: string | RegExp) {
  await tab(page, '我的').click();
  await settle(page);
  await button(page, name).click();
}

export async function openRecharge(page: Page) {
  await openFromMeTab(page, /充值/);
  await choice(page, /^60点券/).waitFor();
}

/** Presses the pay button, and gives this answer in the stand-in of the wallet or of Apple's store. */
export async function payAndAnswer(page: Page, answer: string) {
  await settle(page);
  await button(page, '去充值').click();
  await button(page, answer, true).click();
}

export const balanceShown = (page: Page, tickets: number) =>
  words(page, new RegExp(`^我的点券${tickets.toLocaleString('en')}$`)).waitFor();

/** The tickets that the services hold for a user, and each recharge in their ledger. */
export async function readTickets({ sandbox }: OpenedApp, phone: string = people.demo) {
  const { id_token } = await controlOf(sandbox.url).tokensOf(phone);
  const headers = { authorization: `Bearer ${id_token}` };
  const ask = async (path: string) =>
    (await fetch(`${sandbox.url}/auth/api${path}`, { headers })).json();
  const { currentPoint }: { currentPoint: number } = await ask('/signedin/users');
  const logs: { deltaPoint: number }[] = await ask(
    `/userPointLogs/search?pageNo=1&pageSize=99&types=${PointEventType.PointTopup}`,
  );
  return { tickets: currentPoint, recharges: logs.map(log => log.deltaPoint) };
}
