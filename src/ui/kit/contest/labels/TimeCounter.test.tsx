import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { OnScreenContext } from '../../hooks/onScreen';
import { colors } from '../../theme';
import { TimeCounter } from './TimeCounter';

const now = Date.parse('2026-03-02T12:00:00Z');
const inSeconds = (seconds: number) => new Date(now + 1000 * seconds).toISOString();
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const shown = () => (screen.queryAllByText(/./).length ? readTexts() : '');
const readTexts = () =>
  screen
    .getAllByText(/./)
    .flatMap(node => node.props.children)
    .join('');

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['lite', 7509, '02:05:09'],
  ['lite', 2703, '45:03'],
  ['lite', 97_200, '1天3时0分'],
  ['full', 18_428, '5时7分8秒'],
  ['full', 40 * 86_400, '40天0时0分'],
  ['full', -5, '时分秒'],
  ['lite', -5, ''],
])('%s, %d seconds before: %s', (form, seconds, expected) => {
  render(<TimeCounter lite={form === 'lite'} comingTime={inSeconds(seconds)} />);
  wait(1);
  expect(shown()).toBe(expected);
});

test('a number is read in seconds', () => {
  render(<TimeCounter comingTime={now / 1000 + 61} />);
  wait(0);
  expect(shown()).toBe('0时1分1秒');
});

test('the last hour is red, whatever style the caller passes', () => {
  const numberStyle = { color: '#1f2230' };
  render(<TimeCounter lite comingTime={inSeconds(3601)} numberStyle={numberStyle} />);
  const colorOf = (text: string) =>
    (StyleSheet.flatten(screen.getAllByText(text)[0].props.style) as TextStyle).color;
  wait(0);
  expect(colorOf('01')).toBe('#1f2230');
  wait(2000);
  expect(colorOf('59')).toBe(colors.hues.urgent);
});

test('a label is empty after the start passed while the app was in the background', () => {
  render(<TimeCounter lite comingTime={inSeconds(7200)} />);
  wait(0);
  expect(shown()).toBe('02:00:00');
  jest.setSystemTime(now + 9_000_000);
  wait(1000);
  expect(shown()).toBe('');
});

test('a label stops in a covered screen and catches up when the screen returns', () => {
  const draw = (isOnScreen: boolean) => (
    <OnScreenContext value={isOnScreen}>
      <TimeCounter lite comingTime={inSeconds(7200)} />
    </OnScreenContext>
  );
  const { rerender } = render(draw(true));
  wait(0);
  rerender(draw(false));
  expect(jest.getTimerCount()).toBe(0);
  wait(60_000);
  rerender(draw(true));
  wait(0);
  expect(shown()).toBe('01:59:00');
});

test('all labels share one timer, which stops when none is counting', () => {
  const draw = (...times: number[]) => (
    <>
      {times.map((seconds, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the labels stay where they are
        <TimeCounter key={index} comingTime={inSeconds(seconds)} />
      ))}
    </>
  );
  const { rerender } = render(draw(10, 20, 30));
  wait(0);
  expect(jest.getTimerCount()).toBe(1);
  wait(31_000);
  expect(jest.getTimerCount()).toBe(0);
  rerender(draw(100));
  wait(0);
  expect(shown()).toBe('0时1分9秒');
  rerender(draw());
  expect(jest.getTimerCount()).toBe(0);
});
