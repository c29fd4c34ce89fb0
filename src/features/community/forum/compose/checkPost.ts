import type { TagSelection } from '@/foundation/records';
import { CommunityConstants } from '../../constants';

const {
  POST_TITLE_LENGTH_MAX: TITLE_MAX,
  POST_BODY_LENGTH_MIN: BODY_MIN,
  POST_BODY_LENGTH_MAX: BODY_MAX,
} = CommunityConstants;

/** Validates a post. Returns the message to toast, or `undefined` if the post is valid. */
export function checkPost(title: string, html: string, bodyLength: number): string | undefined {
  if (!title) return '标题不能为空';
  if (title.length > TITLE_MAX) return `标题长度不得超过${TITLE_MAX}个字`;
  if (!html) return '正文不能为空';
  if (bodyLength < BODY_MIN || bodyLength > BODY_MAX) {
    return `正文内容需在${BODY_MIN}到${BODY_MAX}个字之间`;
  }
  return undefined;
}

/** The service expects the ids as strings. */
export const tagIdsOf = (tags: TagSelection) =>
  tags.flatMap(tag => (tag?.id ? String(tag.id) : []));
