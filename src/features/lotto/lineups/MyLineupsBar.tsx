import { StyleSheet, View } from 'react-native';
import type { LottoDto } from '@/foundation/records';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { lottoColors } from '../look';
import { getLottoPeriodName } from '../period';
import { ActionBar } from '../widgets/ActionBar';
import { showMyLottoLineupDialog } from './dialog';

/** The footer that opens the user's lineups of a period. */
export function MyLineupsBar({ lotto }: { lotto: LottoDto }) {
  const paddingBottom = useBottomInset();
  const { gamesGroupingId, sportsId, lottoPrizePayouts = [] } = lotto;
  const open = () =>
    showMyLottoLineupDialog({
      gamesGroupingId,
      sportsId,
      myLottoLineupPeriodStr: getLottoPeriodName(lotto, 'YY.MM.DD'),
      awardedUserLineupIds: lottoPrizePayouts.flatMap(payout => payout.awardedUserLineupId ?? []),
    });
  return (
    <View style={[styles.footer, { paddingBottom }]}>
      <ActionBar info="我的参赛阵容" iconName="chevron-up" onPressHandler={open} />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { backgroundColor: lottoColors.bar } });
