/*
 * Draws the text of a position, centred and cut to one line, on a badge in the action colour. The
 * two badges differ in shape and font and share the rest of their style. The caller's styles come
 * last in each style array, so they override the size, colour or font set here.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = { position?: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** The code of a position on a disc. */
export const CirclePosition = ({ position, style, textStyle }: Props) => (
  <View style={[styles.badge, styles.disc, style]}>
    <Text numberOfLines={1} style={[styles.code, textStyle]}>
      {position}
    </Text>
  </View>
);

/** The name of a position on a pill. */
export const EllipsePosition = ({ position, style, textStyle }: Props) => (
  <View style={[styles.badge, styles.pill, style]}>
    <Text numberOfLines={1} style={[styles.label, textStyle]}>
      {position}
    </Text>
  </View>
);

/**
 * The disc's radius is given as half its side, which makes it round. The pill has no height of its
 * own: it grows with its text unless the caller's style sets one.
 */
const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.action },
  disc: { width: ws(60), height: ws(60), borderRadius: ws(30) },
  pill: { width: ws(88), borderRadius: ws(44) },
  code: { ...fonts.numberBold, fontSize: 14, color: 'white' },
  label: { ...fonts.medium, fontSize: 11, color: 'white' },
});
