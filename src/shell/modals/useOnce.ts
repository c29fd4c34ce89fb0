import { useCallback, useRef } from 'react';

/** Gives a function that runs the given one on its first call only. */
export function useOnce(run?: () => void): () => void {
  const hasRun = useRef(false);
  const latest = useRef(run);
  latest.current = run;
  return useCallback(() => {
    if (hasRun.current) return;
    hasRun.current = true;
    latest.current?.();
  }, []);
}
