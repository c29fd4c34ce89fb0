import { StyleSheet, Text, View } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { SALARY_COLOR, SHORT_COLOR } from './salaryColors';

/** Replaces the remaining salary in contests without a salary cap. */
export const renderNoCap = () => (
  <View style={styles.noCap}>
    <Icon name="star" size={8} color={colors.hues.coin} />
    <Text style={styles.noCapText}>无工资限制</Text>
    <Icon name="star" size={8} color={colors.hues.coin} />
  </View>
);

type Props = {
  /** The remaining salary; undefined when there is no cap. */
  left?: number;
  caption: string;
  disabled?: boolean;
  /** The clear button renders only when this is set. */
  onClear?: () => void;
};

/** The fixed header above a lineup: remaining salary and the clear button. */
export function SalaryHeader({ left, caption, disabled, onClear }: Props) {
  const isShort = left !== undefined && left < 0;
  return (
    <View style={[styles.bar, isShort && styles.shortBar]}>
      {left === undefined ? (
        renderNoCap()
      ) : (
        <View>
          <Text style={[styles.left, isShort && styles.short]}>$ {numToThousandth(left)}</Text>
          <Text style={[styles.caption, isShort && styles.shortCaption]}>{caption}</Text>
        </View>
      )}
      {onClear ? (
        <Touchable style={styles.clear} disabled={disabled} onPress={onClear}>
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
  // The yellow over-budget text is illegible on white, so the bar turns dark.
  shortBar: { backgroundColor: colors.dark.card },
  left: { ...fonts.numberBold, fontSize: 16, lineHeight: 20, color: SALARY_COLOR },
  caption: { ...fonts.regular, fontSize: 10, lineHeight: 14, color: SALARY_COLOR, opacity: 0.6 },
  short: { color: SHORT_COLOR },
  shortCaption: { color: SHORT_COLOR, opacity: 0.8 },
  clear: { height: TOUCH_TARGET, paddingHorizontal: space.l, justifyContent: 'center' },
  clearText: { ...fonts.regular, fontSize: 12, color: colors.action },
  clearOnDark: { color: colors.dark.text },
  noCap: { flexDirection: 'row', alignItems: 'center' },
  noCapText: {
    ...fonts.regular,
    marginHorizontal: 6,
    fontSize: 13,
    letterSpacing: 2,
    color: colors.light.text,
  },
});
