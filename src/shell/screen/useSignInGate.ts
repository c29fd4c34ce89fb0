import { useStore } from 'react-redux';
import { useIsCoveredRef } from '@/platform/navigation';
import {
  type RootState,
  selectIsSignedIn,
  selectResult,
  selectUserInfo,
} from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { whenState } from './whenState';

/** After this timeout the action runs without the user's record. */
const USER_RECORD_WAIT_MS = 3_000;

const isUserRead = (state: RootState) =>
  selectUserInfo(state).id !== undefined || selectResult('getUserInfo')(state).status === 'failure';

/**
 * Returns `signInFirst(action)`. For a signed-in user the action runs at once. A guest gets the
 * sign-in dialog, and the action runs after the sign-in, once the user's record is in the store.
 * It doesn't run if the dialog is closed, or if the user has left the screen meanwhile.
 *
 *   const signInFirst = useSignInGate();
 *   <Button onPress={() => signInFirst(() => jump('Setting.AddFund'))} />
 *
 * An action that needs the user's data must not take it from the guest's render: wrap the action in
 * `useStableCallback`, or read the store in it. `iosDelayMs` is a further pause after a sign-in.
 */
export function useSignInGate(): (action: () => void, iosDelayMs?: number) => void {
  const store = useStore<RootState>();
  const later = useTimeout();
  const isCovered = useIsCoveredRef();

  return useStableCallback((action: () => void, iosDelayMs = 0) => {
    if (selectIsSignedIn(store.getState())) return action();

    // A request whose session has ended can ask for the sign-in from a screen that is already covered.
    const wasCovered = isCovered.current;
    const resume = () => {
      if (wasCovered || !isCovered.current) action();
    };
    const resumeCallback = async () => {
      await whenState(store, isUserRead, USER_RECORD_WAIT_MS);
      // The timer lets the screen render with the new user first.
      later(() => (iosDelayMs ? later(resume, iosDelayMs, false) : resume()));
    };
    store.dispatch(startLoginSaga({ resumeCallback: () => void resumeCallback() }));
  });
}
