import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PurchaseOrderDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { getPurchaseStatusColor } from '@/ui/kit/contest/tables/redeemStatus';
import { colors, space } from '@/ui/kit/theme';
import { TimeColumn } from '../../common/TimeColumn';
import { mallColors } from '../look';
import { hasFailed } from '../orders';
import { Coins } from '../parts/Coins';

export const ORDER_ROW_HEIGHT = 65;

type Props = { order: PurchaseOrderDto; onOpen: (order: PurchaseOrderDto) => void };

export const OrderRow = memo(function OrderRow({ order, onOpen }: Props) {
  const { orderDesc, totalPoints, status, errorMessage, createdTime } = order;
  return (
    <Touchable style={styles.row} onPress={() => onOpen(order)}>
      <TimeColumn time={createdTime} />
      <View style={styles.middle}>
        <View style={styles.item}>
          <Text numberOfLines={1} style={styles.name}>
            {orderDesc}
          </Text>
          <Coins amount={totalPoints} />
        </View>
        {hasFailed(order) && errorMessage ? (
          <Text numberOfLines={1} style={styles.error}>
            {errorMessage}
          </Text>
        ) : null}
      </View>
      <Text
        numberOfLines={2}
        style={[styles.status, { color: getPurchaseStatusColor(status?.id) }]}
      >
        {status?.name}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    height: ORDER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 22,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(230,234,239,0.46)',
  },
  middle: { flex: 1, gap: space.xs },
  item: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.light.text },
  error: { fontSize: 12, color: mallColors.faint },
  status: { maxWidth: 60, marginLeft: space.s, fontSize: 12, textAlign: 'right' },
});
