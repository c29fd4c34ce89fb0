import { StyleSheet, Text, View } from 'react-native';
import { renderNoCap } from '@/features/lineup/builder/SalaryHeader';
import { SALARY_COLOR, SHORT_COLOR } from '@/features/lineup/builder/salaryColors';
import { numToThousandth } from '@/foundation/helpers';
import { Touchable } from '@/ui/kit/Touchable';
import { colors, fonts, space, TOUCH_TARGET } from '@/ui/kit/theme';

type Props = {
  /** Absent where players cost nothing. */
  salaryLeft?: number;
  /** Absent when nothing can be cleared. */
  onClear?: () => void;
};

/** What is left to spend, always in sight. */
export function EditorHeader({ salaryLeft, onClear }: Props) {
  const isShort = salaryLeft !== undefined && salaryLeft < 0;
  return (
    <View style={[styles.bar, isShort && styles.shortBar]}>
      {salaryLeft === undefined ? (
        renderNoCap()
      ) : (
        <View>
          <Text style={[styles.left, isShort && styles.short]}>
            $ {numToThousandth(salaryLeft)}
          </Text>
          <Text style={[styles.caption, isShort && styles.short]}>可用工资</Text>
        </View>
      )}
      {onClear ? (
        <Touchable style={styles.clear} onPress={onClear}>
          <Text style={[styles.clearText, isShort && styles.clearOnDark]}>清除全部</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 45,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: space.l,
    borderBottomWidth: 1,
    borderBottomColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  // Yellow can't be read on white.
  shortBar: { backgroundColor: colors.dark.card },
  left: { ...fonts.numberBold, fontSize: 16, lineHeight: 20, color: SALARY_COLOR },
  caption: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: colors.light.quiet },
  short: { color: SHORT_COLOR },
  clear: { height: TOUCH_TARGET, paddingHorizontal: space.l, justifyContent: 'center' },
  clearText: { ...fonts.regular, fontSize: 12, color: colors.action },
  clearOnDark: { color: colors.dark.text },
});
