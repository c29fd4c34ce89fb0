import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { UserSummaryDto } from '@/foundation/records';
import { getFriends } from '@/service/endpoints/community';
import { searchUsers } from '@/service/endpoints/user';
import { selectIsSignedIn } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { noSearchReusltIcon } from '@/ui/icons/marks';
import { BlankPage } from '@/ui/kit/feedback/BlankPage';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { NoData } from '@/ui/kit/feedback/NoData';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { MoreFailed } from '@/ui/kit/list/PageStates';
import { colors } from '@/ui/kit/theme';
import { friendsOf } from '../friendsOf';
import { PlainList } from '../PlainList';
import { USER_ROW_HEIGHT } from '../UserRow';
import { SearchedUserRow } from './SearchedUserRow';

const getItemLayout = getFixedRowLayout(USER_ROW_HEIGHT);

/** The users that match what was typed on the friends screen. */
export function SearchResult({ searchString, jump }: ScreenProps<'Community.SearchResult'>) {
  const isSignedIn = useSelector(selectIsSignedIn);
  const users = useRequest(
    searchUsers,
    isSignedIn ? { keyword: searchString, disableLoadingMask: true } : undefined,
    { reloadOnAppear: true },
  );
  // Until this list has loaded nobody can be added, or friends would be offered as strangers.
  const friends = useRequest(getFriends, isSignedIn ? { disableLoadingMask: true } : undefined, {
    keepResult: true,
  });
  const friendIds = useMemo(
    () => friends.data && new Set(friendsOf(friends.data).map(({ id }) => id)),
    [friends.data],
  );
  const retry = () => {
    users.reload();
    friends.reload();
  };

  const renderUser = useCallback(
    ({ item }: { item: UserSummaryDto }) => (
      <SearchedUserRow
        user={item}
        keyword={searchString}
        isFriend={friendIds?.has(item.id)}
        jump={jump}
      />
    ),
    [searchString, friendIds, jump],
  );
  return (
    <View style={styles.page}>
      {isSignedIn ? (
        <Loadable
          status={users.status}
          hasData={!!users.data?.length}
          ground="light"
          empty={empty}
          onRetry={retry}
        >
          {!friends.data && friends.status === 'failure' ? (
            <MoreFailed ground="light" onRetry={friends.reload} />
          ) : null}
          <PlainList
            rows={users.data ?? []}
            renderItem={renderUser}
            getItemLayout={getItemLayout}
          />
        </Loadable>
      ) : (
        <BlankPage text="登录后才能搜索用户" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  quiet: { color: colors.light.quiet },
});

const empty = (
  <NoData renderImage={noSearchReusltIcon} text="没有符合的结果" textStyle={styles.quiet} />
);
