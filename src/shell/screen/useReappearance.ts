import { useEffect, useRef } from 'react';
import { useIsOnTop } from '@/platform/navigation';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** Calls `onAppear` when the screen regains the focus, but not on mount. */
export function useReappearance(onAppear: () => void): void {
  const isOnTop = useIsOnTop();
  const wasOnTop = useRef(isOnTop);
  const run = useStableCallback(onAppear);
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) run();
    wasOnTop.current = isOnTop;
  }, [isOnTop, run]);
}
