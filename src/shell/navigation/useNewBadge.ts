import { useEffect } from 'react';
import type { Navigator } from '@/platform/navigation';

/** Shows the "新" badge on a tab of the tab bar while `isNew` is true. */
export function useNewBadge(navigator: Navigator, tabIndex: number, isNew: boolean): void {
  useEffect(() => {
    navigator.setTabBadge({ tabIndex, badge: isNew ? '新' : null });
  }, [navigator, tabIndex, isNew]);
}
