import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/foundation/lineupViews';
import type { GamesMap } from '@/foundation/records';
import type { PlayerListDisplayMode, SelectIcon } from './codes';

export type { PlayerRecord };

/** What a row knows of the player whose profile is to open. */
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
  /** For contests in which lineups cost nothing. */
  hideSalary?: boolean;
  gamesMap?: GamesMap;
  /** Handed back in callbacks. */
  lineupIndex?: number;
  /** Dearer players stand out. */
  maxPrice?: number;
  /** `ContestStatus` */
  contestStatus?: number;
  /** Of the list: an empty place has no league of its own. */
  sportsId?: number;
  /** Shows the points that a player is expected to make instead. */
  hideStartTime?: boolean;
  showTimeRemaining?: boolean;
  showPlayerDetail?: (request: ProfileRequest) => void;
  onSelectPlayer?: (playerUniqueId: string | undefined, lineupIndex: number | undefined) => void;
  onPressRow?: () => void;
  /** Receives what is known of the injury. */
  onPressInjury?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};
