import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AnalyticsInstance } from '@/foundation/startup';
import { setUiShownFlag, toggleErrorInfo } from '@/service/state/commonUI';
import { OneTimeFloatingButton } from './buttons/OneTimeFloatingButton';
import { TwoStateButton } from './buttons/TwoStateButton';
import { LineChart } from './charts/LineChart';
import { ErrorInfo } from './feedback/ErrorInfo';
import * as kit from './index';
import { TreeView, type TreeViewHandle } from './list/TreeView';
import { AvatarDrawer } from './pictures/AvatarDrawer';
import { NetworkImage } from './pictures/NetworkImage';
import { NavBarFilter } from './refinement/NavBarFilter';
import { TabStyleMenu } from './tabs/TabStyleMenu';
import { renderWithStore } from './testing/renderWithStore';

const styleOf = (element: { props: { style?: unknown } }) =>
  StyleSheet.flatten(element.props.style as object) as Record<string, unknown>;

test('the toast shows only strings, only while visible, and keeps its text while fading out', () => {
  const { dispatch } = renderWithStore(<ErrorInfo />);
  dispatch(toggleErrorInfo({ visible: 1 as never, text: '竞赛已满' }));
  expect(screen.queryByText('竞赛已满')).toBeNull();
  dispatch(toggleErrorInfo({ visible: true, text: 500 }));
  expect(screen.getByText('系统错误')).toBeOnTheScreen();
  dispatch(toggleErrorInfo({ visible: true, text: '复制成功' }));
  dispatch(toggleErrorInfo({ visible: false }));
  expect(screen.getByText('复制成功', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a tree is as high as its rows and collapses to height 0', () => {
  const handle = createRef<TreeViewHandle>();
  const tree = (label: string) => (
    <TreeView ref={handle} expand style={{ paddingVertical: 10 }}>
      <Text style={{ height: 40 }}>{label}</Text>
      <Text style={[{ height: 40 }]} />
      <Text style={{ height: 60 }} />
    </TreeView>
  );
  const { rerender, toJSON } = render(tree('一'));
  const height = () => styleOf(toJSON() as never).height;
  expect(height()).toBe(160);
  act(() => handle.current?.toggleExpand());
  expect(height()).toBe(0);
  rerender(tree('二'));
  const row = (label: string) => screen.queryByText(label, { includeHiddenElements: true });
  expect(row('二')).toBeNull();
  act(() => handle.current?.toggleExpand());
  expect(row('二')).toBeOnTheScreen();
});

test('a two-state button calls its handler before it toggles', () => {
  jest.useFakeTimers();
  const seen: boolean[] = [];
  render(
    <TwoStateButton
      renderTrue={() => <Text>展开</Text>}
      renderFalse={() => <Text>收起</Text>}
      onPressHandler={() => seen.push(screen.queryByText('展开') !== null)}
    />,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(seen).toEqual([true]);
  act(() => void jest.advanceTimersByTime(20));
  expect(screen.getByText('收起')).toBeOnTheScreen();
  jest.useRealTimers();
});

test.each([
  [{ targetWidth: 300 }, 1200, 800, { width: 300, height: 200 }],
  [{ targetHeight: 100 }, 400, 200, { width: 200, height: 100 }],
  [{}, 1200, 800, { width: 0, height: 0 }],
])('a picture with target %p and natural size %d × %d is rendered at %p', (target, w, h, size) => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, done: (w: number, h: number) => void) => done(w, h)) as never);
  const onImageGetSize = jest.fn();
  const { toJSON } = render(<NetworkImage url="a" {...target} onImageGetSize={onImageGetSize} />);
  expect(styleOf(toJSON() as never)).toMatchObject(size);
  expect(onImageGetSize).toHaveBeenCalledWith(w, h);
});

test.each([
  [[1, 1, 1, 1, 1, 1], 120, 4, '100+'],
  [[1, 1, 1, 1], undefined, 4, '4'],
  [[1, 1, 1], undefined, 3, undefined],
  [[0, 1, 1, 0, 1], undefined, 3, undefined],
])('avatars %p of %p: %d circles and the count %p', (users, totalCount, circles, count) => {
  const items = users.map(has => ({ avatarUrl: has ? 'a' : '' }));
  render(<AvatarDrawer items={items} totalCount={totalCount} />);
  expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(circles);
  expect(screen.queryAllByText(/^\d+\+?$/).map(text => String(text.props.children))).toEqual(
    count ? [count] : [],
  );
});

test('a tip waits for the tips it depends on and is dismissed permanently by a tap', () => {
  const { dispatch } = renderWithStore(
    <OneTimeFloatingButton uiStateKey="lottery" dependencyUiStateKeys={['intro']}>
      <Text>六人乐透</Text>
    </OneTimeFloatingButton>,
  );
  expect(screen.queryByText('六人乐透')).toBeNull();
  dispatch(setUiShownFlag('intro'));
  fireEvent.press(screen.getByText('六人乐透'));
  expect(screen.queryByText('六人乐透')).toBeNull();
});

test('the menu tracks each tab change once', () => {
  const trackEvent = jest.spyOn(AnalyticsInstance, 'trackEvent').mockImplementation(() => {});
  const items = [
    { key: 0, textLabel: '未开始' },
    { key: 1, textLabel: '进行中', pageName: 'Live' },
  ];
  const onPress = jest.fn();
  render(<TabStyleMenu items={items} activeKey={0} screenName="MyContests" onPress={onPress} />);
  fireEvent.press(screen.getByRole('tab', { name: '未开始' }));
  fireEvent.press(screen.getByRole('tab', { name: '进行中' }));
  expect(onPress.mock.calls).toEqual([[0], [1]]);
  expect(trackEvent.mock.calls).toEqual([
    ['MyContests', '未开始'],
    ['MyContests', 'Live'],
  ]);
});

test('the filter panel reports the index among all options', () => {
  const onPress = jest.fn();
  const options = ['全部', 'NBA', 'CBA', '英超', '欧冠', ''];
  render(
    <NavBarFilter
      options={options}
      columnCount={3}
      onPress={onPress}
      onOutsideFilterPress={() => {}}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: '欧冠' }));
  expect(onPress).toHaveBeenCalledWith('欧冠', 4);
  expect(screen.getByRole('button', { name: '欧冠' })).toBeSelected();
  expect(screen.getByRole('button', { name: '全部' })).not.toBeSelected();
});

test('a chart without values or with an inverted range renders nothing', () => {
  const size = { width: 60, height: 25 };
  const { toJSON } = render(
    <View>
      <LineChart {...size} values={[]} dataDomainY={{ start: 0, end: 10 }} />
      <LineChart {...size} values={[1]} dataDomainY={{ start: 10, end: 5 }} />
    </View>,
  );
  expect((toJSON() as { children: unknown }).children).toBeNull();
});

test('the kit exports what screens reach through it, and nothing else', () => {
  expect(Object.keys(kit)).toHaveLength(36);
});
