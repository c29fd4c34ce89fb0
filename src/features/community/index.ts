/** The community's exports for other features. */
export { ChatRoom } from './chat/ChatRoom';
export type { ChatRoomHandle } from './chat/types';
