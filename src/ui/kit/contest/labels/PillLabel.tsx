import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';

type Props = {
  text: string;
  style?: StyleProp<ViewStyle>;
  infoContainerStyle?: StyleProp<ViewStyle>;
  infoTextStyle?: StyleProp<TextStyle>;
};

/** An orange pill with two speed lines at its left. */
export function PillLabel({ text, style, infoContainerStyle, infoTextStyle }: Props) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.bar} />
      <View style={[styles.bar, styles.second]} />
      <View style={[styles.pill, infoContainerStyle]}>
        <Text numberOfLines={1} style={[styles.text, infoTextStyle]}>
          {text}
        </Text>
      </View>
    </View>
  );
}

const height = ws(onPhone(42, 36));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: ws(6), height, borderRadius: ws(3), backgroundColor: colors.hues.orange },
  second: { marginHorizontal: ws(6) },
  pill: {
    height,
    paddingHorizontal: ws(12),
    borderTopLeftRadius: 2,
    borderBottomLeftRadius: 2,
    borderTopRightRadius: 50,
    borderBottomRightRadius: 50,
    backgroundColor: colors.hues.orange,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...fonts.medium, fontSize: 12, color: colors.dark.text },
});
