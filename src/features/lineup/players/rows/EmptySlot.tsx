/*
 * Draws a lineup slot that still needs a player: the position, a silhouette and a prompt to pick
 * someone. The whole row is one touch target that calls onPressRow. LineupPlayer renders it when
 * the record has no playerUniqueId.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { isESports } from '@/foundation/contestRules';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts } from '@/ui/kit/theme';
import { getSilhouette } from '../labels/PlayerPhoto';
import { Position } from '../labels/Position';
import type { RowProps } from '../types';
import { rowStyles } from './rowLayout';

type Props = Pick<RowProps, 'player' | 'sportsId' | 'type' | 'onPressRow' | 'style'>;

/** A lineup slot that has no player yet. */
export function EmptySlot({ player, type, onPressRow, style, ...props }: Props) {
  // The row's own sportsId wins over the record's. The position, the silhouette and its size all
  // use this one value, so they agree on the sport.
  const sportsId = props.sportsId ?? player.sportsId;
  // The empty default keeps "undefined" out of the position and leaves the prompt as its verb
  // alone.
  const { sportsPosition, positionDescZhCn = '' } = player;
  return (
    <Touchable style={[rowStyles.row, style]} onPress={onPressRow}>
      <Position
        sportsPosition={sportsPosition}
        positionDescZhCn={positionDescZhCn}
        sportsId={sportsId}
        type={type}
      />
      <Image
        source={getSilhouette({ sportsId, sportsPosition })}
        resizeMode="contain"
        style={isESports(sportsId) ? styles.mark : styles.figure}
      />
      <Text numberOfLines={1} style={styles.label}>
        <Icon name="plus" size={14} /> 挑选{positionDescZhCn}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  figure: { alignSelf: 'flex-start', width: 62, height: 57, marginTop: 14 },
  mark: { width: 42, height: 42, marginHorizontal: 10 },
  label: { ...fonts.regular, flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.action },
});
