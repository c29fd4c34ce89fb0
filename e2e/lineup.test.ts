import type { Page } from 'playwright-core';
import { SportsIdMap } from '@/foundation/codes/sports';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import {
  confirm,
  confirmCost,
  ENTRIES,
  expectEntered,
  fillAtRandom,
  findContest,
  openBuilder,
  openContest,
  readBooks,
} from './harness/lineups';
import { holdRequest, loseRequest, loseResponse } from './harness/network';
import { installApp } from './harness/startApp';
import { answerSignIn, button, label, rows, words } from './harness/steps';
import { readUser } from './harness/users';

/** Picks the cheapest player for each open slot. */
async function pickByHand(page: Page, count: number) {
  for (let place = 0; place < count; place += 1) {
    await button(page, /挑选/).click();
    // The list is sorted by salary, highest first. This press reverses it.
    await button(page, /^工资/).click();
    await button(page, /^添加/).click();
    await button(page, '清除全部').waitFor();
    await page.getByRole('button', { name: /^替换/ }).nth(place).waitFor();
  }
}

test.each([
  ['basketball', SportsIdMap.NBA, 9, pickByHand],
  ['football', SportsIdMap.EPL, 8, fillAtRandom],
  ['e-sports', SportsIdMap.LOL, 6, pickByHand],
])('a %s lineup is built and entered', async (sport, sportsId, places, fill) => {
  const app = await installApp({ user: people.demo });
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
  const app = await installApp({ user: people.demo });
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await button(page, '匹配其它竞赛').click();
  await words(page, '您的余额').waitFor();

  const before = await readBooks(app, contest);
  const free = rows(page, /未参赛/);
  for (const name of ['单挑擂台', '每日免费赛', '三倍翻倍赛']) {
    const card = free.filter({ hasText: name });
    await card.scrollIntoViewIfNeeded();
    await card.getByRole('checkbox').click();
  }
  await app.shoot('lineup-more-contests');
  await button(page, '共10参赛券+20点券 立即加入').click();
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

test('a contest that takes gold coins alone is paid in coins, and a lack of them offers no recharge', async () => {
  const app = await installApp({ user: people.demo });
  const { page, control } = app;
  const contest = await findContest(app, '金币专场');
  await control.setBalance(people.demo, { tickets: 0, coupons: 0, coins: 7 });
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await words(page, '金币不足, 缺少3').waitFor();
  await app.shoot('lineup-too-few-coins');
  expect(await button(page, '去充值').count()).toBe(0);

  await control.setBalance(people.demo, { coins: 17 });
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await words(page, '10金币').waitFor();
  await app.shoot('lineup-fee-in-coins');
  await confirmCost(page);
  await words(page, '阵容创建成功!').waitFor();
  expect(await readUser(app, people.demo)).toMatchObject({
    currentPoint: 0,
    currentRedeemablePoint: 7,
  });
  await app.close();
});

test('a saved lineup enters a contest, and waits while more tickets are bought', async () => {
  const app = await installApp({ user: people.demo });
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const before = await readBooks(app, contest);
  await openContest(app, contest);
  await button(page, '已有阵容').click();
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await app.shoot('lineup-reuse');
  await confirmCost(page);
  await words(page, '阵容创建成功!').waitFor();
  expectEntered(before, await readBooks(app, contest), 1, 10);

  await app.control.setBalance(people.demo, { tickets: 3, coupons: 0 });
  await button(page, '匹配其它竞赛').click();
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await button(page, '共10点券 立即加入').click();
  await words(page, '还差 7').waitFor();
  await button(page, '快速充值').click();
  await page.getByText('充值', { exact: true }).filter({ visible: true }).waitFor();
  await app.shoot('lineup-recharge-more');
  await app.pressBack();
  await words(page, '还差 7').waitFor();
  await app.close();
});

test('a user with too few tickets is offered a recharge and keeps the lineup', async () => {
  const app = await installApp({ user: people.demo });
  const { page } = app;
  await app.control.setBalance(people.demo, { tickets: 3, coupons: 0 });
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
  const app = await installApp({ user: people.demo });
  const { page } = app;
  const duel = await findContest(app, '单挑擂台');
  const before = await readBooks(app, duel);
  await openBuilder(app, duel);
  await fillAtRandom(page);
  const rival = await playerOf(app.sandbox.url, people.networker);
  await rival.enter(duel, await rival.draft(duel));
  await confirm(page);
  await words(page, /满/).waitFor();
  await app.shoot('lineup-full-contest');
  expect((await readBooks(app, duel)).balance).toBe(before.balance);

  await app.control.advanceContest(duel.id as number);
  await confirm(page);
  await words(page, /已开赛|已开始/).waitFor();
  // The skipped hours bring refunds for other entries, so the ledger is compared, not the balance.
  expect(await readBooks(app, duel)).toMatchObject({ paid: before.paid, entries: 0 });
  await app.close();
});

test("a guest's entry survives a cancelled sign-in, and continues after a completed one", async () => {
  const app = await installApp();
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const before = await readBooks(app, contest);
  await openBuilder(app, contest);
  await fillAtRandom(page);

  await button(page, '确认创建').click();
  await label(page, 'acc-btn-close').click();
  await label(page, 'acc-btn-close').waitFor({ state: 'detached' });
  await button(page, '确认创建').click();
  // The dialog opens before the contest has loaded again, and shows the user's count once it has.
  const held = await holdRequest(page, `/v0/contests/${contest.id}?*`);
  await answerSignIn(page);
  await words(page, '已参赛 0/5次').waitFor();
  held.release();
  await words(page, '已参赛 1/5次').waitFor();
  await app.shoot('lineup-after-sign-in');
  await button(page, '确认', true).click();
  await words(page, '阵容创建成功!').waitFor();
  expectEntered(before, await readBooks(app, contest), 1, 10);
  await app.close();
});

test('when the connection is lost at the payment, the entry is found and not paid again', async () => {
  const app = await installApp({ user: people.demo });
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  const before = await readBooks(app, contest);
  await openBuilder(app, contest);
  await fillAtRandom(page);

  // The first request is lost. The second arrives, but its response is lost.
  await loseRequest(page, ENTRIES);
  await confirm(page);
  await words(page, /网络连接错误/).waitFor();
  await loseResponse(page, ENTRIES);
  await confirm(page);
  await words(page, '阵容创建成功!').waitFor();
  await app.shoot('lineup-found-entry');
  expectEntered(before, await readBooks(app, contest), 1, 10);
  await app.close();
});
