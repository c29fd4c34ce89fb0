import { type ReactElement, type RefObject, useCallback, useEffect, useRef } from 'react';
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
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { ExListView, type ExListViewHandle, ExListViewMode } from '@/ui/kit/list/ExListView';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { type ListScroll, useDragEnd } from './dragEnd';
import { SPINNY_DELAY, useLoadingState, usePulled } from './loadingState';

/** The window height that remains below the nav bar and the scoreboard. */
export const CONTENT_HEIGHT = height - NAVBAR_HEIGHT - GENERAL_STATUS_BAR_HEIGHT - ws(236);

/** The background colour behind the cards. */
export const CARD_GROUND = colors.grounds.cardList;

type Props<Row, Extra> = {
  /** All rows, or false for an inactive tab. A new array restarts the loading state. */
  rowSource: readonly Row[] | false;
  renderRow: (row: Row) => ReactElement | null;
  keyExtractor?: (row: Row, index: number) => string;
  /** The rows re-render when this changes. */
  extraData?: unknown;
  /** Whether the owner's request has succeeded. */
  isCompleted: boolean;
  /** Whether that request has failed. Rows that are already loaded stay visible. */
  hasFailed?: boolean;
  onRetry?: () => void;
  /** Selects the empty text: 0 for contests, any other value for guess games. */
  page: number;
  sportsId?: number;
  /** Enables pull-to-refresh. */
  onRefreshHandler?: () => void;
  /** Called when a drag ends. */
  onScroll?: (event: ListScroll, extra: Extra) => void;
  scrollExtraData?: Extra;
  disableAutoScrollToTop?: boolean;
};

const PAGE_SIZE = IsLargePhone ? 8 : 5;
const NONE: readonly never[] = [];

/** A list of contest or guess-game cards. It gets all rows at once and pages them locally. */
export function ContestListView<Row, Extra = undefined>(props: Props<Row, Extra>) {
  const { rowSource, renderRow, isCompleted, hasFailed = false, onRefreshHandler } = props;
  const isLoading = useLoadingState(rowSource, isCompleted) && !hasFailed;
  const [isPulled, pull] = usePulled(isCompleted || hasFailed, onRefreshHandler);
  const list = useRef<ExListViewHandle>(null);
  useScrollToTopOnChange(list, rowSource, props.disableAutoScrollToTop);
  const dragEnd = useDragEnd(event => props.onScroll?.(event, props.scrollExtraData as Extra));
  const renderItem = useCallback(({ item }: { item: Row }) => renderRow(item), [renderRow]);

  const renderEmpty = () => {
    if (rowSource && hasFailed) return <RetryView ground="light" onRetry={props.onRetry ?? pull} />;
    if (rowSource && !isLoading) return <EmptyList page={props.page} />;
    // With pull-to-refresh, the refresh control already shows a spinner.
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
      // Cards are expensive to render, guess games most of all; small batches keep scrolling
      // smooth.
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

/** Scrolls to the top when the rows are replaced. */
function useScrollToTopOnChange(
  list: RefObject<ExListViewHandle | null>,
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
