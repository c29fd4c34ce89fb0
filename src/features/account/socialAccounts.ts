import { AuthDialogMode, BindUserTypeMapping, SocialPlatform } from '@/foundation/codes/account';
import { WEIBO_CALLBACK_URL } from '@/foundation/config';
import type { UserInfoDto } from '@/foundation/records';
import {
  bindQQUser,
  bindWechatUser,
  bindWeiboUser,
  type SocialCredentials,
} from '@/service/endpoints/account';

type SdkResult = string | { [field: string]: string | undefined } | null | undefined;

/** Describes how a WeChat, QQ or Weibo account signs in or is bound to the signed-in user. */
export type SocialAccount = {
  platform: SocialPlatform.Wechat | SocialPlatform.QQ | SocialPlatform.Weibo;
  name: string;
  /** The sign-in dialog's mode that asks for this account's phone number. */
  mode: AuthDialogMode;
  /** The SDK function that authorises the account. It is called with `args`. */
  functionName: string;
  args: () => unknown;
  /** Extracts the credentials from the SDK's result. Returns undefined if any is missing. */
  read: (result: SdkResult) => SocialCredentials | undefined;
  bind: (credentials: SocialCredentials) => { type: string };
  /** The field of the user record that holds the bound account. */
  boundAs: 'wechatUser' | 'qqUser' | 'weiboUser';
};

function complete(type: SocialPlatform, credentials: SocialCredentials) {
  const isComplete = Object.values(credentials).every(Boolean);
  return isComplete ? { type: BindUserTypeMapping[type], ...credentials } : undefined;
}

const fieldsOf = (result: SdkResult) =>
  typeof result === 'object' && result && !result.errmsg ? result : {};

export const wechatAccount: SocialAccount = {
  platform: SocialPlatform.Wechat,
  name: '微信',
  mode: AuthDialogMode.LoginWechat,
  functionName: 'sendAuthRequest',
  args: () => ['snsapi_userinfo', 'STATE'],
  read: result => {
    const code = typeof result === 'string' ? result : fieldsOf(result).code;
    return complete(SocialPlatform.Wechat, { code });
  },
  bind: ({ code = '' }) => bindWechatUser({ code }),
  boundAs: 'wechatUser',
};

export const qqAccount: SocialAccount = {
  platform: SocialPlatform.QQ,
  name: 'QQ',
  mode: AuthDialogMode.LoginQQ,
  functionName: 'login',
  args: () => 'get_simple_userinfo',
  read: result => {
    const { openid, access_token } = fieldsOf(result);
    return complete(SocialPlatform.QQ, { openId: openid, accessToken: access_token });
  },
  bind: ({ openId = '', accessToken = '' }) => bindQQUser({ openId, accessToken }),
  boundAs: 'qqUser',
};

export const weiboAccount: SocialAccount = {
  platform: SocialPlatform.Weibo,
  name: '微博',
  mode: AuthDialogMode.LoginWeibo,
  functionName: 'login',
  args: () => ({ scope: 'all', redirectURI: WEIBO_CALLBACK_URL() }),
  read: result => {
    const { userID, accessToken } = fieldsOf(result);
    return complete(SocialPlatform.Weibo, { weiboUserId: userID, accessToken });
  },
  bind: ({ weiboUserId = '', accessToken = '' }) => bindWeiboUser({ weiboUserId, accessToken }),
  boundAs: 'weiboUser',
};

export const socialAccounts = [wechatAccount, qqAccount, weiboAccount];

export const isBound = (user: Partial<UserInfoDto>, { boundAs }: SocialAccount) =>
  Boolean(user[boundAs]);
