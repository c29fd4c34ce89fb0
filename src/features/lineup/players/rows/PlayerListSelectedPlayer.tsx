import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/kit/theme';
import { PlayerIcon } from '../labels/PlayerIcon';
import { PlayerSalary } from '../labels/PlayerSalary';
import { ProfileImage } from '../labels/ProfileImage';
import type { RowProps } from '../types';
import { getMatchUps } from './matchUps';
import { PlayerBeforeGame } from './PlayerBeforeGame';
import { RowStart } from './RowStart';
import { rowStyles } from './rowLayout';
import { getRowView, showProfile } from './rowView';

/** The slot's current player, shown above the candidates who could replace them. */
export const PlayerListSelectedPlayer = memo(function PlayerListSelectedPlayer(props: RowProps) {
  const { player, icon } = props;
  const view = getRowView(props);
  const matchUps = getMatchUps(player, props.gamesMap);
  return (
    <View style={[rowStyles.row, styles.band, props.style]}>
      <RowStart
        player={player}
        view={view}
        openProfile={() => showProfile(props, matchUps.opponentTeamUniqueId, true)}
      >
        <ProfileImage
          hasDarkBackground
          player={player}
          photoUrl={view.photoUrl}
          containerStyle={styles.disc}
          imgStyle={styles.photo}
        />
      </RowStart>
      <PlayerBeforeGame {...props} hideStartTime view={view} matchUps={matchUps} ground="blue" />
      {props.hideSalary ? null : (
        <PlayerSalary
          type={props.type}
          salary={player.salary}
          maxPrice={props.maxPrice}
          icon={icon}
          salaryTextStyle={styles.white}
        />
      )}
      <PlayerIcon
        icon={icon}
        playerUniqueId={player.playerUniqueId}
        playerName={view.displayName}
        lineupIndex={props.lineupIndex}
        onSelectPlayer={props.onSelectPlayer}
        onPressRow={props.onPressRow}
        selectedTextStyle={styles.white}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  band: { backgroundColor: colors.hues.azure, borderBottomColor: '#8399b4' },
  disc: { width: 60, height: 60, borderRadius: 30, backgroundColor: 'white', overflow: 'hidden' },
  photo: { width: 60, height: 60, borderRadius: 30 },
  white: { color: 'white' },
});
