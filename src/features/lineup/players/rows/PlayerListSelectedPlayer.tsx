/*
 * Renders one fixed pre-game row on a coloured band, built from the shared row parts. The view
 * values and the match-ups are computed once here and passed down, so the photo, the game details
 * and the salary end all work from the same data. The row's props are also spread into the middle
 * and right parts, which take their callbacks from there.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/kit/theme';
import { ProfileImage } from '../labels/ProfileImage';
import type { RowProps } from '../types';
import { getMatchUps } from './matchUps';
import { PlayerBeforeGame } from './PlayerBeforeGame';
import { RowEnd } from './RowEnd';
import { RowStart } from './RowStart';
import { rowStyles } from './rowLayout';
import { getRowView, showProfile } from './rowView';

/** The slot's current player, shown above the candidates who could replace them. */
export const PlayerListSelectedPlayer = memo(function PlayerListSelectedPlayer(props: RowProps) {
  const { player } = props;
  // `view` supplies the photo and name for both ends of the row.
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
      <RowEnd {...props} playerName={view.displayName} textStyle={styles.white} />
    </View>
  );
});

/**
 * A radius of 30 on a 60 by 60 box gives a circle, and `overflow` clips the photo to it.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: colors.hues.azure, borderBottomColor: '#8399b4' },
  disc: { width: 60, height: 60, borderRadius: 30, backgroundColor: 'white', overflow: 'hidden' },
  photo: { width: 60, height: 60, borderRadius: 30 },
  white: { color: 'white' },
});
