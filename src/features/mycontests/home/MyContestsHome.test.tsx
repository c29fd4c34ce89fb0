import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { setAuthTokens } from '@/service/state/storage';
import { openScreen } from '@/shell/testing';

const slow = { timeout: 10_000 };
const tab = (name: string | RegExp) => screen.getByRole('tab', { name });
const press = async (name: string | RegExp) => fireEvent.press(tab(name));

/** Opens the tab and records the `statuses` of each search request. */
async function open({ isSignedIn = false } = {}) {
  const searches: string[] = [];
  const store = await openScreen('MyContests', {}, url => {
    if (!url.includes('userContests/search')) return { body: { access_token: 's' } };
    searches.push(/[?&]statuses=([\d,]*)/.exec(url)?.[1] ?? '');
    return { body: { statusUserContestCount: { 2: 3 }, sortedUserContestIds: [] } };
  });
  if (isSignedIn) {
    const tokens = { authToken: 't', refreshToken: 'r' };
    await act(async () => void store.dispatch(setAuthTokens(tokens)));
  }
  await press('我的赛事');
  await screen.findByRole('tab', { name: '未开始' }, slow);
  return { store, searches };
}

test('a guest sends no search request', async () => {
  const { searches } = await open();
  expect(screen.getByText('暂无赛事信息')).toBeOnTheScreen();
  await press('进行中');
  await press('未开始');
  expect(tab('未开始')).toBeSelected();
  await press('竞猜');
  await screen.findAllByText('登录后查看我的竞猜', {}, slow);
  expect(screen.queryByText('暂无赛事信息')).toBeNull();
  await press('竞赛');
  expect(searches).toEqual([]);
});

test('the last of two presses counts, even if both come before the next render', async () => {
  await open();
  const pressBoth = () => act(async () => ['已结束', '未开始'].forEach(name => void press(name)));
  await pressBoth();
  expect(tab('未开始')).toBeSelected();
  await press('竞猜');
  await screen.findAllByText('登录后查看我的竞猜', {}, slow);
  await pressBoth();
  expect(tab('未开始')).toBeSelected();
});

test('the badge and the red dot show until their page has been opened', async () => {
  const { store, searches } = await open({ isSignedIn: true });
  await screen.findByText('暂无未开始的比赛', {}, slow);
  expect(searches).toEqual(['1,5']);
  expect(screen.getByText('3')).toBeOnTheScreen();

  const userContestLobby = { isShowed: true, completed: { isShowed: true } };
  const flags = selectRedDotFlags(store.getState());
  await act(async () => void store.dispatch(syncRedDotFlags({ ...flags, userContestLobby })));
  expect(screen.getByText('新')).toBeOnTheScreen();
  expect(screen.getByLabelText('有新消息')).toBeOnTheScreen();
  await press('已结束');
  expect(screen.queryByLabelText('有新消息')).toBeNull();
  await press('竞赛大厅');
  await press('我的赛事');
  await waitFor(() => expect(screen.queryByText('新')).not.toBeOnTheScreen(), slow);
});

test('a press on the open completed page loads the new results and clears their dot', async () => {
  const { store, searches } = await open({ isSignedIn: true });
  await screen.findByText('暂无未开始的比赛', {}, slow);
  await press('已结束');
  await screen.findByText('暂无已结束的比赛', {}, slow);
  const before = searches.length;
  const flags = selectRedDotFlags(store.getState());
  const userContestLobby = { isShowed: true, completed: { isShowed: true } };
  await act(async () => void store.dispatch(syncRedDotFlags({ ...flags, userContestLobby })));
  expect(screen.getByLabelText('有新消息')).toBeOnTheScreen();
  expect(searches).toHaveLength(before);
  await press('已结束');
  expect(screen.queryByLabelText('有新消息')).toBeNull();
  await waitFor(() => expect(searches.slice(before)).toEqual(['4,3']), slow);
});

test('the open page reloads when the app returns from the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { searches } = await open({ isSignedIn: true });
  await press('已结束');
  await screen.findByText('暂无已结束的比赛', {}, slow);
  searches.length = 0;
  const become = (...states: AppStateStatus[]) =>
    act(async () => {
      for (const state of states) for (const [, listener] of listen.mock.calls) listener(state);
    });
  await become('inactive', 'active');
  expect(searches).toEqual([]);
  await become('inactive', 'background', 'inactive', 'active');
  await waitFor(() => expect(searches).toEqual(['4,3']), slow);
});
