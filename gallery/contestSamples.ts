/*
 * Builds the contest records that the card samples show, keyed by the title of each sample. Most
 * spread a base record, `plain` or one derived from it, and then override the fields that make the
 * variant, so an override has to stand after the spread. Start times are counted from the moment
 * of import, and the looks of the promotion tags are registered then too.
 */
import {
  ContestRewardType,
  ContestType,
  CustomizeType,
  EntryFeeType,
  SportsIdMap,
} from '@/foundation/constants';
import type { ContestDto, ContestTagDto } from '@/foundation/records';
import { setPromotionContestTags } from '@/ui/kit/contest/tags/promotionTags';
import { longName, picture } from './samples';

/** Contest records, one for each variant of a card. */

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * `more` is spread last, so it could replace the id and the name as well; without it nothing is
 * added.
 */
const tag = (id: number, name: string, more?: ContestTagDto) => ({ id, name, ...more });

/**
 * Ids follow the position: 官方推荐 gets 1 and 午夜场 gets 6. The single tags in this module use ids from
 * 8 up, so they don't collide with these.
 */
const tags = [
  '官方推荐',
  '人气',
  '周末狂欢',
  '金币大奖',
  '超长名字的赛季纪念专场活动标签',
  '午夜场',
].map((name, id) => tag(id + 1, name));
const carnival = tag(21, '全明星嘉年华', { iconUrl: picture(120, 26, '#FF7328') });
const champions = tag(23, '冠军之路', {
  iconUrl: picture(60, 26, '#1F2230'),
  backgroundColor: '#FFC82C',
});
const night = tag(24, '暗夜之战');
const duel = tag(25, '大神对决');

// Looks are found by the tag's name, not its id. Taking the keys from the tags themselves keeps
// both in step when a name changes. This has to run before a card with such a tag renders.
setPromotionContestTags({
  [carnival.name]: { theme: 'light' },
  [champions.name]: { theme: 'light', themeStyle: { mainBottomColor: '#FFC82C' } },
  [night.name]: { theme: 'dark' },
  [duel.name]: {
    theme: 'light',
    hidePrizeBox: true,
    opponentAvatarUrl: picture(80, 80, '#F34242'),
  },
});

/**
 * The base of the variants: 120 of 200 places taken, starting in three hours. Spreads are shallow,
 * so variants share nested objects such as `rewardType`, and changing one in place would change
 * the others. They also share the id 1, so only the title tells the samples apart.
 */
const plain: ContestDto = {
  id: 1,
  name: '巅峰锦标赛',
  sportsId: SportsIdMap.NBA,
  contestType: ContestType.Tournaments,
  startTime: inHours(3),
  entryFee: 10,
  entryFeeTypesSet: [{ id: EntryFeeType.Ticket }, { id: EntryFeeType.Coupon }],
  totalPrize: 1800,
  rewardType: { id: ContestRewardType.GoldCoin },
  curParticipant: 120,
  maxParticipant: 200,
};

const coverColor = '#203A78';
const cover = picture(710, 240, coverColor);
const celebrity = { id: 9, nick: '超级玩家', avatarUrl: picture(80, 80, '#00BA6B') };
/**
 * Seven tags, its own first. A variant that sets `contestTags` replaces the whole list rather than
 * adding to it.
 */
const celebRoom: ContestDto = {
  ...plain,
  name: '挑战超级玩家',
  contestType: ContestType.CelebrityRoom,
  celebrityUser: celebrity,
  multiEntry: 3,
  guranteeToRun: true,
  contestTags: [tag(9, '活动房'), ...tags],
};
/**
 * The promotion tag stands first in the list, as it does in the variants below that set their own
 * tags for a promotion.
 */
const promotion: ContestDto = { ...plain, name: '冠军之路专场', contestTags: [champions, ...tags] };

/**
 * The variants go to the limits of a card. 0.5 hours is 1,800,000 ms from import; 50 hours leave
 * two hours to spare over two days. A contest is full when `curParticipant` reaches the 200 places
 * of `plain`. The record with the prize of 1,250,000 spreads nothing, so its other fields really
 * are absent.
 */
export const contests: Record<string, ContestDto> = {
  'Guaranteed, several entries, six tags': {
    ...plain,
    guranteeToRun: true,
    multiEntry: 5,
    userEntryCount: 2,
    winningPercentage: 38,
    contestTags: tags,
  },
  'In half an hour, no entries yet, no tags': {
    ...plain,
    startTime: inHours(0.5),
    curParticipant: 0,
    totalPrize: 999,
    multiEntry: 1,
  },
  'In two days, 20000 tickets, long name': {
    ...plain,
    name: `${longName}${longName}`,
    startTime: inHours(50),
    totalPrize: 20000,
    maxParticipant: 10000,
    rewardType: { id: ContestRewardType.Ticket },
    entryFeeTypesSet: [{ id: EntryFeeType.GoldCoin }],
    entryFee: 1000,
    contestTags: [tags[4], tags[1]],
  },
  'Full, without a name': {
    ...plain,
    name: '',
    curParticipant: 200,
    guranteeToRun: true,
    winningPercentage: 12.5,
    contestTags: tags,
  },
  Free: { ...plain, name: '每日免费赛', entryFee: 0, totalPrize: 100, contestTags: [tags[0]] },
  'One against one': {
    ...plain,
    name: '单挑擂台',
    maxParticipant: 2,
    curParticipant: 1,
    totalPrize: 36,
  },
  "Another user's": {
    ...plain,
    name: '球迷会包房',
    customizeType: { id: CustomizeType.CustomPublic },
    createdByUser: { nick: '阿强', avatarUrl: picture(80, 80) },
    contestTags: [tag(8, '玩家自建'), tags[0]],
  },
  'Plain, with a cover': {
    ...plain,
    startTime: inHours(50),
    backgroundUrl: picture(710, 240, '#8FB4FF'),
  },
  'A prize of millions, most fields missing': {
    id: 1,
    totalPrize: 1_250_000,
    curParticipant: 3,
  },
  'Celebrity room': { ...celebRoom, winningPercentage: 55, userEntryCount: 1 },
  'Celebrity room without a rate or a picture, long name': {
    ...celebRoom,
    name: longName,
    startTime: inHours(50),
    celebrityUser: { id: 9 },
    totalPrize: 20000,
    curParticipant: 0,
  },
  'Celebrity room, promoted': {
    ...celebRoom,
    winningPercentage: 55,
    contestTags: [champions, tag(9, '活动房'), ...tags],
  },
  'Celebrity room, promoted, with a cover': {
    ...celebRoom,
    backgroundUrl: picture(710, 328, coverColor),
    contestTags: [champions],
  },
  'Promotion with a cover': {
    ...promotion,
    startTime: inHours(50),
    backgroundUrl: cover,
    winningPercentage: 20,
    totalPrize: 999,
  },
  'Promotion with a cover, free': {
    ...promotion,
    backgroundUrl: cover,
    entryFee: 0,
    userEntryCount: 1,
    multiEntry: 2,
    guranteeToRun: true,
  },
  'Promotion with pictures as tags': {
    ...promotion,
    totalPrize: 999,
    contestTags: [carnival, champions, ...tags],
  },
  'Promotion, dark, without a cover': {
    ...promotion,
    name: '午夜神秘场',
    startTime: inHours(50),
    winningPercentage: 20,
    contestTags: [night, tags[0]],
  },
  'Promotion with an opponent instead of a prize, long name': {
    ...promotion,
    name: longName,
    contestTags: [duel, tags[0]],
  },
  'Promotion, full, with a cover': {
    ...promotion,
    backgroundUrl: cover,
    curParticipant: 200,
  },
};
