import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/foundation/lineupViews';
import type { GamesMap } from '@/foundation/records';
import type { PlayerListDisplayMode, SelectIcon } from './codes';

export type { PlayerRecord };

/** The data that a row passes to the player's profile. */
export type ProfileRequest = {
  sportsId?: number;
  playerUniqueId?: string;
  opponentTeamUniqueId?: string;
  icon?: SelectIcon;
  type?: PlayerListDisplayMode;
  lineupIndex?: number;
  hideSalary?: boolean;
  salary?: number;
};

export type RowProps = {
  player: PlayerRecord;
  type: PlayerListDisplayMode;
  icon?: SelectIcon;
  hidePosition?: boolean;
  /** For contests without a salary cap. */
  hideSalary?: boolean;
  gamesMap?: GamesMap;
  /** The slot's index, passed back to the callbacks. */
  lineupIndex?: number;
  /** Higher salaries are highlighted. */
  maxPrice?: number;
  /** `ContestStatus` */
  contestStatus?: number;
  /** The list's league, needed because an empty slot has none of its own. */
  sportsId?: number;
  /** Shows the projected points instead of the start time. */
  hideStartTime?: boolean;
  showTimeRemaining?: boolean;
  showPlayerDetail?: (request: ProfileRequest) => void;
  onSelectPlayer?: (playerUniqueId: string | undefined, lineupIndex: number | undefined) => void;
  onPressRow?: () => void;
  /** Called with the injury notes, or with the label if there are none. */
  onPressInjury?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};
