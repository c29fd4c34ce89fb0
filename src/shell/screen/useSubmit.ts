import { useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { ApiFailure, ApiResult, RequestCreator, ReservedKeys } from '@/service/httpAction';
import type { RootState } from '@/service/selectors';
import { isSending } from '@/service/state/sending';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { takeTurn } from '@/ui/kit/list/turns';
import { asCurrentUser, type Flags, needsUser } from './screenRequests';
import { useSignInGate } from './useSignInGate';

type Handlers<Fields, Reply> = {
  /** Neither runs once the screen has unmounted, so both may navigate. */
  onDone?: (reply: Reply, sent: Fields) => void;
  onFailed?: (failure: ApiFailure, sent: Fields) => void;
  /** Runs before `onDone`, and also after unmounting, e.g. to update the previous screen. */
  onWritten?: (reply: Reply) => void;
  /** A toast after success, shown even if the user has left. The request saga toasts failures. */
  doneText?: string;
};

/**
 * Sends a write that costs nothing: delete, accept, follow, feedback. For payments there is
 * `usePaidRequest`.
 *
 *   const { send, isBusy } = useSubmit(deletePost, { doneText: '已删除', onDone: () => navigator.pop() });
 *   <Button disabled={isBusy} onPress={() => send({ postId })} />
 *
 * From `send` until the response, further calls are ignored; where each row has its own button, call
 * the hook in the row. If the endpoint needs a user, a guest signs in first.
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
  // A second tap can come before the next render.
  const isUnderWay = useRef(false);

  const report = useStableCallback((result: ApiResult<Reply>, sent: Fields) => {
    if (result.ok && handlers.doneText) toast(handlers.doneText);
    if (result.ok) handlers.onWritten?.(result.res);
    if (!isMounted()) return;
    if (result.ok) handlers.onDone?.(result.res, sent);
    else handlers.onFailed?.(result, sent);
  });

  const start = (fields: Fields) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsWaiting(true);

    let isOver = false;
    let releaseTurn: (() => void) | undefined;
    const release = () => {
      if (isOver) return;
      isOver = true;
      isUnderWay.current = false;
      setIsWaiting(false);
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
        if (isMounted()) signInFirst(() => start(fields));
      },
    };
    releaseTurn = takeTurn(request.type, () => {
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
