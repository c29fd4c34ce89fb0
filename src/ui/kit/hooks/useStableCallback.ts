import { useCallback, useRef } from 'react';

/**
 * Returns a function with a stable identity that always calls the latest `run`. Memoised rows can
 * keep it without re-rendering or seeing stale state.
 */
export function useStableCallback<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const latest = useRef(run);
  latest.current = run;
  return useCallback((...args: Args) => latest.current(...args), []);
}
