import { type AlipaySdk, loadAlipay } from '../sdks';
import { askStandIn, isStandInOn } from '../standIn';
import { waitForOtherApp } from '../timeouts';
import { reportStandInPayment } from './standInPayments';
import { AlipayResult, type SocialAdapter } from './types';

/** The SDK shows a spinner of its own while it asks Alipay's servers, before any page opens. */
const OPEN_LIMIT_MS = 60_000;

const resultByStatus: Record<string, AlipayResult | undefined> = {
  9000: AlipayResult.Paid,
  6001: AlipayResult.Cancelled,
  8000: AlipayResult.Unknown,
  6004: AlipayResult.Unknown,
};

async function payWithSdk(sdk: AlipaySdk, order: string): Promise<AlipayResult> {
  try {
    const response = await waitForOtherApp(OPEN_LIMIT_MS, sdk.alipay(order));
    if (!response) return AlipayResult.Unknown;
    return resultByStatus[response.resultStatus ?? ''] ?? AlipayResult.Failed;
  } catch {
    return AlipayResult.Failed;
  }
}

async function payWithStandIn(operation: string, order: string) {
  const result = await askStandIn<AlipayResult>({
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
  if (result === AlipayResult.Paid)
    await reportStandInPayment(/out_trade_no=(\d+)/.exec(order)?.[1]);
  return result;
}

const pay = (operation: string) => (order: string) => {
  const sdk = loadAlipay();
  return sdk ? payWithSdk(sdk, order) : payWithStandIn(operation, order);
};

/** The SDK needs no Alipay app: without one it pays on a web page. */
const isAvailable = async () => Boolean(loadAlipay()) || isStandInOn();

/** The SDK is bound on Android only; iPhones pay through Apple. */
export const alipay = {
  isInstalled: isAvailable,
  isApiSupported: isAvailable,
  operations: { payAndroid: pay('payAndroid'), payIOS: pay('payIOS') },
} satisfies SocialAdapter;
