import { SocialPlatform } from '@/foundation/codes/account';
import { IsAndroid } from '@/foundation/constants';

/** A share target: the social platform and the operation of its SDK. */
export type ShareTarget = { type: string; functionName: string };

const targets = {
  shareToWechat: { type: SocialPlatform.Wechat, functionName: 'shareToSession' },
  shareToMoments: { type: SocialPlatform.Wechat, functionName: 'shareToTimeline' },
  shareToQQ: { type: SocialPlatform.QQ, functionName: 'shareToQQ' },
  shareToQZone: { type: SocialPlatform.QQ, functionName: 'shareToQzone' },
  shareToWeibo: { type: SocialPlatform.Weibo, functionName: 'share' },
} satisfies Record<string, ShareTarget>;

export type SocialHandlers = { [Name in keyof typeof targets]?: () => void };

/** Builds the share sheet's handlers for every social platform from one `share` function. */
export const socialHandlers = (share: (target: ShareTarget) => void): SocialHandlers =>
  Object.fromEntries(Object.entries(targets).map(([name, target]) => [name, () => share(target)]));

/**
 * Like `socialHandlers`, for a picture. QQ can't share pictures on Android, so it is left out
 * there.
 */
export function pictureHandlers(
  share: (target: ShareTarget) => void,
  hidesQQ = false,
): SocialHandlers {
  const { shareToQQ, shareToQZone, ...others } = socialHandlers(share);
  return IsAndroid || hidesQQ ? others : { ...others, shareToQQ, shareToQZone };
}
