/*
 * Draws a round check mark.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius } from '@/ui/kit/theme';

/**
 * The tick is drawn in both states and only the disc's colour changes. Hidden from screen readers,
 * so the control around it must announce the state itself.
 */
export const CheckMark = ({ isChecked, size }: { isChecked: boolean; size: number }) => (
  <View
    aria-hidden
    style={[styles.disc, isChecked && styles.checked, { width: size, height: size }]}
  >
    <Icon name="check" size={size * 0.6} color={colors.onAction} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.unchecked,
  },
  checked: { backgroundColor: colors.action },
});
