import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../theme';

type Props = { checked?: boolean; style?: StyleProp<ViewStyle> };

/** The circle of a radio button, with its dot while checked. */
export function RadioCheckedButton({ checked, style }: Props) {
  return <View style={[styles.circle, style]}>{checked ? <View style={styles.dot} /> : null}</View>;
}

const styles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lines.radio,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10.5, height: 10.5, borderRadius: 5.25, backgroundColor: colors.hues.radio },
});
