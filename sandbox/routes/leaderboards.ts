import { ContestRewardType } from '@/foundation/codes/contests';
import { SportCategoriesMap, SportsGroupsMap, SportsIdMap } from '@/foundation/codes/sports';
import type {
  CelebChallengerDetailDto,
  ChallengeStatisticDto,
  MyRankingDto,
  RankingListFile,
} from '@/foundation/records';
import { DAY } from '../core/clock';
import { integer } from '../core/input';
import { found, notFound } from '../core/problem';
import { Random } from '../core/random';
import { type Call, route } from '../core/router';
import { groupOf } from '../data/leagues';
import { standingOf } from '../views/contests';
import { summaryOf, type User } from '../world/accounts';
import type { Standing } from '../world/standings';
import type { World } from '../world/world';

/** The ranking categories, by their part of the file name. */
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

/** How many days ago the contests of each time category were. Today's don't count yet. */
const daysAgo: Record<number, [least: number, most: number]> = {
  [times.Alltime]: [1, Number.POSITIVE_INFINITY],
  [times.Yesterday]: [1, 1],
  [times.ThisWeek]: [1, 7],
  [times.LastWeek]: [8, 14],
};

/** This ranking has no file, to exercise the app's handling of a 404. */
const MISSING = 'CtScoreAvgKogYesterday';

type Place = { user: User; rankingPosition: number; score: number; qualifyingDays: number };

/** The code tables share their names, so a league is found by its own name or its group's. */
const covers = (sport: number, sportsId: number): boolean =>
  sport === sports.Total ||
  [SportsIdMap[sportsId], SportsGroupsMap[groupOf(sportsId)]].includes(SportCategoriesMap[sport]);

/** A real user's settled entries that count for a ranking. */
function resultsOf(world: World, user: User, sport: number, time: number): Standing[] {
  const now = world.clock.now();
  const [least, most] = daysAgo[time];
  return world.entries
    .of(user)
    .filter(({ award, contest: { slate } }) => {
      const age = Math.round((now - slate.start) / DAY);
      return award !== undefined && age >= least && age <= most && covers(sport, slate.sportsId);
    })
    .map(entry => standingOf(world, entry));
}

/** A challenger's counts; the score is their weighted average. */
function countsOf(world: World, user: User, sport: number, time: number) {
  const random = new Random(world.seed, 'challenge', user.id, sport, time);
  const results = user.invented ? [] : resultsOf(world, user, sport, time);
  const rewarded = results.filter(({ prize }) => prize > 0);
  const first = rewarded.filter(({ rank }) => rank === 1);
  const [plain, paid, won] = user.invented
    ? [random.integer(1, 12), random.integer(0, 8), random.integer(0, 3)]
    : [results.length - rewarded.length, rewarded.length - first.length, first.length];
  const all = plain + paid + won;
  return {
    numJoinedExcludeRewards: plain,
    numJoinedWithRewards: paid,
    numJoinedWithRankOne: won,
    score: all && Number(((plain + 2 * paid + 3 * won) / all).toFixed(2)),
  };
}

/** A real user's scores, by the codes of the boards. `countsOf` has that of the challenge. */
function scoresOf(results: Standing[]): Record<number, number> {
  const total = (values: number[]) => values.reduce((sum, value) => sum + value, 0);
  const points = results.map(result => result.points);
  const inCoins = results.filter(
    ({ entry }) => entry?.contest.reward === ContestRewardType.GoldCoin,
  );
  return {
    [boards.Prize.code]: total(inCoins.map(({ prize }) => prize)),
    [boards.FanPtsSum.code]: total(points),
    [boards.FanPtsAvg.code]: total(points) / points.length,
    [boards.FanPtsMax.code]: Math.max(...points),
    [boards.CtEntryFeeSum.code]: total(results.map(({ entry }) => entry?.payment.tickets ?? 0)),
    [boards.CtEntryCount.code]: results.length,
  };
}

/** Ranks simulated users together with the real ones who have results. Equal scores share a rank. */
function boardOf(world: World, board: number, sport: number, time: number): Place[] {
  const measure = Object.values(boards).find(({ code }) => code === board);
  if (!measure) throw notFound('榜单不存在');
  const random = new Random(world.seed, 'board', board, sport, time);
  const simulated = random
    .shuffle(world.accounts.invented)
    .slice(0, 140)
    .map((user, index) => ({ user, score: measure.best * 0.985 ** index }));
  const real = [...world.accounts.all]
    .filter(user => !user.invented)
    .flatMap(user => {
      const results = resultsOf(world, user, sport, time);
      return results.length ? { user, score: scoresOf(results)[board] } : [];
    });
  const isChallenge = board === boards.CtScoreAvg.code;
  const places = [...simulated, ...real]
    .map(({ user, score }) => ({
      user,
      score: isChallenge
        ? countsOf(world, user, sport, time).score
        : Number(score.toFixed(measure.digits)),
    }))
    .sort((one, other) => other.score - one.score);
  const scores = places.map(({ score }) => score);
  return places.map((place, index) => ({
    ...place,
    rankingPosition: scores.indexOf(place.score) + 1,
    qualifyingDays: isChallenge && place.user.invented ? Math.max(0, 7 - (index >> 2)) : 0,
  }));
}

const codeOf = (table: Record<string, number>, value: unknown, name: string): number => {
  const code = integer(value, name);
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
  const board = boardOf(world, integer(params.board, 'rankingCategory'), sport, time);
  const place = board.find(entry => entry.user === user);
  return {
    hasKnownRankingPosition: place !== undefined,
    rankingPosition: place?.rankingPosition,
    score: place?.score,
  };
}

/** A user's record in one week's challenge, with the place on its board. */
export function challengeOf(
  world: World,
  user: User,
  sport: number,
  time: number,
): ChallengeStatisticDto {
  const place = boardOf(world, boards.CtScoreAvg.code, sport, time).find(
    entry => entry.user === user,
  );
  return {
    sportCategory: sport,
    rankingPosition: place?.rankingPosition ?? 0,
    qualifyingDays: place?.qualifyingDays ?? 0,
    ...countsOf(world, user, sport, time),
  };
}

function compare({ world, params, query, user }: Call<'user'>): CelebChallengerDetailDto {
  const sport = codeOf(sports, params.sport, 'sportCategory');
  const time = codeOf(times, params.time, 'timeCategory');
  const opponent = found(
    world.accounts.find(integer(query.opponentUserId, 'opponentUserId')),
    '用户不存在',
  );
  return {
    opponent: summaryOf(opponent),
    statistic: challengeOf(world, user, sport, time),
    opponentStatistic: challengeOf(world, opponent, sport, time),
  };
}

const ranking = '/fantasy/api/v0/leaderboard/myRanking/rankingCategories/:board';

/** The user rankings. */
export const leaderboardRoutes = [
  route('GET', '/leaderboard/current/:file', 'none', rankingFile),
  route('GET', `${ranking}/sportCategories/:sport/timeCategories/:time`, 'user', myRanking),
  route(
    'GET',
    '/fantasy/api/v0/userProfiles/contestChallenges/sportCategories/:sport/timeCategories/:time',
    'user',
    compare,
  ),
];
