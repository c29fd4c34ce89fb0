import { StyleSheet, Text } from 'react-native';
import { getCountDownToNow } from '@/foundation/dates';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import { useClock } from '@/ui/kit/hooks/useClock';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

const COUNTDOWN_HOURS = 12;

/** Whether the start is less than twelve hours away, or has passed. */
export const useIsCountingDown = (startTime?: string): boolean =>
  useClock(() => (getCountDownToNow(startTime)?.asHours() ?? 0) < COUNTDOWN_HOURS);

/** Shows a countdown in the last twelve hours before the start, otherwise the date and time. */
export function StartTimeLabel({ startTime }: { startTime?: string }) {
  return useIsCountingDown(startTime) ? (
    <TimeCounter
      lite
      comingTime={startTime}
      numberStyle={styles.digits}
      unitStyle={styles.digits}
    />
  ) : (
    <Text numberOfLines={1} style={styles.date}>
      <DateTime time={startTime} />
    </Text>
  );
}

const styles = StyleSheet.create({
  digits: { fontSize: onPhone(12, 14), color: colors.light.text },
  date: { ...fonts.medium, fontSize: onPhone(10, 11), color: colors.light.text },
});
