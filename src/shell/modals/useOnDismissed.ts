import { useEffect } from 'react';
import { isModalShown } from '@/platform/navigation';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import type { RouteName } from '../navigation/routes';

/**
 * Calls `onDismissed` when the modal unmounts. A link or `dismissAllModals` can remove a modal
 * without its own close handler, and the store would then still count it as open.
 */
export function useOnDismissed(route: RouteName, onDismissed: () => void): void {
  const notify = useStableCallback(onDismissed);
  useEffect(
    () => () => {
      // A newer modal of this route may already be open.
      if (!isModalShown(route)) notify();
    },
    [route, notify],
  );
}
