/*
 * Shows how many are selected in one line of text, with the number nested so that it alone is
 * emphasised.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, fonts, text } from '@/ui/kit/theme';

export const SelectedCount = ({ count }: { count: number }) => (
  <Text style={styles.label}>
    已选择<Text style={styles.count}>{count}</Text>位
  </Text>
);

const styles = StyleSheet.create({
  label: { ...text.body, color: colors.light.text },
  count: { ...fonts.semibold, color: colors.action },
});
