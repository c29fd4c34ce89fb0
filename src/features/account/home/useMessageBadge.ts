import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { uiState } from '@/foundation/storage';
import type { Navigator } from '@/platform/navigation/types';
import { selectRedDotFlags } from '@/service/selectors';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { TabIndex } from '@/shell/navigation/tabs';

/**
 * Shows the unread message count on the tab's badge. Returns the count and a function to clear it.
 */
export function useMessageBadge(navigator: Navigator) {
  const dispatch = useDispatch();
  const flags = useSelector(selectRedDotFlags);
  const { isShowed = false, newMessageCount = 0, ...seen } = flags.message ?? {};
  const isNew = isShowed && newMessageCount > 0;

  useEffect(() => {
    if (isNew) navigator.setTabBadge({ tabIndex: TabIndex.Setting, badge: newMessageCount });
    else if (!isShowed) navigator.setTabBadge({ tabIndex: TabIndex.Setting, badge: null });
  }, [navigator, isNew, isShowed, newMessageCount]);

  const clear = async () => {
    if (!isNew) return;
    dispatch(syncRedDotFlags({ ...flags, message: seen }));
    // The stored snapshot holds the unread count too, and the next metadata response adds to it.
    const kept = await uiState.getMetaData();
    if (kept) await uiState.setMetaData({ ...kept, message: seen });
  };
  return { count: isNew ? newMessageCount : 0, clear };
}
