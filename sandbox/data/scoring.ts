/** One scoring item: its label in the app, its points, and the statistic field that counts it. */
export type ScoringRow = readonly [label: string, points: number, field: string];

const basketball: ScoringRow[] = [
  ['得分', 1, 'points'],
  ['篮板', 1.2, 'rebounds'],
  ['助攻', 1.5, 'assists'],
  ['盖帽', 2, 'blockedShots'],
  ['抢断', 2, 'steals'],
  ['失误', -1, 'turnovers'],
];

const soccerAttMid: ScoringRow[] = [
  ['进球', 8, 'goals'],
  ['助攻', 4, 'assists'],
  ['射门', 1, 'shots'],
  ['射正', 1, 'shotsOnGoal'],
  ['传球', 0.05, 'passesCompleted'],
  ['关键传球', 0.5, 'keyPasses'],
  ['传中', 0.75, 'crosses'],
  ['拦截', 0.5, 'interceptions'],
  ['拦截射门', 2, 'blockedShots'],
  ['抢断', 1, 'tacklesWon'],
  ['最终抢断', 1.5, 'lastManTackle'],
  ['解围', 0.3, 'clearance'],
  ['制造点球', 2, 'penaltyWon'],
  ['争顶成功', 0.5, 'aerialWon'],
  ['罚球得分', 2, 'directGoalFromFreeKick'],
  ['被犯规', 1, 'fouled'],
  ['犯规', -0.5, 'fouls'],
  ['红牌', -3, 'redCards'],
  ['黄牌', -1.5, 'yellowCards'],
  ['乌龙球', -5, 'ownGoals'],
  ['被判点球', -2, 'penaltyConceded'],
  ['点球射失', -5, 'penaltyKickMisses'],
];

const soccerDef: ScoringRow[] = [
  ...soccerAttMid.slice(0, 2),
  ['零封对手', 3, 'defenderCleanSheets'],
  ...soccerAttMid.slice(2),
];

const soccerGk: ScoringRow[] = [
  ['零封对手', 5, 'goalkeeperCleanSheets'],
  ['扑救', 2, 'goalkeeperSaves'],
  ['扑救点球', 3, 'penaltyKickSaves'],
  ['球队获胜', 5, 'goalkeeperWins'],
  ['被犯规', 1, 'fouled'],
  ['抢断', 1, 'tacklesWon'],
  ['传球', 0.05, 'passesCompleted'],
  ['解围', 0.3, 'clearance'],
  ['拦截', 0.5, 'interceptions'],
  ['被进球', -2, 'goalkeeperGoalsAgainst'],
  ['犯规', -0.5, 'fouls'],
  ['红牌', -3, 'redCards'],
  ['黄牌', -1.5, 'yellowCards'],
  ['乌龙球', -5, 'ownGoals'],
  ['被判点球', -2, 'penaltyConceded'],
  ['点球射失', -5, 'penaltyKickMisses'],
];

const lolPlayer: ScoringRow[] = [
  ['击杀', 3, 'kills'],
  ['K/A10+', 2, 'achievementKillsAssists'],
  ['阵亡', -1, 'deaths'],
  ['补刀', 0.02, 'lastHits'],
  ['助攻', 2, 'assists'],
  ['出赛', 2, 'games'],
];

const lolTeam: ScoringRow[] = [
  ['一血', 2, 'firstBlood'],
  ['推塔', 1, 'towersDestroyed'],
  ['小龙', 2, 'dragonsDestroyed'],
  ['大龙', 3, 'barons'],
  ['获胜', 2, 'teamWinGame'],
];

const dota: ScoringRow[] = [
  ['击杀', 3, 'kills'],
  ['补刀', 0.02, 'lastHits'],
  ['阵亡', -1, 'deaths'],
  ['反补', 0.1, 'denies'],
  ['助攻', 2, 'assists'],
  ['获胜', 2, 'teamWinGame'],
  ['K/A10+', 2, 'achievementKillsAssists'],
  ['出赛', 2, 'games'],
];

const kog: ScoringRow[] = [
  ['击杀', 3, 'kills'],
  ['K/A10+', 2, 'achievementKillsAssists'],
  ['阵亡', -1, 'deaths'],
  ['获胜', 2, 'teamWinGame'],
  ['助攻', 2, 'assists'],
  ['出赛', 2, 'games'],
];

/** The tables, under the keys that the base configuration publishes. */
export const scoring = {
  basketball,
  soccerAttMid,
  soccerDef,
  soccerGk,
  lolPlayer,
  lolTeam,
  dota,
  kog,
} as const;

export type Statistic = Record<string, number>;

/** Points have two decimals. */
export const roundPoints = (points: number): number => Math.round(points * 100) / 100;

export function pointsFor(rows: readonly ScoringRow[], statistic: Statistic): number {
  let sum = 0;
  for (const [, points, field] of rows) sum += points * (statistic[field] ?? 0);
  return roundPoints(sum);
}
