import type { CodeDto, TimeText, UserSummaryDto } from './common';

export type ForumImageRef = {
  url?: string;
  width?: number;
  height?: number;
  /** an animated picture */
  isMultiFrame?: boolean;
  highResolution?: ForumImageRef;
};

/** A paragraph, a picture, or (only in what the app sends) the HTML of a whole post. */
export type ForumContentItem = { text?: string; imageRef?: ForumImageRef; zssRichText?: string };

export type ForumPostBody = {
  schemaVersion?: number;
  dtoType?: number;
  content?: ForumContentItem[];
};

export type CommentDto = {
  uniqueId?: string;
  /** never 1, which marks the body of a post */
  dtoType?: number;
  content?: ForumContentItem[];
  createdByUser?: UserSummaryDto;
  createdTime?: TimeText;
  parentCommentUniqueId?: string;
  parentCommentUser?: UserSummaryDto;
  isDeleted?: boolean;
};

/** No token: the last page. */
export type ForumPage<Item> = { items?: Item[]; loadMoreToken?: string };

/** The configuration may give a tag's id as a text. */
export type ForumTag = { id?: number | string; name?: string };

/** The tags of a post that is being written. A section without a tag presets an empty entry. */
export type TagSelection = readonly (ForumTag | undefined)[];

export type ForumPostDto = {
  uniqueId?: string;
  title?: string;
  snippet?: string;
  thumbnailUrls?: string[];
  body?: ForumPostBody;
  tags?: CodeDto[];
  /** 1: pinned to the top */
  statuses?: number[];
  createdByUser?: UserSummaryDto;
  createdTime?: TimeText;
  editedTime?: TimeText;
  /** `ReactionMap` */
  reactions?: { reaction?: number; count?: number }[];
  userReaction?: number;
  commentCount?: number;
  comments?: ForumPage<CommentDto>;
};

export type ForumPostsDto = { entries?: ForumPage<ForumPostDto> };

/** A guest's `_id` is a random number. */
export type ChatUser = { _id?: number | string; name: string; avatar: string };

/** What travels as the chat's "message" event, in both directions. */
export type ChatMessage = {
  _id: string;
  text?: string;
  createdAt: TimeText;
  user: ChatUser;
  /** the URL of an emoji, or a data URI */
  image?: string;
  imageDescription?: string;
};

/** A guest sends the room's name alone. */
export type ChatJoinRequest = { id?: number; nick?: string; roomName: string };

/** What another user is to the signed-in one: `relationStatus`. */
export type FriendRelationDto = { relationUser?: UserSummaryDto; relationStatus?: CodeDto };

export type FriendsDto = { list?: FriendRelationDto[] };

export type FriendRequestDto = {
  id?: number;
  /** `requestStatus` */
  requestStatus?: CodeDto;
  /** `sourceType` */
  sourceType?: number;
  relationUser?: UserSummaryDto;
  relationStatus?: CodeDto;
};

/** By the digits of the phone number; only users of the app have a `relationUser`. */
export type ExternalFriendsDto = { [phone: string]: FriendRelationDto };

export type NewsArticleDto = {
  id?: number;
  uniqueId?: string;
  title?: string;
  content?: string;
  /** `NewsTemplateType` */
  templateId?: number;
  sportsId?: number;
  /** `NewsType` */
  newsCategory?: CodeDto;
  createdTime?: TimeText;
  updatedTime?: TimeText;
  sourceUpdatedTime?: TimeText;
  source?: string;
  sourceLink?: string;
  coverUrl?: string;
  photoUrl?: string;
  /** `NewsMediaType` */
  medias?: { mediaType?: number; smallImageUrl?: string; midImageUrl?: string }[];
  salary?: number;
  playerUniqueId?: string;
  teamUniqueId?: string;
  teamAlias?: string;
};

export type MessageContentDto = {
  body?: {
    /** `MessageContentType` */
    elementType?: CodeDto;
    text?: string;
    deleted?: boolean;
    ref?: { text?: string; id?: string | number };
  }[];
};

/** A notification. */
export type MessageDto = {
  uniqueId?: string;
  createdTime?: TimeText;
  /** who caused it */
  trigger?: UserSummaryDto;
  /** `MessageAction` */
  action?: number;
  /** `MessageOriginType` */
  originType?: CodeDto;
  targetId?: string;
  targetSnippet?: string;
  /** `MessageTargetType` */
  targetType?: CodeDto;
  /** JSON text on the wire, a record in the app */
  content?: string | MessageContentDto;
};
