import { useMemo, useState } from 'react';
import type { CommentDto, ForumPostDto } from '@/foundation/records';
import { getPostComments, getPostDetail } from '@/service/endpoints/community';
import { useTokenPages } from '../useTokenPages';
import type { PostInfo } from './PostView';

/** The placeholder for the post in the list's first row. Every other row is a comment. */
export const POST_ROW = 'post';
export type PostRow = typeof POST_ROW | CommentDto;

export const keyOfRow = (row: PostRow, index: number) =>
  row === POST_ROW ? row : `comment_${row.uniqueId ?? index}`;

const withoutDeleted = (comments: CommentDto[] = []) =>
  comments.filter(comment => !comment.isDeleted);

/** Loads a post with its first comments as page 1, and further comments as the next pages. */
export function usePostRows(uniqueId: string) {
  const [detail, setDetail] = useState<ForumPostDto>();

  const fetchData = useTokenPages<PostRow>((send, loadMoreToken) => {
    if (loadMoreToken) {
      return send(getPostComments, { uniqueId, loadMoreToken }, page => ({
        items: withoutDeleted(page?.items),
        loadMoreToken: page?.items?.length ? page.loadMoreToken : undefined,
      }));
    }
    send(getPostDetail, { uniqueId }, (post = {}) => {
      setDetail(post);
      const { items, loadMoreToken: next } = post.comments ?? {};
      return { items: [POST_ROW, ...withoutDeleted(items)], loadMoreToken: next };
    });
  });

  const partialPostInfo = useMemo((): PostInfo => {
    const { createdByUser: author, title, editedTime, tags, commentCount = 0 } = detail ?? {};
    return { author, title, editedTime, tags, commentNum: commentCount };
  }, [detail]);

  /** Counts a comment that was written (1) or hidden (-1) here. */
  const countComment = (change: 1 | -1) =>
    setDetail(old => old && { ...old, commentCount: (old.commentCount ?? 0) + change });

  return { fetchData, detail, partialPostInfo, countComment };
}
