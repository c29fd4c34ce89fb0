import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LeagueNameMap } from '@/foundation/codes/sports';
import { isESports } from '@/foundation/contestRules';
import type { SeasonScheduleFile, TournamentSchedulesFile } from '@/foundation/records';
import { AnalyticsInstance } from '@/foundation/startup';
import type { FantasyRankFilterState } from '@/foundation/storage';
import { configMap } from '@/service/endpoints/configFiles';
import { selectConfigFile, selectFantasyRankFilter } from '@/service/selectors';
import { syncFantasyRankFilter } from '@/service/state/commonUI';
import { useRequest } from '@/shell/screen/useRequest';
import {
  ALL_POSITIONS,
  FANTASY_RANK_SPORTS,
  type FantasySport,
  type Position,
} from './fantasySports';

type Filter = {
  sport: FantasySport;
  position: Position;
  tournamentIndex: number;
  /** `undefined` selects the latest game day. */
  dayIndex?: number;
};

function restore(stored?: FantasyRankFilterState): Filter {
  const sport =
    FANTASY_RANK_SPORTS.find(({ sportsId }) => sportsId === stored?.sportsId) ??
    FANTASY_RANK_SPORTS[0];
  const position = sport.positions.find(({ name }) => name === stored?.positionName);
  return { sport, position: position ?? ALL_POSITIONS, tournamentIndex: 0 };
}

/** The selected league, tournament, position and game day, and the URL of their leaderboard. */
export function useLeaderboardFilter() {
  const dispatch = useDispatch();
  const stored = useSelector(selectFantasyRankFilter);
  const [filter, setFilter] = useState(() => restore(stored));
  const { sport, position, tournamentIndex, dayIndex } = filter;

  const file: (SeasonScheduleFile & TournamentSchedulesFile) | undefined = useSelector(
    selectConfigFile(sport.scheduleFile),
  );
  // On a first start the prefetch may not have reached this league yet, or may have failed.
  const schedule = useRequest(configMap[sport.scheduleFile].requestAction, file ? undefined : {}, {
    keepResult: true,
  });

  const tournaments = file?.tournaments ?? [];
  const tournament: SeasonScheduleFile | undefined = tournaments[tournamentIndex] ?? tournaments[0];
  const season = isESports(sport.sportsId) ? tournament : file;
  const days = season?.absoluteUrlsByGameGroupAndPlayerPosition ?? [];
  const day = dayIndex !== undefined && dayIndex < days.length ? dayIndex : days.length - 1;
  const urlOn = (index: number): string | undefined => days[index]?.[position.name];
  const url = urlOn(day);

  const isFirstChoice = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a step to another day isn't tracked
  useEffect(() => {
    if (isFirstChoice.current || url) {
      const action = [LeagueNameMap[sport.sportsId], tournament?.name].filter(Boolean).join('_');
      const extras = { label: position.nameZhCn, value: 1 };
      AnalyticsInstance.trackEvent('fantasyLeaderboard', action, extras);
    }
    isFirstChoice.current = false;
  }, [sport, tournamentIndex, position]);

  const change = (next: Filter) => {
    setFilter(next);
    dispatch(
      syncFantasyRankFilter({ sportsId: next.sport.sportsId, positionName: next.position.name }),
    );
  };
  const stepTo = (index: number) => {
    if (!url || !days[index]) return undefined;
    return () => urlOn(index) && setFilter({ ...filter, dayIndex: index });
  };

  return {
    sport,
    position,
    tournaments,
    tournament,
    url,
    /** The request for the season's schedule, while the store has none. */
    schedule: file ? undefined : schedule,
    chooseSport(next: FantasySport) {
      if (next !== sport) change({ sport: next, position: ALL_POSITIONS, tournamentIndex: 0 });
    },
    chooseTournament(index: number) {
      if (index !== tournamentIndex) change({ sport, position, tournamentIndex: index });
    },
    choosePosition(next: Position) {
      if (next !== position) change({ ...filter, position: next, dayIndex: url ? day : undefined });
    },
    /** Each is `undefined` at its end of the season, which disables the arrow. */
    toPreviousDay: stepTo(day - 1),
    toNextDay: stepTo(day + 1),
  };
}
