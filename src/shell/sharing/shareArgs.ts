/*
 * Maps one set of share fields to the differing shapes that the platforms take. Links and pictures
 * have a builder each, which switches on the target and only returns data, so the caller does the
 * sharing. Weibo gets a single text: for a link it is put together and shortened here, for a
 * picture the caller's text goes through unchanged. `buildSnapshotShareArgs` fills the picture
 * builder with fixed words and the download link.
 */
import { SocialPlatform } from '@/foundation/codes/account';
import { buildSettings } from '@/platform/buildSettings';

/** Builds the arguments of the WeChat, QQ and Weibo SDKs. Any other target gets undefined. */

export type ShareLinkArgs = {
  type: 'news' | 'image';
  title?: string;
  description?: string;
  webpageUrl?: string;
  imageUrl?: string;
  thumbImage?: string;
  text?: string;
};

export type ShareImageArgs = {
  type: 'imageFile' | 'image';
  title?: string;
  description?: string;
  imageUrl: string;
  thumbImage?: string;
  text?: string;
};

/**
 * Limits title, space and description together, in UTF-16 units, without the dots and the link.
 */
const WEIBO_LENGTH = 55;

/** Weibo shows one text, with the link in it. */
function buildWeiboText(title = '', description = '', link = ''): string {
  const words = `${title} ${description}`;
  // Cut before the link is added, so the link stays whole. Words of 60 units become 55 plus three
  // dots; exactly 55 stay as they are.
  const short = words.length > WEIBO_LENGTH ? `${words.slice(0, WEIBO_LENGTH)}...` : words;
  return `${short} ${link}`;
}

type Link = { title?: string; description?: string; imageUrl?: string; webpageUrl?: string };

export function buildShareLinkArgs(target: string, link: Link): ShareLinkArgs | undefined {
  const { title, description, imageUrl, webpageUrl } = link;
  switch (target) {
    case SocialPlatform.Wechat:
      // The picture goes into `thumbImage` here, but into `imageUrl` for QQ.
      return { type: 'news', thumbImage: imageUrl, webpageUrl, title, description };
    case SocialPlatform.QQ:
      return { type: 'news', imageUrl, webpageUrl, title, description };
    case SocialPlatform.Weibo: {
      const text = buildWeiboText(title, description, webpageUrl);
      // There is no `webpageUrl`, since `text` already holds the link.
      return { type: 'image', imageUrl, text, title, description };
    }
    default:
      return undefined;
  }
}

type Picture = { title: string; description: string; path: string; weiboText: string };

export function buildShareImageArgs(target: string, picture: Picture): ShareImageArgs | undefined {
  const { title, description, path, weiboText } = picture;
  switch (target) {
    case SocialPlatform.Wechat:
      // The same file serves as thumbnail and as full picture.
      return { type: 'imageFile', title, description, thumbImage: path, imageUrl: path };
    case SocialPlatform.QQ:
      return { type: 'image', title, description, imageUrl: path };
    case SocialPlatform.Weibo:
      return { type: 'image', text: weiboText, description, imageUrl: path };
    default:
      return undefined;
  }
}

const SNAPSHOT_NAME = '截屏';
const SNAPSHOT_SLOGAN = '认为你能打败我？玩Zembrix创建最强阵容，赢得现金红包 #Zembrix';

export const buildSnapshotShareArgs = (target: string, path: string) =>
  buildShareImageArgs(target, {
    title: SNAPSHOT_NAME,
    description: SNAPSHOT_NAME,
    path,
    weiboText: `${SNAPSHOT_SLOGAN} ${buildSettings.DOWNLOAD_SHORT_LINK ?? ''}`,
  });
