import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PredictionDto } from '@/foundation/records';
import { getGuessGameDetail } from '@/service/endpoints/guessGames';
import { selectGuessGameSession } from '@/service/selectors';
import { type CombiSession, clearGuessGameSession } from '@/service/state/guessGame';
import { useRequest } from '@/shell/screen/useRequest';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { firstQuestionOf } from '../rules';

/**
 * Counts the mounted users of the session: a deep link can mount a screen before the last unmounts.
 */
let sessionOwners = 0;

/**
 * For a screen whose request fills the combination session. Returns the session if it belongs to
 * this guess game, and clears it when the last such screen unmounts.
 */
export function useCombiSession(prediction?: PredictionDto): CombiSession | undefined {
  const dispatch = useDispatch();
  const session = useSelector(selectGuessGameSession);
  useEffect(() => {
    sessionOwners += 1;
    return () => {
      sessionOwners -= 1;
      if (sessionOwners === 0) dispatch(clearGuessGameSession());
    };
  }, [dispatch]);
  const isOwn = session.questions?.[0]?.questionId === firstQuestionOf(prediction)?.id;
  return isOwn ? session : undefined;
}

/** Loads a guess game with the user's entries, and reloads it when the account changes. */
export function useGuessGameDetail(predictionId: number) {
  const { data, status, reload, refresh } = useRequest(getGuessGameDetail, { id: predictionId });
  const combiSession = useCombiSession(data?.prediction);
  const isMounted = useIsMounted();
  /** Reloads without the loading mask. A payment's response can arrive after the unmount. */
  const fetchGuessGameDetail = useStableCallback(() => {
    if (isMounted()) refresh();
  });
  return { guessGameDetail: data, combiSession, status, reload, fetchGuessGameDetail };
}
