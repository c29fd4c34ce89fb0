import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { shortenNumber } from '@/foundation/contestRules';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { onPhone } from '../../units';
import { darkThemeTextColor, iconSide, labels, scaled } from './labels';

type Props = {
  curParticipant?: number;
  /** Absent for a contest without a limit. */
  maxParticipant?: number;
  /** Shows a caption instead of the picture. */
  hideImage?: boolean;
  /** The colour of the caption and the count, and of the icon when the contest is full. */
  disabledColor?: string;
  /** The icon's colour, whether the contest is full or not. */
  constantImageColor?: string;
  useDarkTheme?: boolean;
  scale?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The number of participants and the contest's capacity. */
export function ParticipantsLabel({ curParticipant = 0, maxParticipant, ...props }: Props) {
  const { disabledColor, useDarkTheme, scale } = props;
  const isFull = curParticipant === maxParticipant;
  const places = shortenNumber(maxParticipant);
  const hasPlaces = !!places;
  const tintColor =
    props.constantImageColor ?? (isFull ? (disabledColor ?? colors.prize) : colors.hues.coin);
  const side = scale ? iconSide(scale) : onPhone(12, 14);
  const given = disabledColor ? { color: disabledColor } : null;
  return (
    <View style={[labels.row, props.style]}>
      {props.hideImage ? (
        <Text style={[styles.caption, scaled(scale), given]}>参赛人数</Text>
      ) : (
        <Image
          source={icons.participant}
          style={[styles.picture, { width: side, height: side, tintColor }]}
        />
      )}
      <Text
        numberOfLines={1}
        style={[
          labels.text,
          given,
          useDarkTheme && styles.onDark,
          scaled(scale),
          hasPlaces && labels.figures,
          props.textStyle,
        ]}
      >
        {curParticipant}
        {hasPlaces ? `/${places}` : '人参赛'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { marginRight: 4, resizeMode: 'contain' },
  caption: { ...fonts.regular, fontSize: 11, marginBottom: 6, color: colors.greys.silver },
  onDark: { ...fonts.semibold, color: darkThemeTextColor },
});
