import { useImperativeHandle, useRef, useState } from 'react';
import { type FlatList, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IsAndroid, IsSmallPhone } from '@/foundation/constants';
import type { ChatMessage } from '@/foundation/records';
import { selectConfigFile } from '@/service/selectors';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useToast } from '@/ui/kit/hooks/useToast';
import { colors } from '@/ui/kit/theme';
import { Connecting } from './Connecting';
import { BottomInset } from './composer/BottomInset';
import { InputBar } from './composer/InputBar';
import { QuickBar } from './composer/QuickBar';
import { EmojiPicker } from './emoji/EmojiPicker';
import { MessageList } from './messages/MessageList';
import { pickChatImage } from './pickChatImage';
import type { ChatRoomProps } from './types';
import { type ChatRow, useChat } from './useChat';

const selectEmojis = selectConfigFile('getEmojis');

/** The chat room's UI. Hosts mount it through `ChatRoom`, which loads this file on demand. */
export function LiveRoom(props: ChatRoomProps) {
  const { connected, rows, post, isSignedIn } = useChat(props);
  const emojis = useSelector(selectEmojis);
  const toast = useToast();
  const list = useRef<FlatList<ChatRow>>(null);
  // The draft lives here because `InputBar` unmounts while the socket is disconnected.
  const [draft, setDraft] = useState('');
  const [expanded, setExpanded] = useState(props.expanded ?? false);
  const [showEmojiToolBar, setShowEmojiToolBar] = useState(false);

  const closePanel = () => setShowEmojiToolBar(false);
  const toggleExpand = () => setExpanded(was => !was);
  useImperativeHandle(props.ref, () => ({
    goBackConfirm: () => !(connected && showEmojiToolBar),
    resetStatus() {
      Keyboard.dismiss();
      closePanel();
    },
    toggleExpand,
    onPickImage: () => pickChatImage(image => post({ image })),
  }));

  function sendMessage(content: Pick<ChatMessage, 'text' | 'image'>, onSent: () => void) {
    if (!isSignedIn) return toast('登录后才可以发言');
    post(content);
    list.current?.scrollToOffset({ offset: 0, animated: false });
    onSent();
  }

  function togglePanel() {
    Keyboard.dismiss();
    setShowEmojiToolBar(was => !was);
  }

  function pressExpand() {
    toggleExpand();
    props.toggleHandler?.();
  }

  /** Closes the keyboard and the panel on a touch, without becoming the responder. */
  function dismissOnTouch() {
    if (IsAndroid && Keyboard.isVisible()) Keyboard.dismiss();
    if (showEmojiToolBar) requestAnimationFrame(closePanel);
    return false;
  }

  if (!connected) return <Connecting />;
  return (
    <KeyboardAvoidingWrapper behavior="padding" style={styles.room}>
      <View style={styles.fill}>
        <View style={styles.fill} onStartShouldSetResponderCapture={dismissOnTouch}>
          <MessageList ref={list} rows={rows} jump={props.jump} />
        </View>
        <InputBar
          text={draft}
          onTextChanged={setDraft}
          onSend={text => sendMessage({ text }, () => setDraft(''))}
        />
        <QuickBar
          onEmojiPress={emojis && togglePanel}
          expanded={expanded}
          onExpandPress={props.canExpand ? pressExpand : undefined}
        />
        {showEmojiToolBar ? (
          <Pressable role="button" aria-label="收起表情" style={styles.veil} onPress={closePanel} />
        ) : null}
      </View>
      {emojis ? (
        <EmojiPicker
          emojis={emojis}
          show={showEmojiToolBar}
          columns={IsSmallPhone ? 3 : 4}
          onEmojiPress={({ image }) => sendMessage({ image }, closePanel)}
        />
      ) : null}
      <BottomInset />
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  room: { backgroundColor: colors.light.card },
  fill: { flex: 1 },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 90,
    opacity: 0.5,
    backgroundColor: colors.light.card,
  },
});
