import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ContestDto } from '@/foundation/records';
import { getContestDetail } from '@/service/endpoints/contests';
import { selectIsSending, selectIsSignedIn } from '@/service/selectors';
import { useSteady } from './useSteady';

const DETAIL_FIELDS = 'prize_payout,contest_game,participants';

/**
 * How often the user has entered a contest. The server is asked again when that may have changed
 * unseen: after a sign-in, and when the answer to an entry was lost. If that entry was made after
 * all, `onFound` goes on as if the answer had come, so that nobody pays for it a second time.
 */
export function useEntryCount({ id, userEntryCount = 0 }: ContestDto, onFound: () => void) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  // Until then there may be no connection.
  const isSending = useSelector(selectIsSending('createUserContests'));
  const [entryCount, setEntryCount] = useState(isSignedIn ? userEntryCount : undefined);
  const [isAnswerLost, setIsAnswerLost] = useState(false);

  const take = useSteady((count: number) => {
    const wasEntered = isAnswerLost && entryCount !== undefined && count > entryCount;
    if (wasEntered) onFound();
    setEntryCount(count);
    setIsAnswerLost(false);
  });
  const mustAsk = isSignedIn && !isSending && (isAnswerLost || entryCount === undefined);
  useEffect(() => {
    if (!mustAsk || !id) return;
    dispatch(
      getContestDetail({
        id,
        expand: DETAIL_FIELDS,
        authToken: true,
        disableLoadingMask: true,
        disableErrorInfo: true,
        onSuccess: { callback: ({ res }) => take(res.userEntryCount ?? 0) },
        onFailure: { callback: () => setIsAnswerLost(false) },
      }),
    );
  }, [dispatch, mustAsk, id, take]);

  return {
    entryCount,
    isAnswerLost,
    /** For every failure of an entry: says whether this is one that nobody answered. */
    noteLoss: ({ status }: { status?: number }) => {
      if (status !== undefined) return false;
      setIsAnswerLost(true);
      return true;
    },
  };
}
