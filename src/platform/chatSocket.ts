import { io } from 'socket.io-client';

type ChatListeners = {
  /** Also called after each reconnection. */
  onConnect: () => void;
  onDisconnect: () => void;
  /** The content comes from other users and is untrusted. */
  onMessage: (content: unknown) => void;
};

export type ChatSocket = {
  emit(event: 'userJoined' | 'message', content: object): void;
  /** No listener is called afterwards. */
  close(): void;
};

/** Opens a new connection to the chat server. It reconnects automatically until it is closed. */
export function openChatSocket(server: string | undefined, listeners: ChatListeners): ChatSocket {
  const socket = io(server, { transports: ['websocket'], forceNew: true })
    .on('connect', listeners.onConnect)
    .on('disconnect', listeners.onDisconnect)
    .on('message', listeners.onMessage);
  return {
    emit: (event, content) => void socket.emit(event, content),
    close: () => void socket.removeAllListeners().disconnect(),
  };
}
