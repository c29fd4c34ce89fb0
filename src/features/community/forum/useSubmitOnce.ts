import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import type { ApiFailure, RequestCreator } from '@/service/httpAction';
import type { RootState } from '@/service/selectors';
import { wasRefused } from '@/service/tokens';
import { createRead, type Read } from '@/shell/screen/payment';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { useToast } from '@/ui/kit/hooks/useToast';

/** Asks the server whether it has stored one particular post or reply. */
export type Lookup = (read: Read) => Promise<boolean>;

type Handlers = { doneText: string; onWritten?: () => void; onDone: () => void };

/**
 * `useSubmit` for a post or a reply, which the server would store twice if it were sent twice.
 * After a lost response the lookup runs at once, and again before the same fields are resent.
 * Unlike `usePaidRequest`, it doesn't block the screen while there is no connection.
 */
export function useSubmitOnce<Fields extends object, Reply>(
  request: RequestCreator<Fields, Reply>,
  handlers: Handlers,
) {
  const store = useStore<RootState>();
  const toast = useToast();
  const isMounted = useIsMounted();
  const [isLookingUp, setIsLookingUp] = useState(false);
  const attempt = useRef<{ key: string; lookup: Lookup; isLost: boolean }>(undefined);

  /** Reports success if the server has the lost write, and calls `onMissing` if it hasn't. */
  const recover = useSingleRun(async (lookup: Lookup, onMissing?: () => void) => {
    setIsLookingUp(true);
    const isStored = await lookup(createRead(store)).catch(({ message }: ApiFailure) => {
      toast(message || GENERAL_HTTP_ERROR);
    });
    setIsLookingUp(false);
    if (isStored === false) onMissing?.();
    if (!isStored) return;
    attempt.current = undefined;
    toast(handlers.doneText);
    handlers.onWritten?.();
    if (isMounted()) handlers.onDone();
  });

  const { send: submit, isBusy } = useSubmit(request, {
    ...handlers,
    onDone() {
      attempt.current = undefined;
      handlers.onDone();
    },
    onFailed(failure) {
      if (!attempt.current || wasRefused(failure)) return;
      attempt.current.isLost = true;
      recover(attempt.current.lookup);
    },
  });

  function send(fields: Fields, lookup: Lookup) {
    const key = JSON.stringify(fields);
    const earlier = attempt.current;
    // The first attempt's lookup is kept: a later one would take the stored copy for an old one.
    if (earlier?.isLost && earlier.key === key)
      return recover(earlier.lookup, () => submit(fields));
    attempt.current = { key, lookup, isLost: false };
    submit(fields);
  }
  return { send, isBusy: isBusy || isLookingUp };
}
