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

/** The ad services by their keys in the store. Two of them are still to be bound. */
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

/** Does what a screen asks of an ad service. What comes of it shows in the service's events. */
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
    // No "adClosed" follows: the screens must not go on offering a video that can't be shown.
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

const reported: Readonly<Partial<Record<RewardedAdEvent, string>>> = {
  adLoaded: 'DID_LOAD',
  adFailedToLoad: 'FAIL_LOAD',
  adOpened: 'DID_OPEN',
  adClosed: 'DID_CLOSE',
  rewarded: 'REWARD',
};

function* onVideoEvent(event: RewardedAdEvent): SagaIterator<void> {
  const action = reported[event];
  if (action) AnalyticsInstance.trackEvent('admob', action);

  if (event === 'rewarded') {
    const { admob }: ReturnType<typeof selectAds> = yield select(selectAds);
    yield put(syncAdsState({ admob: { showTimes: (admob?.showTimes ?? 0) + 1 } }));
  } else if (event === 'adLoaded' || event === 'adFailedToLoad' || event === 'adClosed') {
    yield put(syncAdsState({ admob: { isRewardVideoReady: event === 'adLoaded' } }));
  }
}

const videoEvents = () =>
  eventChannel<RewardedAdEvent>(tell => {
    const stops = rewardedAdEvents.map(name => rewardedAds.on(name, () => tell(name)));
    return () => {
      for (const stop of stops) stop();
    };
  }, buffers.expanding());

/** Keeps in the store whether a video waits, and how many were watched since the start. */
export function* AdmobSaga(): SagaIterator<void> {
  const events = yield call(videoEvents);
  const handle = guarded(onVideoEvent);
  while (true) yield call(handle, yield take(events));
}

export function* adsSaga(): SagaIterator<void> {
  yield fork(AdmobSaga);
  yield takeLatest(callAdsApi, guarded(callAdsSDKSaga));
}
