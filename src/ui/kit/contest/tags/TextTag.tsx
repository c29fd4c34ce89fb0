import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../../theme';
import { onPhone, ws } from '../../units';

type Props = {
  text?: string;
  /** Without it the tag has no dot. */
  dotColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** One of the pills on a contest card. */
export function TextTag({ text, dotColor, style, textStyle }: Props) {
  return (
    <View style={[styles.pill, style]}>
      {dotColor ? <View style={[styles.dot, { backgroundColor: dotColor }]} /> : null}
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </View>
  );
}

/** The shape that all tags of a card share. */
export const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 20,
  borderRadius: 10,
  marginRight: 5,
  backgroundColor: colors.grounds.tag,
} satisfies ViewStyle;

const styles = StyleSheet.create({
  pill: { ...pill, minWidth: ws(100), maxWidth: ws(260), paddingRight: 5 },
  dot: {
    width: 5,
    height: 5,
    borderRadius: 2.5,
    marginLeft: ws(14),
    marginRight: ws(7),
  },
  text: { flexShrink: 1, fontSize: onPhone(11, 13), color: colors.greys.tag },
});
