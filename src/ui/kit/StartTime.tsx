/*
 * Splits the formatted date at its spaces and renders the first two parts as nested texts, so that
 * each can have its own size; a missing time becomes an empty string.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { createDateTimeString } from '@/foundation/dates';
import { getCharLength } from '@/foundation/textWidth';
import { fonts } from './theme';

type Props = { time: string | number; style?: StyleProp<TextStyle> };

/** When a choice begins: the day, smaller when it is a word, and the time. */
export function StartTime({ time, style }: Props) {
  const [day = '', clock = ''] = createDateTimeString(time).split(' ');
  // A first character that measures more than 1 marks a word, set at 12 instead of 14; a
  // `fontSize` in `style` overrides both.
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
  time: { ...fonts.number, fontSize: 14, color: '#d4d5dd' },
  word: { fontSize: 12 },
});
