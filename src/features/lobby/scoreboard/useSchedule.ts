import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { isBasketball } from '@/foundation/contestRules';
import type { getLobbySchedule } from '@/service/endpoints/schedules';
import { selectAppConfig } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';

/** The number of days to request: as configured, else 1 for basketball and 7 for other sports. */
export function getDaysAhead(sportsId: number, configured: unknown): number {
  const days = Number(configured);
  if (days >= 1) return days;
  return isBasketball(sportsId) ? 1 : 7;
}

/** Loads the games of one league or of all, and refetches whenever `fetchKey` changes. */
export function useSchedule(
  request: typeof getLobbySchedule,
  sportsId: number | undefined,
  fetchKey: string | number | undefined,
) {
  const configured = useSelector(selectAppConfig)?.uiLayout?.scoreboard?.contestListAfterInDays;
  const ofOneLeague = sportsId !== undefined && sportsId > 0;
  const window = ofOneLeague && {
    sportsId,
    afterInDays: getDaysAhead(sportsId, configured?.[sportsId]),
    beforeInHours: 24,
  };
  const schedule = useRequest(
    request,
    { ...window, disableLoadingMask: true },
    { reloadOnReturn: true },
  );

  const { reload } = schedule;
  const lastKey = useRef(fetchKey);
  useEffect(() => {
    if (lastKey.current !== fetchKey) reload();
    lastKey.current = fetchKey;
  }, [fetchKey, reload]);
  return schedule;
}
