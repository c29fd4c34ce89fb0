import { type ReactElement, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  ALL_LOADED_TEXT,
  GENERAL_STATUS_BAR_HEIGHT,
  height,
  IsLargePhone,
  NAVBAR_HEIGHT,
  width,
} from '@/foundation/constants';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { ws } from '@/ui/kit/contest/units';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { ExListView, type ExListViewHandle, ExListViewMode } from '@/ui/kit/list/ExListView';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { type ListScroll, useDragEnd } from './dragEnd';
import { SPINNY_DELAY, useLoadingState, usePulled } from './loadingState';

export { SPINNY_DELAY } from './loadingState';

/** What a list leaves of the window under the bar and a scoreboard. */
export const CONTENT_HEIGHT = height - NAVBAR_HEIGHT - GENERAL_STATUS_BAR_HEIGHT - ws(236);

/** What the cards stand on. */
export const CARD_GROUND = colors.grounds.cardList;

type Props<Row, Extra> = {
  /** All rows at once; false for a page that shows nothing. The same list again changes nothing. */
  rowSource: readonly Row[] | false;
  renderRow: (row: Row) => ReactElement | null;
  keyExtractor?: (row: Row, index: number) => string;
  /** Draws the rows anew when it changes. */
  extraData?: unknown;
  /** Whether the owner's request has succeeded. */
  isCompleted: boolean;
  /** Whether it has failed. Rows that are there stay. */
  hasFailed?: boolean;
  onRetry?: () => void;
  /** 0: contests, else guess games. */
  page: number;
  sportsId?: number;
  /** Without it the list can't be pulled. */
  onRefreshHandler?: () => void;
  /** Told when a finger has left the list. */
  onScroll?: (event: ListScroll, extra: Extra) => void;
  scrollExtraData?: Extra;
  disableAutoScrollToTop?: boolean;
};

const PAGE_SIZE = IsLargePhone ? 8 : 5;
const NONE: readonly never[] = [];

/** Cards of contests or guess games under a tab, a page at a time of a list that is there already. */
export function ContestListView<Row, Extra = undefined>(props: Props<Row, Extra>) {
  const { rowSource, renderRow, isCompleted, hasFailed = false, onRefreshHandler } = props;
  const isLoading = useLoadingState(rowSource, isCompleted) && !hasFailed;
  const [isPulled, pull] = usePulled(isCompleted || hasFailed, onRefreshHandler);
  const list = useRef<ExListViewHandle>(null);
  useTopOfNewRows(list, rowSource, props.disableAutoScrollToTop);
  const dragEnd = useDragEnd(event => props.onScroll?.(event, props.scrollExtraData as Extra));
  const renderItem = useCallback(({ item }: { item: Row }) => renderRow(item), [renderRow]);

  const renderEmpty = () => {
    if (rowSource && hasFailed) return <RetryView ground="light" onRetry={props.onRetry ?? pull} />;
    if (rowSource && !isLoading) return <EmptyList page={props.page} />;
    // The refresh control spins already, where there is one.
    return <View style={styles.waiting}>{onRefreshHandler ? null : <Spinner />}</View>;
  };
  return (
    <ExListView
      ref={list}
      mode={ExListViewMode.Local}
      ground="light"
      dataSource={rowSource || NONE}
      renderItem={renderItem}
      keyExtractor={props.keyExtractor}
      extraData={props.extraData}
      pageSize={PAGE_SIZE}
      // Cards are rich, those of guess games most: fewer at once keep the scrolling smooth.
      maxToRenderPerBatch={props.page === 0 ? 3 : 2}
      onRefresh={onRefreshHandler && pull}
      isRefreshing={isLoading || isPulled}
      {...dragEnd}
      style={styles.list}
      noDataView={renderEmpty}
      paginationAllLoadedView={<AllLoaded sportsId={props.sportsId} />}
    />
  );
}

/** Other rows are read from their top. */
function useTopOfNewRows(
  list: React.RefObject<ExListViewHandle | null>,
  rows: unknown,
  isDisabled = false,
) {
  const seen = useRef(rows);
  useEffect(() => {
    if (isDisabled || seen.current === rows) return;
    seen.current = rows;
    const scroll = setTimeout(() => list.current?.scrollToOffset({ offset: 0 }), SPINNY_DELAY);
    return () => clearTimeout(scroll);
  }, [list, rows, isDisabled]);
}

export const EmptyList = ({ page }: { page: number }) => (
  <NoData
    theme={NoDataTheme.Light}
    imageSource={icons.logoWatermark}
    imageStyle={styles.logo}
    text={page === 0 ? '暂无比赛' : '暂无竞猜'}
    textStyle={styles.emptyText}
    style={styles.empty}
  />
);

function AllLoaded({ sportsId }: { sportsId?: number }) {
  return (
    <View style={styles.end}>
      {ContestUIUtils.getSportsAllLoadIcon(sportsId)?.(colors.unchecked)}
      <Text style={styles.endText}>{ALL_LOADED_TEXT}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: CARD_GROUND },
  empty: { width, minHeight: CONTENT_HEIGHT, paddingBottom: ws(180) },
  emptyText: { backgroundColor: 'transparent' },
  logo: { tintColor: undefined },
  waiting: { alignItems: 'center', paddingTop: space.xl },
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingVertical: space.l,
  },
  endText: { ...text.small, color: colors.light.quiet },
});
