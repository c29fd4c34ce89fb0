import { useCallback, useRef } from 'react';
import { GuessGameStatus } from '@/foundation/codes/account';
import type { UserPredictionDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { useReappearance } from '@/shell/screen/useReappearance';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { MyGuessGameListView } from './MyGuessGameListView';
import { UpcomingCard } from './UpcomingCard';

const STATUSES = [GuessGameStatus.Open, GuessGameStatus.ClosedForEntry];

export function GuessGameUpcomingPage({ jump }: { jump: Jump }) {
  const list = useRef<ExListViewHandle>(null);
  const reload = useCallback(() => list.current?.forceFetch(), []);
  // The user may have entered or raised on a detail screen or in the lobby.
  useReappearance(reload);
  const renderItem = useCallback(
    ({ item }: { item: UserPredictionDto }) => (
      <UpcomingCard entry={item} jump={jump} onRaised={reload} />
    ),
    [jump, reload],
  );
  return (
    <MyGuessGameListView ref={list} statuses={STATUSES} pageName="未开始" renderItem={renderItem} />
  );
}
