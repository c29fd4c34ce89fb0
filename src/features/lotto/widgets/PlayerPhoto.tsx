import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LineupPositionDto } from '@/foundation/records';
import { radius } from '@/ui/kit/theme';
import { lightColors } from '../look';

type Props = { slot: LineupPositionDto; diameter: number; style?: StyleProp<ViewStyle> };

/** A round photo of the slot's player, or a silhouette if the player has none. */
export function PlayerPhoto({ slot, diameter, style }: Props) {
  const uri = slot.playerGame?.data?.player?.photoUrl;
  return (
    <View style={[styles.disc, style]}>
      <Image
        source={uri ? { uri } : require('@/assets/default_user.png')}
        style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: radius.round, backgroundColor: lightColors.row },
});
