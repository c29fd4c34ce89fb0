import { StyleSheet, Text } from 'react-native';
import { colors, space, text } from '@/ui/kit/theme';

/** Replaces a row's button once that user is a friend. */
export const AddedLabel = () => <Text style={styles.label}>已添加</Text>;

const styles = StyleSheet.create({
  label: { ...text.small, paddingHorizontal: space.l, color: colors.light.quiet },
});
