import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { StartAppAd } from '@/foundation/records';
import type { NavigatorEventHandler } from '@/platform/navigation/types';
import type { ScreenProps } from '../navigation/routes';
import { SplashAd } from './SplashAd';

jest.useFakeTimers();

const ad: StartAppAd = { url: 'https://x/ad.png', countDown: 3 };

function open(...ads: StartAppAd[]) {
  const onEnd = jest.fn();
  const jump = jest.fn();
  let tell: NavigatorEventHandler = () => {};
  const navigator = {
    setOnNavigatorEvent: (handler: NavigatorEventHandler) => {
      tell = handler;
      return () => {};
    },
  };
  const props = { ads, onEnd, jump, navigator } as unknown as ScreenProps<'Modal.SplashAd'>;
  render(<SplashAd {...props} />);
  const appear = () => act(() => tell({ type: 'ScreenChangedEvent', id: 'didAppear' }));
  appear();
  return { onEnd, jump, appear };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('counts down and ends by itself, once', () => {
  const { onEnd } = open(ad);
  expect(screen.getByText('跳过03s')).toBeOnTheScreen();
  pass(2000);
  expect(screen.getByText('跳过01s')).toBeOnTheScreen();
  expect(onEnd).not.toHaveBeenCalled();
  pass(1000);
  expect(screen.queryByText(/跳过/)).toBeNull();
  pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('ends at once when it is skipped, and not again later', () => {
  const { onEnd } = open(ad);
  fireEvent.press(screen.getByText('跳过03s'));
  expect(onEnd).toHaveBeenCalledTimes(1);
  pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test.each(['the page', 'the phone'])('waits for its page, and ends when %s goes back', way => {
  const { onEnd, jump, appear } = open({ ...ad, hideSkipButton: true, jumpWebUrl: 'https://x' });
  expect(screen.queryByText(/跳过/)).toBeNull();
  fireEvent.press(screen.getByText('GO'));
  pass(10_000);
  expect(onEnd).not.toHaveBeenCalled();
  const [, { source, onBeforePop }] = jump.mock.calls[0];
  expect(source).toBe('https://x');
  if (way === 'the page') expect(onBeforePop()).toBe(true);
  else appear();
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test.each([undefined, 0, 2.5, '3'])('never shows an ad that would not end (%p)', countDown => {
  const { onEnd } = open({ ...ad, countDown: countDown as number });
  expect(screen.queryByText(/跳过/)).toBeNull();
  expect(onEnd).not.toHaveBeenCalled();
  pass(300);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
