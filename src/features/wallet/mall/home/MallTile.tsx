import { StyleSheet, Text, View } from 'react-native';
import { PurchasableItemType, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space } from '@/ui/kit/theme';
import { artworkOf, isSoldOut, type MallItem } from '../itemKinds';
import { mallColors, PICTURE_RATIO } from '../look';
import { Coins } from '../parts/Coins';
import { ItemPicture } from '../parts/ItemPicture';
import { RemotePicture } from '../parts/RemotePicture';

const TILE_WIDTH = (width - 18) / 3;
const REMOTE_WIDTH = TILE_WIDTH - 2 * space.s;

type Props = { item: MallItem; onOpen: (item: MallItem) => void };

export function MallTile({ item, onOpen }: Props) {
  const isTicket = item.type === PurchasableItemType.Ticket;
  const soldOut = !isTicket && isSoldOut(item) ? '已售罄' : undefined;
  const remark = isTicket ? item.description : soldOut;
  return (
    <Touchable
      aria-label={[item.name, `${item.points ?? 0}金币`, remark].filter(Boolean).join(' ')}
      style={styles.tile}
      onPress={() => onOpen(item)}
    >
      <View style={styles.picture}>
        {artworkOf(item) ? (
          <ItemPicture
            item={item}
            width={isTicket ? TILE_WIDTH - 40 : TILE_WIDTH}
            style={isTicket && styles.ticket}
          />
        ) : (
          <>
            <RemotePicture uri={item.iconUrl} style={styles.remote} />
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
          </>
        )}
      </View>
      <View style={styles.foot}>
        {remark ? (
          <Text numberOfLines={1} style={isTicket ? styles.offer : styles.soldOut}>
            {remark}
          </Text>
        ) : null}
        <View style={styles.price}>
          <Coins amount={item.points} coinSize={14} />
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, paddingBottom: space.m },
  picture: {
    height: TILE_WIDTH * PICTURE_RATIO + space.l,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticket: { transform: [{ rotate: '-30deg' }] },
  remote: { width: REMOTE_WIDTH, height: REMOTE_WIDTH * PICTURE_RATIO },
  name: {
    maxWidth: REMOTE_WIDTH,
    marginTop: space.xs,
    fontSize: 12,
    lineHeight: 17,
    fontWeight: 'bold',
    color: colors.light.text,
  },
  // On a narrow phone the remark doesn't fit beside a long price, and moves under it.
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: space.xs,
  },
  offer: { fontSize: 11, letterSpacing: 2, color: mallColors.offer },
  soldOut: { fontSize: 12, color: mallColors.faint },
  price: {
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderRadius: radius.l,
    borderColor: mallColors.outline,
  },
});
