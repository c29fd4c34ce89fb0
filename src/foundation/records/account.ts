/*
 * Declares the shapes of the account-related records: the signed-in user, the point ledger,
 * invitations, public profiles, challenge rankings and the lobby metadata. They exist for the type
 * checker only and validate nothing at run time. Every named field is optional, so code that reads
 * one has to handle its absence. The larger records are composed of the smaller ones; the
 * challenge statistic, for instance, serves both the profile and the comparison with an opponent.
 */
import type { CodeDto, TimeText, UserSummaryDto } from './common';
import type { ContestDto, ContestTagDto } from './contests';
import type { PredictionDto } from './predictions';

/** The signed-in user. */
export type UserInfoDto = {
  /** absent for a guest */
  id?: number;
  username?: string;
  nick?: string;
  avatarUrl?: string;
  /** `SexMap` */
  sex?: number;
  phone?: string;
  /** `UserAccountType` */
  accountType?: number;
  inviteCode?: string;
  isInvited?: boolean;
  /** `UserPermissions` */
  authorities?: { authority?: string }[];
  /** tickets */
  currentPoint?: number;
  /** gold coins */
  currentRedeemablePoint?: number;
  /** coupons */
  currentPromotionPoint?: number;
  newbieBasketball?: boolean;
  newbieSoccer?: boolean;
  newbieESports?: boolean;
  /**
   * Only this one of the three linked accounts adds a paymentOpenId to the shared shape.
   */
  wechatUser?: SocialUserDto & { paymentOpenId?: string };
  qqUser?: SocialUserDto;
  weiboUser?: SocialUserDto;
};

type SocialUserDto = { nick?: string; avatarUrl?: string };

/**
 * A plain alias, so a field added to UserSummaryDto appears here too.
 */
export type SearchedUserDto = UserSummaryDto;

/** A line of the ledger. */
export type PointLogDto = {
  createdTime?: TimeText;
  /** `PointEventType` */
  pointEventType?: CodeDto;
  deltaPoint?: number;
  activityRemark?: CodeDto;
};

export type ActivityRewardDto = { name?: string; rewardAmount?: number };

/**
 * An invitation record holds two of these, one in shareInviteActivity and one in shareRegActivity.
 */
export type ActivityDto = {
  id?: number;
  name?: string;
  activityType?: number;
  startDateTime?: TimeText;
  endDateTime?: TimeText;
  activityRewards?: ActivityRewardDto[];
  activityRuleLimits?: { ruleLimit?: number }[];
};

export type InviteeDto = {
  userId?: number;
  nick?: string;
  avatarUrl?: string;
  updatedTime?: TimeText;
  /** 3 is coupons, anything else tickets */
  rewardType?: number;
  rewardAmount?: number;
};

/** The user's invitees and invitation rewards. */
export type ShareInfoDto = {
  inviter?: UserSummaryDto;
  inviteeList?: InviteeDto[];
  /**
   * The type does not tie this number to the length of inviteeList, so neither can stand in for
   * the other.
   */
  shareCount?: number;
  shareRewardAmountSum?: number;
  shareInviteActivity?: ActivityDto;
  shareRegActivity?: ActivityDto;
};

export type ChallengeStatisticDto = {
  /** `SportCategoriesMap` */
  sportCategory?: number;
  rankingPosition?: number;
  qualifyingDays?: number;
  score?: number;
  numJoinedExcludeRewards?: number;
  numJoinedWithRewards?: number;
  numJoinedWithRankOne?: number;
};

/** A user's public profile. */
export type UserProfileDto = {
  /**
   * Close to UserInfoDto but not interchangeable with it: what is sex there is gender here, though
   * both use the same codes.
   */
  id?: number;
  nick?: string;
  avatarUrl?: string;
  /** `SexMap` */
  gender?: number;
  memberSince?: TimeText;
  friend?: boolean;
  newbieBasketball?: boolean;
  newbieSoccer?: boolean;
  newbieESports?: boolean;
  /**
   * The lists carry the sport category inside each entry, so find an entry by its sportCategory
   * rather than by its index.
   */
  userStatistic?: {
    userContestStatistic?: {
      sportCategory?: number;
      countOfContestEntry?: number;
      winningPercentage?: number;
    }[];
    thisWeekUserContestChallengeStatistic?: ChallengeStatisticDto[];
    lastWeekUserContestChallengeStatistic?: ChallengeStatisticDto[];
  };
};

/** The user's challenge statistics beside an opponent's. */
export type CelebChallengerDetailDto = {
  opponent?: UserSummaryDto;
  /**
   * This is the user's own side; the opponent's numbers are in opponentStatistic.
   */
  statistic?: ChallengeStatisticDto;
  opponentStatistic?: ChallengeStatisticDto;
};

export type MyRankingDto = {
  /**
   * A separate flag, which the type does not link to rankingPosition: having one does not prove
   * that the other is there.
   */
  hasKnownRankingPosition?: boolean;
  rankingPosition?: number;
  score?: number;
};

export type ContestLobbyOptionDto = {
  sportsId?: number;
  earliestContestStartTime?: TimeText;
  totalContestCount?: number;
  /**
   * Only counts per contest type, unlike pinnedContests in the lobby record, which holds whole
   * contests.
   */
  contests?: { contestType?: number; contestCount?: number }[];
};

export type SportsLobbyDto = {
  sportsGroup?: CodeDto;
  earliestStartTimeOfAll?: TimeText;
  pinnedContests?: ContestDto[];
  pinnedPredictions?: PredictionDto[];
  /**
   * The type does not say what the keys are; each entry names its sport in its own sportsId.
   */
  contestLobbyOptions?: { [key: string]: ContestLobbyOptionDto };
  /**
   * Left as unknown, so the compiler demands a check or cast before any field is read.
   */
  predictionLobbyOptions?: unknown;
};

/** The client metadata: the source of the lobby's pinned items and of all red dots. */
export type ClientMetadataDto = {
  sportsLobbyDtos?: SportsLobbyDto[];
  predictions?: PredictionDto[];
  promotionContestStartTime?: TimeText;
  /**
   * Object keys are text, but a numeric id works as an index because JavaScript turns 1 into "1".
   */
  sportsToContestTags?: { [sportsId: string]: ContestTagDto[] };
  contestScoreProperties?: {
    scoreRatioUserContestJoined?: number;
    scoreRatioUserContestJoinedWithRewards?: number;
    scoreRatioUserContestJoinedWithRankOne?: number;
    ownerRewardPercentage?: number;
  };
  redPackWithdrawPerDayLimit?: number;
  qqCoinWithdrawPerDayLimit?: number;

  // Only for a signed-in user:
  messageCount?: { count?: number };
  /**
   * The hash code may be a number or a string, and 5 and "5" are not strictly equal, so compare
   * two of them in one form.
   */
  userContestLobby?: {
    liveHashCode?: number | string;
    /** `MetaDataContestStatus` */
    userContestLobbyOption?: { status?: number; count?: number }[];
  };
  friendRequestCountDto?: { count?: number };
  /**
   * Despite its name this holds the time of the latest invitation, not a number of contests.
   */
  invitedContestCountDto?: { latestInviteContestCreatedTime?: TimeText };
  userPredictionLobbyDto?: { completedPredictionCount?: number };
};
