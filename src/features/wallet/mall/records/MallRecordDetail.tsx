import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserInfo } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { DateTime } from '@/ui/kit/text/DateTime';
import { space } from '@/ui/kit/theme';
import { extrasOf } from '../orders';
import { Copyable } from '../parts/Copyable';
import { InfoRow, infoValueStyle } from '../parts/InfoRow';
import { useCustomerServiceQQ } from '../useCustomerServiceQQ';
import { OrderStatus } from './OrderStatus';

const TIME_FORMAT = 'YYYY-MM-DD HH:mm';

export function MallRecordDetail({
  detail,
  navigator,
}: ScreenProps<'Setting.PointsMall.MallRecordDetail'>) {
  const { wechatUser } = useSelector(selectUserInfo);
  const customerServiceQQ = useCustomerServiceQQ();
  useUserChange(() => navigator.pop());
  const { orderNumber, totalPoints = 0, createdTime, updatedTime } = detail;
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <OrderStatus order={detail} />
      <InfoRow label="订单号" value={orderNumber} />
      <InfoRow label="订单消耗" value={`${totalPoints} 金币`} />
      <InfoRow label="订单创建时间" value={<DateTime time={createdTime} format={TIME_FORMAT} />} />
      <InfoRow label="订单更新时间" value={<DateTime time={updatedTime} format={TIME_FORMAT} />} />
      <InfoRow label="授权微信账户名" value={wechatUser?.nick || '未绑定'} />
      <InfoRow label="客服QQ">
        <Copyable text={customerServiceQQ} textStyle={infoValueStyle} />
      </InfoRow>
      {extrasOf(detail).map(({ description, data }) => (
        <InfoRow key={`${description} ${data}`} label={description}>
          <Copyable isChip text={data} style={styles.chip} textStyle={infoValueStyle} />
        </InfoRow>
      ))}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: space.xl },
  chip: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: -4, paddingVertical: 4 },
});
