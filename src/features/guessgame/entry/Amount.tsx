import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, space, text } from '@/ui/kit/theme';

type Props = { label: string; value: number | string; icon: ReactNode; ground: 'dark' | 'light' };

/** The cost or the estimated reward in an entry panel. */
export function Amount({ label, value, icon, ground }: Props) {
  const palette = colors[ground];
  return (
    <View style={styles.row}>
      <Text style={[text.small, { color: palette.quiet }]}>{label}</Text>
      <Text style={[styles.value, { color: palette.text }]}>{value}</Text>
      {icon}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  value: { ...fonts.numberBold, fontSize: 20 },
});
