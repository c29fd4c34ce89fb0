import { useSelector } from 'react-redux';
import { getGameGroupings, getGameGroupingsForHeadToHead } from '@/service/endpoints/contests';
import { getUserInfo } from '@/service/endpoints/user';
import { getContestTemplate } from '@/service/endpoints/userContests';
import { selectIsSignedIn } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';

/** Loads a league's slates and wagers, and the balance that the wager is compared with. */
export function useMatchOffers(sportsId: number, isHeadToHead?: boolean) {
  const isSignedIn = useSelector(selectIsSignedIn);
  const getSlates = isHeadToHead ? getGameGroupingsForHeadToHead : getGameGroupings;
  const slates = useRequest(getSlates, { sportsId }, { reloadOnReturn: true });
  const wagers = useRequest(getContestTemplate, { sportsId }, { keepResult: true });
  useRequest(getUserInfo, isSignedIn ? { disableLoadingMask: true } : undefined, {
    keepResult: true,
  });

  const failed = [slates, wagers].filter(({ data, status }) => !data && status === 'failure');
  const reloadFailed = () => {
    for (const { reload } of failed) reload();
  };
  return {
    groupings: slates.data,
    templates: wagers.data,
    /** Set while slates or wagers are missing because their request failed. */
    retry: failed.length ? reloadFailed : undefined,
  };
}
