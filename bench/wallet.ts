import type { Locator, Page } from 'playwright-core';
import { PointEventType as Event, RedeemStatus } from '@/foundation/codes/commerce';
import type { PurchaseOrderDto } from '@/foundation/records';
import type { OpenedApp } from '../e2e/harness/openApp';
import { button, choice } from '../e2e/harness/steps';
import { openFromMeTab } from '../e2e/harness/wallet';
import { afterPreloading, holdResponses, inApp, settle, signInQuietly } from './browser/app';
import { hasText, timePress, timeUntilChange } from './browser/mainThread';
import { scrollToEnd } from './browser/scroll';
import { type Bench, time } from './report/figures';

const ROWS = 1000;
const ROUNDS = 5;

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/** Credits and debits in turns, a fifth of them in coins. */
const kinds = [
  Event.PointTopup,
  Event.EnterContest,
  Event.DailySignin,
  Event.EnterPrediction,
  Event.PointmallRedemption,
];
const logs = Array.from({ length: ROWS }, (_, index) => ({
  createdTime: hoursAgo(index),
  pointEventType: { id: kinds[index % kinds.length], name: `第${index}笔` },
  deltaPoint: index + 1,
}));

const statuses = [
  { id: RedeemStatus.Success, name: '成功' },
  { id: RedeemStatus.Failure, name: '失败' },
];
const orders = Array.from(
  { length: ROWS },
  (_, index): PurchaseOrderDto => ({
    id: index + 1,
    createdTime: hoursAgo(index),
    orderDesc: `第${index}笔`,
    totalPoints: 500,
    status: statuses[index % statuses.length],
  }),
);

const FIRST_ROW = 'string(//text()[starts-with(., "第")][contains(., "笔")])';

type Records = {
  url: string;
  rows: object[];
  entrance: Locator;
  /** The filter's title, and a choice that takes the first row away. */
  filter: [all: string, some: string];
};

/** Opens a list of records a few times, filters it, and scrolls through all of it. */
async function browse(page: Page, { url, rows, entrance, filter: [all, some] }: Records) {
  const nextResponse = await holdResponses(page, url, rows);
  const opened: number[] = [];
  const filtered: number[] = [];
  const scrolling = [];
  await afterPreloading(page);
  for (let round = 0; round < ROUNDS; round += 1) {
    await settle(page);
    await entrance.click();
    const deliver = await nextResponse();
    await settle(page);
    opened.push(await timeUntilChange(page, hasText('第0笔'), deliver));
    await settle(page);
    if (round === ROUNDS - 1) scrolling.push(...(await scrollToEnd(page, ROWS)));
    await button(page, all).click();
    await settle(page);
    filtered.push(await timePress(choice(page, some), FIRST_ROW));
    await button(page, '返回').click();
  }
  return [
    time('shown after the response', opened, 150),
    time('filtering', filtered, 50),
    ...scrolling,
  ];
}

async function browseLedger(app: OpenedApp) {
  await signInQuietly(app);
  return browse(app.page, {
    url: '**/userPointLogs/search*',
    rows: logs,
    entrance: button(app.page, '明细'),
    filter: ['全部类型', '支出'],
  });
}

async function browseOrders(app: OpenedApp) {
  await signInQuietly(app);
  await openFromMeTab(app.page, '兑换商城');
  const entrance = button(app.page, '兑换记录');
  await entrance.waitFor();
  await settle(app.page);
  return browse(app.page, {
    url: '**/purchaseOrders/search*',
    rows: orders,
    entrance,
    filter: ['全部订单', '兑换失败'],
  });
}

export const benches: Bench[] = [
  { name: 'a ledger of 1,000 rows', run: inApp(browseLedger) },
  { name: "1,000 of the mall's orders", run: inApp(browseOrders) },
];
