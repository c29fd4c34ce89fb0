/*
 * Lets the creator set the minimum number of participants with a slider and shows the number
 * beside it. The value is controlled: a drag reports a whole number through `onChange`, and the
 * number shown changes when the parent passes it back as `count`.
 */
import Slider from '@react-native-community/slider';
import { StyleSheet, Text, View } from 'react-native';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

type Props = { count: number; min: number; max: number; onChange: (count: number) => void };

/**
 * With `min` 3 and `max` 3 the slider gets the range 2 to 3, so a `count` of 3 puts the thumb at
 * the right end. The aria values still give the real limits.
 */
export function ParticipantSection({ count, min, max, onChange }: Props) {
  // A slider can't place its thumb in a range of one value.
  const isFixed = max <= min;
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Text role="heading" style={styles.title}>
          最低人数
        </Text>
        <Text style={styles.hint}>满足人数即可开赛</Text>
      </View>
      <View style={styles.line}>
        <Slider
          aria-label="最低人数"
          aria-valuemin={min}
          aria-valuemax={max}
          aria-valuenow={count}
          step={1}
          minimumValue={isFixed ? max - 1 : min}
          maximumValue={max}
          value={count}
          disabled={isFixed}
          minimumTrackTintColor={isFixed ? colors.unchecked : colors.action}
          maximumTrackTintColor={colors.light.line}
          thumbTintColor={isFixed ? colors.unchecked : colors.action}
          style={styles.slider}
          onValueChange={value => onChange(Math.round(value))}
        />
        <Text style={styles.count}>{count}</Text>
      </View>
    </View>
  );
}

/**
 * The minimum width of `count` keeps the slider from changing length when the number goes from one
 * digit to two.
 */
const styles = StyleSheet.create({
  section: {
    gap: space.xs,
    padding: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { ...text.heading, color: colors.light.text },
  hint: { ...text.small, color: colors.light.quiet },
  slider: { flex: 1, height: TOUCH_TARGET },
  count: { ...text.numberLarge, minWidth: 36, textAlign: 'right', color: colors.action },
});
