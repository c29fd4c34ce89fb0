import dayjs, { type Dayjs } from 'dayjs';
import { createDate, getFriendlyWeek, parseDateTimeCached } from '@/foundation/dates';
import { buildGamesMap } from '@/foundation/gameMaps';
import { groupBy } from '@/foundation/groupBy';
import type {
  GameDto,
  GamesMap,
  ScheduleDay,
  ScheduleEntryDto,
  ScheduleSections,
  ScheduleTournament,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { Id } from './fields';

type Wanted = {
  /** Omit it for all leagues. */
  sportsId?: Id;
  /** The reference time; defaults to now. */
  dateTime?: Dayjs | Date | string;
  afterInDays?: number;
  beforeInHours?: number;
};

const ofOneLeague = ({ sportsId }: Wanted) => Number(sportsId) > 0;

/** One request under three names, so that three screens each have their own store slot. */
const schedule = (name: string) =>
  endpoint<Wanted, ScheduleSections>(
    name,
    wanted =>
      ofOneLeague(wanted)
        ? 'GET fantasy/v2/games/{sportsId}/liveOrUpcoming'
        : 'GET fantasy/v1/games/liveOrUpcoming',
    {
      token: 'service',
      disableErrorInfo: true,
      preservePayload: true,
      cache: 300,
      query: wanted => {
        const { dateTime, afterInDays = 14, beforeInHours = 24 } = wanted;
        const suggestedTime = dayjs(dateTime).toISOString();
        return ofOneLeague(wanted)
          ? {
              suggestedTime,
              suggestedDaysInAdvance: afterInDays,
              suggestedHoursBeforeCurrentTime: beforeInHours,
            }
          : { suggestedTime };
      },
      reply: toSections,
    },
  );

export const getGameSchedule = schedule('getGameSchedule');
export const getLobbySchedule = schedule('getLobbySchedule');
export const getSportsSchedule = schedule('getSportsSchedule');

/** Groups the games by league, then day, then tournament, then start time. */
function toSections(entries: ScheduleEntryDto[], { sportsId }: Wanted): ScheduleSections {
  if (!Array.isArray(entries) || entries.length === 0) return { asArray: [] };
  const id = Number(sportsId) > 0 ? Number(sportsId) : undefined;
  const games = entries.flatMap(entry => entry.data ?? []);
  const gamesMap = buildGamesMap(games, true, id);
  const leagues = groupBy(entries, entry => entry.sportsType);
  return {
    gamesMap,
    asArray: Array.from(leagues, ([league, parts]) => ({
      sportsId: league,
      data: toDays(
        parts.flatMap(entry => entry.data ?? []),
        gamesMap,
        id,
      ),
    })),
  };
}

/** Days follow the device's time zone. Games without a date come last. */
function toDays(games: GameDto[], gamesMap: GamesMap, sportsId?: number): ScheduleDay[] {
  const days = groupBy(games, game => parseDateTimeCached(game.dateTime).format('YYYY-MM-DD'));
  return Array.from(days)
    .sort(([one], [other]) => compare(one, other))
    .map(([, gamesOfDay]) => {
      const date = parseDateTimeCached(gamesOfDay[0].dateTime);
      const gameDate = createDate(date, 'M月D日') || '日期待定';
      return {
        key: `section_key_${sportsId ?? 'all'}_${gameDate}`,
        dateAsMoment: date,
        gameDate,
        gameWeek: getFriendlyWeek(date.day()) ?? '',
        data: toTournaments(gamesOfDay, gamesMap, sportsId),
      };
    });
}

function toTournaments(
  games: GameDto[],
  gamesMap: GamesMap,
  sportsId?: number,
): ScheduleTournament[] {
  const tournaments = groupBy(games, game => game.tournamentAliasZhCn || undefined);
  return Array.from(tournaments, ([tournamentAliasZhCn, gamesOfTournament]) => {
    const byStart = groupBy(
      gamesOfTournament,
      game => gamesMap[game.uniqueId]?.gameStartTime ?? '',
    );
    return {
      sportsId,
      ...(tournamentAliasZhCn && { tournamentAliasZhCn }),
      gamesByStartTime: Object.fromEntries(byStart),
      gamesByStartTimeOrderedKeys: [...byStart.keys()].sort(compare),
    };
  }).sort((one, other) =>
    compare(one.gamesByStartTimeOrderedKeys[0], other.gamesByStartTimeOrderedKeys[0]),
  );
}

const compare = (one: string, other: string) => (one < other ? -1 : Number(one > other));
