import { BindUserTypeMapping, SocialPlatform } from '@/foundation/codes/account';
import { CLIENT_ASSERTION, getConfig } from '@/foundation/config';
import type {
  ActivityDto,
  AuthTokens,
  ClientMetadataDto,
  ServiceTokenReply,
  SignInRewards,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { Id } from './fields';

type PhoneCode = { phone: Id; vcode: Id };

/** Credentials of a social sign-in: a code for WeChat, a token and a user id for QQ and Weibo. */
export type SocialCredentials = {
  /** A value of `BindUserTypeMapping`. */
  type?: number;
  code?: string;
  accessToken?: string;
  openId?: string;
  weiboUserId?: string;
};

/** Maps response fields to the app's names. Missing fields are left out. */
const renamed =
  <Record extends object>(names: { [Field in keyof Record]?: string }) =>
  (body: { [wireName: string]: unknown } | null): Record =>
    Object.fromEntries(
      Object.entries<string>(names as { [field: string]: string })
        .map(([field, wireName]) => [field, body?.[wireName]])
        .filter(([, value]) => value != null),
    ) as Record;

const tokenNames = {
  authToken: 'id_token',
  refreshToken: 'refresh_token',
  expiresIn: 'expires_in',
} as const;

const toTokens = renamed<AuthTokens>(tokenNames);

const toTokensWithRewards = renamed<AuthTokens>({
  ...tokenNames,
  pointReward: 'current_point',
  shareReward: 'share_register_point',
  couponReward: 'current_promotion_point',
  shareCouponReward: 'share_register_promotion_point',
});

const uniqueIdNames: Readonly<Record<string, string | undefined>> = {
  ios: 'iosUniqueId',
  android: 'andriodUniqueId', // the service expects this spelling
  web: 'webUniqueId',
};

/** Called for each request, because the advertising id arrives some time after start-up. */
function describeDevice({ psRegistrationId }: { psRegistrationId?: string | null }): string {
  const { platform, uniqueId, iosIDFA } = getConfig().device;
  const idName = uniqueId ? uniqueIdNames[platform] : undefined;
  return JSON.stringify({
    ...(idName && { [idName]: uniqueId }),
    psRegistrationId: psRegistrationId || undefined,
    iosIDFA,
  });
}

const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
const silent = { disableLoadingMask: true, disableErrorInfo: true };
/** The form shows the error message itself, so no toast is needed. */
const formShowsErrors = { disableErrorInfo: true };
const credentials = ['type', 'code', 'accessToken', 'openId', 'weiboUserId'] as const;

// Tokens

export const getServiceToken = endpoint<object, ServiceTokenReply>(
  'getServiceToken',
  'POST account/oauth/token',
  {
    ...silent,
    headers: form,
    body: () =>
      'grant_type=client_credentials' +
      '&client_assertion_type=urn:ietf:params:oauth:client-assertion-type:jwt-bearer' +
      `&client_assertion=${CLIENT_ASSERTION()}`,
    reply: renamed<ServiceTokenReply>({ serviceToken: 'access_token', expiresIn: 'expires_in' }),
  },
);

export const refreshAuthToken = endpoint<{ refreshToken: string }, AuthTokens>(
  'refreshAuthToken',
  'POST account/oauth/token',
  {
    ...silent,
    headers: form,
    // Unlike the client-credentials grant, this one sends the assertion as "assertion".
    body: ({ refreshToken }) =>
      `grant_type=refresh_token&refresh_token=${refreshToken}&assertion=${CLIENT_ASSERTION()}`,
    reply: toTokens,
  },
);

export const refreshWebAppAuthToken = endpoint<{ refreshToken: string }, AuthTokens>(
  'refreshWebAppAuthToken',
  'POST webApp/login/refreshToken?refreshToken={refreshToken}',
  { ...silent, reply: toTokens },
);

// Registration, sign-in and passwords

export const registerUserRequest = endpoint<
  { password?: string; phone?: Id; vcode?: Id } & SocialCredentials,
  AuthTokens
>('registerUserRequest', 'POST account/register', {
  token: 'service',
  ...formShowsErrors,
  sentOnce: true,
  body: ['password', 'phone', 'vcode', ...credentials],
  reply: toTokensWithRewards,
});

export const registerWebAppNewUser = endpoint<{ body: object }, AuthTokens>(
  'registerWebAppNewUser',
  'POST account/register/withoutPhone',
  { token: 'service', sentOnce: true, body: ({ body }) => body, reply: toTokens },
);

export const getVerifyCode = endpoint<{ phone: Id }>(
  'getVerifyCode',
  'POST account/phone/{phone}/smsCodes',
  { token: 'service', ...formShowsErrors },
);

export const verifyVCodeIsCorrect = endpoint<PhoneCode>(
  'verifyVCodeIsCorrect',
  'GET account/phone/{phone}/smsCodes/{vcode}/validate',
  { token: 'service', ...formShowsErrors },
);

export const loginUserRequest = endpoint<
  { phone?: Id; password?: string; vcode?: Id } & SocialCredentials,
  AuthTokens
>('loginUserRequest', 'POST account/login', {
  token: 'service',
  ...formShowsErrors,
  sentOnce: true,
  body: ['phone', 'password', 'vcode', ...credentials],
  reply: toTokens,
});

export const logoutUserHttpRequest = endpoint<{ psRegistrationId?: string | null }>(
  'logoutUserHttpRequest',
  'PATCH account/logout',
  { token: 'user', ...silent, body: describeDevice },
);

/** The daily check-in of a signed-in user. The response reports each reward only once. */
export const userSignIn = endpoint<{ psRegistrationId?: string | null }, SignInRewards>(
  'userSignIn',
  'PATCH account/users/signin',
  {
    token: 'user',
    ...silent,
    sentOnce: true,
    body: describeDevice,
    reply: renamed<SignInRewards>({
      hasDailySignin: 'hasDailySignin',
      pointReward: 'awardedPoint',
      shareReward: 'shareRegRewardPoint',
      winReward: 'recentlyWonRedeemablePoint',
      couponReward: 'awardedPromotionPoint',
      shareCouponReward: 'shareRegRewardPromotionPoint',
    }),
  },
);

export const resetPassword = endpoint<PhoneCode & { password: string }>(
  'resetPassword',
  'PUT account/password/reset',
  { token: 'service', ...formShowsErrors, sentOnce: true, body: ['phone', 'vcode', 'password'] },
);

export const setPassword = endpoint<{ password: string }>('setPassword', 'PUT account/password', {
  token: 'user',
  ...formShowsErrors,
  body: ['password'],
});

// Social accounts

export const bindWechatUser = endpoint<{ code: string }>(
  'bindWechatUser',
  'POST account/wechatUsers',
  {
    token: 'user',
    body: ({ code }) => ({ type: BindUserTypeMapping[SocialPlatform.Wechat], code }),
  },
);

export const bindQQUser = endpoint<{ accessToken: string; openId: string }>(
  'bindQQUser',
  'POST account/qqUsers',
  {
    token: 'user',
    body: ({ accessToken, openId }) => ({
      type: BindUserTypeMapping[SocialPlatform.QQ],
      accessToken,
      openId,
    }),
  },
);

export const bindWeiboUser = endpoint<{ accessToken: string; weiboUserId: string }>(
  'bindWeiboUser',
  'POST account/weiboUsers',
  {
    token: 'user',
    body: ({ accessToken, weiboUserId }) => ({
      type: BindUserTypeMapping[SocialPlatform.Weibo],
      accessToken,
      weiboUserId,
    }),
  },
);

export const bindPhoneToThirdPartyUser = endpoint<PhoneCode & SocialCredentials, AuthTokens>(
  'bindPhoneToThirdPartyUser',
  'PATCH account/phones/bind',
  {
    token: 'service',
    ...formShowsErrors,
    sentOnce: true,
    body: ['phone', 'vcode', ...credentials],
    reply: toTokensWithRewards,
  },
);

// Invitations, activities, metadata and feedback

export const gainInviteePoints = endpoint<{ inviteCode: string }, { shareRegRewardPoint?: number }>(
  'gainInviteePoints',
  'POST account/inviteCodes/app',
  { token: 'user', ...silent, sentOnce: true, costsNothing: true, body: ['inviteCode'] },
);

export const getActivity = endpoint<
  { profileId?: number; hasAuthToken?: boolean },
  { activities: ActivityDto[] }
>('getActivity', 'GET account/activities/show', {
  token: 'userOrService',
  query: ['profileId'],
  // An empty body is parsed as `{}`, not as a list.
  reply: (activities: ActivityDto[]) => ({
    activities: Array.isArray(activities) ? activities : [],
  }),
});

/** The counts and pinned items from which the lobby and the red dots are updated. */
export const getMetaData = endpoint<{ hasAuthToken?: boolean }, ClientMetadataDto>(
  'getMetaData',
  'GET fantasy/v1/clients/metadata',
  { token: 'userOrService', disableLoadingMask: true },
);

export const sendFeedbacks = endpoint<{
  contactInfo?: string;
  feedbacks: unknown;
  hasAuthToken?: boolean;
}>('sendFeedbacks', 'POST fantasy/v0/feedbacks', {
  token: 'userOrService',
  body: ['contactInfo', 'feedbacks'],
});
