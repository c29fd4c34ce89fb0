import { ContestType, ContestTypeMap, UserDefinedContestType } from './codes/contests';
import { LeagueNameMap, SportsIdMap } from './codes/sports';
import { createDateTimeString, type TimeInput } from './dates';
import type { ContestDto, ContestTemplateDto, GamesGroupingDto, UserContestDto } from './records';

export * from './lineupPoints';

/** An id or code: a number, or a string when it comes from a route or an object key. */
type Code = number | string | null | undefined;

/** The rule text with a contest's fee, winners and prize; undefined for types without one. */
export function getContestRule(contest?: ContestDto): string | undefined {
  const { contestType, entryFee = 0, totalPrize = 0, prizePayouts } = contest ?? {};
  const count = prizePayouts?.length ?? 0;
  const ratio = Number(prizePayouts?.[0]?.amount) / entryFee;
  const prizes: Record<number, string> = {
    [ContestType.Percentage]: `前${count}名将均分${totalPrize}金币`,
    [ContestType.Tournaments]: `前${count}名将分享${totalPrize}金币`,
    [ContestType.HeadToHead]: `第一名将独享${totalPrize}金币`,
    [ContestType.Multipliers]: `前${count}名都将赢得${Number.isFinite(ratio) ? ratio : 'N'}倍入场费的金币`,
  };
  if (contestType === ContestType.Free) return '';
  const prize = prizes[contestType ?? 0];
  return (
    prize &&
    `每个参赛者需要花费${entryFee}点券加入竞赛，选择球员创建阵容，比赛结束后，根据阵容评分排名，${prize}！每人最多可加入本群1次。`
  );
}

const RULES_BY_TYPE: Readonly<Record<number, string>> = {
  [ContestType.Percentage]: '获奖率50%',
  [ContestType.Tournaments]: '根据竞赛规则，前N名获得奖励',
  [ContestType.HeadToHead]: '两人对战，分数高的用户获得奖励',
  [ContestType.Free]: '不需要积分就能参加的比赛',
  [ContestType.Multipliers]: '一次投入，多倍率奖励',
  [ContestType.Noob]: '新手房',
};

export const getContestRuleByType = (type?: number): string => RULES_BY_TYPE[type ?? 0] ?? '';

// The rule dialog's titles, which differ from the short names in `ContestTypeMap`.
const TITLES_BY_TYPE: Readonly<Record<number, string>> = {
  [ContestType.Percentage]: '入门赛（均分）',
  [ContestType.Tournaments]: '锦标赛',
  [ContestType.HeadToHead]: '1 VS 1',
  [ContestType.Free]: '免费赛',
  [ContestType.Multipliers]: '翻倍赛',
  [ContestType.Noob]: '新手房',
};

export const getContestTypeName = (type?: number): string => TITLES_BY_TYPE[type ?? 0] ?? '';

export function generateContestName(contest?: ContestDto): string {
  if (!contest) return '';
  if (contest.name) return contest.name;
  const league = LeagueNameMap[contest.sportsId ?? 0] ?? 'Unknown';
  const type = ContestTypeMap[contest.contestType ?? 0] ?? 'Unknown';
  return `${league} ${contest.totalPrize ?? 0} ${type}`;
}

export const createMatchMakeContestName = (
  type: number | undefined,
  amount: number | string,
  rewardName: string,
): string | undefined =>
  type === UserDefinedContestType.HeadToHead ? `1VS1 赢家获得${amount}${rewardName}` : undefined;

/** Describes a one-against-one match as a contest, before the entry that creates it. */
export const toMatchContest = (
  sportsId: number,
  slate: GamesGroupingDto,
  wager: ContestTemplateDto,
): ContestDto => ({
  isUserDefinedContest: true,
  sportsId,
  gamesGroupingId: slate.gamesGroupingId,
  lineupTemplateId: slate.lineupTemplateId,
  startTime: slate.startTime,
  contestTemplateId: wager.id,
  userDefinedContestType: wager.type?.id,
  entryFee: wager.entryFee,
  rewardType: wager.rewardType,
  totalPrize: wager.amount,
  maxParticipant: 2,
  multiEntry: 1,
});

export const isContestFull = (contest?: ContestDto): boolean =>
  Number(contest?.curParticipant) >= Number(contest?.maxParticipant);

/** Whether a contest is one against one. */
export const isDuel = (contest?: ContestDto): boolean =>
  contest?.contestType === ContestType.HeadToHead || contest?.maxParticipant === 2;

/** Whether a match-making entry is still waiting for an opponent. */
export const isUserDefinedContest = (userContest?: UserContestDto): boolean =>
  userContest?.definedUserContestType === 'pending';

export const isNoobContest = (type: Code): boolean => Number(type) === ContestType.Noob;
export const isCelebContest = (type: Code): boolean => Number(type) === ContestType.CelebrityRoom;
export const isPoisonRoom = (type: Code): boolean => Number(type) === ContestType.PoisonRoom;
export const isSuperstarLineup = (type: Code): boolean =>
  Number(type) === ContestType.SuperstarLineup;

const BASKETBALL: readonly unknown[] = [SportsIdMap.NBA, SportsIdMap.CBA];
const E_SPORTS: readonly unknown[] = [SportsIdMap.LOL, SportsIdMap.DOTA2, SportsIdMap.KOG];
const SOCCER: readonly unknown[] = [
  SportsIdMap.EPL,
  SportsIdMap.LLG,
  SportsIdMap.UCL,
  SportsIdMap.CSL,
  SportsIdMap.AFC,
  SportsIdMap.FWC,
];

export const isBasketball = (sportsId: Code): boolean => BASKETBALL.includes(Number(sportsId));
export const isESports = (sportsId: Code): boolean => E_SPORTS.includes(Number(sportsId));
/** Unlike `isBasketball` and `isESports`, this accepts numeric ids only. */
export const isSoccer = (sportsId: Code): boolean => SOCCER.includes(sportsId);

/**
 * Whether a beginners' room is closed to the user, who is no longer a beginner in that sports
 * group. A missing flag never closes it.
 */
export function isRestrictedNewbieContest(
  contestType: Code,
  sportsId: Code,
  newbieBasketball?: boolean | null,
  newbieSoccer?: boolean | null,
  newbieESports?: boolean | null,
): boolean {
  if (!isNoobContest(contestType)) return false;
  if (isBasketball(sportsId)) return newbieBasketball === false;
  if (isSoccer(sportsId)) return newbieSoccer === false;
  return isESports(sportsId) && newbieESports === false;
}

type ContestTag = NonNullable<ContestDto['contestTags']>[number];

export const findTag = (
  contest: ContestDto | undefined,
  wanted: string | ((name: string) => boolean),
): ContestTag | undefined =>
  contest?.contestTags?.find(({ name = '' }) =>
    typeof wanted === 'function' ? wanted(name) : name === wanted,
  );

/** How many entries the user may make. A celebrity can enter their own room only once. */
export function getTotalAvailableTimes(contest?: ContestDto, userId?: number | string): number {
  const isOwnRoom =
    !!userId && isCelebContest(contest?.contestType) && contest?.celebrityUser?.id === userId;
  return isOwnRoom ? 1 : (contest?.multiEntry ?? 0);
}

export const shortenNumber = <T extends number | undefined>(value: T): T | string =>
  value ? String(value).replace(/000$/, 'k') : value;

export function getRanking(userContest?: UserContestDto, short = false): string {
  if (!userContest?.contest) return '';
  const { maxParticipant = 0 } = userContest.contest;
  return `${userContest.ranking || 1}/${short ? shortenNumber(maxParticipant) : maxParticipant}`;
}

/** Whether a text of `getRanking`, such as "1234/5000", needs a smaller font. */
export const isLongRanking = (ranking: string): boolean => ranking.length > 8;

export const getStartTime = (record?: { startTime?: TimeInput } | null): string =>
  createDateTimeString(record?.startTime);

/** An Immutable map of contest ids by contest type, with the contests by id under "map". */
type ContestLists = { getIn(path: string[]): unknown };

export function getContestsByType(lists: ContestLists | undefined, type: number): unknown[] {
  const ids = (lists?.getIn([String(type)]) ?? []) as Iterable<number | string>;
  return Array.from(ids, id => lists?.getIn(['map', String(id)])).filter(Boolean);
}
