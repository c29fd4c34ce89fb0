import type { ScoringConfig, ScoringRow } from './records';

/** A table's rows are in display order. */
export type ScoringTable = readonly ScoringRow[];

export const DEFAULT_SCORING_BASKETBALL: ScoringTable = [
  ['得分', 1],
  ['篮板', 1.2],
  ['助攻', 1.5],
  ['盖帽', 2],
  ['抢断', 2],
  ['失误', -1],
];

export const DEFAULT_SCORING_SOCCER_ATT_MID: ScoringTable = [
  ['进球', 8],
  ['助攻', 4],
  ['射门', 1],
  ['射正', 1],
  ['传球', 0.05],
  ['关键传球', 0.5],
  ['传中', 0.75],
  ['拦截', 0.5],
  ['拦截射门', 2],
  ['抢断', 1],
  ['最终抢断', 1.5],
  ['解围', 0.3],
  ['制造点球', 2],
  ['争顶成功', 0.5],
  ['罚球得分', 2],
  ['被犯规', 1],
  ['犯规', -0.5],
  ['红牌', -3],
  ['黄牌', -1.5],
  ['乌龙球', -5],
  ['被判点球', -2],
  ['点球射失', -5],
];

export const DEFAULT_SCORING_SOCCER_DEF: ScoringTable = [
  ...DEFAULT_SCORING_SOCCER_ATT_MID.slice(0, 2),
  ['零封对手', 3],
  ...DEFAULT_SCORING_SOCCER_ATT_MID.slice(2),
];

export const DEFAULT_SCORING_SOCCER_GK: ScoringTable = [
  ['零封对手', 5],
  ['扑救', 2],
  ['扑救点球', 3],
  ['球队获胜', 5],
  ['被犯规', 1],
  ['抢断', 1],
  ['传球', 0.05],
  ['解围', 0.3],
  ['拦截', 0.5],
  ['被进球', -2],
  ['犯规', -0.5],
  ['红牌', -3],
  ['黄牌', -1.5],
  ['乌龙球', -5],
  ['被判点球', -2],
  ['点球射失', -5],
];

// "K/A10+" is the bonus for ten kills or ten assists in one game, "出赛" counts each game played.
export const DEFAULT_SCORING_LOL_PLAYER: ScoringTable = [
  ['击杀', 3],
  ['K/A10+', 2],
  ['阵亡', -1],
  ['补刀', 0.02],
  ['助攻', 2],
  ['出赛', 2],
];

export const DEFAULT_SCORING_LOL_TEAM: ScoringTable = [
  ['一血', 2],
  ['推塔', 1],
  ['小龙', 2],
  ['大龙', 3],
  ['获胜', 2],
];

export const DEFAULT_SCORING_DOTA: ScoringTable = [
  ['击杀', 3],
  ['补刀', 0.02],
  ['阵亡', -1],
  ['反补', 0.1],
  ['助攻', 2],
  ['获胜', 2],
  ['K/A10+', 2],
  ['出赛', 2],
];

export const DEFAULT_SCORING_KOG: ScoringTable = [
  ['击杀', 3],
  ['K/A10+', 2],
  ['阵亡', -1],
  ['获胜', 2],
  ['助攻', 2],
  ['出赛', 2],
];

const DEFAULTS = {
  basketball: DEFAULT_SCORING_BASKETBALL,
  soccerAttMid: DEFAULT_SCORING_SOCCER_ATT_MID,
  soccerDef: DEFAULT_SCORING_SOCCER_DEF,
  soccerGk: DEFAULT_SCORING_SOCCER_GK,
  lolPlayer: DEFAULT_SCORING_LOL_PLAYER,
  lolTeam: DEFAULT_SCORING_LOL_TEAM,
  dota: DEFAULT_SCORING_DOTA,
  kog: DEFAULT_SCORING_KOG,
};

/** The operator's overrides: a missing table keeps its default, and null disables it. */
let held: ScoringConfig = {};

/** Replaces all overrides; nothing of an earlier configuration is kept. */
export function setScoring(config: ScoringConfig): void {
  held = config ?? {};
}

function getTable(key: keyof typeof DEFAULTS): ScoringTable | undefined {
  if (!(key in held)) return DEFAULTS[key];
  const table = held[key];
  return Array.isArray(table) ? table : undefined;
}

export const getBasketballScoring = () => getTable('basketball');
export const getSoccerScoringAttMid = () => getTable('soccerAttMid');
export const getSoccerScoringDefender = () => getTable('soccerDef');
export const getSoccerScoringGoalkeeper = () => getTable('soccerGk');
export const getLolScoringPlayer = () => getTable('lolPlayer');
export const getLolScoringTeam = () => getTable('lolTeam');
export const getDotaScoring = () => getTable('dota');
export const getKogScoring = () => getTable('kog');

/** Points by item label. */
export const parseAppConfigScoringToMap = (table?: ScoringTable | null): Record<string, number> =>
  Object.fromEntries(table ?? []);
