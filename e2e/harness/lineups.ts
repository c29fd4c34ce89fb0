import type { Page } from 'playwright-core';
import { PointEventType } from '@/foundation/codes/commerce';
import type { ContestDto, PointLogDto, UserInfoDto } from '@/foundation/records';
import { controlOf } from '../../sandbox/controlClient';
import { people } from '../../sandbox/world/seeds';
import { playerOf } from './entries';
import { type OpenedApp, openApp } from './openApp';
import { button, openLink, passIntro, settle, signIn, withoutDailyReward, words } from './steps';

export const ENTRIES = '/fantasy/api/v0/userContests';

export async function openSignedIn(phone?: string) {
  const app = await openApp();
  await withoutDailyReward(app);
  await passIntro(app.page);
  await signIn(app.page, phone);
  return app;
}

export const findContest = async ({ sandbox }: OpenedApp, name: string, sportsId?: number) =>
  (await playerOf(sandbox.url)).find(name, sportsId);

export async function openContest(app: OpenedApp, { id, sportsId }: ContestDto) {
  await openLink(app, `lobby/contestinfo?id=${id}&sportsId=${sportsId}`);
  await button(app.page, '创建阵容').waitFor();
  await settle(app.page);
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

/** What the services know of a user and a contest. */
export async function readBooks(
  { sandbox }: OpenedApp,
  contest: ContestDto,
  phone: string = people.demo,
) {
  const player = await playerOf(sandbox.url, phone);
  const { id_token } = await controlOf(sandbox.url).tokensOf(phone);
  const ask = async <Reply>(path: string): Promise<Reply> =>
    (
      await fetch(`${sandbox.url}/auth/api${path}`, {
        headers: { authorization: `Bearer ${id_token}` },
      })
    ).json();
  const { currentPoint = 0, currentPromotionPoint = 0 } = await ask<UserInfoDto>('/signedin/users');
  const ledger = await ask<PointLogDto[]>(
    `/userPointLogs/search?pageNo=1&pageSize=200&types=${contestFees}`,
  );
  const { userEntryCount = 0, curParticipant = 0 } = await player.call<ContestDto>(
    'GET',
    `/v0/contests/${contest.id}`,
  );
  return {
    balance: currentPoint + currentPromotionPoint,
    paid: ledger.reduce((sum, { deltaPoint = 0 }) => sum + Math.abs(deltaPoint), 0),
    entries: userEntryCount,
    places: curParticipant,
  };
}

type Books = Awaited<ReturnType<typeof readBooks>>;

/** Balance, ledger, entries and places tell the same. */
export function expectEntered(before: Books, after: Books, times: number, fee: number) {
  expect({ paid: after.paid - before.paid, balance: before.balance - after.balance }).toEqual({
    paid: times * fee,
    balance: times * fee,
  });
  expect(after.entries - before.entries).toBe(times);
  // Others come too while the journey lasts.
  expect([times, times + 1]).toContain(after.places - before.places);
}
