import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, radius, space } from '@/ui/kit/theme';

/** A count badge at the end of a row, red when `isNew`. Renders nothing for zero. */
export function CountPill({ count = 0, isNew }: { count?: number; isNew: boolean }) {
  if (count <= 0) return null;
  return (
    <View style={[styles.pill, isNew && styles.newPill]}>
      <Text style={[styles.count, isNew && styles.newCount]}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
  newPill: { backgroundColor: colors.hues.crimson },
  count: { ...fonts.semibold, fontSize: 12, color: colors.light.text },
  newCount: { color: colors.onAction },
});
