import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ContestStatus } from '@/foundation/codes/contests';
import { getStartTime } from '@/foundation/contestRules';
import { isPaidInCoins } from '@/foundation/costRules';
import type { UserContestDto } from '@/foundation/records';
import { getFeeMark } from '@/ui/kit/contest/tables/feeMark';
import { useClock } from '@/ui/kit/hooks/useClock';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { EntryRow, getRankAndScore, type ItemProps } from './EntryRow';
import { Reward } from './Reward';
import { rowStyles } from './rowStyles';

/** An entry of a contest that has ended or was canceled. */
export const CompletedContestItem = memo(function CompletedContestItem(props: ItemProps) {
  const { item, jump } = props;
  const isCanceled = item.contest?.status === ContestStatus.Canceled;
  const [rank, score] = getRankAndScore(item);
  const currency = getFeeMark(item.contest);
  const start = useClock(() => getStartTime(item.contest));
  // The ledger's second page is for gold coins.
  const initialPage = isPaidInCoins(item.contest) ? 1 : 0;
  const showRefund = () => jump('Setting.AccountRecord', { initialPage });
  const details = (
    <>
      <Image source={currency.icon} resizeMode="contain" style={styles.currency} />
      <Text numberOfLines={1} style={[rowStyles.quiet, styles.terms]}>
        {`${item.contest?.entryFee ?? 0}${currency.name}\u2002${start}`}
      </Text>
    </>
  );
  return (
    <EntryRow {...props} details={details} onPress={isCanceled ? showRefund : undefined}>
      <View style={styles.standing}>
        {isCanceled ? (
          <>
            <Text style={[rowStyles.quiet, styles.canceled]}>竞赛取消</Text>
            <Text style={rowStyles.quiet}>{currency.name}返还</Text>
            <Text style={rowStyles.quiet}>成员未满</Text>
          </>
        ) : (
          <>
            <Text numberOfLines={1} style={rowStyles.quiet}>
              <Text style={[rowStyles.rank, styles.rank]}>{rank}</Text> 名
            </Text>
            <Text style={rowStyles.quiet}>阵容评分 {score}</Text>
          </>
        )}
      </View>
      <View style={styles.outcome}>
        {isCanceled ? <Text style={rowStyles.quiet}>--</Text> : <Award {...item} />}
      </View>
    </EntryRow>
  );
});

function Award({ awardedPoint, contestRewardType }: UserContestDto) {
  if (typeof awardedPoint !== 'number') {
    return (
      <>
        <Image source={icons['in-progress-dots']} resizeMode="contain" style={styles.dots} />
        <Text style={rowStyles.quiet}>结算中</Text>
      </>
    );
  }
  const fontSize = String(awardedPoint).length > 4 ? onPhone(14, 17) : onPhone(22, 26);
  return <Reward amount={awardedPoint} typeId={contestRewardType?.id} fontSize={fontSize} />;
}

const styles = StyleSheet.create({
  currency: { width: 12, height: 12, tintColor: colors.dark.quiet },
  terms: { flexShrink: 1 },
  standing: { minWidth: ws(176), alignItems: 'center' },
  rank: { fontSize: onPhone(16, 18), lineHeight: 24 },
  canceled: { color: colors.dark.text },
  outcome: {
    minWidth: ws(160),
    paddingHorizontal: space.xs,
    alignItems: 'center',
    gap: space.xs,
  },
  dots: { width: 33, height: 9 },
});
