import type { Page } from 'playwright-core';
import { PointEventType } from '@/foundation/codes/commerce';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { ContestDto, PointLogDto, UserInfoDto } from '@/foundation/records';
import { controlOf } from '../sandbox/controlClient';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import { type OpenedApp, openApp } from './harness/openApp';
import {
  answerSignIn,
  button,
  label,
  openLink,
  passIntro,
  settle,
  signIn,
  withoutDailyReward,
  words,
} from './harness/steps';

const ENTRIES = '/fantasy/api/v0/userContests';

async function openSignedIn(phone?: string) {
  const app = await openApp();
  await withoutDailyReward(app);
  await passIntro(app.page);
  await signIn(app.page, phone);
  return app;
}

const findContest = async ({ sandbox }: OpenedApp, name: string, sportsId?: number) =>
  (await playerOf(sandbox.url)).find(name, sportsId);

async function openContest(app: OpenedApp, { id, sportsId }: ContestDto) {
  await openLink(app, `lobby/contestinfo?id=${id}&sportsId=${sportsId}`);
  await button(app.page, '创建阵容').waitFor();
  await settle(app.page);
}

async function openBuilder(app: OpenedApp, contest: ContestDto) {
  await openContest(app, contest);
  await button(app.page, '创建阵容').click();
  await words(app.page, '清除全部').waitFor();
}

/** The cheapest player for each open place. */
async function pickByHand(page: Page, count: number) {
  for (let place = 0; place < count; place += 1) {
    await settle(page);
    await button(page, /挑选/).click();
    // The dearest come first; the second press turns that round.
    await button(page, /^工资/).click();
    await button(page, /^添加/).click();
    await button(page, '清除全部').waitFor();
    await page.getByRole('button', { name: /^替换/ }).nth(place).waitFor();
  }
}

async function fillAtRandom(page: Page) {
  await button(page, '随机生成').click();
  await page.getByRole('button', { name: /^替换/ }).first().waitFor();
}

async function confirmCost(page: Page) {
  await words(page, '入场费').waitFor();
  await button(page, '确认', true).click();
}

async function confirm(page: Page) {
  await button(page, '确认创建').click();
  await confirmCost(page);
}

const contestFees = [PointEventType.EnterContest, PointEventType.EnterContestPromotionPoint];

/** What the services know of a user and a contest. */
async function readBooks({ sandbox }: OpenedApp, contest: ContestDto, phone: string = people.demo) {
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
function expectEntered(before: Books, after: Books, times: number, fee: number) {
  expect({ paid: after.paid - before.paid, balance: before.balance - after.balance }).toEqual({
    paid: times * fee,
    balance: times * fee,
  });
  expect(after.entries - before.entries).toBe(times);
  // Others come too while the journey lasts.
  expect([times, times + 1]).toContain(after.places - before.places);
}

test.each([
  ['basketball', SportsIdMap.NBA, 9, pickByHand],
  ['football', SportsIdMap.EPL, 8, fillAtRandom],
  ['e-sports', SportsIdMap.LOL, 6, pickByHand],
])('a %s lineup is built and entered', async (sport, sportsId, places, fill) => {
  const app = await openSignedIn();
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛', sportsId);
  const before = await readBooks(app, contest);
  await openBuilder(app, contest);
  await fill(page, places);
  await app.shoot(`lineup-${sport}-full`);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot(`lineup-${sport}-entered`);
  expectEntered(before, await readBooks(app, contest), 1, 10);
  await app.close();
});

test('the same lineup enters three more contests', async () => {
  const app = await openSignedIn();
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await settle(page);
  await button(page, '匹配其它竞赛').click();
  await words(page, '您的余额').waitFor();

  const before = await readBooks(app, contest);
  const free = page.getByRole('listitem').filter({ hasText: /未参赛/, visible: true });
  for (const name of ['单挑擂台', '每日免费赛', '三倍翻倍赛']) {
    const card = free.filter({ hasText: name });
    await card.scrollIntoViewIfNeeded();
    await card.getByRole('checkbox').click();
  }
  await app.shoot('lineup-more-contests');
  await button(page, '共30点券 立即加入').click();
  await words(page, '3场竞赛加入成功！').waitFor();
  await app.shoot('lineup-more-entered');
  const after = await readBooks(app, contest);
  expect({ ...after, places: 0 }).toEqual({
    ...before,
    places: 0,
    balance: before.balance - 30,
    paid: before.paid + 30,
  });
  await button(page, '继续匹配').click();
  await button(page, '立即加入').waitFor();
  await app.close();
});

test('a saved lineup enters a contest, and waits while more tickets are bought', async () => {
  const app = await openSignedIn();
  const { page, sandbox } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const before = await readBooks(app, contest);
  await openContest(app, contest);
  await button(page, '已有阵容').click();
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await app.shoot('lineup-reuse');
  await confirmCost(page);
  await words(page, '阵容创建成功!').waitFor();
  expectEntered(before, await readBooks(app, contest), 1, 10);

  await controlOf(sandbox.url).setBalance(people.demo, { tickets: 3, coupons: 0 });
  await settle(page);
  await button(page, '匹配其它竞赛').click();
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await button(page, '共10点券 立即加入').click();
  await words(page, '还差 7').waitFor();
  await button(page, '快速充值').click();
  await page.getByText('充值', { exact: true }).filter({ visible: true }).waitFor();
  await app.shoot('lineup-recharge-more');
  await page.goBack();
  await words(page, '还差 7').waitFor();
  await app.close();
});

test('who has too little is offered a recharge and keeps the lineup', async () => {
  const app = await openSignedIn();
  const { page, sandbox } = app;
  const { setBalance } = controlOf(sandbox.url);
  await setBalance(people.demo, { tickets: 3, coupons: 0 });
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await words(page, '充值').waitFor();
  await app.shoot('lineup-recharge');
  expect((await readBooks(app, contest)).balance).toBe(3);
  await app.close();
});

test('a contest that fills up or begins meanwhile takes no money', async () => {
  const app = await openSignedIn();
  const { page, sandbox } = app;
  const duel = await findContest(app, '单挑擂台');
  const before = await readBooks(app, duel);
  await openBuilder(app, duel);
  await fillAtRandom(page);
  const rival = await playerOf(sandbox.url, people.networker);
  await rival.enter(duel, await rival.draft(duel));
  await confirm(page);
  await words(page, /满/).waitFor();
  await app.shoot('lineup-full-contest');

  await controlOf(sandbox.url).moveOn(duel.id as number);
  await confirm(page);
  await words(page, /已开赛|已开始/).waitFor();
  expect(await readBooks(app, duel)).toMatchObject({ balance: before.balance, entries: 0 });
  await app.close();
});

test('a sign-in in the middle may be given up, and goes on by itself when completed', async () => {
  const app = await openApp();
  const { page } = app;
  await withoutDailyReward(app);
  await passIntro(page);
  const contest = await findContest(app, '巅峰锦标赛');
  const before = await readBooks(app, contest);
  await openBuilder(app, contest);
  await fillAtRandom(page);

  await button(page, '确认创建').click();
  await label(page, 'acc-btn-close').click();
  await label(page, 'acc-btn-close').waitFor({ state: 'detached' });
  await button(page, '确认创建').click();
  await answerSignIn(page);
  await words(page, '入场费').waitFor();
  await words(page, '已参赛 1/5次').waitFor();
  await app.shoot('lineup-after-sign-in');
  await button(page, '确认', true).click();
  await words(page, '阵容创建成功!').waitFor();
  expectEntered(before, await readBooks(app, contest), 1, 10);
  await app.close();
});

test('when the connection is lost at the payment, the entry is found and not paid again', async () => {
  const app = await openSignedIn();
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const before = await readBooks(app, contest);
  await openBuilder(app, contest);
  await fillAtRandom(page);

  // The first press doesn't reach the services, the second does, but not their answer.
  await page.route(`**${ENTRIES}`, route => route.abort(), { times: 1 });
  await confirm(page);
  await words(page, /网络连接错误/).waitFor();
  await page.route(
    `**${ENTRIES}`,
    async route => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot('lineup-found-entry');
  expectEntered(before, await readBooks(app, contest), 1, 10);
  await app.close();
});
