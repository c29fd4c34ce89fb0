import type { SagaIterator, Task } from 'redux-saga';
import { call, delay, fork, join, put, race, select, spawn, take } from 'redux-saga/effects';
import { getConfig } from '@/foundation/config';
import type { AuthTokens, SignInRewards } from '@/foundation/records';
import { uiState } from '@/foundation/storage';
import type { PayloadAction } from '@/service/createAction';
import {
  bindPhoneToThirdPartyUser,
  getMetaData,
  loginUserRequest,
  registerUserRequest,
  userSignIn,
} from '@/service/endpoints/account';
import { getUserInfo } from '@/service/endpoints/user';
import { guarded } from '@/service/sagas/guarded';
import { selectAuthModal, selectIsReviewVersion, selectRegistrationId } from '@/service/selectors';
import {
  type AuthModalState,
  setVCodeCountDown,
  type startLoginSaga,
  toggleAuthDialog,
} from '@/service/state/auth';
import { LoginRewardsView, showLoginRewards } from '@/service/state/popupUI';
import { setLastUsedPhone } from '@/service/state/storage';
import { modalDelay } from '@/shell/navigation/navDelays';
import { showAuthDialog } from './authScreen';
import { closeAuthDialogSaga } from './dialogSagas';

/** After this timeout the interrupted action goes on without the daily check-in's response. */
const CHECK_IN_WAIT_MS = 3_000;

/** The requests whose success signs a user in. */
export const signInRequests = [loginUserRequest, registerUserRequest, bindPhoneToThirdPartyUser];

/** Opens the sign-in dialog, waits for a sign-in, shows the rewards and runs `resumeCallback`. */
export function* loginFlowSaga({ payload }: ReturnType<typeof startLoginSaga>): SagaIterator<void> {
  yield put(toggleAuthDialog(true));
  yield call(showAuthDialog);

  const { type, payload: reply }: PayloadAction<AuthTokens> = yield take(
    signInRequests.map(request => request.success.type),
  );
  yield put(setVCodeCountDown(-1));
  yield call(closeAuthDialogSaga);

  const isNew = type === registerUserRequest.success.type;
  const isInReview: boolean = yield select(selectIsReviewVersion);
  getConfig().analyticsTracker.trackEvent('auth', isNew ? 'register-success' : 'login-success');
  if (isNew) {
    if (isInReview) return;
    yield call(showWelcomeRewards, reply);
  }

  if (reply.authToken) {
    const checkIn: Task = yield fork(dailySignIn, isInReview);
    yield race([join(checkIn), delay(CHECK_IN_WAIT_MS)]);
    yield call(resume, payload?.resumeCallback);
  }
  yield call(saveLastPhone);
}

/** Returns when the user has closed the reward dialog. */
function* showWelcomeRewards(reply: AuthTokens): SagaIterator<void> {
  const { pointReward, shareReward, couponReward, shareCouponReward } = reply;
  const rewards = { pointReward, shareReward, couponReward, shareCouponReward };
  // A missing amount counts as a reward, so only explicit zeros skip the dialog.
  if (Object.values(rewards).every(amount => amount === 0)) return;
  yield call(modalDelay, 1_000);
  yield put(showLoginRewards({ viewMode: LoginRewardsView.Registration, ...rewards }));
  yield take(showLoginRewards);
}

function* dailySignIn(isInReview: boolean): SagaIterator<void> {
  const psRegistrationId: string | undefined = yield select(selectRegistrationId);
  yield put(userSignIn({ psRegistrationId }));
  yield put(getMetaData({ hasAuthToken: true }));
  const { type, payload }: PayloadAction<SignInRewards> = yield take([
    userSignIn.success.type,
    userSignIn.failure.type,
  ]);
  const isRewarded = type === userSignIn.success.type && payload.hasDailySignin === true;
  if (!isRewarded) return;
  // Wait for the reward dialog, so that the resumed screen opens beneath it. Review mode has none.
  if (!isInReview) yield take(showLoginRewards);
  yield put(getUserInfo({ refreshing: true }));
}

/**
 * Runs the action that needed the sign-in. It is spawned, not forked, so that another
 * `startLoginSaga` doesn't cancel a request that is being retried.
 */
function* resume(callback?: () => unknown): SagaIterator<void> {
  if (typeof callback !== 'function') return;
  yield call(modalDelay);
  yield spawn(guarded(callback));
}

function* saveLastPhone(): SagaIterator<void> {
  const { phone }: AuthModalState = yield select(selectAuthModal);
  if (!phone) return;
  yield call(uiState.saveLastPhoneUsed, phone);
  yield put(setLastUsedPhone(phone));
}
