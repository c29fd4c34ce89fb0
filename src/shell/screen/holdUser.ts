import type { Store } from 'redux';
import { type RootState, selectIsSignedIn, selectUserId } from '@/service/selectors';
import { whenState } from './whenState';

/**
 * Remembers who is signed in, and returns a test whether that user is still, or again, signed in.
 * What a guest has started belongs to whoever signs in for it.
 */
export function holdUser(store: Store<RootState>): () => boolean {
  const { getState } = store;
  const wasGuest = !selectIsSignedIn(getState());
  let userId = selectUserId(getState());
  let hasLeft = false;
  const isOwn = () => {
    const isSignedIn = selectIsSignedIn(getState());
    const current = selectUserId(getState());
    hasLeft ||= !isSignedIn;
    // The user's record may arrive after the press.
    if (!hasLeft) userId ??= current;
    return wasGuest || (isSignedIn && current === userId && !(hasLeft && userId === undefined));
  };
  // Tested as soon as the record arrives or the user leaves: later, the next user could pass for this
  // one.
  const isKnown = (state: RootState) =>
    !selectIsSignedIn(state) || selectUserId(state) !== undefined;
  void whenState(store, isKnown).then(isOwn);
  return isOwn;
}
