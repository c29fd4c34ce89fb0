import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/ui/kit/buttons/Touchable';
import { colors, radius } from '@/ui/kit/theme';

/**
 * A radio tile. Its border is an overlay, so the thicker selected border doesn't move the content.
 */
export function Tile({ isSelected, children, ...props }: TouchableProps & { isSelected: boolean }) {
  return (
    <Touchable role="radio" aria-checked={isSelected} {...props} style={[styles.tile, props.style]}>
      {children}
      <View pointerEvents="none" style={[styles.frame, isSelected && styles.selected]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  frame: {
    ...StyleSheet.absoluteFill,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: colors.light.line,
  },
  selected: { borderWidth: 2, borderColor: colors.good },
});
