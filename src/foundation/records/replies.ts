import type { Dayjs } from 'dayjs';
import type { ClientMetadataDto, ContestLobbyOptionDto } from './account';
import type { UserContestDto } from './contests';
import type { GameDto, GamesMap } from './games';
import type { PurchasableItemDto } from './mall';
import type { PlayerGameDto } from './players';

// Response types after the endpoints have reshaped them.

export type AuthTokens = {
  authToken?: string;
  refreshToken?: string;
  /** in seconds */
  expiresIn?: number;
  pointReward?: number;
  shareReward?: number;
  couponReward?: number;
  shareCouponReward?: number;
};

export type ServiceTokenReply = { serviceToken?: string; expiresIn?: number };

export type SignInRewards = {
  hasDailySignin?: boolean;
  pointReward?: number;
  shareReward?: number;
  winReward?: number;
  couponReward?: number;
  shareCouponReward?: number;
};

/** The players to pick from, and their ids by position. */
export type PlayerPool = { players: { [playerUniqueId: string]: PlayerGameDto } } & {
  [position: string]: string[] | { [playerUniqueId: string]: PlayerGameDto };
};

export type ScheduleTournament = {
  sportsId?: number;
  tournamentAliasZhCn?: string;
  gamesByStartTime: { [startTime: string]: GameDto[] };
  gamesByStartTimeOrderedKeys: string[];
};

export type ScheduleDay = {
  key: string;
  dateAsMoment: Dayjs;
  gameDate: string;
  gameWeek: string;
  data: ScheduleTournament[];
};

export type ScheduleSections = {
  gamesMap?: GamesMap;
  asArray: { sportsId: number; data: ScheduleDay[] }[];
};

export type UserContestBuckets = {
  upcoming: UserContestDto[];
  live: UserContestDto[];
  completed: UserContestDto[];
  /** by `ContestStatus` */
  counts: { [status: number]: number };
};

export type CombiAnswer = {
  answerId?: number;
  title?: string;
  contentText?: string;
  contentImageUrl?: string;
};

export type CombiQuestion = {
  questionId?: number;
  question?: string;
  answers: CombiAnswer[];
  correctAnswerId?: number | null;
};

export type CombiViewModel = {
  questions: CombiQuestion[];
  /** one for each question */
  selectedAnswers: (number | undefined)[];
};

/** Red pockets of one price and worth, which the mall shows as one item. */
export type RedPocketItemGroup = Pick<
  PurchasableItemDto,
  'name' | 'category' | 'points' | 'amount'
> & {
  purchasableItems: PurchasableItemDto[];
  inventoryOnHand: number;
};

/** The stored snapshot that the next client metadata is compared with. */
export type RedDotSnapshot = Pick<
  ClientMetadataDto,
  'userContestLobby' | 'friendRequestCountDto' | 'invitedContestCountDto' | 'userPredictionLobbyDto'
> & {
  contestLobby?: { contestLobbyOptions?: ContestLobbyOptionDto[] };
  message?: { count?: number; newMessageCount?: number };
};
