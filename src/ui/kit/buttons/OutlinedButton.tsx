/*
 * Recolours `Button` through its enabled styles. `Button` skips those when disabled, so a disabled
 * outlined button looks like any other disabled one.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../theme';
import { Button, type ButtonProps } from './Button';

/** The secondary button of a footer or dialog. */
export const OutlinedButton = (props: Omit<ButtonProps, 'style' | 'textStyle'>) => (
  <Button {...props} style={styles.button} textStyle={styles.label} />
);

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderColor: colors.action, backgroundColor: colors.light.card },
  label: { color: colors.action },
});
