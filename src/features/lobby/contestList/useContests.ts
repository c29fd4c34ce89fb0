import { useEffect, useState } from 'react';
import { CustomizeType } from '@/foundation/constants';
import { checkNotExpired } from '@/foundation/dates';
import type { ContestDto } from '@/foundation/records';
import { getAvailableContests } from '@/service/endpoints/contests';
import { useRequest } from '@/shell/screen/useRequest';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';

const NONE: readonly ContestDto[] = [];
/** The list includes users' public rooms as well as the operator's contests. */
const customizeTypes = [CustomizeType.NotCustom, CustomizeType.CustomPublic];
/** Debounces tab changes: a tab that is left within this time sends no request. */
const TAB_SETTLES_MS = 50;

const hasStarted = ({ startTime }: ContestDto) => checkNotExpired(startTime) === false;

/** Loads the open contests of one league and tag. */
export function useContests(sportsId: number, tagId: number | undefined) {
  const later = useTimeout();
  // A league's first tab bypasses the cache; the other tabs may use it.
  const [requested, setRequested] = useState({ sportsId, tagId, refreshing: true });
  if (requested.sportsId !== sportsId) setRequested({ sportsId, tagId, refreshing: true });
  const isSettled = requested.tagId === tagId;
  useEffect(() => {
    if (isSettled) return;
    return later(() => setRequested({ sportsId, tagId, refreshing: false }), TAB_SETTLES_MS);
  }, [later, isSettled, sportsId, tagId]);

  const { data, status, reload, refresh } = useRequest(
    getAvailableContests,
    isSettled ? { ...requested, customizeTypes } : undefined,
    // New rows scroll the list to its top, so it is loaded again only if it offers what has started.
    { reloadOnReturn: contests => contests.some(hasStarted) },
  );
  return {
    contests: data ?? NONE,
    isCompleted: status === 'success',
    hasFailed: status === 'failure',
    reload,
    refresh,
  };
}
