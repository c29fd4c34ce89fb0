import { useCallback, useEffect, useState } from 'react';

/** New rows still count as loading for so long, so that nothing flashes in between. */
export const SPINNY_DELAY = 150;
/** How long a list stays pulled down after its answer has come. */
const PULLED_MS = 800;

/** Loading begins with other rows, and ends a moment after they are complete. */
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

/** Whether the user has pulled the list down for an answer that hasn't come, or only just has. */
export function usePulled(isAnswered: boolean, onPull?: () => void): [boolean, () => void] {
  const [isPulled, setIsPulled] = useState(false);
  useEffect(() => {
    if (!isPulled || !isAnswered) return;
    const release = setTimeout(() => setIsPulled(false), PULLED_MS);
    return () => clearTimeout(release);
  }, [isPulled, isAnswered]);
  const pull = useCallback(() => {
    setIsPulled(true);
    onPull?.();
  }, [onPull]);
  return [isPulled, pull];
}
