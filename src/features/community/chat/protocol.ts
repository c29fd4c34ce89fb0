import type { ChatMessage, ChatUser } from '@/foundation/records';
import { isPictureUrl } from '@/ui/kit/pictures/pictureSource';

/** The longest text that the app sends. */
export const TEXT_LENGTH_MAX = 500;
export const GUEST_NAME = '客人';
const SYSTEM_NAME = '系统';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Cuts a longer text, because rendering a huge one would freeze the room. */
const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number'
    ? String(value).slice(0, TEXT_LENGTH_MAX)
    : undefined;

const pictureOf = (value: unknown) => (isPictureUrl(value) ? value : undefined);

/** Keeps only what can be rendered: any participant can send any value in any field. */
function readMessage(content: unknown): ChatMessage[] {
  if (!isRecord(content) || !isRecord(content.user)) return [];
  const image = pictureOf(content.image);
  if (!textOf(content.text) && !image) return [];
  const { _id, name, avatar } = content.user;
  return [
    {
      _id: textOf(content._id) ?? '',
      text: textOf(content.text),
      createdAt: textOf(content.createdAt) ?? '',
      user: { _id: textOf(_id), name: textOf(name) ?? '', avatar: pictureOf(avatar) ?? '' },
      image,
      imageDescription: textOf(content.imageDescription),
    },
  ];
}

/** Compares ids as strings, since they arrive as numbers or as strings. */
export const isSentBy = ({ user }: ChatMessage, userId: ChatUser['_id']) =>
  userId !== undefined && String(user._id) === String(userId);

const timeOf = ({ createdAt }: ChatMessage) => Date.parse(createdAt) || 0;

/**
 * Parses a "message" event, newest first. A single message from the user is an echo of one that is
 * already shown, and is dropped. An array is history, so the user's messages in it are kept.
 */
export function readIncoming(content: unknown, userId?: number): ChatMessage[] {
  if (!Array.isArray(content)) {
    return readMessage(content).filter(message => !isSentBy(message, userId));
  }
  return content
    .flatMap(readMessage)
    .filter(message => message._id)
    .sort((one, other) => timeOf(other) - timeOf(one));
}

/** The id of the sender's profile. Guests and the system have none. */
export function profileIdOf({ _id, name }: ChatUser): number | undefined {
  const hasProfile = Number(_id) > 1 && name !== SYSTEM_NAME && name !== GUEST_NAME;
  return hasProfile ? Number(_id) : undefined;
}
