import { act, screen, within } from '@testing-library/react-native';
import { emitToAll } from '@/platform/navigation/screens';
import { selectRedDotFlags, selectUiShownFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { DeepLinkAction } from '@/shell/navigation/deepLinks';
import { openScreen, settle } from '@/shell/testing';
import { playForum, press, withSections } from '../forum/testing';

async function openApp() {
  const items = [{ uniqueId: 'p', title: '今晚选谁' }];
  const { calls, services } = playForum(() => ({ body: { entries: { items } } }));
  const store = await openScreen('Community', {}, services, [withSections]);
  await settle(520);
  return { store, queries: () => calls.map(({ query }) => query) };
}

const chooseTab = (name = '社区') => press(name, 'tab');

afterEach(() => jest.restoreAllMocks());

test('loads the posts when the tab is first chosen, and again only after a minute', async () => {
  const { queries } = await openApp();
  expect(queries()).toEqual([]);
  await chooseTab();
  await screen.findByText('没有更多了');
  await chooseTab('我的');
  await chooseTab();
  expect(queries()).toEqual([{ includingAllTagIds: '38', fields: 'thumbnail_urls' }]);

  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 61_000);
  await chooseTab('我的');
  await chooseTab();
  expect(queries()).toHaveLength(2);
});

test("the first visit clears the tab's badge, but not the red dot on the friends button", async () => {
  const { store } = await openApp();
  const community = { showOnTab: true, hasNewFriendRequest: true };
  const flags = { ...selectRedDotFlags(store.getState()), community };
  await act(async () => void store.dispatch(syncRedDotFlags(flags)));
  const badge = () => within(screen.getByRole('tab', { name: '社区' })).queryByText('新');
  expect(badge()).not.toBeNull();
  await chooseTab();
  await screen.findByLabelText('我的好友，有新的请求');
  expect(badge()).toBeNull();
});

test('the off-topic section excludes the sports, in both sort orders', async () => {
  const { queries } = await openApp();
  await chooseTab();
  await press('论坛');
  await settle(500);
  await press('闲谈');
  await press('最新回复', 'tab');
  await press('最新回复', 'tab');
  expect(queries().slice(1)).toEqual([
    { excludingAnyTagIds: '39,,37', orderBy: '1' },
    { excludingAnyTagIds: '39,,37', orderBy: '5' },
  ]);
});

test("another screen's link opens the friend contests", async () => {
  await openApp();
  const payload = { action: DeepLinkAction.InternalJump, path: 'Community.CustomContestsLobby' };
  await act(async () => emitToAll({ type: 'DeepLink', payload }));
  await settle(400);
  await chooseTab();
  expect(await screen.findByRole('header', { name: '好友赛事' })).toBeOnTheScreen();
});

test('entering a room permanently removes the new tag from the chat strip', async () => {
  const { store } = await openApp();
  await chooseTab();
  await screen.findByLabelText('新功能');
  await press('足球');
  expect(selectUiShownFlags(store.getState())).toContain('communitylobby-chat-new');
});
