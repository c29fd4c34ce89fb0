import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getReuseLineups } from '@/service/endpoints/userContests';
import { selectIsSignedIn } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';
import { prepareLineupData } from './lineupViewModel';

/** The user's lineups on one slate, the best first. */
export function useSavedLineups(gamesGroupingId: number | undefined, without?: number) {
  const isSignedIn = useSelector(selectIsSignedIn);
  // A guest has no lineups. A user whose session ends here has some, and gets a retry.
  const [cameAsUser] = useState(isSignedIn);
  const fields = gamesGroupingId && (isSignedIn || cameAsUser) ? { gamesGroupingId } : undefined;
  const { data: lineups, status = 'success', reload } = useRequest(getReuseLineups, fields);

  const [rows, hasProjectedPoints] = useMemo(
    () => prepareLineupData(lineups?.filter(({ id }) => id !== without)),
    [lineups, without],
  );
  return { status, load: reload, rows, hasProjectedPoints };
}
