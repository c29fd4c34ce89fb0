import { ContestRewardType, ContestType, EntryFeeType } from '@/foundation/codes/contests';
import type { TagName } from './tags';

const { Coupon, Ticket, GoldCoin } = EntryFeeType;

/** How a prize is shared out. */
export type Shares =
  /** Each rank gets a percentage of the prize. */
  | { kind: 'places'; percent: number[] }
  /** The top `percent` of the entries share the prize equally. */
  | { kind: 'equal'; percent: number };

export type Recipe = {
  type: ContestType;
  /** When empty, the app generates a name. */
  name?: string;
  fee: number;
  feeTypes?: EntryFeeType[];
  places: number;
  /** How often one user may enter. */
  entries?: number;
  /** The contest runs however few enter. */
  guaranteed?: boolean;
  prize: number;
  reward?: ContestRewardType;
  shares: Shares;
  tags?: TagName[];
  /** The fraction of the places that simulated users take. */
  crowd: number;
  lateSwap?: boolean;
  password?: string;
  cover?: string;
  celebrity?: boolean;
  winningPercentage?: number;
  pinned?: boolean;
};

const winnerTakesAll: Shares = { kind: 'places', percent: [100] };
const podium: Shares = { kind: 'places', percent: [50, 30, 20] };
const ladder: Shares = { kind: 'places', percent: [25, 16, 12, 9, 7, 6, 5, 5, 5, 5, 5] };
const half: Shares = { kind: 'equal', percent: 50 };

const both = [Coupon, Ticket];

/** The room password has characters that must be URL-encoded. */
export const ROOM_CODE = '8/8?好运';

/** Covers every contest type and card style. The app sorts them by its own rules. */
export const bigEvening: Recipe[] = [
  {
    type: ContestType.Tournaments,
    name: '巅峰锦标赛',
    fee: 10,
    feeTypes: both,
    places: 200,
    entries: 5,
    guaranteed: true,
    prize: 1800,
    shares: ladder,
    tags: ['official', 'hot', 'weekend', 'coins', 'longName'],
    crowd: 0.6,
    pinned: true,
  },
  {
    type: ContestType.Percentage,
    name: '五五开入门赛',
    fee: 5,
    feeTypes: both,
    places: 50,
    prize: 225,
    shares: half,
    tags: ['official'],
    crowd: 0.7,
  },
  {
    type: ContestType.Percentage,
    name: '',
    fee: 2,
    feeTypes: both,
    places: 20,
    prize: 36,
    shares: half,
    crowd: 0.7,
  },
  {
    type: ContestType.HeadToHead,
    name: '单挑擂台',
    fee: 20,
    places: 2,
    prize: 36,
    shares: winnerTakesAll,
    crowd: 0.5,
  },
  {
    type: ContestType.Free,
    name: '每日免费赛',
    fee: 0,
    places: 500,
    guaranteed: true,
    prize: 100,
    shares: ladder,
    tags: ['beginner'],
    crowd: 0.3,
  },
  {
    type: ContestType.Multipliers,
    name: '三倍翻倍赛',
    fee: 10,
    feeTypes: both,
    places: 30,
    entries: 2,
    prize: 270,
    shares: { kind: 'equal', percent: 30 },
    crowd: 0.8,
  },
  {
    type: ContestType.Noob,
    name: '新手训练营',
    fee: 1,
    feeTypes: both,
    places: 20,
    guaranteed: true,
    prize: 18,
    shares: half,
    tags: ['beginner'],
    crowd: 0.4,
  },
  {
    type: ContestType.CelebrityRoom,
    name: '挑战超级玩家',
    fee: 5,
    feeTypes: both,
    places: 100,
    entries: 3,
    guaranteed: true,
    prize: 450,
    shares: podium,
    tags: ['eventRoom', 'hot'],
    crowd: 0.5,
    celebrity: true,
    winningPercentage: 38,
    pinned: true,
  },
  {
    type: ContestType.PoisonRoom,
    name: '毒奶大作战',
    fee: 5,
    places: 40,
    guaranteed: true,
    prize: 180,
    shares: podium,
    crowd: 0.5,
  },
  {
    type: ContestType.Tournaments,
    name: '参赛券专场',
    fee: 5,
    feeTypes: [Coupon],
    places: 60,
    guaranteed: true,
    prize: 999,
    shares: ladder,
    crowd: 0.5,
  },
  {
    type: ContestType.Tournaments,
    name: '手慢无快抢赛',
    fee: 5,
    feeTypes: both,
    places: 10,
    prize: 45,
    shares: podium,
    crowd: 1,
  },
  {
    type: ContestType.Tournaments,
    name: '球迷会包房',
    fee: 5,
    places: 30,
    guaranteed: true,
    prize: 135,
    shares: podium,
    crowd: 0.3,
    password: ROOM_CODE,
  },
  {
    type: ContestType.Tournaments,
    name: '冠军之路专场',
    fee: 50,
    places: 100,
    guaranteed: true,
    prize: 20_000,
    reward: ContestRewardType.Ticket,
    shares: ladder,
    tags: ['champions', 'carnival'],
    crowd: 0.5,
    cover: 'promotion',
    pinned: true,
  },
  {
    type: ContestType.Tournaments,
    name: '全明星嘉年华之夜',
    fee: 20,
    feeTypes: both,
    places: 80,
    guaranteed: true,
    prize: 999,
    reward: ContestRewardType.Ticket,
    shares: ladder,
    tags: ['carnival'],
    crowd: 0.4,
  },
  {
    type: ContestType.Tournaments,
    name: '午夜神秘场',
    fee: 8,
    places: 60,
    guaranteed: true,
    prize: 430,
    shares: podium,
    tags: ['midnight', 'carnival'],
    crowd: 0.4,
  },
  {
    type: ContestType.Tournaments,
    name: '专家进阶赛',
    fee: 30,
    feeTypes: both,
    places: 40,
    entries: 3,
    guaranteed: true,
    prize: 1080,
    shares: podium,
    tags: ['expert'],
    crowd: 0.6,
    lateSwap: true,
  },
  {
    type: ContestType.Tournaments,
    name: '金币专场',
    fee: 10,
    feeTypes: [GoldCoin],
    places: 60,
    guaranteed: true,
    prize: 540,
    shares: ladder,
    crowd: 0.5,
  },
];

export const smallEvening: Recipe[] = [
  bigEvening[0],
  bigEvening[1],
  { ...bigEvening[3], fee: 10, prize: 18 },
  bigEvening[4],
  bigEvening[6],
  bigEvening[7],
  bigEvening[15],
];

/** Contests that use the shorter lineup template. */
export const shortLineups: Recipe[] = [
  {
    type: ContestType.Tournaments,
    name: '六人快速赛',
    fee: 5,
    feeTypes: both,
    places: 100,
    entries: 3,
    guaranteed: true,
    prize: 450,
    shares: ladder,
    tags: ['official'],
    crowd: 0.5,
  },
  {
    type: ContestType.Percentage,
    name: '六人均分赛',
    fee: 10,
    places: 20,
    prize: 180,
    shares: half,
    crowd: 0.7,
  },
  /** This contest never fills, so it is canceled when its games start. */
  {
    type: ContestType.Multipliers,
    name: '冷门双倍赛',
    fee: 40,
    places: 20,
    prize: 720,
    shares: half,
    crowd: 0.1,
  },
];

/** Lineups without a salary cap. */
export const superstars: Recipe[] = [
  {
    type: ContestType.SuperstarLineup,
    name: '球星乱战',
    fee: 5,
    feeTypes: both,
    places: 100,
    entries: 2,
    guaranteed: true,
    prize: 450,
    shares: ladder,
    tags: ['hot'],
    crowd: 0.5,
  },
  {
    type: ContestType.SuperstarLineup,
    name: '球星乱战免费场',
    fee: 0,
    places: 200,
    guaranteed: true,
    prize: 50,
    shares: podium,
    crowd: 0.4,
  },
];
