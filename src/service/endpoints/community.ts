import { CustomizeType } from '@/foundation/codes/contests';
import type {
  CommentDto,
  CustomContestCreationDto,
  CustomContestListDto,
  CustomContestsSummaryDto,
  ExternalFriendsDto,
  ForumContentItem,
  ForumPage,
  ForumPostDto,
  ForumPostsDto,
  FriendRequestDto,
  FriendsDto,
  SportsGroupingSummaryDto,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { AsUser, Expand, Id, Values } from './fields';

type Post = { uniqueId: Id };
const noMask = { disableLoadingMask: true };

// Forum

/** A page of posts. Its `loadMoreToken` requests the next page. */
export const getForumPosts = endpoint<
  Expand & {
    loadMoreToken?: string;
    includingAllTagIds?: Values;
    excludingAnyTagIds?: Values;
    fields?: Values;
    orderBy?: Values;
  },
  ForumPostsDto
>('getForumPosts', 'GET community/forum', {
  token: 'service',
  ...noMask,
  query: [
    'loadMoreToken',
    'includingAllTagIds',
    'excludingAnyTagIds',
    'fields',
    'expand',
    'orderBy',
  ],
});

export const getPostDetail = endpoint<Post & { hasAuthToken?: boolean }, ForumPostDto>(
  'getPostDetail',
  'GET community/forum/entries/{uniqueId}',
  { token: 'userOrService', ...noMask },
);

export const getPostComments = endpoint<Post & { loadMoreToken: string }, ForumPage<CommentDto>>(
  'getPostComments',
  'GET community/forum/entries/{uniqueId}/comments',
  { token: 'service', ...noMask, query: ['loadMoreToken'] },
);

export const updatePostReactions = endpoint<Post & { reaction: number }>(
  'updatePostReactions',
  'POST community/forum/entries/{uniqueId}/reactions',
  { token: 'user', ...noMask, disableErrorInfo: true, body: ['reaction'] },
);

/** Comments on a post, or on the comment that the parent fields name. */
export const replyComment = endpoint<
  Post & {
    content: readonly ForumContentItem[];
    parentCommentUniqueId?: string;
    parentCommentUserId?: Id;
  },
  CommentDto
>('replyComment', 'POST community/forum/entries/{uniqueId}/comments', {
  token: 'user',
  sentOnce: true,
  costsNothing: true,
  body: ({ content, parentCommentUniqueId, parentCommentUserId }) => ({
    content,
    parentCommentUniqueId: parentCommentUniqueId || undefined,
    parentCommentUserId: parentCommentUserId || undefined,
  }),
});

export const createPost = endpoint<
  { title: string; zssRichText: string; tagIds?: readonly Id[] },
  ForumPostDto
>('createPost', 'POST community/forum/entries/', {
  token: 'user',
  sentOnce: true,
  costsNothing: true,
  body: ({ title, zssRichText, tagIds }) => ({
    title,
    body: { schemaVersion: 1, dtoType: 1, content: [{ zssRichText }] },
    tagIds,
  }),
});

export const getPostDetailNoAuth = endpoint<Post, ForumPostDto>(
  'getPostDetailNoAuth',
  'GET community/forum/web/entries/{uniqueId}',
  { cache: 900 },
);

// Friends

export const createFriendRequest = endpoint<
  { sourceType: number; sourceUserName?: string; targetUserId: Id },
  FriendRequestDto
>('createFriendRequest', 'POST userCenter/friendRequests', {
  token: 'user',
  body: ({ sourceType, sourceUserName, targetUserId }) => ({
    sourceType,
    sourceUserName: sourceUserName || '',
    targetUserId,
  }),
});

export const getFriendsRequests = endpoint<object, FriendRequestDto[]>(
  'getFriendsRequests',
  'GET userCenter/friendRequests',
  { token: 'user', supportsImmutable: true, preservePayload: true },
);

/** Accepts or ignores a friend request. The response holds the number still pending. */
export const updateFriendsRequests = endpoint<
  { id: Id; requestStatus: number },
  { result?: number }
>('updateFriendsRequests', 'POST userCenter/friendRequests/{id}', {
  token: 'user',
  body: ['requestStatus'],
});

export const getFriends = endpoint<object, FriendsDto>('getFriends', 'GET userCenter/friends', {
  token: 'user',
});

export const deleteFriendRelation = endpoint<{ relationUserId: Id }>(
  'deleteFriendRelation',
  'DELETE userCenter/friends/{relationUserId}',
  { token: 'user' },
);

/** Looks up which phone numbers belong to users, and each one's relation to the current user. */
export const getExternalFriends = endpoint<
  { list: readonly Id[]; sourceType: number },
  ExternalFriendsDto
>('getExternalFriends', 'POST userCenter/userRelations/search', {
  token: 'user',
  body: ['list', 'sourceType'],
});

// Contests among friends

export const getCustomContestsSummary = endpoint<Expand & AsUser, CustomContestsSummaryDto>(
  'getCustomContestsSummary',
  'GET fantasy/v0/contests/customize/joinable/summary',
  {
    token: 'userOrService',
    preservePayload: true,
    ...noMask,
    query: ({ expand }) => ({ customizeType: CustomizeType.CustomPrivate, expand }),
  },
);

export const getCustomContests = endpoint<
  Expand & AsUser & { sportsIds?: Values; customizeType?: Values },
  CustomContestListDto
>('getCustomContests', 'GET fantasy/v0/contests/customize/joinable', {
  token: 'userOrService',
  preservePayload: true,
  query: ({ sportsIds, customizeType, expand }) => ({
    sportsTypes: sportsIds,
    customizeType,
    expand,
  }),
});

export const createCustomContest = endpoint<
  { data: CustomContestCreationDto },
  { id?: number; userLineupId?: number }
>('createCustomContest', 'POST fantasy/v0/contests', {
  token: 'user',
  sentOnce: true,
  body: ({ data }) => data,
});

export const getEarliestStartTimeForAllSports = endpoint<object, SportsGroupingSummaryDto>(
  'getEarliestStartTimeForAllSports',
  'GET fantasy/v0/games/usable/grouping',
  { token: 'service', cache: 180 },
);

// Moderation

export const adminNewsHide = endpoint<Post>(
  'adminNewsHide',
  'PUT fantasy/v0/news/{uniqueId}/hide',
  {
    token: 'user',
  },
);

export const adminPostHide = endpoint<Post>(
  'adminPostHide',
  'POST community/forum/entries/{uniqueId}/hide',
  { token: 'user', body: () => ({ hidden: true }) },
);

export const adminPostPinToTop = endpoint<Post & { pinToTop: boolean }>(
  'adminPostPinToTop',
  'POST community/forum/entries/{uniqueId}/pin-to-top',
  { token: 'user', body: ['pinToTop'] },
);

/** Moves a post between the sections of the forum. */
export const adminPostTagsUpdate = endpoint<
  Post & { addTagIds?: readonly Id[]; removeTagIds?: readonly Id[] }
>('adminPostTagsUpdate', 'PUT community/forum/entries/{uniqueId}/tags', {
  token: 'user',
  body: ['addTagIds', 'removeTagIds'],
});

export const adminCommentHide = endpoint<Post & { commentUniqueId: Id }>(
  'adminCommentHide',
  'POST community/forum/entries/{uniqueId}/comments/{commentUniqueId}/hide',
  { token: 'user', body: () => ({ hidden: true }) },
);
