/*
 * Renders one contest that the user has entered as a pressable tab in the shared `TabFrame`. The
 * frame's top line gets `Marks`, and the body is whatever `renderMatch` returns, with `Plain`
 * taking over when that is undefined. Whether the user is the contest's own celebrity matters in
 * both places: it swaps the tags for the celebrity's avatar and keeps the body from being drawn as
 * a match. The user's id, the entry counts and the navigation function come in through `context`,
 * so the tab holds no state.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import {
  generateContestName,
  getTotalAvailableTimes,
  isCelebContest,
  isDuel,
  shortenNumber,
} from '@/foundation/contestRules';
import { getSimplifiedName } from '@/foundation/helpers';
import type { ContestDto, UserContestDto } from '@/foundation/records';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { CelebAvatar } from '@/ui/kit/contest/card/CelebAvatar';
import { renderUpcomingHeadToHead } from '@/ui/kit/contest/card/headToHeadBlocks';
import { renderCreatedByUser } from '@/ui/kit/contest/labels/contestLabels';
import { getFeeMark } from '@/ui/kit/contest/tables/feeMark';
import { icons } from '@/ui/kit/registries/icons';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import type { RowContext } from './rowContext';
import { TabFrame, type TabProps, tagLook } from './TabFrame';

/**
 * Without the undefined check, a missing user id would equal the missing id of a contest that has
 * no celebrity, and the contest would pass as the user's own.
 */
const isCelebrityOf = ({ celebrityUser }: ContestDto, userId?: number) =>
  userId !== undefined && celebrityUser?.id === userId;

/**
 * Stricter than `isCelebrityOf`, because the contest's type must be a celebrity one too.
 */
const isOwnRoom = (contest: ContestDto, userId?: number) =>
  isCelebContest(contest.contestType) && isCelebrityOf(contest, userId);

/** An entry in an upcoming contest. A press opens the contest's details. */
export function ContestTab({ entry, isHeader, context, style }: TabProps) {
  // An entry without a contest still renders: its fields are read from an empty object and the id
  // falls back to 0.
  const { contest = {} } = entry;
  const { id = 0, sportsId, contestType } = contest;
  // The counts are keyed by each entry's `contestId` but looked up by `contest.id`, so the two
  // must agree or the count reads 0. Two entries against a limit of 5 are shown as `2/5`.
  const joinedTimes = context.entryCounts.get(contest.id) ?? 0;
  const totalAvailableTimes = getTotalAvailableTimes(contest, context.userId);
  const open = () =>
    context.jump('Lobby.ContestInfo', {
      id,
      title: generateContestName(contest),
      contestType,
      tbg: ContestUIUtils.getContestInfoBg(sportsId),
      sportsId,
      joinedTimes,
      totalAvailableTimes,
    });
  return (
    <TabFrame
      sportsId={sportsId}
      isHeader={isHeader}
      style={style}
      onPress={open}
      marks={<Marks contest={contest} userId={context.userId} />}
    >
      {renderMatch(entry, isHeader, context) ?? (
        <Plain
          contest={contest}
          isHeader={isHeader}
          isOwn={isOwnRoom(contest, context.userId)}
          joined={`${joinedTimes}/${totalAvailableTimes}`}
        />
      )}
    </TabFrame>
  );
}

/** The contest's celebrity or creator, or else its tags. */
function Marks({ contest, userId }: { contest: ContestDto; userId?: number }) {
  if (isCelebrityOf(contest, userId)) {
    // The check above has already established that `celebrityUser` is set. The fallback only
    // satisfies the type checker, which can't see that through the helper.
    const { avatarUrl, nick } = contest.celebrityUser ?? {};
    return (
      <View style={styles.celebrity}>
        <CelebAvatar avatarUrl={avatarUrl} diameter={ws(40)} />
        <Text numberOfLines={1} style={styles.nick}>
          {getSimplifiedName(nick, 16)}
        </Text>
      </View>
    );
  }
  // Just one of the two is shown: the tags appear only if there is no creator label.
  return (
    renderCreatedByUser(contest, 16) ??
    ContestUIUtils.renderTagsBar(contest, true, null, tagLook.tag, tagLook.text)
  );
}

/** Renders the user against the opponent or the celebrity. Returns undefined for other contests. */
function renderMatch(entry: UserContestDto, isHeader: boolean | undefined, context: RowContext) {
  const { contest = {} } = entry;
  const { userId, signedInUserAvatarUrl, jump } = context;
  const isCelebrity = isCelebContest(contest.contestType);
  // A duel is drawn as a match for everyone, a celebrity contest for everyone but its celebrity.
  // If the celebrity has id 8, user 8 gets undefined here, and so `Plain`, while user 3 goes on to
  // the match.
  if (!isDuel(contest) && (!isCelebrity || isOwnRoom(contest, userId))) return undefined;
  return renderUpcomingHeadToHead(
    entry,
    userId,
    signedInUserAvatarUrl,
    isHeader,
    jump,
    isCelebrity && !isDuel,
  );
}

type PlainProps = { contest: ContestDto; isHeader?: boolean; isOwn: boolean; joined: string };

function Plain({ contest, isHeader, isOwn, joined }: PlainProps) {
  const title = generateContestName(contest);
  // `longTitle` comes last in the style list, so its size of 11 wins even over the header's 15,
  // while the header's line height stays. A title of 19 characters keeps its normal size.
  const isLong = IsSmallPhone && title.length >= 20;
  // A missing fee or head count is treated as 0, but a missing maximum stays undefined and is left
  // to the `'-'` fallback below.
  const { curParticipant = 0, maxParticipant, entryFee = 0 } = contest;
  const currency = getFeeMark(contest);
  // The start time appears only in a header. A celebrity's own room shows neither the start time
  // nor the joined count.
  return (
    <>
      <View style={styles.heading}>
        <Text
          numberOfLines={1}
          style={[styles.title, isHeader && styles.headerTitle, isLong && styles.longTitle]}
        >
          {title}
        </Text>
        {isHeader && !isOwn ? (
          <Text style={styles.start}>
            <DateTime time={contest.startTime} />
            开赛
          </Text>
        ) : null}
      </View>
      <View style={styles.figures}>
        <Figure icon={currency.icon} text={`${entryFee}${currency.name}`} />
        <Figure
          icon={icons.participant}
          text={`${shortenNumber(curParticipant)} / ${shortenNumber(maxParticipant) ?? '-'}`}
        />
        {isOwn ? null : <Text style={styles.figure}>已参赛 {joined}</Text>}
      </View>
    </>
  );
}

const Figure = ({ icon, text }: { icon: ImageSourcePropType; text: string }) => (
  <View style={styles.marked}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.figure}>{text}</Text>
  </View>
);

/**
 * The title may shrink and the start time may not, so a long title is cut while the time stays
 * whole.
 */
const styles = StyleSheet.create({
  celebrity: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  nick: { ...fonts.regular, fontSize: 11, color: colors.dark.quiet },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  title: { ...fonts.medium, flexShrink: 1, fontSize: 12, lineHeight: 18, color: colors.dark.text },
  headerTitle: { fontSize: 15, lineHeight: 22 },
  longTitle: { fontSize: 11 },
  start: { ...fonts.regular, flexShrink: 0, fontSize: 11, color: colors.dark.quiet },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  marked: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  icon: { width: 12, height: 12, resizeMode: 'contain', tintColor: colors.dark.quiet },
  figure: { ...fonts.regular, fontSize: 11, lineHeight: 16, color: colors.dark.quiet },
});
