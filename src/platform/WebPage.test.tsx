import { render, screen } from '@testing-library/react-native';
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
