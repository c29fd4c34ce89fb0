import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getReuseLineups } from '@/service/endpoints/userContests';
import { selectIsSignedIn } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';
import { prepareLineupData } from './lineupViewModel';

/** Loads the user's saved lineups for one slate, sorted by score. */
export function useSavedLineups(gamesGroupingId: number | undefined, excludedId?: number) {
  const isSignedIn = useSelector(selectIsSignedIn);
  // A guest has no lineups, so no request is sent. A user whose session expires here gets a retry.
  const [wasSignedInOnMount] = useState(isSignedIn);
  const fields =
    gamesGroupingId && (isSignedIn || wasSignedInOnMount) ? { gamesGroupingId } : undefined;
  const { data: lineups, status = 'success', reload } = useRequest(getReuseLineups, fields);

  const [rows, hasProjectedPoints] = useMemo(
    () => prepareLineupData(lineups?.filter(({ id }) => id !== excludedId)),
    [lineups, excludedId],
  );
  return { status, load: reload, rows, hasProjectedPoints };
}
