import { StyleSheet, Text, View } from 'react-native';
import { LottoStatus } from '@/foundation/codes/guessGames';
import type { LottoDto } from '@/foundation/records';
import { blueTicket } from '@/ui/icons/currency';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import { radius, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { lightColors, lottoColors, lottoText } from '../look';
import { PillButton } from './PillButton';

type Props = { lotto: LottoDto; isBusy: boolean; onEnter: () => void };

/** Shows the countdown and entry button while the period is open, and confirms the user's entry. */
export function EntryArea({ lotto, isBusy, onEnter }: Props) {
  const isOpen = lotto.status?.id === LottoStatus.Initial;
  return (
    <View style={styles.area}>
      {isOpen ? (
        <View style={styles.countdown}>
          <TimeCounter
            lite
            comingTime={lotto.startTime}
            style={styles.counter}
            numberStyle={styles.digits}
          />
        </View>
      ) : null}
      {isOpen && !lotto.participated ? (
        <>
          <PillButton label="参加投注" style={styles.button} disabled={isBusy} onPress={onEnter} />
          <View style={styles.fee}>
            <Text style={lottoText.small}>加入需支付{lotto.entryFee}</Text>
            {blueTicket({})}
          </View>
        </>
      ) : null}
      {lotto.participated ? <Text style={lottoText.bold}>成功参加本轮最佳阵容评选</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    minHeight: ws(96),
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingVertical: space.m,
  },
  countdown: {
    minWidth: ws(260),
    minHeight: ws(54),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: lightColors.strong,
  },
  counter: { flex: 0, flexBasis: 'auto' },
  digits: { color: lottoColors.digits, fontSize: onPhone(14, 18) },
  button: { width: ws(620), height: ws(96), backgroundColor: lottoColors.entry },
  fee: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
