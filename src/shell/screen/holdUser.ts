import type { Store } from 'redux';
import { type RootState, selectIsSignedIn, selectUserId } from '@/service/selectors';

/**
 * Remembers who is signed in, and returns a test whether that user is still, or again, signed in.
 * What a guest has started belongs to whoever signs in for it.
 */
export function holdUser({ getState }: Store<RootState>): () => boolean {
  const wasGuest = !selectIsSignedIn(getState());
  let userId = selectUserId(getState());
  let hasLeft = false;
  return () => {
    const isSignedIn = selectIsSignedIn(getState());
    const current = selectUserId(getState());
    hasLeft ||= !isSignedIn;
    // The user's record may arrive after the press.
    if (!hasLeft) userId ??= current;
    return wasGuest || (isSignedIn && current === userId && !(hasLeft && userId === undefined));
  };
}
