import { useCallback, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation/types';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';

const TAB_INDEX = 0;

/** Marks the lobby's tab while there are new contests. Gives the function that takes the mark away. */
export function useRedDot(navigator: Navigator) {
  const { getState, dispatch } = useStore<RootState>();
  const hasNews = useSelector(
    (state: RootState) => selectRedDotFlags(state)?.lobbyTab?.isShowed === true,
  );

  useEffect(() => {
    navigator.setTabBadge({ tabIndex: TAB_INDEX, badge: hasNews ? '新' : null });
  }, [navigator, hasNews]);

  return useCallback(() => {
    const flags = selectRedDotFlags(getState());
    if (flags?.lobbyTab?.isShowed !== true) return;
    // The marks of the single leagues stay for their sections.
    const { isShowed, ...lobbyTab } = flags.lobbyTab;
    dispatch(syncRedDotFlags({ ...flags, lobbyTab }));
  }, [getState, dispatch]);
}
