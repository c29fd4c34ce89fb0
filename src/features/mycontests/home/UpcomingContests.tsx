import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { UserContestBuckets } from '@/foundation/records';
import { selectLoadingMaskIsVisible, selectUserInfo } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ListViewAddons } from '@/ui/kit/list/ListViewAddons';
import { UpcomingPage } from '../upcoming/UpcomingPage';
import type { useUpcomingContests } from './useUpcomingContests';

type Props = ReturnType<typeof useUpcomingContests> & {
  contests?: UserContestBuckets;
  jump: Jump;
};

/** The page of contests that have not begun, also while there is nothing to show yet. */
export function UpcomingContests({ status, contests, fetchUpcoming, jump }: Props) {
  const { id, avatarUrl } = useSelector(selectUserInfo);
  const isMasked = useSelector(selectLoadingMaskIsVisible);
  const isRefreshing = status === 'refreshing';
  const refreshControl = useMemo(
    () => (
      <ListViewAddons.Refresh
        refreshing={isRefreshing}
        onRefresh={() => fetchUpcoming({ refreshing: true })}
        tintColor="white"
        titleColor="white"
      />
    ),
    [isRefreshing, fetchUpcoming],
  );
  // The mask over the whole screen turns already.
  if (!contests && isMasked) return null;
  return (
    <Loadable
      status={status}
      hasData={!!contests}
      empty={null}
      onRetry={() => fetchUpcoming({ disableLoadingMask: false })}
    >
      <UpcomingPage
        userContests={contests?.upcoming}
        userId={id}
        signedInUserAvatarUrl={avatarUrl}
        refreshControl={refreshControl}
        isRefreshing={isRefreshing}
        jump={jump}
      />
    </Loadable>
  );
}
