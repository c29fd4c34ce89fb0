import { getStartTime, getTotalAvailableTimes } from '@/foundation/contestRules';
import type { ContestDto, UserInfoDto } from '@/foundation/records';
import type { ContestEnterSuccessParams } from '@/shell/navigation/routes';
import type { PlayerRecord } from '../players/types';

export type Entered = {
  /** The contest as it was before this entry. */
  contest: ContestDto;
  user: Partial<UserInfoDto>;
  lineup: readonly PlayerRecord[];
  title?: string;
  /** The id of the saved lineup, used to enter more contests. */
  lineupId?: unknown;
  gamesGroupingId?: number;
};

/** Builds the route parameters of the success screen. */
export const toSuccessParams = (entered: Entered): ContestEnterSuccessParams => {
  const { contest, user, lineup, title, lineupId, gamesGroupingId } = entered;
  return {
    context: {
      contestInfo: {
        contestStartTime: getStartTime(contest),
        curParticipant: contest.curParticipant ?? 0,
        maxParticipant: contest.maxParticipant ?? 0,
        rewardTypeName: contest.rewardType?.name ?? '',
        sportsId: contest.sportsId ?? 0,
        totalAllowedMultiEntry: getTotalAvailableTimes(contest, user.id),
        totalPrize: contest.totalPrize ?? 0,
        lineupTemplateId: contest.lineupTemplateId,
      },
      nick: user.nick,
      numberOfEntries: contest.userEntryCount ?? 0,
      lineup: [...lineup],
    },
    footerContext: {
      lineupId: typeof lineupId === 'number' ? lineupId : undefined,
      gamesGroupingId,
    },
    title,
  };
};
