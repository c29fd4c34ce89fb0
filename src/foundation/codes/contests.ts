/** Ids are strings when they come from a route or an object key. */
type LooseId = number | string | null | undefined;

const isOneOf = (ids: readonly number[], id: LooseId) =>
  id != null && id !== '' && ids.includes(Number(id));

const contestStatusCodes = { Upcoming: 1, Live: 2, Completed: 3, Canceled: 4, Full: 5 } as const;

export const ContestStatus = Object.freeze({
  ...contestStatusCodes,
  /** A full contest has not started either. */
  IsUpcoming: (status?: number | null): boolean =>
    status === contestStatusCodes.Upcoming || status === contestStatusCodes.Full,
});

export const ContestStatusReverseMap: Readonly<Record<number, string>> = Object.freeze(
  Object.fromEntries(Object.entries(contestStatusCodes).map(([name, code]) => [code, name])),
);

export enum MetaDataContestStatus {
  Upcoming = 1,
  Live = 2,
  Completed = 3,
}

export enum ContestType {
  Percentage = 1,
  Tournaments = 2,
  HeadToHead = 3,
  Free = 4,
  Multipliers = 5,
  Customize = 6,
  Noob = 7,
  CelebrityRoom = 8,
  PoisonRoom = 9,
  SuperstarLineup = 10,
  MultiMatching = 11,
}

export const ContestTypeMap: Readonly<Record<number, string | undefined>> = Object.freeze({
  [ContestType.Percentage]: '入门赛（均分）',
  [ContestType.Tournaments]: '锦标赛',
  [ContestType.HeadToHead]: '1vs1',
  [ContestType.Free]: '免费',
  [ContestType.Multipliers]: '翻倍赛',
  [ContestType.Noob]: '新手',
  [ContestType.CelebrityRoom]: '名人房',
  [ContestType.PoisonRoom]: '毒奶房',
  [ContestType.SuperstarLineup]: '球星乱战',
});

export enum CustomizeType {
  NotCustom = 0,
  HeadToHeadMatching = 1,
  CustomPublic = 2,
  CustomPrivate = 3,
}

export enum UserDefinedContestType {
  HeadToHead = 1,
}

export enum PrizePayoutType {
  First = 1,
  TopFew = 2,
  PercentageEqually = 3,
}

export enum ParticipatesStatus {
  NotParticipating = 0,
  Participated = 1,
}

export const ContestParticipateStatus = ParticipatesStatus;
export type ContestParticipateStatus = ParticipatesStatus;

/** What a user did in a celebrity's room; the keys of its score ratios. */
export enum CelebRoomScore {
  Joined = 0,
  JoinedWithRewards = 1,
  JoinedRankOne = 2,
}

/** Currencies of fees. Prizes number them differently. */
export enum EntryFeeType {
  Coupon = 1,
  Ticket = 2,
  GoldCoin = 3,
}

/** Currencies of prizes. Fees number them differently. */
export enum ContestRewardType {
  GoldCoin = 1,
  Ticket = 2,
}

/** The state of a real game. */
export enum GameStatus {
  NotStarted = 1,
  Started = 2,
  Final = 3,
  FinalOT = 4,
  Suspended = 5,
  Postponed = 6,
  Canceled = 7,
  Awarded = 8,
  Break = 9,
}

export const InjuryStatusMap: Readonly<Record<string, string | undefined>> = Object.freeze({
  Probable: '每日观察',
  Questionable: '出场成疑',
  Doubtful: '出场成疑',
  Out: '休战',
});

export enum VictoryStatus {
  WIN = 1,
  LOSE = 2,
  DRAW = 3,
}

type MatchMode = Readonly<{ id: number; maxGames: number; winGames: number }>;

/** The series of esports matches: how many games at most, and how many win the match. */
export const MatchModeMap: Readonly<Record<number, MatchMode | undefined>> = Object.freeze({
  1: Object.freeze({ id: 1, maxGames: 3, winGames: 2 }),
  2: Object.freeze({ id: 2, maxGames: 5, winGames: 3 }),
  3: Object.freeze({ id: 3, maxGames: 1, winGames: 1 }),
  4: Object.freeze({ id: 4, maxGames: 2, winGames: 2 }),
  5: Object.freeze({ id: 5, maxGames: 7, winGames: 4 }),
});

// Some names are irregular, but other code relies on them.
const templateIds = {
  Nba9Picks: 1,
  EplDKPicks: 2,
  UclDKPicks: 3,
  LlgDKPicks: 4,
  CslDKPicks: 5,
  LolDKPicks: 6,
  Dota6Picks: 7,
  Nba6Picks: 8,
  Epl6picks: 9,
  Ucl6Picks: 10,
  Llg6Pikcs: 11,
  Csl6Picks: 12,
  AfcDkPicks: 13,
  Afc6Picks: 14,
  Kog6PIcks: 15,
  Lol6Restriction: 16,
  Cba9Picks: 17,
  Cba6Picks: 18,
  Nba5Picks: 19,
  Cba5Picks: 20,
  Epl4Picks: 21,
  Ucl4Picks: 22,
  Llg4Picks: 23,
  Csl4Picks: 24,
  Afc4Picks: 25,
  Lol5Picks: 26,
  Dota5Picks: 27,
  Kog5Picks: 28,
  Fwc6Picks: 29,
  Fwc4Picks: 30,
  FwcDKPicks: 31,
} as const;

const templatesByPicks: Readonly<Record<number, readonly number[]>> = {
  4: [21, 22, 23, 24, 25, 30],
  5: [19, 20, 26, 27, 28],
  6: [6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 18, 29],
  8: [2, 3, 4, 5, 13, 31],
  9: [1, 17],
};

const picksByTemplate = new Map(
  Object.entries(templatesByPicks).flatMap(([picks, ids]) =>
    ids.map((id): [unknown, number] => [id, Number(picks)]),
  ),
);

const soccer6Picks = [9, 10, 11, 12, 14, 29];
const basketball6Picks = [8, 18];
const superStarPicks = [...templatesByPicks[4], ...templatesByPicks[5]];

export const LineupTemplateIdMap = Object.freeze({
  ...templateIds,
  IsSoccer6Picks: (id: LooseId): boolean => isOneOf(soccer6Picks, id),
  IsBasketball6PIcks: (id: LooseId): boolean => isOneOf(basketball6Picks, id),
  IsSuperStarPicks: (id: LooseId): boolean => isOneOf(superStarPicks, id),
  /** The number of slots in a template. The id must be a number, not a string. */
  getLineupPickPlayers: (id: LooseId): number | undefined => picksByTemplate.get(id),
});
