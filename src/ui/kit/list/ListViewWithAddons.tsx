import { memo, type ReactElement, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { renderScrollPage } from '../insets/renderScrollPage';
import { keyById } from './keyById';

export type ListViewWithAddonsHandle = { scrollTo(to?: { y?: number; animated?: boolean }): void };

type RenderRow<Row> = (row: Row, section: string, rowNumber: number) => ReactElement | null;
type Ends = ReactElement | null;

type Props<Row> = Omit<FlatListProps<Row>, 'data' | 'renderItem' | 'onRefresh' | 'refreshing'> & {
  dataSource: readonly Row[];
  renderRow: RenderRow<Row>;
  /** Android only: rendered above the list, outside the scrolling area. */
  renderSectionHeader?: () => Ends;
  renderHeader?: () => Ends;
  renderFooter?: () => Ends;
  /** The numbers of rows to render at first and in each later batch. */
  initialListSize?: number;
  pageSize?: number;
  ref?: Ref<ListViewWithAddonsHandle>;
};

/** Smaller batches would leave blank areas during a fast scroll. */
const MIN_BATCH = 5;

/** A plain list of local rows, without paging. */
export function ListViewWithAddons<Row>(props: Props<Row>) {
  const { ref, dataSource, renderRow, renderSectionHeader, renderHeader, ...more } = props;
  const { renderFooter, initialListSize = 8, pageSize = 1, ...rest } = more;
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollTo(to) {
        if (!to) return;
        requestAnimationFrame(() =>
          list.current?.scrollToOffset({ offset: to.y ?? 0, animated: false }),
        );
      },
    }),
    [],
  );
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <Row row={item} rowNumber={index} renderRow={renderRow as never} />
    ),
    [renderRow],
  );

  const rows = (
    <FlatList
      keyExtractor={keyById}
      renderScrollComponent={renderScrollPage}
      removeClippedSubviews={IsAndroid ? false : undefined}
      initialNumToRender={initialListSize}
      maxToRenderPerBatch={Math.max(pageSize, MIN_BATCH)}
      windowSize={5}
      ListHeaderComponent={renderHeader?.()}
      ListFooterComponent={renderFooter?.()}
      {...rest}
      ref={list}
      data={dataSource}
      renderItem={renderItem}
    />
  );
  if (!IsAndroid) return rows;
  return (
    <View style={styles.fill}>
      {renderSectionHeader?.()}
      {rows}
    </View>
  );
}

type RowProps = { row: unknown; rowNumber: number; renderRow: RenderRow<unknown> };

const Row = memo(({ row, rowNumber, renderRow }: RowProps) => renderRow(row, '', rowNumber));

const styles = StyleSheet.create({ fill: { flex: 1 } });
