import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LineupPositionDto } from '@/foundation/records';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { radius } from '@/ui/kit/theme';
import { lightColors } from '../look';

type Props = { slot: LineupPositionDto; diameter: number; style?: StyleProp<ViewStyle> };

export const PlayerPhoto = ({ slot, diameter, style }: Props) => (
  <View style={[styles.disc, style]}>
    <RoundPicture url={slot.playerGame?.data?.player?.photoUrl} diameter={diameter} />
  </View>
);

const styles = StyleSheet.create({
  disc: { borderRadius: radius.round, backgroundColor: lightColors.row },
});
