import { memo, useMemo, useRef } from 'react';
import {
  FlatList,
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { ContestRewardType } from '@/foundation/codes/contests';
import type { PrizePayoutDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { renderScrollPage } from '../../insets/renderScrollPage';
import { getFixedRowLayout } from '../../list/fixedRows';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';

type Props = {
  prizePayouts?: readonly PrizePayoutDto[];
  /** A `ContestRewardType`. */
  rewardTypeId?: number;
  rowStyle?: StyleProp<ViewStyle>;
  rowMarginBottom?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const ROW_HEIGHT = 22;
const NONE: readonly PrizePayoutDto[] = [];

/** The prize of each rank, with bars that compare the amounts. */
export const PrizeList = memo(function PrizeList(props: Props) {
  const { prizePayouts = NONE, rewardTypeId, rowStyle, rowMarginBottom } = props;
  const largest = useLargest(prizePayouts);
  const rankDigits = String(prizePayouts.at(-1)?.rank ?? '').length;
  const getItemLayout = useMemo(
    () => getFixedRowLayout(ROW_HEIGHT, rowMarginBottom),
    [rowMarginBottom],
  );
  return (
    <View style={[styles.box, props.style]}>
      <Heading count={prizePayouts.length} />
      <FlatList
        renderScrollComponent={renderScrollPage}
        data={prizePayouts}
        keyExtractor={({ rank, amount }) => `${rank}_${amount}`}
        getItemLayout={getItemLayout}
        initialNumToRender={20}
        removeClippedSubviews
        contentContainerStyle={props.contentContainerStyle}
        renderItem={({ item }) => (
          <PrizeRow
            {...item}
            largest={largest}
            rankDigits={rankDigits}
            isGold={rewardTypeId === ContestRewardType.GoldCoin}
            style={[{ marginBottom: rowMarginBottom }, rowStyle]}
          />
        )}
      />
    </View>
  );
});

/** The largest amount of the first non-empty list, so that updates don't rescale the bars. */
function useLargest(payouts: readonly PrizePayoutDto[]): number {
  const largest = useRef<number>(undefined);
  if (largest.current === undefined && payouts.length) {
    largest.current = Math.max(...payouts.map(({ amount = 0 }) => amount));
  }
  return largest.current ?? 0;
}

function Heading({ count }: { count: number }) {
  if (!count) return null;
  return (
    <Text style={styles.heading}>
      {count > 1 ? '奖励前 ' : '奖励第 '}
      <Text style={styles.count}>{count}</Text>
      {' 名用户'}
    </Text>
  );
}

type RowProps = PrizePayoutDto & {
  largest: number;
  /** The digits of the last rank. Every row reserves that width, and the bar shrinks. */
  rankDigits: number;
  isGold: boolean;
  style: StyleProp<ViewStyle>;
};

function PrizeRow({ rank, amount = 0, largest, rankDigits, isGold, style }: RowProps) {
  const share = largest > 0 ? Math.max(amount / largest, 0) : 0;
  // Reserve the width of the longest amount, so that all tracks are equally long.
  const minWidth = String(largest).length * FIGURE_WIDTH + MARK_WIDTH;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.place, { width: PLACE_WIDTH + rankDigits * RANK_DIGIT_WIDTH }]}>
        <Image source={icons.crown} style={styles.crown} />
        <Text numberOfLines={1} style={styles.rank}>{`第 ${rank} 名`}</Text>
      </View>
      <View style={styles.prize}>
        <View style={styles.track}>
          <Image
            testID="bar"
            source={amount === largest ? fullBar : partialBar}
            style={[styles.fill, { width: `${100 * share}%` }]}
          />
        </View>
        <View style={[styles.won, { minWidth }]}>
          <Text numberOfLines={1} style={[styles.amount, !isGold && styles.tickets]}>
            {amount}
          </Text>
          <View style={styles.mark}>
            {isGold
              ? SvgIcons.goldCoin({ backgroundColor: colors.grounds.prizes })
              : SvgIcons.blueTicket({})}
          </View>
        </View>
      </View>
    </View>
  );
}

const fullBar = require('@/assets/rank-line.png');
const partialBar = require('@/assets/rank-line-half.png');
/** The widths of one digit of an amount and of the currency icon. */
const FIGURE_WIDTH = 11;
const MARK_WIDTH = 24;
/** The width of the rank column without its digits: indent, crown and "第 名". */
const PLACE_WIDTH = ws(70) + 50;
const RANK_DIGIT_WIDTH = 8;

const styles = StyleSheet.create({
  // Not `flex: 1`, which would collapse the list in a parent without a height.
  box: { flexGrow: 1, flexShrink: 1 },
  heading: {
    marginVertical: 15,
    fontSize: 14,
    letterSpacing: 2,
    textAlign: 'center',
    color: colors.light.text,
  },
  count: { fontSize: 25 },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: ws(70),
  },
  crown: { width: 14, height: 11, marginRight: 3, resizeMode: 'contain', tintColor: colors.action },
  rank: { flexShrink: 1, fontSize: 12, color: colors.action },
  prize: { flex: 1, paddingRight: 8, flexDirection: 'row', alignItems: 'center' },
  track: {
    flexShrink: 1,
    width: ws(onPhone(280, 300)),
    height: 14,
    marginHorizontal: 7,
    borderRadius: 4,
    backgroundColor: '#e3e4e8',
    overflow: 'hidden',
  },
  fill: { height: 14, resizeMode: 'stretch' },
  won: { flexDirection: 'row', alignItems: 'center' },
  amount: {
    ...fonts.numberBold,
    paddingLeft: 5,
    fontSize: 16,
    letterSpacing: 2,
    color: colors.prize,
  },
  tickets: { color: colors.ticket },
  mark: { width: 14, height: 16, marginLeft: 5, alignItems: 'center', justifyContent: 'center' },
});
