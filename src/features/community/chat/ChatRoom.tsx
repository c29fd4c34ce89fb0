import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectUserId } from '@/service/selectors';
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
  const userId = useSelector(selectUserId);
  const [firstUserId] = useState(userId);
  // The next user must not post the shared picture of the one before.
  const imageData = userId === firstUserId ? props.imageData : undefined;
  // The room binds its user on mount, so it must remount for another one.
  if (Room) return <Room key={userId} {...props} imageData={imageData} />;
  return hasFailed ? <RetryView ground="light" onRetry={retry} /> : <Connecting />;
}
