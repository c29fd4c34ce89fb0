import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CHINESE_DASH } from '@/foundation/constants';
import { numToThousandth } from '@/foundation/helpers';
import { getUserInfo } from '@/service/endpoints/user';
import { selectUserInfo } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';
import { blueTicket } from '@/ui/icons/currency';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { selectIsBalanceStale } from '../payment/effects';

export function TicketBalance() {
  // Tickets may have been bought on another device, or before the app was killed.
  const fields = { refreshing: true, disableLoadingMask: true, disableErrorInfo: true };
  useRequest(getUserInfo, fields, { keepResult: true, reloadOnAppear: true });
  const { currentPoint } = useSelector(selectUserInfo);
  const isStale = useSelector(selectIsBalanceStale);
  return (
    <View style={styles.row}>
      <Text style={styles.label}>我的点券</Text>
      {isStale ? (
        <Spinner size={18} />
      ) : (
        <Text style={styles.balance}>
          {currentPoint ? numToThousandth(currentPoint) : CHINESE_DASH}
        </Text>
      )}
      {blueTicket({ width: 16, height: 16 })}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the dash, so that the page doesn't move when the balance changes.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 26,
    marginBottom: 30,
  },
  label: { ...text.body, marginRight: space.xs, color: colors.light.text },
  balance: { ...fonts.numberBold, fontSize: 18, color: colors.light.text },
});
