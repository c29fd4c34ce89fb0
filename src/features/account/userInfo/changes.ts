import { getStringLength } from '@/foundation/helpers';
import type { UserInfoDto } from '@/foundation/records';
import { typedText } from '@/foundation/textWidth';

/** `avatar` is a newly picked picture as base64 JPEG data, or empty. */
export type Edits = { nick: string; sex?: number; avatar: string };

const MIN_NICK_WIDTH = 4;
const MAX_NICK_WIDTH = 16;

/** A stored nick is left as it is until it is edited. */
const nickOf = (user: UserInfoDto, { nick }: Edits) =>
  nick === user.nick ? nick : typedText(nick).trim();

export const hasEdits = (user: UserInfoDto, edits: Edits) =>
  nickOf(user, edits) !== user.nick || edits.sex !== user.sex || edits.avatar !== '';

/** A newly picked picture, or else the stored one. */
export const avatarUrlOf = ({ avatar }: Partial<Edits>, storedUrl?: string) =>
  avatar ? `data:image/jpeg;base64,${avatar}` : storedUrl;

/** The user's record after a request with this body has succeeded. */
export const withChanges = (user: UserInfoDto, body: Partial<Edits>): UserInfoDto => ({
  ...user,
  nick: body.nick || user.nick,
  sex: body.sex ?? user.sex,
  avatarUrl: avatarUrlOf(body, user.avatarUrl),
});

/** Returns the request body, in which an empty string means "unchanged", or an error message. */
export function getAndValidateData(
  user: UserInfoDto,
  edits: Edits,
): { data: Edits } | { problem: string } {
  const nick = nickOf(user, edits);
  if (!nick) return { problem: '昵称不可为空' };
  if (!hasEdits(user, edits)) return { problem: '没有任何修改' };

  const isNewNick = nick !== user.nick;
  const width = getStringLength(nick);
  if (isNewNick && (width < MIN_NICK_WIDTH || width > MAX_NICK_WIDTH)) {
    return { problem: '昵称只允许2-8个汉字，4-16个字母或数字' };
  }
  const data = { avatar: edits.avatar, nick: isNewNick ? nick : '' };
  return { data: edits.sex === user.sex ? data : { ...data, sex: edits.sex } };
}
