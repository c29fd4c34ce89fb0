import type { Store } from 'redux';
import { AdmobMaxShowTimes } from '@/foundation/constants';
import { type AdsState, callAdsApi } from '@/service/sagaActions';
import { type RootState, selectAds } from '@/service/selectors';

const request = (functionName: 'requestAd' | 'showAd') =>
  callAdsApi({ type: 'admob', functionName, disableErrorInfo: true });

const isLimitReached = ({ admob }: AdsState) => (admob?.showTimes ?? 0) >= AdmobMaxShowTimes;

/** Whether a video can be shown right now. */
export const isRewardVideoOffered = (ads: AdsState) =>
  !!ads.admob?.isRewardVideoReady && !isLimitReached(ads);

export const showRewardVideo = () => request('showAd');

/** Preloads a rewarded video, unless one is ready or the session's limit has been reached. */
export function preloadRewardVideo({ getState, dispatch }: Pick<Store, 'getState' | 'dispatch'>) {
  const ads = selectAds(getState() as RootState);
  if (!ads.admob?.isRewardVideoReady && !isLimitReached(ads)) dispatch(request('requestAd'));
}
