import { ContestStatus } from '@/foundation/constants';

type Contest = {
  status?: number;
  entryFee?: number;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  hasNoLineups: boolean;
  /** Whether a rewarded video is there to be shown. */
  isVideoOffered: boolean;
};

/** Why nobody, or not this user, can enter any more. */
function getStateText({ status, joinedTimes, totalAvailableTimes }: Contest): string | undefined {
  if (status === ContestStatus.Live || status === ContestStatus.Completed) return '竞赛已开始';
  const isLimited = joinedTimes !== undefined && totalAvailableTimes !== undefined;
  if (isLimited && joinedTimes >= totalAvailableTimes) return '已参赛';
  return status === ContestStatus.Full ? '竞赛已满' : undefined;
}

/** What the footer of a contest offers: a closed contest, a video first, or a lineup. */
export function getFooterState(contest: Contest) {
  const stateText = getStateText(contest);
  if (stateText) return { kind: 'closed', stateText, canReuse: false } as const;
  if (contest.isVideoOffered && contest.entryFee === 0) {
    return { kind: 'video', canReuse: false } as const;
  }
  return { kind: 'open', canReuse: !contest.hasNoLineups } as const;
}
