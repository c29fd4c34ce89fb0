import { StyleSheet, Text } from 'react-native';
import { Gradients } from '@/ui/icons/gradients';
import { SvgIconBox } from '@/ui/icons/SvgIconBox';
import { colors, fonts } from '@/ui/kit/theme';

type Props = { amount: string; width: number };

/** A player's salary on a slanted plate, under the photo. */
export const SalaryPlate = ({ amount, width }: Props) => (
  <SvgIconBox
    svgFn={Gradients.getSalaryBkg}
    width={width}
    height={Math.floor(width * 0.235)}
    style={styles.plate}
  >
    <Text numberOfLines={1} style={styles.amount}>
      ${amount}
    </Text>
  </SvgIconBox>
);

const styles = StyleSheet.create({
  // The padding centres the amount on the part that isn't slanted.
  plate: { alignItems: 'center', justifyContent: 'center', paddingRight: 6 },
  amount: { ...fonts.numberBold, fontSize: 12, lineHeight: 14, color: colors.dark.text },
});
