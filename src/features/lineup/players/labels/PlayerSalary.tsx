import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { onPhone } from '@/ui/kit/contest/units';
import { colors, fonts } from '@/ui/kit/theme';
import { PlayerListDisplayMode, SelectIcon } from '../codes';

type Props = {
  type: PlayerListDisplayMode;
  salary?: number;
  /** A player who costs more spoils the rest of the lineup. */
  maxPrice?: number;
  icon?: SelectIcon;
  salaryTextStyle?: StyleProp<TextStyle>;
};

const besideIcon: Partial<Record<SelectIcon, number>> = {
  [SelectIcon.Add]: 55,
  [SelectIcon.Locked]: 50,
  [SelectIcon.Exchange]: 50,
  [SelectIcon.Selected]: 50,
};

/** How far the salary stands from the right edge of its row. */
export const getSalaryRight = (icon = SelectIcon.None) => (besideIcon[icon] ?? 5) + onPhone(0, 14);

export function PlayerSalary({ type, salary, maxPrice, icon, salaryTextStyle }: Props) {
  const isTooDear =
    icon !== SelectIcon.Selected &&
    type !== PlayerListDisplayMode.Lineup &&
    typeof maxPrice === 'number' &&
    maxPrice < (salary ?? 0);
  return (
    <Text
      style={[
        styles.salary,
        { right: getSalaryRight(icon) },
        isTooDear && styles.tooDear,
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
  tooDear: { color: colors.prize },
});
