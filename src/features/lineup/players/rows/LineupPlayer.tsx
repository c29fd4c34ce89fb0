/*
 * Puts together a pre-game row from its start, middle and end, or hands over to EmptySlot when
 * there is no player. View data and match-ups are computed once here and passed down, so the parts
 * agree.
 */
import { View } from 'react-native';
import { SelectIcon } from '../codes';
import type { RowProps } from '../types';
import { EmptySlot } from './EmptySlot';
import { getMatchUps } from './matchUps';
import { memoIgnoringCallbacks } from './memoIgnoringCallbacks';
import { PlayerBeforeGame } from './PlayerBeforeGame';
import { RowEnd } from './RowEnd';
import { RowStart } from './RowStart';
import { rowStyles } from './rowLayout';
import { getRowView, showProfile } from './rowView';

/** The row of a player whose game hasn't started, or an empty slot. */
export const LineupPlayer = memoIgnoringCallbacks(function LineupPlayer(props: RowProps) {
  const { player } = props;
  if (!player.playerUniqueId) return <EmptySlot {...props} />;
  // Only an explicit false locks a player, and only Exchange turns into the lock. The profile gets
  // the untouched props, so it still sees Exchange.
  const isLocked = player.draftEnabled === false && props.icon === SelectIcon.Exchange;
  const icon = isLocked ? SelectIcon.Locked : props.icon;
  const view = getRowView(props);
  const matchUps = getMatchUps(player, props.gamesMap);
  return (
    <View style={[rowStyles.row, props.style]}>
      <RowStart
        player={player}
        view={view}
        openProfile={() => showProfile(props, matchUps.opponentTeamUniqueId, true)}
      />
      <PlayerBeforeGame {...props} icon={icon} view={view} matchUps={matchUps} ground="light" />
      <RowEnd {...props} icon={icon} playerName={view.displayName} />
    </View>
  );
});
