/** The player and lineup components and helpers that other features use. */
export { PlayerList } from './builder/PlayerList';
export { SalaryHeader } from './builder/SalaryHeader';
export type { Players } from './builder/slots';
export {
  getBudget,
  getEmptyLineup,
  isOpen,
  mergePlayers,
  toLineupPositions,
} from './builder/slots';
export { useOwnedLineup } from './builder/useOwnedLineup';
export { LineupGrid } from './grids/LineupGrid';
export { PlayerListDisplayMode, SelectIcon } from './players/codes';
export { PlayerPhoto } from './players/labels/PlayerPhoto';
export { createStyleMatchGamePlayerStatisticGrid } from './players/statistics/MatchGamePlayerStatisticGrid';
export { createStylePlayerMatchStatisticGrid } from './players/statistics/matchGridTheme';
export { PlayerMatchStatisticGrid } from './players/statistics/PlayerMatchStatisticGrid';
export { PlayerStatisticGrid } from './players/statistics/PlayerStatisticGrid';
export type { PlayerRecord } from './players/types';
export { changedByLineupEdit } from './saved/lineupEdits';
export { createViewModel } from './saved/lineupViewModel';
