import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { useStore } from 'react-redux';
import type { Navigator } from '@/platform/navigation';
import { type RootState, selectRedDotFlags } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { fullDialogId } from '@/shell/modals/modalTypes';
import { NavBarLeftButton } from '@/shell/navigation/NavBarLeftButton';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import { handleScreenDidAppear, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { Jump } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { ModalForumEntry } from '../forum/ModalForumEntry';

const SUB_TYPE = 'communityLobby';

/** The tab's nav bar: the left button opens the forum's sections, the right one the friends. */
export function CommunityBar({ navigator, jump }: { navigator: Navigator; jump: Jump }) {
  const { getState, dispatch } = useStore<RootState>();
  const signInFirst = useSignInGate();
  const [hasRequest, setHasRequest] = useState(false);
  useNavigatorEvent(navigator, event =>
    handleScreenDidAppear(event, () =>
      setHasRequest(selectRedDotFlags(getState()).community?.hasNewFriendRequest === true),
    ),
  );

  const openSections = () => dispatch(toggleModal(fullDialogId(ModalForumEntry.Type, SUB_TYPE)));
  const renderForum = () => (
    <NavBarLeftButton onPress={openSections}>
      <Image source={icons.navbar.forum} style={styles.icon} />
      <Text style={styles.label}>论坛</Text>
    </NavBarLeftButton>
  );
  const renderFriends = () => (
    <NavRightButton
      label={hasRequest ? '我的好友，有新的请求' : '我的好友'}
      onPress={() => signInFirst(() => jump('Community.Friends'))}
    >
      <Image
        source={hasRequest ? icons.navbar.communityWithRedDot : icons.navbar.community}
        style={styles.icon}
      />
    </NavRightButton>
  );
  return (
    <>
      <NavBar
        navigator={navigator}
        title="社区精选"
        renderLeftButton={renderForum}
        renderRightButton={renderFriends}
      />
      <ModalForumEntry subType={SUB_TYPE} jump={jump} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  label: { ...text.body, marginLeft: space.xs, color: colors.dark.text },
});
