import { askStandIn, isStandInOn } from '../standIn';
import { AlipayResult, type SocialAdapter } from './types';

const pay = (operation: string) => (order: string) =>
  askStandIn<AlipayResult>({
    service: '支付宝',
    operation,
    details: order,
    choices: [
      { label: '支付', answer: AlipayResult.Paid },
      { label: '取消', answer: AlipayResult.Cancelled },
      { label: '支付失败', answer: AlipayResult.Failed },
    ],
    otherwise: AlipayResult.Cancelled,
  });

/** A stand-in: bind the Alipay SDK here. */
export const alipay = {
  isInstalled: async () => isStandInOn(),
  isApiSupported: async () => isStandInOn(),
  operations: { payAndroid: pay('payAndroid'), payIOS: pay('payIOS') },
} satisfies SocialAdapter;
