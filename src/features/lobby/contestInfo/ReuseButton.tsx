import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/ui/kit/buttons/Button';
import { colors } from '@/ui/kit/theme';

/** The footer button that leads to the user's saved lineups. */
export const ReuseButton = (props: Pick<ButtonProps, 'disabled' | 'onPress'>) => (
  <Button
    {...props}
    style={styles.reuse}
    textStyle={styles.reuseText}
    disabledStyle={styles.noReuse}
    disabledTextStyle={styles.noReuseText}
  >
    已有阵容
  </Button>
);

const styles = StyleSheet.create({
  reuse: { borderWidth: 1, borderColor: colors.action, backgroundColor: colors.light.card },
  reuseText: { color: colors.action },
  noReuse: { borderWidth: 1, borderColor: colors.unchecked, backgroundColor: colors.light.card },
  noReuseText: { color: colors.disabled },
});
