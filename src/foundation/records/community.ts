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
  /** never 1, which is the type of a post's body */
  dtoType?: number;
  content?: ForumContentItem[];
  createdByUser?: UserSummaryDto;
  createdTime?: TimeText;
  parentCommentUniqueId?: string;
  parentCommentUser?: UserSummaryDto;
  isDeleted?: boolean;
};

/** The last page has no `loadMoreToken`. */
export type ForumPage<Item> = { items?: Item[]; loadMoreToken?: string };

/** A tag's id may be a string when it comes from the configuration. */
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

/** The payload of the chat's "message" event, in both directions. */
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

/** Another user's relation to the signed-in user; see `relationStatus`. */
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

/** Relations by phone number (digits only). Only registered users have a `relationUser`. */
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
  /** the user who caused the notification */
  trigger?: UserSummaryDto;
  /** `MessageAction`, alone or as a record */
  action?: number | CodeDto;
  /** `MessageOriginType` */
  originType?: CodeDto;
  targetId?: string;
  targetSnippet?: string;
  /** `MessageTargetType` */
  targetType?: CodeDto;
  /** a JSON string on the wire, parsed on receipt */
  content?: string | MessageContentDto;
};
