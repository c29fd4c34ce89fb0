import { isCelebContest } from '@/foundation/contestRules';
import { gamesOf, tryGetSameTournamentName } from '@/foundation/gameMaps';
import type { ContestDto, GameDto } from '@/foundation/records';

/** The data of a contest's detail screen. A pending head-to-head match builds its own. */
export type ContestInfoContext = Pick<
  ContestDto,
  | 'createdBy'
  | 'celebrityUser'
  | 'status'
  | 'startTime'
  | 'entryFee'
  | 'entryFeeTypesSet'
  | 'curParticipant'
  | 'maxParticipant'
  | 'totalPrize'
  | 'contestType'
  | 'lateSwap'
  | 'customizeType'
  | 'prizePayouts'
  | 'gamesMap'
> & {
  /** Set when all games belong to the same tournament. */
  singleTournamentName?: string;
  /** The celebrity's share of the prize. */
  celebRewardPercentage?: number;
  rewardTypeId?: number;
  rewardTypeName?: string;
  opponentsList?: ContestDto['participants'];
  games?: GameDto[];
};

export type ContestInfoFooterContext = {
  /** Without both counts there is no limit on entries. */
  joinedTimes?: number;
  totalAvailableTimes?: number;
  onEnterSetLineupPress: (joinedTimes?: number, totalAvailableTimes?: number) => void;
  onEnterReuseLineupPress?: (joinedTimes?: number, totalAvailableTimes?: number) => void;
};

export const tryGetSameTournament = (contest: ContestDto): string | undefined =>
  tryGetSameTournamentName(gamesOf(contest));

/** In a celebrity room, sorts the celebrity's entries to the top. */
function getOpponents({ participants, contestType, celebrityUser }: ContestDto) {
  if (!isCelebContest(contestType) || !celebrityUser?.id) return participants;
  const isCelebrity = (entry: { user?: { id?: number } }) => entry.user?.id === celebrityUser.id;
  return (
    participants && [
      ...participants.filter(isCelebrity),
      ...participants.filter(entry => !isCelebrity(entry)),
    ]
  );
}

const DEFAULT_REWARD_PERCENTAGE = 10;

export const toInfoContext = (
  contest: ContestDto,
  celebRewardPercentage = DEFAULT_REWARD_PERCENTAGE,
): ContestInfoContext => ({
  ...contest,
  singleTournamentName: tryGetSameTournament(contest),
  celebRewardPercentage,
  rewardTypeId: contest.rewardType?.id,
  rewardTypeName: contest.rewardType?.name,
  opponentsList: getOpponents(contest),
  games: gamesOf(contest),
});
