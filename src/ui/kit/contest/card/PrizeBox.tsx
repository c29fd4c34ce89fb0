import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { SvgIcons } from '@/ui/icons';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';

type Props = {
  totalPrize?: number;
  isGoldPrize: boolean;
  /** Narrows the box to make room for the checkbox. */
  enableSelect?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** A prize of this many characters or more, commas included, gets a smaller font. */
const LONG = 5;

/** The total prize with its currency icon, at the right of a card. */
export function PrizeBox({ totalPrize, isGoldPrize, enableSelect, color, style }: Props) {
  const text = numToThousandth(totalPrize);
  const fontSize = (text.length >= LONG ? 17 : 26) * onPhone(0.85, 1);
  return (
    <View style={[styles.box, enableSelect && styles.narrow, style]}>
      <Text numberOfLines={1} style={[styles.prize, { fontSize, color }]}>
        {text}
      </Text>
      <View style={styles.mark}>
        {isGoldPrize
          ? SvgIcons.goldCoin({ width: 19, height: 19, backgroundColor: colors.grounds.prizes })
          : SvgIcons.blueTicket({ width: 19, height: 20 })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // `minWidth` lets a prize of millions take space from the title.
  box: {
    minWidth: ws(190),
    paddingLeft: 8,
    paddingRight: ws(36),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  narrow: { minWidth: ws(170) },
  prize: fonts.numberBold,
  mark: {
    width: 19,
    height: 20,
    marginLeft: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
