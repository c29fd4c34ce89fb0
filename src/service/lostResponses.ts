/**
 * When a payment's response is lost, the payment may or may not have gone through. The balance and
 * the user's entries are then reloaded, bypassing the cache, before anything can be paid again.
 */
import type { SagaIterator } from 'redux-saga';
import { all, call, delay, put, race, select, take } from 'redux-saga/effects';
import { getUserInfo } from './endpoints/user';
import {
  type ApiFailure,
  type ApiResult,
  invalidateFetchResult,
  isRemovalOf,
  type RequestEntry,
  type RequestPayload,
  type ReservedKeys,
  requests,
  withoutCallbacks,
} from './httpAction';
import { staleRepliesAfter } from './invalidation';
import { type ApiRequestName, type RootState, selectIsSignedIn, selectResult } from './selectors';
import { wasRefused } from './tokens';

const RETRY_MS = 3_000;

/** The last payload of each reloadable request, so that the reload sends the same fields. */
const lastRuns = new Map<string, object>();
let rereadNames: Set<string> | undefined;

/** Keeps only the payloads of reloadable requests: others may hold passwords or receipts. */
export function rememberRun(name: string, payload: RequestPayload | undefined) {
  rereadNames ??= new Set(Object.values(requests).flatMap(entry => entry.rereadWhenLost ?? []));
  if (!rereadNames.has(name)) return;
  lastRuns.set(name, withoutCallbacks(payload ?? {}));
}

export const isLost = ({ rereadWhenLost }: RequestEntry, result: ApiResult): boolean =>
  rereadWhenLost !== undefined && !result.ok && !wasRefused(result);

export function* rereadAfterLoss({ name, rereadWhenLost = [] }: RequestEntry): SagaIterator<void> {
  // The payment may have succeeded, so the caches that a success invalidates are dropped too.
  yield put(invalidateFetchResult([...new Set([...rereadWhenLost, ...staleRepliesAfter(name)])]));
  yield all(rereadWhenLost.map(read => call(reread, read)));
}

/**
 * The balance is always reloaded. Any other request is reloaded only while the store holds its
 * outcome; otherwise it was never sent or its screen has closed.
 */
const isWanted = (state: RootState, name: string): boolean =>
  selectIsSignedIn(state) &&
  (name === getUserInfo.type || selectResult(name as ApiRequestName)(state).status !== undefined);

const quietly: ReservedKeys = {
  refreshing: true,
  disableLoadingMask: true,
  disableErrorInfo: true,
  endsWhenRemoved: true,
};

type Ending = { succeeded?: unknown; failed?: { payload: ApiFailure } };

/** Retries until the server responds. No payment could be sent without a connection anyway. */
function* reread(name: string): SagaIterator<void> {
  const { success, failure } = requests[name];
  while (yield select(isWanted, name)) {
    yield put({ type: name, payload: { ...lastRuns.get(name), ...quietly } });
    const { succeeded, failed }: Ending = yield race({
      succeeded: take(success.type),
      failed: take(failure.type),
      removed: take(isRemovalOf(name)),
    });
    if (succeeded || (failed && wasRefused(failed.payload))) return;
    if (failed) yield delay(RETRY_MS);
  }
}
