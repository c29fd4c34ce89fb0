import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation/types';
import { getContestDetail } from '@/service/endpoints/contests';
import { removeFetchResult } from '@/service/httpAction';
import { type RootState, selectIsSignedIn, selectResult } from '@/service/selectors';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';

const select = selectResult('getContestDetail');

/** A contest with its prizes, games and participants. */
export function useContestDetail(id: number | undefined, navigator: Navigator) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { status, payload } = useSelector(select);

  const wasSignedIn = useRef(false);

  const load = useCallback(() => {
    if (!id) return;
    const authToken = selectIsSignedIn(getState());
    wasSignedIn.current = authToken;
    const expand = 'prize_payout,contest_game,participants';
    dispatch(getContestDetail({ id, expand, authToken }));
  }, [dispatch, getState, id]);
  useEffect(load, [load]);
  useEffect(() => () => void dispatch(removeFetchResult(getContestDetail)), [dispatch]);

  // Another contest that lay over this one has taken its place in the store, or the user has signed
  // in on the way to a lineup and now has entries and lineups.
  useNavigatorEvent(navigator, event =>
    handleScreenDidAppear(event, () => {
      const state = getState();
      if (!select(state).status || selectIsSignedIn(state) !== wasSignedIn.current) load();
    }),
  );

  return {
    contest: payload?.id === id ? payload : undefined,
    hasFailed: !!id && status === 'failure',
    load,
  };
}
