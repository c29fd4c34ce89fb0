import { makeEmitter } from './emitter';

jest.useFakeTimers();

function startWithFakeAdMob() {
  let events = makeEmitter<Record<string, undefined>>();
  const video = { loaded: false, load: jest.fn(), show: jest.fn(async () => {}), destroy() {} };
  const sdk = {
    default: () => ({ initialize: async () => [] }),
    AdEventType: { OPENED: 'opened', CLOSED: 'closed', ERROR: 'error' },
    RewardedAdEventType: { LOADED: 'loaded', EARNED_REWARD: 'earned' },
    RewardedAd: {
      createForAdRequest() {
        events = makeEmitter<Record<string, undefined>>();
        return Object.assign(Object.create(video), { addAdEventListener: events.on });
      },
    },
  };
  jest.resetModules();
  jest.doMock('./sdks', () => ({ loadAds: () => sdk }));
  const {
    rewardedAds,
    rewardedAdEvents,
  }: typeof import('./rewardedAds') = require('./rewardedAds');
  const heard: string[] = [];
  for (const name of rewardedAdEvents) rewardedAds.on(name, () => heard.push(name));
  rewardedAds.setAdUnitId('unit');

  async function play(names: string[]) {
    for (const name of names) {
      if (name === 'loaded') video.loaded = true;
      events.emit(name, undefined);
      await jest.advanceTimersByTimeAsync(1);
    }
  }
  return { rewardedAds, video, heard, play };
}

test.each([
  ['watched', 'loaded opened earned closed', 'adLoaded adOpened rewarded adClosed'],
  ['rewarded late', 'loaded opened closed earned', 'adLoaded adOpened adClosed rewarded'],
  ['closed early', 'loaded opened closed', 'adLoaded adOpened adClosed'],
  ['not to be had', 'error', 'adFailedToLoad'],
  ['never answered', 'nothing', 'adFailedToLoad'],
])('after a video that is %s the next one can load', async (_, events, expected) => {
  const { rewardedAds, video, heard, play } = startWithFakeAdMob();
  await Promise.all([rewardedAds.requestAd(), rewardedAds.requestAd()]);
  await play(events.split(' '));
  await jest.runAllTimersAsync();
  expect(heard).toEqual(expected.split(' '));
  await rewardedAds.requestAd();
  await jest.advanceTimersByTimeAsync(1);
  expect(video.load).toHaveBeenCalledTimes(2);
});

test('a video is shown once, and only when it is loaded', async () => {
  const { rewardedAds, video, play } = startWithFakeAdMob();
  await rewardedAds.requestAd();
  await expect(rewardedAds.showAd()).rejects.toThrow();
  await play(['loaded']);
  await Promise.all([rewardedAds.showAd(), rewardedAds.showAd()]);
  expect(video.show).toHaveBeenCalledTimes(1);
});
