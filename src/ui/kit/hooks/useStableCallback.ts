import { useCallback, useRef } from 'react';

/**
 * One function for as long as the widget lives, which always does what the newest one does. Rows
 * draw once and keep what they were first given.
 */
export function useStableCallback<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const latest = useRef(run);
  latest.current = run;
  return useCallback((...args: Args) => latest.current(...args), []);
}
