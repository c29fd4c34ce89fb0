import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { useIsOnTop } from '@/platform/navigation';
import { getCurrentUserContests } from '@/service/endpoints/userContests';
import { selectIsSignedIn } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';

/** Requests all upcoming entries in one page, ordered by start time. */
const search = {
  statuses: [ContestStatus.Upcoming, ContestStatus.Full].join(','),
  expand:
    'user_defined_contest,contest,contest_template,start_time,opponents,contest-contest_tag' +
    '&pageNo=1&pageSize=999&orderBy=contest.start_time,user_contest.created_time&order=asc,asc',
};

/** Loads the user's upcoming entries. `isShown` is true while their page is the selected one. */
export function useUpcomingContests(isShown: boolean) {
  const isSignedIn = useSelector(selectIsSignedIn);
  // The tab is mounted at start-up, but loads only once it has been opened.
  const isOnTop = useIsOnTop();
  const [wasOpened, setWasOpened] = useState(false);
  if (isOnTop && !wasOpened) setWasOpened(true);

  return useRequest(getCurrentUserContests, isSignedIn && wasOpened ? search : undefined, {
    reloadOnAppear: isShown,
  });
}
