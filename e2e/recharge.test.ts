import { version } from '../package.json';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { confirm, fillAtRandom, findContest, openBuilder, readBooks } from './harness/lineups';
import { holdRequest, loseRequest, loseResponse, requestsTo } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp, startOnMeTab } from './harness/startApp';
import {
  button,
  choice,
  launch,
  listEnd,
  openLink,
  rows,
  selectedTab,
  signIn,
  signOut,
  tab,
  words,
} from './harness/steps';
import { scrollUntil, untilStored } from './harness/waiting';
import {
  balanceShown,
  openFromMeTab,
  openRecharge,
  payAndAnswer,
  payInModal,
  readTickets,
} from './harness/wallet';

const ORDERS = '/fantasy/api/v0/purchaseOrders';
const RECEIPTS = `${ORDERS}/iap`;
const RETRY = '请刷新（不会重复付款）';

test('on Android, WeChat Pay and Alipay recharge, and balance, bills and ledger agree', async () => {
  const app = await startOnMeTab({ os: 'android', user: people.poor });
  const { page, control } = app;
  await openRecharge(page);
  await words(page, /^我的点券－$/).waitFor();

  const held = await holdRequest(page, ORDERS);
  await button(page, '去充值').dblclick();
  held.release();
  await button(page, '取消', true).click();
  await words(page, '支付取消').waitFor();
  expect(await requestsTo(app, '/purchaseOrders')).toHaveLength(1);
  expect(await requestsTo(app, '/paymentStatus')).toHaveLength(0);

  await choice(page, /^300点券/).click();
  await payAndAnswer(page, '支付');
  await words(page, '支付成功').waitFor();
  await balanceShown(page, 300);

  // The wallet reports success, but the service never receives the payment.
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
  await rows(page, '订单号').first().waitFor();
  const bills = await rows(page, '订单号').allTextContents();
  expect(bills.map(bill => [bill.match(/获得(\d+)/)?.[1], bill.includes('待支付')])).toEqual([
    ['680', false],
    ['680', true],
    ['300', false],
    ['60', true],
  ]);
  await app.pressBack();
  await button(page, '去充值').waitFor();
  await app.pressBack();
  await openFromMeTab(page, '明细');
  await rows(page, /充值\+680/).waitFor();
  expect(await rows(page, '充值').count()).toBe(2);
  await app.close();
});

async function openAppleRecharge({ page }: OpenedApp) {
  await openRecharge(page);
  await choice(page, 'Apple Pay').click();
  await choice(page, /^60点券/).waitFor();
}

test('an Apple purchase is credited once, though its receipt is refused or its response lost', async () => {
  const app = await startOnMeTab({ user: people.poor });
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

  await button(page, RETRY).dblclick();
  await words(page, '充值成功').waitFor();
  await balanceShown(page, 120);

  // The service credits this one, and its response never arrives.
  await loseResponse(page, RECEIPTS);
  await choice(page, /^300点券/).click();
  await payAndAnswer(page, '购买');
  await button(page, RETRY).waitFor();
  await balanceShown(page, 420);
  await launch(app);
  await openRecharge(page);
  await words(page, '充值成功').waitFor();

  await launch(app);
  await openAppleRecharge(app);
  await button(page, '去充值').waitFor();
  await atRest(page);
  expect(await requestsTo(app, '/iap')).toHaveLength(5);
  expect(await readTickets(app, people.poor)).toEqual({ tickets: 420, recharges: [300, 60, 60] });
  await app.close();
});

test('an Apple purchase that was paid while the app was being killed waits for its buyer', async () => {
  const app = await startOnMeTab({ user: people.poor });
  const { page } = app;
  await openAppleRecharge(app);
  await loseRequest(page, RECEIPTS);
  await payAndAnswer(page, '购买');
  await button(page, RETRY).waitFor();
  // Only Apple knows of the purchase now.
  await page.evaluate(() => {
    const kept = Object.keys(localStorage).find(key => key.endsWith('failedPurchaseOrders'));
    if (!kept) throw new Error('The order was not kept.');
    localStorage.removeItem(kept);
  });

  await launch(app);
  await signOut(page);
  await signIn(page, people.demo);
  await openAppleRecharge(app);
  await button(page, '去充值').click();
  await words(page, '另一账号').waitFor();
  await app.shoot('recharge-another-buyer');
  await app.pressBack();
  await signOut(page);
  await signIn(page, people.poor);
  await openRecharge(page);
  await words(page, '充值成功').waitFor();
  await balanceShown(page, 60);
  expect(await readTickets(app, people.poor)).toEqual({ tickets: 60, recharges: [60] });
  expect(await requestsTo(app, '/iap')).toHaveLength(1);
  await app.close();
});

test('a user who lacks tickets for an entry recharges, and the entry goes through', async () => {
  const app = await installApp({ user: people.poor });
  const { page } = app;
  const contest = await findContest(app, '巅峰锦标赛');
  await openBuilder(app, contest);
  await fillAtRandom(page);
  await button(page, '确认创建').click();
  await choice(page, /^60点券/).waitFor();
  await app.shoot('recharge-modal');
  await button(page, '关闭', true).click();
  await button(page, '去充值').waitFor({ state: 'detached' });

  await button(page, '确认创建').click();
  await choice(page, /^1280点券/).click();
  await payInModal(page);
  await words(page, '支付成功').waitFor();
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

  const iphone = await startOnMeTab({ config });
  await openRecharge(iphone.page);
  await choice(iphone.page, '微信支付').waitFor({ state: 'detached' });
  await iphone.shoot('recharge-review');
  await payAndAnswer(iphone.page, '购买');
  await words(iphone.page, '已付款成功').waitFor();
  await iphone.close();

  const android = await startOnMeTab({ os: 'android', config });
  await untilStored(android.page, `"inReviewVersion":"${version}"`);
  // The link still switches to its tab, but opens no screen there.
  await openLink(android, 'setting/addfund');
  await selectedTab(android.page, '我的').waitFor();
  await atRest(android.page);
  await button(android.page, '明细').waitFor();
  expect(await button(android.page, /充值/).count()).toBe(0);
  await android.close();
});

test('the ledger filters both currencies, and the coupons page to their end', async () => {
  const app = await startOnMeTab();
  const { page } = app;
  await openFromMeTab(page, '明细');
  await rows(page, /-\d/).first().waitFor();
  await button(page, '全部类型').click();
  await choice(page, '收入').click();
  await rows(page, /-\d/).first().waitFor({ state: 'detached' });
  await tab(page, '金币明细').click();
  await rows(page, '+12000').waitFor();
  await button(page, '收入').click();
  await choice(page, '支出').click();
  await rows(page, '+12000').waitFor({ state: 'detached' });
  await button(page, '返回').click();

  await openFromMeTab(page, /参赛券/);
  await rows(page, /\d/).first().waitFor();
  await scrollUntil(listEnd(page));
  await rows(page, /系统赠券\+300/).waitFor();
  const pages = (await app.control.requests()).filter(({ query }) => query.includes('types=201'));
  expect(pages.length).toBeGreaterThan(1);
  await app.close();
});
