import type { CodeDto, TimeText } from './common';
import type { MatchDto } from './games';

/** The statistics of a game. A missing one counts as 0. */
export type StatisticField =
  // all sports
  | 'minutes'
  | 'started'
  | 'assists'
  | 'blockedShots'
  // basketball
  | 'points'
  | 'rebounds'
  | 'offensiveRebounds'
  | 'defensiveRebounds'
  | 'steals'
  | 'turnovers'
  | 'personalFouls'
  | 'plusMinus'
  | 'fieldGoalsMade'
  | 'fieldGoalsAttempted'
  | 'threePointersMade'
  | 'freeThrowsMade'
  | 'freeThrowsAttempted'
  // football
  | 'goals'
  | 'ownGoals'
  | 'shots'
  | 'shotsOnGoal'
  | 'directGoalFromFreeKick'
  | 'penaltyKickMisses'
  | 'successfulDribble'
  | 'passesCompleted'
  | 'keyPasses'
  | 'crosses'
  | 'interceptions'
  | 'clearance'
  | 'aerialWon'
  | 'tacklesWon'
  | 'lastManTackle'
  | 'penaltyWon'
  | 'penaltyConceded'
  | 'fouls'
  | 'fouled'
  | 'redCards'
  | 'yellowCards'
  | 'yellowRedCards'
  | 'defenderCleanSheets'
  | 'goalkeeperWins'
  | 'goalkeeperCleanSheets'
  | 'goalkeeperGoalsAgainst'
  | 'goalkeeperSaves'
  | 'penaltyKickSaves'
  | 'goodHighClaim'
  | 'smother'
  // esports
  | 'games'
  | 'matches'
  | 'matchVictories'
  | 'kills'
  | 'deaths'
  | 'lastHits'
  | 'denies'
  | 'achievementKillsAssists'
  | 'firstBlood'
  | 'towersDestroyed'
  | 'dragonsDestroyed'
  | 'barons'
  | 'teamWinGame'
  | 'teamWinScoreAddition';

export type StatisticDto = { [field in StatisticField]?: number | null } & {
  /** `VictoryStatus` of one esports game */
  victory?: CodeDto;
  fantasyPoints?: number;
  /** by game number, where a record covers a series */
  gameStatistic?: { [gameNumber: string]: StatisticDto };
};

type PlayerSeasonDto = {
  fantasyPointsPerGame?: number;
  matches?: number;
  matchVictories?: number;
  statistic?: StatisticDto;
};

export type RecentPlayerMatchDto = {
  /** 0 or absent: did not play */
  games?: number;
  started?: number;
  fantasyPoints?: number;
  kills?: number;
  deaths?: number;
  assists?: number;
  victory?: CodeDto;
};

/** The chart of a player's last five matches. */
export type RecentMatchesChart = {
  recentMatchesFantasyPoints: (number | undefined)[];
  dataDomainY: { start: number; end: number };
  nonZeroFFPG?: number;
};

/** A player, or an esports team that a lineup picks like one. */
export type PlayerDto = {
  playerUniqueId?: string;
  teamUniqueId?: string;
  name?: string;
  nameZhCn?: string;
  firstName?: string;
  lastName?: string;
  firstNameZhCn?: string;
  lastNameZhCn?: string;
  commonNameZhCn?: string;
  customName?: string;
  customNameZhCn?: string;
  position?: string;
  positionZhCn?: string;
  positionDescZhCn?: string;
  secondaryPosition?: string;
  secondaryPositionZhCn?: string;
  teamAlias?: string;
  teamAliasZhCn?: string;
  jersey?: number | string;
  photoUrl?: string;
  birthDate?: TimeText;
  /** NBA: pounds and inches, else kilograms and centimetres */
  weight?: number;
  height?: number;
  playerSalaries?: { currentSalary?: number }[];
  playerSeasons?: PlayerSeasonDto[];
  /** a team's seasons, copied to `playerSeasons` on receipt */
  teamSeasons?: PlayerSeasonDto[];
  recentPlayerMatches?: RecentPlayerMatchDto[];
  /** when false, a tap in the lineup comparison doesn't open the profile */
  playerDetails?: boolean;

  // Added on receipt:
  displayName?: string;
  projectedFantasyPointsPerGame?: number;
  gameRemainingMinutes?: number;
  fantasyPoints?: number;
  salary?: number;
  _xformedRecentPlayerMatches?: RecentMatchesChart;
};

/** A player in one game of an esports match. */
export type MatchGamePlayerDto = {
  gameNo?: number;
  matchUniqueId?: string;
  fantasyPoints?: number;
  championPhotoUrl?: string;
  statistic?: StatisticDto;
};

/** A player in one game: in a pool to pick from, in a lineup, or in the log of past games. */
export type PlayerGameDto = {
  uniqueId?: string;
  playerUniqueId?: string;
  teamUniqueId?: string;
  gameUniqueId?: string;
  matchUniqueId?: string;
  sportsId?: number;
  dateTime?: TimeText;
  /** "TEAM" is an esports team, "SUB" a substitute */
  position?: string;
  secondaryPosition?: string;
  positionZhCn?: string;
  salary?: number;
  fantasyPoints?: number;
  averageFantasyPoints?: number | null;
  projectedFantasyPoints?: number | null;
  effectiveFantasyPoints?: number;
  minutes?: number;
  started?: number;
  /** esports: plays rather than sits out; other sports: expected to start */
  regularStarter?: boolean;
  /** false once the player can't be picked or swapped any more */
  draftEnabled?: boolean;
  /** a key of `InjuryStatusMap` */
  injuryStatus?: string;
  injuryNotes?: string;
  name?: string;
  nameZhCn?: string;
  shortName?: string;
  teamAlias?: string;
  teamAliasZhCn?: string;
  homeGame?: boolean;
  opponentTeamAlias?: string;
  opponentTeamAliasZhCn?: string;
  opponentTeamUniqueId?: string;
  /** esports: one for each match of the slate */
  opponentTeams?: { alias?: string; aliasZhCn?: string; uniqueId?: string }[];
  /** esports only */
  tournamentAlias?: string;
  tournamentAliasZhCn?: string;
  match?: MatchDto;
  matches?: MatchDto[];
  matchGamePlayers?: MatchGamePlayerDto[];
  statistic?: StatisticDto;
  player?: PlayerDto;
  /** the record behind a "TEAM" entry */
  team?: PlayerDto;
};

/** A player on the leaderboard of one day. */
export type FlbPlayerDto = {
  playerUniqueId?: string;
  name?: string;
  nameZhCn?: string;
  position?: string;
  positionZhCn?: string;
  photoUrl?: string;
  salary?: number;
  teamAlias?: string;
  teamAliasZhCn?: string;
  teamScore?: number;
  opponentTeamUniqueId?: string;
  opponentTeamAlias?: string;
  opponentTeamAliasZhCn?: string;
  opponentTeamScore?: number;
  gameOver?: boolean;
  fantasyPoints?: number;
  statistic?: StatisticDto;
  matchMode?: number;
  /** by game number */
  esportsGameStatistic?: { [gameNumber: string]: MatchGamePlayerDto };
};
