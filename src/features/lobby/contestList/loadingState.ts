import { useCallback, useEffect, useState } from 'react';

/** New rows count as loading for this long, so that the empty state doesn't flash. */
export const SPINNY_DELAY = 150;
/** How long the refresh control stays visible after the response. */
const PULLED_MS = 800;

/** True from a change of `rows` until shortly after their request has completed. */
export function useLoadingState(rows: unknown, isCompleted: boolean): boolean {
  const [settled, setSettled] = useState<{ rows: unknown }>();
  const isLoading = !settled || settled.rows !== rows;
  useEffect(() => {
    if (!isCompleted || !isLoading) return;
    const end = setTimeout(() => setSettled({ rows }), SPINNY_DELAY);
    return () => clearTimeout(end);
  }, [rows, isCompleted, isLoading]);
  return isLoading;
}

/** Tracks a pull-to-refresh, from the pull until shortly after the request has settled. */
export function usePulled(isSettled: boolean, onPull?: () => void): [boolean, () => void] {
  const [isPulled, setIsPulled] = useState(false);
  useEffect(() => {
    if (!isPulled || !isSettled) return;
    const release = setTimeout(() => setIsPulled(false), PULLED_MS);
    return () => clearTimeout(release);
  }, [isPulled, isSettled]);
  const pull = useCallback(() => {
    setIsPulled(true);
    onPull?.();
  }, [onPull]);
  return [isPulled, pull];
}
