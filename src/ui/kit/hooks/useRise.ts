import { useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/** Calls `onRise` when `isOn` turns true, but not on mount. */
export function useRise(isOn: boolean, onRise: () => void): void {
  const wasOn = useRef(isOn);
  const run = useStableCallback(onRise);
  useEffect(() => {
    if (isOn && !wasOn.current) run();
    wasOn.current = isOn;
  }, [isOn, run]);
}
