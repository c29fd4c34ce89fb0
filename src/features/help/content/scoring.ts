/*
 * Builds the help text that explains how a sport's points are counted. `scoring` looks a sport up
 * by its key and runs that sport's builder. The builder reads the scoring tables through their
 * getters, turns them into rows with `allRows` or `pickRows`, and puts those rows into `sum`
 * blocks among formulas and notes. Nothing is cached: a section shows the tables as they stand
 * when `scoring` is called, so a caller must call it again after they change.
 */
import {
  getBasketballScoring,
  getDotaScoring,
  getKogScoring,
  getLolScoringPlayer,
  getLolScoringTeam,
  getSoccerScoringAttMid,
  getSoccerScoringGoalkeeper,
  parseAppConfigScoringToMap,
  type ScoringTable,
} from '@/foundation/scoring';
import { icons } from '@/ui/kit/registries/icons';
import { type Block, hint, item, note, paragraph, type RuleRow, type Section } from './blocks';

/**
 * Serves as row label, as key of `tableLabels` and as the test for the extra description in
 * `pickRows`, so all three must share this constant.
 */
const BONUS = '额外';
const BONUS_NOTE = '(击杀或助攻任一项达到10次，可获额外2分, 不重复计算)';

/** The e-sports rows whose label differs from the item's in the scoring table. */
const tableLabels: Record<string, string> = {
  [BONUS]: 'K/A10+',
  击杀小龙: '小龙',
  击杀大龙: '大龙',
  战队获胜: '获胜',
};

/**
 * Keeps the table's own labels and order. An undefined table gives no rows.
 */
const allRows = (table: ScoringTable = []): RuleRow[] =>
  table.map(([key, value]) => ({ key, value }));

/**
 * The labels, not the table, decide which rows appear and in what order. A label without points
 * keeps its row with an undefined value, while a missing table gives no rows at all. For example,
 * 战队获胜 is looked up as 获胜, so an entry ['获胜', 7] gives that row the value 7.
 */
function pickRows(table: ScoringTable | undefined, labels: string[]): RuleRow[] {
  if (!table) return [];
  const points = parseAppConfigScoringToMap(table);
  return labels.map(key => ({
    key,
    value: points[tableLabels[key] ?? key],
    desc: key === BONUS ? BONUS_NOTE : undefined,
  }));
}

const sum = (rows: RuleRow[], result: string, base?: string): Block => ({
  kind: 'sum',
  rows,
  result,
  base,
});
const caption = (text: string): Block => ({ kind: 'text', look: 'caption', text });
/**
 * Numbering starts at 1 in each call, so a section should pass its notes in one call.
 */
const notes = (...texts: string[]) => texts.map((text, index) => note(text, `注${index + 1}`));

/**
 * Terms A and B give "title=(A+B) / 参赛场数 + 参赛场数 x 2": a plus goes before each term except the
 * first.
 */
const formula = (title: string, ...terms: string[]) =>
  item('bullet', [
    `${title}=(`,
    ...terms.flatMap((name, index) => (index > 0 ? ['+', hint(name)] : [hint(name)])),
    ') / ',
    hint('参赛场数'),
    ' + ',
    hint('参赛场数 x 2'),
  ]);

const playerRules = (rows: RuleRow[]): Block[] => [
  sum(rows, '选手单局范特西评分'),
  {
    kind: 'text',
    look: 'quiet',
    text: '特别说明：选手的位置在竞赛创建时确定。若选手在比赛中换到其他位置，仍按竞赛创建时的位置结算。',
  },
];

const esportsNotes = (who: string, data: string, settlement: string) =>
  notes(
    `${who}的范特西数据 = 系列赛的累计数据 ÷ 出赛的局数。`,
    '选手在系列赛中每出赛一局，额外获得2分范特西评分。',
    `直播过程中${data}可能出现波动，不影响最终结果。赛后会同步官方数据，一切以${settlement}时的数据为准。`,
  );

const esportsSection = (game: string, blocks: Block[]): Section => ({
  icon: icons.esports,
  isTinted: true,
  title: `${game}评分规则说明`,
  blocks,
});

/** The section of a game without a team slot: a team's win counts towards its players' scores. */
const playersOnly = (game: string, rows: RuleRow[]) =>
  esportsSection(game, [
    formula(`${game}选手范特西评分`, '选手个人累加数据', '累加战队获胜'),
    ...playerRules(rows),
    ...esportsNotes('选手', '实时数据', '我们结算'),
  ]);

const basketball = (): Section => ({
  icon: icons['basketball-white'],
  isTinted: true,
  title: '篮球评分规则是什么？',
  blocks: [
    paragraph('每名球员在真实比赛中的数据，按以下规则换算成他的评分。'),
    sum(allRows(getBasketballScoring()), '球员评分'),
  ],
});

/**
 * The defenders' row is written here with its 3 points and names the forward and midfield items as
 * its base, so it doesn't follow a table.
 */
const soccer = (): Section => ({
  icon: icons.soccerball,
  isTinted: true,
  title: '足球联赛评分规则是什么？',
  blocks: [
    caption('前锋／中场评分'),
    sum(allRows(getSoccerScoringAttMid()), '前锋／中场评分'),
    caption('后卫评分'),
    sum([{ key: '零封对手', value: 3 }], '后卫评分', '前锋／中场评分项'),
    caption('门将评分'),
    sum(allRows(getSoccerScoringGoalkeeper()), '门将评分'),
    ...notes(
      '“零封对手”和门将的“球队获胜”，只对上场至少60分钟（不含伤停补时）的球员有效。两项都是一次性的成就，只记0或1，不重复计算。',
      '点球大战属于特殊情况，其中的进球和扑救不计入范特西评分。',
      '传球=成功传球',
    ),
  ],
});

/**
 * Players and teams have separate tables here. The win is a row of the team's sum, which is why
 * this doesn't go through `playersOnly`.
 */
const lol = () =>
  esportsSection('英雄联盟', [
    formula('英雄联盟选手范特西评分', '选手个人累加数据'),
    ...playerRules(pickRows(getLolScoringPlayer(), ['击杀', '助攻', '阵亡', '补刀', BONUS])),
    formula('英雄联盟战队范特西评分', '战队累加数据'),
    sum(
      pickRows(getLolScoringTeam(), ['推塔', '击杀小龙', '击杀大龙', '战队获胜', '一血']),
      '战队单局范特西评分',
    ),
    ...esportsNotes('选手或战队', 'LOL的实时数据', '结算'),
  ]);

const dota2 = () =>
  playersOnly(
    'DOTA2',
    pickRows(getDotaScoring(), ['击杀', '助攻', '阵亡', '补刀', '反补', BONUS, '战队获胜']),
  );

const kog = () =>
  playersOnly('王者荣耀', pickRows(getKogScoring(), ['击杀', '助攻', '阵亡', BONUS, '战队获胜']));

/**
 * A Map finds just its own keys. Indexing a plain object with 'toString' would return an inherited
 * function.
 */
const sports = new Map(Object.entries({ basketball, soccer, lol, dota2, kog }));

/** Builds a sport's section from the current scoring tables. An unknown sport has none. */
export function scoring(sport = ''): Section[] {
  const section = sports.get(sport)?.();
  return section ? [section] : [];
}
