import { StyleSheet, Text } from 'react-native';
import { Touchable, type TouchableProps } from '@/ui/kit/buttons/Touchable';
import { radius, TOUCH_TARGET } from '@/ui/kit/theme';
import { lottoText } from '../look';

export const PillButton = ({ label, style, ...button }: TouchableProps & { label: string }) => (
  <Touchable {...button} style={[styles.pill, button.disabled && styles.disabled, style]}>
    <Text style={lottoText.bold}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    minHeight: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
  },
  disabled: { opacity: 0.6 },
});
