import { useEffect, useRef } from 'react';
import { onAppReturn } from '@/platform/appState';
import { useIsOnTop } from '@/platform/navigation';
import { useRise } from '@/ui/kit/hooks/useRise';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** Shorter absences are for a photo picker, a payment, a permission or a look at a message. */
const ABSENCE_MS = 60_000;

/**
 * Calls `onAppear` when the screen regains the focus, or the app returns from the background to it,
 * but not on mount. `wasAway` says whether the app has been in the background for a while since the
 * screen was last in view.
 */
export function useReappearance(onAppear: (wasAway: boolean) => void): void {
  const isOnTop = useIsOnTop();
  const wasAway = useRef(false);
  const appear = () => {
    onAppear(wasAway.current);
    wasAway.current = false;
  };
  useRise(isOnTop, appear);
  const onReturn = useStableCallback((msAway: number) => {
    wasAway.current ||= msAway >= ABSENCE_MS;
    if (isOnTop) appear();
  });
  useEffect(() => onAppReturn(onReturn), [onReturn]);
}
