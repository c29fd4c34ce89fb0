import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Gradients } from '@/ui/icons/gradients';
import { fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { lottoColors } from '../look';

const PLATE = { width: 43, height: 59, margin: ws(7), fontSize: 28 };
const ROW_WIDTH = ws(720);

type Props = { prize?: number; style?: StyleProp<ViewStyle> };

/** One plate for each digit. The plates shrink where a large pool wouldn't fit the screen. */
export function PrizePool({ prize, style }: Props) {
  if (prize === undefined) return null;
  const whole = String(Math.floor(prize));
  const scale = Math.min(1, (ROW_WIDTH / whole.length - 2 * PLATE.margin) / PLATE.width);
  const size = { width: PLATE.width * scale, height: PLATE.height * scale };
  return (
    <View accessible role="img" aria-label={`${whole}金币`} style={[styles.row, style]}>
      {[...whole].map((digit, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each place keeps its plate
        <View key={place} style={[styles.plate, size]}>
          <View style={StyleSheet.absoluteFill}>{Gradients.lottoPrizeLabelBkgGradient(size)}</View>
          <Text style={[styles.digit, { fontSize: PLATE.fontSize * scale }]}>{digit}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  plate: { alignItems: 'center', justifyContent: 'center', marginHorizontal: PLATE.margin },
  digit: { ...fonts.semibold, color: lottoColors.digits },
});
