import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { SvgIcons } from '@/ui/icons';
import { AnimationContainer } from '@/ui/kit/pictures/AnimationContainer';
import { colors, fonts, space } from '@/ui/kit/theme';

type Props = {
  /** In gold coins. */
  amount?: number;
  /** The button that is rendered over the animation. */
  children: ReactNode;
};

const COIN = 32;
const LARGEST = 60;
/** The font size at which the amount fits; a digit is about half as wide as it is high. */
const sizeOf = (amount: string) =>
  Math.min(LARGEST, (2 * (width - COIN - 4 * space.l)) / amount.length);

/** Shows the amount won over the looping trophy animation. */
export const TrophyFace = ({ amount = 0, children }: Props) => (
  <AnimationContainer source={require('@/assets/trophy.json')} style={styles.ground}>
    <View style={styles.words} pointerEvents="none">
      <Text style={styles.title}>你赢了</Text>
      <View style={styles.row}>
        <Text style={[styles.amount, { fontSize: sizeOf(String(amount)) }]}>{amount}</Text>
        {SvgIcons.goldCoin({ width: COIN, height: COIN, tintColor: colors.prize })}
      </View>
    </View>
    {children}
  </AnimationContainer>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.black },
  words: { position: 'absolute', top: 70, left: 0, right: 0, alignItems: 'center' },
  title: {
    ...fonts.semibold,
    fontSize: 24,
    lineHeight: 34,
    letterSpacing: 8,
    // Balances the trailing letter spacing, which would push the text off centre.
    paddingLeft: 8,
    color: colors.dark.text,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6 },
  amount: { ...fonts.numberBold, lineHeight: 68, color: colors.prize },
});
