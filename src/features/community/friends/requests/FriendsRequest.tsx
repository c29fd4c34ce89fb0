import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { requestStatus } from '@/foundation/codes/community';
import type { FriendRequestDto } from '@/foundation/records';
import { askToConfirm } from '@/platform/askToConfirm';
import { getFriendsRequests, updateFriendsRequests } from '@/service/endpoints/community';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useSubmit } from '@/shell/screen/useSubmit';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { NoData } from '@/ui/kit/feedback/NoData';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { colors } from '@/ui/kit/theme';
import { useCommunityFlags } from '../../useCommunityFlags';
import { PlainList } from '../PlainList';
import { changedByAnswer, FriendRequestRow } from './FriendRequestRow';

const ALL_REQUESTS = -1;

/** The friend requests that the user has received. */
export function FriendsRequest({ navigator, jump }: ScreenProps<'Community.FriendsRequest'>) {
  const { data, status, reload } = useRequest(
    getFriendsRequests,
    { disableLoadingMask: true },
    { reloadOnAppear: true },
  );
  const hasRequests = !!data?.length;
  const { setRequestCount } = useCommunityFlags();

  const onAnswered = useStableCallback((reply?: { result?: number }) =>
    setRequestCount(reply?.result ?? 0),
  );
  const clearing = useSubmit(updateFriendsRequests, {
    changes: changedByAnswer,
    onWritten: onAnswered,
  });
  const clearAll = async () => {
    const isConfirmed = await askToConfirm('确认清空所有请求吗？', { isDestructive: true });
    if (isConfirmed) clearing.send({ id: ALL_REQUESTS, requestStatus: requestStatus.Ignore });
  };
  useNavigatorEvent(navigator, event => handleNavBarButtonPress(event, 'clear-all', clearAll));

  // As a swipe hint, the first row slides aside once when the requests first arrive.
  const [hasHinted, setHasHinted] = useState(false);
  useEffect(() => {
    if (hasRequests) setHasHinted(true);
  }, [hasRequests]);

  const renderRequest = useCallback(
    ({ item, index }: { item: FriendRequestDto; index: number }) => (
      <FriendRequestRow
        request={item}
        showsHint={index === 0 && !hasHinted}
        jump={jump}
        onAnswered={onAnswered}
      />
    ),
    [hasHinted, jump, onAnswered],
  );
  return (
    <View style={styles.page}>
      <Loadable status={status} hasData={hasRequests} ground="light" empty={empty} onRetry={reload}>
        <PlainList rows={data ?? []} renderItem={renderRequest} />
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  picture: { tintColor: '#ced1d3' },
  quiet: { color: colors.light.quiet },
});

const empty = (
  <NoData
    imageSource={require('@/assets/no-data-memberlist.png')}
    imageStyle={styles.picture}
    text="没有好友请求"
    textStyle={styles.quiet}
  />
);
