import { getGuessGameDetail } from '@/service/endpoints/guessGames';
import { useRequest } from '@/shell/screen/useRequest';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useCombiSession } from '../combi/session';

/** Loads a guess game with the user's entries, and reloads it when the account changes. */
export function useGuessGameDetail(predictionId: number) {
  const { data, status, reload, refresh } = useRequest(getGuessGameDetail, { id: predictionId });
  const combiSession = useCombiSession(predictionId);
  const isMounted = useIsMounted();
  /** Reloads without the loading mask. A payment's response can arrive after the unmount. */
  const fetchGuessGameDetail = useStableCallback(() => {
    if (isMounted()) refresh();
  });
  return { guessGameDetail: data, combiSession, status, reload, fetchGuessGameDetail };
}
