import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getChatRoomName } from '@/foundation/appUtils';
import { SportsGroupNameMap, SportsGroupsMap } from '@/foundation/codes/sports';
import { useIsCovered } from '@/platform/navigation';
import { WhiteNavBar } from '@/shell/navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { ChatRoom } from './ChatRoom';
import type { ChatRoomHandle } from './types';

const SPORTS_GROUPS = [
  SportsGroupsMap.Basketball,
  SportsGroupsMap.Soccer,
  SportsGroupsMap.Esports,
] as const;

/** The full-screen chat room of one sports group. Back first closes the emoji panel. */
export function ChatLobby(props: ScreenProps<'Community.ChatLobby'>) {
  const { navigator, initialSportsGroup } = props;
  const group = SPORTS_GROUPS.find(known => known === initialSportsGroup) ?? SPORTS_GROUPS[0];
  const room = useRef<ChatRoomHandle>(null);
  const isCovered = useIsCovered();

  const goBack = () => {
    if (isCovered) return;
    if (!room.current || room.current.goBackConfirm()) navigator.pop();
    else room.current.resetStatus();
  };
  useNavigatorEvent(navigator, event => handleAndroidBack(event, goBack));

  return (
    <View style={styles.page}>
      <WhiteNavBar
        navigator={navigator}
        title={`${SportsGroupNameMap[group]}热聊区`}
        onBackHandler={goBack}
      />
      <ChatRoom
        ref={room}
        roomName={getChatRoomName(group)}
        jump={props.jump}
        imageData={props.imageData}
        textData={props.textData}
        imageDescription={props.imageDescription}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
