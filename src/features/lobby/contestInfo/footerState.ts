import { ContestStatus } from '@/foundation/constants';

type Contest = {
  status?: number;
  entryFee?: number;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  hasNoLineups: boolean;
  /** Whether a rewarded video is loaded and may be shown. */
  isVideoOffered: boolean;
};

/** The label of the disabled entry button, or undefined while the user can still enter. */
function getStateText({ status, joinedTimes, totalAvailableTimes }: Contest): string | undefined {
  if (status === ContestStatus.Canceled) return '竞赛取消';
  if (status === ContestStatus.Live || status === ContestStatus.Completed) return '竞赛已开始';
  const isLimited = joinedTimes !== undefined && totalAvailableTimes !== undefined;
  if (isLimited && joinedTimes >= totalAvailableTimes) return '已参赛';
  return status === ContestStatus.Full ? '竞赛已满' : undefined;
}

/** Decides the footer's state: closed, watch a video first, or open for entries. */
export function getFooterState(contest: Contest) {
  const stateText = getStateText(contest);
  if (stateText) return { kind: 'closed', stateText, canReuse: false } as const;
  if (contest.isVideoOffered && contest.entryFee === 0) {
    return { kind: 'video', canReuse: false } as const;
  }
  return { kind: 'open', canReuse: !contest.hasNoLineups } as const;
}
