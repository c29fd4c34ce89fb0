import { useCallback, useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import type { UserContestBuckets } from '@/foundation/records';
import { getCurrentUserContests } from '@/service/endpoints/userContests';
import { removeFetchResult } from '@/service/httpAction';
import {
  type RootState,
  selectIsSignedIn,
  selectResult,
  selectUserInfo,
} from '@/service/selectors';

const selectContests = selectResult('getCurrentUserContests');

/** All of them in one page, those that begin first on top. */
const wanted = {
  statuses: [ContestStatus.Upcoming, ContestStatus.Full].join(','),
  expand:
    'user_defined_contest,contest,contest_template,start_time,opponents,contest-contest_tag' +
    '&pageNo=1&pageSize=999&orderBy=contest.start_time,user_contest.created_time&order=asc,asc',
};

type Fetch = { refreshing?: boolean; disableLoadingMask?: boolean };

/** The user's entries that have not begun. They stay on show until newer ones have come. */
export function useUpcomingContests() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { status, payload } = useSelector(selectContests);
  const isSignedIn = useSelector(selectIsSignedIn);
  const userId = useSelector(selectUserInfo).id;

  const latest = useRef<{ userId?: number; contests?: UserContestBuckets }>({});
  if (!isSignedIn || latest.current.userId !== userId) latest.current = { userId };
  if (isSignedIn && payload) latest.current.contests = payload;
  useEffect(() => {
    // Whoever signs in next is not to see what this user had entered.
    if (!isSignedIn) dispatch(removeFetchResult(getCurrentUserContests));
  }, [dispatch, isSignedIn]);

  // A turn later, so that the page which asks has come into view first.
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fetchUpcoming = useCallback(
    ({ refreshing = false, disableLoadingMask = true }: Fetch = {}) => {
      clearTimeout(waiting.current);
      waiting.current = setTimeout(() => {
        if (!selectIsSignedIn(getState())) return;
        dispatch(getCurrentUserContests({ ...wanted, refreshing, disableLoadingMask }));
      });
    },
    [dispatch, getState],
  );
  useEffect(
    () => () => {
      clearTimeout(waiting.current);
      dispatch(removeFetchResult(getCurrentUserContests));
    },
    [dispatch],
  );

  return { status, contests: latest.current.contests, fetchUpcoming };
}
