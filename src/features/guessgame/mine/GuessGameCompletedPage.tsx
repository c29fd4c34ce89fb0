import { useCallback, useRef } from 'react';
import { GuessGameStatus } from '@/foundation/codes/guessGames';
import type { UserPredictionDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { useRise } from '@/ui/kit/hooks/useRise';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { CompletedCard } from './CompletedCard';
import { MyGuessGameListView } from './MyGuessGameListView';

const STATUSES = GuessGameStatus.getCompleted();

export function GuessGameCompletedPage({
  jump,
  hasNewResults,
}: {
  jump: Jump;
  hasNewResults: boolean;
}) {
  const list = useRef<ExListViewHandle>(null);
  // The page stays mounted. New results wait at the top for the press that clears their red dot.
  useRise(!hasNewResults, () => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    list.current?.forceFetch();
  });
  const renderItem = useCallback(
    ({ item }: { item: UserPredictionDto }) => <CompletedCard entry={item} jump={jump} />,
    [jump],
  );
  return (
    <MyGuessGameListView ref={list} statuses={STATUSES} pageName="已结束" renderItem={renderItem} />
  );
}
