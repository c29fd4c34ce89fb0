import { type ReactNode, useState } from 'react';
import { useIsOnTop } from '@/platform/navigation';

/** Mounts its children when their screen first gets the focus, and keeps them mounted. */
export function OnceOnTop({ children }: { children: ReactNode }) {
  const isOnTop = useIsOnTop();
  const [wasOnTop, setWasOnTop] = useState(isOnTop);
  if (isOnTop && !wasOnTop) setWasOnTop(true);
  return wasOnTop ? children : null;
}
