import type { MessageContentDto, MessageDto, NewsArticleDto } from '@/foundation/records';
import { endpoint } from '../httpAction';
import { parseReply } from '../parseReply';
import type { AsUser, Id, Paging } from './fields';

type Article = { uniqueId: Id };
const noMask = { disableLoadingMask: true };

/** A filter value of 0 means all leagues or all categories, and is not sent. */
export const getSportsNews = endpoint<
  Paging & AsUser & { sportsId?: Id; newsCategory?: Id },
  NewsArticleDto[]
>('getSportsNews', 'GET fantasy/v0/news/sports/search', {
  token: 'userOrService',
  ...noMask,
  cache: 120,
  query: ({ pageNo, pageSize, sportsId, newsCategory }) => ({
    pageNo,
    pageSize,
    sportsId: Number(sportsId) ? sportsId : undefined,
    newsCategory: Number(newsCategory) ? newsCategory : undefined,
  }),
});

export const getProfilePlayerNews = endpoint<
  { sportsId: Id; playerUniqueId: Id; pageNo: Id; pageSize: Id },
  NewsArticleDto[]
>(
  'getProfilePlayerNews',
  'GET fantasy/v0/news/{sportsId}/search?playerUniqueId={playerUniqueId}&pageNo={pageNo}&pageSize={pageSize}',
  { token: 'service', ...noMask, cache: 300 },
);

export const updateNewsReactions = endpoint<Article & { reaction: number }>(
  'updateNewsReactions',
  'POST fantasy/v0/news/{uniqueId}/reactions',
  { token: 'user', ...noMask, disableErrorInfo: true, body: ['reaction'] },
);

export const getNewsArticleNoAuth = endpoint<Article, NewsArticleDto>(
  'getNewsArticleNoAuth',
  'GET fantasy/v0/news/web/sports/{uniqueId}',
  { cache: 900 },
);

export const getNotification = endpoint<Paging, MessageDto[]>(
  'getNotification',
  'GET message/messages/search',
  {
    token: 'user',
    query: ['pageNo', 'pageSize'],
    reply: (messages: MessageDto[]) =>
      Array.isArray(messages)
        ? messages.map(message => ({ ...message, content: parseContent(message.content) }))
        : messages,
  },
);

/** A message with invalid JSON gets no content, so that the rest of the page still loads. */
function parseContent(content: MessageDto['content']): MessageContentDto | undefined {
  if (typeof content !== 'string') return content;
  try {
    const parsed = parseReply(content);
    return parsed && typeof parsed === 'object' ? parsed : undefined;
  } catch {
    return undefined;
  }
}
