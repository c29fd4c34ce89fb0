import { fireEvent, screen } from '@testing-library/react-native';
import { uiState } from '@/foundation/storage';
import type { NavigatorEvent, NavigatorEventHandler } from '@/platform/navigation/types';
import { selectRedDotFlags } from '@/service/selectors';
import { syncIsReviewVersion, syncRedDotFlags } from '@/service/state/commonUI';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { settle } from '@/service/testing/saga';
import { renderWithStore } from '@/ui/kit/testing/renderWithStore';
import { SettingHome } from './SettingHome';

const tokens = { authToken: 'user' };
const user = { id: 7, username: 'u7', nick: '一二三四五六七八九', currentPoint: 1500 };
const flags = { lobbyTab: {}, userContestLobby: {}, message: {}, community: {}, redPacket: {} };

function open(...before: Parameters<typeof renderWithStore>[1][]) {
  let tell: NavigatorEventHandler = () => {};
  const navigator = {
    setTabBadge: jest.fn(),
    setOnNavigatorEvent: (handler: NavigatorEventHandler) => {
      tell = handler;
      return () => {};
    },
  };
  const jump = jest.fn();
  const props = { navigator, jump } as unknown as Parameters<typeof SettingHome>[0];
  const app = renderWithStore(<SettingHome {...props} />, syncIsReviewVersion(false), ...before);
  return { ...app, jump, navigator, tell: (event: NavigatorEvent) => tell(event) };
}

test('a guest has no balances, and signs in before the ledger opens', () => {
  const { sent, jump } = open();
  expect(screen.getByText('游客')).toBeTruthy();
  expect(screen.queryByText('金币')).toBeNull();
  expect(screen.queryByText('充值')).toBeNull();
  fireEvent.press(screen.getByText('明细'));
  expect(jump).not.toHaveBeenCalled();
  const { payload } = sent.find(({ type }) => type === 'startLoginSaga') as unknown as {
    payload: { resumeCallback: () => void };
  };
  payload.resumeCallback();
  expect(jump).toHaveBeenCalledWith('Setting.AccountRecord', { initialPage: 0 });
});

test('a user sees what they own, and recharges unless the store looks on', () => {
  const { dispatch } = open(setAuthTokens(tokens), setUserInfo(user));
  expect(screen.getByText('一二三四五六七八...')).toBeTruthy();
  expect(screen.getByText('－')).toBeTruthy();
  expect(screen.getByText('1,500')).toBeTruthy();
  expect(screen.getByText('充值')).toBeTruthy();

  dispatch(setUserInfo({ ...user, accountType: -1 }));
  expect(screen.queryByText('充值')).toBeNull();
  dispatch(setUserInfo(user));
  dispatch(syncIsReviewVersion(true));
  for (const hidden of ['充值', '参赛券', '输入邀请码'])
    expect(screen.queryByText(hidden)).toBeNull();
  for (const kept of ['意见反馈', '用户指南', '设置', '关于我们']) screen.getByText(kept);
});

test('the envelope counts to 99, and looking into it clears every mark', async () => {
  await uiState.setMetaData({ message: { count: 120, newMessageCount: 100 } });
  const message = { isShowed: true, count: 120, newMessageCount: 100 };
  const { jump, navigator, store } = open(
    setAuthTokens(tokens),
    setUserInfo(user),
    syncRedDotFlags({ ...flags, message }),
  );
  expect(screen.getByText('99+')).toBeTruthy();
  expect(navigator.setTabBadge).toHaveBeenLastCalledWith({ tabIndex: 4, badge: 100 });

  fireEvent.press(screen.getByLabelText(/^消息中心/));
  expect(jump).toHaveBeenCalledWith('Setting.NotificationCenter');
  expect(selectRedDotFlags(store.getState()).message).toEqual({ count: 120 });
  expect(navigator.setTabBadge).toHaveBeenLastCalledWith({ tabIndex: 4, badge: null });
  await settle();
  expect(await uiState.getMetaData()).toEqual({ message: { count: 120 } });
});

test('the user is read when the tab is selected', () => {
  const { sent, tell } = open(setAuthTokens(tokens), setUserInfo(user));
  tell({ id: 'bottomTabSelected', selectedTabIndex: 3 });
  expect(sent).toEqual([]);
  tell({ id: 'bottomTabSelected', selectedTabIndex: 4 });
  expect(sent).toMatchObject([{ type: 'getUserInfo', payload: { disableLoadingMask: true } }]);
});
