import { MessageAction, MessageContentType, MessageOriginType } from '@/foundation/codes/community';
import { getSimplifiedName } from '@/foundation/helpers';
import type { CodeDto, MessageDto } from '@/foundation/records';

const verbs: Partial<Record<number, string>> = {
  [MessageAction.ANNOUNCE]: '发布了',
  [MessageAction.COMMENT]: '评论了',
  [MessageAction.LIKE]: '点赞了',
  [MessageAction.REPLY]: '回复了',
  [MessageAction.APPROVED]: '通过了',
};

const SNIPPET_WIDTH = 20;

/** Services send the action as a code alone or as a record with it. */
const codeOf = (action?: number | CodeDto) => (typeof action === 'object' ? action?.id : action);

/** Extracts the texts and link targets of a notification's row. */
export function readMessage(message: MessageDto) {
  const { originType, targetId, content } = message;
  const action = codeOf(message.action) ?? 0;
  const given = typeof content === 'object' ? content?.body : undefined;
  const elements = Array.isArray(given) ? given : [];
  const first = (type: MessageContentType) => elements.find(e => e?.elementType?.id === type);
  const words = first(MessageContentType.TEXT);
  const ref = first(MessageContentType.REF)?.ref;
  const postId = ref?.id ?? targetId;
  const isFriendship =
    action === MessageAction.APPROVED && originType?.id === MessageOriginType.USERCENTER;

  return {
    senderId: originType?.id === MessageOriginType.SYSTEM ? undefined : message.trigger?.id,
    verb: verbs[action],
    target: targetId ? getSimplifiedName(message.targetSnippet, SNIPPET_WIDTH) : undefined,
    body: isFriendship ? '你的好友申请' : words?.text,
    isDeleted: Boolean(words?.deleted),
    reference: ref?.text,
    postId: postId === undefined ? undefined : String(postId),
  };
}
