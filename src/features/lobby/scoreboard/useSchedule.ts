import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isBasketball } from '@/foundation/contestRules';
import type { getLobbySchedule } from '@/service/endpoints/schedules';
import { removeFetchResult } from '@/service/httpAction';
import { selectAppConfig } from '@/service/selectors';

/** How far ahead to look: as configured, else a day in basketball and a week elsewhere. */
export function getDaysAhead(sportsId: number, configured: unknown): number {
  const days = Number(configured);
  if (days >= 1) return days;
  return isBasketball(sportsId) ? 1 : 7;
}

/**
 * Fetches the games of a league, or of all, when the caller mounts and whenever league or key
 * change. Gives the function that does it once more.
 */
export function useSchedule(
  request: typeof getLobbySchedule,
  sportsId: number | undefined,
  fetchKey: string | number | undefined,
) {
  const dispatch = useDispatch();
  const appConfig = useSelector(selectAppConfig);
  const config = useRef(appConfig);
  config.current = appConfig;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key asks for a new request
  const load = useCallback(() => {
    const configured = config.current?.uiLayout?.scoreboard?.contestListAfterInDays;
    const ofOneLeague = sportsId !== undefined && sportsId > 0;
    const window = ofOneLeague && {
      sportsId,
      afterInDays: getDaysAhead(sportsId, configured?.[sportsId]),
      beforeInHours: 24,
    };
    dispatch(request({ ...window, disableLoadingMask: true }));
  }, [dispatch, request, sportsId, fetchKey]);

  // Asked for before the rest of the page begins its own work.
  useLayoutEffect(load, [load]);
  useEffect(() => () => void dispatch(removeFetchResult(request)), [dispatch, request]);
  return load;
}
