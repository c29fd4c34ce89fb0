import dayjs from 'dayjs';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';
import { ProfileId } from '@/foundation/codes/account';
import { getConfig } from '@/foundation/config';
import { Platform } from '@/foundation/constants';
import { parseDateTimeCached } from '@/foundation/dates';
import type { ActivityDto } from '@/foundation/records';
import type { PayloadAction } from '../createAction';
import { getActivity } from '../endpoints/account';
import { getAppConfig } from '../endpoints/configFiles';
import { ports } from '../ports';
import {
  type FetchResult,
  selectIsReviewVersion,
  selectIsSignedIn,
  selectOverlayContainer,
  selectResult,
} from '../selectors';
import { syncIsReviewVersion, syncPromotions } from '../state/commonUI';
import { type OverlayContainer, toggleOverlayContainer } from '../state/popupUI';

const AFTER_CLOSING_MS = 500;

const profileIds: Readonly<Record<string, ProfileId | undefined>> = {
  [Platform.IOS]: ProfileId.IOS,
  [Platform.Android]: ProfileId.Android,
  [Platform.Web]: ProfileId.WEB,
};

/** The ids may arrive as strings. */
const isRechargeActivity = ({ id, activityType }: ActivityDto) =>
  Number(id) === 10 && Number(activityType) === 8;

/** Enables the recharge promotion if its activity is running, and returns the activity. */
export function* getActivitySaga(): SagaIterator<ActivityDto | undefined> {
  const hasAuthToken: boolean = yield select(selectIsSignedIn);
  const profileId = profileIds[getConfig().device.platform];
  yield put(getActivity({ hasAuthToken, profileId }));
  const outcome: PayloadAction<{ activities?: ActivityDto[] }> = yield take([
    getActivity.success.type,
    getActivity.failure.type,
  ]);
  if (outcome.type !== getActivity.success.type) return undefined;
  const activity = outcome.payload.activities?.find(isRechargeActivity);
  if (!activity) return undefined;

  const startDate = parseDateTimeCached(activity.startDateTime);
  const endDate = parseDateTimeCached(activity.endDateTime);
  const now = dayjs();
  // An invalid date is neither before nor after now, so the activity counts as not running.
  if (!now.isAfter(startDate) || !now.isBefore(endDate)) return undefined;
  yield put(syncPromotions({ addFundActivity: { enable: true, startDate, endDate } }));
  return activity;
}

/** Presents the recharge activity at the start of the app. */
export function* presentRechargeActivity(): SagaIterator<void> {
  const activity: ActivityDto | undefined = yield call(getActivitySaga);
  if (!activity) return;
  const isInReview: boolean = yield call(waitForReviewMode);
  if (isInReview) return;
  yield call(waitForFreeOverlay);
  const componentCreator = (close: () => void) => ports.renderPromotionPage(close, activity);
  yield put(toggleOverlayContainer({ visible: true, componentCreator }));
}

/** Review mode is on by default, so this waits for the base configuration's response. */
function* waitForReviewMode(): SagaIterator<boolean> {
  const { status }: FetchResult<unknown> = yield select(selectResult('getAppConfig'));
  if (status === 'fetching') yield take([syncIsReviewVersion.type, getAppConfig.failure.type]);
  return yield select(selectIsReviewVersion);
}

/** Waits until no overlay is open: replacing one could hide a mandatory update. */
function* waitForFreeOverlay(): SagaIterator<void> {
  let overlay: OverlayContainer | undefined = yield select(selectOverlayContainer);
  while (overlay?.visible) {
    yield take(toggleOverlayContainer);
    yield delay(AFTER_CLOSING_MS);
    overlay = yield select(selectOverlayContainer);
  }
}
