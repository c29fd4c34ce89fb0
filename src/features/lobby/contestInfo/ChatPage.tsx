import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChatRoom, type ChatRoomHandle } from '@/features/community';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { colors, fonts } from '@/ui/kit/theme';
import type { FullScreenChat } from './useFullScreenChat';

type Props = Pick<BaseScreenProps, 'navigator' | 'jump'> &
  FullScreenChat & { title: string; roomName?: string; isShown: boolean };

/** The contest's chat tab. In full-screen mode it renders its own nav bar. */
export function ChatPage(props: Props) {
  const { hideContestInfo, toggleContestInfo, isShown } = props;
  const room = useRef<ChatRoomHandle>(null);
  useEffect(() => {
    if (!isShown) room.current?.resetStatus();
  }, [isShown]);

  const leaveFullScreen = () => toggleContestInfo() && room.current?.toggleExpand();
  // The room has already toggled its expand button, so a throttled press must toggle it back.
  const followRoom = () => toggleContestInfo() || room.current?.toggleExpand();

  return (
    <View style={styles.page}>
      {hideContestInfo ? (
        <NavBar
          navigator={props.navigator}
          title={props.title}
          showBackButton={false}
          style={styles.bar}
          titleStyle={styles.title}
          renderRightButton={() => (
            <NavRightButton
              Type={NavRightButton.rightBtnType.PlainButton}
              rightBtnText="退出全屏"
              rightBtnTextStyle={styles.exit}
              onPress={leaveFullScreen}
            />
          )}
        />
      ) : null}
      <ChatRoom
        ref={room}
        roomName={props.roomName}
        jump={props.jump}
        canExpand
        expanded={hideContestInfo}
        toggleHandler={followRoom}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { backgroundColor: colors.light.card },
  title: { color: colors.light.text },
  exit: { ...fonts.semibold, fontSize: 13, color: colors.light.text },
});
