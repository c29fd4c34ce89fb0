/** In browsers all tabs share the stored tokens, so another one can use up this one's refresh token. */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import type { AuthTokens, UserInfoDto } from '@/foundation/records';
import { authStorage } from '@/foundation/storage';
import { getMetaData, refreshAuthToken } from './endpoints/account';
import { getUserInfo } from './endpoints/user';
import {
  type ApiResult,
  type FetchOptions,
  type RequestEntry,
  type RequestPayload,
  requests,
} from './httpAction';
import { selectAuthTokens, selectUserId } from './selectors';
import { NO_TOKENS, setAuthTokens } from './state/storage';
import { setUserInfo } from './state/userInfo';
import { endsSession, isAccountChange } from './tokens';

/** Drops what belongs to the former user. The new one's record is read once the refresh is reported. */
function* changeUser(tokens: AuthTokens): SagaIterator<void> {
  yield put(setUserInfo({}));
  yield put(setAuthTokens(NO_TOKENS));
  // Open screens load again only if they have rendered without a user.
  yield delay(0);
  yield put(setAuthTokens(tokens));
  yield put(getMetaData({ hasAuthToken: true }));
}

/** The request saga's function that makes one HTTP call. */
type Exchange = (
  entry: RequestEntry,
  payload: RequestPayload,
  url: string,
  options: FetchOptions,
) => SagaIterator<ApiResult>;

/**
 * Returns what a refresh has come to. If another tab has used up the refresh token, this one renews
 * that tab's session and goes on with it.
 */
export function* checkRefresh(first: ApiResult, exchange: Exchange): SagaIterator<ApiResult> {
  const ask = ({ type }: { type: string }, payload: object, more?: FetchOptions) => {
    const [url, options] = requests[type].fetchArgs(payload as never);
    return call(exchange, requests[type], payload, url, { ...options, ...more });
  };
  const { refreshToken: own = '' }: AuthTokens = yield select(selectAuthTokens);
  let refreshToken = own;
  let result = first;
  // Of several tabs that find the same refresh token, only one can use it.
  while (!result.ok && endsSession(result)) {
    const { newer, accountChanged } = yield race({
      newer: call(authStorage.findNewerRefreshToken, refreshToken),
      accountChanged: take(isAccountChange),
    });
    if (accountChanged) return { ok: false };
    if (!newer) return result;
    refreshToken = newer;
    result = yield ask(refreshAuthToken, { refreshToken });
  }
  if (!result.ok || refreshToken === own) return result;

  const tokens = { refreshToken, ...(result.res as AuthTokens) };
  // Saved before the user is read, because other tabs may be looking for it.
  yield call(authStorage.saveRefreshToken, tokens.refreshToken, true);
  const asUser = { Authorization: `Bearer ${tokens.authToken}` };
  const user: ApiResult<UserInfoDto> = yield ask(getUserInfo, { refreshing: true }, asUser);
  if (!user.ok) return { ok: false, message: user.message };
  const formerId: number | undefined = yield select(selectUserId);
  // While the app starts there is no former user.
  if (formerId !== undefined && formerId !== user.res.id) yield call(changeUser, tokens);
  return { ...result, res: tokens };
}
