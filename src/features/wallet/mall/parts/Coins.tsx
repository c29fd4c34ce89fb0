import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space } from '@/ui/kit/theme';

type Props = { amount?: number; coinSize?: number; textStyle?: StyleProp<TextStyle> };

/** A price or a balance, followed by the gold coin. */
export function Coins({ amount, coinSize = 15, textStyle }: Props) {
  return (
    <View style={styles.row}>
      <Text style={[styles.amount, textStyle]}>{numToThousandth(amount)}</Text>
      <Image
        aria-label="金币"
        source={icons['coin-gold']}
        style={{ width: coinSize, height: coinSize }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  amount: { fontSize: 14, fontWeight: 'bold', color: colors.light.text },
});
