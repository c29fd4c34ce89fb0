import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useIsOnTop } from '@/platform/navigation';
import { getContestDetail } from '@/service/endpoints/contests';
import { type RootState, selectIsSending } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';

const expand = 'prize_payout,contest_game,participants';

const selectIsEntering = (state: RootState) =>
  selectIsSending('createUserContests')(state) || selectIsSending('createUserContestsBulk')(state);

/** A contest with its prizes, games and participants, and the user's current number of entries. */
export function useContestDetail(id: number | undefined) {
  const { data, status, reload } = useRequest(getContestDetail, id ? { id, expand } : undefined);

  // An entry can be answered before or after the user has come back to this page.
  const isEntering = useSelector(selectIsEntering);
  const isOnTop = useIsOnTop();
  const isStale = useRef(false);
  useEffect(() => {
    if (isEntering) isStale.current = true;
    else if (isStale.current && isOnTop) {
      isStale.current = false;
      reload();
    }
  }, [isEntering, isOnTop, reload]);

  return { contest: data, hasFailed: !data && status === 'failure', load: reload };
}
