import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getReuseLineups } from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import { selectIsSignedIn, selectResult } from '@/service/selectors';
import { prepareLineupData } from './lineupViewModel';

/** The user's lineups on one slate, the best first. */
export function useSavedLineups(gamesGroupingId: number | undefined, without?: number) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  const { status, payload } = useSelector(selectResult('getReuseLineups'));
  const canHaveAny = isSignedIn && !!gamesGroupingId;
  const load = useCallback(() => {
    if (canHaveAny) dispatch(getReuseLineups({ gamesGroupingId }));
  }, [dispatch, canHaveAny, gamesGroupingId]);
  useEffect(load, [load]);
  useEffect(() => () => void dispatch(removeFetchResult(getReuseLineups)), [dispatch]);

  const [rows, hasProjectedPoints] = useMemo(
    () => prepareLineupData(payload?.asArray.filter(({ id }) => id !== without)),
    [payload, without],
  );
  return {
    status: canHaveAny ? (status ?? 'fetching') : 'success',
    load,
    rows,
    hasProjectedPoints,
  } as const;
}
