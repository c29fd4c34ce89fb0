import { SportCategoriesMap } from '@/foundation/codes/sports';
import type {
  CelebChallengerDetailDto,
  ChallengeStatisticDto,
  MyRankingDto,
  RankingListFile,
} from '@/foundation/records';
import { integer } from '../core/input';
import { found, notFound } from '../core/problem';
import { Random } from '../core/random';
import { type Call, route } from '../core/router';
import { summaryOf, type User } from '../world/accounts';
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

/** This ranking has no file, to exercise the app's handling of a 404. */
const MISSING = 'CtScoreAvgKogYesterday';

type Place = { user: User; rankingPosition: number; score: number; qualifyingDays: number };

/** A challenger's counts; the score is their weighted average. Real users do well enough to be listed. */
function countsOf(world: World, user: User, sport: number, time: number) {
  const random = new Random(world.seed, 'challenge', user.id, sport, time);
  const plain = random.integer(1, user.invented ? 12 : 4);
  const [rewarded, won] = [random.integer(user.invented ? 0 : 4, 8), random.integer(0, 3)];
  return {
    numJoinedExcludeRewards: plain,
    numJoinedWithRewards: rewarded,
    numJoinedWithRankOne: won,
    score: Number(((plain + 2 * rewarded + 3 * won) / (plain + rewarded + won)).toFixed(2)),
  };
}

/** Builds a ranking of simulated users with the real ones mixed in, so that each has a rank. */
function boardOf(world: World, board: number, sport: number, time: number): Place[] {
  const measure = Object.values(boards).find(({ code }) => code === board);
  if (!measure) throw notFound('榜单不存在');
  const random = new Random(world.seed, 'board', board, sport, time);
  const real = [...world.accounts.all].filter(user => !user.invented && user.phone);
  const users = random.shuffle(world.accounts.invented).slice(0, 140);
  for (const user of real) users.splice(random.integer(0, 130), 0, user);
  const isChallenge = board === boards.CtScoreAvg.code;
  return users
    .map((user, index) => ({
      user,
      score: isChallenge
        ? countsOf(world, user, sport, time).score
        : Number((measure.best * 0.985 ** index).toFixed(measure.digits)),
    }))
    .sort((one, other) => other.score - one.score)
    .map((place, index) => ({
      ...place,
      rankingPosition: index + 1,
      qualifyingDays: isChallenge ? Math.max(0, 7 - (index >> 2)) : 0,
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
