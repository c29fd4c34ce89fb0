import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image as Picture } from 'expo-image';
import { AccessibilityInfo, DeviceEventEmitter, Text } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { DOUBLE_TAP_MS, dismissModal } from '@/platform/navigation';
import { selectLoginRewards, selectOverlayContainer } from '@/service/selectors';
import {
  showIntroTutorial,
  showLoginRewards,
  showPasswordPrompt,
  toggleLightBox,
  toggleOverlayContainer,
} from '@/service/state/popupUI';
import { openScreen, settle } from '../testing';
import { ViewModes } from './rewardTexts';

type Store = Awaited<ReturnType<typeof openScreen>>;
type Action = Parameters<Store['dispatch']>[0];

const dispatch = async (store: Store, action: Action) => {
  await act(async () => void store.dispatch(action));
  await settle();
};
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const pressBack = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

test('an overlay follows its newest request, and two quick presses close no other screen', async () => {
  const store = await openScreen('Modal.LightBox', { url: 'https://x/a.png' });
  let close = () => {};
  const creator = (text: string) => (given: () => void) => {
    close = given;
    return <Text>{text}</Text>;
  };
  await dispatch(
    store,
    toggleOverlayContainer({ visible: true, componentCreator: creator('one') }),
  );
  expect(screen.getByText('one')).toBeOnTheScreen();
  const next = { visible: true, requireAction: true, componentCreator: creator('two') };
  await dispatch(store, toggleOverlayContainer(next));
  expect(screen.queryByText('one')).toBeNull();
  if (IsAndroid) await pressBack();
  expect(screen.getByText('two')).toBeOnTheScreen();
  await act(async () => {
    close();
    close();
  });
  expect(selectOverlayContainer(store.getState()).visible).toBe(false);
  expect(screen.getByRole('button', { name: '关闭图片' })).toBeOnTheScreen();
});

test('a modal dismissed from outside is marked closed in the store, and the one beneath stays', async () => {
  const store = await openScreen('Lobby');
  await dispatch(store, showLoginRewards({ viewMode: ViewModes.SignIn, pointReward: 5 }));
  await dispatch(store, toggleOverlayContainer({ visible: true, content: <Text>notice</Text> }));
  await act(async () => dismissModal());
  expect(selectOverlayContainer(store.getState()).visible).toBe(false);
  expect(selectLoginRewards(store.getState())?.viewMode).toBe(ViewModes.SignIn);
  expect(screen.getByText('5点券')).toBeOnTheScreen();
  await act(async () => dismissModal());
  expect(selectLoginRewards(store.getState())?.viewMode).toBe(ViewModes.Hidden);
});

test('a wrong code stays in its field, and the right one is handed back as it was typed', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const asked: string[] = [];
  const onSuccess = jest.fn();
  const store = await openScreen('Lobby', {}, url => {
    if (!url.includes('/inviteCodes/')) return undefined;
    asked.push(url.slice(url.indexOf('/inviteCodes/')));
    return url.includes('a%2Fb') ? { body: {} } : { status: 400, body: { message: '密码不正确' } };
  });
  await dispatch(store, {
    type: 'getServiceToken.success',
    payload: { serviceToken: 'service', expiry: 100_000 },
  } as Action);
  await dispatch(store, showPasswordPrompt({ visible: true, contestId: 7, onSuccess }));
  await settle(DOUBLE_TAP_MS);
  expect(screen.getByRole('button', { name: '进入' })).toBeDisabled();
  const field = screen.getByLabelText('acc-txtinput-contest-password');
  fireEvent.changeText(field, 'guess');
  await press('进入');
  await settle();
  expect(screen.getByText('密码不正确')).toBeOnTheScreen();
  expect(say.mock.calls.map(([text]) => text)).toEqual(['密码不正确']);
  expect(field.props.value).toBe('guess');
  expect(onSuccess).not.toHaveBeenCalled();
  fireEvent.changeText(field, 'a/b');
  await press('进入');
  await settle();
  expect(onSuccess).toHaveBeenCalledWith('a/b');
  expect(asked).toEqual(['/inviteCodes/guess/validate', '/inviteCodes/a%2Fb/validate']);

  // VoiceOver's only way out.
  fireEvent(screen.getByRole('button', { name: '关闭' }), 'accessibilityTap');
  await settle();
  expect(screen.queryByRole('button', { name: '进入' })).toBeNull();
});

test('every way of closing the reward dialog resets its view mode', async () => {
  const store = await openScreen('Lobby');
  const viewMode = () => selectLoginRewards(store.getState())?.viewMode;
  await dispatch(store, showLoginRewards({ viewMode: ViewModes.Win, winReward: 200 }));
  expect(screen.getByText('200')).toBeOnTheScreen();
  await press('点击关闭');
  expect(viewMode()).toBe(ViewModes.Hidden);

  await dispatch(store, showLoginRewards({ viewMode: ViewModes.SignIn, pointReward: 5 }));
  expect(screen.getByText('5点券')).toBeOnTheScreen();
  await press('查看活动规则>>');
  if (IsAndroid) await pressBack();
  else await press('返回');
  expect(viewMode()).toBe(ViewModes.SignIn);
  if (IsAndroid) await pressBack();
  else await press('关闭');
  expect(viewMode()).toBe(ViewModes.Hidden);
  expect(screen.getByRole('tab', { name: '竞赛大厅' })).toBeOnTheScreen();
});

test('the tutorial leads page by page to the win, and ends as a whole', async () => {
  const store = await openScreen('Lobby');
  const end = () => store.dispatch(showIntroTutorial({ visible: false }));
  await dispatch(store, showIntroTutorial({ visible: true, onTutorialEnd: end }));
  for (let page = 0; page < 11; page++) await press('下一步');
  expect(screen.getByText('你赢了')).toBeOnTheScreen();
  await press('现在就去赢');
  expect(screen.getByRole('tab', { name: '竞赛大厅' })).toBeOnTheScreen();
});

test('the light box closes through its onCloseHandler', async () => {
  const store = await openScreen('Lobby');
  const onCloseHandler = () => store.dispatch(toggleLightBox({ visible: false }));
  await dispatch(store, toggleLightBox({ visible: true, url: 'https://x/a.png', onCloseHandler }));
  await press('关闭图片');
  expect(screen.getByRole('tab', { name: '竞赛大厅' })).toBeOnTheScreen();
});

test('the light box says when its picture fails to load', async () => {
  const store = await openScreen('Lobby');
  await dispatch(store, toggleLightBox({ visible: true, url: 'https://x/gone.png' }));
  await act(async () => void fireEvent(screen.UNSAFE_getByType(Picture), 'error'));
  expect(screen.getByText('图片加载失败，点击关闭')).toBeOnTheScreen();
});

test('the light box keeps its picture and frame when a phone loads it again', async () => {
  const store = await openScreen('Lobby');
  await dispatch(store, toggleLightBox({ visible: true, url: 'https://x/tall.png' }));
  const picture = () => screen.UNSAFE_getByType(Picture);
  const report = (event: string, detail?: object) =>
    act(async () => void fireEvent(picture(), event, detail));
  await report('load', { source: { width: 500, height: 1000 } });
  await report('loadEnd');
  const frame = picture().parent?.props.style;
  await report('load', { source: { width: 499, height: 1000 } });
  await report('error');
  expect(picture().parent?.props.style).toEqual(frame);
});
