import { Image, StyleSheet, Text, View } from 'react-native';
import { RedeemStatus } from '@/foundation/constants';
import type { PurchaseOrderDto } from '@/foundation/records';
import { timeLimitLongLabel } from '@/ui/icons/offers';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { TimeColumn } from '../common/TimeColumn';
import { mapPaymentTypeToPayMethod, PayMethod } from '../recharge/payOptions';
import { isActivity } from './ledgerEntries';

const marks = {
  [PayMethod.ALIPAY]: { source: icons.alipay, label: '支付宝', size: { width: 15, height: 15 } },
  [PayMethod.WECHAT]: { source: icons.wepay, label: '微信支付', size: { width: 16, height: 14 } },
  [PayMethod.APPLE]: { source: icons.iappay, label: 'Apple Pay', size: { width: 18, height: 11 } },
};

export function BillRow({ order }: { order: PurchaseOrderDto }) {
  const { status } = order;
  const method = mapPaymentTypeToPayMethod(order.paymentOption);
  const mark = method && marks[method];
  const hasBonus = isActivity(order);
  return (
    <View style={styles.row}>
      <TimeColumn time={order.createdTime} />
      <View style={styles.main}>
        <View style={styles.line}>
          <View style={styles.mark}>
            {mark ? (
              <Image
                source={mark.source}
                aria-label={mark.label}
                resizeMode="contain"
                style={mark.size}
              />
            ) : null}
          </View>
          <Text style={styles.title}>充值</Text>
          <Text numberOfLines={1} style={[styles.tickets, hasBonus && styles.bonus]}>
            获得{order.totalAmount ?? 0}点券
          </Text>
        </View>
        <Text selectable style={styles.number}>
          订单号 {order.orderNumber}
        </Text>
        {hasBonus ? (
          <View role="img" aria-label="限时回馈" style={styles.label}>
            {timeLimitLongLabel(15)}
          </View>
        ) : null}
      </View>
      <View style={styles.end}>
        <Text style={styles.price}>
          {order.totalPrice ?? 0}
          <Text style={text.body}> 元</Text>
        </Text>
        {status?.name && status.id !== RedeemStatus.Success ? (
          <Text style={styles.status}>{status.name}</Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    marginHorizontal: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.light.ground,
  },
  main: { flex: 1, marginHorizontal: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  mark: { width: 18, height: 18, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.body, ...fonts.semibold, color: colors.light.text },
  tickets: { ...text.body, flexShrink: 1, letterSpacing: 3, color: colors.light.text },
  bonus: { color: colors.good },
  number: { ...text.small, marginTop: 2, fontSize: 11, color: colors.light.quiet },
  label: { marginTop: 5, alignSelf: 'flex-start' },
  end: { alignItems: 'flex-end' },
  price: { ...text.number, color: colors.light.text },
  status: { ...text.small, fontSize: 10, color: colors.good },
});
