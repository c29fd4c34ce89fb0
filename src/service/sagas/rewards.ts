import type { SagaIterator } from 'redux-saga';
import { delay, put, select, take, takeEvery } from 'redux-saga/effects';
import type { SignInRewards } from '@/foundation/records';
import type { PayloadAction } from '../createAction';
import { userSignIn } from '../endpoints/account';
import { getUserInfo } from '../endpoints/user';
import { invalidateFetchResult } from '../httpAction';
import { selectIsReviewVersion } from '../selectors';
import { LoginRewardsView, showLoginRewards } from '../state/popupUI';
import { guarded } from './guarded';

const PAUSE_BETWEEN_DIALOGS_MS = 500;

/** Shows the dialogs for the daily check-in: first the winnings, then the gifts. */
function* showRewards({ payload }: PayloadAction<SignInRewards>): SagaIterator<void> {
  if (yield select(selectIsReviewVersion)) return;
  const {
    hasDailySignin,
    winReward = 0,
    pointReward = 0,
    shareReward = 0,
    couponReward = 0,
    shareCouponReward = 0,
  } = payload;

  if (winReward > 0) {
    yield put(showLoginRewards({ viewMode: LoginRewardsView.Win, winReward }));
    // The dialog dispatches this action again when it closes.
    yield take(showLoginRewards);
    yield delay(PAUSE_BETWEEN_DIALOGS_MS);
  }

  const isInvitee = shareReward + shareCouponReward > 0;
  const viewMode =
    hasDailySignin === true
      ? LoginRewardsView.SignIn
      : isInvitee
        ? LoginRewardsView.Invitee
        : LoginRewardsView.Hidden;
  if (viewMode) {
    const gifts = { pointReward, shareReward, couponReward, shareCouponReward };
    yield put(showLoginRewards({ viewMode, ...gifts }));
  }
  if (winReward > 0 || viewMode) yield put(invalidateFetchResult(getUserInfo));
}

export function* rewardDialogsSaga(): SagaIterator<void> {
  yield takeEvery(userSignIn.success, guarded(showRewards));
}
