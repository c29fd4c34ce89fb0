import { MAGIC_LINEUP_ID } from './appConstants';
import { ContestType } from './codes/contests';
import { SportsIdMap } from './codes/sports';
import { isBasketball, isSoccer, isUserDefinedContest } from './contestRules';
import { groupBy } from './groupBy';
import type { UserContestDto } from './records';

const BASKETBALL_SLOGANS = [
  '他强任他强，我阵容最亮',
  '只要不轮休，这阵容稳了',
  '最强之人，已在阵中！',
  '理性分析这阵容——无解',
  '这套阵容拿个73胜问题不大',
  '输球不可怕 缺谁谁老大',
  '范特西是检验MVP的参考数据',
  '本想输一场退役，可惜我没输过',
  'MVP评选应该有我一票',
  '下场执行XJBD战术',
];

const SOCCER_SLOGANS = [
  '选择他是我的梦想 也是一生的梦想',
  '30公里外一脚远射,对不起我得分了',
  '日光浴型阵容',
  '随着守门员一声哨响，比赛开打！',
  '每一寸草皮都将进行激烈的争夺',
  '我只能将皮球传给3秒后的自己',
  '下场执行XJBT战术',
  '这就是最具技术含量的范特西',
];

const LOL_AND_KOG_SLOGANS = [
  '顺风浪 逆风不反抗',
  '电子竞技就要范特西！',
  '团战可以输，提莫必须死！',
  '电竞范特西，要优雅',
  '专注电竞30年，终于出山了',
  '猥琐发育别太浪',
  '这个版本我很强势',
  '电竞运动与管理专业推荐阵容',
  '范特西王者，就靠他们了',
  '大声地告诉我这套阵容酷不酷？',
  '扣一波666',
  '打得很有灵性',
];

const DOTA_SLOGANS = [
  '顺风浪 逆风不反抗',
  '电子竞技就要范特西！',
  '一旦放弃的话比赛就结束了',
  '这个Z炮不会压到你的',
  '你已经不适合这个版本了',
  '天灾远程兵瑟瑟发抖',
  '吃我一套OKE三连',
  '不好意思，这个比赛我要赢！',
  '这波我很强壮',
  '很急很关键',
  '现在我坐起来选人了',
  '我和地狱火打起来了',
  '2016年有支中国战队叫Wings！',
  '跳刀躲梅肯 塔下意识粉',
];

function getSlogans(sportsId: number): string[] {
  if (isBasketball(sportsId)) return BASKETBALL_SLOGANS;
  if (isSoccer(sportsId)) return SOCCER_SLOGANS;
  if (sportsId === SportsIdMap.LOL || sportsId === SportsIdMap.KOG) return LOL_AND_KOG_SLOGANS;
  return sportsId === SportsIdMap.DOTA2 ? DOTA_SLOGANS : [];
}

export function getRandomShareQuote(sportsId: number): string | undefined {
  const slogans = getSlogans(sportsId);
  return slogans[Math.floor(Math.random() * slogans.length)];
}

type ContestTexts = readonly [quote: string, room: string];

const CONTEST_TEXTS: Readonly<Record<number, ContestTexts | undefined>> = {
  [ContestType.Percentage]: ['有福大家享，一起均分房', '均分房'],
  [ContestType.Tournaments]: ['爱拼才会赢，只想第1名', '梯度房'],
  [ContestType.HeadToHead]: ['谁敢一战？！', '单挑房'],
  [ContestType.Free]: ['免费赢大奖，躺着也赚钱', '免费房'],
  [ContestType.Multipliers]: ['一起动动脑，小投入大回报', '翻倍房'],
  [ContestType.Noob]: ['菜鸡互啄房，我要做范特西之王', '新手房'],
  [ContestType.CelebrityRoom]: ['约战名人赛，不服你来战', '名人挑战房'],
  [ContestType.PoisonRoom]: ['实力全靠奶', '毒奶房'],
  [ContestType.SuperstarLineup]: ['天天全明星，乱战赢不停', '球星乱战房'],
};

const ANY_CONTEST: ContestTexts = ['全民范特西，尽在Zembrix！', '竞赛房'];

const getContestTexts = (contestType = 0) => CONTEST_TEXTS[contestType] ?? ANY_CONTEST;

export const getContestShareQuote = (contestType?: number): string =>
  getContestTexts(contestType)[0];

/** The kind of room, which follows the sport's name in a shared title. */
export const getContestShareDescription = (contestType?: number): string =>
  getContestTexts(contestType)[1];

export const getPredictionQuote = (nickname = ''): string => `${nickname}邀你来竞猜，轻松赢大奖！`;

export const getPredictionDescription = (): string => '火热竞猜';

export const getShareRewardsText = (rewards?: { name?: string }[] | null): string =>
  (rewards ?? []).map(({ name }) => name).join('+');

export type LineupGroup = {
  lineupId: number;
  lineupKeyItem: UserContestDto;
  contestArray: UserContestDto[];
};

export type ContestGroup = {
  contestId?: number;
  /** the key shared by entries that wait for the same kind of match */
  userDefinedContestGroupingId?: string;
  contestKeyItem: UserContestDto;
  contestArray: UserContestDto[];
};

const isId = (id?: number): id is number => id !== undefined && id > 0;

/** Groups entries by lineup. An entry without a saved lineup gets its own group. */
export function groupByLineup(userContests?: readonly UserContestDto[] | null): LineupGroup[] {
  const lineupOf = (entry: UserContestDto) =>
    isId(entry.userLineupId) ? entry.userLineupId : entry;
  return Array.from(groupBy(userContests ?? [], lineupOf), ([key, contestArray]) => ({
    lineupId: typeof key === 'number' ? key : MAGIC_LINEUP_ID,
    lineupKeyItem: contestArray[0],
    contestArray,
  }));
}

function getContestKey(entry: UserContestDto): number | string | undefined {
  if (isUserDefinedContest(entry)) {
    return [entry.contestTemplateId, entry.gamesGroupingId, entry.type?.id].join('||');
  }
  return isId(entry.contestId) ? entry.contestId : undefined;
}

/** Groups entries by contest. Entries with neither a contest nor a pending match are dropped. */
export function groupByContest(userContests?: readonly UserContestDto[] | null): ContestGroup[] {
  const groups = groupBy(userContests ?? [], getContestKey);
  groups.delete(undefined);
  return Array.from(groups, ([key, contestArray]) => ({
    ...(typeof key === 'number' ? { contestId: key } : { userDefinedContestGroupingId: key }),
    contestKeyItem: contestArray[0],
    contestArray,
  }));
}
