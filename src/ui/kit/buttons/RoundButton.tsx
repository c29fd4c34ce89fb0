/*
 * Puts a text label into a `Touchable` and hands on the remaining props, such as `onPress`,
 * unchanged.
 */
import { StyleSheet, Text } from 'react-native';
import { colors, radius, space, TOUCH_TARGET, text } from '../theme';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'children'> & { label: string };

/** The only action of a page without content: retry, sign in, close. */
export const RoundButton = ({ label, style, ...button }: Props) => (
  <Touchable {...button} style={[styles.button, style]}>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

/**
 * The width is a minimum, so a longer label widens the button, while the height stays fixed. The
 * caller's `style` is applied after `button` and can override either.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 120,
    height: TOUCH_TARGET,
    paddingHorizontal: space.xl,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.action,
  },
  label: { ...text.heading, color: colors.onAction },
});
