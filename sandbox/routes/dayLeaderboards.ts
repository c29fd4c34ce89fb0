import { MatchModeMap } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import type {
  FantasyLeaderboardFile,
  FlbPlayerDto,
  SeasonScheduleFile,
} from '@/foundation/records';
import { BEIJING, DAY } from '../core/clock';
import { HOST, Published } from '../core/http';
import { found, notFound } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { isBasketball, isEsports, isFootball, leagueOf } from '../data/leagues';
import { positionLabel } from '../data/positions';
import { tournaments } from '../data/teams';
import { playerView, positionIn } from '../views/players';
import type { Player, Team } from '../world/players';
import { type Game, hasStarted, isOver } from '../world/season';
import { subjectSalary } from '../world/slates';
import type { World } from '../world/world';

const categories = (sportsId: number): string[] => {
  if (isBasketball(sportsId)) return ['ALL', 'PG', 'SG', 'SF', 'PF', 'C'];
  if (isFootball(sportsId)) return ['ALL', 'A', 'M', 'D', 'GK'];
  if (sportsId === SportsIdMap.LOL) return ['ALL', 'TOP', 'MID', 'JNG', 'SUP', 'ADC', 'TEAM'];
  return sportsId === SportsIdMap.DOTA2
    ? ['ALL', 'CAR', 'MID', 'OFF', 'SUP']
    : ['ALL', 'MID', 'SID', 'JNG', 'RAN'];
};

const DAYS_SHOWN = 5;

/** The most recent days with games, oldest first. */
function gameDays(world: World, sportsId: number, tournament?: string): number[] {
  const now = world.clock.now();
  const days: number[] = [];
  for (let day = world.season.dayAt(now) + 1; days.length < DAYS_SHOWN && day > -60; day--) {
    if (gamesOn(world, sportsId, day, tournament).some(game => hasStarted(game, now)))
      days.unshift(day);
  }
  return days;
}

const gamesOn = (world: World, sportsId: number, day: number, tournament?: string): Game[] =>
  world.season
    .on(sportsId, day)
    .sessions.flat()
    .filter(game => !game.calledOff && (!tournament || game.tournament?.name === tournament));

function seasonSchedule(
  world: World,
  sportsId: number,
  tournament?: { name: string; nameZhCn: string },
): SeasonScheduleFile {
  const positions = categories(sportsId);
  const days = gameDays(world, sportsId, tournament?.name).map((day, index) => {
    // The first day shown has no list for one position.
    const known = index === 0 ? positions.filter(position => position !== 'PG') : positions;
    const file = (position: string) =>
      `/${sportsId}/${tournament?.name ?? 'season'}/${day}/${position}.json`;
    return [index, Object.fromEntries(known.map(position => [position, file(position)]))];
  });
  return {
    name: tournament?.name,
    baseUrl: `${HOST}/fantasyleaderboard/days`,
    playerPositionCategories: positions,
    seasonKey: tournament && { tournamentAliasZhCn: tournament.nameZhCn },
    relativeUrlsByGameGroupAndPlayerPosition: Object.fromEntries(days),
  };
}

function bestOfDay({ world, params }: Call): FantasyLeaderboardFile {
  const sportsId = leagueOf(params.sportsId);
  const day = Number(params.day);
  const position = params.position.replace(/\.json$/, '');
  if (!Number.isInteger(day) || Math.abs(day) > 400 || !categories(sportsId).includes(position))
    throw notFound();
  const now = world.clock.now();
  const tournament = params.tournament === 'season' ? undefined : params.tournament;
  const games = gamesOn(world, sportsId, day, tournament).filter(game => hasStarted(game, now));
  const rows = games.flatMap(game => {
    const { lines } = world.season.box(game, now);
    const teams = sportsId === SportsIdMap.LOL ? [game.home, game.away] : [];
    const subjects: (Player | Team)[] = [...game.home.players, ...game.away.players, ...teams];
    return subjects
      .filter(subject => position === 'ALL' || positionIn(subject) === position)
      .filter(subject => lines.get(subject.id)?.played)
      .map(subject => dayView(world, subject, game));
  });
  rows.sort((a, b) => (b.fantasyPoints ?? 0) - (a.fantasyPoints ?? 0));
  const date = new Date(world.season.origin + day * DAY + BEIJING);
  return {
    seasonScheduleKey: { sportsType: sportsId },
    gameGroupKey: { displayNameZhCn: `${date.getUTCMonth() + 1}月${date.getUTCDate()}日` },
    players: rows.slice(0, 100),
  };
}

function dayView(world: World, subject: Player | Team, game: Game): FlbPlayerDto {
  const now = world.clock.now();
  const { home, away, lines } = world.season.box(game, now);
  const team = 'team' in subject ? subject.team : subject;
  const isHome = game.home === team;
  const opponent = isHome ? game.away : game.home;
  const line = lines.get(subject.id);
  const profile = 'team' in subject ? playerView(world, subject) : undefined;
  const position = positionIn(subject);
  const rookie = 'team' in subject && subject.newcomerSince !== undefined;
  return {
    playerUniqueId: subject.id,
    name: profile?.name ?? team.alias,
    nameZhCn: profile?.nameZhCn ?? team.aliasZhCn,
    position,
    positionZhCn: positionLabel(position, game.sportsId),
    photoUrl: profile?.photoUrl,
    // Newcomers have no salary yet.
    salary: rookie ? undefined : subjectSalary(subject),
    teamAlias: team.alias,
    teamAliasZhCn: team.aliasZhCn,
    teamScore: isHome ? home : away,
    opponentTeamUniqueId: opponent.id,
    opponentTeamAlias: opponent.alias,
    opponentTeamAliasZhCn: opponent.aliasZhCn,
    opponentTeamScore: isHome ? away : home,
    gameOver: isOver(game, now),
    fantasyPoints: line?.points,
    statistic: line?.statistic,
    matchMode: game.mode && MatchModeMap[game.mode]?.id,
    esportsGameStatistic: isEsports(game.sportsId)
      ? Object.fromEntries(
          (line?.games ?? []).map(({ gameNo, statistic, points, victory }) => [
            gameNo,
            {
              gameNo,
              fantasyPoints: points,
              statistic: { ...statistic, victory: victory && { id: victory } },
            },
          ]),
        )
      : undefined,
  };
}

/** The best players of a day: one file for each day and position. */
export const dayLeaderboardRoutes = under('/fantasyleaderboard', [
  route(
    'GET',
    `/current/sports/:sportsId/season_schedule.json`,
    'none',
    ({ world, params }) => new Published(seasonSchedule(world, leagueOf(params.sportsId))),
  ),
  route(
    'GET',
    `/current/sports/:sportsId/tournament/all_tournaments_season_schedule.json`,
    'none',
    ({ world, params }) => {
      const sportsId = leagueOf(params.sportsId);
      const all = found(tournaments[sportsId], '赛事不存在');
      return new Published({
        tournaments: all.map(entry => seasonSchedule(world, sportsId, entry)),
      });
    },
  ),
  route('GET', `/days/:sportsId/:tournament/:day/:position`, 'none', bestOfDay),
]);
