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
type Rendered = ReactElement | null;
type ViewOrRender = Rendered | (() => Rendered);

/** The presentation props of a list. Other props are passed to `FlatList`. */
export type ListLook<Row> = Omit<
  FlatListProps<Row>,
  'data' | 'renderItem' | 'keyExtractor' | 'refreshControl' | 'refreshing' | 'onRefresh'
> & {
  renderItem: (row: Item<Row>) => Rendered;
  keyExtractor?: (row: Row, index: number) => string;
  renderHeader?: () => Rendered;
  refreshable?: boolean;
  renderRefreshControl?: (state: { onRefresh: () => void; isRefreshing: boolean }) => ReactElement;
  /** The style of the footer with the spinner while the next page loads. */
  paginationFetchingStyle?: StyleProp<ViewStyle>;
  /** A hint under the last row while there are more pages. */
  moreText?: string;
  paginationAllLoadedView?: ViewOrRender;
  noDataView?: ViewOrRender;
  /** The list's background, which sets the colour of its own texts. */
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
  const renderRow = useCallback(
    ({ item, index }: Item<Row>) => (
      <Row item={item} index={index} renderItem={renderItem as never} extraData={extraData} />
    ),
    [renderItem, extraData],
  );

  const renderEmpty = () => {
    if (pages.failed) return <RetryView ground={ground} onRetry={onRetry} />;
    if (!pages.hasNoData) return <Waiting style={styles.fill} />;
    const theme = ground === 'dark' ? NoDataTheme.Dark : NoDataTheme.Light;
    return resolveView(noDataView) ?? <NoData theme={theme} text="暂无数据" />;
  };
  const renderFooter = () => {
    if (!pages.rows.length) return null;
    if (pages.failed) return <MoreFailed ground={ground} onRetry={onRetry} />;
    if (pages.loading === 'more') return <Waiting style={paginationFetchingStyle} />;
    if (pages.isAllLoaded)
      return resolveView(paginationAllLoadedView) ?? <AllLoaded ground={ground} />;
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
      renderItem={renderRow}
      CellRendererComponent={Cell}
      ListHeaderComponent={renderHeader?.()}
      ListEmptyComponent={<View style={styles.full}>{renderEmpty()}</View>}
      ListFooterComponent={renderFooter()}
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

const resolveView = (view?: ViewOrRender) => (typeof view === 'function' ? view() : view);

type RowProps = {
  item: unknown;
  index: number;
  renderItem: (row: Item<unknown>) => Rendered;
  /** Only compared by `memo`: a change re-renders the row. */
  extraData?: unknown;
};

/** Memoised, so that a row doesn't re-render whenever the list does. */
const Row = memo(({ item, index, renderItem }: RowProps) => renderItem({ item, index }));

type CellProps = ViewProps & { cellKey: string; index: number; item: unknown };

function Cell({ cellKey: _key, index: _index, item: _item, ...rest }: CellProps) {
  return <View role="listitem" {...rest} />;
}

const styles = StyleSheet.create({
  full: { flexGrow: 1 },
  fill: { flex: 1 },
});
