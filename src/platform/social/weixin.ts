import { askStandIn, isInstalledHere } from '../standIn';
import { askForAccount, askToShare } from './standInAccounts';
import {
  type SharedContent,
  type SocialAdapter,
  WECHAT_CANCELLED,
  type WechatPayRequest,
  type WechatPayResult,
} from './types';

const NAME = '微信';

/** A stand-in: bind the WeChat SDK here. */
export const weixin = {
  async registerApp(_appId: string): Promise<void> {},
  isInstalled: async () => isInstalledHere('wechat'),
  isApiSupported: async () => isInstalledHere('wechat'),
  operations: {
    shareToSession: (content: SharedContent) => askToShare(NAME, 'shareToSession', content),
    shareToTimeline: (content: SharedContent) => askToShare(NAME, 'shareToTimeline', content),
    /** An authorisation code, with the state that was sent along. */
    async sendAuthRequest(scope: string, state: string) {
      const account = await askForAccount(NAME, 'sendAuthRequest', { scope, state });
      return account && { code: `wechat-${account}`, state };
    },
    openWXApp: () =>
      askStandIn<true | undefined>({
        service: NAME,
        operation: 'openWXApp',
        choices: [{ label: '打开', answer: true }],
        otherwise: undefined,
      }),
    pay: (order: WechatPayRequest) =>
      askStandIn<WechatPayResult>({
        service: NAME,
        operation: 'pay',
        details: order,
        choices: [
          { label: '支付', answer: { outcome: 'paid' } },
          { label: '取消', answer: WECHAT_CANCELLED },
          { label: '支付失败', answer: { outcome: 'failed' } },
        ],
        otherwise: WECHAT_CANCELLED,
      }),
  },
} satisfies SocialAdapter & { registerApp(appId: string): Promise<void> };
