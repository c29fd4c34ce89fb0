import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { Navigator } from '@/platform/navigation/types';
import { WebViewContainer } from './WebViewContainer';

jest.mock('@/platform/systemBars', () => ({ getSystemInsets: () => ({ top: 50, bottom: 30 }) }));

test('a web page ends above the bottom bar, and the keyboard shrinks it without a reload', () => {
  jest.spyOn(View.prototype, 'measure').mockImplementation(report => report(0, 0, 400, 676, 0, 94));
  render(<WebViewContainer source="https://x" navigator={{} as Navigator} />);
  const page = screen.UNSAFE_getByType(WebView);
  const roomBelow = () => {
    let room = 0;
    for (let view = page.parent; view; view = view.parent) {
      if (typeof view.type === 'string') {
        room += Number(StyleSheet.flatten(view.props.style)?.marginBottom ?? 0);
      }
    }
    return room;
  };
  expect(roomBelow()).toBe(30);

  const endCoordinates = { screenY: 500, height: 300 };
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  expect(roomBelow()).toBe(300);
  expect(screen.UNSAFE_getByType(WebView)).toBe(page);
});
