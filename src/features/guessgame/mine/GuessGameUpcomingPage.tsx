import { useCallback, useRef } from 'react';
import { GuessGameStatus } from '@/foundation/codes/account';
import type { UserPredictionDto } from '@/foundation/records';
import { getCurrentUserGuessGames } from '@/service/endpoints/guessGames';
import type { Jump } from '@/shell/navigation/routes';
import { useChange } from '@/shell/screen/changes';
import { useReappearance } from '@/shell/screen/useReappearance';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { MyGuessGameListView } from './MyGuessGameListView';
import { UpcomingCard } from './UpcomingCard';

const STATUSES = [GuessGameStatus.Open, GuessGameStatus.ClosedForEntry];

export function GuessGameUpcomingPage({ jump }: { jump: Jump }) {
  const list = useRef<ExListViewHandle>(null);
  const loadedPages = useRef(0);
  // Games start meanwhile, and another device may have entered.
  useReappearance(() => {
    // A reload drops the later pages, and with them the row that the user came back to.
    if (loadedPages.current <= 1) list.current?.forceFetch();
  });
  useChange(getCurrentUserGuessGames, {}, () => list.current?.renew());
  const renderItem = useCallback(
    ({ item }: { item: UserPredictionDto }) => <UpcomingCard entry={item} jump={jump} />,
    [jump],
  );
  return (
    <MyGuessGameListView
      ref={list}
      loadedPages={loadedPages}
      statuses={STATUSES}
      pageName="未开始"
      renderItem={renderItem}
    />
  );
}
