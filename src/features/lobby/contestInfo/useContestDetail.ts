import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation/types';
import { getContestDetail } from '@/service/endpoints/contests';
import { removeFetchResult } from '@/service/httpAction';
import { type RootState, selectIsSignedIn, selectResult } from '@/service/selectors';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigatorEvents';

const select = selectResult('getContestDetail');

/** A contest with its prizes, games and participants. */
export function useContestDetail(id: number | undefined, navigator: Navigator) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { status, payload } = useSelector(select);

  const load = useCallback(() => {
    if (!id) return;
    const authToken = selectIsSignedIn(getState());
    const expand = 'prize_payout,contest_game,participants';
    dispatch(getContestDetail({ id, expand, authToken }));
  }, [dispatch, getState, id]);
  useEffect(load, [load]);
  useEffect(() => () => void dispatch(removeFetchResult(getContestDetail)), [dispatch]);

  // Another contest that lay over this one has taken its place in the store.
  useNavigatorEvent(navigator, event =>
    handleScreenDidAppear(event, () => {
      if (!select(getState()).status) load();
    }),
  );

  return {
    contest: payload?.id === id ? payload : undefined,
    hasFailed: !!id && status === 'failure',
    load,
  };
}
