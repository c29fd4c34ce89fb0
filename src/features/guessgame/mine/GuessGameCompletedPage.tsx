import { useCallback, useEffect, useRef } from 'react';
import { GuessGameStatus } from '@/foundation/codes/account';
import type { UserPredictionDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { CompletedCard } from './CompletedCard';
import { MyGuessGameListView } from './MyGuessGameListView';

const STATUSES = GuessGameStatus.getCompleted();

export function GuessGameCompletedPage({ jump, hasNews }: { jump: Jump; hasNews: boolean }) {
  const list = useRef<ExListViewHandle>(null);
  // The page stays mounted, and must hold the result that the red dot announces.
  const hadNews = useRef(hasNews);
  useEffect(() => {
    if (hasNews && !hadNews.current) list.current?.forceFetch();
    hadNews.current = hasNews;
  }, [hasNews]);
  const renderItem = useCallback(
    ({ item }: { item: UserPredictionDto }) => <CompletedCard entry={item} jump={jump} />,
    [jump],
  );
  return (
    <MyGuessGameListView ref={list} statuses={STATUSES} pageName="已结束" renderItem={renderItem} />
  );
}
