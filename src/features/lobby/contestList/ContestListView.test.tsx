/*
 * Checks the list's local paging and the timing of its empty state. Fake timers stand in for real
 * delays, and `advance` moves them inside `act`, so the state updates they cause are rendered
 * before the next expectation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ContestListView } from './ContestListView';
import { SPINNY_DELAY } from './loadingState';

/**
 * Each call builds a new array with ids from 0 to count - 1, and a new array restarts the list's
 * loading state.
 */
const rows = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));
const renderRow = ({ id }: { id: number }) => <Text>{`row ${id}`}</Text>;
const keyOf = ({ id }: { id: number }) => String(id);

type Props = Partial<Parameters<typeof ContestListView<{ id: number }>>[0]>;
const list = (props: Props) => (
  <ContestListView
    page={0}
    rowSource={false}
    renderRow={renderRow}
    keyExtractor={keyOf}
    isCompleted={false}
    {...props}
  />
);
const advance = (ms: number) => act(() => jest.advanceTimersByTime(ms));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('ten rows render in two pages on a large phone, followed by the footer', () => {
  render(list({ rowSource: rows(10), isCompleted: true, sportsId: 1 }));
  advance(SPINNY_DELAY);
  const count = () => screen.getAllByText(/^row/).length;
  // A large phone has a page size of 8, so the first page holds rows 0 to 7 and reaching the end
  // adds the last two.
  expect(count()).toBe(8);
  expect(screen.queryByText('没有更多了')).toBeNull();
  act(() => void fireEvent(screen.getByText('row 0'), 'endReached', { distanceFromEnd: 0 }));
  advance(100);
  expect(count()).toBe(10);
  screen.getByText('没有更多了');
});

test.each([
  [0, '暂无比赛'],
  [1, '暂无竞猜'],
])(
  'the empty state appears shortly after an empty response, never after a failure',
  (page, text) => {
    const { rerender } = render(list({ page, rowSource: rows(0), hasFailed: true }));
    advance(1000);
    expect(screen.queryByText(text)).toBeNull();
    screen.getByText('重试');

    // An inactive tab renders no empty state.
    rerender(list({ page, isCompleted: true }));
    advance(1000);
    expect(screen.queryByText(text)).toBeNull();

    // Kept in a variable so that both rerenders pass the same array. The second one then changes
    // only `isCompleted`, and the delay is measured from that change.
    const rowSource = rows(0);
    rerender(list({ page, rowSource }));
    advance(1000);
    expect(screen.queryByText(text)).toBeNull();
    rerender(list({ page, rowSource, isCompleted: true }));
    // One millisecond short of the delay nothing may show yet; the next millisecond completes it.
    advance(SPINNY_DELAY - 1);
    expect(screen.queryByText(text)).toBeNull();
    advance(1);
    screen.getByText(text);
  },
);
