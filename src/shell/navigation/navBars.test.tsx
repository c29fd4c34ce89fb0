import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Navigator } from '@/platform/navigation/types';
import { NavRightButton } from './NavRightButton';
import { NavBar, WhiteNavBar } from './navBars';

const pop = jest.fn();
const navigator = { pop } as unknown as Navigator;
const pressBackAfter = (ms: number) => {
  act(() => jest.advanceTimersByTime(ms));
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
};

jest.useFakeTimers();
beforeEach(() => pop.mockClear());

test('a series of presses goes back once, however long it lasts', () => {
  render(<NavBar navigator={navigator} title="Here" />);
  for (const ms of [0, 900, 900, 999]) pressBackAfter(ms);
  expect(pop).toHaveBeenCalledTimes(1);
  pressBackAfter(1000);
  expect(pop).toHaveBeenCalledTimes(2);
});

test('a screen can handle the back arrow itself, or hide it', () => {
  const onBackHandler = jest.fn();
  render(<WhiteNavBar navigator={navigator} onBackHandler={onBackHandler} />);
  pressBackAfter(1000);
  expect(onBackHandler).toHaveBeenCalledWith(navigator);
  expect(pop).not.toHaveBeenCalled();
  screen.unmount();
  render(<NavBar navigator={navigator} title="Here" showBackButton={false} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('Here')).toBeOnTheScreen();
});

test.each([
  ['lobby.contest.rule', '帮助'],
  ['Mall', '兑换记录'],
  ['Share', '分享'],
  ['PlainButton', 'Plain'],
])('the right button %s is called %s', (Type, name) => {
  const onPress = jest.fn();
  render(<NavRightButton Type={Type} rightBtnText="Plain" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onPress).toHaveBeenCalled();
});

test('the help icon takes precedence over children, and children over the button type', () => {
  const child = <Text>child</Text>;
  render(<NavRightButton Type="lobby.contest.rule">{child}</NavRightButton>);
  expect(screen.queryByText('child')).toBeNull();
  screen.rerender(<NavRightButton Type="Mall">{child}</NavRightButton>);
  expect(screen.getByText('child')).toBeOnTheScreen();
});
