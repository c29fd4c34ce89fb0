import type { Ref } from 'react';
import type { Jump } from '@/shell/navigation/routes';

/** The methods that a host screen calls through the room's `ref`. */
export type ChatRoomHandle = {
  /** Whether Back may leave the host screen. False while the emoji panel is open. */
  goBackConfirm(): boolean;
  /** Closes the keyboard and the emoji panel. */
  resetStatus(): void;
  /** Flips the expand button without calling `toggleHandler`. */
  toggleExpand(): void;
  /** Lets the user pick a picture, and posts it. */
  onPickImage(): void;
};

export type ChatRoomProps = {
  /** `current` is null until the room's code has loaded. */
  ref?: Ref<ChatRoomHandle>;
  /** The name without the CHATROOM_ROOM_PREFIX build setting. */
  roomName?: string;
  jump: Jump;
  canExpand?: boolean;
  /** The initial state of the expand button. */
  expanded?: boolean;
  toggleHandler?: () => void;
  /** A picture (data URI) to post once connected, with its text and its caption. */
  imageData?: string;
  textData?: string;
  imageDescription?: string;
};
