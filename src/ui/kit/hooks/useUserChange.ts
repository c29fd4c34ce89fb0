import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { selectUserId } from '@/service/selectors';
import { useStableCallback } from './useStableCallback';

/**
 * Runs `onChange` when another user signs in than the one before, but not when the same user comes
 * back after their session has ended. A screen drops or closes whatever one user has entered, so
 * that the next one can neither read nor send it.
 */
export function useUserChange(onChange: () => void): void {
  const userId = useSelector(selectUserId);
  const lastUserId = useRef(userId);
  const report = useStableCallback(onChange);
  useEffect(() => {
    const last = lastUserId.current;
    // It is undefined for a guest, and for a moment after each sign-in.
    if (userId === undefined || userId === last) return;
    lastUserId.current = userId;
    if (last !== undefined) report();
  }, [userId, report]);
}
