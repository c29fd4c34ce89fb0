/** What other features use of the community. */
export { ChatRoom } from './chat/ChatRoom';
export type { ChatRoomHandle } from './chat/types';
