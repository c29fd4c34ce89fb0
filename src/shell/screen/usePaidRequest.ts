import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useIsCovered } from '@/platform/navigation';
import type { ApiFailure, ReservedKeys } from '@/service/httpAction';
import { type RootState, selectIsSignedIn } from '@/service/selectors';
import { isSending } from '@/service/state/sending';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { onFailureJumpToAddFunds } from '../modals/show';
import { whenPushUnlocked } from '../navigation/pushLock';
import { holdUser } from './holdUser';
import { type Proof, pay, type Request, toastFailure } from './payment';
import { useSignInGate } from './useSignInGate';

export type { Read } from './payment';

type Options<Fields, Reply, Before> = Proof<Fields, Reply, Before> & {
  /** After a success, while the screen is mounted: navigate, open a dialog, set state. */
  onDone: (reply: Reply, fields: Fields) => void;
  /** The toast that replaces `onDone` when the screen has unmounted. */
  doneText: string | ((reply: Reply) => string);
  /**
   * After a success, before `onDone` and also after unmounting: for store updates and analytics.
   */
  onPaid?: (reply: Reply, fields: Fields) => void;
  /**
   * While the screen is mounted: the server refused, or the response was lost and `onLost` found
   * nothing. The request's own toast has shown, unless `disableErrorInfo` is set.
   */
  onRefused?: (failure: ApiFailure, fields: Fields) => void;
  /** The toast that replaces `onRefused` after unmounting. Defaults to the failure's message. */
  refusedText?: (failure: ApiFailure) => string | undefined;
  /** False stops the recharge screen from opening after a refusal for too few tickets. */
  opensRecharge?: boolean;
  /** Waits between the press and the request, for a dialog to close. The lock holds meanwhile. */
  delayMs?: number;
};

type Quiet = Pick<ReservedKeys, 'disableErrorInfo'>;

/**
 * Sends a request that costs money or can be done only once; its endpoint must be `sentOnce`.
 *
 *   const { send, isBusy } = usePaidRequest(createUserLotto, {
 *     doneText: '投注成功',
 *     onDone: () => jump(…),
 *     onLost: async (read, { id }) => (hasEntered(await read(getLatestLotto, …), id) ? {} : undefined),
 *   });
 *
 * From `send` until the outcome is known, and for a moment after a success, `isBusy` is true and
 * `send` does nothing, on every screen that uses the request. After a success this screen stays
 * locked until the user has left it and come back; a screen that stays to pay again calls `unlock`.
 * `isLocked` is this lock alone, for controls that only prepare the next payment.
 * Without a user token the sign-in dialog opens, and the payment continues after it if the screen is
 * still mounted.
 */
export function usePaidRequest<Fields, Reply, Before = never>(
  request: Request<Fields, Reply>,
  options: Options<NoInfer<Fields>, NoInfer<Reply>, Before>,
) {
  const store = useStore<RootState>();
  const isMounted = useIsMounted();
  const signInFirst = useSignInGate();
  const toast = useToast();
  const isUnderWay = useSelector((state: RootState) => isSending(state, request.type));
  // The ref stops a second press within one render; the state disables the controls.
  const lock = useRef(false);
  const [isLocked, setIsLocked] = useState(false);
  const hasPaid = useRef(false);
  const setLock = (isOn: boolean) => {
    lock.current = isOn;
    setIsLocked(isOn);
  };

  const unlock = useStableCallback(() => {
    if (!hasPaid.current) return;
    hasPaid.current = false;
    setLock(false);
  });
  const isCovered = useIsCovered();
  useEffect(() => {
    if (!isCovered) unlock();
  }, [isCovered, unlock]);

  const succeed = useStableCallback((reply: Reply, fields: Fields) => {
    const { onPaid, onDone, doneText } = options;
    hasPaid.current = true;
    onPaid?.(reply, fields);
    if (isMounted()) return onDone(reply, fields);
    toast(typeof doneText === 'string' ? doneText : doneText(reply));
  });
  const fail = useStableCallback((failure: ApiFailure, fields: Fields) => {
    const { onRefused, refusedText, opensRecharge = true } = options;
    if (!isMounted()) {
      return toastFailure(store, {
        ...failure,
        message: refusedText?.(failure) ?? failure.message,
      });
    }
    if (opensRecharge) onFailureJumpToAddFunds(undefined, failure);
    onRefused?.(failure, fields);
  });

  const send: (fields: Fields & Quiet) => Promise<void> = useStableCallback(async fields => {
    if (lock.current || !isMounted() || isSending(store.getState(), request.type)) return;
    setLock(true);
    const isOwn = holdUser(store);
    const outcome = await pay(store, { ...options, request, payload: fields, isOwn });
    // A screen that is just opening, such as a link's, would keep the callbacks from navigating.
    await whenPushUnlocked();
    if (outcome?.ok) return succeed(outcome.res, fields);
    setLock(false);
    if (outcome && isOwn()) return fail(outcome, fields);
    // A 401 says that the session has ended, so nothing was paid.
    if (outcome && outcome.httpStatus !== 401) return;
    if (!isMounted() || selectIsSignedIn(store.getState())) return;
    signInFirst(() => {
      if (isOwn()) send(fields);
    });
  });

  return { send, isBusy: isLocked || isUnderWay, isLocked, unlock };
}
