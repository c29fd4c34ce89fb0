import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, TOUCH_TARGET, text, touchSlop } from '@/ui/kit/theme';

type Props = {
  title: string;
  onPress: () => void;
  icon?: ReactNode;
  isFilled?: boolean;
  disabled?: boolean;
};

/** The small blue button of a row, outlined or filled. */
export const PillButton = ({ title, onPress, icon, isFilled, disabled }: Props) => (
  <Touchable
    disabled={disabled}
    hitSlop={touchSlop(TOUCH_TARGET, HEIGHT)}
    style={[styles.pill, isFilled && styles.filled, disabled && styles.disabled]}
    onPress={onPress}
  >
    {icon}
    <Text style={[styles.title, isFilled && styles.filledTitle]}>{title}</Text>
  </Touchable>
);

const HEIGHT = 30;

const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    minWidth: 74,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: colors.action,
    borderRadius: radius.round,
  },
  filled: { backgroundColor: colors.action },
  disabled: { opacity: 0.5 },
  title: { ...text.small, color: colors.action },
  filledTitle: { color: colors.onAction },
});
