import type { Action } from 'redux';
import { channel, type SagaIterator, type Task } from 'redux-saga';
import { call, delay, put, race, select, spawn, take } from 'redux-saga/effects';
import type { PurchaseOrderDto } from '@/foundation/records';
import { readBalance } from '@/service/balance';
import { createPurchaseOrder } from '@/service/endpoints/mall';
import { getUserInfo } from '@/service/endpoints/user';
import {
  type ApiResult,
  invalidateFetchResult,
  type RequestCreator,
  type RequestPayload,
} from '@/service/httpAction';
import { appStateChange } from '@/service/sagaActions';
import { guarded } from '@/service/sagas/guarded';
import { type RootState, selectUserId } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { syncCurrentRoute, toggleErrorInfo, toggleLoadingMask } from '@/service/state/commonUI';
import { endSending, isSending, startSending } from '@/service/state/sending';
import { setUserInfo } from '@/service/state/userInfo';
import { wasRefused } from '@/service/tokens';

export const RETRY_MS = 3_000;

/** The lock's name while the app asks whether a wallet's payment has arrived. */
export const CHECKING = 'checkPayment';

/** Whether an order is being sent or a payment checked. Nothing else can be paid meanwhile. */
export const selectIsOrdering = (state: RootState) =>
  isSending(state, createPurchaseOrder.type) || isSending(state, CHECKING);

/** The lock's name while Apple purchases are made, submitted or restored. */
export const APPLE = 'applePurchases';

export const selectIsAppleBusy = (state: RootState) => isSending(state, APPLE);

const BALANCE = 'rechargedBalance';

/** Whether the balance in the store still lacks a recharge. */
export const selectIsBalanceStale = (state: RootState) => isSending(state, BALANCE);

export const toast = (text: string) => put(toggleErrorInfo({ visible: true, text }));

/**
 * Sends a request and returns its own result, never another caller's. For a guest it opens the
 * sign-in dialog and fails; the request isn't resumed, since the caller has returned by then.
 */
export function* send<Fields, Reply>(
  request: RequestCreator<Fields, Reply>,
  payload: RequestPayload<Fields, Reply>,
): SagaIterator<ApiResult<Reply>> {
  const results = channel<ApiResult<Reply>>();
  const callback = (result: ApiResult<Reply>) => results.put(result);
  let needsSignIn = false;
  yield put({
    type: request.type,
    payload: {
      ...payload,
      onSuccess: { callback },
      onFailure: { callback },
      onSuperseded: () => callback({ ok: false }),
      onSignInNeeded: () => {
        needsSignIn = true;
        callback({ ok: false });
      },
    },
  });
  const result: ApiResult<Reply> = yield take(results);
  if (needsSignIn) yield put(startLoginSaga());
  return result;
}

/** The user to whom a payment belongs. Absent when the user's record can't be read. */
export function* readUserId(): SagaIterator<number | undefined> {
  if (!(yield select(selectUserId))) {
    yield put(getUserInfo());
    yield take([setUserInfo.type, getUserInfo.failure.type]);
  }
  return yield select(selectUserId);
}

function* readRecharge(): SagaIterator<void> {
  yield put(startSending(BALANCE));
  try {
    yield call(readBalance);
  } finally {
    yield put(endSending(BALANCE));
  }
}

/** Reads the balance after a recharge, without waiting for it. */
export const updateBalance = () => spawn(guarded(readRecharge));

/** How long after a payment the service may still book it. */
const BOOKING_MS = 10 * 60_000;

/** Whether a screen with the balance appears, or the app itself. */
const showsBalance = (action: Action) =>
  (appStateChange.match(action) && action.payload === 'active') ||
  (syncCurrentRoute.match(action) &&
    ['Setting', 'Setting.AddFund'].includes(action.payload.fullPath ?? ''));

function* readLateBalance(): SagaIterator<void> {
  const end = Date.now() + BOOKING_MS;
  do {
    yield put(invalidateFetchResult(getUserInfo.type));
    yield take(showsBalance);
  } while (Date.now() < end);
}

let lateReads: Task | undefined;

/**
 * Reads the balance now, and for ten minutes whenever a screen with it appears: the service may
 * book a payment late, even one that the wallet has called cancelled.
 */
export function* expectLateBooking(): SagaIterator<void> {
  lateReads?.cancel();
  lateReads = yield spawn(guarded(readLateBalance));
}

/** Waits until something can be paid again. The loading mask shows that the app waits. */
export function* untilUnlocked(): SagaIterator<void> {
  while (yield select(selectIsOrdering)) {
    yield put(toggleLoadingMask(true));
    yield race([take(endSending), delay(RETRY_MS)]);
    yield put(toggleLoadingMask(false));
  }
}

export type OrderResult = ApiResult<PurchaseOrderDto | undefined>;

/** Sends an order for this user, and nothing if another has signed in meanwhile. */
export function* sendOrder(
  userId: number,
  order: Parameters<typeof createPurchaseOrder>[0],
): SagaIterator<OrderResult> {
  // An order that is dispatched during another one would be dropped without a result.
  yield call(untilUnlocked);
  if ((yield select(selectUserId)) !== userId) return { ok: false };
  const result: OrderResult = yield call(() => send(createPurchaseOrder, order));
  // After a lost response the lock holds until the balance has been read.
  if (!result.ok && !wasRefused(result)) yield spawn(untilUnlocked);
  return result;
}
