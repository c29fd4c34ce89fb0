import { buffers, eventChannel, type SagaIterator } from 'redux-saga';
import { call, fork, put, select, take, takeLatest } from 'redux-saga/effects';
import { toArgumentList } from '@/foundation/helpers';
import { AnalyticsInstance } from '@/foundation/startup';
import { type RewardedAdEvent, rewardedAdEvents, rewardedAds } from '@/platform/rewardedAds';
import { reportProblem } from '@/service/problems';
import { callAdsApi, syncAdsState } from '@/service/sagaActions';
import { guarded } from '@/service/sagas/guarded';
import { selectAds } from '@/service/selectors';
import { toggleErrorInfo } from '@/service/state/commonUI';

type Operation = (...args: unknown[]) => unknown;
type Provider = { module?: Readonly<Record<string, Operation | undefined>> };

/** The ad providers by their key in the store. Only AdMob has operations. */
export const AdsType: Readonly<Record<string, Provider | undefined>> = Object.freeze({
  inmobi: {},
  baidu: {},
  admob: {
    module: {
      requestAd: () => rewardedAds.requestAd(),
      showAd: () => rewardedAds.showAd(),
    },
  },
});

/** Calls the ad SDK operation that a screen requested. The outcome arrives as SDK events. */
export function* callAdsSDKSaga({ payload }: ReturnType<typeof callAdsApi>): SagaIterator<unknown> {
  const { type, functionName, args, onSuccess, disableErrorInfo } = payload;
  const provider = Object.hasOwn(AdsType, type) ? AdsType[type] : undefined;
  if (!provider) return undefined;

  let result: unknown;
  try {
    const operation = provider.module?.[functionName];
    if (!operation) throw new Error(`${type} has no ${functionName}`);
    result = yield call(operation, ...toArgumentList(args));
  } catch (error) {
    reportProblem(error);
    // No "adClosed" event follows a failed show, so clear the ready flag here.
    if (functionName === 'showAd')
      yield put(syncAdsState({ [type]: { isRewardVideoReady: false } }));
  }

  if (result) {
    if (onSuccess?.callback) yield call(onSuccess.callback, result);
  } else if (!disableErrorInfo) {
    result = { errmsg: `errMsg:${type}:${functionName}` };
  }
  const errmsg = (result as { errmsg?: string } | undefined)?.errmsg;
  if (errmsg) yield put(toggleErrorInfo({ visible: true, text: errmsg }));
  return result;
}

const analyticsActions: Readonly<Partial<Record<RewardedAdEvent, string>>> = {
  adLoaded: 'DID_LOAD',
  adFailedToLoad: 'FAIL_LOAD',
  adOpened: 'DID_OPEN',
  adClosed: 'DID_CLOSE',
  rewarded: 'REWARD',
};

function* onVideoEvent(event: RewardedAdEvent): SagaIterator<void> {
  const action = analyticsActions[event];
  if (action) AnalyticsInstance.trackEvent('admob', action);

  if (event === 'rewarded') {
    const { admob }: ReturnType<typeof selectAds> = yield select(selectAds);
    yield put(syncAdsState({ admob: { showTimes: (admob?.showTimes ?? 0) + 1 } }));
  } else if (event === 'adLoaded' || event === 'adFailedToLoad' || event === 'adClosed') {
    yield put(syncAdsState({ admob: { isRewardVideoReady: event === 'adLoaded' } }));
  }
}

const videoEvents = () =>
  eventChannel<RewardedAdEvent>(emit => {
    const stops = rewardedAdEvents.map(name => rewardedAds.on(name, () => emit(name)));
    return () => {
      for (const stop of stops) stop();
    };
  }, buffers.expanding());

/** Mirrors the SDK's events into the store: the ready flag and the number of rewards. */
export function* AdmobSaga(): SagaIterator<void> {
  const events = yield call(videoEvents);
  const handle = guarded(onVideoEvent);
  while (true) yield call(handle, yield take(events));
}

export function* adsSaga(): SagaIterator<void> {
  yield fork(AdmobSaga);
  yield takeLatest(callAdsApi, guarded(callAdsSDKSaga));
}
