import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

type Props = { children?: string; style?: StyleProp<TextStyle> };

/** A choice in a filter's button or panel. */
export const FilterText = ({ children, style }: Props) => (
  <Text numberOfLines={1} style={[styles.text, style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...fonts.semibold, flexShrink: 1, fontSize: onPhone(12, 14), color: colors.dark.text },
});
