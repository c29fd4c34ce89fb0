import { channel, type SagaIterator } from 'redux-saga';
import { call, delay, put, select, take, takeLatest, takeLeading } from 'redux-saga/effects';
import { PaymentType } from '@/foundation/constants';
import type { FailedPurchaseOrder } from '@/foundation/storage';
import {
  appleIap,
  StoreError,
  StoreErrorCode,
  type StoreProduct,
  type StorePurchase,
} from '@/platform/appleIap';
import { getUserInfo } from '@/service/endpoints/user';
import {
  buyAppleInAppProduct,
  getAppleInAppProducts,
  restoreAppleInAppProducts,
  resubmitFailedIapTransactions,
  setAppleInAppProducts,
  setBuyIapStatus,
} from '@/service/sagaActions';
import { guarded } from '@/service/sagas/guarded';
import { selectIsSignedIn } from '@/service/selectors';
import { toggleLoadingMask } from '@/service/state/commonUI';
import { toast } from './effects';
import { keepAndSubmit, readKeptOrders, submitKeptOrders } from './keptOrders';

const CANNOT_BUY = '该设备无法购买，请检查设置';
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

function toOrder(
  itemId: number | string,
  purchase: StorePurchase,
): FailedPurchaseOrder | undefined {
  const { transactionId, productIdentifier, transactionReceipt: iapReceiptInBase64 } = purchase;
  if (!productIdentifier || !iapReceiptInBase64) return undefined;
  return { itemId, paymentOption: PaymentType.AppleIAP, iapReceiptInBase64, transactionId };
}

/** Returns the order, or an error message. */
async function purchase(itemId: number | string, product: string) {
  try {
    await ensureCanPay();
    // A purchase of this product that was paid but never credited must not be paid again.
    const unfinished = await appleIap.getUnfinishedPurchases();
    const paid = unfinished.find(({ productIdentifier }) => productIdentifier === product);
    return toOrder(itemId, paid ?? (await appleIap.purchaseProduct(product))) ?? CANNOT_BUY;
  } catch (error) {
    return error instanceof StoreError ? errorTexts[error.code] : CANNOT_BUY;
  }
}

const readBalance = () => put(getUserInfo({ refreshing: true }));

function* buy({ payload }: ReturnType<typeof buyAppleInAppProduct>): SagaIterator<void> {
  const { itemId, appleProductIdentifier, successCallback } = payload;
  if (!itemId || !appleProductIdentifier) return;
  yield put(setBuyIapStatus({ __fetchStatus: 'fetching' }));
  yield put(toggleLoadingMask(true));
  let isAccepted = false;
  try {
    const order: FailedPurchaseOrder | string = yield call(
      purchase,
      itemId,
      appleProductIdentifier,
    );
    if (typeof order === 'string') return yield toast(order);
    isAccepted = yield call(keepAndSubmit, order);
  } finally {
    yield put(toggleLoadingMask(false));
    yield put(
      setBuyIapStatus(
        isAccepted ? { __fetchStatus: 'success', payload: true } : { __fetchStatus: 'failure' },
      ),
    );
  }
  if (!isAccepted) {
    yield delay(INTERRUPTED_DELAY_MS);
    return yield toast(INTERRUPTED);
  }
  yield toast('已付款成功，系统正在处理您的订单，请耐心等待');
  if (successCallback) yield call(guarded(successCallback));

  const older: FailedPurchaseOrder[] = yield call(readKeptOrders);
  if (older.length > 0 && (yield call(submitKeptOrders, { isSilent: true }))) yield readBalance();
}

function* resubmit({ payload }: ReturnType<typeof resubmitFailedIapTransactions>): SagaIterator {
  if (!(yield call(submitKeptOrders, { isSilent: false }))) return;
  yield toast('充值成功');
  payload.successCallback?.();
}

/** Submits purchases that Apple charged for but the app never received, because it was killed. */
function* restore({ payload }: ReturnType<typeof restoreAppleInAppProducts>): SagaIterator<void> {
  const unfinished: StorePurchase[] = yield call(appleIap.getUnfinishedPurchases);
  const kept: FailedPurchaseOrder[] = yield call(readKeptOrders);
  for (const paid of unfinished) {
    if (kept.some(({ transactionId }) => transactionId === paid.transactionId)) continue;
    const itemId = payload.itemIdByProduct[paid.productIdentifier];
    const order = itemId === undefined ? undefined : toOrder(itemId, paid);
    if (!order || !(yield select(selectIsSignedIn))) continue;
    if (!(yield call(keepAndSubmit, order))) continue;
    yield toast('充值成功');
    yield readBalance();
  }
}

export function* appleIapSaga(): SagaIterator<void> {
  // These flows rewrite the kept orders, so a lock runs them one at a time. None is ever cancelled.
  const lock = channel<'free'>();
  lock.put('free');
  const withLock = <Action>(flow: (action: Action) => SagaIterator) =>
    guarded(function* (action: Action) {
      yield take(lock);
      try {
        yield call(flow, action);
      } finally {
        lock.put('free');
      }
    });

  yield takeLatest(getAppleInAppProducts, guarded(loadProducts));
  yield takeLeading(buyAppleInAppProduct, withLock(buy));
  yield takeLeading(resubmitFailedIapTransactions, withLock(resubmit));
  yield takeLeading(restoreAppleInAppProducts, withLock(restore));
}
