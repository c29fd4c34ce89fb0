/**
 * Apple takes the money before the service has seen the order. So an order is kept on the device
 * from before it is sent until the service has accepted it.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { appleIapStorage, type FailedPurchaseOrder } from '@/foundation/storage';
import { appleIap, type ReceiptRefresh, type StorePurchase } from '@/platform/appleIap';
import { reportProblem } from '@/service/problems';
import { setFailedIapTransactions } from '@/service/sagaActions';
import { selectFailedTransactions } from '@/service/selectors';
import { wasRefused } from '@/service/tokens';
import { expectLateBooking, type OrderResult, sendOrder, updateBalance } from './effects';

type Order = FailedPurchaseOrder;

/** Several purchases can share one receipt. */
const keyOf = (order: Order) => order.transactionId ?? order.iapReceiptInBase64;

const isOtherThan = (order: Order) => (other: Order) => keyOf(other) !== keyOf(order);

/** A purchase whose buyer is unknown counts as the current user's. */
export const isBoughtBy =
  (userId?: number) =>
  ({ buyerId = userId }: { buyerId?: number }) =>
    buyerId === userId;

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

/** Keeps an order, in place of an earlier one for the same purchase. */
export function* keepOrder(order: Order): SagaIterator<void> {
  const kept: Order[] = yield call(readKeptOrders);
  yield call(writeKeptOrders, [...kept.filter(isOtherThan(order)), order]);
}

type Manner = { isSilent: boolean };

/** Only an accepted order leaves the list, and only then is Apple's transaction finished. */
export function* submitOrder(
  userId: number,
  order: Order,
  { isSilent }: Manner,
): SagaIterator<OrderResult> {
  const flags = { disableLoadingMask: isSilent, disableErrorInfo: isSilent };
  const result: OrderResult = yield call(sendOrder, userId, { ...order, ...flags });
  if (!result.ok) {
    if (wasRefused(result)) yield call(keepOrder, { ...order, isRefused: true });
    return result;
  }
  yield updateBalance();
  yield call(expectLateBooking);
  const kept: Order[] = yield call(readKeptOrders);
  yield call(writeKeptOrders, kept.filter(isOtherThan(order)));
  if (order.transactionId) yield call(appleIap.finishPurchase, order.transactionId);
  return result;
}

/**
 * Apple can add a purchase to the receipt hours late, so every submission sends the receipt as it is
 * now. If the service has refused an order before, a press asks Apple for a new one.
 */
function* renewReceipts(orders: Order[], { isSilent }: Manner): SagaIterator<Order[]> {
  const refresh: ReceiptRefresh =
    !isSilent && orders.some(({ isRefused }) => isRefused) ? 'always' : 'never';
  const unfinished: StorePurchase[] = yield call(appleIap.getUnfinishedPurchases, refresh);
  return orders.map(order => {
    const paid = unfinished.find(({ transactionId }) => transactionId === order.transactionId);
    return { ...order, iapReceiptInBase64: paid?.transactionReceipt ?? order.iapReceiptInBase64 };
  });
}

export type Round = { accepted: number; left: number };

/** Submits the user's kept orders. A refused one stays, and a lost response ends the round. */
export function* submitKeptOrders(userId: number, manner: Manner): SagaIterator<Round> {
  const kept: Order[] = yield call(readKeptOrders);
  const own = kept.filter(isBoughtBy(userId));
  const orders: Order[] = own.length > 0 ? yield call(renewReceipts, own, manner) : own;
  let accepted = 0;
  for (const order of orders) {
    const result: OrderResult = yield call(submitOrder, userId, order, manner);
    if (result.ok) accepted += 1;
    else if (!wasRefused(result)) break;
  }
  return { accepted, left: orders.length - accepted };
}
