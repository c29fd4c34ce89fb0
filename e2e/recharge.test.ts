import { version } from '../package.json';
import { controlOf } from '../sandbox/controlClient';
import { people } from '../sandbox/world/seeds';
import { confirm, fillAtRandom, findContest, openBuilder, readBooks } from './harness/lineups';
import type { OpenedApp } from './harness/openApp';
import { button, openLink, settle, tab, words } from './harness/steps';
import {
  balanceShown,
  choice,
  openFromMeTab,
  openMeTab,
  openRecharge,
  payAndAnswer,
  readTickets,
  row,
} from './harness/wallet';

const ORDERS = '/fantasy/api/v0/purchaseOrders';
const RECEIPTS = `${ORDERS}/iap`;
const RETRY = '请刷新（不会重复付款）';

const countRequests = async ({ sandbox }: OpenedApp, wanted: RegExp) =>
  (await controlOf(sandbox.url).requests()).filter(
    ({ method, path }) => method === 'POST' && wanted.test(path),
  ).length;

test('on Android, WeChat Pay and Alipay recharge, and balance, bills and ledger agree', async () => {
  const app = await openMeTab({ os: 'android' }, people.poor);
  const { page, control } = app;
  await openRecharge(page);
  await words(page, /^我的点券－$/).waitFor();

  await control.stub({ path: ORDERS, delay: 500, times: 1 });
  await button(page, '去充值').dblclick();
  await button(page, '取消', true).click();
  await words(page, '支付取消').waitFor();
  expect(await countRequests(app, /purchaseOrders$/)).toBe(1);
  expect(await countRequests(app, /paymentStatus$/)).toBe(0);

  await choice(page, /^300点券/).click();
  await payAndAnswer(page, '支付');
  await words(page, '支付成功').waitFor();
  await balanceShown(page, 300);

  // The wallet says yes, and the service never sees the money.
  await control.failPayments(true);
  await choice(page, '支付宝').click();
  await choice(page, /^680点券/).click();
  await payAndAnswer(page, '支付');
  await words(page, '支付失败').waitFor();
  await control.failPayments(false);
  await payAndAnswer(page, '支付');
  await balanceShown(page, 980);
  expect(await readTickets(app, people.poor)).toEqual({ tickets: 980, recharges: [680, 300] });

  await button(page, '账单').click();
  await row(page, '订单号').first().waitFor();
  const bills = await row(page, '订单号').allTextContents();
  expect(bills.map(bill => [bill.match(/获得(\d+)/)?.[1], bill.includes('待支付')])).toEqual([
    ['680', false],
    ['680', true],
    ['300', false],
    ['60', true],
  ]);
  await app.pressBack();
  await settle(page);
  await app.pressBack();
  await openFromMeTab(page, '明细');
  await row(page, /充值\+680/).waitFor();
  expect(await row(page, '充值').count()).toBe(2);
  await app.close();
});

async function openAppleRecharge({ page }: OpenedApp) {
  await openRecharge(page);
  await choice(page, 'Apple Pay').click();
  await choice(page, /^60点券/).waitFor();
}

test('an Apple purchase is credited once, though its receipt is refused or its response lost', async () => {
  const app = await openMeTab({}, people.poor);
  const { page, control } = app;
  await openAppleRecharge(app);
  await payAndAnswer(page, '取消');
  await words(page, '取消购买').waitFor();
  await payAndAnswer(page, '购买');
  await words(page, '已付款成功').waitFor();
  await balanceShown(page, 60);

  await control.stub({ path: RECEIPTS, status: 400, message: '凭证校验失败', times: 1 });
  await payAndAnswer(page, '购买');
  await words(page, '充值中断。').waitFor();
  await button(page, RETRY).waitFor();
  await app.shoot('recharge-interrupted');

  // The service credits this one, and its response never arrives.
  await page.route(
    `**${RECEIPTS}`,
    async route => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await choice(page, /^300点券/).click();
  await payAndAnswer(page, '购买');
  await button(page, RETRY).waitFor();
  await balanceShown(page, 360);

  await page.goto(app.url);
  await openAppleRecharge(app);
  await button(page, RETRY).dblclick();
  await words(page, '充值成功').waitFor();
  await balanceShown(page, 420);
  await button(page, '去充值').waitFor();

  await page.goto(app.url);
  await openAppleRecharge(app);
  await button(page, '去充值').waitFor();
  await settle(page);
  expect(await countRequests(app, /iap$/)).toBe(5);
  expect(await readTickets(app, people.poor)).toEqual({ tickets: 420, recharges: [60, 300, 60] });
  await app.close();
});

test('an Apple purchase that was paid while the app was being killed is credited on the next visit', async () => {
  const app = await openMeTab({}, people.poor);
  const { page } = app;
  await openAppleRecharge(app);
  await page.route(`**${RECEIPTS}`, route => route.abort(), { times: 1 });
  await payAndAnswer(page, '购买');
  await button(page, RETRY).waitFor();
  // Only Apple knows of the purchase now.
  await page.evaluate(() => {
    const kept = Object.keys(localStorage).find(key => key.endsWith('failedPurchaseOrders'));
    if (!kept) throw new Error('The order was not kept.');
    localStorage.removeItem(kept);
  });

  await page.goto(app.url);
  await openRecharge(page);
  await words(page, '充值成功').waitFor();
  await balanceShown(page, 60);
  expect(await readTickets(app, people.poor)).toEqual({ tickets: 60, recharges: [60] });
  await app.close();
});

test('a shortfall while entering a contest is made good, and the entry goes through', async () => {
  const app = await openMeTab({}, people.poor);
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await choice(page, /^60点券/).waitFor();
  await app.shoot('recharge-modal');
  await button(page, '关闭', true).click();
  await button(page, '去充值').waitFor({ state: 'detached' });

  await settle(page);
  await button(page, '确认创建').click();
  await choice(page, /^1280点券/).click();
  await payAndAnswer(page, '支付');
  await button(page, '去充值').waitFor({ state: 'detached' });
  await words(page, '支付成功').waitFor();
  await settle(page);
  await confirm(page);
  await button(page, '分享').waitFor();
  expect(await readBooks(app, contest, people.poor)).toMatchObject({
    entries: 1,
    balance: 1280 - (contest.entryFee ?? 0),
  });
  await app.close();
});

test('in review mode an iPhone pays through Apple alone, and Android has no way to recharge', async () => {
  const inReview = { inReviewVersion: version };
  const config = { platforms: { IOS: inReview, ANDROID: inReview } };

  const iphone = await openMeTab({ config });
  await openRecharge(iphone.page);
  await choice(iphone.page, '微信支付').waitFor({ state: 'detached' });
  await iphone.shoot('recharge-review');
  await payAndAnswer(iphone.page, '购买');
  await words(iphone.page, '已付款成功').waitFor();
  await iphone.close();

  const android = await openMeTab({ os: 'android', config });
  await openLink(android, 'setting/addfund');
  await tab(android.page, '我的').click();
  await button(android.page, '明细').waitFor();
  expect(await button(android.page, /充值/).count()).toBe(0);
  await android.close();
});

test('the ledger filters both currencies, and the coupons page on to their end', async () => {
  const app = await openMeTab();
  const { page } = app;
  await openFromMeTab(page, '明细');
  await row(page, /-\d/).first().waitFor();
  await button(page, '全部类型').click();
  await choice(page, '收入').click();
  await row(page, /-\d/).first().waitFor({ state: 'detached' });
  await tab(page, '金币明细').click();
  await row(page, '+12000').waitFor();
  await button(page, '收入').click();
  await choice(page, '支出').click();
  await row(page, '+12000').waitFor({ state: 'detached' });
  await button(page, '返回').click();

  await openFromMeTab(page, /参赛券/);
  await row(page, /\d/).first().waitFor();
  await page.mouse.move(180, 400);
  while (!(await words(page, '没有更多了').isVisible())) await page.mouse.wheel(0, 600);
  await row(page, /系统赠券\+300/).waitFor();
  const pages = (await app.control.requests()).filter(({ query }) => query.includes('types=201'));
  expect(pages.length).toBeGreaterThan(1);
  await app.close();
});
