import { Image, StyleSheet, Text, View } from 'react-native';
import { ContestRewardType, GuessGameRewardStatus } from '@/foundation/constants';
import type { UserPredictionDto } from '@/foundation/records';
import { getRewardMark } from '@/ui/kit/contest/tables/rewardMark';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { GRAY_THEME_COLOR, guessColors } from '../look';

const WON_TICKETS = '#5ED7FC';

/** An entry's outcome: the amount won, "being settled" or "cancelled". */
export function OutcomeBox({ entry }: { entry: UserPredictionDto }) {
  return <View style={styles.box}>{renderOutcome(entry)}</View>;
}

function renderOutcome(entry: UserPredictionDto) {
  switch (entry.rewardStatus?.id) {
    case GuessGameRewardStatus.CompletedNoReward:
    case GuessGameRewardStatus.CompletedWinReward:
      return renderAmount(entry);
    case GuessGameRewardStatus.Upcoming:
    case GuessGameRewardStatus.RewardCalculating:
    case GuessGameRewardStatus.CompletedPendingPayout:
      return (
        <>
          <Image source={icons['in-progress-dots']} resizeMode="contain" style={styles.dots} />
          <Text style={styles.note}>结算中</Text>
        </>
      );
    case GuessGameRewardStatus.Canceled:
      return (
        <>
          <Text style={styles.cancelled}>竞猜取消</Text>
          <Text style={styles.note}>入场费返还</Text>
          <Text numberOfLines={1} style={styles.note}>
            {entry.prediction?.cancelReason}
          </Text>
        </>
      );
    default:
      return null;
  }
}

function renderAmount({ rewardAmount = 0, rewardType }: UserPredictionDto) {
  const hasWon = rewardAmount > 0;
  const wonColor = rewardType?.id === ContestRewardType.Ticket ? WON_TICKETS : colors.prize;
  const renderMark = getRewardMark(rewardType?.id);
  // Amounts of five or more characters shrink to fit the box.
  const fontSize = onPhone(22, 26) * Math.min(1, 4 / String(rewardAmount).length);
  return (
    <View accessible aria-label={`赢得${rewardAmount}${rewardType?.name ?? ''}`} style={styles.won}>
      <Text style={[fonts.numberBold, { fontSize, color: hasWon ? wonColor : GRAY_THEME_COLOR }]}>
        {rewardAmount}
      </Text>
      {renderMark({
        width: ws(30),
        height: ws(30),
        tintColor: hasWon ? undefined : GRAY_THEME_COLOR,
        backgroundColor: guessColors.darkPanel,
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: ws(270 - 78) - onPhone(2, 10), alignItems: 'center' },
  won: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  dots: { width: 33, height: 9, marginBottom: space.xs },
  cancelled: { ...fonts.medium, fontSize: onPhone(12, 13), color: colors.dark.text },
  note: { ...fonts.regular, fontSize: onPhone(10, 11), color: colors.dark.quiet },
});
