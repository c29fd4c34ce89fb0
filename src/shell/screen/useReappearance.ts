import { useEffect } from 'react';
import { onAppReturn } from '@/platform/appState';
import { useIsOnTop } from '@/platform/navigation';
import { useRise } from '@/ui/kit/hooks/useRise';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/**
 * Calls `onAppear` when the screen regains the focus, or the app returns from the background to it,
 * but not on mount.
 */
export function useReappearance(onAppear: () => void): void {
  const isOnTop = useIsOnTop();
  useRise(isOnTop, onAppear);
  const onReturn = useStableCallback(() => {
    if (isOnTop) onAppear();
  });
  useEffect(() => onAppReturn(onReturn), [onReturn]);
}
