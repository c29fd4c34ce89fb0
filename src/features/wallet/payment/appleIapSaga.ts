import { channel, type SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take, takeLatest, takeLeading } from 'redux-saga/effects';
import { PaymentType } from '@/foundation/constants';
import type { FailedPurchaseOrder as Order } from '@/foundation/storage';
import {
  appleIap,
  StoreError,
  StoreErrorCode,
  type StoreProduct,
  type StorePurchase,
} from '@/platform/appleIap';
import {
  buyAppleInAppProduct,
  getAppleInAppProducts,
  restoreAppleInAppProducts,
  resubmitFailedIapTransactions,
  setAppleInAppProducts,
  setBuyIapStatus,
} from '@/service/sagaActions';
import { guarded } from '@/service/sagas/guarded';
import { selectUserId } from '@/service/selectors';
import { toggleLoadingMask } from '@/service/state/commonUI';
import { endSending, startSending } from '@/service/state/sending';
import { isAccountChange } from '@/service/tokens';
import { APPLE, type OrderResult, readUserId, toast, updateBalance } from './effects';
import {
  findUnfinished,
  isBoughtBy,
  keepPurchase,
  type Round,
  submitKeptOrders,
  submitOrder,
} from './keptOrders';

const CANNOT_BUY = '该设备无法购买，请检查设置';
const OTHER_BUYER = '另一账号买的这款点券尚未到账，\n请先登录该账号完成充值';
const INTERRUPTED = '充值中断。\n请点下“请刷新”';
/** The delay lets the request's own failure toast show first. */
const INTERRUPTED_DELAY_MS = 500;

const errorTexts: Record<StoreErrorCode, string> = {
  [StoreErrorCode.SignInCancelled]: '取消登录',
  [StoreErrorCode.Cancelled]: '取消购买',
  [StoreErrorCode.Failed]: CANNOT_BUY,
};

async function ensureCanPay() {
  if (!(await appleIap.canMakePayments())) throw new StoreError(StoreErrorCode.Failed);
}

function* loadProducts({ payload }: ReturnType<typeof getAppleInAppProducts>): SagaIterator<void> {
  if (!payload.products?.length) return;
  yield put(setAppleInAppProducts({ __fetchStatus: 'fetching' }));
  try {
    yield call(ensureCanPay);
    const products: StoreProduct[] = yield call(appleIap.loadProducts, payload.products);
    yield put(setAppleInAppProducts({ __fetchStatus: 'success', payload: products }));
  } catch {
    yield toast(CANNOT_BUY);
    yield put(setAppleInAppProducts({ __fetchStatus: 'failure' }));
  }
}

function toOrder(itemId: number | string, purchase: StorePurchase): Order | undefined {
  const { transactionId, productIdentifier, transactionReceipt, buyerId } = purchase;
  if (!productIdentifier || !transactionReceipt) return undefined;
  return {
    itemId,
    paymentOption: PaymentType.AppleIAP,
    iapReceiptInBase64: transactionReceipt,
    transactionId,
    buyerId,
  };
}

/** Returns the order, or an error message. */
function* purchase(
  userId: number,
  itemId: number | string,
  product: string,
): SagaIterator<Order | string> {
  const isOwn = isBoughtBy(userId);
  try {
    yield call(ensureCanPay);
    // A purchase of this product that was paid but never credited must not be paid again.
    const unfinished: StorePurchase[] = yield call(findUnfinished, 'ifMissing');
    const same = unfinished.filter(({ productIdentifier }) => productIdentifier === product);
    const paid: StorePurchase =
      same.find(isOwn) ?? same[0] ?? (yield call(appleIap.purchaseProduct, product, userId));
    if (!isOwn(paid)) return OTHER_BUYER;
    return toOrder(itemId, paid) ?? CANNOT_BUY;
  } catch (error) {
    return error instanceof StoreError ? errorTexts[error.code] : CANNOT_BUY;
  }
}

/** Returns whether the service accepted the purchase. Every other outcome shows its own toast. */
function* purchaseAndSubmit(
  userId: number,
  itemId: number | string,
  product: string,
): SagaIterator<boolean> {
  yield put(toggleLoadingMask(true));
  const order: Order | string = yield call(purchase, userId, itemId, product);
  if (typeof order === 'string') {
    yield put(toggleLoadingMask(false));
    yield toast(order);
    return false;
  }
  const kept: Order = yield call(keepPurchase, order);
  const result: OrderResult | undefined = yield call(submitOrder, userId, kept, {
    isSilent: false,
  });
  yield put(toggleLoadingMask(false));
  if (result?.ok) return true;
  yield delay(INTERRUPTED_DELAY_MS);
  // The next user must not be told.
  if ((yield select(selectUserId)) === userId) yield toast(INTERRUPTED);
  return false;
}

function* buy({ payload }: ReturnType<typeof buyAppleInAppProduct>): SagaIterator<void> {
  const { itemId, appleProductIdentifier, successCallback } = payload;
  if (!itemId || !appleProductIdentifier) return;
  const userId: number | undefined = yield call(readUserId);
  if (!userId) return;
  let isAccepted = false;
  yield put(setBuyIapStatus({ __fetchStatus: 'fetching' }));
  try {
    isAccepted = yield call(purchaseAndSubmit, userId, itemId, appleProductIdentifier);
  } finally {
    yield put(
      setBuyIapStatus(
        isAccepted ? { __fetchStatus: 'success', payload: true } : { __fetchStatus: 'failure' },
      ),
    );
  }
  // The next user must not be told.
  if (!isAccepted || (yield select(selectUserId)) !== userId) return;
  yield toast('已付款成功，系统正在处理您的订单，请耐心等待');
  if (successCallback) yield call(guarded(successCallback));
  yield call(submitKeptOrders, userId, { isSilent: true });
}

function* resubmit({ payload }: ReturnType<typeof resubmitFailedIapTransactions>): SagaIterator {
  const userId: number | undefined = yield call(readUserId);
  if (!userId) return;
  // Apple may be asked for a new receipt first.
  yield put(toggleLoadingMask(true));
  const round: Round = yield call(submitKeptOrders, userId, { isSilent: false });
  const { accepted, left, isWaiting } = round;
  yield put(toggleLoadingMask(false));
  if ((yield select(selectUserId)) !== userId) return;
  if (left > 0) {
    // A request that fails shows its own toast.
    if (isWaiting) yield toast(INTERRUPTED);
    return;
  }
  // An order that was finished elsewhere shows in the balance, if it was credited.
  if (accepted === 0) return yield updateBalance();
  yield toast('充值成功');
  payload.successCallback?.();
}

/**
 * Submits what the user has paid for but never received. If the app was killed during the purchase,
 * only Apple knows of it.
 */
function* restore({ payload }: ReturnType<typeof restoreAppleInAppProducts>): SagaIterator<void> {
  const userId: number | undefined = yield select(selectUserId);
  if (!userId) return;
  const unfinished: StorePurchase[] = yield call(findUnfinished, 'never');
  for (const paid of unfinished.filter(isBoughtBy(userId))) {
    const itemId = payload.itemIdByProduct[paid.productIdentifier];
    const order = itemId === undefined ? undefined : toOrder(itemId, paid);
    if (order) yield call(keepPurchase, order);
  }
  const { accepted, left }: Round = yield call(submitKeptOrders, userId, { isSilent: true });
  const isOwn = (yield select(selectUserId)) === userId;
  if (isOwn && accepted > 0 && left === 0) yield toast('充值成功');
}

export function* appleIapSaga(): SagaIterator<void> {
  // These flows rewrite the kept orders, so a lock runs them one at a time. None is ever cancelled.
  const lock = channel<'free'>();
  lock.put('free');
  const withLock = <Action>(flow: (action: Action) => SagaIterator) =>
    guarded(function* (action: Action) {
      // A press that waits must not open Apple's sheet for the next user.
      const { isFree } = yield race({ isFree: take(lock), isOver: take(isAccountChange) });
      if (!isFree) return;
      yield put(startSending(APPLE));
      try {
        yield call(flow, action);
      } finally {
        yield put(endSending(APPLE));
        lock.put('free');
      }
    });

  yield takeLatest(getAppleInAppProducts, guarded(loadProducts));
  yield takeLeading(buyAppleInAppProduct, withLock(buy));
  yield takeLeading(resubmitFailedIapTransactions, withLock(resubmit));
  yield takeLeading(restoreAppleInAppProducts, withLock(restore));
}
