import type { SagaIterator, Task } from 'redux-saga';
import {
  call,
  cancel,
  cancelled,
  delay,
  fork,
  put,
  race,
  select,
  take,
  takeLatest,
} from 'redux-saga/effects';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { readBalance } from './balance';
import type { PayloadAction } from './createAction';
import { refreshAuthToken } from './endpoints/account';
import { getUserInfo } from './endpoints/user';
import {
  type ApiFailure,
  type ApiResult,
  type ApiSuccess,
  cancelFetch,
  type FetchOptions,
  invalidateFetchResult,
  type RequestEntry,
  type RequestPayload,
  requests,
} from './httpAction';
import { callApiAsync } from './httpCore';
import { staleRepliesAfter } from './invalidation';
import { checkRefresh } from './otherTabs';
import { reportProblem } from './problems';
import { forceRefreshAuthToken } from './sagaActions';
import { guarded } from './sagas/guarded';
import {
  type RootState,
  selectErrorInfo,
  selectNetworkActivityIndicatorVisible,
} from './selectors';
import {
  type ErrorInfo,
  toggleErrorInfo,
  toggleLoadingMask,
  toggleNetworkActivityIndicatorVisible,
} from './state/commonUI';
import { endSending, isSending, startSending } from './state/sending';
import {
  AWAITS_SIGN_IN,
  attachRequestToken,
  CANCELLED,
  isAccountChange,
  isForUser,
  renewToken,
  tryRefreshAuthTokenIfAvailable,
  wasRefused,
} from './tokens';

const REPLY_TIMEOUT_MS = 30_000;
/** In bytes per millisecond, so 100 kB a second: a post can hold several photos. */
const SLOWEST_UPLOAD = 100;
const RETRY_DELAY_MS = 500;

type Payload = RequestPayload | undefined;

type RequestAction = PayloadAction<Payload>;

export function* requestSaga(): SagaIterator<void> {
  yield fork(watchRequests);
  yield takeLatest(forceRefreshAuthToken, guarded(tryRefreshAuthTokenIfAvailable));
}

const isRequest = ({ type }: { type: string }) => type in requests;
const run = guarded(({ type, payload }: RequestAction) => runRequest(requests[type], payload));

/**
 * Runs every request action. A newer action cancels the older run of the same name, unless it is
 * `sentOnce`: by then such a run has its response and only has to report it. There is one watcher
 * for all requests, because a hundred watchers would each test every action.
 */
function* watchRequests(): SagaIterator<void> {
  const running = new Map<string, Task>();
  while (true) {
    const action: RequestAction = yield take(isRequest);
    const older = running.get(action.type);
    if (older && !requests[action.type].sentOnce) yield cancel(older);
    running.set(action.type, yield fork(run, action));
  }
}

/** The result of a run. `url` is absent if nothing was sent. */
type Outcome = { result: ApiResult; url?: string; isRead?: boolean };

/** Runs one request, from its action to its success or failure. */
function* runRequest(entry: RequestEntry, payload: Payload): SagaIterator<void> {
  if (entry.sentOnce) {
    yield call(runLocked, entry, payload);
    return;
  }
  try {
    const outcome: Outcome = yield call(attempt, entry, payload, false);
    if (entry.name === refreshAuthToken.type) {
      outcome.result = yield call(checkRefresh, outcome.result, exchange);
    }
    yield call(report, entry, payload, outcome);
  } finally {
    if (yield cancelled()) callBack(payload?.onSuperseded, undefined);
  }
}

/**
 * Runs a `sentOnce` request under its lock. If the response to a payment is lost, the payment may
 * have succeeded, so the lock holds until the balance has been read.
 */
function* runLocked(entry: RequestEntry, payload: Payload): SagaIterator<void> {
  const { name } = entry;
  const state: RootState = yield select();
  if (isSending(state, name)) return;
  yield put(startSending(name));
  let outcome: Outcome | undefined;
  try {
    outcome = yield call(attempt, entry, payload, false);
    const stale = staleRepliesAfter(name);
    const { result, url } = outcome as Outcome;
    const isLost = url && !result.ok && !wasRefused(result);
    if (isLost && !entry.costsNothing && stale.includes(getUserInfo.type)) {
      yield call(report, entry, payload, outcome as Outcome);
      outcome = undefined;
      yield put(invalidateFetchResult(stale.filter(read => read !== getUserInfo.type)));
      yield call(readBalance);
    }
  } finally {
    yield put(endSending(name));
  }
  // Report only after the lock is released: the callback may send the next paid request.
  if (outcome) yield call(report, entry, payload, outcome);
}

function* attempt(entry: RequestEntry, payload: Payload, isRetry: boolean): SagaIterator<Outcome> {
  let url: string;
  let options: FetchOptions;
  try {
    [url, options] = entry.fetchArgs(payload as never);
  } catch (error) {
    reportProblem(error);
    return { result: { ok: false, message: GENERAL_HTTP_ERROR } };
  }

  const isRead = options.method === 'GET';
  const resume = guarded(() => runRequest(entry, payload));
  const missingToken: ApiFailure | undefined = yield call(
    attachRequestToken,
    options,
    resume,
    payload?.onSignInNeeded,
  );
  if (missingToken) return { result: missingToken, isRead };

  const result: ApiResult = yield call(exchange, entry, payload, url, options);
  if (result.ok || result.httpStatus !== 401 || isRetry) return { result, url, isRead };
  const renewed: { token?: string; failure?: ApiFailure } = yield call(renewToken, options);
  if (!renewed.token) return { result: renewed.failure ?? result, url, isRead };
  const { accountChanged }: Ending = yield race({
    isOver: delay(RETRY_DELAY_MS),
    ...(isForUser(entry, options) && { accountChanged: take(isAccountChange) }),
  });
  if (accountChanged) return { result: { ok: false }, url };
  return yield call(attempt, entry, payload, true);
}

type Ending = {
  reply?: ApiResult;
  isCancelled?: unknown;
  isLate?: boolean;
  accountChanged?: unknown;
};

/** The length of all texts in a body. `JSON.stringify` would copy a post's photos once more. */
function sizeOf(body: unknown): number {
  if (typeof body === 'string') return body.length;
  if (typeof body !== 'object' || !body) return 0;
  return Object.values(body).reduce((sum: number, part) => sum + sizeOf(part), 0);
}

/** Waits for the response while the loading mask and the activity indicator show. */
function* exchange(
  entry: RequestEntry,
  payload: Payload,
  url: string,
  options: FetchOptions,
): SagaIterator<ApiResult> {
  const hasMask = !(
    entry.disableLoadingMask ||
    payload?.disableLoadingMask === true ||
    payload?.refreshing === true
  );
  const wasActive: boolean = yield select(selectNetworkActivityIndicatorVisible);
  if (!wasActive) yield put(toggleNetworkActivityIndicatorVisible(true));
  if (hasMask) yield put(toggleLoadingMask(true));
  const abort = new AbortController();
  const abortable = { ...options, signal: abort.signal };
  try {
    const { reply, isCancelled, isLate, accountChanged }: Ending = yield race({
      reply: call(callApiAsync, url, abortable, {
        actionName: entry.name,
        forceFetch: payload?.refreshing,
        ...entry.cacheOptions,
      }),
      isCancelled: take(cancelFetch),
      isLate: delay(REPLY_TIMEOUT_MS + sizeOf(options.body) / SLOWEST_UPLOAD),
      // A response for one user must not reach the next.
      ...(isForUser(entry, options) && { accountChanged: take(isAccountChange) }),
    });
    // A stalled write that gets through later would undo the next one.
    if (isLate && options.method !== 'GET') abort.abort();
    if (accountChanged) return { ok: false };
    return reply ?? { ok: false, message: isCancelled ? CANCELLED : '请求服务器超时' };
  } catch (error) {
    reportProblem(error);
    return { ok: false, message: GENERAL_HTTP_ERROR };
  } finally {
    const isSuperseded: boolean = yield cancelled();
    const isActive: boolean = yield select(selectNetworkActivityIndicatorVisible);
    // A superseded run hides the indicator only if it was the one that showed it.
    if (isActive && !(isSuperseded && wasActive)) {
      yield put(toggleNetworkActivityIndicatorVisible(false));
    }
    if (hasMask) yield put(toggleLoadingMask(false));
  }
}

function report(entry: RequestEntry, payload: Payload, { result, url, isRead }: Outcome) {
  if (result.ok) return reportSuccess(entry, payload, url as string, result);
  return reportFailure(entry, result === AWAITS_SIGN_IN ? undefined : payload, result, isRead);
}

function* reportSuccess(
  { success }: RequestEntry,
  payload: Payload,
  fetchUrl: string,
  result: ApiSuccess,
): SagaIterator<void> {
  const { callback, payload: extra } = payload?.onSuccess ?? {};
  const { res } = result;
  // The payload is a copy, because the cache holds the original.
  const stored = Array.isArray(res) ? { asArray: res } : (res as object);
  yield put({ ...success({ ...stored, ...extra }), requestKey: payload?.requestKey });
  callBack(callback, { ...result, ...extra, fetchUrl });
}

/** The latest toast of a failed request. Any other may be that of a success, such as a payment's. */
let failureToast: string | undefined;

function* reportFailure(
  { failure, disableErrorInfo }: RequestEntry,
  payload: Payload,
  result: ApiFailure,
  isRead?: boolean,
): SagaIterator<void> {
  const { callback, payload: extra } = payload?.onFailure ?? {};
  const failed = { ...result, ...extra };
  yield put({ ...failure(failed), requestKey: payload?.requestKey });
  // A failed read must not replace the toast of a success.
  const shown: ErrorInfo = yield select(selectErrorInfo);
  const isCovered = isRead && shown.visible && shown.text !== failureToast;
  const isSilent = disableErrorInfo || payload?.disableErrorInfo === true || isCovered;
  if (!isSilent && result.message) {
    failureToast = result.message;
    yield put(toggleErrorInfo({ visible: true, text: result.message }));
  }
  callBack(callback, failed);
}

/** Runs a caller's callback. If it throws, the error is reported and the saga continues. */
function callBack<Argument>(callback: ((argument: Argument) => void) | undefined, given: Argument) {
  if (typeof callback !== 'function') return;
  try {
    callback(given);
  } catch (error) {
    reportProblem(error);
  }
}
