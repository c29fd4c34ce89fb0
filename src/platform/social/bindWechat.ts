import { uuid } from 'expo';
import { buildSettings } from '../buildSettings';
import { links } from '../links';
import type { WechatSdk } from '../sdks';
import { waitForOtherApp, withTimeout } from '../timeouts';
import { WECHAT_CANCELLED, type WechatAdapter, type WechatContent } from './types';

/** The timeout is short, because start-up waits for the install check. */
const CHECK_LIMIT_MS = 2000;
/** The package's promise never settles if WeChat doesn't accept the request. */
const OPEN_LIMIT_MS = 10_000;

/** In bytes of UTF-8. WeChat refuses a link with a longer title or description. */
const TITLE_LIMIT = 512;
const DESCRIPTION_LIMIT = 1024;

function cutToBytes(text: string | undefined, limit: number): string | undefined {
  const encoder = new TextEncoder();
  let bytes = 0;
  let end = 0;
  for (const character of text ?? '') {
    bytes += encoder.encode(character).length;
    if (bytes > limit) break;
    end += character.length;
  }
  return text?.slice(0, end);
}

/** The package's types say boolean, but it resolves to `{ success }`, which is always truthy. */
const isSuccess = (response: unknown) =>
  typeof response === 'object' &&
  response !== null &&
  'success' in response &&
  Boolean(response.success);

/** WeChat's code is only in the error's message. */
const isCancelled = (error: unknown) =>
  error instanceof Error && error.message.includes(`(${WECHAT_CANCELLED})`);

export function bindWechat(sdk: WechatSdk): WechatAdapter {
  /** Every call waits for this: the package throws until the app is registered. */
  let registration: Promise<unknown> = Promise.resolve();
  /**
   * Any app can send a response in WeChat's name, but only WeChat knows this state. It stays the same,
   * because after a double tap the response may answer either request.
   */
  const ownState = uuid.v4();

  async function isInstalled() {
    await registration;
    return isSuccess(await withTimeout(CHECK_LIMIT_MS, sdk.isWechatInstalled()));
  }

  async function handOver(content: WechatContent, scene: number): Promise<boolean> {
    const send = (request: Promise<boolean>) => waitForOtherApp(OPEN_LIMIT_MS, request);
    if (content.type === 'imageFile') {
      return isSuccess(await send(sdk.shareImage({ src: content.imageUrl, scene })));
    }
    const { webpageUrl, title, description, thumbImage } = content;
    if (!webpageUrl) return false;
    const link = {
      webpageUrl,
      title: cutToBytes(title, TITLE_LIMIT),
      description: cutToBytes(description, DESCRIPTION_LIMIT),
      scene,
    };
    const coverUrl = thumbImage && /^https?:\/\//.test(thumbImage) ? thumbImage : undefined;
    const response = await send(sdk.shareWebpage({ ...link, coverUrl }));
    if (response === undefined || isSuccess(response) || !coverUrl) return isSuccess(response);
    // A cover that can't be downloaded fails the whole share.
    return isSuccess(await send(sdk.shareWebpage(link)));
  }

  const shareTo =
    (scene: 'WXSceneSession' | 'WXSceneTimeline') => async (content: WechatContent) => {
      await registration;
      const isTaken = await handOver(content, sdk.NativeWechatShareScene[scene]);
      return isTaken ? { isShared: true as const } : undefined;
    };

  return {
    async registerApp(appid) {
      const universalLink = buildSettings.WEIXIN_UNIVERSAL_LINK ?? '';
      const response = Promise.resolve(sdk.registerApp({ appid, universalLink }));
      registration = withTimeout(CHECK_LIMIT_MS, response).catch(() => {});
      await registration;
    },
    isInstalled,
    // The package has no such check; every WeChat that still signs in has these calls.
    isApiSupported: isInstalled,
    operations: {
      shareToSession: shareTo('WXSceneSession'),
      shareToTimeline: shareTo('WXSceneTimeline'),
      async sendAuthRequest(scope, state) {
        await registration;
        try {
          const response = await waitForOtherApp(
            OPEN_LIMIT_MS,
            sdk.sendAuthRequest({ scope, state: ownState }),
          );
          if (!response?.data.code || response.data.state !== ownState) return undefined;
          return { code: response.data.code, state };
        } catch (error) {
          if (isCancelled(error)) return undefined;
          throw error;
        }
      },
      openWXApp: async () => (await links.open('weixin://')) || undefined,
      async pay({ partnerId, prepayId, nonceStr, timeStamp, sign }) {
        await registration;
        if (!partnerId || !prepayId || !nonceStr || !timeStamp || !sign)
          return { outcome: 'failed' };
        try {
          // The native module accepts only strings, and sets `package` itself.
          const request = sdk.requestPayment({
            partnerId: String(partnerId),
            prepayId,
            nonceStr,
            timeStamp: String(timeStamp),
            sign,
          });
          return {
            outcome: (await waitForOtherApp(OPEN_LIMIT_MS, request)) ? 'paid' : 'unknown',
          };
        } catch (error) {
          return isCancelled(error) ? WECHAT_CANCELLED : { outcome: 'failed' };
        }
      },
    },
  };
}
