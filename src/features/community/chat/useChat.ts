import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ChatJoinRequest, ChatMessage, ChatUser } from '@/foundation/records';
import { buildSettings } from '@/platform/buildSettings';
import { type ChatSocket, openChatSocket } from '@/platform/chatSocket';
import { makeUuid } from '@/platform/uuid';
import { selectUserInfo } from '@/service/selectors';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { GUEST_NAME, isSentBy, readIncoming } from './protocol';
import type { ChatRoomProps } from './types';

/** `key` is a local counter, because a message's id may repeat or be missing. */
export type ChatRow = { key: string; message: ChatMessage; isOwn: boolean };

type Content = Pick<ChatMessage, 'text' | 'image' | 'imageDescription'>;

/** The socket opens only after the screen transition, so that it can't stall the animation. */
const TRANSITION_MS = 300;
const SHARED_PICTURE_DELAY_MS = 1000;
const GUEST_NUMBERS = 10_000;

/** The sender of this room's messages: the user who was signed in on mount, or a guest. */
function useIdentity() {
  const { id, nick, avatarUrl } = useSelector(selectUserInfo);
  const [identity] = useState(() => {
    const user: ChatUser = {
      _id: id || Math.random() * GUEST_NUMBERS,
      name: nick || GUEST_NAME,
      avatar: avatarUrl ?? '',
    };
    return { userId: id, user };
  });
  return identity;
}

/** A room's socket and its messages, newest first. Unmounting closes the socket. */
export function useChat({ roomName = '', imageData, textData, imageDescription }: ChatRoomProps) {
  const { id, nick } = useSelector(selectUserInfo);
  const { userId, user } = useIdentity();
  const later = useTimeout();
  const socket = useRef<ChatSocket>(undefined);
  const [connected, setConnected] = useState(false);
  const [rows, setRows] = useState<ChatRow[]>([]);
  const rowCount = useRef(0);
  const isPictureShared = useRef(false);

  function show(messages: ChatMessage[]) {
    if (messages.length === 0) return;
    const added = messages.map(message => ({
      key: String(rowCount.current++),
      message,
      isOwn: isSentBy(message, user._id),
    }));
    setRows(earlier => added.concat(earlier));
  }

  const post = useStableCallback((content: Content) => {
    const message = { _id: makeUuid(), createdAt: new Date().toISOString(), user, ...content };
    socket.current?.emit('message', message);
    show([message]);
  });

  const onMessage = useStableCallback((content: unknown) => show(readIncoming(content, userId)));

  const onConnect = useStableCallback(() => {
    const prefix = buildSettings.CHATROOM_ROOM_PREFIX ?? '';
    const request: ChatJoinRequest = { id, nick, roomName: prefix + roomName };
    socket.current?.emit('userJoined', request);
    setConnected(true);
  });

  // A phone reconnects whenever it wakes up, so the picture is posted once a visit. A disconnection
  // cancels it: the socket would send it ahead of the next `userJoined`, and the server drop it.
  useEffect(() => {
    if (!connected || !imageData || isPictureShared.current) return undefined;
    return later(() => {
      isPictureShared.current = true;
      post({ image: imageData, text: textData, imageDescription });
    }, SHARED_PICTURE_DELAY_MS);
  }, [connected, imageData, textData, imageDescription, later, post]);

  useEffect(() => {
    const cancel = later(() => {
      socket.current = openChatSocket(buildSettings.CHATROOM_SERVER, {
        onConnect,
        onDisconnect: () => setConnected(false),
        onMessage,
      });
    }, TRANSITION_MS);
    return () => {
      cancel();
      socket.current?.close();
      socket.current = undefined;
    };
  }, [later, onConnect, onMessage]);

  return { connected, rows, post, isSignedIn: (userId ?? 0) > 0 };
}
