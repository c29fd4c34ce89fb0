/** Players and lineups in the form in which screens hand them to each other. */
import type { PlayerGameDto } from './records';

/** What a row draws: a player in a game, a place of a lineup, or both in one. */
export type PlayerRecord = PlayerGameDto & {
  /** of the place in the lineup */
  id?: number;
  /** one position, or alternatives joined by "|" */
  sportsPosition?: string;
  positionDescZhCn?: string;
  displayOrder?: number;
};

/** One place of a saved lineup as its row draws it. */
export type LineupViewPosition = {
  /** of the place */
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
  /** How many contests use it; absent where that isn't told. */
  count?: number;
  hasProjectedPoints: boolean;
  totalPoints: number;
  /** Not a number when some players have no projection. */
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

/** What can be done with the player of a row, at its right end. */
export enum SelectIcon {
  None = '-',
  Add = 'plus',
  Selected = 'selected',
  Exchange = 'exchange',
  /** Shows the player's points and opens how they came about. */
  Score = 'score',
  Locked = 'locked',
}
