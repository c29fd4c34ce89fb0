import { Image, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { blueTicket } from '@/ui/icons/currency';
import { timeLimitLabel } from '@/ui/icons/offers';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import type { TicketPackage } from './payOptions';
import { Tile } from './Tile';

export const PACKAGE_HEIGHT = 120;
/** Rounded down: three must fit in a row whatever the pixel ratio. */
const TILE_WIDTH = Math.floor((width - 70) / 3);

/** Amounts from this one up use a smaller font, to fit the tile and clear the corner label. */
const LONG_AMOUNT = TILE_WIDTH < 100 ? 1000 : 10_000;
/** The amounts are large already, and grow no further than the tile and its corner label allow. */
const MAX_FONT_SCALE = 1.2;

type Props = {
  item: TicketPackage;
  isSelected: boolean;
  isActivityOn: boolean;
  onPress: () => void;
};

export function PackageTile({ item, isSelected, isActivityOn, onPress }: Props) {
  const amount = item.amount ?? 0;
  const price = `${item.price ?? 0}元`;
  const hasBonus = isActivityOn && Boolean(item.activityRemark);
  return (
    <Tile
      aria-label={`${amount}点券 ${price}${hasBonus ? ' 限时' : ''}`}
      isSelected={isSelected}
      onPress={onPress}
      style={styles.tile}
    >
      {hasBonus ? <View style={styles.corner}>{timeLimitLabel(45)}</View> : null}
      <View style={styles.row}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[styles.amount, amount >= LONG_AMOUNT && styles.long]}
        >
          {amount}
        </Text>
        {blueTicket({ width: 14, height: 14 })}
      </View>
      <Text style={styles.unit}>点券</Text>
      <Image source={icons.linewithpoints} resizeMode="contain" style={styles.divider} />
      <Text numberOfLines={1} style={[styles.price, isSelected && styles.selected]}>
        {price}
      </Text>
    </Tile>
  );
}

const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, minHeight: PACKAGE_HEIGHT, paddingTop: 22, paddingBottom: 2 },
  corner: { position: 'absolute', top: 0, left: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  amount: { ...fonts.numberBold, fontSize: 28, lineHeight: 34, color: colors.light.text },
  long: { fontSize: 22 },
  unit: { ...text.small, color: colors.light.quiet },
  divider: { width: TILE_WIDTH - 20, height: 6, marginVertical: space.xs },
  price: { ...text.heading, color: colors.light.text },
  selected: { color: colors.good },
});
