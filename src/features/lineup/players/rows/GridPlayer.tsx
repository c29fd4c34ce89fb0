/*
 * Draws a player as a cell with an optional position, a photo and a name. What to show comes from
 * getRowView, and the cell itself handles no presses.
 */
import { StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { colors, fonts } from '@/ui/kit/theme';
import { Position } from '../labels/Position';
import { ProfileImage } from '../labels/ProfileImage';
import type { RowProps } from '../types';
import { memoIgnoringCallbacks } from './memoIgnoringCallbacks';
import { getRowView } from './rowView';

/** A player in a grid of three columns. */
export const GridPlayer = memoIgnoringCallbacks(function GridPlayer(props: RowProps) {
  // With the position shown, the Grid type makes Position drop its left margin and add space
  // below, so that it sits centred over the photo.
  const { player } = props;
  const { showPosition, photoUrl, displayName } = getRowView(props);
  return (
    <View style={[styles.cell, props.style]}>
      {showPosition ? (
        <Position
          hasSelectedPlayer
          sportsPosition={player.sportsPosition}
          positionDescZhCn={player.positionDescZhCn}
          sportsId={player.sportsId}
          type={props.type}
        />
      ) : null}
      <View style={styles.photoBox}>
        <ProfileImage player={player} photoUrl={photoUrl} imgStyle={styles.photo} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {displayName}
      </Text>
    </View>
  );
});

/**
 * Three cells fill the width, which is read once when the module loads. The photo's 66 points fit
 * within the 72 of its box, which centres it vertically.
 */
const styles = StyleSheet.create({
  cell: { width: width / 3, height: 150, marginTop: 15, alignItems: 'center' },
  photoBox: { height: 72, justifyContent: 'center' },
  photo: { width: 55, height: 66 },
  name: {
    ...fonts.regular,
    maxWidth: '100%',
    fontSize: 12,
    lineHeight: 17,
    color: colors.light.text,
  },
});
