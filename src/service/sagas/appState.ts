import type { SagaIterator } from 'redux-saga';
import { call, put, select, spawn, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { checkCurrentAppIsReviewVersion } from '@/foundation/appUtils';
import { getConfig } from '@/foundation/config';
import { IsAndroid } from '@/foundation/constants';
import type { AppConfig, AuthTokens } from '@/foundation/records';
import { push } from '@/platform/push';
import type { PayloadAction } from '../createAction';
import { getMetaData, userSignIn } from '../endpoints/account';
import { getAppConfig } from '../endpoints/configFiles';
import { getShareInfo, getUserInfo } from '../endpoints/user';
import { appStateChange, fetchAllConfigFiles } from '../sagaActions';
import {
  type FetchResult,
  type RootState,
  selectAuthTokens,
  selectCurrentRoute,
  selectIsSignedIn,
  selectRegistrationId,
  selectResult,
} from '../selectors';
import { syncIsReviewVersion } from '../state/commonUI';
import { tryRefreshAuthTokenIfAvailable } from '../tokens';
import { displaySingleNotification } from './alerts';
import { guarded } from './guarded';
import { fetchAllConfigFilesSaga } from './prefetch';
import { presentRechargeActivity } from './rechargeActivity';

/** Refreshes the app's data at start-up and on each return to the foreground. Nothing polls. */
export function* appStateSaga(): SagaIterator<void> {
  yield takeEvery(appStateChange, guarded(refreshApp));
  yield takeLatest(fetchAllConfigFiles, guarded(fetchAllConfigFilesSaga));
  yield takeLatest(getAppConfig.success, guarded(keepReviewMode));
}

// On these routes the user returns from a payment app, and a refresh would interrupt the payment.
const rechargeRoutes: (string | undefined)[] = ['AddFund', 'BillRecord'];

export const selectIsRecharging = (state: RootState) =>
  rechargeRoutes.includes(selectCurrentRoute(state)?.name);

function* refreshApp({ payload: state }: ReturnType<typeof appStateChange>): SagaIterator<void> {
  const hasReturned = state === 'active' && !(yield select(selectIsRecharging));
  if (state !== 'appInit' && !hasReturned) return;
  getConfig().analyticsTracker.trackEvent('appState', 'active', { label: 'active', value: 1 });

  const { authToken }: AuthTokens = yield select(selectAuthTokens);
  const token: string | undefined = authToken ?? (yield call(tryRefreshAuthTokenIfAvailable));
  yield spawn(guarded(refreshUser), Boolean(token));
  yield spawn(guarded(displaySingleNotification));
  yield put(fetchAllConfigFiles());

  if (IsAndroid) push.notifyJsLoaded();
  if (state === 'appInit') yield call(presentRechargeActivity);
  else if (!IsAndroid) push.setBadge(0);
}

/**
 * Loads the metadata first, so that red dots are compared before the daily check-in changes the
 * user.
 */
function* refreshUser(isSignedIn: boolean): SagaIterator<void> {
  yield put(getMetaData({ hasAuthToken: isSignedIn }));
  const { type }: PayloadAction<unknown> = yield take([
    getMetaData.success.type,
    getMetaData.failure.type,
  ]);
  // The user may have signed out during the wait.
  if (!isSignedIn || !(yield select(selectIsSignedIn))) return;
  if (type === getMetaData.success.type) {
    const psRegistrationId: string | undefined = yield select(selectRegistrationId);
    yield put(userSignIn({ psRegistrationId }));
    const shareInfo: FetchResult<unknown> = yield select(selectResult('getShareInfo'));
    if (!shareInfo.payload) yield put(getShareInfo());
  }
  yield put(getUserInfo({ disableLoadingMask: true }));
}

function* keepReviewMode({ payload }: PayloadAction<AppConfig | undefined>): SagaIterator<void> {
  if (payload) yield put(syncIsReviewVersion(checkCurrentAppIsReviewVersion(payload)));
}
