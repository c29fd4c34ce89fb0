/**
 * When the answer of a payment is lost, nobody knows whether it was carried out. The balance and the
 * user's entries are then read anew, past the cache, before anything can be paid again.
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

/** What each of these requests was last asked for, to ask the same again. */
const lastRuns = new Map<string, object>();
let rereadNames: Set<string> | undefined;

/** Other payloads hold passwords and receipts, which have no business staying in memory. */
export function rememberRun(name: string, payload: RequestPayload | undefined) {
  rereadNames ??= new Set(Object.values(requests).flatMap(entry => entry.rereadWhenLost ?? []));
  if (!rereadNames.has(name)) return;
  lastRuns.set(name, withoutCallbacks(payload ?? {}));
}

export const isLost = ({ rereadWhenLost }: RequestEntry, result: ApiResult): boolean =>
  rereadWhenLost !== undefined && !result.ok && !wasRefused(result);

export function* rereadAfterLoss({ name, rereadWhenLost = [] }: RequestEntry): SagaIterator<void> {
  // It may have been carried out, so what a success makes stale is dropped too.
  yield put(invalidateFetchResult([...new Set([...rereadWhenLost, ...staleRepliesAfter(name)])]));
  yield all(rereadWhenLost.map(read => call(reread, read)));
}

/**
 * The balance always matters. Any other outcome does only while the store holds it: it was never
 * asked for otherwise, or its screen has closed.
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

/** Asks until the server answers: without a connection nothing can be paid either. */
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
