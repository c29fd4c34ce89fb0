import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { UserSummaryDto } from '@/foundation/records';
import type { ApiFailure, RequestCreator } from '@/service/httpAction';
import { type RootState, selectUserId } from '@/service/selectors';
import { toggleErrorInfo, toggleLoadingMask } from '@/service/state/commonUI';
import { isSending } from '@/service/state/sending';
import { wasRefused } from '@/service/tokens';
import { navSleep } from '@/shell/navigation/navDelays';
import { holdUser } from '@/shell/screen/holdUser';
import { createRead, type Read, toastFailure } from '@/shell/screen/payment';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { useToast } from '@/ui/kit/hooks/useToast';

/** The write doesn't wait longer than this for the read before it. */
const SNAPSHOT_TIMEOUT_MS = 3_000;
const RETRY_MS = 3_000;

type Stored = { uniqueId?: string; createdByUser?: UserSummaryDto };

type Handlers<Fields> = {
  /** Reads the posts or replies on the server that say the same as `fields`, by any user. */
  findEqual: (read: Read, fields: Fields) => Promise<readonly Stored[]>;
  doneText: string;
  /** Also runs after unmounting. */
  onWritten?: () => void;
  onDone: () => void;
};

type Attempt = {
  key: string;
  isOwn: () => boolean;
  /** The equal ones from before the write, unless they couldn't be read. */
  before?: readonly Stored[];
  isLost?: boolean;
};

/**
 * `useSubmit` for a post or a reply, which the server would store twice if it were sent twice. After
 * a lost response it looks for an equal one that wasn't there before, and again before the same
 * fields are resent. Unlike `usePaidRequest`, it doesn't block the screen while there is no
 * connection.
 */
export function useSubmitOnce<Fields extends object, Reply>(
  request: RequestCreator<Fields, Reply>,
  { findEqual, doneText, onWritten, onDone }: Handlers<NoInfer<Fields>>,
) {
  const store = useStore<RootState>();
  const toast = useToast();
  const isMounted = useIsMounted();
  const signInFirst = useSignInGate();
  const [isReading, setIsReading] = useState(false);
  const attempt = useRef<Attempt>(undefined);

  const read = async (fields: Fields) => {
    // The mask is the same for all screens.
    const hasMask = isMounted();
    setIsReading(true);
    if (hasMask) store.dispatch(toggleLoadingMask(true));
    try {
      return await findEqual(createRead(store), fields);
    } finally {
      setIsReading(false);
      if (hasMask) store.dispatch(toggleLoadingMask(false));
    }
  };

  /** Retries only after unmounting, because then the user can't press again. */
  const readOrRetry = async (fields: Fields, isOwn: () => boolean) => {
    while (isOwn()) {
      try {
        return await read(fields);
      } catch (error) {
        const failure = error as ApiFailure;
        if (isMounted() || wasRefused(failure)) return toastFailure(store, failure);
      }
      await navSleep(RETRY_MS);
    }
  };

  const finish = () => {
    attempt.current = undefined;
    if (isMounted()) onDone();
  };

  const recover = useSingleRun(
    async (fields: Fields, { isOwn, before }: Attempt, onMissing: () => void) => {
      const stored = await readOrRetry(fields, isOwn);
      if (!stored || !isOwn()) return;
      const authorId = selectUserId(store.getState());
      const own = stored.filter(({ createdByUser }) => createdByUser?.id === authorId);
      const isOld = ({ uniqueId }: Stored) => before?.some(old => old.uniqueId === uniqueId);
      if (own.every(isOld)) return onMissing();
      if (!before) {
        attempt.current = undefined;
        return toast(`无法确认是否${doneText}，请查看后再重试`);
      }
      toast(doneText);
      onWritten?.();
      finish();
    },
  );

  const { send: submit, isBusy } = useSubmit(request, {
    doneText,
    onWritten,
    onDone: finish,
    onLost: (failure, fields) => {
      if (!attempt.current) return;
      attempt.current.isLost = true;
      // The request's toast says that the write has failed, but that isn't known yet.
      store.dispatch(toggleErrorInfo({ visible: false }));
      recover(fields, attempt.current, () => toastFailure(store, failure));
    },
  });

  const start = useSingleRun(async (fields: Fields) => {
    if (isSending(store.getState(), request.type)) return;
    const key = JSON.stringify(fields);
    const last = attempt.current;
    // The first attempt's snapshot is kept: a later one would take the stored copy for an old one.
    if (last?.isLost && last.key === key && last.isOwn()) {
      return recover(fields, last, () => submit(fields));
    }
    const isOwn = holdUser(store);
    const snapshot = read(fields).catch(() => undefined);
    const before = (await Promise.race([snapshot, navSleep(SNAPSHOT_TIMEOUT_MS)])) || undefined;
    attempt.current = { key, isOwn, before };
    if (isOwn()) submit(fields);
  });

  const send = (fields: Fields) => signInFirst(() => void start(fields));
  return { send, isBusy: isBusy || isReading };
}
