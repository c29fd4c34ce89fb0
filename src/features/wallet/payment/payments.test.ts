import type { UnknownAction } from 'redux';
import { fork, takeEvery } from 'redux-saga/effects';
import { appleIapStorage, type FailedPurchaseOrder } from '@/foundation/storage';
import { appleIap, StoreError, StoreErrorCode } from '@/platform/appleIap';
import { alipay } from '@/platform/social/alipay';
import { weixin } from '@/platform/social/weixin';
import { balanceSaga } from '@/service/balance';
import { invalidateFetchResultSaga } from '@/service/invalidation';
import { requestSaga } from '@/service/requestSaga';
import {
  buyAppleInAppProduct,
  payAlipay,
  payWechat,
  restoreAppleInAppProducts,
  resubmitFailedIapTransactions,
  setFailedIapTransactions,
} from '@/service/sagaActions';
import { userInfoSaga } from '@/service/sagas/userSync';
import {
  type RootState,
  selectFailedTransactions,
  selectLoadingMaskIsVisible,
  selectUserInfo,
} from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { syncCurrentRoute, toggleErrorInfo } from '@/service/state/commonUI';
import { setSocialNetworkState } from '@/service/state/outside';
import { isSendingAny } from '@/service/state/sending';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { startSaga } from '@/service/testing/saga';
import { appleIapSaga } from './appleIapSaga';
import { selectIsAppleBusy, selectIsOrdering } from './effects';
import { alipaySaga, wechatPaySaga } from './walletSagas';

type Reply = { status?: number; body?: unknown; delayMs?: number } | 'lost';

const wechatParams = '{"partnerid":"p","prepayid":"w","noncestr":"n","timestamp":5,"sign":"s"}';
const order = { body: { id: 7, paymentParams: wechatParams } };
const paid = { body: { status: { name: '成功' } } };
const accepted = { body: {} };
const refused = { status: 400, body: { message: '凭证无效' } };

const sagas = [
  requestSaga,
  invalidateFetchResultSaga,
  balanceSaga,
  userInfoSaga,
  wechatPaySaga,
  alipaySaga,
  appleIapSaga,
];

const wait = (ms = 60_000) => jest.advanceTimersByTimeAsync(ms);

/** Runs the payment sagas over the real request layer. Each POST gets the next of `replies`. */
async function start(replies: Reply[], { isGuest = false } = {}) {
  let credited = 0;
  const posts: { path: string; body: Record<string, unknown> }[] = [];
  globalThis.fetch = (async (url: string, { method, body }: RequestInit) => {
    const isPost = method === 'POST';
    if (isPost) posts.push({ path: url.replace(/.*\/v0/, ''), body: JSON.parse(String(body)) });
    const reply = isPost ? replies.shift() : { body: { id: 1, currentPoint: credited } };
    if (!reply || reply === 'lost') throw new TypeError('Network request failed');
    await new Promise(resolve => setTimeout(resolve, reply.delayMs ?? 10));
    if (reply === accepted) credited += 1;
    const text = async () => JSON.stringify(reply.body);
    return { status: reply.status ?? 200, headers: new Map(), text };
  }) as unknown as typeof fetch;

  const toasts: unknown[] = [];
  const app = startSaga(function* () {
    for (const saga of sagas) yield fork(saga);
    yield takeEvery(toggleErrorInfo, ({ payload }) => toasts.push(payload?.text));
  });
  await app.play(
    setSocialNetworkState({ wechat: { installed: true }, alipay: { installed: true } }),
  );
  if (!isGuest) await app.play(setAuthTokens({ authToken: 'token' }), setUserInfo({ id: 1 }));
  const credit = () => {
    credited += 1;
  };
  return { ...app, posts, toasts, credit, successCallback: jest.fn() };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await appleIapStorage.saveFailedTransactions([]);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('wallets', () => {
  const mockWechatPay = (result: Awaited<ReturnType<typeof weixin.operations.pay>>) =>
    jest.spyOn(weixin.operations, 'pay').mockResolvedValue(result);

  const lostFor30s = Array<Reply>(10).fill('lost');

  test.each<[string, Reply[], number, string]>([
    ['a paid order', [order, paid], 1, '支付成功'],
    ['an unpaid order', [order, { body: { status: { name: '待支付' } } }], 1, '支付失败'],
    ['a refused status query', [order, refused], 1, '支付失败'],
    [
      'a status that is lost for long',
      [order, ...lostFor30s, { status: 502 }, { status: 429 }, paid],
      1,
      '支付成功',
    ],
    ['a refused order', [refused], 0, '支付失败'],
    ['a lost order', ['lost'], 0, '支付失败'],
    ['an order without parameters', [{ body: { id: 7 } }], 0, '支付失败'],
    ['parameters that are no JSON', [{ body: { id: 7, paymentParams: '<' } }], 0, '支付失败'],
  ])('WeChat Pay with %s', async (_, replies, sdkCalls, toast) => {
    const sdk = mockWechatPay({ outcome: 'paid' });
    const { play, posts, toasts, successCallback } = await start([...replies]);
    await play(payWechat({ itemId: 3, successCallback }));
    await wait();
    expect(posts).toHaveLength(replies.length);
    expect(sdk).toHaveBeenCalledTimes(sdkCalls);
    expect(toasts.at(-1)).toBe(toast);
    expect(successCallback).toHaveBeenCalledTimes(toast === '支付成功' ? 1 : 0);
  });

  test('presses during an order do nothing, and no wallet gets the order of another', async () => {
    const sdk = mockWechatPay(-2);
    const other = jest.spyOn(alipay.operations, 'payIOS');
    const { play, posts, toasts } = await start([{ ...order, delayMs: 2000 }]);
    await play(payWechat({ itemId: 3 }), payWechat({ itemId: 4 }), payAlipay({ itemId: 5 }));
    await wait();
    expect(posts).toEqual([{ path: '/purchaseOrders', body: { itemId: 3, paymentOption: 2 } }]);
    expect(sdk.mock.calls).toEqual([
      [{ partnerId: 'p', prepayId: 'w', nonceStr: 'n', timeStamp: 5, sign: 's' }],
    ]);
    expect(other).not.toHaveBeenCalled();
    expect(toasts).toEqual(['支付取消']);
  });

  test.each<[string, Reply[]]>([
    ['the first status request', [{ ...paid, delayMs: 2000 }]],
    ['the wait after a lost one', ['lost', paid]],
  ])('nothing else can be paid during %s', async (_, statuses) => {
    mockWechatPay({ outcome: 'paid' });
    const { play, posts, toasts } = await start([order, ...statuses]);
    await play(payWechat({ itemId: 3 }));
    await wait(1000);
    await play(payWechat({ itemId: 3 }), payAlipay({ itemId: 3 }));
    await wait();
    expect(posts).toHaveLength(1 + statuses.length);
    expect(toasts).toEqual(['支付成功']);
  });

  test('a payment whose user has signed out is not told to the next one', async () => {
    mockWechatPay({ outcome: 'paid' });
    const { play, read, toasts, successCallback } = await start([order, 'lost', refused]);
    await play(payWechat({ itemId: 3, successCallback }));
    await wait(1000);
    await play(setUserInfo({ id: 2 }));
    await wait();
    expect(toasts).toEqual([]);
    expect(successCallback).not.toHaveBeenCalled();
    expect(read(selectIsOrdering)).toBe(false);
  });

  test('a user whose record has not loaded yet can pay', async () => {
    mockWechatPay({ outcome: 'paid' });
    const { play, toasts } = await start([order, paid]);
    await play(setUserInfo({}), payWechat({ itemId: 3 }));
    await wait();
    expect(toasts).toEqual(['支付成功']);
  });

  test.each<[string, unknown, Reply[]]>([
    ['a cancelled payment', -2, []],
    ['an unpaid order', { outcome: 'paid' }, [{ body: { status: { name: '待支付' } } }]],
    ['a payment that a newer one has replaced', new Promise(() => {}), []],
  ])('%s can be booked late: the balance is read for ten minutes', async (_, result, statuses) => {
    const { play, read, credit } = await start([order, ...statuses, refused]);
    jest.spyOn(weixin.operations, 'pay').mockImplementation(async () => {
      await new Promise(resolve => setTimeout(resolve, 500));
      credit();
      return result as -2;
    });
    const balance = () => read(selectUserInfo).currentPoint;
    const balanceOn = async (fullPath: string) => {
      credit();
      await play(syncCurrentRoute({ fullPath }));
      await wait(1000);
      return balance();
    };
    await play(payWechat({ itemId: 3 }));
    await wait(1000);
    await play(payWechat({ itemId: 3 }));
    await wait(1000);
    expect(balance()).toBe(1);
    expect(await balanceOn('Lobby')).toBe(1);
    expect(await balanceOn('Setting')).toBe(3);
    expect(await balanceOn('Setting.AddFund')).toBe(4);
    await wait(10 * 60_000);
    expect(await balanceOn('Setting')).toBe(4);
  });

  test('an open wallet stops updates, but for ten minutes at most, and no other payment', async () => {
    const sdk = mockWechatPay(-2);
    sdk.mockReturnValueOnce(new Promise(() => {}));
    const { play, read, toasts } = await start([order, order]);
    await play(payWechat({ itemId: 3 }));
    await wait();
    expect(read(isSendingAny)).toBe(true);
    await wait(10 * 60_000);
    expect(read(isSendingAny)).toBe(false);
    await play(payWechat({ itemId: 3 }));
    await wait();
    expect(toasts).toEqual(['支付取消']);
    expect(read(isSendingAny)).toBe(false);
  });

  test('a missing wallet and a missing user send no order', async () => {
    const { play, posts, toasts } = await start([], { isGuest: true });
    const { type } = startLoginSaga();
    expect(await play(payAlipay({ itemId: 3 }))).toContainEqual(expect.objectContaining({ type }));
    jest.spyOn(require('@/platform/standIn'), 'isStandInInstalled').mockReturnValue(false);
    await play(setSocialNetworkState({ wechat: { installed: false } }), payWechat({ itemId: 3 }));
    expect(toasts).toEqual(['支付失败', '没有安装微信']);
    expect(posts).toEqual([]);
  });
});

describe('Apple', () => {
  const ACCEPTED = '已付款成功，系统正在处理您的订单，请耐心等待';
  const bought = (id: number, buyerId = 1) => ({
    transactionId: `t${id}`,
    productIdentifier: `p${id}`,
    buyerId,
  });
  const kept = (id: number, buyerId = 1) => ({
    itemId: id,
    paymentOption: 7,
    iapReceiptInBase64: `r${id}`,
    transactionId: `t${id}`,
    buyerId,
  });
  const isOpen = ({ isAccepted }: FailedPurchaseOrder) => !isAccepted;
  const readOpenOrders = async () =>
    (await appleIapStorage.getFailedTransactions())?.filter(isOpen);
  const selectOpenOrders = (state: RootState) => selectFailedTransactions(state)?.filter(isOpen);
  const buy = (itemId = 1, successCallback?: () => void) =>
    buyAppleInAppProduct({ itemId, appleProductIdentifier: `p${itemId}`, successCallback });
  const press = resubmitFailedIapTransactions({});
  const restore = restoreAppleInAppProducts({ itemIdByProduct: { p1: 1, p2: 2 } });

  /** Apple has one receipt for all purchases. It changes only when Apple writes it. */
  function mockAppStore(...unfinished: ReturnType<typeof bought>[]) {
    const apple = {
      unfinished,
      receipt: unfinished.length,
      isLate: false,
      canBeAsked: true,
      canRenew: true,
      canFinish: true,
    };
    const describePurchase = (purchase: ReturnType<typeof bought>) => ({
      ...purchase,
      transactionReceipt: `r${apple.receipt}`,
    });
    let count = unfinished.length;
    jest.spyOn(appleIap, 'canMakePayments').mockResolvedValue(true);
    jest.spyOn(appleIap, 'getUnfinishedPurchases').mockImplementation(async refresh => {
      if (!apple.canBeAsked) return undefined;
      if (refresh === 'always' && apple.canRenew) apple.receipt += 1;
      return apple.unfinished.map(describePurchase);
    });
    const charge = jest.spyOn(appleIap, 'purchaseProduct');
    charge.mockImplementation(async (productIdentifier, buyerId) => {
      count += 1;
      const purchase = { transactionId: `t${count}`, productIdentifier, buyerId };
      apple.unfinished.push(purchase);
      if (!apple.isLate) apple.receipt += 1;
      return describePurchase(purchase);
    });
    const finish = jest.spyOn(appleIap, 'finishPurchase').mockImplementation(async id => {
      if (!apple.canFinish) return;
      apple.unfinished = apple.unfinished.filter(({ transactionId }) => transactionId !== id);
    });
    return { apple, charge, finish };
  }

  test('a receipt is on the device while it is sent, and is finished only once accepted', async () => {
    const { charge, finish } = mockAppStore();
    const { play, posts, successCallback } = await start([{ ...accepted, delayMs: 2000 }]);
    await play(buy(1, successCallback), buy(1, successCallback));
    await wait(1000);
    expect(await readOpenOrders()).toEqual([kept(1)]);
    expect(finish).not.toHaveBeenCalled();
    await wait();
    expect(posts.map(({ body }) => body)).toEqual([
      { itemId: 1, paymentOption: 7, iapReceiptInBase64: 'r1' },
    ]);
    expect(await readOpenOrders()).toEqual([]);
    expect(finish.mock.calls).toEqual([['t1']]);
    expect([charge.mock.calls.length, successCallback.mock.calls.length]).toEqual([1, 1]);
  });

  test.each([
    [new StoreError(StoreErrorCode.SignInCancelled), '取消登录'],
    [new StoreError(StoreErrorCode.Cancelled), '取消购买'],
    [new Error('unexpected'), '该设备无法购买，请检查设置'],
  ])('a purchase that ends in %s leaves nothing behind', async (error, toast) => {
    mockAppStore().charge.mockRejectedValue(error);
    const { play, read, posts, toasts } = await start([]);
    await play(buy());
    await wait();
    expect({ posts, toasts }).toEqual({ posts: [], toasts: [toast] });
    expect(read(selectLoadingMaskIsVisible)).toBe(false);
  });

  test('a refused receipt is submitted again even if the device could not store it', async () => {
    const { finish } = mockAppStore();
    jest.spyOn(appleIapStorage, 'saveFailedTransactions').mockRejectedValue(new Error('full'));
    const { play, read, posts, toasts } = await start([refused, accepted]);
    await play(buy());
    await wait();
    expect(finish).not.toHaveBeenCalled();
    await play(resubmitFailedIapTransactions({}));
    await wait();
    expect(posts).toHaveLength(2);
    expect(toasts).toEqual(['凭证无效', '充值中断。\n请点下“请刷新”', '充值成功']);
    expect(read(selectOpenOrders)).toEqual([]);
  });

  test.each<[string, Reply[], number[], string[]]>([
    ['accepted', [accepted, accepted, accepted], [4], ['充值成功']],
    ['refused', [accepted, refused, accepted], [2, 4], ['凭证无效']],
    ['lost', [accepted, 'lost'], [2, 3, 4], [expect.stringContaining('网络连接错误')]],
  ])("of the user's three kept orders the second is %s", async (_, replies, left, texts) => {
    const { finish } = mockAppStore();
    // Older versions stored no buyer.
    const list = [kept(1), kept(2), { ...kept(3), buyerId: undefined }, kept(4, 2)];
    await appleIapStorage.saveFailedTransactions(list);
    const { play, read, posts, toasts, successCallback } = await start([...replies]);
    await play(resubmitFailedIapTransactions({ successCallback }));
    await wait();
    expect(posts).toHaveLength(replies.length);
    expect(toasts).toEqual(texts);
    expect(successCallback).toHaveBeenCalledTimes(left.length === 1 ? 1 : 0);
    const remaining = await readOpenOrders();
    expect(remaining?.map(({ itemId }) => itemId).sort()).toEqual(left);
    expect(finish).toHaveBeenCalledTimes(list.length - left.length);
    expect(read(selectUserInfo)).toMatchObject({ currentPoint: list.length - left.length });
  });

  test('a resubmission waits for the order of a wallet, and both take only their own result', async () => {
    mockAppStore();
    const sdk = jest.spyOn(weixin.operations, 'pay').mockResolvedValue(-2);
    const { play, read, posts, toasts } = await start([{ ...order, delayMs: 2000 }, refused]);
    await play(setFailedIapTransactions([kept(2)]), payWechat({ itemId: 3 }));
    await play(resubmitFailedIapTransactions({}));
    await wait();
    expect(posts.map(({ path }) => path)).toEqual(['/purchaseOrders', '/purchaseOrders/iap']);
    expect(sdk).toHaveBeenCalledTimes(1);
    expect(toasts.sort()).toEqual(['凭证无效', '支付取消']);
    expect(read(selectOpenOrders)).toEqual([{ ...kept(2), isRefused: true }]);
  });

  test('a new purchase also submits older receipts, without a toast', async () => {
    mockAppStore();
    await appleIapStorage.saveFailedTransactions([kept(2)]);
    const { play, posts, toasts } = await start([accepted, accepted]);
    await play(buy());
    await wait();
    expect(posts.map(({ body }) => body.iapReceiptInBase64)).toEqual(['r1', 'r2']);
    expect(toasts).toEqual([ACCEPTED]);
    expect(await readOpenOrders()).toEqual([]);
  });

  test.each([
    ['that the app never saw is restored', [], restore, '充值成功'],
    ['whose receipt was on its way is restored', [kept(1)], restore, '充值成功'],
    ['that the app never saw is bought again', [], buy(), ACCEPTED],
  ])('a purchase %s without a charge', async (_, list, action, toast) => {
    const { charge, finish } = mockAppStore(bought(1));
    await appleIapStorage.saveFailedTransactions(list);
    const { play, posts, toasts } = await start([accepted]);
    await play(action);
    await wait();
    expect(charge).not.toHaveBeenCalled();
    expect(posts.map(({ body }) => body.itemId)).toEqual([1]);
    expect(finish.mock.calls).toEqual([['t1']]);
    expect(toasts).toEqual([toast]);
  });

  type Apple = ReturnType<typeof mockAppStore>['apple'];
  type Step = ReturnType<typeof buy> | typeof press | typeof restore | ((apple: Apple) => void);
  const set =
    (changes: Partial<Apple>): Step =>
    apple =>
      Object.assign(apple, changes);
  const late = set({ isLate: true });
  const renew = set({ receipt: 9 });

  test.each<[string, Reply[], Step[], string[]]>([
    [
      'the same package is bought again and the receipt is late',
      [accepted, accepted],
      [buy(), late, buy()],
      ['1 r1', '1 r2'],
    ],
    [
      'another package is bought after a lost response and the receipt is late',
      ['lost', accepted, accepted],
      [buy(), late, buy(2)],
      ['1 r1', '2 r2', '1 r1'],
    ],
    [
      'two refused orders are submitted again',
      [refused, refused, accepted, accepted],
      [buy(), late, buy(2), press],
      ['1 r1', '2 r1', '1 r2', '2 r3'],
    ],
    [
      'the response is lost twice and Apple renews the receipt',
      ['lost', 'lost', accepted],
      [buy(), renew, restore, press],
      ['1 r1', '1 r1', '1 r1'],
    ],
    [
      'the response to a new receipt is lost',
      [refused, 'lost', accepted],
      [buy(), press, renew, press],
      ['1 r1', '1 r2', '1 r2'],
    ],
    [
      'two purchases are restored with one receipt',
      [accepted, accepted],
      [set({ unfinished: [bought(1), bought(2)] }), restore, press],
      ['1 r0', '2 r1'],
    ],
    [
      'Apple could not finish an accepted purchase',
      [accepted, accepted, accepted],
      [set({ canFinish: false }), buy(), restore, set({ canFinish: true }), buy(), restore],
      ['1 r1', '1 r2'],
    ],
  ])(
    'no receipt serves two purchases, or one purchase twice, when %s',
    async (_, replies, steps, expected) => {
      const { apple } = mockAppStore();
      const posts: string[] = [];
      for (const step of steps) {
        if (typeof step === 'function') {
          step(apple);
          continue;
        }
        // Every step starts the app anew.
        const app = await start(replies);
        await app.play(step);
        await wait();
        posts.push(...app.posts.map(({ body }) => `${body.itemId} ${body.iapReceiptInBase64}`));
      }
      expect(posts).toEqual(expected);
      expect(apple.unfinished).toEqual([]);
      expect(await readOpenOrders()).toEqual([]);
    },
  );

  test('an accepted receipt is not sent again even if the device could not store the order', async () => {
    const { apple } = mockAppStore();
    jest.spyOn(appleIapStorage, 'saveFailedTransactions').mockRejectedValue(new Error('full'));
    const { play, posts } = await start([accepted, accepted]);
    await play(buy());
    await wait();
    apple.isLate = true;
    await play(buy(2));
    await wait();
    expect(posts.map(({ body }) => body.iapReceiptInBase64)).toEqual(['r1', 'r2']);
  });

  test('two kept orders with one receipt are submitted with two', async () => {
    mockAppStore(bought(1), bought(2));
    await appleIapStorage.saveFailedTransactions([
      kept(2),
      { ...kept(1), iapReceiptInBase64: 'r2' },
    ]);
    const { play, posts, toasts } = await start([accepted, accepted]);
    await play(press);
    await wait();
    expect(posts.map(({ body }) => [body.itemId, body.iapReceiptInBase64])).toEqual([
      [2, 'r2'],
      [1, 'r3'],
    ]);
    expect(toasts).toEqual(['充值成功']);
  });

  test("a purchase waits for a new receipt while another user's order has the present one", async () => {
    const { apple } = mockAppStore(bought(1, 2));
    Object.assign(apple, { isLate: true, canRenew: false });
    await appleIapStorage.saveFailedTransactions([kept(1, 2)]);
    const { play, posts, toasts } = await start([accepted]);
    for (const action of [buy(2), restore, press]) {
      await play(action);
      await wait();
    }
    expect(posts).toEqual([]);
    expect(toasts).toEqual(Array(2).fill('充值中断。\n请点下“请刷新”'));
    apple.canRenew = true;
    await play(press);
    await wait();
    expect(posts.map(({ body }) => body.iapReceiptInBase64)).toEqual(['r2']);
    expect(await readOpenOrders()).toEqual([kept(1, 2)]);
  });

  test('a refused order is dropped once Apple no longer lists its purchase, and no success is reported', async () => {
    const { apple } = mockAppStore();
    apple.canBeAsked = false;
    await appleIapStorage.saveFailedTransactions([{ ...kept(1), isRefused: true }]);
    const { play, posts, read, toasts, credit } = await start([refused]);
    await play(press);
    await wait();
    expect(read(selectOpenOrders)).toHaveLength(1);
    apple.canBeAsked = true;
    credit();
    await play(press);
    await wait();
    expect(read(selectOpenOrders)).toEqual([]);
    expect(posts).toHaveLength(1);
    expect(toasts).toEqual(['凭证无效']);
    expect(read(selectUserInfo).currentPoint).toBe(1);
  });

  test('a press that waits for a restore charges nobody once its user has signed out', async () => {
    const { charge } = mockAppStore();
    const list = new Promise<[]>(resolve => setTimeout(() => resolve([]), 1000));
    jest.spyOn(appleIap, 'getUnfinishedPurchases').mockReturnValueOnce(list);
    const { play, read } = await start([]);
    await play(restore, buy());
    expect(read(selectIsAppleBusy)).toBe(true);
    await play(setAuthTokens(undefined), setAuthTokens({ authToken: 'b' }), setUserInfo({ id: 2 }));
    await wait();
    expect(charge).not.toHaveBeenCalled();
    expect(read(selectIsAppleBusy)).toBe(false);
  });

  test('an accepted purchase that is booked late reaches the balance', async () => {
    mockAppStore();
    const { play, read, credit } = await start([{ body: {} }]);
    await play(buy());
    await wait();
    credit();
    await play(syncCurrentRoute({ fullPath: 'Setting' }));
    await wait();
    expect(read(selectUserInfo).currentPoint).toBe(1);
  });

  test('a refused order is restored silently', async () => {
    mockAppStore(bought(1));
    const { play, posts, toasts } = await start([refused]);
    await play(restore);
    await wait();
    expect(posts).toHaveLength(1);
    expect(toasts).toEqual([]);
  });

  test("another user's purchase is neither restored nor reused, and the user is told", async () => {
    const { charge } = mockAppStore(bought(1, 2));
    const { play, posts, toasts } = await start([]);
    await play(restore, buy());
    await wait();
    expect(charge).not.toHaveBeenCalled();
    expect(posts).toEqual([]);
    expect(toasts).toEqual([expect.stringContaining('另一账号')]);
  });

  test('a purchase during which the user changes waits for its buyer', async () => {
    const { charge } = mockAppStore();
    const purchase = { ...bought(1), transactionReceipt: 'r1' };
    charge.mockImplementation(
      () => new Promise(resolve => setTimeout(() => resolve(purchase), 1000)),
    );
    const { play, posts, toasts } = await start([]);
    await play(buy());
    await play(setUserInfo({ id: 2 }));
    await wait();
    expect({ posts, toasts }).toEqual({ posts: [], toasts: [] });
    expect(await readOpenOrders()).toEqual([kept(1)]);
  });

  type Begin = (successCallback: () => void) => UnknownAction;
  test.each<[string, FailedPurchaseOrder[], Begin]>([
    ['a purchase', [], done => buy(1, done)],
    ['a resubmission', [kept(1)], done => resubmitFailedIapTransactions({ successCallback: done })],
    ['a restore', [kept(1)], () => restore],
  ])('%s that Apple finishes late is not told to the next user', async (_, orders, begin) => {
    await appleIapStorage.saveFailedTransactions(orders);
    const { finish } = mockAppStore(...orders.map(() => bought(1)));
    finish.mockImplementation(() => new Promise(resolve => setTimeout(resolve, 1000)));
    const { play, toasts, successCallback } = await start([accepted]);
    await play(begin(successCallback));
    await wait(500);
    expect(finish).toHaveBeenCalled();
    await play(setUserInfo({ id: 2 }));
    await wait();
    expect({ toasts, calls: successCallback.mock.calls }).toEqual({ toasts: [], calls: [] });
  });
});
