import { ModalContestRule } from '@/features/lobby';
import { ContestRewardType, CustomizeType } from '@/foundation/codes/contests';
import type { CodeDto } from '@/foundation/records';
import { createCustomContest } from '@/service/endpoints/community';
import type { Jump, OwnEntry, RouteParams } from '@/shell/navigation/routes';
import { CustomContestPrizeOptions } from './CustomContestPrizeOptions';
import { calculatePrizes, constructTitle, type Stakes, type Wager } from './prizes';

/** What has been chosen by the time the creator picks a league. */
type Room = {
  sportsId: number;
  participants: number;
  invitedUserIds: number[];
  payoutPercentage: number;
  supportedPayoutRewardTypes?: CodeDto[];
  /** The left button of the success screen. */
  exit: { leftFooterButtonText: string; onLeftFooterButtonPress: () => void };
};

/** The params that make a lineup screen create the contest and show it on the success screen. */
function ownEntry({ invitedUserIds, exit }: Room, stakes: Stakes): OwnEntry {
  const { entryFee, prizePayoutDto, rewardType, participants: maxParticipant } = stakes;
  const { pool, unit } = calculatePrizes(stakes);
  return {
    createContest: ({ data: { gamesGroupingId, lineupPositions }, ...callbacks }) =>
      createCustomContest({
        ...callbacks,
        data: {
          entryFee,
          gamesGroupingId,
          lineupPositions,
          maxParticipant,
          guranteeToRun: false,
          prizePayoutDto,
          invitedUserIds,
          rewardType,
        },
      }),
    transformJumpRouterParams: ({ context, footerContext }, reply) => ({
      title: constructTitle(stakes),
      context: {
        ...context,
        numberOfEntries: 0,
        contestInfo: {
          ...context.contestInfo,
          curParticipant: 0,
          maxParticipant,
          rewardTypeName: unit,
          totalAllowedMultiEntry: 1,
          totalPrize: pool,
        },
      },
      footerContext: {
        ...footerContext,
        ...exit,
        lineupId: reply?.userLineupId ?? footerContext?.lineupId,
      },
    }),
  };
}

/**
 * The parameters that turn the one-against-one screen into the setup of a user's own contest: it
 * shows the prize options in place of its wagers, and its lineup screens create the contest.
 */
export function toMatchMakeParams(room: Room, jump: Jump): RouteParams['Lobby.MatchMake'] {
  const { sportsId, participants, payoutPercentage } = room;
  // `CustomContestPrizeOptions` replaces these values on mount and after each change.
  let stakes: Stakes = {
    participants,
    payoutPercentage,
    entryFee: 0,
    rewardType: ContestRewardType.GoldCoin,
  };
  const onSelectWagerItems = (wager: Wager) => {
    stakes = { ...stakes, ...wager };
  };

  return {
    sportsId,
    renderWager: () => (
      <CustomContestPrizeOptions
        payoutPercentage={payoutPercentage}
        supportedPayoutRewardTypes={room.supportedPayoutRewardTypes}
        totalParticipants={participants}
        onSelectItem={onSelectWagerItems}
      />
    ),
    renderModalContestRule: subType => (
      <ModalContestRule
        userDefinedContestType={CustomizeType.CustomPrivate}
        subType={subType}
        sportsId={sportsId}
      />
    ),
    onSubmitLineup: (
      _name,
      selectedLineupTemplate,
      selectedContestGroup,
      selectedContestTemplate,
    ) =>
      jump('Lobby.MatchMakeSetLineup', {
        ...ownEntry(room, stakes),
        title: constructTitle(stakes),
        contestName: constructTitle(stakes),
        selectedLineupTemplate,
        selectedContestGroup,
        selectedContestTemplate,
        entryFee: stakes.entryFee,
      }),
    onReuseLineup: (gamesGroupingId, _name, contest, onSetLineupPress) =>
      jump('Lobby.ReuseLineup', {
        ...ownEntry(room, stakes),
        title: constructTitle(stakes),
        gamesGroupingId,
        contest: { ...contest, entryFee: stakes.entryFee },
        onSetLineupPress,
      }),
  };
}
