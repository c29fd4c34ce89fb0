import { StyleSheet, Text } from 'react-native';
import { colors, space, text } from '@/ui/kit/theme';

/** Takes the place of a row's button once the two are friends. */
export const AddedLabel = () => <Text style={styles.label}>已添加</Text>;

const styles = StyleSheet.create({
  label: { ...text.small, paddingHorizontal: space.l, color: colors.light.quiet },
});
