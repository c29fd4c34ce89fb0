import { useEffect } from 'react';
import { isModalShown } from '@/platform/navigation';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import type { RouteName } from '../navigation/routes';

/**
 * A link, or the closing of another modal screen, can take this one away without asking it. Whoever
 * waits for its end must hear of that too.
 */
export function useUnaskedEnd(route: RouteName, tellEnd: () => void): void {
  const tell = useStableCallback(tellEnd);
  useEffect(
    () => () => {
      // A newer one may be up already.
      if (!isModalShown(route)) tell();
    },
    [route, tell],
  );
}
