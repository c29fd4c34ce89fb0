import type { UnknownAction } from 'redux';
import { asyncStorage } from '@/foundation/recordStore';
import { initialise } from '@/foundation/startup';
import { authStorage, httpState, uiState } from '@/foundation/storage';
import { userSignIn } from '../endpoints/account';
import { type AppPorts, fillPorts } from '../ports';
import * as read from '../selectors';
import { syncIsReviewVersion } from '../state/commonUI';
import {
  showLoginRewards,
  showPlayerProfile,
  showShareLineup,
  toggleOverlayContainer,
} from '../state/popupUI';
import { configureStore } from '../store';

const calls: [port: string, given?: unknown][] = [];
const ports = new Proxy({} as Record<string, unknown>, {
  get: (_, port: string) => (given?: unknown) => void calls.push([port, given]),
}) as unknown as AppPorts;
const names = ['LoginRewardDialog', 'PlayerProfileDialog', 'ShareLineupDialog', 'Overlay'];

initialise();

async function open() {
  const app = configureStore();
  app.runSaga();
  for (let turns = 0; turns < 20; turns++) await jest.advanceTimersByTimeAsync(0);
  return app.store;
}

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
  fillPorts(
    Object.fromEntries(
      names
        .flatMap(name => [`show${name}`, `dismiss${name}`])
        .map(port => [port, ports[port as never]]),
    ),
  );
  fillPorts({
    authSaga: function* () {},
    socialNetworkSaga: function* () {},
    adsSaga: function* () {},
    appleIapSaga: function* () {},
  });
  fillPorts({
    checkAppInstalled: async platform => {
      if (platform === 'qq') throw new Error('no SDK');
      return platform === 'wechat';
    },
  });
});
afterEach(() => jest.useRealTimers());

test('a fresh install loads an empty state', async () => {
  const state = (await open()).getState();
  expect(read.selectStorage(state)).toEqual({
    auth: { authToken: undefined, refreshToken: undefined, serviceToken: undefined },
    uiState: { lastPhoneUsed: undefined },
    tutor: { introAppShown: false },
    promotion: { crowdFundingVoted: false },
    isLoaded: true,
  });
  expect(read.selectSocialNetwork(state)).toEqual({
    wechat: { installed: true },
    qq: { installed: false },
    weibo: { installed: false },
  });
  expect(read.selectIsReviewVersion(state)).toBe(true);
});

test('persisted state loads before the first screen, even if part of it is corrupt', async () => {
  await authStorage.saveAuthToken('user');
  await uiState.saveLastPhoneUsed('138');
  await uiState.saveUiShownFlag('share-chat-new', true);
  await httpState.saveCacheItem('getEmojis', { res: { faces: [{ image: 'a.png' }] } });
  await httpState.saveCacheItem('getCarousel', {});
  const broken = jest
    .spyOn(uiState, 'getHomeExpandState')
    .mockRejectedValue(new Error('unreadable'));
  const state = (await open()).getState();
  broken.mockRestore();
  expect(read.selectStorage(state)).toMatchObject({ auth: { authToken: 'user' }, isLoaded: true });
  expect(read.selectAuthModal(state).phone).toBe('138');
  expect(read.selectUiShownFlags(state)).toEqual(['share-chat-new']);
  expect(read.selectConfigFile('getEmojis')(state)).toEqual({ faces: [{ image: 'a.png' }] });
  expect(read.selectCarousel(state)).toBeUndefined();
  await asyncStorage.remove({ key: 'lastPhoneUsed' });
});

const views = () => calls.map(([port]) => port);

test('the daily reward dialogs show one after the other', async () => {
  const { dispatch, getState } = await open();
  const signIn = (rewards: object) => dispatch(userSignIn.success(rewards) as UnknownAction);
  signIn({ winReward: 30 });
  expect(calls).toEqual([]); // review mode shows no rewards

  dispatch(syncIsReviewVersion(false));
  signIn({ winReward: 30, hasDailySignin: true, pointReward: 5 });
  expect(read.selectLoginRewards(getState())).toEqual({ viewMode: 4, winReward: 30 });
  dispatch(showLoginRewards({ viewMode: 0, winReward: 0 }));
  await jest.advanceTimersByTimeAsync(499);
  expect(views()).toEqual(['showLoginRewardDialog', 'dismissLoginRewardDialog']);
  await jest.advanceTimersByTimeAsync(1);
  expect(read.selectLoginRewards(getState())).toMatchObject({ viewMode: 2, pointReward: 5 });

  signIn({ hasDailySignin: 1, shareCouponReward: 2 });
  expect(read.selectLoginRewards(getState())?.viewMode).toBe(3);
  calls.length = 0;
  signIn({ winReward: 0, hasDailySignin: false });
  expect(calls).toEqual([]);
});

test('popups are shown and closed by their actions', async () => {
  const { dispatch } = await open();
  const profile = { visible: true, sportsId: 1, playerUniqueId: 'p' };
  for (const pause of [0, 300, 900, 1_000]) {
    await jest.advanceTimersByTimeAsync(pause);
    dispatch(showPlayerProfile(profile));
  }
  expect(calls).toEqual([
    ['showPlayerProfileDialog', profile],
    ['showPlayerProfileDialog', profile],
  ]);

  calls.length = 0;
  dispatch(showShareLineup({ visible: true }));
  (calls[0][1] as { onClose: () => void }).onClose();
  dispatch(toggleOverlayContainer({ visible: false }));
  expect(calls.slice(1)).toEqual([
    ['dismissShareLineupDialog', undefined],
    ['dismissOverlay', undefined],
  ]);
});
