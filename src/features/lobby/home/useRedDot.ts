import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { TabIndex } from '@/shell/navigation/tabs';
import { useNewBadge } from '@/shell/navigation/useNewBadge';

/** Badges the lobby tab while there are new contests. Returns a function that clears the badge. */
export function useRedDot(navigator: Navigator) {
  const { getState, dispatch } = useStore<RootState>();
  const hasRedDot = useSelector(
    (state: RootState) => selectRedDotFlags(state)?.lobbyTab?.isShowed === true,
  );

  useNewBadge(navigator, TabIndex.Lobby, hasRedDot);

  return useCallback(() => {
    const flags = selectRedDotFlags(getState());
    if (flags?.lobbyTab?.isShowed !== true) return;
    // The per-league flags remain; each section clears its own.
    const { isShowed, ...lobbyTab } = flags.lobbyTab;
    dispatch(syncRedDotFlags({ ...flags, lobbyTab }));
  }, [getState, dispatch]);
}
