import { SocialPlatform } from '@/foundation/codes/account';
import { IsAndroid } from '@/foundation/constants';

/** Where a share goes: the outside app, and the operation of its SDK. */
export type ShareTarget = { type: string; functionName: string };

const targets = {
  shareToWechat: { type: SocialPlatform.Wechat, functionName: 'shareToSession' },
  shareToMoments: { type: SocialPlatform.Wechat, functionName: 'shareToTimeline' },
  shareToQQ: { type: SocialPlatform.QQ, functionName: 'shareToQQ' },
  shareToQZone: { type: SocialPlatform.QQ, functionName: 'shareToQzone' },
  shareToWeibo: { type: SocialPlatform.Weibo, functionName: 'share' },
} satisfies Record<string, ShareTarget>;

export type SocialHandlers = { [Name in keyof typeof targets]?: () => void };

/** The share sheet's handlers for all outside apps, in one function that does the sharing. */
export const socialHandlers = (share: (target: ShareTarget) => void): SocialHandlers =>
  Object.fromEntries(Object.entries(targets).map(([name, target]) => [name, () => share(target)]));

/** The same for a picture. QQ takes none on Android, so it is never offered there. */
export function pictureHandlers(
  share: (target: ShareTarget) => void,
  hidesQQ = false,
): SocialHandlers {
  const { shareToQQ, shareToQZone, ...others } = socialHandlers(share);
  return IsAndroid || hidesQQ ? others : { ...others, shareToQQ, shareToQZone };
}
