import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter, Platform, Text } from 'react-native';
import {
  type Appearance,
  dismissAllModals,
  dismissModal,
  isModalShown,
  NavigationRoot,
  type Navigator,
  type NavigatorEvent,
  onScreenAppearance,
  registerScreen,
  type ScreenComponentProps,
  showModal,
  startSingleScreenApp,
  startTabBasedApp,
  useIsCovered,
} from '.';

const sizes = { statusBar: 20, navBar: 64, tabBar: 50, bottomBar: 0 };
const navigators: Record<string, Navigator> = {};
const covered: Record<string, boolean> = {};
let events: string[] = [];

const describeEvent = ({ type, id, selectedTabIndex, link }: NavigatorEvent) =>
  link ?? (selectedTabIndex === undefined ? (id ?? type) : `tab ${selectedTabIndex}`);

function PlainScreen({ screen: id, navigator, passProps: { greeting } }: ScreenComponentProps) {
  navigators[id] = navigator;
  covered[id] = useIsCovered();
  useEffect(
    () => navigator.setOnNavigatorEvent(e => void events.push(`${id}: ${describeEvent(e)}`)),
    [navigator, id],
  );
  return <Text>{typeof greeting === 'function' ? greeting() : `${id} page`}</Text>;
}

const ids = ['Home', 'News', 'Me', 'Detail', 'Dialog', 'Intro'];
for (const id of ids) registerScreen(id, { component: PlainScreen });

const startTabs = () =>
  startTabBasedApp({
    tabs: ['Home', 'News', 'Me'].map(id => ({ screen: id, label: `${id} tab` })),
    style: {
      tabBarButtonColor: '#111111',
      tabBarSelectedButtonColor: '#ffffff',
      tabBarBackgroundColor: '#000000',
    },
  });

const run = (change: () => void) => act(async () => change());
const pressBack = () => run(() => DeviceEventEmitter.emit('hardwareBackPress'));
const since = async (change: () => void) => {
  events = [];
  await run(change);
  return events;
};

beforeEach(async () => {
  // The navigators also update from their own timers, outside `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(<NavigationRoot sizes={sizes} />);
  await run(startTabs);
});

test('starts with every tab mounted, and replaces one app by another', async () => {
  expect(Object.keys(navigators)).toEqual(expect.arrayContaining(['Home', 'News', 'Me']));
  const seen: Appearance[] = [];
  const stop = onScreenAppearance(appearance => void seen.push(appearance));
  await run(() => startSingleScreenApp({ screen: 'Intro' }));
  expect(screen.getByText('Intro page')).toBeOnTheScreen();
  expect(screen.queryByText('Home page', { includeHiddenElements: true })).toBeNull();
  await run(startTabs);
  expect(screen.getByText('Home page')).toBeOnTheScreen();
  expect(seen.map(({ screen, kind }) => `${kind} ${screen}`)).toEqual(['single Intro', 'tab Home']);
  stop();
});

test('pushes a screen with functions among its props, and goes back', async () => {
  const greeting = () => 'hello';
  const went = await since(() =>
    navigators.Home.push({ screen: 'Detail', title: 'Details', passProps: { greeting } }),
  );
  expect(screen.getByText('hello')).toBeOnTheScreen();
  expect(went).toEqual(['Home: didDisappear', 'Detail: didAppear']);
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(screen.getByText('Home page')).toBeOnTheScreen();
  await run(() => navigators.Home.pop());
  expect(screen.getByText('Home page')).toBeOnTheScreen();
});

test('an unmounted screen pops nothing and pushes nothing', async () => {
  for (const screen of ['Detail', 'Intro']) await run(() => navigators.Home.push({ screen }));
  const gone = navigators.Intro;
  await run(() => {
    gone.pop();
    gone.pop();
  });
  await run(() => {
    gone.pop();
    gone.popToRoot();
    gone.push({ screen: 'Dialog' });
  });
  expect(screen.getByText('Detail page')).toBeOnTheScreen();
});

test('a covered screen pops itself, not the one over it', async () => {
  for (const screen of ['Detail', 'Intro']) await run(() => navigators.Home.push({ screen }));
  await run(() => navigators.Detail.pop());
  expect(screen.getByText('Intro page')).toBeOnTheScreen();
  await run(() => navigators.Intro.pop());
  expect(screen.getByText('Home page')).toBeOnTheScreen();
});

test.each([
  ['by name', () => dismissModal({ screen: 'Dialog' })],
  ['through its navigator', () => navigators.Dialog.dismissModal()],
])('a modal screen closed %s leaves the one over it', async (_, close) => {
  for (const screen of ['Dialog', 'Intro']) await run(() => showModal({ screen }));
  await run(close);
  await run(close);
  expect(isModalShown('Dialog')).toBe(false);
  expect(screen.queryByText('Dialog page', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('Intro page')).toBeOnTheScreen();
  await run(dismissModal);
  expect(await screen.findByText('Home page')).toBeOnTheScreen();
});

test("a press on one screen's back arrow doesn't disable the next screen's", async () => {
  for (const screen of ['Detail', 'Intro']) await run(() => navigators.Home.push({ screen }));
  const tapArrow = () => run(() => fireEvent.press(screen.getByRole('button', { name: '返回' })));
  await tapArrow();
  await tapArrow();
  expect(screen.getByText('Home page')).toBeOnTheScreen();
});

test('a screen is shielded for a moment when it reappears, but not after a tab switch', async () => {
  const shield = () => screen.queryByTestId('return-shield');
  await run(() => navigators.Home.switchToTab({ tabIndex: 1 }));
  expect(shield()).toBeNull();
  await run(() => showModal({ screen: 'Dialog' }));
  act(() => dismissModal());
  expect(shield()).not.toBeNull();
  await waitFor(() => expect(shield()).toBeNull());
});

test('a remounted root opens what was started last', async () => {
  screen.unmount();
  startSingleScreenApp({ screen: 'Intro' });
  render(<NavigationRoot sizes={sizes} />);
  await screen.findByText('Intro page');
  await run(startTabs);
  screen.unmount();
  render(<NavigationRoot sizes={sizes} />);
  expect(await screen.findByText('Home page')).toBeOnTheScreen();
});

test('switching tabs from code emits the same event as a tap', async () => {
  const byCode = await since(() => navigators.Home.switchToTab({ tabIndex: 1 }));
  expect(screen.getByText('News page')).toBeOnTheScreen();
  expect(byCode).toEqual(expect.arrayContaining(['News: tab 1', 'News: didAppear']));
  expect(byCode.indexOf('News: tab 1')).toBeLessThan(byCode.indexOf('News: didAppear'));
  const byTap = await since(() => fireEvent.press(screen.getByRole('tab', { name: 'Home tab' })));
  expect(byTap).toContain('Home: tab 0');
});

test('modal screens stack, each with a stack of its own, and close one by one', async () => {
  await run(() => showModal({ screen: 'Dialog' }));
  await run(() => navigators.Dialog.push({ screen: 'Detail' }));
  expect(screen.getByText('Detail page')).toBeOnTheScreen();
  await run(() => showModal({ screen: 'Intro' }));
  expect(isModalShown('Intro')).toBe(true);
  await run(dismissModal);
  expect(isModalShown('Intro')).toBe(false);
  expect(screen.getByText('Detail page')).toBeOnTheScreen();
  await run(dismissModal);
  expect(screen.getByText('Home page')).toBeOnTheScreen();

  await run(() => showModal({ screen: 'Dialog' }));
  await run(() => showModal({ screen: 'Intro' }));
  await run(dismissAllModals);
  await run(dismissModal);
  expect(screen.getByText('Home page')).toBeOnTheScreen();
});

test('popping never closes a modal screen', async () => {
  await run(() => showModal({ screen: 'Dialog' }));
  await run(() => navigators.Dialog.pop());
  await run(() => navigators.Dialog.popToRoot());
  expect(screen.getByText('Dialog page')).toBeOnTheScreen();
});

test('a pushed screen and another tab cover a screen, a modal one does not', async () => {
  await run(() => showModal({ screen: 'Dialog' }));
  expect(covered).toMatchObject({ Home: false, News: true });
  await run(dismissModal);
  await run(() => navigators.Home.push({ screen: 'Detail' }));
  expect(covered).toMatchObject({ Home: true, Detail: false });
  await run(() => navigators.Home.switchToTab({ tabIndex: 1 }));
  expect(covered).toMatchObject({ Home: true, Detail: true, News: false });
});

test('screens can close without animation, one or all', async () => {
  for (const screen of ['Detail', 'Intro', 'Dialog']) {
    await run(() => navigators.Home.push({ screen }));
  }
  await run(() => navigators.Dialog.pop({ animated: false }));
  expect(await screen.findByText('Intro page')).toBeOnTheScreen();
  await run(() => navigators.Home.popToRoot({ animated: false }));
  expect(await screen.findByText('Home page')).toBeOnTheScreen();
});

test('a deep link reaches every mounted screen', async () => {
  await run(() => navigators.Home.push({ screen: 'Detail' }));
  await run(() => showModal({ screen: 'Dialog' }));
  const heard = await since(() => navigators.Me.handleDeepLink({ link: 'go' }));
  expect(heard.sort()).toEqual(['Detail: go', 'Dialog: go', 'Home: go', 'Me: go', 'News: go']);
});

test('buttons and title of the bar follow the screen', async () => {
  await run(() => navigators.Home.push({ screen: 'Detail', title: 'Details' }));
  await run(() => {
    navigators.Detail.setTitle({ title: 'Other' });
    navigators.Detail.setButtons({ rightButtons: [{ id: 'save', title: 'Save' }] });
  });
  expect(screen.getByRole('header', { name: 'Other' })).toBeOnTheScreen();
  const heard = await since(() => fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  expect(heard).toEqual(['Detail: save']);
});

if (Platform.OS === 'android') {
  test('the back key closes the top screen unless that withholds it', async () => {
    await run(() => navigators.Home.push({ screen: 'Detail', overrideBackPress: true }));
    events = [];
    await pressBack();
    expect(events).toEqual(['Detail: backPress']);
    await run(() => showModal({ screen: 'Dialog' }));
    events = [];
    await pressBack();
    expect(events).toEqual(['Detail: didAppear']);
  });
}
