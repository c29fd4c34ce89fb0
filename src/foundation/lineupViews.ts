/** View models of players and lineups that screens pass to each other. */
import type { PlayerGameDto } from './records';

/** The data of a player row: a player in a game, a lineup slot, or both merged. */
export type PlayerRecord = PlayerGameDto & {
  /** the lineup slot's id */
  id?: number;
  /** one position, or alternatives joined by "|" */
  sportsPosition?: string;
  positionDescZhCn?: string;
  displayOrder?: number;
};

/** One slot of a saved lineup, as its row renders it. */
export type LineupViewPosition = {
  /** the lineup slot's id */
  id?: number;
  playerUniqueId?: string;
  gameUniqueId?: string;
  matchUniqueId?: string;
  sportsPosition?: string;
  sportsId?: number;
  displayOrder?: number;
  projectedFantasyPointsPerGame?: number;
  fantasyPointsPerGame: number;
  player: { photoUrl: string; displayName: string; lastNameZhCn?: string };
  tournamentAliasZhCn?: string;
};

export type LineupViewModel = {
  lineupId?: number;
  /** In display order. */
  lineup?: LineupViewPosition[];
  /** How many contests use the lineup; absent if the response doesn't say. */
  count?: number;
  hasProjectedPoints: boolean;
  totalPoints: number;
  /** NaN when some players have no projection. */
  totalProjectedPoints: number;
};

/** How a list of players is shown. */
export enum PlayerListDisplayMode {
  List = 0,
  Grid = 1,
  Lineup = 2,
  Upcoming = 3,
  Live = 4,
  Completed = 5,
  Comparison = 6,
}

/** The action icon at the right end of a player row. */
export enum SelectIcon {
  None = '-',
  Add = 'plus',
  Selected = 'selected',
  Exchange = 'exchange',
  /** Shows the player's points and opens their breakdown. */
  Score = 'score',
  Locked = 'locked',
}
