import { useCallback, useEffect, useRef } from 'react';
import { IsAndroid } from '@/foundation/constants';

/**
 * Returns `later(run, ms)`: a `setTimeout` that never fires once the component has unmounted. Each
 * call returns a function that cancels it. With `allPlatforms` false Android runs at once, as in
 * `navSetTimeout`: only iOS has to wait for the end of a transition.
 */
export function useTimeout() {
  const timers = useRef<Set<ReturnType<typeof setTimeout>> | null>(new Set());
  useEffect(() => {
    const running = timers.current ?? new Set();
    timers.current = running;
    return () => {
      running.forEach(clearTimeout);
      timers.current = null;
    };
  }, []);

  return useCallback((run: () => void, ms = 0, allPlatforms = true): (() => void) => {
    if (!timers.current) return () => {};
    if (!allPlatforms && IsAndroid) {
      run();
      return () => {};
    }
    const cancel = () => {
      clearTimeout(timer);
      timers.current?.delete(timer);
    };
    const timer = setTimeout(() => {
      cancel();
      run();
    }, ms);
    timers.current.add(timer);
    return cancel;
  }, []);
}

export type Later = ReturnType<typeof useTimeout>;
