/*
 * Renders a duel as a block with both avatars, the fee and the prize, for matches still waiting
 * for an opponent and for matches about to begin. Both exported functions reduce their different
 * records to the same props and hand them to `Block`, which knows nothing about opponents.
 * `isExpanded` affects both the layout and the avatar size, so it is used once in `Block` and once
 * in `sizeOf`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { widthScale } from '@/foundation/constants';
import type { ContestDto, TimeText, UserContestDto } from '@/foundation/records';
import { icons } from '../../registries/icons';
import { DateTime } from '../../text/DateTime';
import { colors } from '../../theme';
import { ws } from '../../units';
import { getFeeMark } from '../tables/feeMark';
import { findHeadToHeadOpponent, type OpenProfile, renderHeadToHead } from './headToHead';

type BlockProps = {
  isExpanded: boolean;
  headToHead: ReactNode;
  /**
   * Shown in the expanded layout only.
   */
  startTime?: TimeText;
  /**
   * Kept to two fields so that a pending match, whose fee sits on the entry itself, can pass a
   * small object instead of a contest.
   */
  contest: Pick<ContestDto, 'entryFee' | 'entryFeeTypesSet'>;
  prize: string;
};

/** A match with its fee and prize: stacked when expanded, otherwise in one line. */
function Block({ isExpanded, headToHead, startTime, contest, prize }: BlockProps) {
  // Both style sheets must define the same keys, since the markup reads them through `look`
  // without knowing which one it has.
  const look = isExpanded ? expanded : compact;
  const currency = getFeeMark(contest);
  return (
    <View style={look.block}>
      <View style={look.inner}>
        <View style={styles.row}>
          {headToHead}
          {isExpanded ? (
            <Text style={styles.start}>
              <DateTime time={startTime} />
              开赛
            </Text>
          ) : null}
        </View>
        <View style={[styles.row, look.stakes]}>
          <View style={[styles.row, look.fee]}>
            <Image source={currency.icon} style={styles.mark} />
            <Text numberOfLines={1} style={styles.stake}>
              {`${contest.entryFee ?? 0}${currency.name}`}
            </Text>
          </View>
          <View style={styles.row}>
            <Image source={icons.trophy} style={[styles.mark, styles.trophy]} />
            <Text numberOfLines={1} style={styles.stake}>
              {prize}
            </Text>
          </View>
        </View>
      </View>
    </View>
  );
}

/** The card's height is fixed, so on wide phones the avatars stop growing at this diameter. */
const MAX_AVATAR = 30;

/**
 * The result is in design units because `renderHeadToHead` scales it with `ws`; dividing the cap
 * by `widthScale` cancels that scaling. At a scale of 0.4 the cap is 75, so an expanded block
 * keeps 68. At 0.5 the cap is 60, so 68 is cut to 60, which is 30 on screen.
 */
const sizeOf = (isExpanded: boolean) => Math.min(isExpanded ? 68 : 60, MAX_AVATAR / widthScale);

/** A match that still waits for an opponent. */
export function renderPendingHeadToHead(
  entry: UserContestDto,
  userAvatarUrl?: string | null,
  isExpanded = false,
) {
  // The prize is described by the template, whereas the fee and the start time are read from the
  // entry. The empty object keeps an entry without a template from throwing here.
  const { amount = '', rewardType } = entry.contestTemplate ?? {};
  return (
    <Block
      isExpanded={isExpanded}
      headToHead={renderHeadToHead({
        widthScaleAmount: sizeOf(isExpanded),
        userAvatarUrl,
        withAccent: true,
      })}
      startTime={entry.startTime}
      contest={{ entryFee: entry.entryFee }}
      prize={`${amount}${rewardType?.name ?? ''}`}
    />
  );
}

/** A match that has not begun, against another user or a celebrity. */
export function renderUpcomingHeadToHead(
  userContest: UserContestDto,
  userId?: number,
  userAvatarUrl?: string | null,
  isExpanded = false,
  jump?: OpenProfile,
  isCelebrityRoom = false,
) {
  const { contest = {} } = userContest;
  const { celebrityUser } = contest;
  // A celebrity is stored on the contest itself, so no search is needed. Otherwise the opponent is
  // the second entry if the user is first, and the first entry in any other case, including when
  // the user isn't found. A contest that isn't a duel yields no opponent, and the question mark is
  // drawn.
  const opponent = isCelebrityRoom
    ? { opponentUserId: celebrityUser?.id, opponentAvatarUrl: celebrityUser?.avatarUrl }
    : findHeadToHeadOpponent(userContest, userId);
  return (
    <Block
      isExpanded={isExpanded}
      headToHead={renderHeadToHead({
        widthScaleAmount: sizeOf(isExpanded),
        userAvatarUrl,
        ...opponent,
        withAccent: !isCelebrityRoom,
        jump,
        isCelebrityRoom,
      })}
      startTime={contest.startTime}
      contest={contest}
      prize={`${contest.totalPrize ?? 0}`}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  start: { marginLeft: 12, fontSize: ws(28), color: 'white' },
  mark: {
    width: 13,
    height: 13,
    marginRight: 2,
    tintColor: colors.greys.slate,
    resizeMode: 'contain',
  },
  trophy: { marginBottom: 1 },
  stake: { marginLeft: 1, fontSize: 11, lineHeight: 14, color: colors.greys.slate },
});

/**
 * In both layouts `fee` has a fixed width, so the trophy starts at the same offset however long
 * the fee is.
 */
const expanded = StyleSheet.create({
  block: { flexDirection: 'column', marginLeft: 28 },
  inner: { flexDirection: 'column', alignItems: 'flex-start' },
  stakes: { paddingTop: 2 },
  fee: { width: ws(155) },
});

const compact = StyleSheet.create({
  block: { flexDirection: 'row', marginLeft: -3 },
  inner: { flexDirection: 'row', alignItems: 'center' },
  stakes: { paddingLeft: 5 },
  fee: { width: ws(130) },
});
