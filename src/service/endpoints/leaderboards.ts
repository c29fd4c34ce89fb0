import type {
  FantasyLeaderboardFile,
  LottoDto,
  LottosDto,
  MyRankingDto,
  RankingListFile,
} from '@/foundation/records';
import { endpoint } from '../httpAction';
import type { Expand, Id, Paging, Values } from './fields';

// Leaderboards

/**
 * The top 100 of one ranking. The three parts form the file name, such as PrizeNbaThisWeekTop100.
 */
export const getRankingList = endpoint<
  { rankingCategoryUrlPart: string; sportCategoryUrlPart: string; timeCategoryUrlPart: string },
  RankingListFile
>(
  'getRankingList',
  'GET media/leaderboard/current/{rankingCategoryUrlPart}{sportCategoryUrlPart}{timeCategoryUrlPart}Top100.json',
  { cache: 900 },
);

/** The leaderboard of one day and position. Its URL comes from the season's schedule file. */
export const getFantasyLeaderboard = endpoint<{ url: string }, FantasyLeaderboardFile>(
  'getFantasyLeaderboard',
  'GET {url}',
  { cache: 60 },
);

export const getMyRanking = endpoint<
  { rankingCategory: Id; sportCategory: Id; timeCategory: Id },
  MyRankingDto
>(
  'getMyRanking',
  'GET fantasy/v0/leaderboard/myRanking/rankingCategories/{rankingCategory}/sportCategories/{sportCategory}/timeCategories/{timeCategory}',
  { token: 'user', disableLoadingMask: true, disableErrorInfo: true, cache: 300 },
);

// The lineup lottery

export const getAvailableLottos = endpoint<Expand & { sportsTypes?: Values }, LottosDto>(
  'getAvailableLottos',
  'GET fantasy/v0/lottos/available',
  {
    token: 'user',
    supportsImmutable: true,
    disableLoadingMask: true,
    query: ['sportsTypes', 'expand'],
  },
);

export const getLottoDetail = endpoint<{ id: Id } & Expand, LottoDto>(
  'getLottoDetail',
  'GET fantasy/v0/lottos/{id}',
  { token: 'user', supportsImmutable: true, query: ['expand'] },
);

export const createUserLotto = endpoint<{ id: Id }>(
  'createUserLotto',
  'POST fantasy/v0/userLottos',
  {
    token: 'user',
    supportsImmutable: true,
    disableLoadingMask: true,
    sentOnce: true,
    body: ({ id }) => ({ lottoId: id }),
  },
);

const lottoSearch = (name: string, flags = {}) =>
  endpoint<
    Paging & Expand & { sportsTypes?: Values; lineupTemplateIds?: Values; statuses?: Values },
    LottosDto
  >(name, 'GET fantasy/v0/lottos/search', {
    token: 'user',
    supportsImmutable: true,
    ...flags,
    query: ['sportsTypes', 'lineupTemplateIds', 'statuses', 'pageNo', 'pageSize', 'expand'],
  });

export const getLottosHistory = lottoSearch('getLottosHistory');
export const getLatestLotto = lottoSearch('getLatestLotto', { preservePayload: true, cache: 120 });

export const getUserLottos = endpoint<Paging>('getUserLottos', 'GET fantasy/v0/userLottos/search', {
  token: 'user',
  supportsImmutable: true,
  disableLoadingMask: true,
  query: ['pageNo', 'pageSize'],
});
