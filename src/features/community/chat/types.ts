import type { Ref } from 'react';
import type { Jump } from '@/shell/navigation/routes';

/** What a host can ask of its room. */
export type ChatRoomHandle = {
  /** Whether the host may be left: not while the emoji panel is open. */
  goBackConfirm(): boolean;
  /** Closes the keyboard and the emoji panel. */
  resetStatus(): void;
  /** Flips the expand button without calling `toggleHandler`. */
  toggleExpand(): void;
  /** Lets the user pick a picture, and posts it. */
  onPickImage(): void;
};

export type ChatRoomProps = {
  /** Empty until the room's code has loaded. */
  ref?: Ref<ChatRoomHandle>;
  /** Without the prefix of the build's settings. */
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
