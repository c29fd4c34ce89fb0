import { SocialPlatform } from '@/foundation/codes/account';
import type { AppConfig, NewsArticleDto } from '@/foundation/records';
import { buildSettings } from '@/platform/buildSettings';
import type { ShareTarget } from '@/shell/sharing/shareTargets';
import { getImageUrls, showsPhoto } from './article';

export type SharedArticle = {
  title: string;
  description: string;
  imageUrl?: string;
  webpageUrl: string;
};

// biome-ignore lint/suspicious/noTemplateCurlyInString: the configuration writes it this way
const ID_PLACEHOLDER = '${id}';

export const toSharedArticle = (article: NewsArticleDto, linkTemplate: string): SharedArticle => ({
  title: article.title ?? '',
  description: article.content ?? '',
  imageUrl: showsPhoto(article) ? article.photoUrl : getImageUrls(article, 'middle')[0],
  webpageUrl: linkTemplate.replace(ID_PLACEHOLDER, encodeURIComponent(article.uniqueId ?? '')),
});

function isOwnSportsImage(url = ''): boolean {
  const { CLOUD_STORAGE_HOST, STATIC_MEDIA_SERVER = '' } = buildSettings;
  const host = CLOUD_STORAGE_HOST || STATIC_MEDIA_SERVER.replace(/^\w+:\/\//, '');
  return url.indexOf(`${host}/webcontent/sports/`) > 0;
}

/** The payload of `shareGeneralLink` for one target; nothing for an article without any text. */
export function buildNewsShare(shared: SharedArticle, target: ShareTarget, config?: AppConfig) {
  if (!shared.webpageUrl || !(shared.title || shared.description)) return undefined;
  let { imageUrl } = shared;
  // Without an image the share carries the app's icon.
  if (target.functionName === 'shareToTimeline') imageUrl = undefined;
  if (target.type === SocialPlatform.Weibo && isOwnSportsImage(imageUrl)) {
    imageUrl = config?.general?.shareToWeiboDefaultImageUrl;
  }
  return { ...shared, ...target, imageUrl, disableErrorInfo: true };
}
