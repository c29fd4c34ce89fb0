import {
  MessageAction,
  MessageOriginType,
  MessageTargetType,
  ReactionMap,
} from '@/foundation/codes/community';
import { ForumTagTable } from '@/foundation/codes/forum';
import type {
  CodeDto,
  CommentDto,
  ForumContentItem,
  ForumPage,
  ForumPostDto,
} from '@/foundation/records';
import { badRequest, found } from '../core/problem';
import { summaryOf, type User } from './accounts';
import type { World } from './world';

type Comment = {
  id: string;
  author: User;
  text: string;
  time: number;
  parent?: Comment;
  hidden: boolean;
};

export type Post = {
  id: string;
  title: string;
  author: User;
  time: number;
  items: ForumContentItem[];
  tagIds: number[];
  likes: number;
  comments: Comment[];
  pinned: boolean;
  hidden: boolean;
};

export const forumTags: Record<number, string> = Object.fromEntries(
  ForumTagTable.map(({ id, name }) => [id, name]),
);

const POSTS_PER_PAGE = 10;
const COMMENTS_PER_PAGE = 10;
const PINNED = 1;
const COMMENT = 2;
const BY_LAST_REPLY = 5;

const lastReply = ({ time, comments }: Post) => comments.at(-1)?.time ?? time;

/** The paging token is the next page's offset. Clients treat it as opaque. */
function pageAfter<T>(rows: T[], token: string | undefined, size: number) {
  const start = token ? Number(token) : 0;
  if (!Number.isInteger(start) || start < 0) throw badRequest('参数 loadMoreToken 无效');
  const next = start + size;
  return { rows: rows.slice(start, next), token: next < rows.length ? String(next) : undefined };
}

export class Forum {
  private readonly posts = new Map<string, Post>();

  constructor(private readonly world: World) {}

  find(id: string): Post {
    const post = this.posts.get(id);
    return found(post?.hidden ? undefined : post, '帖子不存在或已删除');
  }

  add(post: Omit<Post, 'id' | 'comments' | 'pinned' | 'hidden'> & Partial<Post>): Post {
    const id = `post-${this.posts.size + 1}`;
    const added: Post = { comments: [], pinned: false, hidden: false, ...post, id };
    this.posts.set(id, added);
    return added;
  }

  comment(
    post: Post,
    author: User,
    text: string,
    parentId?: string,
    time = this.world.clock.now(),
  ): Comment {
    const parent = parentId ? post.comments.find(({ id }) => id === parentId) : undefined;
    if (parentId && !parent) throw badRequest('评论不存在或已删除');
    const id = `${post.id}-${post.comments.length + 1}`;
    const comment: Comment = { id, author, text, time, parent, hidden: false };
    post.comments.push(comment);
    const about = {
      trigger: author,
      origin: MessageOriginType.COMMUNITY,
      text,
      reference: { id: post.id, text: post.title },
    };
    if (parent) {
      const target = { id: parent.id, type: MessageTargetType.COMMENT, snippet: parent.text };
      this.world.messages.send(
        parent.author,
        { ...about, action: MessageAction.REPLY, target },
        time,
      );
    }
    if (parent?.author !== post.author) {
      const target = { id: post.id, type: MessageTargetType.FORUM, snippet: post.title };
      this.world.messages.send(
        post.author,
        { ...about, action: MessageAction.COMMENT, target },
        time,
      );
    }
    return comment;
  }

  /** Pinned posts go first, then the newest, or those with the newest reply. */
  page(
    including: number[],
    excluding: number[],
    orderBy: number | undefined,
    token: string | undefined,
  ): ForumPage<ForumPostDto> {
    const time = orderBy === BY_LAST_REPLY ? lastReply : (post: Post) => post.time;
    const posts = [...this.posts.values()]
      .filter(post => !post.hidden)
      .filter(({ tagIds }) => including.every(id => tagIds.includes(id)))
      .filter(({ tagIds }) => !excluding.some(id => tagIds.includes(id)))
      .sort((a, b) => Number(b.pinned) - Number(a.pinned) || time(b) - time(a));
    const { rows, token: next } = pageAfter(posts, token, POSTS_PER_PAGE);
    return { items: rows.map(post => this.postView(post)), loadMoreToken: next };
  }

  /** Comments are newest first, so that a new one appears right under the post. */
  comments(post: Post, token?: string): ForumPage<CommentDto> {
    const { rows, token: next } = pageAfter([...post.comments].reverse(), token, COMMENTS_PER_PAGE);
    return { items: rows.map(comment => this.commentView(comment)), loadMoreToken: next };
  }

  postView(post: Post): ForumPostDto {
    const tags: CodeDto[] = post.tagIds.map(id => ({ id, name: forumTags[id] }));
    const pictures = post.items.flatMap(({ imageRef }) => imageRef?.url ?? []);
    return {
      uniqueId: post.id,
      title: post.title,
      snippet: post.items.find(({ text }) => text)?.text?.slice(0, 120),
      thumbnailUrls: pictures.slice(0, 3),
      tags,
      statuses: post.pinned ? [PINNED] : [],
      createdByUser: summaryOf(post.author),
      createdTime: this.world.clock.iso(post.time),
      editedTime: this.world.clock.iso(post.time),
      reactions: [{ reaction: ReactionMap.Like, count: post.likes }],
      commentCount: post.comments.filter(({ hidden }) => !hidden).length,
    };
  }

  commentView(comment: Comment): CommentDto {
    const { parent } = comment;
    return {
      uniqueId: comment.id,
      dtoType: COMMENT,
      content: [{ text: comment.hidden ? '' : comment.text }],
      createdByUser: summaryOf(comment.author),
      createdTime: this.world.clock.iso(comment.time),
      parentCommentUniqueId: parent?.id,
      parentCommentUser: parent && summaryOf(parent.author),
      isDeleted: comment.hidden,
    };
  }
}
