import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { isLongRanking } from '@/foundation/contestRules';
import { getSumLineupGameTimeInMinutes } from '@/foundation/playerDisplay';
import { StopWatch } from '@/ui/icons/watches';
import { MinutesBar } from '@/ui/kit/contest/labels/MinutesBar';
import { getFeeMark } from '@/ui/kit/contest/tables/feeMark';
import { colors, radius, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { EntryRow, getRankAndScore, type ItemProps } from './EntryRow';
import { Reward } from './Reward';
import { rowStyles } from './rowStyles';

/** A live entry's row: its rank, score and estimated prize. */
export const LiveContestItem = memo(function LiveContestItem(props: ItemProps) {
  const { contest, sportsId = 0, estimatedPoint } = props.item;
  const minutes = props.item.totalPlayerRemainingMinutes;
  const [rank, score] = getRankAndScore(props.item);
  const currency = getFeeMark(contest);
  const details = (
    <>
      {minutes === undefined ? null : (
        <>
          {StopWatch(colors.dark.quiet, 13, 15)}
          <MinutesBar
            minutes={minutes}
            maximum={getSumLineupGameTimeInMinutes(sportsId, contest?.lineupTemplateId ?? 0) ?? 0}
            fillColor={colors.good}
            trackColor={colors.dark.line}
            zeroColor={colors.dark.quiet}
            width={165}
          />
        </>
      )}
      <Image source={currency.icon} resizeMode="contain" style={styles.ticket} />
      <Text numberOfLines={1} style={[rowStyles.quiet, styles.fee]}>
        {contest?.entryFee ?? 0}
        {currency.name}
      </Text>
    </>
  );
  return (
    <EntryRow {...props} details={details}>
      <View style={styles.standing}>
        <Image source={require('@/assets/live-contest-bg.png')} style={styles.highlight} />
        <Text numberOfLines={1} allowFontScaling={false} style={rowStyles.quiet}>
          <Text
            allowFontScaling={false}
            style={[rowStyles.rank, styles.rank, isLongRanking(rank) && styles.longRank]}
          >
            {rank}
          </Text>
          名
        </Text>
        <Text style={rowStyles.quiet}>{`得分\u00a0${score}`}</Text>
        <View style={[rowStyles.line, styles.reward]}>
          <Text style={rowStyles.quiet}>预计奖励</Text>
          {estimatedPoint === undefined ? (
            <Text style={rowStyles.quiet}>--</Text>
          ) : (
            <Reward amount={estimatedPoint} typeId={contest?.rewardType?.id} fontSize={14} />
          )}
        </View>
      </View>
    </EntryRow>
  );
});

const styles = StyleSheet.create({
  ticket: { width: 12, height: 12, marginLeft: 2, tintColor: colors.dark.quiet },
  fee: { flexShrink: 1 },
  standing: {
    width: ws(236),
    height: 84,
    marginRight: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  highlight: { position: 'absolute', width: '100%', height: '100%' },
  rank: { fontSize: onPhone(20, 24), lineHeight: 30 },
  longRank: { fontSize: 18 },
  // A long amount goes under its label.
  reward: { flexWrap: 'wrap', justifyContent: 'center', rowGap: 0 },
});
