import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { UserContestBuckets } from '@/foundation/records';
import { selectLoadingMaskIsVisible, selectUserInfo } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import type { Loaded } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ListViewAddons } from '@/ui/kit/list/ListViewAddons';
import { UpcomingPage } from '../upcoming/UpcomingPage';

type Props = Loaded<UserContestBuckets> & { jump: Jump };

/** The upcoming page with its loading and failure states. */
export function UpcomingContests({ status, data: contests, reload, refresh, jump }: Props) {
  const { id, avatarUrl } = useSelector(selectUserInfo);
  const isMasked = useSelector(selectLoadingMaskIsVisible);
  const isRefreshing = status === 'refreshing';
  const refreshControl = useMemo(
    () => (
      <ListViewAddons.Refresh
        refreshing={isRefreshing}
        onRefresh={refresh}
        tintColor="white"
        titleColor="white"
      />
    ),
    [isRefreshing, refresh],
  );
  // The loading mask already shows a spinner.
  if (!contests && isMasked) return null;
  return (
    <Loadable status={status} hasData={!!contests} empty={null} onRetry={reload}>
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
