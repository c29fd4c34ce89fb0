import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { CustomizeType } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { getAvailableContests } from '@/service/endpoints/contests';
import { removeFetchResult } from '@/service/httpAction';
import { type RootState, selectIsSignedIn, selectResult } from '@/service/selectors';

const NONE: readonly ContestDto[] = [];
/** What players open for everybody stands beside the operator's own contests. */
const customizeTypes = [CustomizeType.NotCustom, CustomizeType.CustomPublic];
/** Another tab soon after the first asks for its own contests only. */
const TAB_SETTLES_MS = 50;

/** The contests of one league that can be entered, by the tag of the tab that is open. */
export function useContests(sportsId: number) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { status, payload } = useSelector(selectResult('getAvailableContests'));
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const asked = useRef('');
  /** The store lets go of the rows when a refresh fails. */
  const kept = useRef({ name: '', rows: NONE });

  const clear = useCallback(() => {
    kept.current = { name: '', rows: NONE };
    dispatch(removeFetchResult(getAvailableContests));
  }, [dispatch]);
  const load = useCallback(
    (tagId?: number, refreshing = false) => {
      clearTimeout(pending.current);
      const name = `${sportsId} ${tagId}`;
      // The answer for the tab before may have come since that one was left.
      if (name !== asked.current && !refreshing) clear();
      asked.current = name;
      const authToken = selectIsSignedIn(getState());
      dispatch(getAvailableContests({ authToken, refreshing, sportsId, tagId, customizeTypes }));
    },
    [dispatch, getState, sportsId, clear],
  );
  const loadSoon = useCallback(
    (tagId?: number) => {
      clearTimeout(pending.current);
      pending.current = setTimeout(() => load(tagId), TAB_SETTLES_MS);
    },
    [load],
  );
  // An answer that came after the last list was closed belongs to another league.
  useLayoutEffect(() => {
    clear();
    return () => {
      clearTimeout(pending.current);
      clear();
    };
  }, [clear]);

  useEffect(() => {
    if (status === 'success') {
      kept.current = { name: asked.current, rows: payload?.asArray ?? NONE };
    }
  }, [status, payload]);
  const { name, rows } = kept.current;
  return {
    contests: payload?.asArray ?? (name && name === asked.current ? rows : NONE),
    isCompleted: status === 'success',
    hasFailed: status === 'failure',
    load,
    loadSoon,
    clear,
  };
}
