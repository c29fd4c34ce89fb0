import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { createDateTimeString, getCountDownToNow } from '@/foundation/dates';
import { getCharLength } from '@/foundation/textWidth';
import { TimeCounter } from '../contest/labels/TimeCounter';
import { useClock } from '../hooks/useClock';
import { colors, fonts } from '../theme';

type Props = { time: string | number; style?: StyleProp<TextStyle> };

const SOON_HOURS = 12;

/** A start time: a countdown within `SOON_HOURS` of it, otherwise the day and time. */
export function StartTime({ time, style }: Props) {
  const isSoon = useClock(() => (getCountDownToNow(time)?.asHours() ?? 0) < SOON_HOURS);
  const [day = '', clock = ''] = useClock(() => createDateTimeString(time)).split(' ');
  if (isSoon) {
    const { color } = StyleSheet.flatten(style) ?? {};
    const tint = typeof color === 'string' ? { tintColor: color } : undefined;
    return (
      <View style={styles.below}>
        <TimeCounter
          lite
          comingTime={time}
          numberStyle={style}
          unitStyle={style}
          imageStyle={tint}
        />
      </View>
    );
  }

  const isWord = getCharLength(day.charCodeAt(0)) > 1;
  return (
    <Text style={styles.below}>
      <Text style={[styles.time, isWord && styles.word, style]}>{day} </Text>
      <Text style={[styles.time, style]}>{clock}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  below: { marginTop: 3 },
  time: { ...fonts.number, fontSize: 14, color: colors.greys.silver },
  /** A smaller font keeps "今天" as narrow as a date. */
  word: { fontSize: 12 },
});
