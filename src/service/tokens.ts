import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, select, spawn, take } from 'redux-saga/effects';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { getConfig } from '@/foundation/config';
import type { AuthTokens, ServiceTokenReply } from '@/foundation/records';
import type { PayloadAction } from './createAction';
import {
  bindPhoneToThirdPartyUser,
  getServiceToken,
  loginUserRequest,
  refreshAuthToken,
  registerUserRequest,
} from './endpoints/account';
import {
  type ApiFailure,
  cancelFetch,
  type FetchOptions,
  type RequestEntry,
  requests,
} from './httpAction';
import { type ApiRequestName, type FetchResult, selectAuthTokens, selectResult } from './selectors';
import { startLoginSaga } from './state/auth';
import { NO_TOKENS, setAuthTokens } from './state/storage';

export const CANCELLED = '请求取消';

/**
 * The failure of a request that waits for a sign-in. `onFailure` isn't called: it resumes later.
 */
export const AWAITS_SIGN_IN: ApiFailure = { ok: false };

/** A token, or the failure that prevented getting one. Both are absent if none is available. */
type TokenOutcome = { token?: string; failure?: ApiFailure };

type Outcome = PayloadAction<unknown>;

/** A busy gateway sends these, so they say nothing about the request itself. */
const BUSY = [408, 425, 429];

/**
 * Whether the server rejected a request. A lost connection, a timeout, a cancel, a busy gateway or a
 * 5xx is no rejection, and leaves the user signed in.
 */
export function wasRefused({ httpStatus }: { httpStatus?: number }): boolean {
  return httpStatus !== undefined && httpStatus < 500 && !BUSY.includes(httpStatus);
}

/**
 * Whether the server's refusal to renew a token has ended the session. Any other status, such as 403,
 * 404 or 405, comes from a firewall or a deployment, and leaves the user signed in.
 */
export const endsSession = ({ httpStatus }: ApiFailure): boolean =>
  httpStatus === 400 || httpStatus === 401;

/**
 * Whether the response belongs to the signed-in user. A late token refresh would undo a sign-out.
 */
export const isForUser = ({ name }: RequestEntry, { requireAuthToken }: FetchOptions): boolean =>
  Boolean(requireAuthToken) || name === refreshAuthToken.type;

const signIns = [loginUserRequest, registerUserRequest, bindPhoneToThirdPartyUser];

const isSignOut = (action: Action): boolean =>
  setAuthTokens.match(action) && (!action.payload || action.payload === NO_TOKENS);

/** A sign-out, an ended session or a sign-in. A refreshed token belongs to the same user. */
export const isAccountChange = (action: Action): boolean =>
  isSignOut(action) || signIns.some(({ success }) => success.match(action));

/**
 * The `take` right after the `put` can't miss the outcome, because redux-saga schedules puts in
 * turn.
 */
export function* fetchNewServiceToken(): SagaIterator<string | undefined> {
  const override = getConfig()?.tryGetNewServiceToken;
  if (override) return yield call(override);
  yield put(getServiceToken());
  const outcome: Outcome = yield take([getServiceToken.success.type, getServiceToken.failure.type]);
  if (outcome.type !== getServiceToken.success.type) return undefined;
  return (outcome.payload as ServiceTokenReply).serviceToken;
}

/** A `put` is queued, and until it runs the store doesn't show that a refresh has started. */
let isRefreshQueued = false;

/** Spawned, so that cancelling the run that asked for the refresh doesn't clear the flag early. */
function* sendRefresh(refresh: Action): SagaIterator<void> {
  isRefreshQueued = true;
  try {
    yield put(refresh);
  } finally {
    isRefreshQueued = false;
  }
}

/** Refreshes the user's token. Concurrent callers share one request and its outcome. */
function* renewUserToken(): SagaIterator<TokenOutcome> {
  const { refreshToken }: AuthTokens = yield select(selectAuthTokens);
  if (!refreshToken) return {};

  const refresh = (getConfig()?.refreshAuthTokenOverride ?? refreshAuthToken)({ refreshToken });
  const { success, failure } = requests[refresh.type];
  const last: FetchResult<unknown> = yield select(selectResult(refresh.type as ApiRequestName));
  if (!isRefreshQueued && last.status !== 'fetching') yield spawn(sendRefresh, refresh);

  const outcome: Outcome = yield take([
    success.type,
    failure.type,
    cancelFetch.type,
    isAccountChange,
  ]);
  if (outcome.type === success.type) {
    const token = (outcome.payload as AuthTokens).authToken;
    // A success without a token didn't come from our server, but from a proxy or captive portal.
    return token ? { token } : { failure: { ok: false, message: GENERAL_HTTP_ERROR } };
  }
  if (outcome.type === cancelFetch.type) return { failure: { ok: false, message: CANCELLED } };
  // What the former user has asked for must not go out with the next one's token.
  if (outcome.type !== failure.type) return { failure: { ok: false } };
  const failed = outcome.payload as ApiFailure;
  return endsSession(failed) ? {} : { failure: failed };
}

/** Returns the refreshed user token, or undefined. */
export function* tryRefreshAuthTokenIfAvailable(): SagaIterator<string | undefined> {
  const { token }: TokenOutcome = yield call(renewUserToken);
  return token;
}

/** Fetches a new token of the kind that the server has just rejected. */
export function* renewToken(options: FetchOptions): SagaIterator<TokenOutcome> {
  if (options.requireAuthToken) return yield call(renewUserToken);
  if (options.requireServiceToken) return { token: yield call(fetchNewServiceToken) };
  return {};
}

/**
 * Adds the required token to a request's options. If there is none, it returns the failure that
 * ends the run. For a guest it opens the sign-in dialog, which calls `resume` afterwards, unless
 * the caller passed `onSignInNeeded`.
 */
export function* attachRequestToken(
  options: FetchOptions,
  resume: () => unknown,
  onSignInNeeded?: () => void,
): SagaIterator<ApiFailure | undefined> {
  const { requireServiceToken, requireAuthToken } = options;
  if (!requireServiceToken && !requireAuthToken) return undefined;

  const held: AuthTokens & { serviceToken?: string } = yield select(selectAuthTokens);
  let token = requireServiceToken ? held.serviceToken : held.authToken;
  if (!token) {
    const renewed: TokenOutcome = yield call(renewToken, {
      requireServiceToken,
      requireAuthToken: !requireServiceToken,
    });
    if (renewed.failure) return renewed.failure;
    token = renewed.token;
  }
  if (token) {
    options.Authorization = `Bearer ${token}`;
    return undefined;
  }
  if (requireServiceToken) return { ok: false };
  yield onSignInNeeded ? call(onSignInNeeded) : put(startLoginSaga({ resumeCallback: resume }));
  return AWAITS_SIGN_IN;
}
