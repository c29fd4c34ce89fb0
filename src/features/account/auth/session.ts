import type { Channel, SagaIterator } from 'redux-saga';
import { actionChannel, call, delay, put, select, take } from 'redux-saga/effects';
import type { AuthTokens, ServiceTokenReply } from '@/foundation/records';
import { authStorage } from '@/foundation/storage';
import type { PayloadAction } from '@/service/createAction';
import {
  getServiceToken,
  logoutUserHttpRequest,
  refreshAuthToken,
} from '@/service/endpoints/account';
import { getShareInfo, getUserInfo } from '@/service/endpoints/user';
import type { ApiFailure } from '@/service/httpAction';
import { guarded } from '@/service/sagas/guarded';
import {
  type RootState,
  selectIsSignedIn,
  selectRegistrationId,
  selectResult,
  selectUserId,
} from '@/service/selectors';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { endsSession, wasRefused } from '@/service/tokens';

const SETTLE_MS = 500;

/**
 * Whether the user's record is unknown and can still be read. If the server refuses renewed tokens too,
 * a read after every refresh would refresh them for ever.
 */
function lacksUser(state: RootState): boolean {
  const { status, error } = selectResult('getUserInfo')(state);
  const canBeRead = !status || (error && !wasRefused(error));
  return selectUserId(state) === undefined && Boolean(canBeRead);
}

/** Stores the tokens of every sign-in and refresh, and fetches the user if it isn't known yet. */
export function* newTokensSaga({ type, payload }: PayloadAction<AuthTokens>): SagaIterator<void> {
  if (!payload.authToken) return;
  // Drop the previous user's refresh token, or it would be used to renew this session.
  const isSignIn = type !== refreshAuthToken.success.type;
  if (isSignIn && !payload.refreshToken && (yield select(selectIsSignedIn)))
    yield put(setAuthTokens());
  yield put(setAuthTokens(payload));
  if (!isSignIn && !(yield select(lacksUser))) return;
  yield delay(SETTLE_MS);
  if (!(yield select(selectIsSignedIn))) return;
  yield put(getUserInfo());
  yield put(getShareInfo());
}

export function* refreshFailureSaga({ payload }: PayloadAction<ApiFailure>): SagaIterator<void> {
  if (endsSession(payload)) yield call(localLogoutSaga);
}

/** Removing the tokens also clears the user's cached responses, request results and red dots. */
function* localLogoutSaga(): SagaIterator<void> {
  yield put(setUserInfo({}));
  yield put(setAuthTokens());
}

/** Discards a `getUserInfo` response that arrives after the sign-out. */
export function* lateUserInfoSaga(): SagaIterator<void> {
  if (!(yield select(selectIsSignedIn))) yield put(setUserInfo({}));
}

export function* logoutSaga(): SagaIterator<void> {
  const psRegistrationId: string | undefined = yield select(selectRegistrationId);
  // The request reads the token before it is removed below. Its response isn't awaited. If the session
  // has already ended, the request must not wait for a sign-in, or it would sign out the next user.
  yield put(logoutUserHttpRequest({ psRegistrationId, onSignInNeeded: () => {} }));
  yield call(localLogoutSaga);
}

type Change = PayloadAction<(AuthTokens & ServiceTokenReply) | undefined>;

/** Writes token changes to storage in order, so that a slow sign-in write can't undo a sign-out. */
export function* persistTokensSaga(): SagaIterator<void> {
  const changes: Channel<Change> = yield actionChannel([
    setAuthTokens.type,
    getServiceToken.success.type,
  ]);
  while (true) yield call(guarded(persist), yield take(changes));
}

function* persist({ type, payload }: Change): SagaIterator<void> {
  if (!payload) {
    if (type === setAuthTokens.type) yield call(authStorage.logout);
    return;
  }
  const { authToken, refreshToken, serviceToken, expiresIn } = payload;
  const lifetime = expiresIn === undefined ? undefined : expiresIn * 1_000;
  // A token that is missing from the response keeps its stored value.
  // The refresh token comes first: the former one is used up, and the app can be killed at any moment.
  if (refreshToken) yield call(authStorage.saveRefreshToken, refreshToken);
  if (authToken) yield call(authStorage.saveAuthToken, authToken, lifetime);
  if (serviceToken) yield call(authStorage.saveServiceToken, serviceToken, lifetime);
}
