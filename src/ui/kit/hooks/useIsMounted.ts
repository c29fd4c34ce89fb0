import { useCallback, useEffect, useRef } from 'react';

/** Returns `isMounted()`, for callbacks that may run after unmounting. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
