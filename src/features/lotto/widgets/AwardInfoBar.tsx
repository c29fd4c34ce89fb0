import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ContestRewardType } from '@/foundation/codes/contests';
import type { LottoDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { space } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';
import { lottoColors, lottoText } from '../look';
import { RewardIcon } from './RewardIcon';

const ROW_HEIGHT = hs(100);
const VISIBLE_ROWS = 3;

type Props = { lotto: LottoDto; style?: StyleProp<ViewStyle> };

/** The winners of a period, or the pool that nobody won. */
export function AwardInfoBar({ lotto, style }: Props) {
  const { lottoPrizePayouts: payouts = [], totalPrize } = lotto;
  const rows = payouts.map(({ user, awardedPoints, rewardType }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a user can be listed twice
    <Row key={index} amount={awardedPoints} rewardType={rewardType?.id}>
      <RoundPicture url={user?.avatarUrl} diameter={ws(64)} style={styles.avatar} />
      <Text numberOfLines={1} style={styles.text}>
        {getSimplifiedNick(user?.nick)}
      </Text>
    </Row>
  ));
  return (
    <View style={[styles.bar, style]}>
      {rows.length === 0 ? (
        <Row amount={totalPrize} rewardType={ContestRewardType.GoldCoin}>
          <Text style={styles.text}>本期无人中奖，奖池将累积至下一期</Text>
        </Row>
      ) : null}
      {rows.length > VISIBLE_ROWS ? (
        <ScrollView nestedScrollEnabled persistentScrollbar style={styles.window}>
          {rows}
        </ScrollView>
      ) : (
        rows
      )}
    </View>
  );
}

type RowProps = { amount?: number; rewardType?: number; children: ReactNode };

const Row = ({ amount, rewardType, children }: RowProps) => (
  <View style={styles.row}>
    {children}
    <Text style={styles.amount}>{amount}</Text>
    <RewardIcon rewardType={rewardType} />
  </View>
);

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch' },
  window: { height: VISIBLE_ROWS * (ROW_HEIGHT + 1), flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    height: ROW_HEIGHT,
    marginBottom: 1,
    paddingHorizontal: space.m,
    backgroundColor: lottoColors.band,
  },
  avatar: { marginRight: space.xs, backgroundColor: lottoColors.bar },
  text: { ...lottoText.body, flex: 1, fontSize: onPhone(12, 14) },
  amount: { ...lottoText.prize, fontSize: 21 },
});
