import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectIsSignedIn, selectUserId } from '@/service/selectors';

export const GUEST = 0;

/**
 * Returns `GUEST`, or a number that changes with every sign-in, to key per-user state by. The
 * user's id can't serve as the key, since it arrives a moment after the sign-in.
 */
export function useAccount(): number {
  const isSignedIn = useSelector(selectIsSignedIn);
  const userId = useSelector(selectUserId);
  const [seen, setSeen] = useState({ isSignedIn, userId, account: GUEST + 1 });

  let { account } = seen;
  if (isSignedIn !== seen.isSignedIn || userId !== seen.userId) {
    const isAnother = seen.userId !== undefined && userId !== undefined;
    if (isSignedIn && (!seen.isSignedIn || isAnother)) account += 1;
    setSeen({ isSignedIn, userId, account });
  }
  return isSignedIn ? account : GUEST;
}
