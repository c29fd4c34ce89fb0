import { ContestStatus } from '@/foundation/codes/contests';
import { type PageProps, UserContestPagedList } from './UserContestPagedList';

const search = {
  statuses: `${ContestStatus.Live}`,
  expand: 'contest,contest_template,start_time,opponents',
  orderBy: 'contest.start_time,user_contest.created_time',
  order: 'asc,asc',
};

export const LivePage = (props: PageProps) => (
  <UserContestPagedList {...props} contestStatus="live" search={search} />
);
