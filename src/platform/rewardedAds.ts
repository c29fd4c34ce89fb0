import { makeEmitter } from './emitter';
import { askStandIn, isStandInOn } from './standIn';

export const rewardedAdEvents = [
  'adLoaded',
  'adFailedToLoad',
  'rewarded',
  'adOpened',
  'adClosed',
  'adLeftApplication',
] as const;

export type RewardedAdEvent = (typeof rewardedAdEvents)[number];

const emitter = makeEmitter<Record<RewardedAdEvent, undefined>>();
const tell = (name: RewardedAdEvent) => emitter.emit(name, undefined);

let adUnitId: string | undefined;
let isLoaded = false;

/** Videos that pay for being watched. A stand-in: bind the ad SDK here. */
export const rewardedAds = {
  setAdUnitId(id: string | undefined) {
    adUnitId = id;
  },
  on: (name: RewardedAdEvent, listener: () => void): (() => void) => emitter.on(name, listener),
  async requestAd(): Promise<true> {
    isLoaded = isStandInOn() && Boolean(adUnitId);
    // As the service does, answer first and report the outcome as an event.
    setTimeout(() => tell(isLoaded ? 'adLoaded' : 'adFailedToLoad'), 50);
    return true;
  },
  async showAd(): Promise<true> {
    if (!isLoaded) throw new Error('no rewarded video is loaded');
    isLoaded = false;
    tell('adOpened');
    const isWatched = await askStandIn({
      service: '激励视频',
      operation: 'showAd',
      details: adUnitId,
      choices: [
        { label: '看完', answer: true },
        { label: '提前关闭', answer: false },
      ],
      otherwise: false,
    });
    if (isWatched) tell('rewarded');
    tell('adClosed');
    return true;
  },
};
