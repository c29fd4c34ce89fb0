import { askStandIn, isStandInOn } from '../standIn';
import type { SocialAdapter } from './types';

const pay = (operation: string) => (order: string) =>
  askStandIn<string | undefined>({
    service: '支付宝',
    operation,
    details: order,
    choices: [
      { label: '支付', answer: '支付宝支付完成' },
      { label: '取消', answer: '支付取消' },
      { label: '支付失败', answer: undefined },
    ],
    otherwise: undefined,
  });

/** A stand-in: bind the Alipay SDK here. */
export const alipay = {
  isInstalled: async () => isStandInOn(),
  isApiSupported: async () => isStandInOn(),
  operations: { payAndroid: pay('payAndroid'), payIOS: pay('payIOS') },
} satisfies SocialAdapter;
