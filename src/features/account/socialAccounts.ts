import { AuthDialogMode, BindUserTypeMapping, SocialPlatform } from '@/foundation/codes/account';
import { WEIBO_CALLBACK_URL } from '@/foundation/config';
import type { UserInfoDto } from '@/foundation/records';
import {
  bindQQUser,
  bindWechatUser,
  bindWeiboUser,
  type SocialCredentials,
} from '@/service/endpoints/account';

type Answer = string | { [field: string]: string | undefined } | null | undefined;
type AfterBinding = { onSuccess: { callback: () => void } };

/** How an account of an outside service signs in here, or is tied to the signed-in user. */
export type SocialAccount = {
  platform: SocialPlatform.Wechat | SocialPlatform.QQ | SocialPlatform.Weibo;
  name: string;
  /** The page of the sign-in dialog on which it gets a phone number. */
  mode: AuthDialogMode;
  /** What its SDK is asked for, and with what. */
  functionName: string;
  args: () => unknown;
  /** Its credentials. Half an answer is none. */
  read: (answer: Answer) => SocialCredentials | undefined;
  bind: (credentials: SocialCredentials, after: AfterBinding) => { type: string };
  /** Where the user's record tells that one is bound. */
  boundAs: 'wechatUser' | 'qqUser' | 'weiboUser';
};

function complete(type: SocialPlatform, credentials: SocialCredentials) {
  const isComplete = Object.values(credentials).every(Boolean);
  return isComplete ? { type: BindUserTypeMapping[type], ...credentials } : undefined;
}

const fieldsOf = (answer: Answer) =>
  typeof answer === 'object' && answer && !answer.errmsg ? answer : {};

export const wechatAccount: SocialAccount = {
  platform: SocialPlatform.Wechat,
  name: '微信',
  mode: AuthDialogMode.LoginWechat,
  functionName: 'sendAuthRequest',
  args: () => ['snsapi_userinfo', 'STATE'],
  read: answer => {
    const code = typeof answer === 'string' ? answer : fieldsOf(answer).code;
    return complete(SocialPlatform.Wechat, { code });
  },
  bind: ({ code = '' }, after) => bindWechatUser({ code, ...after }),
  boundAs: 'wechatUser',
};

export const qqAccount: SocialAccount = {
  platform: SocialPlatform.QQ,
  name: 'QQ',
  mode: AuthDialogMode.LoginQQ,
  functionName: 'login',
  args: () => 'get_simple_userinfo',
  read: answer => {
    const { openid, access_token } = fieldsOf(answer);
    return complete(SocialPlatform.QQ, { openId: openid, accessToken: access_token });
  },
  bind: ({ openId = '', accessToken = '' }, after) => bindQQUser({ openId, accessToken, ...after }),
  boundAs: 'qqUser',
};

export const weiboAccount: SocialAccount = {
  platform: SocialPlatform.Weibo,
  name: '微博',
  mode: AuthDialogMode.LoginWeibo,
  functionName: 'login',
  args: () => ({ scope: 'all', redirectURI: WEIBO_CALLBACK_URL() }),
  read: answer => {
    const { userID, accessToken } = fieldsOf(answer);
    return complete(SocialPlatform.Weibo, { weiboUserId: userID, accessToken });
  },
  bind: ({ weiboUserId = '', accessToken = '' }, after) =>
    bindWeiboUser({ weiboUserId, accessToken, ...after }),
  boundAs: 'weiboUser',
};

export const socialAccounts = [wechatAccount, qqAccount, weiboAccount];

export const isBound = (user: Partial<UserInfoDto>, { boundAs }: SocialAccount) =>
  Boolean(user[boundAs]);
