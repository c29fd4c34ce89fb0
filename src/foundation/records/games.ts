import type { Dayjs } from 'dayjs';
import type { ImageSourcePropType } from 'react-native';
import type { CodeDto, TimeText } from './common';

/** Two teams that meet. */
type MeetingDto = {
  sportsId?: number;
  dateTime?: TimeText;
  homeTeamAlias?: string;
  homeTeamAliasZhCn?: string;
  homeTeamUniqueId?: string;
  homeTeamScore?: number;
  awayTeamAlias?: string;
  awayTeamAliasZhCn?: string;
  awayTeamUniqueId?: string;
  awayTeamScore?: number;
  /** esports only */
  tournamentAliasZhCn?: string;
};

/** A real game of one league. */
export type GameDto = MeetingDto & {
  uniqueId: string;
  /** `GameStatus` */
  status?: number;
  externalUrl?: string;
};

/** Games as contests hold them. */
export type ContestGameDto = { game?: { data?: GameDto } };

/** A match as a player's record mentions it; in esports a series of games. */
export type MatchDto = MeetingDto & {
  uniqueId?: string;
  matchOver?: boolean;
  /** a key of `MatchModeMap` */
  matchMode?: number;
  tournamentAlias?: string;
};

/** A picture as image views take it: one of the app's own or one from the network. */
export type PictureSource = ImageSourcePropType;

export type GameFilter = { key: string[]; value: string };

export type TeamMapEntry = {
  alias?: string;
  isHome: boolean;
  /** the key of the other team's entry */
  opponent?: string;
  uniqueId?: string;
  gameLabel: string;
};

/** Who plays whom: the teams by their aliases, and the choices of the game filter. */
export type TeamMap = { gameFilters: GameFilter[] } & {
  [alias: string]: TeamMapEntry | GameFilter[];
};

/** What a row of one game shows. */
export type GamesMapEntry = {
  sportsId?: number;
  dateTime?: TimeText;
  gameStatus?: number;
  externalUrl?: string;
  dateTimeAsMoment?: Dayjs;
  gameStartTime?: string;
  gameDate?: string;
  gameWeek?: string;
  team1Logo?: PictureSource;
  team1LogoDark?: PictureSource;
  team1Alias?: string;
  team1Abbreviation?: string;
  team1Score?: number;
  team1UniqueId?: string;
  vsChar?: string;
  team2Logo?: PictureSource;
  team2LogoDark?: PictureSource;
  team2Alias?: string;
  team2Abbreviation?: string;
  team2Score?: number;
  team2UniqueId?: string;
  tournamentAliasZhCn?: string;
};

/** By the games' unique ids. */
export type GamesMap = { [gameUniqueId: string]: GamesMapEntry };

/** The games of one day on which contests are built. */
export type GamesGroupingDto = {
  gamesGroupingId: number;
  games?: GameDto[];
  startTime?: TimeText;
  lineupTemplateId?: number;
  /** how many lineups the user has on it */
  userLineupCount?: number;
  /** added on receipt */
  teamMap?: TeamMap;
  gamesMap?: GamesMap;
};

/** One place in a lineup. */
export type LineupTemplatePositionDto = {
  id: number;
  /** one position, or alternatives joined by "|" */
  sportsPosition: string;
  positionDescZhCn?: string;
  displayOrder?: number;
};

export type LineupTemplateDto = {
  id: number;
  sportsId?: number;
  /** absent: the lineup costs nothing */
  salaryCap?: number;
  lineupPositions?: LineupTemplatePositionDto[];
};

/** The slates of one league. */
export type GameGroupingsDto = {
  gamesGroupings?: GamesGroupingDto[];
  lineupTemplates?: { [lineupTemplateId: string]: LineupTemplateDto };
};

/** The slates of all leagues in short, with what a friend contest may pay out. */
export type SportsGroupingSummaryDto = {
  gamesGroupings?: {
    [sportsId: string]: { gamesGroupingCount?: number; earliestStartTime?: TimeText };
  };
  supportedPayoutRewardTypes?: CodeDto[];
  customizeContestPayoutPercentageMap?: { [customizeType: string]: number };
};

export type ScheduleEntryDto = { sportsType: number; data?: GameDto[] };
