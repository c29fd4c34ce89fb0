import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { IsAndroid } from '@/foundation/constants';
import * as hardwareBack from '@/platform/hardwareBack';
import { links } from '@/platform/links';
import { DOUBLE_TAP_MS, dismissModal, isModalShown, showModal } from '@/platform/navigation';
import { push } from '@/platform/push';
import { getAppConfig } from '@/service/endpoints/configFiles';
import { cancelFetch } from '@/service/httpAction';
import { appStateChange } from '@/service/sagaActions';
import { selectCurrentModal, selectCurrentRoute } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { syncIsReviewVersion, toggleModal } from '@/service/state/commonUI';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { ModalConfirm } from './modals/ModalConfirm';
import { onFailureJumpToAddFunds } from './modals/show';
import { onHardwareBackPress } from './navigation/backKey';
import type { Jump, ScreenProps } from './navigation/routes';
import { getRoute, ScreenTree } from './navigation/screenTree';
import { startTabs, startWhenLoaded } from './start/startApp';
import { openScreen, openShell, settle } from './testing';

jest.mock('@/platform/nativeToast', () => ({ showNativeToast: jest.fn() }));
// Start-up prefetches files for many seconds, which would keep Jest from exiting.
jest.mock('@/service/sagas/prefetch', () => ({
  ...jest.requireActual('@/service/sagas/prefetch'),
  fetchAllConfigFilesSaga: () => {},
}));

let jump: Jump;
let friends: ScreenProps<'Community.Friends'> & { dispatch: Dispatch };

function Friends(props: ScreenProps<'Community.Friends'>) {
  jump = props.jump;
  friends = { ...props, dispatch: useDispatch() };
  return (
    <>
      <Text>friends here</Text>
      <ModalConfirm confirmType="friends.ask" title="Sure?" onOk={() => jump('Setting.AboutUs')} />
    </>
  );
}

function Post(): never {
  throw new Error('Broken');
}

beforeAll(() => {
  ScreenTree['Community.Friends'].load = async () => Friends;
  ScreenTree['Community.Post'].load = async () => Post;
});

// The push lock ends half a second after the last screen has mounted.
const unlock = () => settle(520);

test('finds a route in any letter case, and only whole', () => {
  expect(getRoute('LOBBY.contestinfo')?.[0]).toBe('Lobby.ContestInfo');
  expect(getRoute('setting.addfund.billrecord')?.[1].title).toBe('账单');
  for (const name of ['BillRecord', 'Setting.AddFund.', '', undefined]) {
    expect(getRoute(name)).toBeUndefined();
  }
});

test('the first start leads through the intro to the tabs, and reports the start once', async () => {
  const store = openShell();
  const dispatched: string[] = [];
  const dispatch = store.dispatch;
  store.dispatch = ((action: { type: string; payload?: unknown }) => {
    dispatched.push(`${action.type} ${action.payload}`);
    return dispatch(action);
  }) as typeof store.dispatch;
  startWhenLoaded(store);
  await settle(100);
  expect(selectCurrentRoute(store.getState()).name).toBeUndefined();
  // The system asks for the network at the first request, so that one must not wait for the lobby.
  expect(dispatched.join()).toContain('getCarousel');
  // The button is on the last page, which is hidden until the user swipes to it.
  fireEvent.press(screen.getByLabelText('立即开始', { includeHiddenElements: true }));
  await settle(IsAndroid ? 50 : 600);
  expect(screen.getByRole('tab', { name: '竞赛大厅', selected: true })).toBeOnTheScreen();
  expect(selectCurrentRoute(store.getState())).toEqual({ name: 'Lobby', fullPath: 'Lobby' });
  expect(dispatched.filter(entry => entry === 'appStateChange appInit')).toHaveLength(1);
});

test('opens one screen for two quick taps, and the next after it has mounted', async () => {
  await openScreen('Community.Friends');
  await unlock();
  await act(async () => {
    jump('Setting.AboutUs');
    jump('Setting.Feedbacks');
  });
  expect(screen.getByRole('header', { name: '关于我们' })).toBeOnTheScreen();
  await unlock();
  await act(async () => jump('Setting.Feedbacks'));
  expect(screen.getByRole('header', { name: '用户反馈' })).toBeOnTheScreen();
});

test('an app under review offers no invitations, however the route is written', async () => {
  const store = await openScreen('Community.Friends');
  await unlock();
  await act(async () => {
    store.dispatch(syncIsReviewVersion(true));
    jump('setting.INVITE' as 'Setting.Invite');
  });
  expect(screen.getByText('friends here')).toBeOnTheScreen();
});

test('a notification opens its screen on top of the right tab, and closes a modal', async () => {
  await openScreen('Modal.LightBox');
  await unlock();
  const deepLink = 'zx://go/Setting.UserProfile?userId=5&title=12';
  const opened = IsAndroid ? { id: 'a', extras: JSON.stringify({ deepLink }) } : { deepLink };
  await act(async () => push.simulateOpened(opened));
  await settle();
  expect(screen.getByRole('header', { name: '12' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(screen.getByRole('tab', { name: '我的', selected: true })).toBeOnTheScreen();
});

test('a link that arrives while only the lobby has mounted waits for its tab', async () => {
  openShell();
  await unlock();
  jest.spyOn(links, 'onUrl').mockImplementationOnce(follow => {
    follow('zx://go/Setting.AboutUs');
    return () => {};
  });
  await act(async () => startTabs());
  expect(await screen.findByRole('header', { name: '关于我们' })).toBeOnTheScreen();
});

test('a notification opens nothing while a mandatory update is announced', async () => {
  const store = await openScreen('Community.Friends');
  const content = <Text>please update</Text>;
  await act(async () => {
    store.dispatch(toggleOverlayContainer({ visible: true, requireAction: true, content }));
  });
  await unlock();
  const deepLink = 'zx://go/Setting.AboutUs';
  const opened = IsAndroid ? { id: 'b', extras: JSON.stringify({ deepLink }) } : { deepLink };
  await act(async () => push.simulateOpened(opened));
  await settle();
  expect(screen.getByText('please update')).toBeOnTheScreen();
  await act(async () => void store.dispatch(toggleOverlayContainer({ visible: false })));
  expect(await screen.findByText('friends here')).toBeOnTheScreen();
});

test('closing a notice keeps the sign-in beneath it', async () => {
  const store = await openScreen('Lobby');
  await act(async () => void store.dispatch(startLoginSaga({})));
  await act(async () => {
    store.dispatch(getAppConfig.success({ alerts: [{ id: 'a', text: 'closed tonight' }] }));
    store.dispatch(appStateChange('active'));
  });
  expect(await screen.findByText('closed tonight')).toBeOnTheScreen();
  await unlock();
  fireEvent.press(screen.getByRole('button', { name: 'OK，知道了' }));
  await settle();
  expect(screen.queryByText('closed tonight')).toBeNull();
  expect(isModalShown('Modal.AuthDialog')).toBe(true);
});

test('a screen that crashes can be left', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await openScreen('Community.Friends');
  await unlock();
  await act(async () => jump('Community.Post', { post: { uniqueId: 'broken' } }));
  expect(screen.getByText('页面出错了')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(screen.getByText('friends here')).toBeOnTheScreen();
});

test('an in-screen dialog ignores an early tap, and closes before it calls onOk', async () => {
  const store = await openScreen('Community.Friends');
  await unlock();
  await act(async () => void store.dispatch(toggleModal('friends')));
  expect(screen.queryByText('Sure?')).toBeNull();
  await act(async () => void store.dispatch(toggleModal('friends.ask')));
  await act(async () => fireEvent.press(screen.getByText('确认')));
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
  await settle(DOUBLE_TAP_MS);
  await act(async () => fireEvent.press(screen.getByText('确认')));
  await waitFor(() => expect(screen.queryByText('Sure?')).not.toBeOnTheScreen());
  expect(screen.getByRole('header', { name: '关于我们' })).toBeOnTheScreen();
});

test('an in-screen dialog hides under a modal screen, and returns after it', async () => {
  const store = await openScreen('Community.Friends');
  await act(async () => void store.dispatch(toggleModal('friends.ask')));
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
  await act(async () => showModal({ screen: 'Modal.LightBox' }));
  await waitFor(() => expect(screen.queryByText('Sure?')).not.toBeOnTheScreen());
  await act(async () => dismissModal());
  expect(await screen.findByText('Sure?')).toBeOnTheScreen();
});

test('an in-screen dialog closes when its screen unmounts', async () => {
  const store = await openScreen('Community.Friends');
  await act(async () => void store.dispatch(toggleModal('friends.ask')));
  screen.unmount();
  expect(selectCurrentModal(store.getState())).toBe('');
});

test('an unmounted screen opens no screen and no dialog, and blocks no later jump', async () => {
  const store = await openScreen('Community.Friends');
  const gone = friends;
  await act(async () => gone.navigator.dismissModal());
  await unlock();
  await act(async () => {
    gone.jump('Setting.AboutUs');
    gone.toggleModal('friends.ask');
    gone.startLoginSaga({});
    gone.dispatch(toggleOverlayContainer({ visible: true }));
    expect(onFailureJumpToAddFunds(gone.navigator, { code: 303 })).toBe(false);
  });
  expect(selectCurrentModal(store.getState())).toBe('');
  expect(screen.getByRole('tab', { name: '竞赛大厅' })).toBeOnTheScreen();
  await act(async () => {
    showModal({ screen: 'Community.Friends' });
  });
  await act(async () => jump('Setting.Feedbacks'));
  expect(screen.getByRole('header', { name: '用户反馈' })).toBeOnTheScreen();
});

test('closing the sign-in dialog keeps an overlay that covers it', async () => {
  const store = await openScreen('Community.Friends');
  await act(async () => friends.startLoginSaga({}));
  await act(async () =>
    friends.toggleOverlayContainer({ visible: true, content: <Text>notice</Text> }),
  );
  await act(async () => void store.dispatch(cancelFetch()));
  expect(isModalShown('Modal.AuthDialog')).toBe(false);
  expect(await screen.findByText('notice')).toBeOnTheScreen();
  await act(async () => friends.toggleOverlayContainer({ visible: false }));
  expect(await screen.findByText('friends here')).toBeOnTheScreen();
});

test('a second overlay adds no second screen, so that one dismissal closes it', async () => {
  const store = await openScreen('Community.Friends');
  const toggle = (visible: boolean) =>
    act(async () => void store.dispatch(toggleOverlayContainer({ visible })));
  await toggle(true);
  await toggle(true);
  await toggle(false);
  expect(screen.getByText('friends here')).toBeOnTheScreen();
});

test.each([303, '303'])('a lack of tickets (%p) opens the recharge screen', async code => {
  await openScreen('Community.Friends');
  let wasHandled = false;
  await act(async () => {
    expect(onFailureJumpToAddFunds(undefined, { code: 500 })).toBe(false);
    wasHandled = onFailureJumpToAddFunds(undefined, { code });
  });
  expect(wasHandled).toBe(true);
  expect(isModalShown('Setting.AddFund')).toBe(true);
});

if (IsAndroid) {
  test('the second press of the back key on a tab leaves the app, never under a modal', async () => {
    const now = jest.spyOn(Date, 'now');
    const takesPressAt = (ms: number) => {
      now.mockReturnValue(ms);
      return onHardwareBackPress();
    };
    expect([1, 2001, 2002, 2003].map(takesPressAt)).toEqual([true, false, true, false]);
    now.mockRestore();
    const listen = jest.spyOn(hardwareBack, 'onHardwareBack');
    await openScreen('Lobby');
    expect(listen).toHaveBeenCalled();
    await act(async () => showModal({ screen: 'Community.Friends' }));
    await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
    expect(screen.getByRole('tab', { name: '竞赛大厅' })).toBeOnTheScreen();
  });
}
