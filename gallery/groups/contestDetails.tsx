/*
 * Exports the gallery group for the parts of a contest's detail view: rules, games, prizes, member
 * lists and a promotion popup. The constants above the group are built once, when the module
 * loads, and several samples share them. Two sets of props for the member list are spread into its
 * samples, which then add or override a single prop to show another state. Most samples go through
 * `onLight`, which puts the element on a white area of a given height.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  ContestStatus,
  CustomizeType,
  height,
  IsSmallPhone,
  SportsIdMap,
} from '@/foundation/constants';
import type { ContestParticipantDto, GamesMap } from '@/foundation/records';
import { GameTeamList, GameTeamListDisplay } from '@/ui/kit/contest/lists/GameTeamList';
import { MemberList, MemberListTypes } from '@/ui/kit/contest/lists/MemberList';
import { PrizeList } from '@/ui/kit/contest/lists/PrizeList';
import { PromotionPopup } from '@/ui/kit/contest/PromotionPopup';
import { ContestRule } from '@/ui/kit/contest/rules/ContestRule';
import { RulesCelebRoom } from '@/ui/kit/contest/rules/RulesCelebRoom';
import { RulesLateSwap } from '@/ui/kit/contest/rules/RulesLateSwap';
import { RulesPoisonRoom } from '@/ui/kit/contest/rules/RulesPoisonRoom';
import * as logos from '@/ui/kit/registries/teamLogos';
import { contests } from '../contestSamples';
import { type Group, Sample } from '../Sample';
import { avatars, longName, nothing, picture } from '../samples';

const start = contests.Free.startTime ?? '';
/**
 * Seven days of 86,400,000 milliseconds, 604,800,000 in total, are added to the time at which the
 * module loads. The value is not renewed on rendering, so the distance shrinks slightly while the
 * gallery stays open.
 */
const nextWeek = new Date(Date.now() + 7 * 86_400_000).toISOString();
const ranks = [1, 2, 10, 100, 1000];
/**
 * Amounts and ranks are paired by position: 1000 goes to rank 1, 250 to rank 10 and 60 to rank
 * 1000. `ranks` must be at least as long as the amounts, or the last prizes get an undefined rank.
 * The gaps between the ranks give the list ranges to deal with, not just consecutive places.
 */
const payouts = [1000, 500, 250, 125, 60].map((amount, index) => ({ rank: ranks[index], amount }));

/**
 * Index 0 is falsy, so the first game gets `nextWeek` and the other two get `start`.
 */
const games = ['1', '2', '3'].map((uniqueId, index) => ({
  uniqueId,
  dateTime: index ? start : nextWeek,
}));
/**
 * Looked up by a game's `uniqueId`; numeric keys are strings at run time, so `1` matches '1'. Game
 * '3' has no entry, which makes the samples cover a game whose teams are not known.
 */
const gamesMap: GamesMap = {
  1: {
    team1Logo: logos.nbaLogos.LAL,
    team1Alias: '湖人',
    vsChar: '@',
    team2Logo: logos.nbaLogos.BOS,
    team2Alias: '凯尔特人',
  },
  2: {
    team1Logo: logos.eplLogos.ARS,
    team1Alias: longName,
    vsChar: 'vs',
    team2Logo: logos.eplLogos.LIV,
    team2Alias: '利物浦',
  },
};

const nicks = ['阿强', longName, 'Zembrix', '球迷一号', '', 'superstar_of_the_league_2026'];
/**
 * Props vary with the index so that one list covers many cases. Estimated points go 12500, 6500,
 * 500 and then 0; awarded points go 900, 600, 300 and are then absent. Odd indexes have no avatar,
 * and even ones read `avatars` at 0, 2 and 4, so that array needs at least five entries or loading
 * the module throws.
 */
const members: ContestParticipantDto[] = nicks.map((nick, index) => ({
  id: 100 + index,
  user: { id: index + 1, nick, avatarUrl: index % 2 ? undefined : avatars[index].avatarUrl },
  participateStatus: { id: index % 2 },
  ranking: index + 1,
  fantasyPoint: 312.5 - 20 * index,
  estimatedPoint: index < 3 ? 12500 - 6000 * index : 0,
  awardedPoint: index < 3 ? 900 - 300 * index : undefined,
  contestRewardType: { id: 1, name: '金币' },
}));
/**
 * User 2 and detail id 101 point to the same row, the second of `members`, while the celebrity is
 * the first. Keep the two ids in step when changing `members`. Six rows of 58 take 348, which fits
 * the height of 360 given below. `contestStatus` is left out because each sample using these props
 * sets its own.
 */
const ranking = {
  list: members,
  type: MemberListTypes.Rank,
  rowHeight: 58,
  userId: 2,
  userContestDetailId: 101,
  celebrityUser: { id: 1 },
  jump: nothing,
  onPressRow: nothing,
};
/**
 * Here the user, the celebrity and the creator are three different rows: the third, the second and
 * the first. Six rows of 43 take 258, within the 265 given to the samples.
 */
const participants = {
  list: members,
  type: MemberListTypes.Member,
  rowHeight: 43,
  userId: 3,
  celebrityUser: { id: 2 },
  customizeType: { id: CustomizeType.CustomPublic },
  customizeContestCreator: 1,
  jump: nothing,
};

/**
 * `size` is the height of the sample, and `flex: 1` lets the white area grow into it. Content that
 * gets taller, for instance through a new row, needs a larger number at its call.
 */
const onLight = (size: number, element: ReactNode) => (
  <Sample ground="light" height={size}>
    <View style={{ flex: 1, backgroundColor: 'white' }}>{element}</View>
  </Sample>
);

export const contestDetails: Group = {
  name: 'contestDetails',
  samples: [
    [
      'ContestRule',
      onLight(
        100,
        <ContestRule
          startTime={start}
          entryFee={10}
          curParticipant={35}
          maxParticipant={10000}
          totalPrize={1800}
          rewardTypeName="金币"
        />,
      ),
    ],
    [
      'ContestRule on dark ground, in a week, without a limit',
      <Sample key="">
        <ContestRule
          textColor="white"
          startTime={nextWeek}
          entryFee={10}
          curParticipant={35}
          totalPrize={20000}
        />
      </Sample>,
    ],
    ['GameTeamList', onLight(290, <GameTeamList games={games} gamesMap={gamesMap} />)],
    [
      'GameTeamList, grid',
      onLight(
        300,
        <GameTeamList games={games} gamesMap={gamesMap} displayMode={GameTeamListDisplay.Grid} />,
      ),
    ],
    [
      'PrizeList, gold',
      onLight(220, <PrizeList prizePayouts={payouts} rewardTypeId={1} rowMarginBottom={5} />),
    ],
    [
      'PrizeList, one prize in tickets',
      onLight(100, <PrizeList prizePayouts={[{ rank: 3, amount: 125000 }]} />),
    ],
    [
      'MemberList, ranking of a live contest',
      onLight(360, <MemberList {...ranking} contestStatus={ContestStatus.Live} />),
    ],
    [
      'MemberList, ranking of a completed contest',
      onLight(360, <MemberList {...ranking} contestStatus={ContestStatus.Completed} />),
    ],
    ['MemberList, members', onLight(265, <MemberList {...participants} />)],
    [
      'MemberList, members who were asked to join',
      onLight(
        265,
        <MemberList {...participants} list={members.map(row => ({ ...row, dtoType: 2 }))} />,
      ),
    ],
    [
      'RulesCelebRoom',
      onLight(
        IsSmallPhone ? 390 : 440,
        <RulesCelebRoom
          celebrityUser={{ id: 1, nick: longName, avatarUrl: picture(80, 80, '#00BA6B') }}
          rewardPercentage={12.5}
        />,
      ),
    ],
    [
      'RulesPoisonRoom with the prizes',
      onLight(
        520,
        <RulesPoisonRoom>
          <PrizeList prizePayouts={payouts} rewardTypeId={1} rowMarginBottom={5} />
        </RulesPoisonRoom>,
      ),
    ],
    ['RulesLateSwap', onLight(320, <RulesLateSwap sportsId={SportsIdMap.EPL} />)],
    [
      'PromotionPopup',
      <Sample key="" height={height}>
        <PromotionPopup
          startTimeStr="06月03日08:05"
          activityRewards={[
            { name: '100', rewardAmount: 10 },
            { name: '500', rewardAmount: 60 },
            { name: '1000', rewardAmount: 150 },
          ]}
          onCloseHandler={nothing}
        />
      </Sample>,
    ],
  ],
};
