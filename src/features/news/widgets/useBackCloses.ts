import { useEffect } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { useIsOnTop } from '@/platform/navigation';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** While the caller is mounted and on top, Android's back key only calls `onClose`. */
export function useBackCloses(onClose: () => void): void {
  const isOnTop = useIsOnTop();
  const handleBack = useStableCallback(() => {
    onClose();
    return true;
  });
  useEffect(() => (isOnTop ? onHardwareBack(handleBack) : undefined), [isOnTop, handleBack]);
}
