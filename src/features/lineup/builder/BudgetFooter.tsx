import { StyleSheet, Text, View } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { colors, fonts, space } from '@/ui/kit/theme';
import type { SlotBudget } from './candidates';
import { SALARY_COLOR, SHORT_COLOR } from './salaryColors';

/** The player selector's fixed footer: the budget for the slot that is being filled. */
export function BudgetFooter({ available, average, suggestedMaximum }: SlotBudget) {
  const paddingBottom = useBottomInset();
  const isShort = available < 0;
  return (
    <View style={[styles.bar, { paddingBottom }]}>
      <View style={styles.line}>
        <Text style={styles.label}>
          可用{'\u00a0'}
          <Text style={[styles.amount, isShort && styles.short]}>
            ${numToThousandth(available)}
          </Text>
        </Text>
        <View style={styles.hints}>
          <Text style={[styles.hint, isShort && styles.short]}>
            人均 ${numToThousandth(average)}
          </Text>
          {suggestedMaximum === 0 ? (
            <Text style={[styles.hint, styles.short]}>预算不足</Text>
          ) : (
            <Text style={styles.hint}>建议最高 ${numToThousandth(suggestedMaximum)}</Text>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.dark.card },
  line: {
    flexDirection: 'row',
    height: 45,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
  },
  label: { ...fonts.regular, fontSize: 12, color: colors.dark.quiet },
  amount: { ...fonts.numberBold, fontSize: 16, color: SALARY_COLOR },
  hints: { flexDirection: 'row', gap: space.m },
  hint: { ...fonts.regular, fontSize: 10, color: colors.dark.text },
  short: { color: SHORT_COLOR },
});
