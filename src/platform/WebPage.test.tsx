import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebPage } from './WebPage';

const { createOnShouldStartLoadWithRequest } = jest.requireActual(
  'react-native-webview/lib/WebViewShared',
);

test.each([
  ['https://mall.example/cup', 'in the page'],
  ['about:blank', 'in the page'],
  ['alipays://platformapi/startapp?appId=1', 'in another app'],
  ['weixin://wap/pay?prepayid=1', 'in another app'],
  ['tel:4008001234', 'in another app'],
  ['javascript:alert(1)', 'nowhere'],
  ['file:///data/secrets', 'nowhere'],
  ['intent://x#Intent;scheme=alipays;end', 'nowhere'],
])("a page's link to %s opens %s", async (url, place) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false); // The build declares no schemes.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  render(<WebPage label="page" source={{ uri: 'https://mall.example' }} />);
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.getByLabelText('page').props;
  const decide = jest.fn();
  createOnShouldStartLoadWithRequest(
    decide,
    originWhitelist,
    onShouldStartLoadWithRequest,
  )({ nativeEvent: { url } });
  expect(decide).toHaveBeenCalledWith(place === 'in the page', url, undefined);
  expect(openURL.mock.calls).toEqual(place === 'in another app' ? [[url]] : []);
});

const page = () => screen.getByLabelText('page');

/** Returns whether the page was opened again. */
function endProcess(): boolean {
  const ended = page();
  fireEvent(ended, 'contentProcessDidTerminate');
  return page() !== ended;
}

test('after the system has ended its process, a page opens again where the user was', () => {
  const mallOf = (user: string) => (
    <WebPage label="page" source={{ uri: `https://mall.example/sign-in/${user}` }} />
  );
  const { rerender } = render(mallOf('a'));
  const cup = { url: 'https://mall.example/cup', canGoBack: true };
  act(() => page().props.onNavigationStateChange(cup));
  expect(page().props.source.uri).toBe('https://mall.example/sign-in/a');
  endProcess();
  expect(page().props.source.uri).toBe(cup.url);
  rerender(mallOf('b'));
  expect(page().props.source.uri).toBe('https://mall.example/sign-in/b');
});

test('a page that ends its process at once is opened three times more', () => {
  jest.useFakeTimers();
  render(<WebPage label="page" source={{ html: '' }} />);
  const tries = () => Array.from({ length: 4 }, endProcess);
  expect(tries()).toEqual([true, true, true, false]);
  jest.advanceTimersByTime(60_000);
  expect(tries()).toEqual([true, true, true, false]);
  jest.useRealTimers();
});
