import type { ReactElement, Ref } from 'react';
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
  ref?: Ref<ExListViewHandle>;
};

const PAGE_SIZE = 20;

/** A paged list of the user's entries in guess games with the given statuses. */
export function MyGuessGameListView({ statuses, pageName, renderItem, ref }: Props) {
  const pages = usePagedRequest(
    getCurrentUserGuessGames,
    { predictionStatuses: statuses, expand: 'user_survey', pageSize: PAGE_SIZE, refreshing: true },
    entries => entries,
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
