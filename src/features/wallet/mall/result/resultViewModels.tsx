import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PurchasableItemType as Type } from '@/foundation/constants';
import type { PurchaseOrderDto } from '@/foundation/records';
import type { ApiFailure } from '@/service/httpAction';
import type { MallResultContext } from '@/shell/navigation/mallParams';
import { space } from '@/ui/kit/theme';
import { extrasOf } from '../orders';
import { Copyable } from '../parts/Copyable';
import { CopyButton } from './CopyButton';
import { Outcome } from './Outcome';
import { resultStyles as look } from './resultStyles';

const styles = StyleSheet.create({
  arrival: { fontSize: 11 },
  keyRow: { flexDirection: 'row', gap: space.s },
  key: { flex: 1 },
});

type SuccessView = (order: PurchaseOrderDto | undefined, customerServiceQQ: string) => ReactNode;

const recordsHint = (
  <Text style={look.hint}>
    可在<Text style={look.green}>［兑换记录］</Text>查看订单详情哟
  </Text>
);

const done: SuccessView = () => <Outcome logo="success">{recordsHint}</Outcome>;

const inProgress: SuccessView = () => <Outcome logo="inProgress">{recordsHint}</Outcome>;

const alipayRedPocket: SuccessView = () => (
  <Outcome logo="inProgress">
    <Text style={[look.hint, styles.arrival]}>
      支付宝<Text style={look.green}>到账1～2小时内，</Text>请注意查收
    </Text>
    {recordsHint}
  </Outcome>
);

const jdCard: SuccessView = order => {
  const key = order?.extras?.[0]?.data ?? '';
  return (
    <Outcome logo="success">
      <Text style={look.label}>京东密钥</Text>
      <View style={styles.keyRow}>
        <Copyable isChip text={key} style={[look.chip, styles.key]} textStyle={look.code} />
        <CopyButton label="复制" copies={key} />
      </View>
      <Text style={look.note}>请在京东账号中以此密钥激活使用</Text>
    </Outcome>
  );
};

const membershipCard: SuccessView = order => {
  const extras = extrasOf(order);
  const all = extras.map(({ description, data }) => `${description}： ${data}`).join(' ， ');
  return (
    <Outcome logo="success">
      {extras.map(({ description, data }) => (
        <Fragment key={`${description} ${data}`}>
          <Text style={look.label}>{description}</Text>
          <Copyable isChip text={data} style={look.chip} textStyle={look.code} />
        </Fragment>
      ))}
      <CopyButton label="复制并前往激活" copies={all} />
    </Outcome>
  );
};

const kogSkin: SuccessView = ({ orderDesc = '', orderNumber = '' } = {}, qq) => (
  <Outcome logo="inProgress">
    <Text style={look.label}>商品名称：{orderDesc}</Text>
    <CopyButton isPlain label={`订单号：${orderNumber}`} copies={orderNumber} />
    <CopyButton isPlain label={`请联系客服： ${qq}（QQ）`} copies={qq} />
    {recordsHint}
  </Outcome>
);

const successViews: Record<Type, SuccessView> = {
  [Type.WxRedPocket]: inProgress,
  [Type.AlipayRedPocket]: alipayRedPocket,
  [Type.PhoneTopUp]: inProgress,
  [Type.ChinaMobileDataUsagePackage]: inProgress,
  [Type.ChinaUnicomDataUsagePackage]: inProgress,
  [Type.ChinaTelecomDataUsagePackage]: inProgress,
  [Type.JDCard]: jdCard,
  [Type.Ticket]: done,
  [Type.Physical]: done,
  [Type.QQCoin]: done,
  [Type.YouKuMembershipCard]: membershipCard,
  [Type.IQiYiMembershipCard]: membershipCard,
  [Type.TencentVideoMembershipCard]: membershipCard,
  [Type.KogSkin]: kogSkin,
};

const failureView = ({ message, isUnknown }: Partial<ApiFailure> = {}) => (
  <Outcome logo={isUnknown ? 'unknown' : 'error'}>
    <Text style={look.hint}>{message || '详情请咨询客服'}</Text>
  </Outcome>
);

/** A success looks different for each kind of item; a failure is the same for all. */
export const MallResultViewModel = {
  create: (kind: Type, result: MallResultContext, customerServiceQQ: string) => ({
    // After an unknown outcome, the way back to the confirmation would invite a second order.
    showBackButton: !result.success && !result.failurePayload?.isUnknown,
    content: result.success
      ? successViews[kind](result.successPayload, customerServiceQQ)
      : failureView(result.failurePayload),
  }),
};
