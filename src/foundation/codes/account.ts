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

/** Which set of offers and activities a client sees. */
export enum ProfileId {
  IOS = 4,
  Android = 5,
  WEB = 6,
  InReviewIOS = 7,
  InReviewAndroid = 8,
}
