/** Keeps the balance in the store right after payments and prizes. */
import type { SagaIterator } from 'redux-saga';
import { delay, put, race, select, take, takeLatest } from 'redux-saga/effects';
import { getUserInfo } from './endpoints/user';
import { type ApiFailure, invalidateFetchResult, namesOf } from './httpAction';
import { removeCacheValues } from './responseCache';
import { guarded } from './sagas/guarded';
import { selectIsSignedIn } from './selectors';
import { wasRefused } from './tokens';

const RETRY_MS = 3_000;
const LONGEST_PAUSE_MS = 30_000;

type Ending = { failed?: { payload: ApiFailure } };

/** Reads the balance from the server, and retries until it responds. */
export function* readBalance(longestPause = RETRY_MS): SagaIterator<void> {
  // Another screen's read ends the loop too, so the cache must not answer it with the old balance.
  removeCacheValues(getUserInfo.type);
  let pause = RETRY_MS;
  while (yield select(selectIsSignedIn)) {
    yield put(getUserInfo({ refreshing: true, disableLoadingMask: true, disableErrorInfo: true }));
    const { failed }: Ending = yield race({
      succeeded: take(getUserInfo.success),
      failed: take(getUserInfo.failure),
    });
    if (!failed || wasRefused(failed.payload)) return;
    yield delay(pause);
    pause = failed.payload.httpStatus ? Math.min(pause * 2, longestPause) : RETRY_MS;
  }
}

const isBalanceStale = (action: { type: string }) =>
  invalidateFetchResult.match(action) && namesOf(action.payload).includes(getUserInfo.type);

export function* balanceSaga(): SagaIterator<void> {
  // Nobody waits for this read, so phones ask a server that is down ever more rarely.
  yield takeLatest(
    isBalanceStale,
    guarded(() => readBalance(LONGEST_PAUSE_MS)),
  );
}
