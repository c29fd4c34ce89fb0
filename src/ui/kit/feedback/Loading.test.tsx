import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { toggleLoadingMask } from '@/service/state/commonUI';
import { startStore } from '@/service/testing/store';
import { FADE_MS } from '../hooks/useFade';
import { Loading } from './Loading';
import { Spinner } from './Spinner';

test('the mask holds a spinner only while it shows or fades out', () => {
  jest.useFakeTimers();
  const { store } = startStore(function* () {});
  const show = (isShown: boolean) => act(() => void store.dispatch(toggleLoadingMask(isShown)));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const hasSpinner = () => screen.UNSAFE_queryByType(Spinner) !== null;
  render(
    <Provider store={store}>
      <Loading />
    </Provider>,
  );
  expect(hasSpinner()).toBe(false);

  show(true);
  show(false);
  wait(FADE_MS - 1);
  expect(hasSpinner()).toBe(true);

  // The next request begins during the fade.
  show(true);
  wait(FADE_MS);
  expect(hasSpinner()).toBe(true);

  show(false);
  wait(FADE_MS);
  expect(hasSpinner()).toBe(false);
});
