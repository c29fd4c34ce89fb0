import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import {
  type ApiFailure,
  type ApiResult,
  invalidateFetchResult,
  type RequestCreator,
  type ReservedKeys,
} from '@/service/httpAction';
import { staleRepliesAfter } from '@/service/invalidation';
import type { RootState } from '@/service/selectors';
import { isSending } from '@/service/state/sending';
import { wasRefused } from '@/service/tokens';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { takeTurn } from '@/ui/kit/list/turns';
import { announceChanges, type Change } from './changes';
import { holdUser } from './holdUser';
import { asCurrentUser, type Flags, keyOf, needsUser } from './screenRequests';
import { useSignInGate } from './useSignInGate';

type Handlers<Fields, Reply> = {
  /** Neither runs once the screen has unmounted, so both may navigate. */
  onDone?: (reply: Reply, sent: Fields) => void;
  onFailed?: (failure: ApiFailure, sent: Fields) => void;
  /** Runs before `onDone`, and also after unmounting, e.g. to update the previous screen. */
  onWritten?: (reply: Reply, sent: Fields) => void;
  /**
   * Also runs after unmounting, before `onFailed`: the response was lost, and the server may have
   * stored the write.
   */
  onLost?: (failure: ApiFailure, sent: Fields) => void;
  /** A toast after success, shown even if the user has left. The request saga toasts failures. */
  doneText?: string;
  /** What the write changes. Open screens that show it load again, also after a lost response. */
  changes?: readonly Change[];
};

/**
 * Sends a write that costs nothing: delete, accept, follow, feedback. For payments there is
 * `usePaidRequest`.
 *
 *   const { send, isBusy } = useSubmit(deletePost, { doneText: '已删除', onDone: () => navigator.pop() });
 *   <Button disabled={isBusy} onPress={() => send({ postId })} />
 *
 * From `send` until the response, further calls with the same fields are ignored, and others wait
 * their turn. If the endpoint needs a user, a guest signs in first.
 */
export function useSubmit<Fields extends object, Reply>(
  request: RequestCreator<Fields, Reply>,
  handlers: Handlers<NoInfer<Fields>, NoInfer<Reply>> = {},
): { send: (fields: Fields & Flags) => void; isBusy: boolean } {
  const store = useStore<RootState>();
  const signInFirst = useSignInGate();
  const isMounted = useIsMounted();
  const toast = useToast();
  const isLocked = useSelector((state: RootState) => isSending(state, request.type));
  const [isWaiting, setIsWaiting] = useState(false);
  /** The keys of the fields that are being sent. A second tap can come before the next render. */
  const underWay = useRef(new Set<string>()).current;

  const report = useStableCallback((result: ApiResult<Reply>, sent: Fields) => {
    const isLost = !result.ok && !wasRefused(result);
    // The service layer drops cached copies after a success, but not after a lost response.
    if (isLost) store.dispatch(invalidateFetchResult(staleRepliesAfter(request.type)));
    if (result.ok || isLost) announceChanges(handlers.changes);
    if (result.ok && handlers.doneText) toast(handlers.doneText);
    if (result.ok) handlers.onWritten?.(result.res, sent);
    if (isLost) handlers.onLost?.(result, sent);
    if (!isMounted()) return;
    if (result.ok) handlers.onDone?.(result.res, sent);
    else handlers.onFailed?.(result, sent);
  });

  const start = (fields: Fields) => {
    const key = keyOf(fields);
    if (underWay.has(key)) return;
    underWay.add(key);
    setIsWaiting(true);

    const isOwn = holdUser(store);
    let isOver = false;
    let releaseTurn: (() => void) | undefined;
    const release = () => {
      if (isOver) return;
      isOver = true;
      underWay.delete(key);
      setIsWaiting(underWay.size > 0);
      // Deferred: the next write of this name would cancel this one's saga before it has finished.
      void Promise.resolve().then(() => releaseTurn?.());
    };
    const callback = (result: ApiResult<Reply>) => {
      release();
      report(result, fields);
    };
    const callbacks: ReservedKeys<Reply> = {
      onSuccess: { callback },
      onFailure: { callback },
      onSuperseded: () => callback({ ok: false }),
      // The session has expired. The lock is released now, since the user may never sign in.
      onSignInNeeded: () => {
        release();
        if (isMounted()) signInFirst(() => isOwn() && start(fields));
      },
    };
    releaseTurn = takeTurn(request.type, () => {
      if (!isOwn()) return release();
      const state = store.getState();
      // The store would silently drop a second request of this name.
      if (isSending(state, request.type)) return callback({ ok: false });
      const payload = { ...asCurrentUser(state, request, fields), ...callbacks };
      store.dispatch({ type: request.type, payload });
    });
  };

  const send = useStableCallback((fields: Fields & Flags) => {
    if (needsUser(request, fields)) signInFirst(() => start(fields));
    else start(fields);
  });
  return { send, isBusy: isWaiting || isLocked };
}
