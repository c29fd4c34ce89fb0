import { PlayerPositionConstants, SportsIdMap } from './codes/sports';
import { isBasketball, isSoccer } from './contestRules';
import type { StatisticDto, StatisticField } from './records';
import * as scoring from './scoring';

/** A player's count for one scoring item. `value` is absent if the sport has no field for it. */
export type ScoringBreakdownRow = { label: string; value?: number };

type Fields = Readonly<Record<string, StatisticField | undefined>>;

const BASKETBALL: Fields = {
  得分: 'points',
  篮板: 'rebounds',
  助攻: 'assists',
  抢断: 'steals',
  盖帽: 'blockedShots',
  失误: 'turnovers',
};

const SOCCER_ALL: Fields = {
  抢断: 'tacklesWon',
  犯规: 'fouls',
  被犯规: 'fouled',
  拦截: 'interceptions',
  点球射失: 'penaltyKickMisses',
  红牌: 'redCards',
  黄牌: 'yellowCards',
  传球: 'passesCompleted',
  乌龙球: 'ownGoals',
  解围: 'clearance',
  被判点球: 'penaltyConceded',
};

const SOCCER_ATT_MID: Fields = {
  ...SOCCER_ALL,
  助攻: 'assists',
  进球: 'goals',
  传中: 'crosses',
  射门: 'shots',
  射正: 'shotsOnGoal',
  拦截射门: 'blockedShots',
  最终抢断: 'lastManTackle',
  关键传球: 'keyPasses',
  制造点球: 'penaltyWon',
  争顶成功: 'aerialWon',
  罚球得分: 'directGoalFromFreeKick',
};

const SOCCER_DEF: Fields = { ...SOCCER_ATT_MID, 零封对手: 'defenderCleanSheets' };

const SOCCER_GK: Fields = {
  ...SOCCER_ALL,
  零封对手: 'goalkeeperCleanSheets',
  被进球: 'goalkeeperGoalsAgainst',
  扑救点球: 'penaltyKickSaves',
  扑救: 'goalkeeperSaves',
  球队获胜: 'goalkeeperWins',
};

const LOL_TEAM: Fields = {
  一血: 'firstBlood',
  推塔: 'towersDestroyed',
  小龙: 'dragonsDestroyed',
  大龙: 'barons',
  获胜: 'teamWinGame',
};

const E_SPORTS_PLAYER: Fields = {
  击杀: 'kills',
  阵亡: 'deaths',
  助攻: 'assists',
  'K/A10+': 'achievementKillsAssists',
  出赛: 'games',
};

const LOL_PLAYER: Fields = { ...E_SPORTS_PLAYER, 补刀: 'lastHits' };
const KOG: Fields = { ...E_SPORTS_PLAYER, 获胜: 'teamWinGame' };
const DOTA: Fields = { ...LOL_PLAYER, ...KOG, 反补: 'denies' };

type Breakdown = readonly [table: scoring.ScoringTable | undefined, fields: Fields];

const { Soccer, LOL } = PlayerPositionConstants;

function getSoccerBreakdown(position?: string): Breakdown | undefined {
  switch (position) {
    case Soccer.Forward:
    case Soccer.Midfielder:
      return [scoring.getSoccerScoringAttMid(), SOCCER_ATT_MID];
    case Soccer.Defender:
      return [scoring.getSoccerScoringDefender(), SOCCER_DEF];
    case Soccer.Goalkeeper:
      return [scoring.getSoccerScoringGoalkeeper(), SOCCER_GK];
  }
}

function getBreakdown(sportsId: number, position?: string): Breakdown | undefined {
  if (isBasketball(sportsId)) return [scoring.getBasketballScoring(), BASKETBALL];
  if (isSoccer(sportsId)) return getSoccerBreakdown(position);
  switch (sportsId) {
    case SportsIdMap.LOL:
      return position === LOL.Team
        ? [scoring.getLolScoringTeam(), LOL_TEAM]
        : [scoring.getLolScoringPlayer(), LOL_PLAYER];
    case SportsIdMap.DOTA2:
      return [scoring.getDotaScoring(), DOTA];
    case SportsIdMap.KOG:
      return [scoring.getKogScoring(), KOG];
  }
}

/** The breakdown of a player's points: one row for each item of the sport's scoring table. */
export function getPlayerGameStatistic(
  sportsId: number,
  position: string | undefined,
  statistic?: StatisticDto | null,
): ScoringBreakdownRow[] {
  const [table = [], fields = {}] = getBreakdown(sportsId, position) ?? [];
  const unit = isBasketball(sportsId) ? '分' : '';
  return table.map(([item, points]) => {
    const field = fields[item];
    return {
      label: `${item}(${points}${unit})`,
      value: field && (statistic?.[field] ?? 0),
    };
  });
}
