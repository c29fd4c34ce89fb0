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
  selectAppConfig,
  selectAuthTokens,
  selectCurrentRoute,
  selectIsReviewVersion,
  selectIsSignedIn,
  selectRegistrationId,
  selectResult,
  selectUserId,
} from '../selectors';
import { syncCurrentRoute, syncIsReviewVersion } from '../state/commonUI';
import { tryRefreshAuthTokenIfAvailable, wasRefused } from '../tokens';
import { displaySingleNotification } from './alerts';
import { guarded } from './guarded';
import { fetchAllConfigFilesSaga } from './prefetch';
import { presentRechargeActivity } from './rechargeActivity';

/** Refreshes the app's data at start-up and on each return to the foreground. Nothing polls. */
export function* appStateSaga(): SagaIterator<void> {
  yield takeEvery(appStateChange, guarded(refreshApp));
  yield takeLatest(fetchAllConfigFiles, guarded(fetchAllConfigFilesSaga));
  yield takeLatest([getAppConfig.success, getAppConfig.failure], guarded(keepReviewMode));
  yield takeEvery(syncCurrentRoute, guarded(repeatStart));
}

/**
 * After a start without a connection the app would stay in review mode, which hides the recharge, and a
 * signed-in user would pass for a guest without a balance. So the next screen that appears asks again.
 */
function* repeatStart(): SagaIterator<void> {
  const isInReview: boolean = yield select(selectIsReviewVersion);
  const config: FetchResult<unknown> = yield select(selectResult('getAppConfig'));
  if (isInReview && config.status === 'failure') yield put(fetchAllConfigFiles());

  const isSignedIn: boolean = yield select(selectIsSignedIn);
  const userId: number | undefined = yield select(selectUserId);
  const { error }: FetchResult<unknown> = yield select(selectResult('getUserInfo'));
  if (isSignedIn && userId === undefined && error && !wasRefused(error)) {
    yield put(getUserInfo({ disableLoadingMask: true, disableErrorInfo: true }));
  }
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

/** After a failed request the last known configuration decides. Without one, review mode stays on. */
function* keepReviewMode(): SagaIterator<void> {
  const config: AppConfig | undefined = yield select(selectAppConfig);
  if (config) yield put(syncIsReviewVersion(checkCurrentAppIsReviewVersion(config)));
}
