/*
 * Draws the salary at a fixed spot on the right of a row and tells other content how much room
 * that takes. The offset depends on the row's icon, and getSalaryRight is exported so that the
 * name column in PlayerBeforeGame can keep clear of the same spot.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { PlayerListDisplayMode, SelectIcon } from '../codes';

type Props = {
  type: PlayerListDisplayMode;
  salary?: number;
  /** A higher salary is highlighted, because it leaves too little for the other slots. */
  maxPrice?: number;
  icon?: SelectIcon;
  salaryTextStyle?: StyleProp<TextStyle>;
};

/**
 * Icons missing here fall back to 5, so an absent icon gives 5 and Add gives 55, each plus
 * onPhone(0, 14).
 */
const besideIcon: Partial<Record<SelectIcon, number>> = {
  [SelectIcon.Add]: 55,
  [SelectIcon.Locked]: 50,
  [SelectIcon.Exchange]: 50,
  [SelectIcon.Selected]: 50,
};

/** The salary's distance from the row's right edge. */
export const getSalaryRight = (icon = SelectIcon.None) => (besideIcon[icon] ?? 5) + onPhone(0, 14);

export function PlayerSalary({ type, salary, maxPrice, icon, salaryTextStyle }: Props) {
  // The typeof test lets a maximum of 0 count as a limit: a salary of 8500 is then highlighted.
  // Without a maximum nothing is.
  const isOverBudget =
    icon !== SelectIcon.Selected &&
    type !== PlayerListDisplayMode.Lineup &&
    typeof maxPrice === 'number' &&
    maxPrice < (salary ?? 0);
  return (
    <Text
      style={[
        styles.salary,
        { right: getSalaryRight(icon) },
        isOverBudget && styles.overBudget,
        salaryTextStyle,
      ]}
    >
      ${numToThousandth(salary)}
    </Text>
  );
}

const styles = StyleSheet.create({
  salary: {
    ...fonts.numberBold,
    position: 'absolute',
    top: 29,
    fontSize: 14,
    lineHeight: 20,
    color: colors.hues.crimson,
  },
  overBudget: { color: colors.prize },
});
