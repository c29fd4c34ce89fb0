import { useCallback, useEffect, useRef } from 'react';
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
  const kept = useRef({ name: '', rows: NONE });

  const load = useCallback(
    (tagId?: number, refreshing = false) => {
      clearTimeout(pending.current);
      asked.current = `${sportsId} ${tagId}`;
      const authToken = selectIsSignedIn(getState());
      dispatch(getAvailableContests({ authToken, refreshing, sportsId, tagId, customizeTypes }));
    },
    [dispatch, getState, sportsId],
  );
  const loadSoon = useCallback(
    (tagId?: number) => {
      clearTimeout(pending.current);
      pending.current = setTimeout(() => load(tagId), TAB_SETTLES_MS);
    },
    [load],
  );
  const clear = useCallback(() => dispatch(removeFetchResult(getAvailableContests)), [dispatch]);
  useEffect(
    () => () => {
      clearTimeout(pending.current);
      clear();
    },
    [clear],
  );

  useEffect(() => {
    if (status === 'success')
      kept.current = { name: asked.current, rows: payload?.asArray ?? NONE };
  }, [status, payload]);
  const hasFailed = status === 'failure';
  // The store lets go of everything that a failed refresh was about.
  const isKept = hasFailed && kept.current.name === asked.current;
  return {
    contests: payload?.asArray ?? (isKept ? kept.current.rows : NONE),
    isCompleted: status === 'success',
    hasFailed,
    load,
    loadSoon,
    clear,
  };
}
