import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import type { StartAppAd } from '@/foundation/records';
import { showSplashAd } from '@/service/state/popupUI';
import { openShell } from '../testing';

jest.useFakeTimers();

const ad: StartAppAd = { url: 'https://x/ad.png', countDown: 3 };
const adWithPage = { ...ad, hideSkipButton: true, jumpWebUrl: 'https://x' };

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Shows the ad as start-up does, and returns its `onEnd`. */
async function open(...ads: StartAppAd[]) {
  const onEnd = jest.fn();
  const store = openShell();
  await pass(0);
  await act(async () => store.dispatch(showSplashAd({ visible: true, ads, onEnd })));
  await pass(0);
  return onEnd;
}

async function openPage() {
  const onEnd = await open(adWithPage);
  expect(screen.queryByText(/跳过/)).toBeNull();
  await pass(1000);
  fireEvent.press(screen.getByText('GO'));
  await pass(10_000);
  expect(onEnd).not.toHaveBeenCalled();
  return onEnd;
}

test('counts down and ends by itself, once', async () => {
  const onEnd = await open(ad);
  expect(screen.getByText('跳过03s')).toBeOnTheScreen();
  await pass(2000);
  expect(screen.getByText('跳过01s')).toBeOnTheScreen();
  expect(onEnd).not.toHaveBeenCalled();
  await pass(1000);
  expect(screen.queryByText(/跳过/)).toBeNull();
  await pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('ends at once when it is skipped, and not again later', async () => {
  const onEnd = await open(ad);
  fireEvent.press(screen.getByText('跳过03s'));
  expect(onEnd).toHaveBeenCalledTimes(1);
  await pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test("pauses while its web page is open, and ends with the page's back arrow", async () => {
  const onEnd = await openPage();
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

if (IsAndroid) {
  test('ends when the back key closes its web page', async () => {
    const onEnd = await openPage();
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    expect(onEnd).toHaveBeenCalledTimes(1);
  });
}

test.each([undefined, 0, 2.5, '3'])(
  'skips an ad with the invalid countdown %p',
  async countDown => {
    const onEnd = await open({ ...ad, countDown: countDown as number });
    expect(screen.queryByText(/跳过/)).toBeNull();
    expect(onEnd).not.toHaveBeenCalled();
    await pass(300);
    expect(onEnd).toHaveBeenCalledTimes(1);
  },
);
