import { useCallback, useMemo, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { UserSummaryDto } from '@/foundation/records';
import { getFriends } from '@/service/endpoints/community';
import { selectIsSignedIn } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import type { ExListViewHandle } from '@/ui/kit/list/ExListView';
import { colors } from '@/ui/kit/theme';
import { friendsOf } from '../friendsOf';
import { PlainList } from '../PlainList';
import { UserRow } from '../UserRow';
import { FriendsMenu } from './FriendsMenu';
import { SEARCH_BAR_HEIGHT, UserSearchInput } from './UserSearchInput';

/** The user's friends, below the search bar and the menu for adding more. */
export function Friends({ jump }: ScreenProps<'Community.Friends'>) {
  const isSignedIn = useSelector(selectIsSignedIn);
  // Other screens read the same list. If they emptied its slot, this one would load it again.
  const { data, status, reload } = useRequest(getFriends, isSignedIn ? {} : undefined, {
    keepResult: true,
  });
  const friends = useMemo(() => friendsOf(data), [data]);
  const list = useRef<ExListViewHandle>(null);
  const [isEditing, setIsEditing] = useState(false);

  const changeEditing = (isOn: boolean) => {
    // The overlay starts below the search bar, so the bar must be scrolled fully into view.
    if (isOn) list.current?.scrollToOffset({ offset: 0, animated: false });
    setIsEditing(isOn);
  };
  const renderHeader = () => (
    <>
      <UserSearchInput
        isEditing={isEditing}
        onEditingChange={changeEditing}
        submitSearch={searchString => jump('Community.SearchResult', { searchString })}
      />
      <FriendsMenu jump={jump} hasFriends={friends.length > 0} />
    </>
  );
  const renderFriend = useCallback(
    ({ item }: { item: UserSummaryDto }) => <UserRow user={item} jump={jump} />,
    [jump],
  );

  return (
    <View style={styles.page}>
      <PlainList
        ref={list}
        rows={friends}
        renderHeader={renderHeader}
        renderItem={renderFriend}
        noDataView={status === 'failure' ? <RetryView ground="light" onRetry={reload} /> : <View />}
      />
      {isEditing ? (
        <Pressable
          role="button"
          aria-label="取消搜索"
          style={styles.overlay}
          onPress={() => {
            Keyboard.dismiss();
            setIsEditing(false);
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  overlay: {
    ...StyleSheet.absoluteFill,
    top: SEARCH_BAR_HEIGHT,
    backgroundColor: 'rgba(246,247,250,0.82)',
  },
});
