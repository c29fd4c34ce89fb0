import { AccessibilityInfo } from 'react-native';
import type { UnknownAction } from 'redux';
import { fork } from 'redux-saga/effects';
import { AuthDialogMode } from '@/foundation/codes/account';
import { authStorage, uiState } from '@/foundation/storage';
import { dismissModal, isModalShown, showModal } from '@/platform/navigation';
import * as api from '@/service/endpoints/account';
import { getFriendsRequests } from '@/service/endpoints/community';
import { getAppConfig } from '@/service/endpoints/configFiles';
import { getGuessGameDetail } from '@/service/endpoints/guessGames';
import { getNotification } from '@/service/endpoints/news';
import { getUserInfo } from '@/service/endpoints/user';
import { cancelFetch } from '@/service/httpAction';
import { invalidateFetchResultSaga } from '@/service/invalidation';
import { rewardDialogsSaga } from '@/service/sagas/rewards';
import * as read from '@/service/selectors';
import * as auth from '@/service/state/auth';
import { syncIsReviewVersion, syncRedDotFlags } from '@/service/state/commonUI';
import { showLoginRewards } from '@/service/state/popupUI';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { settle, startSaga } from '@/service/testing/saga';
import { authSaga } from './authSaga';

jest.mock('@/platform/navigation', () => {
  let shown = 0;
  return {
    showModal: jest.fn(() => void shown++),
    dismissModal: jest.fn(() => {
      shown = Math.max(shown - 1, 0);
    }),
    isModalShown: jest.fn(() => shown > 0),
  };
});

const tokens = { authToken: 'user', refreshToken: 'refresh', expiresIn: 3600 };
const noRewards = { pointReward: 0, shareReward: 0, couponReward: 0, shareCouponReward: 0 };
const signedInToday = api.userSignIn.success({ hasDailySignin: false } as never);
const failed = (status?: number, more: object = {}) =>
  ({ ok: false, status, httpStatus: status, message: `no ${status}`, ...more }) as never;

// The sagas start in the root saga's order, which decides who takes a shared action first.
function* authAndRewards(): ReturnType<typeof authSaga> {
  yield fork(invalidateFetchResultSaga);
  yield fork(authSaga);
  yield fork(rewardDialogsSaga);
}

const open = () => {
  const app = startSaga(authAndRewards);
  app.play(syncIsReviewVersion(false));
  return { ...app, modal: () => app.read(read.selectAuthModal) };
};
const types = (actions: UnknownAction[]) => actions.map(({ type }) => type);

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  jest.useRealTimers();
  while (isModalShown('')) dismissModal();
  jest.clearAllMocks();
  await authStorage.logout();
});

test('only the latest resume callback runs, after the daily sign-in', async () => {
  const { play, sent, read: pick } = open();
  const [first, second] = [jest.fn(), jest.fn()];
  await play(auth.startLoginSaga({ resumeCallback: first }));
  await play(auth.startLoginSaga({ resumeCallback: second }));
  expect(showModal).toHaveBeenCalledTimes(1);

  await play(auth.setFormState({ phone: '13800138000' }));
  await play(api.loginUserRequest.success(tokens));
  const actions = types(sent());
  expect(actions.indexOf('setAuthTokens')).toBeLessThan(actions.indexOf('userSignIn'));
  expect(isModalShown('')).toBe(false);
  expect(second).not.toHaveBeenCalled();

  await play(signedInToday);
  await jest.advanceTimersByTimeAsync(0);
  await settle();
  expect(second).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
  expect(pick(read.selectStorage).uiState.lastPhoneUsed).toBe('13800138000');
  await jest.advanceTimersByTimeAsync(500);
  expect(types(sent())).toEqual(expect.arrayContaining(['getUserInfo', 'getShareInfo']));
});

test('the resume callback runs while the daily reward dialog is open', async () => {
  const { play } = open();
  const resumeCallback = jest.fn();
  await play(auth.startLoginSaga({ resumeCallback }));
  await play(api.loginUserRequest.success(tokens));
  const actions = await play(api.userSignIn.success({ hasDailySignin: true } as never));
  expect(types(actions)).toContain('showLoginRewards');
  await jest.advanceTimersByTimeAsync(0);
  expect(resumeCallback).toHaveBeenCalledTimes(1);
});

test('the resume callback waits no longer than 3 s for a slow daily sign-in', async () => {
  const { play, sent } = open();
  const resumeCallback = jest.fn();
  await play(auth.startLoginSaga({ resumeCallback }));
  await play(api.loginUserRequest.success(tokens));
  await jest.advanceTimersByTimeAsync(2_900);
  expect(resumeCallback).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(resumeCallback).toHaveBeenCalledTimes(1);

  await play(api.userSignIn.success({ hasDailySignin: true } as never));
  expect(types(sent())).toContain('getUserInfo');
  await jest.advanceTimersByTimeAsync(5_000);
  expect(resumeCallback).toHaveBeenCalledTimes(1);
});

test('the daily sign-in waits until the registration reward dialog is closed', async () => {
  const { play, sent } = open();
  await play(auth.startLoginSaga());
  await play(api.registerUserRequest.success({ ...tokens, ...noRewards, couponReward: 50 }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(types(sent())).toContain('showLoginRewards');
  expect(types(sent())).not.toContain('userSignIn');
  expect(types(await play(showLoginRewards({ viewMode: 0 })))).toContain('userSignIn');
});

test('in review mode the flow does not wait for a reward dialog', async () => {
  const { play, sent } = open();
  const resumeCallback = jest.fn();
  await play(syncIsReviewVersion(true));
  await play(auth.startLoginSaga({ resumeCallback }));
  await play(api.loginUserRequest.success(tokens));
  await play(api.userSignIn.success({ hasDailySignin: true } as never));
  await jest.advanceTimersByTimeAsync(0);
  expect(resumeCallback).toHaveBeenCalledTimes(1);

  await play(auth.startLoginSaga({ resumeCallback }));
  await play(api.registerUserRequest.success(tokens));
  expect(types(sent())).not.toContain('userSignIn');
});

test('a response without a token signs nobody in', async () => {
  const { play, read: pick } = open();
  await play(auth.startLoginSaga());
  const actions = await play(api.loginUserRequest.success({}));
  expect(types(actions)).not.toContain('userSignIn');
  expect(isModalShown('')).toBe(false);
  expect(pick(read.selectIsSignedIn)).toBe(false);
});

test('an unknown phone is registered after a code login, but not after a password login', async () => {
  const { play, modal } = open();
  await play(auth.startLoginSaga(), auth.setFormState({ phone: '13800138000', vcode: '123456' }));
  const actions = await play(api.loginUserRequest.failure(failed(404, { autoRegister: true })));
  expect(actions).toContainEqual(api.registerUserRequest({ phone: 13800138000, vcode: 123456 }));
  expect(modal().errorMessage).toBe('');

  await play(api.loginUserRequest.failure(failed(404)));
  expect(modal().errorMessage).toBe('no 404');
  await jest.advanceTimersByTimeAsync(4000);
  expect(modal().errorMessage).toBe('');
});

test.each([
  ['has no phone', failed(403, { code: 18 }), { mode: 4, existingUserNoPhone: true }],
  ['is unknown', failed(404), { mode: 4, existingUserNoPhone: false }],
  ['is locked', failed(403), { mode: 0, errorMessage: 'no 403' }],
])('a social account that %s', async (_, failure, expected) => {
  const weixin = jest.requireActual('@/platform/social/weixin').weixin.operations;
  jest.spyOn(weixin, 'sendAuthRequest').mockResolvedValue({ code: 'secret' });
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const { play, modal } = open();
  await play(auth.startLoginSaga());
  const actions = await play(auth.startWechatLogin());
  expect(actions).toContainEqual(api.loginUserRequest({ type: 1, code: 'secret' }));
  await play(api.loginUserRequest.failure(failure));
  expect(modal()).toMatchObject({ errorMessage: '', ...expected });
  await jest.advanceTimersByTimeAsync(0);
  expect(say.mock.calls.map(([text]) => text).join()).toBe(modal().errorMessage);
});

test('closing the dialog resets its error and mode, but not the code countdown', async () => {
  const { play, modal } = open();
  await play(auth.startLoginSaga());
  await play(
    auth.setLoginMode({ mode: AuthDialogMode.ChangePassword }),
    auth.setVCodeCountDown(60),
  );
  await play(cancelFetch(), api.loginUserRequest.failure(failed()));
  expect(modal()).toMatchObject({ mode: 0, errorMessage: '', showAuthDialog: false });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(modal().vcodeCountDown).toBe(50);
  expect(dismissModal).toHaveBeenCalledWith({ screen: 'Modal.AuthDialog' });
});

test('a sign-out right after a sign-in clears the tokens, red dots and user', async () => {
  const { play, sent, read: pick } = open();
  const lobbyTab = { isShowed: true };
  const contestLobby = { contestLobbyOptions: [{ sportsId: 1 }] };
  await uiState.setMetaData({ contestLobby, message: { count: 3 } });
  await play(
    syncRedDotFlags({
      ...pick(read.selectRedDotFlags),
      lobbyTab,
      message: { isShowed: true, newMessageCount: 2 },
    }),
    setUserInfo({ id: 1 }),
    api.loginUserRequest.success(tokens),
    auth.logoutUserRequest(),
  );
  const actions = types(sent());
  expect(actions.indexOf('logoutUserHttpRequest')).toBeLessThan(
    actions.lastIndexOf('setAuthTokens'),
  );
  expect(pick(read.selectRedDotFlags)).toMatchObject({ lobbyTab, message: {} });
  await settle();
  expect(await authStorage.getAuthToken()).toBeUndefined();
  expect(await authStorage.getRefreshToken()).toBeUndefined();
  expect(await uiState.getMetaData()).toEqual({ contestLobby });

  // A response that was in flight during the sign-out must not restore the user.
  await play(setUserInfo({ id: 1 }), getUserInfo.success({ id: 1 } as never));
  expect(pick(read.selectUserInfo)).toEqual({});
});

test.each([
  ['the network', failed(), 'user'],
  ['a broken server', failed(502), 'user'],
  ['a firewall', failed(403), 'user'],
  ['the server itself', failed(400), undefined],
])('a refresh that fails through %s', async (_, failure, token) => {
  const { play, read: pick } = open();
  await play(api.refreshAuthToken.success(tokens));
  await play(api.refreshAuthToken.failure(failure));
  expect(pick(read.selectAuthTokens).authToken).toBe(token);
  expect(await authStorage.getAuthToken()).toBe(token);
});

test.each([
  ['has never been read', [], true],
  ['is known', [setUserInfo({ id: 1 })], false],
  ['is being read', [getUserInfo()], false],
  ['was lost on the way', [getUserInfo.failure(failed())], true],
  ['is refused to renewed tokens too', [getUserInfo.failure(failed(401))], false],
])('a refresh when the user %s', async (_, before, readsUser) => {
  const { play, sent } = open();
  await play(setAuthTokens(tokens), ...before);
  await play(api.refreshAuthToken.success(tokens));
  await jest.advanceTimersByTimeAsync(500);
  expect(types(sent()).includes('getUserInfo')).toBe(readsUser);
});

test('a refresh keeps the old refresh token, and a new sign-in drops it', async () => {
  const { play } = open();
  await play(api.loginUserRequest.success(tokens));
  await play(api.refreshAuthToken.success({ authToken: 'newer' }));
  expect(await authStorage.getRefreshToken()).toBe('refresh');
  await play(api.loginUserRequest.success({ authToken: 'other' }));
  expect(await authStorage.getAuthToken()).toBe('other');
  expect(await authStorage.getRefreshToken()).toBeUndefined();
});

test.each([
  ['a sign-out', auth.logoutUserRequest(), true],
  ['a session that the server ended', api.refreshAuthToken.failure(failed(400)), true],
  ['a sign-in over the session', api.loginUserRequest.success(tokens), true],
  ['a refreshed token', api.refreshAuthToken.success(tokens), false],
  ['a refresh without a connection', api.refreshAuthToken.failure(failed()), false],
])("the user's request results and red dots after %s", async (_, action, areGone) => {
  const { play, read: pick } = open();
  await play(api.loginUserRequest.success(tokens));
  await uiState.setMetaData({ message: { count: 3 } });
  await play(
    getFriendsRequests.success({ asArray: [{ id: 1 }] }),
    getNotification.success({ asArray: [{}] }),
    getGuessGameDetail.success({}),
    getAppConfig.success({}),
    syncRedDotFlags({ ...pick(read.selectRedDotFlags), userContestLobby: { isShowed: true } }),
  );
  await play(action);
  const names = ['getFriendsRequests', 'getNotification', 'getGuessGameDetail'] as const;
  const held = names.filter(name => pick(read.selectResult(name)).payload);
  expect(held).toEqual(areGone ? [] : names);
  expect(pick(read.selectRedDotFlags).userContestLobby).toEqual(areGone ? {} : { isShowed: true });
  expect(await uiState.getMetaData()).toEqual(areGone ? {} : { message: { count: 3 } });
  expect(pick(read.selectResult('getAppConfig')).payload).toBeDefined();
});

test("a guest's request results survive the sign-in", async () => {
  const { play, read: pick } = open();
  await play(getGuessGameDetail.success({}), api.loginUserRequest.success({ authToken: 'user' }));
  expect(pick(read.selectResult('getGuessGameDetail')).payload).toBeDefined();
});
