import { StyleSheet } from 'react-native';
import type { ButtonProps } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { colors } from '@/ui/kit/theme';

/** The footer button that leads to the user's saved lineups. */
export const ReuseButton = (props: Pick<ButtonProps, 'disabled' | 'onPress'>) => (
  <OutlinedButton {...props} disabledStyle={styles.noReuse} disabledTextStyle={styles.noReuseText}>
    已有阵容
  </OutlinedButton>
);

const styles = StyleSheet.create({
  noReuse: { borderWidth: 1, borderColor: colors.unchecked, backgroundColor: colors.light.card },
  noReuseText: { color: colors.disabled },
});
