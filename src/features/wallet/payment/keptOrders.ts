/**
 * Apple takes the money before the service has seen the order. So an order is kept on the device
 * from before it is sent until the service has accepted it. The last few accepted ones stay, marked,
 * because their receipts are used up.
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

const isSameAs = (order: Order) => (other: Order) => keyOf(other) === keyOf(order);

/** Of several orders for one purchase the last one counts. The accepted ones come first. */
function mergeOrders(orders: Order[]): Order[] {
  const merged = [...new Map(orders.map(order => [keyOf(order), order])).values()];
  const accepted = merged.filter(({ isAccepted }) => isAccepted);
  return [...accepted.slice(-5), ...merged.filter(({ isAccepted }) => !isAccepted)];
}

/** A purchase whose buyer is unknown counts as the current user's. */
export const isBoughtBy =
  (userId?: number) =>
  ({ buyerId = userId }: { buyerId?: number }) =>
    buyerId === userId;

/** The user's orders that the service has not accepted yet. */
export const openOrdersOf = (orders: Order[] | undefined, userId?: number) =>
  (orders ?? []).filter(isBoughtBy(userId)).filter(({ isAccepted }) => !isAccepted);

/**
 * Merges the device's list with the store's: either can lack orders after a failed read or write.
 */
function* readOrders(): SagaIterator<Order[]> {
  const onDevice: Order[] | undefined = yield call(appleIapStorage.getFailedTransactions);
  const inStore: Order[] | undefined = yield select(selectFailedTransactions);
  return mergeOrders([...(onDevice ?? []), ...(inStore ?? [])]);
}

function* writeOrders(orders: Order[]): SagaIterator<void> {
  yield put(setFailedIapTransactions(orders));
  // A failed write must not stop the order. Apple still lists the purchase as unfinished.
  yield call(() => appleIapStorage.saveFailedTransactions(orders).catch(reportProblem));
}

function* keepOrder(order: Order): SagaIterator<void> {
  yield call(writeOrders, mergeOrders([...(yield call(readOrders)), order]));
}

function* dropOrder(order: Order): SagaIterator<void> {
  const orders: Order[] = yield call(readOrders);
  const others = orders.filter(other => !isSameAs(order)(other));
  yield call(writeOrders, others);
}

/** Keeps the order of a purchase and returns it, or the earlier one with the receipt that it used. */
export function* keepPurchase(order: Order): SagaIterator<Order> {
  const orders: Order[] = yield call(readOrders);
  const kept = orders.find(isSameAs(order)) ?? order;
  yield call(keepOrder, kept);
  return kept;
}

/**
 * Returns what Apple lists as unfinished and the service has not accepted yet. If Apple failed to
 * finish an accepted purchase, this finishes it.
 */
export function* findUnfinished(refresh: ReceiptRefresh): SagaIterator<StorePurchase[]> {
  const unfinished: StorePurchase[] = (yield call(appleIap.getUnfinishedPurchases, refresh)) ?? [];
  const orders: Order[] = yield call(readOrders);
  const isAccepted = (purchase: StorePurchase) =>
    orders.some(order => order.isAccepted && order.transactionId === purchase.transactionId);
  for (const { transactionId } of unfinished.filter(isAccepted)) {
    yield call(appleIap.finishPurchase, transactionId);
  }
  return unfinished.filter(purchase => !isAccepted(purchase));
}

/**
 * Whether no other purchase has used the order's receipt. Apple has one receipt for all purchases,
 * and the service may credit a receipt only once but accept it every time.
 */
function* hasFreeReceipt(order: Order): SagaIterator<boolean> {
  const orders: Order[] = yield call(readOrders);
  const user = orders.find(
    ({ iapReceiptInBase64: receipt, isRefused }) =>
      receipt === order.iapReceiptInBase64 && !isRefused,
  );
  return !user || isSameAs(order)(user);
}

type Manner = { isSilent: boolean };

/**
 * Returns the order with the receipt to send, or nothing while there is none. After a lost response
 * the same receipt is sent again, because a newer one could be credited a second time. Otherwise the
 * newest is: Apple can add a purchase to the receipt hours late. Only a press may ask for a new one.
 */
function* renewReceipt(order: Order, { isSilent }: Manner): SagaIterator<Order | undefined> {
  if (!order.isRefused && (yield call(hasFreeReceipt, order))) return order;
  const refresh: ReceiptRefresh = isSilent ? 'never' : 'always';
  const unfinished: StorePurchase[] | undefined = yield call(
    appleIap.getUnfinishedPurchases,
    refresh,
  );
  const paid = unfinished?.find(({ transactionId }) => transactionId === order.transactionId);
  if (unfinished && !paid && order.transactionId && order.isRefused) {
    // The purchase was submitted and finished on another device.
    yield call(dropOrder, order);
    return undefined;
  }
  const iapReceiptInBase64 = paid?.transactionReceipt ?? order.iapReceiptInBase64;
  const isFree: boolean = yield call(hasFreeReceipt, { ...order, iapReceiptInBase64 });
  const renewed = { ...order, iapReceiptInBase64, isRefused: !isFree };
  yield call(keepOrder, renewed);
  return isFree ? renewed : undefined;
}

/**
 * Submits an order, and returns nothing if it has to wait for a new receipt. Apple's transaction is
 * finished only once the service has accepted the order.
 */
export function* submitOrder(
  userId: number,
  order: Order,
  manner: Manner,
): SagaIterator<OrderResult | undefined> {
  const ready: Order | undefined = yield call(renewReceipt, order, manner);
  if (!ready) return undefined;
  const flags = { disableLoadingMask: manner.isSilent, disableErrorInfo: manner.isSilent };
  const result: OrderResult = yield call(sendOrder, userId, { ...ready, ...flags });
  if (!result.ok) {
    if (wasRefused(result)) yield call(keepOrder, { ...ready, isRefused: true });
    return result;
  }
  yield updateBalance();
  yield call(expectLateBooking);
  yield call(keepOrder, { ...ready, isAccepted: true });
  if (ready.transactionId) yield call(appleIap.finishPurchase, ready.transactionId);
  return result;
}

/** `isWaiting`: an order couldn't be sent, because Apple has no new receipt yet. */
export type Round = { accepted: number; left: number; isWaiting: boolean };

/** Submits the user's kept orders. A refused one stays, and a lost response ends the round. */
export function* submitKeptOrders(userId: number, manner: Manner): SagaIterator<Round> {
  const open = openOrdersOf(yield call(readOrders), userId);
  let accepted = 0;
  let isWaiting = false;
  for (const order of open) {
    const result: OrderResult | undefined = yield call(submitOrder, userId, order, manner);
    if (!result) isWaiting = true;
    else if (result.ok) accepted += 1;
    else if (!wasRefused(result)) break;
  }
  const left = openOrdersOf(yield call(readOrders), userId).length;
  return { accepted, left, isWaiting };
}
