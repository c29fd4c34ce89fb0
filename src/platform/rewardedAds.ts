import type { RewardedAd } from 'react-native-google-mobile-ads';
import { makeEmitter } from './emitter';
import { type AdsSdk, loadAds } from './sdks';
import { askStandIn, isStandInOn } from './standIn';
import { withTimeout } from './timeouts';

/** AdMob no longer reports "adLeftApplication". */
export const rewardedAdEvents = [
  'adLoaded',
  'adFailedToLoad',
  'rewarded',
  'adOpened',
  'adClosed',
  'adLeftApplication',
] as const;

export type RewardedAdEvent = (typeof rewardedAdEvents)[number];

/** Outcomes are reported as events. `show` rejects when no video is loaded. */
type AdService = { load(unitId: string): void; show(unitId?: string): Promise<void> };

const emitter = makeEmitter<Record<RewardedAdEvent, undefined>>();
const emit = (name: RewardedAdEvent) => emitter.emit(name, undefined);

const NOT_LOADED = 'no rewarded video is loaded';
const LOAD_LIMIT_MS = 60_000;

function bindAdMob(sdk: AdsSdk): AdService {
  const { AdEventType, RewardedAdEventType } = sdk;
  /** The video that is loading, waiting or playing. Each one can be shown once. */
  let ad: RewardedAd | undefined;
  let shown: RewardedAd | undefined;
  /** An ended video is released only when the next one loads: its reward may follow its close. */
  let previous: RewardedAd | undefined;

  function end(video: RewardedAd, event: RewardedAdEvent) {
    if (ad !== video) return;
    ad = undefined;
    emit(event);
  }

  return {
    load(unitId) {
      if (ad) return;
      previous?.destroy();
      const video = sdk.RewardedAd.createForAdRequest(unitId);
      ad = video;
      previous = video;
      const loaded = new Promise<true>((resolve, reject) => {
        video.addAdEventListener(RewardedAdEventType.LOADED, () => resolve(true));
        sdk
          .default()
          .initialize()
          .then(() => video.load())
          .catch(reject);
      });
      video.addAdEventListener(RewardedAdEventType.EARNED_REWARD, () => emit('rewarded'));
      video.addAdEventListener(AdEventType.OPENED, () => emit('adOpened'));
      video.addAdEventListener(AdEventType.CLOSED, () => end(video, 'adClosed'));
      video.addAdEventListener(AdEventType.ERROR, () => end(video, 'adFailedToLoad'));
      withTimeout(LOAD_LIMIT_MS, loaded)
        .catch(() => false)
        .then(isLoaded =>
          isLoaded && ad === video ? emit('adLoaded') : end(video, 'adFailedToLoad'),
        );
    },
    async show() {
      if (!ad?.loaded) throw new Error(NOT_LOADED);
      // A second press must not end the video that the first has started.
      if (shown === ad) return;
      const video = ad;
      shown = video;
      await video.show().catch(error => {
        end(video, 'adFailedToLoad');
        throw error;
      });
    },
  };
}

let isStandInLoaded = false;

const standIn: AdService = {
  load() {
    isStandInLoaded = isStandInOn();
    // Like the real SDK, the stand-in returns first and reports the outcome as an event.
    setTimeout(() => emit(isStandInLoaded ? 'adLoaded' : 'adFailedToLoad'), 50);
  },
  async show(unitId) {
    if (!isStandInLoaded) throw new Error(NOT_LOADED);
    isStandInLoaded = false;
    emit('adOpened');
    const isWatched = await askStandIn({
      service: '激励视频',
      operation: 'showAd',
      details: unitId,
      choices: [
        { label: '看完', answer: true },
        { label: '提前关闭', answer: false },
      ],
      otherwise: false,
    });
    if (isWatched) emit('rewarded');
    emit('adClosed');
  },
};

let adUnitId: string | undefined;
let service: AdService | undefined;

/** The SDK is large, so it loads with the first request and not at start-up. */
function getService(): AdService {
  const sdk = loadAds();
  service ??= sdk ? bindAdMob(sdk) : standIn;
  return service;
}

/** Rewarded video ads. */
export const rewardedAds = {
  setAdUnitId(id: string | undefined) {
    adUnitId = id;
  },
  on: (name: RewardedAdEvent, listener: () => void): (() => void) => emitter.on(name, listener),
  async requestAd(): Promise<true> {
    if (adUnitId) getService().load(adUnitId);
    else emit('adFailedToLoad');
    return true;
  },
  async showAd(): Promise<true> {
    await getService().show(adUnitId);
    return true;
  },
};
