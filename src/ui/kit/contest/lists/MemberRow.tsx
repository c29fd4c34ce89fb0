import { memo } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import {
  ContestStatus,
  CustomizeType,
  IsSmallPhone,
  ParticipatesStatus,
  width,
} from '@/foundation/constants';
import { getSimplifiedNick } from '@/foundation/helpers';
import type { CodeDto, ContestParticipantDto } from '@/foundation/records';
import { Selector } from '../../forms/Selector';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { ws } from '../../units';
import type { OpenProfile } from '../card/headToHead';
import { MemberAvatar } from './MemberAvatar';
import { FIRST_COLUMN_WIDTH, MemberListTypes, type renderProps } from './memberBadge';

/** The props that all rows of a list share. */
export type MemberRowProps = {
  type?: MemberListTypes;
  rowHeight: number;
  rowMarginBottom?: number;
  rowStyle?: StyleProp<ViewStyle>;
  userId?: number;
  /** The user's own entry in a ranking. */
  userContestDetailId?: number;
  /** A `ContestStatus`. */
  contestStatus?: number;
  customizeType?: CodeDto;
  /** The id of the user who created the contest, if any. */
  customizeContestCreator?: number;
  celebrityUser?: { id?: number };
  jump?: OpenProfile;
  onPressRow?: (row: ContestParticipantDto) => void;
};

type Props = MemberRowProps &
  Pick<ReturnType<typeof renderProps>, 'renderIcon'> & {
    row: ContestParticipantDto;
    position: number;
  };

/** The style of the figure columns, exported so that column titles can align with them. */
export const COLUMN_STYLE = { width: (width - FIRST_COLUMN_WIDTH) / 4, paddingLeft: 10 };

export const MemberRow = memo(function MemberRow(props: Props) {
  const { row, type, onPressRow } = props;
  const isRank = type === MemberListTypes.Rank;
  const isOwnUser = row.user?.id !== undefined && row.user.id === props.userId;
  const isOwn = isOwnUser && (!isRank || row.id === props.userContestDetailId);
  const style = [
    styles.row,
    { height: props.rowHeight, marginBottom: props.rowMarginBottom },
    props.rowStyle,
  ];
  const cells = (
    <>
      <View style={styles.badge}>
        {props.renderIcon(row.ranking || props.position, isOwn, type)}
      </View>
      <Person {...props} />
      {isRank ? (
        <>
          <Text numberOfLines={1} style={[styles.figure, COLUMN_STYLE]}>
            {row.fantasyPoint ?? 0}分
          </Text>
          <View style={COLUMN_STYLE}>
            <Reward row={row} contestStatus={props.contestStatus} />
          </View>
        </>
      ) : null}
    </>
  );
  if (isOwn || !onPressRow) return <View style={style}>{cells}</View>;
  return (
    <Pressable role="button" style={style} onPress={() => onPressRow(row)}>
      {cells}
    </Pressable>
  );
});

function Person(props: Props) {
  const { row, customizeType } = props;
  const { id, nick } = row.user ?? {};
  const isMember = props.type === MemberListTypes.Member;
  const isUserMade =
    customizeType?.id === CustomizeType.CustomPublic ||
    customizeType?.id === CustomizeType.CustomPrivate;
  const isCreator =
    isMember && isUserMade && id !== undefined && id === props.customizeContestCreator;
  const showsStatus = row.dtoType === 2;
  return (
    <View style={styles.person}>
      <MemberAvatar
        user={row.user}
        isCelebrity={id !== undefined && id === props.celebrityUser?.id}
        jump={props.jump}
      />
      <Text
        numberOfLines={1}
        style={[styles.nick, showsStatus && IsSmallPhone && styles.smallNick]}
      >
        {getSimplifiedNick(nick)}
      </Text>
      {isCreator ? <Text style={styles.creator}>主</Text> : null}
      {isMember && showsStatus ? (
        <JoinStatus hasJoined={row.participateStatus?.id === ParticipatesStatus.Participated} />
      ) : null}
    </View>
  );
}

const JoinStatus = ({ hasJoined }: { hasJoined: boolean }) => (
  <View style={styles.status}>
    <Text style={[styles.statusText, hasJoined ? styles.joined : styles.notJoined]}>
      {hasJoined ? '已加入' : '未加入'}
    </Text>
    {hasJoined ? <Selector checkIconRadius={ws(23)} iconSize={12} style={styles.check} /> : null}
  </View>
);

function Reward({ row, contestStatus }: { row: ContestParticipantDto; contestStatus?: number }) {
  const isSettled = typeof row.awardedPoint === 'number';
  if (contestStatus === ContestStatus.Completed && !isSettled) {
    return <Image source={icons['in-progress-dots']} aria-label="结算中" style={styles.dots} />;
  }
  const amount =
    contestStatus === ContestStatus.Live ? row.estimatedPoint || '--' : row.awardedPoint;
  return (
    <View style={styles.reward}>
      <Text style={styles.figure}>{amount ?? '--'}</Text>
      <Text style={styles.figure}>{row.contestRewardType?.name ?? '奖池'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { width: FIRST_COLUMN_WIDTH, height: 25, overflow: 'hidden' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  nick: { flexShrink: 1, fontSize: 12, color: colors.light.text, textAlign: 'left' },
  smallNick: { fontSize: 9 },
  creator: {
    marginLeft: ws(14),
    padding: 5,
    borderRadius: 2,
    fontSize: 12,
    color: 'white',
    backgroundColor: colors.hues.coin,
    overflow: 'hidden',
  },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    width: ws(190),
    marginLeft: 'auto',
  },
  statusText: { ...fonts.semibold, flexShrink: 0, fontSize: 12 },
  joined: { color: colors.disabled },
  notJoined: { color: colors.action },
  check: {
    marginLeft: 5,
    marginRight: ws(66),
    borderWidth: 2,
    borderColor: 'white',
    backgroundColor: colors.greys.silver,
  },
  figure: { fontSize: 12, color: colors.light.text },
  // In a narrow column the currency moves under the amount.
  reward: {
    flexDirection: 'row',
    alignItems: 'baseline',
    flexWrap: 'wrap',
    columnGap: 3,
    paddingRight: 4,
  },
  dots: { width: 33, height: 9, resizeMode: 'contain' },
});
