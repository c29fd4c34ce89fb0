import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fonts } from '../../theme';

type Props = { text: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** A tag with slanted sides and upright text. The caller sets its background colour. */
export const SlantedTag = ({ text, style, textStyle }: Props) => (
  <View style={[styles.tag, text.length > 2 && styles.wide, style]}>
    <Text numberOfLines={1} style={[styles.text, textStyle]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    minWidth: 40,
    height: 20,
    paddingHorizontal: 4,
    marginLeft: 5,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ skewX: '-15deg' }],
  },
  wide: { minWidth: 52 },
  text: {
    ...fonts.semibold,
    fontSize: 12,
    letterSpacing: 1,
    transform: [{ skewX: '15deg' }],
  },
});
