import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { createDateTimeString, type TimeInput } from '@/foundation/dates';
import { useClock } from '@/ui/kit/hooks/useClock';
import { colors, text } from '@/ui/kit/theme';

type Props = { time: TimeInput; style?: StyleProp<ViewStyle> };

/** The first column of bill, ledger and order rows: the day over the clock time. */
export function TimeColumn({ time, style }: Props) {
  const [day, clock] = useClock(() => createDateTimeString(time)).split(' ');
  return (
    <View style={[styles.column, style]}>
      <Text style={styles.day}>{day}</Text>
      <Text style={styles.clock}>{clock}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { minWidth: 50, opacity: 0.75 },
  day: { ...text.body, color: colors.light.quiet },
  clock: { ...text.small, color: colors.light.quiet },
});
