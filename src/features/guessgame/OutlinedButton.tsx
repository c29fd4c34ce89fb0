import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/ui/kit/buttons/Button';
import { colors } from '@/ui/kit/theme';

/** A secondary button for footers. */
export function OutlinedButton(props: Pick<ButtonProps, 'children' | 'onPress' | 'disabled'>) {
  return <Button {...props} style={styles.button} textStyle={styles.label} />;
}

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderColor: colors.action, backgroundColor: colors.light.card },
  label: { color: colors.action },
});
