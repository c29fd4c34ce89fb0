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
