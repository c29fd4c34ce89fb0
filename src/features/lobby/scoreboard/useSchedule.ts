import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { isBasketball } from '@/foundation/contestRules';
import type { getLobbySchedule } from '@/service/endpoints/schedules';
import { selectAppConfig } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';

/** How far ahead to look: as configured, else a day in basketball and a week elsewhere. */
export function getDaysAhead(sportsId: number, configured: unknown): number {
  const days = Number(configured);
  if (days >= 1) return days;
  return isBasketball(sportsId) ? 1 : 7;
}

/** The games of a league, or of all. They are read anew whenever `fetchKey` changes. */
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
  const schedule = useRequest(request, { ...window, disableLoadingMask: true });

  const { reload } = schedule;
  const lastKey = useRef(fetchKey);
  useEffect(() => {
    if (lastKey.current !== fetchKey) reload();
    lastKey.current = fetchKey;
  }, [fetchKey, reload]);
  return schedule;
}
