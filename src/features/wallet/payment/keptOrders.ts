/**
 * Apple takes the money before the service has seen the order. So an order is kept on the device
 * from before it is sent until the service has accepted it.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appleIapStorage, type FailedPurchaseOrder } from '@/foundation/storage';
import { appleIap } from '@/platform/appleIap';
import { reportProblem } from '@/service/problems';
import { setFailedIapTransactions } from '@/service/sagaActions';
import { selectFailedTransactions } from '@/service/selectors';
import { type OrderResult, sendOrder } from './effects';

type Order = FailedPurchaseOrder;

/** Several purchases can share one receipt. */
const keyOf = (order: Order) => order.transactionId ?? order.iapReceiptInBase64;

/**
 * Merges the device's list with the store's: either can lack orders after a failed read or write.
 */
export function* readKeptOrders(): SagaIterator<Order[]> {
  const onDevice: Order[] | undefined = yield call(appleIapStorage.getFailedTransactions);
  const inStore: Order[] | undefined = yield select(selectFailedTransactions);
  const all = [...(onDevice ?? []), ...(inStore ?? [])];
  return [...new Map(all.map(order => [keyOf(order), order])).values()];
}

function* writeKeptOrders(orders: Order[]): SagaIterator<void> {
  yield put(setFailedIapTransactions(orders));
  // A failed write must not stop the order. Apple still lists the purchase as unfinished.
  yield call(() => appleIapStorage.saveFailedTransactions(orders).catch(reportProblem));
}

/** Returns whether the service accepted the order. Only then is Apple's transaction finished. */
function* submit({ transactionId, ...order }: Order, isSilent: boolean): SagaIterator<boolean> {
  const { ok }: OrderResult = yield call(sendOrder, { ...order, disableLoadingMask: isSilent });
  if (ok && transactionId) yield call(appleIap.finishPurchase, transactionId);
  return ok;
}

/** Returns whether the service accepted the order. If not, it stays kept. */
export function* keepAndSubmit(order: Order): SagaIterator<boolean> {
  const kept: Order[] = yield call(readKeptOrders);
  const others = kept.filter(other => keyOf(other) !== keyOf(order));
  yield call(writeKeptOrders, [...others, order]);
  const isAccepted: boolean = yield call(submit, order, false);
  if (isAccepted) yield call(writeKeptOrders, others);
  return isAccepted;
}

/**
 * Returns whether every kept order was accepted. Otherwise the whole list stays: the service
 * credits a receipt only once.
 */
export function* submitKeptOrders({ isSilent }: { isSilent: boolean }): SagaIterator<boolean> {
  const kept: Order[] = yield call(readKeptOrders);
  for (const order of kept) {
    if (!(yield call(submit, order, isSilent))) return false;
  }
  if (kept.length > 0) yield call(writeKeptOrders, []);
  return true;
}
