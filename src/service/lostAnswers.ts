/**
 * When the answer of a payment is lost, nobody knows whether it was carried out. The balance and the
 * user's entries are then read anew, past the cache, before anything can be paid again.
 */
import type { SagaIterator } from 'redux-saga';
import { all, call, delay, put, race, select, take } from 'redux-saga/effects';
import {
  type ApiFailure,
  type ApiResult,
  invalidateFetchResult,
  type RequestEntry,
  type RequestPayload,
  requests,
  withoutCallbacks,
} from './httpAction';
import { selectIsSignedIn } from './selectors';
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

export function* rereadAfterLoss({ rereadWhenLost = [] }: RequestEntry): SagaIterator<void> {
  yield put(invalidateFetchResult(rereadWhenLost));
  // Nobody has seen what was never asked for.
  const seen = rereadWhenLost.filter(name => lastRuns.has(name));
  yield all(seen.map(name => call(reread, name)));
}

/** Asks until the server answers: without a connection nothing can be paid either. */
function* reread(name: string): SagaIterator<void> {
  const { success, failure } = requests[name];
  const quietly = { refreshing: true, disableLoadingMask: true, disableErrorInfo: true };
  while (yield select(selectIsSignedIn)) {
    yield put({ type: name, payload: { ...lastRuns.get(name), ...quietly } });
    const { failed }: { failed?: { payload: ApiFailure } } = yield race({
      succeeded: take(success.type),
      failed: take(failure.type),
    });
    if (!failed || wasRefused(failed.payload)) return;
    yield delay(RETRY_MS);
  }
}
