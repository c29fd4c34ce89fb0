import { type ReactElement, type RefObject, useRef } from 'react';
import type { UserPredictionDto } from '@/foundation/records';
import { getCurrentUserGuessGames } from '@/service/endpoints/guessGames';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { useReappearance } from '@/shell/screen/useReappearance';
import { NoEntries } from '@/ui/kit/contest/lists/NoEntries';
import { ExListView, type ExListViewHandle } from '@/ui/kit/list/ExListView';

type Props = {
  /** `GuessGameStatus` codes */
  statuses: readonly number[];
  pageName: string;
  renderItem: (row: { item: UserPredictionDto }) => ReactElement;
  ref: RefObject<ExListViewHandle | null>;
};

const PAGE_SIZE = 20;

/** A paged list of the user's entries in guess games with the given statuses. */
export function MyGuessGameListView({ statuses, pageName, renderItem, ref }: Props) {
  const loadedPages = useRef(0);
  const isAtTop = useRef(true);
  const pages = usePagedRequest(
    getCurrentUserGuessGames,
    { predictionStatuses: statuses, expand: 'user_survey', pageSize: PAGE_SIZE, refreshing: true },
    (entries, pageNo) => {
      loadedPages.current = pageNo;
      return entries;
    },
  );
  // Games start and are settled meanwhile, and another device may have entered.
  useReappearance(() => {
    // A reload drops the later pages, and with them the row that the user came back to.
    if (loadedPages.current <= 1 || isAtTop.current) ref.current?.forceFetch();
  });
  return (
    <ExListView
      {...pages}
      ref={ref}
      renderItem={renderItem}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        isAtTop.current = contentOffset.y < layoutMeasurement.height;
      }}
      noDataView={<NoEntries pageName={pageName} />}
    />
  );
}
