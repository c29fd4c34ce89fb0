import { useRef } from 'react';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** Returns a stable callback that calls `run` only the first time. */
export function useOnce(run?: () => void): () => void {
  const hasRun = useRef(false);
  return useStableCallback(() => {
    if (hasRun.current) return;
    hasRun.current = true;
    run?.();
  });
}
