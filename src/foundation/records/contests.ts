import type { CodeDto, TimeText, UserSummaryDto } from './common';
import type { ContestGameDto, GamesMap, LineupTemplateDto, TeamMap } from './games';
import type { PlayerGameDto } from './players';

export type PrizePayoutDto = { rank?: number; amount?: number };

export type ContestTagDto = {
  id?: number;
  name?: string;
  iconUrl?: string;
  backgroundUrl?: string;
  backgroundColor?: string;
};

/** An entry in a contest's list of members or its ranking. */
export type ContestParticipantDto = {
  /** the entry's id, not the user's */
  id?: number;
  userId?: number;
  user?: UserSummaryDto;
  /** `ParticipatesStatus` */
  participateStatus?: CodeDto;
  /** 2 means that the row also says whether the user has joined */
  dtoType?: number;
  ranking?: number;
  fantasyPoint?: number;
  /** while the contest is live */
  estimatedPoint?: number;
  /** once it is settled */
  awardedPoint?: number;
  /** `ContestRewardType` */
  contestRewardType?: CodeDto;
};

export type ContestDto = {
  id?: number;
  name?: string;
  title?: string;
  sportsId?: number;
  /** `ContestType` */
  contestType?: number;
  /** `CustomizeType` */
  customizeType?: CodeDto;
  /** `ContestStatus` */
  status?: number;
  startTime?: TimeText;
  entryFee?: number;
  /** `EntryFeeType` */
  entryFeeTypesSet?: CodeDto[];
  totalPrize?: number;
  prizePayouts?: PrizePayoutDto[];
  /** `ContestRewardType` */
  rewardType?: CodeDto;
  curParticipant?: number;
  maxParticipant?: number;
  /** how often one user may enter */
  multiEntry?: number;
  userEntryCount?: number;
  userLineupCount?: number;
  guranteeToRun?: boolean;
  /** in percent */
  winningPercentage?: number;
  lateSwap?: boolean;
  /** entering requires a password */
  hasInviteCode?: boolean;
  /** absent when there is no salary cap */
  salaryCap?: number;
  gamesGroupingId?: number;
  lineupTemplateId?: number;
  lineupTemplate?: LineupTemplateDto;
  backgroundUrl?: string;
  contestTags?: ContestTagDto[];
  contestGames?: ContestGameDto[];
  participants?: ContestParticipantDto[];
  createdBy?: number;
  createdByUser?: UserSummaryDto;
  createdTime?: TimeText;
  celebrityUser?: UserSummaryDto;
  /** the celebrity's share of the prize, in percent */
  celebRewardPercentage?: number;
  /** a pinned contest's badge: 1 new, 2 hot */
  notifier?: CodeDto;
  celebrityRewardPoint?: number;
  celebrityFantasyPoint?: number;

  // Added on receipt:
  teamMap?: TeamMap;
  gamesMap?: GamesMap;

  // Only in the records that the app builds for one-against-one contests:
  isUserDefinedContest?: boolean;
  contestTemplateId?: number;
  userDefinedContestType?: number;
};

/** A filled lineup slot. */
export type LineupPositionDto = {
  id?: number;
  lineupPositionId?: number;
  playerUniqueId?: string;
  teamUniqueId?: string;
  gameUniqueId?: string;
  matchUniqueId?: string;
  sportsId?: number;
  /** one position, or alternatives joined by "|" */
  sportsPosition?: string;
  positionDescZhCn?: string;
  displayOrder?: number;
  salary?: number;
  fantasyPoint?: number;
  gameRemainingMinutes?: number;
  playerGame?: { data?: PlayerGameDto };
};

/** Lineup slots by slot id. */
export type LineupPositions = { [lineupPositionId: string]: LineupPositionDto };

/** The request data for one lineup slot. Edits omit `matchUniqueId`. */
export type LineupPick = {
  playerUniqueId: string;
  gameUniqueId?: string;
  matchUniqueId?: string;
  lineupPositionId: number;
};

/** An offer for a match between two users. */
export type ContestTemplateDto = {
  id?: number;
  /** `UserDefinedContestType` */
  type?: CodeDto;
  entryFee?: number;
  /** the prize */
  amount?: number;
  rewardType?: CodeDto;
};

export type ContestTemplatesDto = {
  list?: ContestTemplateDto[];
  /** the number of entries waiting for an opponent, by slate */
  pendingGroupCounts?: { [gamesGroupingId: string]: number };
};

/** A user's entry in a contest, or one that still waits for an opponent. */
export type UserContestDto = {
  id?: number;
  contestId?: number;
  userId?: number;
  user?: UserSummaryDto;
  userLineupId?: number;
  sportsId?: number;
  ranking?: number;
  fantasyPoint?: number;
  estimatedPoint?: number;
  awardedPoint?: number;
  contestRewardType?: CodeDto;
  salary?: number;
  totalPlayerRemainingMinutes?: number;
  opponents?: ContestParticipantDto[];
  lineupPositions?: LineupPositions;
  contest?: ContestDto;
  /** In lists only while it waits for an opponent. A detail has that of its contest. */
  gamesGroupingId?: number;

  // Only while it waits for an opponent:
  definedUserContestType?: string;
  contestTemplateId?: number;
  type?: CodeDto;
  entryFee?: number;
  startTime?: TimeText;
  contestTemplate?: ContestTemplateDto;
};

export type UserContestSearchDto = {
  /** by `MetaDataContestStatus` */
  statusUserContestCount?: { [status: string]: number };
  sortedUserContestIds?: number[];
  userContests?: { [userContestId: string]: UserContestDto };
  userLineups?: { [userLineupId: string]: { lineupPositions?: LineupPositions } };
};

export type UserDefinedContestDto = {
  id?: number;
  userLineupId?: number;
  sportsId?: number;
  gamesGroupingId?: number;
  lineupTemplateId?: number;
  lineupTemplate?: LineupTemplateDto;
  lineupPositions?: LineupPositions;
  salary?: number;
  startTime?: TimeText;
  entryFee?: number;
  type?: CodeDto;
  contestTemplate?: ContestTemplateDto;
  contestGames?: ContestGameDto[];

  // Added on receipt:
  teamMap?: TeamMap;
  gamesMap?: GamesMap;
};

/** A saved lineup. */
export type UserLineupDto = {
  id?: number;
  lineupPositions?: LineupPositions;
  /** how many contests use it */
  usageCount?: number;
};

/** The response to entering several contests with one lineup. Some entries may have failed. */
export type BulkEntryResultDto = {
  successfulInfo?: {
    numberOfContests?: number;
    /** gold coins */
    totalPrizePool?: number;
    /** tickets */
    pointTotalPrizePool?: number;
  };
  errors?: { errorMessage?: string; contests?: { name?: string }[] }[];
};

export type CustomContestsSummaryDto = {
  totalCount?: number;
  summaryUsers?: UserSummaryDto[];
  contests?: ContestDto[];
};

export type CustomContestListDto = { contests?: ContestDto[]; totalCount?: number };

/** The request body that creates a user's own contest. */
export type CustomContestCreationDto = {
  entryFee: number;
  gamesGroupingId?: number;
  lineupPositions?: { [lineupPositionId: string]: LineupPick };
  maxParticipant: number;
  guranteeToRun: boolean;
  /** `PrizePayoutType`, and the shares of the places in percent */
  prizePayoutDto?: { allocation: string; prizePayoutType: number };
  invitedUserIds: number[];
  /** `ContestRewardType` */
  rewardType: number;
};
