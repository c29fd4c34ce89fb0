import { Image, StyleSheet, Text, View } from 'react-native';
import { RedeemStatus, width } from '@/foundation/constants';
import type { PurchaseOrderDto } from '@/foundation/records';
import { RefundedCoinIcon } from '@/ui/icons/currency';
import {
  getPurchaseStatusColor,
  getRedeemStatusImageSource,
} from '@/ui/kit/contest/tables/redeemStatus';
import { colors, space } from '@/ui/kit/theme';
import { mallColors } from '../look';
import { hasFailed } from '../orders';

/** The top of an order's page: the item and the order's status. */
export function OrderStatus({ order }: { order: PurchaseOrderDto }) {
  const { status, orderDesc, errorMessage } = order;
  const color = getPurchaseStatusColor(status?.id);
  const picture = getRedeemStatusImageSource(status?.id);
  return (
    <View style={styles.block}>
      {picture ? <Image source={picture} style={styles.picture} /> : null}
      {status?.id === RedeemStatus.Refunded ? (
        <View style={styles.badge}>
          <View style={StyleSheet.absoluteFill}>{RefundedCoinIcon}</View>
          <Text style={styles.badgeText}>{'金币\n已退'}</Text>
        </View>
      ) : null}
      <Text role="heading" style={styles.name}>
        {orderDesc}
      </Text>
      <View style={[styles.box, !hasFailed(order) && styles.centred]}>
        <Text style={[styles.status, { color }]}>{status?.name}</Text>
        {errorMessage ? <Text style={[styles.error, { color }]}>{errorMessage}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 20, alignItems: 'center', gap: space.m },
  picture: { width: 100, height: 100 },
  badge: {
    position: 'absolute',
    top: 20,
    right: (width - 100) / 2 - 60,
    width: 55,
    height: 60,
    justifyContent: 'center',
  },
  badgeText: { fontSize: 14, lineHeight: 17, textAlign: 'center', color: colors.light.text },
  name: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.light.text },
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderRadius: 5,
    backgroundColor: mallColors.box,
  },
  centred: { justifyContent: 'center' },
  status: { fontSize: 16, fontWeight: 'bold' },
  error: { flexShrink: 1, fontSize: 12 },
});
