import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { SlideAsideRow } from './SlideAsideRow';

/** Activates a button as TalkBack or VoiceOver does, which also reach that of a closed row. */
const activate = (name: string, event: 'onClick' | 'onAccessibilityTap') =>
  act(() => screen.getByRole('button', { name }).props[event]({ nativeEvent: {} }));

test('only one row is open at a time, and its button acts once', () => {
  jest.useFakeTimers();
  const onAction = jest.fn();
  render(
    <View>
      {['甲', '乙'].map(name => (
        <SlideAsideRow key={name} actionTitle={`删除${name}`} onAction={() => onAction(name)}>
          <Text>{name}</Text>
        </SlideAsideRow>
      ))}
    </View>,
  );
  activate('删除甲', 'onClick');
  activate('删除乙', 'onAccessibilityTap');
  expect(screen.getAllByRole('button', { name: '收起' })).toHaveLength(1);
  expect(onAction).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('删除乙'));
  fireEvent.press(screen.getByText('删除乙'));
  expect(onAction.mock.calls).toEqual([['乙']]);
  expect(screen.queryByRole('button', { name: '收起' })).toBeNull();
});
