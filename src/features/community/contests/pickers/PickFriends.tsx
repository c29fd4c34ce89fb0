/*
 * Loads the user's friends and lets them be ticked one by one or all at once. The selection is
 * local state that starts from the caller's list, so leaving without confirming changes nothing
 * for the caller. Confirming comes from the nav bar button: it locks the screen, hands the
 * selection to the callback and pops the screen after a short delay.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { getFriends } from '@/service/endpoints/community';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { getPeopleIcon } from '@/ui/icons/rooms';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { NoData } from '@/ui/kit/feedback/NoData';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space } from '@/ui/kit/theme';
import { friendsOf } from '../../friends/friendsOf';
import { PillButton } from '../../friends/PillButton';
import { PlainList } from '../../friends/PlainList';
import { SelectedCount } from '../SelectedCount';
import { PickFriendRow } from './PickFriendRow';

const POP_DELAY_MS = 500;

/**
 * Compares ids, because the caller's list and a reloaded one may hold different objects for the
 * same friend.
 */
const includes = (users: readonly UserSummaryDto[], { id }: UserSummaryDto) =>
  users.some(user => user.id === id);

/** Selects the friends to invite to a private contest. The callback runs only on confirm. */
export function PickFriends({ navigator, ...props }: ScreenProps<'Community.PickFriends'>) {
  const { data, status, reload } = useRequest(
    getFriends,
    { disableLoadingMask: true },
    { reloadOnAppear: true, keepResult: true },
  );
  const friends = useMemo(() => friendsOf(data), [data]);
  // The prop is read on mount only; a later change to it doesn't touch the selection.
  const [selected, setSelected] = useState(props.selectedFriends ?? []);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const later = useTimeout();

  // The nav bar is outside this component's view tree, so its button has to be set again when
  // `isConfirmed` changes.
  useEffect(() => {
    const button = { id: 'confirm', label: '确定', icon: icons.customContests.confirm };
    navigator.setButtons({
      rightButtons: [{ ...button, disabled: isConfirmed, disableIconTint: !isConfirmed }],
    });
  }, [navigator, isConfirmed]);
  const confirm = () => {
    // The screen stays up for half a second after confirming, and a second press in that time must
    // not run the callback or the pop again.
    if (isConfirmed) return;
    setIsConfirmed(true);
    // "Select all" stores the `friends` array itself, so a copy keeps the caller from changing the
    // list shown here.
    props.onSuccessCallback?.([...selected]);
    later(() => navigator.pop(), POP_DELAY_MS, false);
  };
  useNavigatorEvent(navigator, event => handleNavBarButtonPress(event, 'confirm', confirm));

  // The updater form reads the latest selection without depending on it. `toggle` thus stays the
  // same function, which the memoized rows rely on.
  const toggle = useCallback(
    (friend: UserSummaryDto) =>
      setSelected(old =>
        includes(old, friend) ? old.filter(({ id }) => id !== friend.id) : [...old, friend],
      ),
    [],
  );
  const renderFriend = useCallback(
    ({ item }: { item: UserSummaryDto }) => (
      <PickFriendRow friend={item} isSelected={includes(selected, item)} onPress={toggle} />
    ),
    [selected, toggle],
  );

  // Without the length check an empty list would count as fully selected, since 0 equals 0.
  const hasAll = friends.length > 0 && selected.length === friends.length;
  return (
    <View style={styles.page} pointerEvents={isConfirmed ? 'none' : 'auto'}>
      <View style={styles.header}>
        <PillButton
          isFilled
          title={hasAll ? '取消全选' : '全选'}
          disabled={!data}
          onPress={() => setSelected(hasAll ? [] : friends)}
        />
        <SelectedCount count={selected.length} />
      </View>
      <Loadable
        status={status}
        hasData={friends.length > 0}
        ground="light"
        empty={empty}
        onRetry={reload}
      >
        <PlainList rows={friends} renderItem={renderFriend} />
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  quiet: { color: colors.light.quiet },
});

/**
 * Reads `styles` at module load, so it has to stand below them.
 */
const empty = (
  <NoData
    renderImage={() => getPeopleIcon(120, 106, '#a3acc1', 1)}
    text="暂无好友"
    textStyle={styles.quiet}
  />
);
