import { BindUserTypeMapping, SocialPlatform } from '@/foundation/codes/account';
import { alipay } from '@/platform/social/alipay';
import { qq } from '@/platform/social/qq';
import type { SocialAdapter } from '@/platform/social/types';
import { weibo } from '@/platform/social/weibo';
import { weixin } from '@/platform/social/weixin';

type Check = () => Promise<boolean>;

type SocialNetwork = {
  /** The server's code for an account bound to this platform. */
  serverType?: number;
  module: SocialAdapter;
  nameZhCn: string;
  checkAppInstallFn: Check;
  checkAppVersionSupportsApi: Check;
};

/** A check that throws counts as false. */
const tryCheck = (check: Check) => async () => {
  try {
    return Boolean(await check());
  } catch {
    return false;
  }
};

const network = (platform: SocialPlatform, nameZhCn: string, module: SocialAdapter) =>
  ({
    serverType: BindUserTypeMapping[platform],
    module,
    nameZhCn,
    checkAppInstallFn: tryCheck(module.isInstalled),
    checkAppVersionSupportsApi: tryCheck(module.isApiSupported),
  }) satisfies SocialNetwork;

const always = async () => true;

/** The third-party apps that users sign in with, share to and pay with. */
export const SocialNetworkType: Readonly<Record<string, SocialNetwork | undefined>> = Object.freeze(
  {
    [SocialPlatform.Wechat]: network(SocialPlatform.Wechat, '微信', weixin),
    [SocialPlatform.QQ]: network(SocialPlatform.QQ, 'QQ', qq),
    [SocialPlatform.Weibo]: {
      ...network(SocialPlatform.Weibo, '微博', weibo),
      checkAppVersionSupportsApi: always,
    },
    [SocialPlatform.Alipay]: network(SocialPlatform.Alipay, '支付宝', alipay),
  },
);
