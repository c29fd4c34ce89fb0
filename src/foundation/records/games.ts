import type { Dayjs } from 'dayjs';
import type { ImageSourcePropType } from 'react-native';
import type { CodeDto, TimeText } from './common';

/** The fields that a game and a match share. */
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

/** The wrapper in which a contest holds a game. */
export type ContestGameDto = { game?: { data?: GameDto } };

/** A match as a player's record mentions it; in esports a series of games. */
export type MatchDto = MeetingDto & {
  uniqueId?: string;
  matchOver?: boolean;
  /** a key of `MatchModeMap` */
  matchMode?: number;
  tournamentAlias?: string;
};

/** An image source: a bundled asset or a URL. */
export type PictureSource = ImageSourcePropType;

export type GameFilter = { key: string[]; value: string };

type TeamMapEntry = {
  alias?: string;
  isHome: boolean;
  /** the key of the other team's entry */
  opponent?: string;
  uniqueId?: string;
  gameLabel: string;
};

/** The match-ups by team alias, and the options of the game filter. */
export type TeamMap = { gameFilters: GameFilter[] } & {
  [alias: string]: TeamMapEntry | GameFilter[];
};

/** The display data of one game's row. */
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

/** Display data by game id. */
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

/** One slot of a lineup template. */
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
  /** absent when there is no salary cap */
  salaryCap?: number;
  lineupPositions?: LineupTemplatePositionDto[];
};

/** The slates of one league. */
export type GameGroupingsDto = {
  gamesGroupings?: GamesGroupingDto[];
  lineupTemplates?: { [lineupTemplateId: string]: LineupTemplateDto };
};

/** A summary of all leagues' slates, with the payout options for a user's own contest. */
export type SportsGroupingSummaryDto = {
  gamesGroupings?: {
    [sportsId: string]: { gamesGroupingCount?: number; earliestStartTime?: TimeText };
  };
  supportedPayoutRewardTypes?: CodeDto[];
  customizeContestPayoutPercentageMap?: { [customizeType: string]: number };
};

export type ScheduleEntryDto = { sportsType: number; data?: GameDto[] };
