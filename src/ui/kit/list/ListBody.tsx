import { memo, type ReactElement, type Ref, useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FlatList, type FlatListProps, StyleSheet, View, type ViewProps } from 'react-native';
import { NoData, NoDataTheme } from '../feedback/NoData';
import { RetryView } from '../feedback/RetryView';
import { renderScrollPage } from '../insets/renderScrollPage';
import { colors } from '../theme';
import { AllLoaded, FootNote, MoreFailed, Waiting } from './PageStates';
import type { Pages } from './pager';
import { Refresh } from './Refresh';
import { END_THRESHOLD, useNearEnd } from './useNearEnd';

type Item<Row> = { item: Row; index: number };
type Drawn = ReactElement | null;
type Drawing = Drawn | (() => Drawn);

/** What a list looks like; further properties go to the platform's list. */
export type ListLook<Row> = Omit<
  FlatListProps<Row>,
  'data' | 'renderItem' | 'keyExtractor' | 'refreshControl' | 'refreshing' | 'onRefresh'
> & {
  renderItem: (row: Item<Row>) => Drawn;
  keyExtractor?: (row: Row, index: number) => string;
  renderHeader?: () => Drawn;
  refreshable?: boolean;
  renderRefreshControl?: (state: { onRefresh: () => void; isRefreshing: boolean }) => ReactElement;
  /** The strip with the spinner while a further page loads. */
  paginationFetchingStyle?: StyleProp<ViewStyle>;
  /** A hint under the last row while further pages wait. */
  moreText?: string;
  paginationAllLoadedView?: Drawing;
  noDataView?: Drawing;
  /** What the list stands on, for the texts that are its own. */
  ground?: 'dark' | 'light';
};

type Props<Row> = ListLook<Row> & {
  listRef?: Ref<FlatList<Row>>;
  pages: Pages<Row>;
  onRefresh?: () => void;
  onMore: () => void;
  onRetry?: () => void;
};

export function ListBody<Row>({
  listRef,
  pages,
  onRefresh,
  onMore,
  onRetry = onMore,
  renderItem,
  renderHeader,
  refreshable = true,
  renderRefreshControl,
  paginationFetchingStyle,
  moreText,
  paginationAllLoadedView,
  noDataView,
  ground = 'dark',
  ...list
}: Props<Row>) {
  const { extraData } = list;
  const isRefreshing = pages.loading === 'refresh';
  const nearEnd = useNearEnd(pages, onMore, list);
  const draw = useCallback(
    ({ item, index }: Item<Row>) => (
      <Row item={item} index={index} renderItem={renderItem as never} extraData={extraData} />
    ),
    [renderItem, extraData],
  );

  const bare = () => {
    if (pages.failed) return <RetryView ground={ground} onRetry={onRetry} />;
    if (!pages.hasNoData) return <Waiting style={styles.fill} />;
    const theme = ground === 'dark' ? NoDataTheme.Dark : NoDataTheme.Light;
    return show(noDataView) ?? <NoData theme={theme} text="暂无数据" />;
  };
  const foot = () => {
    if (!pages.rows.length) return null;
    if (pages.failed) return <MoreFailed ground={ground} onRetry={onRetry} />;
    if (pages.loading === 'more') return <Waiting style={paginationFetchingStyle} />;
    if (pages.isAllLoaded) return show(paginationAllLoadedView) ?? <AllLoaded ground={ground} />;
    return moreText ? <FootNote ground={ground} note={moreText} /> : null;
  };
  const refresh = refreshable && onRefresh ? { onRefresh, isRefreshing } : undefined;

  return (
    <FlatList
      role="list"
      renderScrollComponent={renderScrollPage}
      initialNumToRender={10}
      maxToRenderPerBatch={5}
      windowSize={5}
      onEndReachedThreshold={END_THRESHOLD}
      {...list}
      {...nearEnd}
      ref={listRef}
      data={pages.rows}
      renderItem={draw}
      CellRendererComponent={Cell}
      ListHeaderComponent={renderHeader?.()}
      ListEmptyComponent={<View style={styles.full}>{bare()}</View>}
      ListFooterComponent={foot()}
      onEndReached={onMore}
      refreshControl={
        refresh &&
        (renderRefreshControl?.(refresh) ?? (
          <Refresh
            refreshing={isRefreshing}
            onRefresh={refresh.onRefresh}
            tintColor={colors[ground].quiet}
            titleColor={colors[ground].quiet}
          />
        ))
      }
      contentContainerStyle={[!pages.rows.length && styles.full, list.contentContainerStyle]}
    />
  );
}

const show = (view?: Drawing) => (typeof view === 'function' ? view() : view);

type RowProps = {
  item: unknown;
  index: number;
  renderItem: (row: Item<unknown>) => Drawn;
  /** Only compared: a change draws the rows anew. */
  extraData?: unknown;
};

/** A row is drawn again when it changes, not whenever the list around it does. */
const Row = memo(({ item, index, renderItem }: RowProps) => renderItem({ item, index }));

type CellProps = ViewProps & { cellKey: string; index: number; item: unknown };

function Cell({ cellKey: _key, index: _index, item: _item, ...rest }: CellProps) {
  return <View role="listitem" {...rest} />;
}

const styles = StyleSheet.create({
  full: { flexGrow: 1 },
  fill: { flex: 1 },
});
