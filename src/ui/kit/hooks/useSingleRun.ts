import { useState } from 'react';
import { createDeduplicatedHandlerAsync } from '@/foundation/handlers';
import { useStableCallback } from './useStableCallback';

/** A stable handler that ignores further presses until its promise has settled. */
export function useSingleRun<Args extends unknown[]>(run: (...args: Args) => Promise<unknown>) {
  const latest = useStableCallback(run);
  const [handler] = useState(() => createDeduplicatedHandlerAsync(latest));
  return handler;
}
