import type {
  GameGroupingsDto,
  ScheduleEntryDto,
  SportsGroupingSummaryDto,
} from '@/foundation/records';
import { DAY, HOUR } from '../core/clock';
import { integer, optionalInteger } from '../core/input';
import { pageOf } from '../core/paging';
import { badRequest, found } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { allLeagues, leagueOf } from '../data/leagues';
import { templatesOf } from '../data/templates';
import { rewardTypes } from '../views/contests';
import { gameView } from '../views/games';
import { pastGameView, playerGameView } from '../views/playerGames';
import { playerView, teamView } from '../views/players';
import { PAID_OUT } from '../world/ownContests';
import type { Slate } from '../world/slates';
import type { World } from '../world/world';

/** Lists the games in a time window. `days` and `hours` apply when the query gives none. */
function schedule({ world, query }: Call, leagues: number[], days: number, hours: number) {
  const time = world.clock.fromApp(query.suggestedTime) ?? world.clock.now();
  const ahead = optionalInteger(query.suggestedDaysInAdvance, 'suggestedDaysInAdvance') ?? days;
  const back =
    optionalInteger(query.suggestedHoursBeforeCurrentTime, 'suggestedHoursBeforeCurrentTime') ??
    hours;
  if (ahead > 60 || back > 60 * 24) throw badRequest('时间范围过大');
  return leagues
    .map((sportsType): ScheduleEntryDto => {
      const games = world.season.gamesBetween(sportsType, time - back * HOUR, time + ahead * DAY);
      return { sportsType, data: games.map(game => gameView(world, game)) };
    })
    .filter(entry => entry.data?.length);
}

function groupings({ world, params, user }: Call): GameGroupingsDto {
  const sportsId = leagueOf(params.sportsId);
  return {
    gamesGroupings: world.slates.upcoming(sportsId, world.clock.now()).map(slate => ({
      gamesGroupingId: slate.id,
      games: slate.games.map(game => gameView(world, game)),
      startTime: world.clock.iso(slate.start),
      lineupTemplateId: slate.template.id,
      userLineupCount: user ? world.lineups.of(user.id, slate.id).length : 0,
    })),
    lineupTemplates: Object.fromEntries(templatesOf[sportsId].map(entry => [entry.id, entry])),
  };
}

function allGroupings({ world }: Call): SportsGroupingSummaryDto {
  const now = world.clock.now();
  const rows = allLeagues.flatMap(sportsId => {
    const slates = world.slates.upcoming(sportsId, now);
    const earliestStartTime = slates.length ? world.clock.iso(slates[0].start) : undefined;
    return slates.length
      ? [[sportsId, { gamesGroupingCount: slates.length, earliestStartTime }]]
      : [];
  });
  return {
    gamesGroupings: Object.fromEntries(rows),
    supportedPayoutRewardTypes: Object.values(rewardTypes),
    customizeContestPayoutPercentageMap: PAID_OUT,
  };
}

export function playersOf(world: World, slate: Slate, query: Record<string, string>) {
  const now = world.clock.now();
  const pool = world.slates
    .pool(slate)
    .filter(
      subject =>
        query.filterOutStartedPlayers !== 'true' || !world.slates.isLocked(slate, subject, now),
    );
  return {
    data: pool.map(subject => playerGameView(world, subject, world.slates.gamesOf(slate, subject))),
  };
}

export const subjectOf = (world: World, sportsId: number, id: string) =>
  found(world.season.findPlayer(sportsId, id) ?? world.season.findTeam(sportsId, id), '球员不存在');

function profile({ world, params }: Call) {
  const sportsId = leagueOf(params.sportsId);
  const subject = subjectOf(world, sportsId, params.playerUniqueId);
  const data = 'players' in subject ? teamView(world, subject) : playerView(world, subject);
  return { sportsType: sportsId, data };
}

function gameLog(call: Call) {
  const { world, params, query } = call;
  const subject = subjectOf(world, leagueOf(params.sportsId), query.playerUniqueId ?? '');
  const log = world.form.log(subject, world.clock.now());
  return pageOf(call, log).map(entry => pastGameView(world, subject, entry));
}

/** Games, slates and players. */
export const gameRoutes = under('/fantasy/api', [
  route('GET', '/v2/games/:sportsId/liveOrUpcoming', 'service', call =>
    schedule(call, [leagueOf(call.params.sportsId)], 14, 24),
  ),
  route('GET', '/v1/games/liveOrUpcoming', 'service', call => schedule(call, allLeagues, 2, 6)),
  route('GET', '/v0/games/usable/grouping', 'service', allGroupings),
  route('GET', '/v0/games/:sportsId/usable/grouping', 'either', groupings),
  route('GET', '/v0/games/:sportsId/usable/grouping/matchup', 'either', groupings),
  route('GET', '/v0/playerGames/:gamesGroupingId', 'service', ({ world, params, query }) => {
    const id = integer(params.gamesGroupingId, 'gamesGroupingId');
    return playersOf(world, found(world.slates.find(id), '场次不存在'), query);
  }),
  route('GET', '/v0/playerGames/:sportsId/search', 'service', gameLog),
  route('GET', '/v1/players/:sportsId/:playerUniqueId', 'service', profile),
]);
