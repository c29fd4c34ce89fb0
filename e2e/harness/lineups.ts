import type { Page } from 'playwright-core';
import { PointEventType } from '@/foundation/codes/commerce';
import type { ContestDto } from '@/foundation/records';
import { people } from '../../sandbox/world/seeds';
import { playerOf } from './entries';
import type { OpenedApp } from './openApp';
import { button, openLink, words } from './steps';
import { readBalance, readLedger } from './users';

export const ENTRIES = '/fantasy/api/v0/userContests';

export const findContest = async ({ sandbox }: OpenedApp, name: string, sportsId?: number) =>
  (await playerOf(sandbox.url)).find(name, sportsId);

export async function openContestList(app: OpenedApp, sportsId = 1) {
  await openLink(app, `lobby/contestlist?sportsId=${sportsId}`);
  await words(app.page, '巅峰锦标赛').waitFor();
}

export async function openContest(app: OpenedApp, { id, sportsId }: ContestDto) {
  await openLink(app, `lobby/contestinfo?id=${id}&sportsId=${sportsId}`);
  await button(app.page, '创建阵容').waitFor();
}

export async function openBuilder(app: OpenedApp, contest: ContestDto) {
  await openContest(app, contest);
  await button(app.page, '创建阵容').click();
  await words(app.page, '清除全部').waitFor();
}

export async function fillAtRandom(page: Page) {
  await button(page, '随机生成').click();
  await page.getByRole('button', { name: /^替换/ }).first().waitFor();
}

export async function confirmCost(page: Page) {
  await words(page, '入场费').waitFor();
  await button(page, '确认', true).click();
}

export async function confirm(page: Page) {
  await button(page, '确认创建').click();
  await confirmCost(page);
}

const contestFees = [PointEventType.EnterContest, PointEventType.EnterContestPromotionPoint];

/** A user's balance, fees and entries, and the contest's participants, as the services have them. */
export async function readBooks(app: OpenedApp, contest: ContestDto, phone: string = people.demo) {
  const player = await playerOf(app.sandbox.url, phone);
  const ledger = await readLedger(app, phone, contestFees);
  const { userEntryCount = 0, curParticipant = 0 } = await player.call<ContestDto>(
    'GET',
    `/v0/contests/${contest.id}`,
  );
  return {
    balance: await readBalance(app, phone),
    paid: ledger.reduce((sum, amount) => sum + Math.abs(amount), 0),
    entries: userEntryCount,
    places: curParticipant,
  };
}

type Books = Awaited<ReturnType<typeof readBooks>>;

/** Balance, ledger, entries and participants all show this number of new entries. */
export function expectEntered(before: Books, after: Books, times: number, fee: number) {
  expect({ paid: after.paid - before.paid, balance: before.balance - after.balance }).toEqual({
    paid: times * fee,
    balance: times * fee,
  });
  expect(after.entries - before.entries).toBe(times);
  // The sandbox's other players keep joining, so one more may have come meanwhile.
  expect([times, times + 1]).toContain(after.places - before.places);
}
