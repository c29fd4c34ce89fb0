import type { ForumContentItem } from '@/foundation/records';
import { getForumPosts, getPostDetail } from '@/service/endpoints/community';
import type { Id } from '@/service/endpoints/fields';
import type { Read } from '@/shell/screen/payment';

type Post = { title: string; tagIds?: readonly Id[] };

/** The posts with this title among the newest ones with the same tags. */
export async function findEqualPosts(read: Read, { title, tagIds = [] }: Post) {
  const reply = await read(getForumPosts, { includingAllTagIds: tagIds.join() || undefined });
  const posts = reply?.entries?.items ?? [];
  return posts.filter(post => post.title?.trim() === title.trim());
}

type Reply = {
  uniqueId: Id;
  content: readonly ForumContentItem[];
  parentCommentUniqueId?: string;
};

/** The equal replies on the post's first page of comments. */
export async function findEqualReplies(read: Read, { uniqueId, ...reply }: Reply) {
  const post = await read(getPostDetail, { uniqueId });
  return (post?.comments?.items ?? []).filter(
    ({ content, parentCommentUniqueId }) =>
      content?.[0]?.text === reply.content[0].text &&
      (parentCommentUniqueId || undefined) === reply.parentCommentUniqueId,
  );
}
