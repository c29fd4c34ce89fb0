import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { fonts, TOUCH_TARGET } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { lottoColors, lottoText } from '../look';

type Props = {
  salary?: number;
  fantasyPoints?: number;
  rightBtnText?: string;
  rightBtnOnPressHandler?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A lineup's total salary and score. A missing total is shown as "?", but 0 as "0". */
export const SalaryFantasyBar = ({ salary, fantasyPoints, rightBtnText, ...props }: Props) => (
  <View style={[styles.bar, props.style]}>
    <Text style={styles.label}>
      {'工资:\u00a0'}
      <Text style={styles.figure}>
        {salary === undefined ? '?' : `$${numToThousandth(salary)}`}
      </Text>
    </Text>
    <Text style={styles.label}>
      {'范特西评分:\u00a0'}
      <Text style={[styles.figure, styles.score]}>{fantasyPoints ?? '?'}</Text>
    </Text>
    {rightBtnText ? (
      <Touchable style={styles.button} onPress={props.rightBtnOnPressHandler}>
        <Text style={styles.buttonText}>{rightBtnText}</Text>
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    alignSelf: 'stretch',
    height: Math.max(hs(84), TOUCH_TARGET),
    backgroundColor: lottoColors.bar,
  },
  label: { ...lottoText.small, lineHeight: 24 },
  figure: { ...fonts.numberBold, fontSize: 18 },
  score: { color: lottoColors.score },
  // Both of the button's texts fit this width, so the sums stay in place when it changes.
  button: {
    minWidth: ws(140),
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { ...lottoText.bold, fontSize: 14 },
});
