import { MatchModeMap } from '@/foundation/codes/contests';
import { SportCategoriesMap, SportsIdMap } from '@/foundation/codes/sports';
import type {
  CelebChallengerDetailDto,
  ChallengeStatisticDto,
  FantasyLeaderboardFile,
  FlbPlayerDto,
  MyRankingDto,
  RankingListFile,
  SeasonScheduleFile,
} from '@/foundation/records';
import { DAY } from '../core/clock';
import { HOST, Published } from '../core/http';
import { whole } from '../core/input';
import { found, notFound } from '../core/problem';
import { Random } from '../core/random';
import { type Call, route } from '../core/router';
import { isBasketball, isEsports, isFootball } from '../data/leagues';
import { positionLabel } from '../data/positions';
import { tournaments } from '../data/teams';
import { playerView, positionIn } from '../views/players';
import { summaryOf, type User } from '../world/accounts';
import type { Player, Team } from '../world/players';
import { type Game, hasStarted, isOver } from '../world/season';
import { subjectSalary } from '../world/slates';
import type { World } from '../world/world';
import { leagueOf } from './games';

// The best players of a day: one file for each day and position.

const categories = (sportsId: number): string[] => {
  if (isBasketball(sportsId)) return ['ALL', 'PG', 'SG', 'SF', 'PF', 'C'];
  if (isFootball(sportsId)) return ['ALL', 'A', 'M', 'D', 'GK'];
  if (sportsId === SportsIdMap.LOL) return ['ALL', 'TOP', 'MID', 'JNG', 'SUP', 'ADC', 'TEAM'];
  return sportsId === SportsIdMap.DOTA2
    ? ['ALL', 'CAR', 'MID', 'OFF', 'SUP']
    : ['ALL', 'MID', 'SID', 'JNG', 'RAN'];
};

const DAYS_SHOWN = 5;

/** Days with games until today, the latest last. */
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
  const date = new Date(world.season.origin + day * DAY + 8 * 3_600_000);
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

// The honour board: the best users, by all kinds of measures.

const boards: Record<string, { code: number; best: number; digits: number }> = {
  CtScoreAvg: { code: 45, best: 3, digits: 2 },
  Prize: { code: 1, best: 60_000, digits: 0 },
  FanPtsSum: { code: 13, best: 25_000, digits: 1 },
  FanPtsAvg: { code: 16, best: 320, digits: 1 },
  FanPtsMax: { code: 10, best: 410, digits: 1 },
  CtEntryFeeSum: { code: 40, best: 9000, digits: 0 },
  CtEntryCount: { code: 30, best: 300, digits: 0 },
};

const sports: Record<string, number> = {
  Total: 1,
  Basketball: SportCategoriesMap.Basketball,
  Soccer: SportCategoriesMap.Soccer,
  ESports: SportCategoriesMap.Esports,
  Nba: SportCategoriesMap.NBA,
  Cba: SportCategoriesMap.CBA,
  Epl: SportCategoriesMap.EPL,
  Ucl: SportCategoriesMap.UCL,
  Laliga: SportCategoriesMap.LLG,
  Csl: SportCategoriesMap.CSL,
  Afc: SportCategoriesMap.AFC,
  Lol: SportCategoriesMap.LOL,
  Dota2: SportCategoriesMap.DOTA2,
  Kog: SportCategoriesMap.KOG,
};

const times: Record<string, number> = { Alltime: 1, Yesterday: 10, ThisWeek: 20, LastWeek: 25 };

/** Nobody has played in it yet: the host has no such file. */
const MISSING = 'CtScoreAvgKogYesterday';

type Place = { user: User; rankingPosition: number; score: number; qualifyingDays: number };

/** Real users stand among the invented ones, so that everybody finds a place somewhere. */
function boardOf(world: World, board: number, sport: number, time: number): Place[] {
  const measure = Object.values(boards).find(({ code }) => code === board);
  if (!measure) throw notFound('榜单不存在');
  const random = new Random(world.seed, 'board', board, sport, time);
  const real = [...world.accounts.all].filter(user => !user.invented && user.phone);
  const users = random.shuffle(world.accounts.invented).slice(0, 140);
  for (const user of real) users.splice(random.whole(0, 130), 0, user);
  return users.map((user, index) => ({
    user,
    rankingPosition: index + 1,
    score: Number((measure.best * 0.985 ** index).toFixed(measure.digits)),
    qualifyingDays: board === boards.CtScoreAvg.code ? Math.max(0, 7 - (index >> 4)) : 0,
  }));
}

const codeOf = (table: Record<string, number>, value: unknown, name: string): number => {
  const code = whole(value, name);
  if (!Object.values(table).includes(code)) throw notFound('榜单不存在');
  return code;
};

function rankingFile({ world, params }: Call): RankingListFile {
  const names = (table: object) => Object.keys(table).join('|');
  const pattern = new RegExp(
    `^(${names(boards)})(${names(sports)})(${names(times)})Top100\\.json$`,
  );
  const [, board, sport, time] = found(pattern.exec(params.file), '榜单不存在');
  if (board + sport + time === MISSING) throw notFound('榜单不存在');
  const places = boardOf(world, boards[board].code, sports[sport], times[time]).slice(0, 100);
  return {
    rankingCategory: boards[board].code,
    entries: places.map(({ user, ...place }) => ({
      ...place,
      userId: user.id,
      nick: user.nick,
      avatarUrl: user.avatarUrl,
    })),
  };
}

function myRanking({ world, params, user }: Call<'user'>): MyRankingDto {
  const sport = codeOf(sports, params.sport, 'sportCategory');
  const time = codeOf(times, params.time, 'timeCategory');
  const board = boardOf(world, whole(params.board, 'rankingCategory'), sport, time);
  const place = board.find(entry => entry.user === user);
  return {
    hasKnownRankingPosition: place !== undefined,
    rankingPosition: place?.rankingPosition,
    score: place?.score,
  };
}

/** A challenger's counts; the score is their weighted average. */
export function challengeOf(
  world: World,
  user: User,
  sport: number,
  time: number,
): ChallengeStatisticDto {
  const random = new Random(world.seed, 'challenge', user.id, sport, time);
  const place = boardOf(world, boards.CtScoreAvg.code, sport, time).find(
    entry => entry.user === user,
  );
  const [plain, rewarded, won] = [random.whole(1, 12), random.whole(0, 8), random.whole(0, 3)];
  return {
    sportCategory: sport,
    rankingPosition: place?.rankingPosition ?? 0,
    qualifyingDays: place?.qualifyingDays ?? 0,
    numJoinedExcludeRewards: plain,
    numJoinedWithRewards: rewarded,
    numJoinedWithRankOne: won,
    score: Number(((plain + 2 * rewarded + 3 * won) / (plain + rewarded + won)).toFixed(2)),
  };
}

function compare({ world, params, query, user }: Call<'user'>): CelebChallengerDetailDto {
  const sport = codeOf(sports, params.sport, 'sportCategory');
  const time = codeOf(times, params.time, 'timeCategory');
  const opponent = found(
    world.accounts.find(whole(query.opponentUserId, 'opponentUserId')),
    '用户不存在',
  );
  return {
    opponent: summaryOf(opponent),
    statistic: challengeOf(world, user, sport, time),
    opponentStatistic: challengeOf(world, opponent, sport, time),
  };
}

const days = '/fantasyleaderboard';
const ranking = '/fantasy/api/v0/leaderboard/myRanking/rankingCategories/:board';

export const leaderboardRoutes = [
  route(
    'GET',
    `${days}/current/sports/:sportsId/season_schedule.json`,
    'none',
    ({ world, params }) => new Published(seasonSchedule(world, leagueOf(params.sportsId))),
  ),
  route(
    'GET',
    `${days}/current/sports/:sportsId/tournament/all_tournaments_season_schedule.json`,
    'none',
    ({ world, params }) => {
      const sportsId = leagueOf(params.sportsId);
      const all = found(tournaments[sportsId], '赛事不存在');
      return new Published({
        tournaments: all.map(entry => seasonSchedule(world, sportsId, entry)),
      });
    },
  ),
  route('GET', `${days}/days/:sportsId/:tournament/:day/:position`, 'none', bestOfDay),
  route('GET', '/leaderboard/current/:file', 'none', rankingFile),
  route('GET', `${ranking}/sportCategories/:sport/timeCategories/:time`, 'user', myRanking),
  route(
    'GET',
    '/fantasy/api/v0/userProfiles/contestChallenges/sportCategories/:sport/timeCategories/:time',
    'user',
    compare,
  ),
];
