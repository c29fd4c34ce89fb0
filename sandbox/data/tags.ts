import type { ContestTagDto } from '@/foundation/records';
import { HOST } from '../core/http';

/** Tags for contest cards. Some are also the tabs of a league's contest list. */
export const contestTags = {
  official: { id: 1, name: '官方推荐' },
  hot: { id: 2, name: '人气' },
  weekend: { id: 3, name: '周末狂欢' },
  beginner: { id: 4, name: '新手福利' },
  expert: { id: 5, name: '专家进阶' },
  coins: { id: 6, name: '金币大奖' },
  longName: { id: 7, name: '超长名字的赛季纪念专场活动标签' },
  selfMade: { id: 8, name: '玩家自建' },
  eventRoom: { id: 9, name: '活动房' },
  carnival: { id: 21, name: '全明星嘉年华', iconUrl: `${HOST}/pictures/tags/carnival.png` },
  midnight: { id: 22, name: '午夜场', backgroundColor: '#30344D' },
  champions: {
    id: 23,
    name: '冠军之路',
    iconUrl: `${HOST}/pictures/tags/champions.png`,
    backgroundColor: '#FFC82C',
  },
} satisfies Record<string, ContestTagDto>;

export type TagName = keyof typeof contestTags;

/** The tabs of a contest list: one with a picture, one with an icon, one with a long name. */
export const listTags: ContestTagDto[] = [
  { ...contestTags.official, backgroundUrl: `${HOST}/pictures/covers/tab.png` },
  { ...contestTags.carnival },
  { ...contestTags.beginner },
  { ...contestTags.expert },
  { ...contestTags.longName },
  { ...contestTags.selfMade },
];
