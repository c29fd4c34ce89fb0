import { NewsMediaType, NewsTemplateType } from '@/foundation/codes/community';
import type { NewsArticleDto } from '@/foundation/records';
import { getCharLength } from '@/foundation/textWidth';

/** Whether the article is about a player or a team, and so has a photo beside its title. */
export const showsPhoto = ({ templateId }: NewsArticleDto) =>
  (templateId ?? NewsTemplateType.FantasyPlayerOrTeam) === NewsTemplateType.FantasyPlayerOrTeam;

export const isTeamArticle = ({ playerUniqueId, teamUniqueId, teamAlias }: NewsArticleDto) =>
  Boolean(!playerUniqueId && teamUniqueId && teamAlias);

/** The cover, then the article's images in the preferred size where they have it. */
export function getImageUrls(article: NewsArticleDto, size: 'small' | 'middle'): string[] {
  const images = (article.medias ?? [])
    .filter(({ mediaType }) => mediaType === NewsMediaType.Image)
    .map(({ smallImageUrl: small, midImageUrl: middle }) =>
      size === 'small' ? small || middle : middle || small,
    );
  return [article.coverUrl, ...images].flatMap(url => url || []);
}

/** The lengths of the grid's rows, by the number of images. More than nine make no grid. */
const ROW_LENGTHS = [[], [1], [2], [3], [2, 2], [2, 3], [3, 3], [1, 3, 3], [2, 3, 3], [3, 3, 3]];

export function toImageRows(urls: readonly string[]): string[][] {
  const rest = [...urls];
  return (ROW_LENGTHS[urls.length] ?? []).map(length => rest.splice(0, length));
}

/** Guesses from three sample characters. Latin text reads better without letter spacing. */
export function isLatinText(text = ''): boolean {
  if (!text) return false;
  const indices = [0, Math.round(text.length / 2) - 1, text.length - 1];
  return indices.filter(index => getCharLength(text.charCodeAt(index)) === 1).length >= 2;
}
