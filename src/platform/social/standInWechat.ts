import { askStandIn, isStandInInstalled } from '../standIn';
import { askForAccount, askToShare } from './standInAccounts';
import { reportStandInPayment } from './standInPayments';
import { WECHAT_CANCELLED, type WechatAdapter, type WechatPayResult } from './types';

const NAME = '微信';

/** Simulates WeChat in development. With stand-ins off WeChat counts as not installed. */
export const standInWechat: WechatAdapter = {
  async registerApp() {},
  isInstalled: async () => isStandInInstalled('wechat'),
  isApiSupported: async () => isStandInInstalled('wechat'),
  operations: {
    shareToSession: content => askToShare(NAME, 'shareToSession', content),
    shareToTimeline: content => askToShare(NAME, 'shareToTimeline', content),
    async sendAuthRequest(scope, state) {
      const account = await askForAccount(NAME, 'sendAuthRequest', { scope, state });
      return account ? { code: `wechat-${account}`, state } : undefined;
    },
    openWXApp: () =>
      askStandIn<true | undefined>({
        service: NAME,
        operation: 'openWXApp',
        choices: [{ label: '打开', answer: true }],
        otherwise: undefined,
      }),
    async pay(order) {
      const result = await askStandIn<WechatPayResult>({
        service: NAME,
        operation: 'pay',
        details: order,
        choices: [
          { label: '支付', answer: { outcome: 'paid' } },
          { label: '取消', answer: WECHAT_CANCELLED },
          { label: '支付失败', answer: { outcome: 'failed' } },
        ],
        otherwise: WECHAT_CANCELLED,
      });
      if (result !== WECHAT_CANCELLED && result.outcome === 'paid') {
        await reportStandInPayment(order.prepayId?.replace(/^wx/, ''));
      }
      return result;
    },
  },
};
