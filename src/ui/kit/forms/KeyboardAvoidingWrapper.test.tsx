import { act, render, screen } from '@testing-library/react-native';
import {
  DeviceEventEmitter,
  Keyboard,
  Platform,
  StyleSheet,
  Text,
  TextInput,
  View,
} from 'react-native';
import { useBottomInset } from '../insets/bottomEdge';
import { KeyboardAvoidingWrapper } from './KeyboardAvoidingWrapper';

jest.mock('@/platform/systemBars', () => ({ getSystemInsets: () => ({ top: 50, bottom: 30 }) }));

const KEYBOARD_TOP = 500;

function emitKeyboard(change: 'Show' | 'Hide') {
  const name = `keyboard${Platform.OS === 'ios' ? 'Will' : 'Did'}${change}`;
  const endCoordinates = { screenY: KEYBOARD_TOP, height: 300 };
  act(() => DeviceEventEmitter.emit(name, { endCoordinates }));
}

const Footer = () => <Text>inset {useBottomInset()}</Text>;
const content = () => StyleSheet.flatten(screen.UNSAFE_getAllByType(View)[1].props.style);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a page under a bar shrinks', 'padding', 94, 706, 'marginBottom', 300],
  ['a footer rises', 'position', 700, 100, 'bottom', 300],
  ['a card above the keyboard stays', 'position', 100, 300, 'bottom', 0],
  ['a tall card stops at the status bar', 'position', 80, 600, 'bottom', 30],
] as const)('%s', (_name, behavior, top, height, key, shift) => {
  jest
    .spyOn(View.prototype, 'measure')
    .mockImplementation(report => report(0, 0, 400, height, 0, top));
  render(
    <KeyboardAvoidingWrapper behavior={behavior}>
      <Footer />
    </KeyboardAvoidingWrapper>,
  );

  emitKeyboard('Show');
  expect(content()).toHaveProperty(key, shift);
  expect(screen.getByText('inset 0')).toBeOnTheScreen();

  emitKeyboard('Hide');
  expect(content()).toHaveProperty(key, 0);
  expect(screen.getByText('inset 30')).toBeOnTheScreen();
});

test.each([
  ['an open keyboard starts above it', {}, 300],
  ['a closing keyboard starts at the bottom', null, 0],
])('a page that opens over %s', (_name, focusedField, shift) => {
  jest.spyOn(View.prototype, 'measure').mockImplementation(report => report(0, 0, 400, 706, 0, 94));
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest
    .spyOn(Keyboard, 'metrics')
    .mockReturnValue({ screenX: 0, screenY: 500, width: 400, height: 300 });
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(focusedField as never);
  render(<KeyboardAvoidingWrapper behavior="padding" />);
  expect(content()).toHaveProperty('marginBottom', shift);
});
