import { getContestDetail } from '@/service/endpoints/contests';
import { useRequest } from '@/shell/screen/useRequest';

/**
 * The entry screens request the detail with these same fields, so the response to their refetch
 * after an entry also updates the contest's own screen.
 */
export const CONTEST_DETAIL_FIELDS = 'prize_payout,contest_game,participants';

/** Loads a contest with its prizes, games and participants, and the user's number of entries. */
export function useContestDetail(id: number | undefined) {
  const fields = id ? { id, expand: CONTEST_DETAIL_FIELDS } : undefined;
  const { data, status, reload } = useRequest(getContestDetail, fields, {
    reloadOnReturn: true,
  });
  return { contest: data, hasFailed: !data && status === 'failure', load: reload };
}
