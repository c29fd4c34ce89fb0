import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserInfo } from '@/service/selectors';
import { colors, fonts, space, text } from '@/ui/kit/theme';

/** Shows how many tickets the user is short of the fee. Hidden if the balance is unknown. */
export function TicketWarning({ entryFee = 0 }: { entryFee?: number }) {
  const balance = useSelector(selectUserInfo).currentPoint;
  const missing = Number((entryFee - (balance ?? entryFee)).toFixed(2));
  if (missing <= 0) return null;
  return (
    <Text style={styles.line}>
      你的点券额度为<Text style={styles.figure}>{balance}</Text>
      还差<Text style={styles.figure}>{missing}</Text>点券
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...text.body, marginTop: space.m, textAlign: 'center', color: colors.light.quiet },
  figure: { ...fonts.semibold, color: colors.bad },
});
