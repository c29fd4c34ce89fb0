/** One social network's SDK. Operations resolve to undefined when the user cancels. */
export type SocialAdapter = {
  isInstalled(): Promise<boolean>;
  isApiSupported(): Promise<boolean>;
  operations: Readonly<Record<string, (...args: never[]) => Promise<unknown>>>;
};

export type SharedContent = Record<string, unknown>;

/** The services make and sign these values for each order. */
export type WechatPayRequest = {
  partnerId?: string;
  prepayId?: string;
  nonceStr?: string;
  timeStamp?: string | number;
  package?: string;
  sign?: string;
};

export const WECHAT_CANCELLED = -2;

/**
 * WeChat's payment result; "unknown" if the user returned without one. Only the services know
 * whether the order is paid, so query them unless it was cancelled.
 */
export type WechatPayResult = typeof WECHAT_CANCELLED | { outcome: 'paid' | 'failed' | 'unknown' };

/** A link, or a picture in a local file. */
export type WechatContent =
  | { type: 'news'; webpageUrl?: string; title?: string; description?: string; thumbImage?: string }
  | { type: 'imageFile'; imageUrl: string };

type WechatShare = (content: WechatContent) => Promise<{ isShared: true } | undefined>;

export type WechatAdapter = Omit<SocialAdapter, 'operations'> & {
  registerApp(appId: string): Promise<void>;
  operations: {
    /** WeChat reports only that it accepted the content, not whether the user sent it. */
    shareToSession: WechatShare;
    shareToTimeline: WechatShare;
    /** An authorisation code, with the state that was sent along. */
    sendAuthRequest(
      scope: string,
      state: string,
    ): Promise<{ code: string; state: string } | undefined>;
    openWXApp(): Promise<true | undefined>;
    pay(order: WechatPayRequest): Promise<WechatPayResult>;
  };
};

/** Alipay's payment result, as toast text. Only the services know whether the order is paid. */
export const AlipayResult = {
  Paid: '支付宝支付完成',
  Cancelled: '支付取消',
  Failed: '支付失败',
  Unknown: '正在确认支付结果',
} as const;

export type AlipayResult = (typeof AlipayResult)[keyof typeof AlipayResult];
