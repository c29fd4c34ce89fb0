import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { getCurrentUserContests } from '@/service/endpoints/userContests';
import { invalidateFetchResult } from '@/service/httpAction';
import { type RootState, selectResult } from '@/service/selectors';
import { useAccount } from '@/shell/screen/useAccount';

const selectUpcoming = selectResult('getCurrentUserContests');
const selectors = [
  selectUpcoming,
  selectResult('getLiveUserContests'),
  selectResult('getCompletedUserContests'),
];

/** The number of live entries, from the latest response of any of the three pages. */
export function useLiveCount(): number {
  const store = useStore<RootState>();
  const account = useAccount();
  const [newest, setNewest] = useState({ account, count: 0 });

  useEffect(() => {
    const seen = selectors.map(select => select(store.getState()));
    let known: number | undefined;
    return store.subscribe(() => {
      selectors.forEach((select, index) => {
        const result = select(store.getState());
        if (result === seen[index]) return;
        seen[index] = result;
        if (result.status !== 'success') return;
        const count = result.payload?.counts[ContestStatus.Live] ?? 0;
        if (count === known) return;
        known = count;
        setNewest({ account, count });
        // A contest has started or ended, so the cached upcoming list is stale.
        if (select !== selectUpcoming)
          store.dispatch(invalidateFetchResult(getCurrentUserContests));
      });
    });
  }, [store, account]);

  return newest.account === account ? newest.count : 0;
}
