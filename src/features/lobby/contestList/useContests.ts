import { useEffect, useState } from 'react';
import { CustomizeType } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { getAvailableContests } from '@/service/endpoints/contests';
import { useRequest } from '@/shell/screen/useRequest';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';

const NONE: readonly ContestDto[] = [];
/** What players open for everybody stands beside the operator's own contests. */
const customizeTypes = [CustomizeType.NotCustom, CustomizeType.CustomPublic];
/** A tab that is left again within this time sends no request. */
const TAB_SETTLES_MS = 50;

/** The contests of one league and tag that can be entered. */
export function useContests(sportsId: number, tagId: number | undefined) {
  const later = useTimeout();
  // A league's first tab is read past the cache, the other tabs may come from it.
  const [asked, setAsked] = useState({ sportsId, tagId, refreshing: true });
  if (asked.sportsId !== sportsId) setAsked({ sportsId, tagId, refreshing: true });
  const isSettled = asked.tagId === tagId;
  useEffect(() => {
    if (isSettled) return;
    return later(() => setAsked({ sportsId, tagId, refreshing: false }), TAB_SETTLES_MS);
  }, [later, isSettled, sportsId, tagId]);

  const { data, status, reload, refresh } = useRequest(
    getAvailableContests,
    isSettled ? { ...asked, customizeTypes } : undefined,
  );
  return {
    contests: data ?? NONE,
    isCompleted: status === 'success',
    hasFailed: status === 'failure',
    reload,
    refresh,
  };
}
