import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { UnknownAction } from 'redux';
import { uiState } from '@/foundation/storage';
import { isModalShown } from '@/platform/navigation';
import { loginUserRequest } from '@/service/endpoints/account';
import { selectRedDotFlags } from '@/service/selectors';
import { syncIsReviewVersion, syncRedDotFlags } from '@/service/state/commonUI';
import { setUserInfo } from '@/service/state/userInfo';
import * as jumping from '@/shell/navigation/jump';
import { openScreen, settle, signedIn } from '@/shell/testing';

const slow = { timeout: 10_000 };
const user = {
  id: 7,
  username: 'u7',
  nick: '一二三四五六七八九',
  currentPoint: 1500,
  isInvited: true,
};
const flags = { lobbyTab: {}, userContestLobby: {}, message: {}, community: {}, redPacket: {} };

afterEach(() => jest.restoreAllMocks());

async function open(before: UnknownAction[] = [], checkIn?: Promise<void>) {
  const jump = jest.fn();
  jest.spyOn(jumping, 'createJump').mockReturnValue(jump);
  const userReads: string[] = [];
  const services = async (url: string) => {
    if (url.endsWith('users/signin')) {
      await checkIn;
      return { body: { hasDailySignin: true } };
    }
    if (!url.includes('signedin/users')) return { body: { access_token: 's' } };
    userReads.push(url);
    return { body: user };
  };
  const store = await openScreen('Setting', {}, services, before);
  const dispatch = (action: UnknownAction) => act(async () => void store.dispatch(action));
  await dispatch(syncIsReviewVersion(false));
  fireEvent.press(screen.getByRole('tab', { name: '我的' }));
  await screen.findByText('意见反馈', {}, slow);
  await settle();
  return { store, dispatch, jump, userReads };
}

async function pressAndSignIn(label: string, checkIn?: Promise<void>) {
  const app = await open([], checkIn);
  expect(screen.getByText('游客')).toBeTruthy();
  expect(screen.queryByText('金币')).toBeNull();
  expect(screen.queryByText('充值')).toBeNull();
  fireEvent.press(screen.getByText(label));
  await settle();
  expect(app.jump).not.toHaveBeenCalled();
  await app.dispatch(loginUserRequest.success({ authToken: 't', refreshToken: 'r' }));
  return app;
}

test.each([
  ['明细', 'Setting.AccountRecord', { initialPage: 0 }],
  ['输入邀请码', 'Setting.Invite', { isInvited: true }],
])('a guest signs in before %s opens for the new user', async (label, ...opened) => {
  const { jump } = await pressAndSignIn(label);
  await waitFor(() => expect(jump).toHaveBeenCalled(), slow);
  expect(jump.mock.calls).toEqual([opened]);
  // It opens beneath the reward dialog.
  expect(isModalShown('Modal.LoginRewardDialog')).toBe(true);
});

test('nothing opens for a guest who has gone to another tab after the sign-in', async () => {
  let endCheckIn = () => {};
  const checkIn = new Promise<void>(resolve => {
    endCheckIn = resolve;
  });
  const { jump } = await pressAndSignIn('明细', checkIn);
  fireEvent.press(await screen.findByRole('tab', { name: '竞赛大厅' }, slow));
  endCheckIn();
  await settle(2_000);
  expect(jump).not.toHaveBeenCalled();
});

test('leaving the outside mall refetches a user who signed in to open it', async () => {
  const { jump, userReads } = await pressAndSignIn('兑换商城');
  await waitFor(() => expect(jump).toHaveBeenCalled(), slow);
  userReads.length = 0;
  jump.mock.calls[0][1].onBeforePop();
  await waitFor(() => expect(userReads).toHaveLength(1));
});

test('登录 reads a signed-in user again whom the start could not read', async () => {
  let isOnline = false;
  const services = (url: string) =>
    isOnline && url.includes('signedin/users') ? { body: user } : undefined;
  const tokens = signedIn().slice(0, 1);
  await openScreen('Setting', {}, services, tokens);
  fireEvent.press(screen.getByRole('tab', { name: '我的' }));
  fireEvent.press(await screen.findByText('登录', {}, slow));
  await settle(500);
  expect(isModalShown('Modal.AuthDialog')).toBe(false);
  isOnline = true;
  fireEvent.press(screen.getByText('登录'));
  expect(await screen.findByText('1,500', {}, slow)).toBeOnTheScreen();
});

test('selecting the tab fetches the user, and review mode hides recharge and invitations', async () => {
  const { dispatch, userReads } = await open(signedIn({ id: 7 }));
  expect(userReads).not.toEqual([]);
  expect(screen.getByText('一二三四五六七八...')).toBeTruthy();
  expect(screen.getByText('－')).toBeTruthy();
  expect(screen.getByText('1,500')).toBeTruthy();
  expect(screen.getByText('充值')).toBeTruthy();

  await dispatch(setUserInfo({ ...user, accountType: -1 }));
  expect(screen.queryByText('充值')).toBeNull();
  await dispatch(setUserInfo(user));
  await dispatch(syncIsReviewVersion(true));
  for (const hidden of ['充值', '参赛券', '输入邀请码'])
    expect(screen.queryByText(hidden)).toBeNull();
  for (const kept of ['意见反馈', '用户指南', '设置', '关于我们']) screen.getByText(kept);
});

test('the envelope badge is capped at 99, and opening the messages clears every badge', async () => {
  const { jump, store, dispatch } = await open(signedIn(user));
  await uiState.setMetaData({ message: { count: 120, newMessageCount: 100 } });
  const message = { isShowed: true, count: 120, newMessageCount: 100 };
  await dispatch(syncRedDotFlags({ ...flags, message }));
  expect(screen.getByLabelText(/^消息中心/)).toHaveTextContent(/99\+/);
  expect(screen.getByRole('tab', { name: /^我的(?!赛事)/ })).toHaveTextContent(/\d/);

  fireEvent.press(screen.getByLabelText(/^消息中心/));
  expect(jump).toHaveBeenCalledWith('Setting.NotificationCenter');
  expect(selectRedDotFlags(store.getState()).message).toEqual({ count: 120 });
  await settle();
  expect(screen.getByRole('tab', { name: '我的' })).not.toHaveTextContent(/\d/);
  expect(await uiState.getMetaData()).toEqual({ message: { count: 120 } });
});
