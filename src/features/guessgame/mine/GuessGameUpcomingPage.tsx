import { useCallback, useRef } from 'react';
import { GuessGameStatus } from '@/foundation/codes/guessGames';
import type { UserPredictionDto } from '@/foundation/records';
import { getCurrentUserGuessGames } from '@/service/endpoints/guessGames';
import type { Jump } from '@/shell/navigation/routes';
import { useChange } from '@/shell/screen/changes';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { MyGuessGameListView } from './MyGuessGameListView';
import { UpcomingCard } from './UpcomingCard';

const STATUSES = [GuessGameStatus.Open, GuessGameStatus.ClosedForEntry];

export function GuessGameUpcomingPage({ jump }: { jump: Jump }) {
  const list = useRef<ExListViewHandle>(null);
  useChange(getCurrentUserGuessGames, {}, () => list.current?.renew());
  const renderItem = useCallback(
    ({ item }: { item: UserPredictionDto }) => <UpcomingCard entry={item} jump={jump} />,
    [jump],
  );
  return (
    <MyGuessGameListView ref={list} statuses={STATUSES} pageName="未开始" renderItem={renderItem} />
  );
}
