import { useRef } from 'react';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** Gives a function that runs the given one on its first call only. */
export function useOnce(run?: () => void): () => void {
  const hasRun = useRef(false);
  return useStableCallback(() => {
    if (hasRun.current) return;
    hasRun.current = true;
    run?.();
  });
}
