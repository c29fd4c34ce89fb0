import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserInfo } from '@/service/selectors';
import type { MallConfirmParams } from '@/shell/navigation/mallParams';
import { ws } from '@/ui/kit/units';
import { Coins } from '../parts/Coins';
import { InfoRow, infoValueStyle } from '../parts/InfoRow';

type Props = MallConfirmParams & { remainRedeemCounts?: number };

export function OrderSummary({ item, form = [], formValues = {}, remainRedeemCounts }: Props) {
  const { name, points = 0 } = item;
  const { currentRedeemablePoint = 0 } = useSelector(selectUserInfo);
  const remainingCoins = Number((currentRedeemablePoint - points).toFixed(2));
  const enteredIds = [...new Set([...form.map(({ id }) => id), ...Object.keys(formValues)])].filter(
    id => id in formValues,
  );
  return (
    <View style={styles.summary}>
      <InfoRow label="商品名称" value={name} />
      <InfoRow label="数量" value="1" />
      <InfoRow label="需支付金币">
        <Coins amount={points} coinSize={13} textStyle={infoValueStyle} />
      </InfoRow>
      <InfoRow label="剩余金币">
        <Coins amount={remainingCoins} coinSize={13} textStyle={infoValueStyle} />
      </InfoRow>
      {remainRedeemCounts === undefined ? null : (
        <InfoRow label="今日可兑换次数" value={`剩余${remainRedeemCounts}次`} />
      )}
      {enteredIds.map(id => (
        <InfoRow
          key={id}
          label={form.find(field => field.id === id)?.label ?? ''}
          value={formValues[id]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ summary: { marginTop: ws(80) } });
