import { Image, StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH, GuessGameRewardStatus, width } from '@/foundation/constants';
import { getSimplifiedNick } from '@/foundation/helpers';
import type { UserPredictionDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { MemberAvatar } from '@/ui/kit/contest/lists/MemberAvatar';
import {
  FIRST_COLUMN_WIDTH,
  MemberListTypes,
  renderProps,
} from '@/ui/kit/contest/lists/memberBadge';
import { icons } from '@/ui/kit/registries/icons';
import { colors } from '@/ui/kit/theme';

/** The props that the list passes to every row. */
export type MemberRowProps = {
  type: MemberListTypes;
  userId?: number;
  /** In a ranking, which of the user's entries is marked as their own. */
  userPredictionId?: number;
  guessGameRewardStatus?: GuessGameRewardStatus;
  jump: Jump;
  onPressRow?: (row: UserPredictionDto) => void;
};

type Props = MemberRowProps & { row: UserPredictionDto; position: number };

const COLUMN = (width - FIRST_COLUMN_WIDTH) / 7;
export const SMALL_COLUMN_STYLE = { width: COLUMN, paddingLeft: 6 };
export const MEDIUM_COLUMN_STYLE = { width: 2 * COLUMN, paddingLeft: 10 };

const ROW_HEIGHT = 43;
export const { renderIcon, getItemLayout } = renderProps({ rowHeight: ROW_HEIGHT });

export function GuessGameMemberRow({ row, type, onPressRow, ...props }: Props) {
  const isRank = type === MemberListTypes.Rank;
  const isShownEntry = !isRank || row.id === undefined || row.id === props.userPredictionId;
  const isOwn = row.user?.id !== undefined && row.user.id === props.userId && isShownEntry;
  const cells = (
    <>
      <View style={styles.badge}>{renderIcon(row.ranking || props.position, isOwn, type)}</View>
      <MemberAvatar user={row.user} jump={props.jump} />
      <Text numberOfLines={1} style={[styles.text, styles.nick]}>
        {getSimplifiedNick(row.user?.nick)}
      </Text>
      {isRank ? (
        <>
          <Text numberOfLines={1} style={[styles.text, SMALL_COLUMN_STYLE]}>
            {row.correctAnswer ?? CHINESE_DASH}题
          </Text>
          <Text numberOfLines={1} style={[styles.text, SMALL_COLUMN_STYLE]}>
            {row.entryQuantity || CHINESE_DASH}次
          </Text>
          <View style={MEDIUM_COLUMN_STYLE}>{renderReward(row, props.guessGameRewardStatus)}</View>
        </>
      ) : null}
    </>
  );
  if (isOwn || !onPressRow) return <View style={styles.row}>{cells}</View>;
  return (
    <Touchable style={styles.row} onPress={() => onPressRow(row)}>
      {cells}
    </Touchable>
  );
}

function renderReward(row: UserPredictionDto, status?: GuessGameRewardStatus) {
  switch (status) {
    case GuessGameRewardStatus.Canceled:
    case GuessGameRewardStatus.CompletedNoReward:
    case GuessGameRewardStatus.CompletedWinReward:
      return (
        <Text numberOfLines={1} style={styles.text}>
          {`${row.rewardAmount ?? 0}\u00a0${row.rewardType?.name ?? ''}`}
        </Text>
      );
    case GuessGameRewardStatus.RewardCalculating:
    case GuessGameRewardStatus.CompletedPendingPayout:
      return <Image source={icons['in-progress-dots']} aria-label="结算中" style={styles.dots} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT },
  badge: { width: FIRST_COLUMN_WIDTH, height: 25 },
  text: { fontSize: 12, color: colors.light.text },
  nick: { flex: 1 },
  dots: { width: 33, height: 9, resizeMode: 'contain' },
});
