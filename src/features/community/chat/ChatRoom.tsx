import { useLoaded } from '@/shell/screen/useLoaded';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { Connecting } from './Connecting';
import type { ChatRoomProps } from './types';

const loadRoom = () => import('./LiveRoom').then(m => m.LiveRoom);

/**
 * The live chat of one sports group. Its code and the Socket.IO client are fetched when a room
 * opens, so hosts can import this without bundling either.
 */
export function ChatRoom(props: ChatRoomProps) {
  const { code: Room, hasFailed, retry } = useLoaded(loadRoom, true);
  if (Room) return <Room {...props} />;
  return hasFailed ? <RetryView ground="light" onRetry={retry} /> : <Connecting />;
}
