import { NewsType } from '@/foundation/codes/community';
import { LeagueNameMap } from '@/foundation/codes/sports';
import { AnalyticsInstance } from '@/foundation/startup';
import { icons } from '@/ui/kit/registries/icons';
import { leagues } from '../leagues';

/** In both filters the id 0 stands for all. */
const ALL = 0;

export const NewsCategoryOptions = [
  { name: '全部资讯', id: ALL },
  { name: '突发资讯', id: NewsType.Breaking },
  { name: '伤病资讯', id: NewsType.Injury },
  { name: '阵容资讯', id: NewsType.Lineup },
  { name: '点评分析', id: NewsType.Analysis },
  { name: '赛事快报', id: NewsType.GameExpress },
  { name: '场外新闻', id: NewsType.PersonalLife },
  { name: '第三方资讯', id: NewsType.ThirdParty },
];

const { NBA, CBA, EPL, UCL, CSL, LLG, AFC, FWC, LOL, DOTA2, KOG } = leagues;

export const NewsSportsOptions = [
  { sportsId: ALL, icon: icons.all, title: '全部' },
  ...[NBA, CBA, EPL, UCL, CSL, LLG, AFC, FWC, LOL, DOTA2, KOG],
];

export const findSportsOption = (sportsId?: number | string) =>
  NewsSportsOptions.find(option => option.sportsId === Number(sportsId));

export const findCategoryOption = (categoryId?: number) =>
  NewsCategoryOptions.find(option => option.id === categoryId);

export function trackNewsFilter(sportsId: number, categoryId: number): void {
  const action = sportsId === ALL ? 'ALL' : LeagueNameMap[sportsId];
  const label = findCategoryOption(categoryId)?.name;
  if (action && label) AnalyticsInstance.trackEvent('news', action, { label, value: categoryId });
}
