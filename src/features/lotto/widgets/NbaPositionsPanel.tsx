import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { ws } from '@/ui/kit/units';

const POSITIONS = ['pg', 'sg', 'sf', 'pf', 'c', 'u'] as const;

type Props = { style?: StyleProp<ViewStyle>; playerStyle?: StyleProp<ImageStyle> };

/** Placeholder for a best lineup that isn't published yet. */
export const NbaPositionsPanel = ({ style, playerStyle }: Props) => (
  <View role="img" aria-label="阵容待公布" style={[styles.panel, style]}>
    {POSITIONS.map(position => (
      <Image
        key={position}
        source={icons.lobby.lotto[`player-${position}`]}
        style={[styles.player, playerStyle]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  player: { width: ws(122), height: ws(122), marginHorizontal: ws(22), marginVertical: ws(16) },
});

/** The `playerStyle` for a panel as wide as the screen: three pictures to a row. */
export const largePosition: ImageStyle = {
  width: ws(148),
  height: ws(148),
  marginHorizontal: ws(32),
  marginVertical: ws(22),
};
