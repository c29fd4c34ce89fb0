import { type ReactNode, useState } from 'react';
import { useIsOnTop } from '@/platform/navigation';

/** Mounts its children when their screen first comes on top, and keeps them from then on. */
export function OnceOnTop({ children }: { children: ReactNode }) {
  const isOnTop = useIsOnTop();
  const [wasOnTop, setWasOnTop] = useState(isOnTop);
  if (isOnTop && !wasOnTop) setWasOnTop(true);
  return wasOnTop ? children : null;
}
