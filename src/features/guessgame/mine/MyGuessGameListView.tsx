import type { ReactElement, Ref, RefObject } from 'react';
import type { UserPredictionDto } from '@/foundation/records';
import { getCurrentUserGuessGames } from '@/service/endpoints/guessGames';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { NoEntries } from '@/ui/kit/contest/lists/NoEntries';
import { ExListView, type ExListViewHandle } from '@/ui/kit/list/ExListView';

type Props = {
  /** `GuessGameStatus` codes */
  statuses: readonly number[];
  pageName: string;
  renderItem: (row: { item: UserPredictionDto }) => ReactElement;
  /** Receives the number of the last page that has loaded. */
  loadedPages?: RefObject<number>;
  ref?: Ref<ExListViewHandle>;
};

const PAGE_SIZE = 20;

/** A paged list of the user's entries in guess games with the given statuses. */
export function MyGuessGameListView(props: Props) {
  const { statuses, pageName, renderItem, loadedPages, ref } = props;
  const pages = usePagedRequest(
    getCurrentUserGuessGames,
    { predictionStatuses: statuses, expand: 'user_survey', pageSize: PAGE_SIZE, refreshing: true },
    (entries, pageNo) => {
      if (loadedPages) loadedPages.current = pageNo;
      return entries;
    },
  );
  return (
    <ExListView
      {...pages}
      ref={ref}
      renderItem={renderItem}
      noDataView={<NoEntries pageName={pageName} />}
    />
  );
}
