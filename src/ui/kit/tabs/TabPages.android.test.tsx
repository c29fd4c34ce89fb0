import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TabPages } from './TabPages';

const mockCommand = jest.fn();
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand: (_view: unknown, _name: string, [page]: [number]) => mockCommand(page),
}));

const pages = ['A', 'B', 'C'].map(key => ({ key, render: () => null }));
let press: (index: number) => void;

function Tabs({ onIndexChange }: { onIndexChange: (index: number) => void }) {
  const [index, setIndex] = useState(0);
  press = setIndex;
  return <TabPages pages={pages} index={index} onIndexChange={onIndexChange} />;
}

test('the tab pressed last stays open, whichever pages Android reports late', async () => {
  const turnTo = jest.fn();
  render(<Tabs onIndexChange={turnTo} />);
  const pager = screen.UNSAFE_getByType('RNCViewPager' as never);
  const report = (position: number) =>
    fireEvent(pager, 'pageSelected', { nativeEvent: { position } });
  report(0);
  for (const index of [1, 0, 1]) await act(async () => press(index));
  expect(mockCommand.mock.calls).toEqual([[1], [0], [1]]);
  for (const passed of [1, 0, 1]) report(passed);
  expect(turnTo).not.toHaveBeenCalled();

  fireEvent(pager, 'pageScrollStateChanged', { nativeEvent: { pageScrollState: 'dragging' } });
  report(0);
  expect(turnTo).toHaveBeenCalledWith(0);
});
