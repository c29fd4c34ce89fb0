/** The state of a friend request. */
export enum requestStatus {
  Sent = 1,
  Added = 2,
  Ignore = 3,
}

/** Where a friend request comes from. */
export enum sourceType {
  Contacts = 1,
  Weibo = 2,
  Zembrix = 3,
}

/** Another user's relation to the signed-in user. */
export enum relationStatus {
  Invite = 10,
  NotFriend = 11,
  SentRequest = 12,
  Added = 13,
  Approved = 14,
  Myself = 15,
}

/** News categories. In the filter 0 means all of them and is never sent. */
export enum NewsType {
  Breaking = 1,
  Injury = 2,
  Lineup = 3,
  Analysis = 4,
  GameExpress = 5,
  PersonalLife = 6,
  ThirdParty = 7,
}

export enum NewsTemplateType {
  FantasyPlayerOrTeam = 0,
  Wechat = 1,
  Weibo = 2,
}

export enum NewsMediaType {
  Image = 1,
}

export enum ReactionMap {
  None = 0,
  Like = 1,
}

export enum MessageAction {
  ANNOUNCE = 1,
  COMMENT = 2,
  LIKE = 3,
  REPLY = 4,
  APPROVED = 100,
}

export enum MessageTargetType {
  FORUM = 1,
  COMMENT = 2,
  USER = 3,
  REPLY = 4,
}

export enum MessageType {
  NOTICE = 1,
  REMIND = 2,
  MESSAGE = 3,
}

export enum MessageContentType {
  TEXT = 1,
  REF = 2,
}

export enum MessageOriginType {
  COMMUNITY = 1,
  SYSTEM = 2,
  USERCENTER = 3,
}
