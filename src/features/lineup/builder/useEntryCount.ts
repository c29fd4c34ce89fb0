import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ContestDto } from '@/foundation/records';
import { getContestDetail } from '@/service/endpoints/contests';
import { selectIsSending, selectIsSignedIn } from '@/service/selectors';
import { wasRefused } from '@/service/tokens';
import { useLoadingMask } from '@/ui/kit/hooks/useLoadingMask';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

const DETAIL_FIELDS = 'prize_payout,contest_game,participants';
const RETRY_MS = 3_000;

/**
 * How often the user has entered a contest. The server is asked again when that may have changed
 * unseen: after a sign-in, and when the answer to an entry was lost. If that entry was made after
 * all, `onFound` goes on as if the answer had come, so that nobody pays for it a second time.
 */
export function useEntryCount({ id, userEntryCount }: ContestDto, onFound: () => void) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  // Until then there may be no connection.
  const isSending = useSelector(selectIsSending('createUserContests'));
  /** Absent as long as nobody has told. */
  const [entryCount, setEntryCount] = useState(isSignedIn ? userEntryCount : undefined);
  const [isAnswerLost, setIsAnswerLost] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const isUnsure = isSignedIn && !!id && (isAnswerLost || entryCount === undefined);
  useLoadingMask(isUnsure);

  // Somebody else may sign in next.
  useEffect(() => {
    if (!isSignedIn) setEntryCount(undefined);
  }, [isSignedIn]);

  const take = useStableCallback((count: number) => {
    if (isAnswerLost && entryCount !== undefined && count > entryCount) onFound();
    setEntryCount(count);
    setIsAnswerLost(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks once
  useEffect(() => {
    if (!isUnsure || isSending) return;
    const askLater = () => void setTimeout(() => setAttempt(count => count + 1), RETRY_MS);
    dispatch(
      getContestDetail({
        id,
        expand: DETAIL_FIELDS,
        authToken: true,
        disableLoadingMask: true,
        disableErrorInfo: true,
        onSuccess: { callback: ({ res }) => take(res.userEntryCount ?? 0) },
        onFailure: { callback: askLater },
        onSuperseded: askLater,
      }),
    );
  }, [dispatch, isUnsure, isSending, attempt, id, take]);

  return {
    entryCount,
    /** Nothing may be paid as long as this is so. */
    isUnsure,
    /** For every failure of an entry: says whether it may have been made all the same. */
    noteLoss: (failure: { status?: number }) => {
      if (wasRefused(failure)) return false;
      setIsAnswerLost(true);
      return true;
    },
  };
}
