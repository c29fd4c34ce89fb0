import type { CommentDto } from '@/foundation/records';
import { getForumPosts, getPostDetail } from '@/service/endpoints/community';
import type { Lookup } from './useSubmitOnce';

/** How far the phone's clock may run ahead of the server's. */
const CLOCK_SKEW_MS = 5 * 60_000;

/** Finds a post that is about to be sent among the newest posts with its tags. */
export function lookUpPost(post: { title: string; tagIds: string[] }, authorId?: number): Lookup {
  const earliest = Date.now() - CLOCK_SKEW_MS;
  return async read => {
    const reply = await read(getForumPosts, {
      includingAllTagIds: post.tagIds.join() || undefined,
    });
    return (reply?.entries?.items ?? []).some(
      ({ title, createdByUser, createdTime = '' }) =>
        createdByUser?.id === authorId &&
        title?.trim() === post.title.trim() &&
        Date.parse(createdTime) >= earliest,
    );
  };
}

type Reply = { postId: string; text: string; parentId?: string; authorId?: number };

/** Finds a reply on the first page of comments. An equal one among `known` doesn't count. */
export function lookUpReply(reply: Reply, known: readonly CommentDto[] = []): Lookup {
  return async read => {
    const post = await read(getPostDetail, { uniqueId: reply.postId });
    return (post?.comments?.items ?? []).some(
      comment =>
        comment.createdByUser?.id === reply.authorId &&
        comment.content?.[0]?.text === reply.text &&
        (comment.parentCommentUniqueId || undefined) === reply.parentId &&
        !known.some(({ uniqueId }) => uniqueId === comment.uniqueId),
    );
  };
}
