import { SportCategoriesMap, SportCategoriesNameMap } from '@/foundation/codes/sports';
import { icons } from '@/ui/kit/registries/icons';
import { leagues } from '../leagues';
import { palette } from '../palette';
import type { IconTab } from '../widgets/IconTabButton';

/** The static files are named by `urlPart`s; the fantasy service takes the codes. */
type Choice = { label: string; urlPart: string; code: number };
type SportCategory = Choice & IconTab;

const choice = (label: string, urlPart: string, code: number): Choice => ({ label, urlPart, code });

const group = (code: number, urlPart: string, icon: IconTab['icon']): SportCategory => ({
  ...choice(SportCategoriesNameMap[code] ?? '全部', urlPart, code),
  icon,
  tintColorIfActive: palette.gold,
});

const sportGroups = [
  group(SportCategoriesMap.Basketball, 'Basketball', icons['basketball-grey']),
  group(SportCategoriesMap.Soccer, 'Soccer', icons['soccerball-grey']),
  group(SportCategoriesMap.Esports, 'ESports', icons['esports-grey']),
];
const allGroups = [group(1, 'Total', icons['all-grey']), ...sportGroups];
const rankedLeagues = Object.values(leagues).flatMap(({ label, icon, code, urlPart }) =>
  urlPart ? { label, icon, code, urlPart } : [],
);

const thisWeek = choice('本周', 'ThisWeek', 20);
const recentTimes = [choice('昨日', 'Yesterday', 10), thisWeek, choice('上周', 'LastWeek', 25)];
const allTimes = [choice('全部', 'Alltime', 1), ...recentTimes];

export const POWER_SCORE = choice('战力值', 'CtScoreAvg', 45);

export type RankingCategory = {
  label: string;
  subcategories: Choice[];
  sportCategories: SportCategory[];
  timeCategories: Choice[];
};

const category = (
  label: string,
  subcategories: Choice[],
  sportCategories = allGroups,
  timeCategories = allTimes,
): RankingCategory => ({ label, subcategories, sportCategories, timeCategories });

export const RANKING_CATEGORIES = [
  category('挑战榜', [POWER_SCORE], rankedLeagues, recentTimes),
  category('金币榜', [choice('金币', 'Prize', 1)]),
  category(
    '阵容榜',
    [
      choice('总值', 'FanPtsSum', 13),
      choice('平均值', 'FanPtsAvg', 16),
      choice('最高值', 'FanPtsMax', 10),
    ],
    sportGroups,
  ),
  category('点券榜', [choice('参赛点券', 'CtEntryFeeSum', 40)]),
  category('参赛榜', [choice('参赛次数', 'CtEntryCount', 30)]),
];

export type Selection = {
  category: RankingCategory;
  subcategory: Choice;
  time: Choice;
  /** The last sport pressed. It is kept even while the current board doesn't offer it. */
  pressedSport?: SportCategory;
};

export const DEFAULT_SELECTION: Selection = {
  category: RANKING_CATEGORIES[0],
  subcategory: POWER_SCORE,
  time: thisWeek,
};

export const getActiveSport = ({ category: { sportCategories }, pressedSport }: Selection) =>
  sportCategories.find(sport => sport === pressedSport) ?? sportCategories[0];

export const withCategory = (selection: Selection, next: RankingCategory): Selection => ({
  ...selection,
  category: next,
  subcategory: next.subcategories[0],
  time: next.timeCategories.includes(selection.time) ? selection.time : thisWeek,
});
