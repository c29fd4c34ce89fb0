import { useEffect, useRef } from 'react';
import { useIsOnTop } from '@/platform/navigation';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** Runs when the screen comes on top, but not when it mounts there. */
export function useReappearance(onAppear: () => void): void {
  const isOnTop = useIsOnTop();
  const wasOnTop = useRef(isOnTop);
  const run = useStableCallback(onAppear);
  useEffect(() => {
    if (isOnTop && !wasOnTop.current) run();
    wasOnTop.current = isOnTop;
  }, [isOnTop, run]);
}
