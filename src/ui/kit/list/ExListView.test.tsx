import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, Text } from 'react-native';
import { type AnswerPage, ExListView, type ExListViewHandle, ExListViewMode } from './ExListView';

type Row = { id: number };
const rows = (from: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i }));
const renderItem = ({ item }: { item: Row }) => <Text>第{item.id}行</Text>;

let asked: { pageNo: number; refreshing: boolean; answer: AnswerPage<Row> }[] = [];
const fetchData = (pageNo: number, refreshing: boolean, answer: AnswerPage<Row>) =>
  asked.push({ pageNo, refreshing, answer });
const answer = (...page: Parameters<AnswerPage<Row>>) =>
  act(() => asked[asked.length - 1].answer(...page));

beforeEach(() => {
  asked = [];
  // FlatList renders further rows in timed batches.
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const anyRow = () => screen.getAllByText(/第\d+行/)[0];

const list = (props = {}) => (
  <ExListView pageSize={3} fetchData={fetchData} renderItem={renderItem} {...props} />
);

test('shows a spinner, then the rows, then the end-of-list footer', () => {
  render(list());
  expect(screen.getByLabelText('加载中')).toBeOnTheScreen();
  answer(rows(1, 3));
  expect(screen.getByText('第3行')).toBeOnTheScreen();
  expect(screen.queryByText('没有更多了')).toBeNull();
  fireEvent(anyRow(), 'endReached');
  answer(rows(4, 1));
  expect(screen.getByText('第4行')).toBeOnTheScreen();
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
});

test('a failed first page offers a retry, and only an empty response shows the empty view', () => {
  render(list({ noDataView: <Text>没有数据</Text> }));
  answer();
  expect(screen.queryByText('没有数据')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '重试' }));
  answer([], {}, 0);
  expect(screen.getByText('没有数据')).toBeOnTheScreen();
});

test('a failed later page is retried on the next scroll or from the footer', () => {
  render(list());
  answer(rows(1, 3));
  fireEvent(anyRow(), 'endReached');
  answer();
  const scroll = (timeStamp: number, y = 100) =>
    fireEvent.scroll(anyRow(), {
      timeStamp,
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 400 + y },
        layoutMeasurement: { height: 400 },
      },
    });
  scroll(1000);
  expect(asked).toHaveLength(3);
  answer();
  // This event belongs to the same gesture.
  scroll(1100);
  expect(asked).toHaveLength(3);
  // The footer has shrunk, which scrolls the list back.
  scroll(2000, 80);
  expect(asked).toHaveLength(3);
  fireEvent.press(screen.getByRole('button', { name: '加载失败，点击重试' }));
  expect(asked[3].pageNo).toBe(2);
});

test('a pull refreshes the list, and a new fetchKey restarts it', () => {
  const { rerender } = render(list({ fetchKey: 'nba' }));
  answer(rows(1, 1));
  fireEvent(anyRow(), 'refresh');
  expect(asked[1]).toMatchObject({ pageNo: 1, refreshing: true });
  rerender(list({ fetchKey: 'cba' }));
  expect(asked[2]).toMatchObject({ pageNo: 1, refreshing: false });
  expect(screen.queryByText('第1行')).toBeNull();
  act(() => asked[1].answer(rows(1, 1)));
  answer(rows(7, 1));
  expect(screen.queryByText('第1行')).toBeNull();
  expect(screen.getByText('第7行')).toBeOnTheScreen();
});

test('an end that is reported before a new page is rendered loads no further page', () => {
  render(list());
  act(() => {
    asked[0].answer(rows(1, 3));
    screen.UNSAFE_getByType(FlatList).props.onEndReached();
  });
  expect(screen.getByText('第3行')).toBeOnTheScreen();
  expect(asked).toHaveLength(1);
});

test('forceFetch reloads the list', () => {
  const handle = createRef<ExListViewHandle>();
  render(list({ ref: handle }));
  answer(rows(1, 1));
  const onDone = jest.fn();
  act(() => handle.current?.forceFetch(1, true, onDone));
  expect(screen.getByText('第1行')).toBeOnTheScreen();
  answer(rows(2, 1));
  expect(onDone).toHaveBeenCalled();
  expect(screen.getByText('第2行')).toBeOnTheScreen();
});

test('a local list shows one page more at each end', () => {
  render(
    <ExListView
      mode={ExListViewMode.Local}
      pageSize={3}
      dataSource={rows(1, 7)}
      renderItem={renderItem}
    />,
  );
  expect(screen.queryByText('第4行')).toBeNull();
  fireEvent(anyRow(), 'endReached');
  expect(screen.getByText('第6行')).toBeOnTheScreen();
  expect(screen.queryByText('第7行')).toBeNull();
});

describe('without an endReached event', () => {
  const rest = () => act(() => jest.advanceTimersByTime(500));
  const setSizes = (window: number, content: number) => {
    const { props } = screen.UNSAFE_getByType(FlatList);
    act(() => {
      props.onLayout({ nativeEvent: { layout: { height: window } } });
      props.onContentSizeChange(375, content);
    });
  };
  const scrollTo = (y: number) =>
    fireEvent.scroll(anyRow(), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 600 },
        layoutMeasurement: { height: 200 },
      },
    });
  const pagesAsked = () => asked.map(({ pageNo }) => pageNo);

  test('pages follow each other until the window is full', () => {
    render(list());
    for (const page of [0, 1, 2]) {
      answer(rows(page * 3, 3));
      setSizes(400, (page + 1) * 250);
      rest();
    }
    expect(pagesAsked()).toEqual([1, 2, 3]);
  });

  test('a list that restarts at its end loads only its first page', () => {
    const { rerender } = render(list({ fetchKey: 'newest' }));
    answer(rows(1, 3));
    setSizes(200, 600);
    scrollTo(400);
    rerender(list({ fetchKey: 'last reply' }));
    answer(rows(1, 3));
    setSizes(200, 600);
    rest();
    expect(pagesAsked()).toEqual([1, 1]);
  });

  test('an end that was reached during a reload counts once the reload is over', () => {
    const handle = createRef<ExListViewHandle>();
    render(list({ ref: handle }));
    answer(rows(1, 3));
    setSizes(200, 600);
    act(() => handle.current?.forceFetch(1, true));
    scrollTo(400);
    rest();
    expect(pagesAsked()).toEqual([1, 1]);
    answer(rows(1, 3));
    rest();
    expect(pagesAsked()).toEqual([1, 1, 2]);
  });
});
