import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, space, TOUCH_TARGET, touchSlop } from '@/ui/kit/theme';

const HEIGHT = 40;

/** The row of `FilterButton`s over a list. */
export const FilterBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

type ButtonProps = {
  label: string;
  onPress: () => void;
  /** Lets this button shrink, rather than the others, on a narrow phone. */
  canShrink?: boolean;
  children: ReactNode;
};

/** Shows a filter's current choice and opens its `FilterPanel`. */
export const FilterButton = ({ label, onPress, canShrink, children }: ButtonProps) => (
  <Touchable
    aria-label={label}
    hitSlop={touchSlop(TOUCH_TARGET, HEIGHT)}
    style={[styles.button, canShrink && styles.shrinking]}
    onPress={onPress}
  >
    {children}
    <Icon name="angle-down" size={16} color={colors.dark.quiet} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: HEIGHT,
    paddingHorizontal: space.s,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.s,
  },
  shrinking: { flexShrink: 1 },
});
