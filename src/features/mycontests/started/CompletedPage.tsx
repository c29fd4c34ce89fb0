import { ContestStatus } from '@/foundation/codes/contests';
import { type PageProps, UserContestPagedList } from './UserContestPagedList';

const search = {
  statuses: `${ContestStatus.Canceled},${ContestStatus.Completed}`,
  expand: 'contest,contest-prize_payout,opponents',
  orderBy: 'contest.end_time,user_contest.created_time',
  order: 'desc,asc',
};

export const CompletedPage = (props: PageProps) => (
  <UserContestPagedList {...props} contestStatus="completed" search={search} />
);
