import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ContestRewardType } from '@/foundation/codes/contests';
import type { LottoDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';
import { lottoColors, lottoText } from '../look';
import { RewardIcon } from './RewardIcon';

type Props = {
  lotto: LottoDto;
  win: boolean;
  prize?: number;
  rewardType?: number;
  style?: StyleProp<ViewStyle>;
};

/** The user's outcome: the prize if they won, otherwise the period's pool. */
export const YouWinInfoBar = ({ lotto, win, prize, rewardType, style }: Props) => (
  <View style={[styles.band, style]}>
    <Text style={styles.outcome}>
      {win ? '您猜对了今日最佳阵容，恭喜您赢得累积奖池' : '很遗憾，您本期没能中奖'}
    </Text>
    <View style={styles.amount}>
      {win ? null : <Text style={lottoText.body}>{'累积奖池:\u00a0'}</Text>}
      <Text style={lottoText.prize}>{win ? prize : lotto.totalPrize}</Text>
      <RewardIcon rewardType={win ? rewardType : ContestRewardType.GoldCoin} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    alignSelf: 'stretch',
    minHeight: hs(148),
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: lottoColors.band,
  },
  outcome: { ...lottoText.body, textAlign: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
