/*
 * Exports the gallery group for the small marks found on contest cards: countdowns, fee and
 * participant labels, tag bars, progress bars, head-to-head blocks and a match button. Some marks
 * are components, but many are plain functions that return elements, and these are called while
 * the module loads. Their arguments are therefore fixed from then on, and an exception in one of
 * them would stop the whole module from loading. The contests passed in cover a full match, one
 * without an opponent, one still pending and a celebrity's room.
 */
import { Text, View } from 'react-native';
import { ContestType, CustomizeType, UserDefinedContestType } from '@/foundation/constants';
import type { UserContestDto } from '@/foundation/records';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { CelebAvatar } from '@/ui/kit/contest/card/CelebAvatar';
import { renderHeadToHead } from '@/ui/kit/contest/card/headToHead';
import {
  renderPendingHeadToHead,
  renderUpcomingHeadToHead,
} from '@/ui/kit/contest/card/headToHeadBlocks';
import { MatchMakeButton } from '@/ui/kit/contest/card/MatchMakeButton';
import { renderContestLabel, renderCreatedByUser } from '@/ui/kit/contest/labels/contestLabels';
import { EntryFeeLabel } from '@/ui/kit/contest/labels/EntryFeeLabel';
import { ParticipantsLabel } from '@/ui/kit/contest/labels/ParticipantsLabel';
import { PillLabel } from '@/ui/kit/contest/labels/PillLabel';
import { QualifyingDays } from '@/ui/kit/contest/labels/QualifyingDays';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import { UiUtils } from '@/ui/kit/contest/UiUtils';
import { contests } from '../contestSamples';
import { Row } from '../Row';
import { type Group, Sample } from '../Sample';
import { longName, picture } from '../samples';

/**
 * Gives a moment as whole seconds since the Unix epoch, the unit `comingTime` takes; `Date.now()`
 * counts milliseconds, hence the division by 1000. The calls run at load time, so the countdowns
 * start there and not when the group is opened. The offsets are picked by their parts: 7509 is 2 h
 * 5 min 9 s, 2703 is 45 min 3 s, 97,200 is 27 hours, 18,428 is 5 h 7 min 8 s, and 400,000 is 4
 * days 15 h 6 min 40 s. The sample for a finished countdown passes a fixed past moment instead.
 */
const inSeconds = (seconds: number) => Math.trunc(Date.now() / 1000) + seconds;
const me = picture(80, 80, '#2A6EFF');
const other = { id: 2, nick: '对手', avatarUrl: picture(80, 80, '#F34242') };

/**
 * Copied before the title is replaced, so the shared sample keeps its own title in the other
 * groups.
 */
const contest = { ...contests['One against one'], title: longName };
/**
 * The calls below pass 1 as the user's id, so the first opponent is the user and the second the
 * rival. The first has no `user` object; the user's picture is passed separately as `me`.
 */
const duel: UserContestDto = {
  contest,
  opponents: [{ userId: 1 }, { userId: 2, user: other }],
};
/**
 * The user is the sole entry, so there is no rival to draw; this covers a match still waiting for
 * its second player.
 */
const lonely: UserContestDto = { contest, opponents: [{ userId: 1 }] };
/**
 * Has no `contest` at all: the fee and start time sit at the top level and the prize in
 * `contestTemplate`. Code that draws it cannot take those values from `contest` as it would for
 * `duel`.
 */
const pending: UserContestDto = {
  entryFee: 20,
  startTime: contest.startTime,
  contestTemplate: { amount: 36, rewardType: { id: 1, name: '金币' } },
};
const celebrity: UserContestDto = { contest: { ...contests['Celebrity room'], title: longName } };

/**
 * Three style arguments, spread in this order after the leading ones: five arguments reach
 * `renderTagsBar` and four the variant for user-defined contests. `as const` makes this a tuple;
 * TypeScript rejects spreading an ordinary array into fixed parameters.
 */
const tagLook = [
  {},
  { backgroundColor: '#33374c' },
  { color: 'white', fontSize: 10, fontFamily: 'PingFangSC-Regular' },
] as const;
/**
 * Each entry sets a different mix of the fields that tags can depend on; the first has no
 * `contestType`, and the last two differ in nothing but that. The JSON text of an entry serves as
 * its React key, so two equal entries would clash.
 */
const bars = [
  { maxParticipant: 2 },
  { contestType: ContestType.HeadToHead, guranteeToRun: true, multiEntry: 2, maxParticipant: 8 },
  { contestType: ContestType.Percentage, maxParticipant: 8, prizePayouts: [{}], multiEntry: 2 },
  { contestType: ContestType.Free, maxParticipant: 100, guranteeToRun: true },
  { contestType: ContestType.CelebrityRoom, maxParticipant: 100 },
  { contestType: ContestType.SuperstarLineup, maxParticipant: 100 },
];

/**
 * Taken off their object and called without it, so this works as long as neither function relies
 * on `this`.
 */
const { renderProgressBar, renderSimpleProgressBar } = UiUtils;

/**
 * In the sample with sports, both lookups by id are followed by `?.`. An id without an icon or a
 * title leaves its part of the text empty instead of throwing.
 */
export const contestMarks: Group = {
  name: 'contestMarks',
  samples: [
    [
      'TimeCounter, lite: hours, minutes, and more than a day',
      <Sample key="">
        <Row>
          <TimeCounter lite comingTime={inSeconds(7509)} />
          <TimeCounter lite comingTime={inSeconds(2703)} />
          <TimeCounter lite comingTime={inSeconds(97_200)} />
        </Row>
      </Sample>,
    ],
    [
      'TimeCounter: hours, days on cards, over',
      <Sample key="" height={130}>
        <TimeCounter comingTime={inSeconds(18_428)} />
        <TimeCounter
          useCardBackground
          comingTime={inSeconds(400_000)}
          numberStyle={{ color: '#1f2230' }}
        />
        <TimeCounter useCardBackground comingTime={1_700_000_000} />
      </Sample>,
    ],
    [
      'Fee and participants on dark ground, and PillLabel',
      <Sample key="">
        <Row>
          <EntryFeeLabel useDarkTheme showEntryFeeName entryFee={20} entryFeeType={1} />
          <EntryFeeLabel useDarkTheme entryFee={0} />
          <EntryFeeLabel useDarkTheme entryFee={5} entryFeeType={2} appendText="/注" />
          <ParticipantsLabel useDarkTheme curParticipant={12} />
          <PillLabel text="挑战赛战绩" />
          <QualifyingDays days={3} />
          <QualifyingDays days={7} dark />
        </Row>
      </Sample>,
    ],
    [
      'Tag bars',
      <Sample key="">
        <Row>
          {bars.map(bar => (
            <View key={JSON.stringify(bar)}>
              {ContestUIUtils.renderTagsBar(bar, true, ...tagLook)}
            </View>
          ))}
          {ContestUIUtils.renderTagsBarForUserDefinedContest(
            UserDefinedContestType.HeadToHead,
            ...tagLook,
          )}
        </Row>
      </Sample>,
    ],
    [
      'Bars',
      <Sample key="">
        <Row>
          {renderSimpleProgressBar(120, 240, '#576682', '#41465f', 165, 17, '#6A6E86')}
          {renderSimpleProgressBar(0, 240, '#576682', '#41465f', 165, 17, '#6A6E86')}
          {renderProgressBar(3, 8, '#00ecbc', '#dce4ea', 200, 12)}
          {renderProgressBar(3, 8, '#00ecbc', '#dce4ea', 200, 12, null, true)}
        </Row>
      </Sample>,
    ],
    [
      'Head to head',
      <Sample key="">
        <Row>
          {renderHeadToHead({ widthScaleAmount: 75 })}
          {renderHeadToHead({ widthScaleAmount: 75, userAvatarUrl: me, withAccent: true })}
          {renderContestLabel({ item: duel, userId: 1, signedInUserAvatarUrl: me })}
          {renderContestLabel({ item: celebrity, userId: 1, signedInUserAvatarUrl: me })}
          <CelebAvatar avatarUrl={me} />
        </Row>
      </Sample>,
    ],
    [
      "Labels: a celebrity's own room, and a contest of many",
      <Sample key="">
        {renderContestLabel({ item: celebrity, userId: 9 })}
        {renderContestLabel({ item: { contest: { title: longName } }, userId: 1 })}
      </Sample>,
    ],
    [
      'Upcoming and pending matches, folded and unfolded',
      <Sample key="">
        <View style={{ height: 60 }}>{renderUpcomingHeadToHead(duel, 1, me)}</View>
        <View style={{ height: 60 }}>{renderPendingHeadToHead(pending, me)}</View>
        <View style={{ height: 80 }}>{renderUpcomingHeadToHead(lonely, 1, me, true)}</View>
        <View style={{ height: 80 }}>
          {renderUpcomingHeadToHead(celebrity, 1, me, true, undefined, true)}
        </View>
      </Sample>,
    ],
    [
      'Creator, sports',
      <Sample key="">
        <Row>
          {renderCreatedByUser({
            customizeType: { id: CustomizeType.CustomPrivate },
            createdByUser: { nick: longName, avatarUrl: me },
          })}
          {[1, 11, 22].map(id => (
            <Text key={id} style={{ color: 'white' }}>
              {ContestUIUtils.getSportsAllLoadIcon(id)?.('#D4D5DD')}
              {ContestUIUtils.getSportsUiContextBySportsId(id)?.title}
            </Text>
          ))}
        </Row>
      </Sample>,
    ],
    [
      'MatchMakeButton',
      <Sample key="" height={140}>
        <MatchMakeButton signedInUserAvatarUrl={me} />
        <MatchMakeButton disabled />
      </Sample>,
    ],
  ],
};
