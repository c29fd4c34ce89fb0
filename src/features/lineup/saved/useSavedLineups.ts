import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { UserLineupDto } from '@/foundation/records';
import { getReuseLineups } from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import { selectIsSignedIn } from '@/service/selectors';
import { prepareLineupData } from './lineupViewModel';

type Answer = { status: 'fetching' | 'failure' | 'success'; lineups?: UserLineupDto[] };

/** The user's lineups on one slate, the best first. */
export function useSavedLineups(gamesGroupingId: number | undefined, without?: number) {
  const dispatch = useDispatch();
  const canHaveAny = useSelector(selectIsSignedIn) && !!gamesGroupingId;
  // Held here: a screen in another tab may ask for another slate's meanwhile.
  const [{ status, lineups }, setAnswer] = useState<Answer>({ status: 'fetching' });
  const load = useCallback(() => {
    if (!canHaveAny) return setAnswer({ status: 'success' });
    const fail = () => setAnswer({ status: 'failure' });
    setAnswer({ status: 'fetching' });
    dispatch(
      getReuseLineups({
        gamesGroupingId,
        onSuccess: { callback: ({ res }) => setAnswer({ status: 'success', lineups: res }) },
        onFailure: { callback: fail },
        onSuperseded: fail,
      }),
    );
  }, [dispatch, canHaveAny, gamesGroupingId]);
  useEffect(load, [load]);
  useEffect(() => () => void dispatch(removeFetchResult(getReuseLineups)), [dispatch]);

  const [rows, hasProjectedPoints] = useMemo(
    () => prepareLineupData(lineups?.filter(({ id }) => id !== without)),
    [lineups, without],
  );
  return { status, load, rows, hasProjectedPoints };
}
