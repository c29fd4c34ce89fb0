import { StyleSheet, View } from 'react-native';
import type { GamesMap } from '@/foundation/records';
import { ws } from '@/ui/kit/units';
import { PlayerListDisplayMode as Mode, SelectIcon } from '../players/codes';
import { ComparisonPlayer } from '../players/rows/ComparisonPlayer';
import { GridPlayer } from '../players/rows/GridPlayer';
import { LineupPlayer } from '../players/rows/LineupPlayer';
import { SettledPlayer } from '../players/rows/SettledPlayer';
import type { PlayerRecord, RowProps } from '../players/types';

/** In a comparison, `attachPlayer` is the other lineup's player in the same slot. */
export type ListedPlayer = PlayerRecord & { attachPlayer?: PlayerRecord };

export type SharedRowProps = Pick<
  RowProps,
  'type' | 'contestStatus' | 'hidePosition' | 'hideSalary' | 'gamesMap' | 'maxPrice' | 'sportsId'
> & {
  selectIcon?: SelectIcon;
  /** Lineup slots then show `selectIcon` instead of the add and exchange icons. */
  hideIcon?: boolean;
  /** The games map of the other lineup in a comparison. */
  attachGamesMap?: GamesMap;
};

type Props = SharedRowProps &
  Pick<RowProps, 'lineupIndex' | 'onSelectPlayer' | 'onPressInjury' | 'showPlayerDetail'> & {
    record: ListedPlayer;
    index: number;
    onPressRow: (record: ListedPlayer, index: number) => void;
  };

/** Picks the row component for the list's display mode. */
export function PlayerListRow(props: Props) {
  const { record, index, selectIcon = SelectIcon.None, hideIcon, attachGamesMap, ...rest } = props;
  const { onPressRow, onSelectPlayer, ...shared } = rest;
  const row: RowProps = { ...shared, player: record, icon: selectIcon };

  switch (props.type) {
    case Mode.List:
      return <LineupPlayer {...row} hideStartTime onSelectPlayer={onSelectPlayer} />;
    case Mode.Grid:
      return <GridPlayer {...row} />;
    case Mode.Upcoming:
      return <LineupPlayer {...row} />;
    case Mode.Lineup:
      return hideIcon ? (
        <LineupPlayer {...row} lineupIndex={index} />
      ) : (
        <LineupPlayer
          {...row}
          lineupIndex={index}
          icon={record.playerUniqueId ? SelectIcon.Exchange : SelectIcon.Add}
          hideStartTime
          onPressRow={() => onPressRow(record, index)}
        />
      );
    case Mode.Comparison:
      return (
        <View style={styles.line}>
          <ComparisonPlayer {...row} hidePosition={false} style={styles.left} />
          <ComparisonPlayer
            {...row}
            player={record.attachPlayer ?? {}}
            gamesMap={attachGamesMap}
            hidePosition
            style={styles.right}
          />
        </View>
      );
    default:
      return <SettledPlayer {...row} showTimeRemaining={props.type === Mode.Live} />;
  }
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  left: { width: ws(465) },
  right: { width: ws(285) },
});
