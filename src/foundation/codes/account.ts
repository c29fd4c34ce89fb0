/** The pages of the sign-in dialog. */
export enum AuthDialogMode {
  Default = 0,
  Registration = 1,
  LoginVCode = 2,
  LoginPassword = 3,
  LoginWechat = 4,
  LoginQQ = 5,
  LoginWeibo = 6,
  UserProtocol = 7,
  ChangePassword = 8,
}

export enum SexMap {
  Other = 0,
  Male = 1,
  Female = 2,
}

export enum UserAccountType {
  /** The account that the app stores' reviewers use. */
  InReviewDemoAccount = -1,
}

export enum UserPermissions {
  ContestAdministration = 'PERM_CONTEST_ADMINISTRATION',
  ForumAdministration = 'PERM_FORUM_ADMINISTRATION',
  ForumCreatePost = 'PERM_FORUM_ENTRY_CREATE',
}

export enum SocialPlatform {
  Wechat = 'wechat',
  QQ = 'qq',
  Weibo = 'weibo',
  Alipay = 'alipay',
}

/** The account type that each platform binds. Alipay only pays, so it has none. */
export const BindUserTypeMapping: Readonly<Record<string, number | undefined>> = Object.freeze({
  [SocialPlatform.Wechat]: 1,
  [SocialPlatform.QQ]: 2,
  [SocialPlatform.Weibo]: 3,
});

const guessGameStatusCodes = {
  Open: 1,
  Started: 2,
  Calculating: 3,
  Rewarding: 4,
  RewardEnd: 5,
  Cancel: 6,
  ClosedForEntry: 7,
} as const;

export const GuessGameStatus = Object.freeze({
  ...guessGameStatusCodes,
  isCompleted: (status?: number | null): boolean =>
    status != null &&
    status >= guessGameStatusCodes.Started &&
    status <= guessGameStatusCodes.Cancel,
  /** Returns a new array on each call. */
  getCompleted: (): number[] => [2, 3, 4, 5, 6],
});

export enum GuessGameRewardStatus {
  Upcoming = 1,
  CompletedNoReward = 2,
  RewardCalculating = 3,
  CompletedWinReward = 4,
  CompletedPendingPayout = 5,
  Canceled = 6,
}

export enum GuessGameCategory {
  Team = 1,
  Player = 2,
  Custom = 3,
  Combi = 4,
}

export enum GuessGamePayoutSetting {
  DynamicByUserEntry = 1,
  Fixed = 2,
  WithOdds = 3,
}

export enum GuessGamePredictionMatchWinner {
  Home = 1,
  Away = 2,
  Draw = 3,
}

export enum GuessGamePredictionPlayerWinner {
  Win = 1,
  Lose = 2,
  Draw = 3,
}

export enum QuestionType {
  SingleChoice = 1,
}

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

export enum LottoStatus {
  Initial = 1,
  Started = 2,
  Calculating = 3,
  Canceled = 4,
  Completed = 5,
}

/** Which set of offers and activities a client sees. */
export enum ProfileId {
  IOS = 4,
  Android = 5,
  WEB = 6,
  InReviewIOS = 7,
  InReviewAndroid = 8,
}
