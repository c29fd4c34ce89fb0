import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ContestListView, SPINNY_DELAY } from './ContestListView';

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
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('ten rows come in two pages on a large phone, and then the end', () => {
  render(list({ rowSource: rows(10), isCompleted: true, sportsId: 1 }));
  pass(SPINNY_DELAY);
  const count = () => screen.getAllByText(/^row/).length;
  expect(count()).toBe(8);
  expect(screen.queryByText('没有更多了')).toBeNull();
  act(() => void fireEvent(screen.getByText('row 0'), 'endReached', { distanceFromEnd: 0 }));
  pass(100);
  expect(count()).toBe(10);
  screen.getByText('没有更多了');
});

test.each([
  [0, '暂无比赛'],
  [1, '暂无竞猜'],
])('an empty answer says so a moment after it came, and a failure never does', (page, text) => {
  const { rerender } = render(list({ page, rowSource: rows(0), hasFailed: true }));
  pass(1000);
  expect(screen.queryByText(text)).toBeNull();
  screen.getByText('重试');

  // A page that isn't open says nothing at all.
  rerender(list({ page, isCompleted: true }));
  pass(1000);
  expect(screen.queryByText(text)).toBeNull();

  const rowSource = rows(0);
  rerender(list({ page, rowSource }));
  pass(1000);
  expect(screen.queryByText(text)).toBeNull();
  rerender(list({ page, rowSource, isCompleted: true }));
  pass(SPINNY_DELAY - 1);
  expect(screen.queryByText(text)).toBeNull();
  pass(1);
  screen.getByText(text);
});
