import { type ReactNode, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getLobbySchedule } from '@/service/endpoints/schedules';
import type { RootState } from '@/service/selectors';
import { slotOf } from '@/shell/screen/screenRequests';

/** On a slow connection, the children mount after this timeout even without the games. */
const LONGEST_WAIT_MS = 600;

const selectIsWaiting = (state: RootState) => slotOf(state, getLobbySchedule).status === 'fetching';

/**
 * Mounts its children once the banners and the games have rendered. `useDeferredValue` doesn't work
 * here: every start-up response restarts the deferred render, so it would finish after the covered
 * tabs.
 */
export function AfterGames({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  const isWaiting = useSelector((state: RootState) => !isDue && selectIsWaiting(state));
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), isWaiting ? LONGEST_WAIT_MS : 0);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isDue ? children : null;
}
