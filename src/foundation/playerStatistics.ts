/*
 * Builds the log of a player's games as a table of titles and formatted cells. Each column pairs a
 * title with a function that reads its cell from a game, and the sport and position select a list
 * of columns. The header and the rows are both mapped from that one list, so they can't get out of
 * step. Adding, moving or removing a column is therefore a change to a list, not to the code that
 * fills the table. The esports and scoring helpers are passed on to importers from here.
 */
import { PlayerPositionConstants, SportsIdMap, SportsNameMap } from './codes/sports';
import { isBasketball, isSoccer } from './contestRules';
import { createDate } from './dates';
import { getMinutes } from './playerDisplay';
import type { PlayerGameDto, StatisticDto, StatisticField } from './records';

export * from './esportsGames';
export * from './scoringBreakdown';

export type StatisticCell = string | number;
/** A row's cells, in the order of the header. */
type StatisticRow = StatisticCell[] & { opponentTeamUniqueId?: string };
export type StatisticTable = { header: string[]; data: StatisticRow[] };

/**
 * The cell function gets the whole game, because some cells combine several fields or read outside
 * the statistic.
 */
type Column = readonly [title: string, cell: (game: PlayerGameDto) => StatisticCell];

const getOpponentName = (game: PlayerGameDto) =>
  game.opponentTeamAliasZhCn || game.opponentTeamAlias || '';

/**
 * An "@" marks an away game. A game without homeGame counts as away too.
 */
export const getOpponentTeamDisplay = (game: PlayerGameDto): string =>
  `${game.homeGame ? '' : '@'}${getOpponentName(game)}`;

/** Formats the score with the away team first. */
export function getMatchScore(game: PlayerGameDto, separator: string): string {
  // The first of matches is used only if match itself is null or undefined. An empty match object
  // still wins and leads to "--".
  const { awayTeamScore, homeTeamScore } = game.match ?? game.matches?.[0] ?? {};
  // The loose comparison with null lets a score of 0 through: 0 away and 99 home gives "0-99". One
  // missing score is enough for "--".
  return awayTeamScore == null || homeTeamScore == null
    ? '--'
    : `${awayTeamScore}${separator}${homeTeamScore}`;
}

/**
 * Missing numbers count as 0, so a player without attempts shows "0-0".
 */
export const getBasketballMadeAndAttempt = (
  made?: number | null,
  attempted?: number | null,
): string => `${made || 0}-${attempted || 0}`;

/**
 * Unlike the plain counts, a missing value shows "--", because 0 is a real result here. 5 becomes
 * "+5", while 0 and -3 stay as they are.
 */
export function getBasketballPlusMinus(statistic?: StatisticDto | null): string {
  const plusMinus = statistic?.plusMinus;
  if (plusMinus == null) return '--';
  return plusMinus > 0 ? `+${plusMinus}` : String(plusMinus);
}

/** Columns of plain counts, by title. */
const counts = (fields: Record<string, StatisticField>): Column[] =>
  Object.entries(fields).map(([title, field]) => [title, game => game.statistic?.[field] ?? 0]);

const madeAndAttempt = (title: string, made: StatisticField, attempted: StatisticField): Column => [
  title,
  ({ statistic }) => getBasketballMadeAndAttempt(statistic?.[made], statistic?.[attempted]),
];

const date: Column = ['日期', game => createDate(game.dateTime, 'YY/MM/DD')];
const rating: Column = ['评分', game => game.fantasyPoints ?? 0];
const minutes: Column = ['时间', getMinutes];

/**
 * The order here is the order on screen, so the plain counts are split into groups around the
 * computed columns. Within a group the titles keep the order they are written in; a title made
 * only of digits would jump to the front, as integer keys do in JavaScript objects.
 */
const BASKETBALL: Column[] = [
  date,
  ['对手', getOpponentTeamDisplay],
  ['比分', game => getMatchScore(game, '-')],
  rating,
  minutes,
  ...counts({ 得分: 'points' }),
  madeAndAttempt('投篮', 'fieldGoalsMade', 'fieldGoalsAttempted'),
  ...counts({ 三分: 'threePointersMade' }),
  madeAndAttempt('罚球', 'freeThrowsMade', 'freeThrowsAttempted'),
  ...counts({
    助攻: 'assists',
    篮板: 'rebounds',
    前板: 'offensiveRebounds',
    后板: 'defensiveRebounds',
    抢断: 'steals',
    盖帽: 'blockedShots',
    失误: 'turnovers',
    犯规: 'personalFouls',
  }),
  ['+/-', game => getBasketballPlusMinus(game.statistic)],
  ['效率评分', game => game.effectiveFantasyPoints ?? 0],
];

/**
 * The league comes from each game's own sportsId, not from the one the table is requested for, so
 * one log can span several leagues.
 */
const SOCCER_ALL: Column[] = [
  date,
  ['联赛', game => SportsNameMap[game.sportsId ?? 0] ?? ''],
  ['对手', getOpponentTeamDisplay],
  ['比分', game => getMatchScore(game, ':')],
  rating,
  minutes,
];

const SOCCER_SCORED = counts({ 进球: 'goals', 助攻: 'assists', 乌龙球: 'ownGoals' });

/**
 * Titles shared with basketball can read other fields: 抢断 is tacklesWon here and steals there.
 */
const SOCCER_PLAYED = counts({
  射门: 'shots',
  射正: 'shotsOnGoal',
  罚球得分: 'directGoalFromFreeKick',
  点球射失: 'penaltyKickMisses',
  过人: 'successfulDribble',
  成功传球: 'passesCompleted',
  关键传球: 'keyPasses',
  传中: 'crosses',
  拦截: 'interceptions',
  解围: 'clearance',
  争顶成功: 'aerialWon',
  拦截射门: 'blockedShots',
  抢断: 'tacklesWon',
  最终抢断: 'lastManTackle',
  制造点球: 'penaltyWon',
  被判点球: 'penaltyConceded',
  犯规: 'fouls',
  被犯规: 'fouled',
  红牌: 'redCards',
  黄牌: 'yellowCards',
});

const SOCCER_ATT_MID = [...SOCCER_ALL, ...SOCCER_SCORED, ...SOCCER_PLAYED];

const SOCCER_DEF = [
  ...SOCCER_ALL,
  ...SOCCER_SCORED,
  ...counts({ 零封对手: 'defenderCleanSheets' }),
  ...SOCCER_PLAYED,
];

/**
 * Goalkeepers don't reuse the shared groups, since their own counts come first and penalty misses
 * and own goals move behind them.
 */
const SOCCER_GK = [
  ...SOCCER_ALL,
  ...counts({
    获胜: 'goalkeeperWins',
    零封对手: 'goalkeeperCleanSheets',
    被进球: 'goalkeeperGoalsAgainst',
    扑救: 'goalkeeperSaves',
    扑救点球: 'penaltyKickSaves',
    成功传球: 'passesCompleted',
    拦截: 'interceptions',
    解围: 'clearance',
    抢断: 'tacklesWon',
    摘下高空球: 'goodHighClaim',
    成功出击: 'smother',
    被判点球: 'penaltyConceded',
    点球射失: 'penaltyKickMisses',
    乌龙球: 'ownGoals',
    犯规: 'fouls',
    被犯规: 'fouled',
    红牌: 'redCards',
    黄牌: 'yellowCards',
  }),
];

/**
 * Esports show the bare opponent name without the "@", and have no score or minutes column.
 */
const E_SPORTS_ALL: Column[] = [date, ['对阵', getOpponentName], rating];

const LOL_TEAM = [
  ...E_SPORTS_ALL,
  ...counts({
    推塔: 'towersDestroyed',
    小龙: 'dragonsDestroyed',
    大龙: 'barons',
    一血: 'firstBlood',
    获胜: 'teamWinGame',
    提前获胜: 'teamWinScoreAddition',
  }),
];

const E_SPORTS_PLAYER = [
  ...E_SPORTS_ALL,
  ...counts({
    'K/A10+每局': 'achievementKillsAssists',
    击杀: 'kills',
    阵亡: 'deaths',
    助攻: 'assists',
  }),
];

const LOL_PLAYER = [
  ...E_SPORTS_PLAYER,
  ...counts({ 补刀: 'lastHits', 提前获胜: 'teamWinScoreAddition' }),
];

const DOTA = [
  ...E_SPORTS_PLAYER,
  ...counts({
    补刀: 'lastHits',
    反补: 'denies',
    获胜: 'teamWinGame',
    提前获胜: 'teamWinScoreAddition',
  }),
];

const KOG = [
  ...E_SPORTS_PLAYER,
  ...counts({ 获胜: 'teamWinGame', 提前获胜: 'teamWinScoreAddition' }),
];

const { Soccer, LOL } = PlayerPositionConstants;

/**
 * A position that is not listed, such as "U", finds undefined, and the table stays empty.
 */
const SOCCER_BY_POSITION: Readonly<Record<string, Column[] | undefined>> = {
  [Soccer.Forward]: SOCCER_ATT_MID,
  [Soccer.Midfielder]: SOCCER_ATT_MID,
  [Soccer.Defender]: SOCCER_DEF,
  [Soccer.Goalkeeper]: SOCCER_GK,
};

/**
 * Only football and LOL look at the position. In LOL anything but the team position, even a
 * missing one, gets the player columns.
 */
function getColumns(sportsId: number, position = ''): Column[] | undefined {
  if (isBasketball(sportsId)) return BASKETBALL;
  if (isSoccer(sportsId)) return SOCCER_BY_POSITION[position];
  if (sportsId === SportsIdMap.LOL) return position === LOL.Team ? LOL_TEAM : LOL_PLAYER;
  if (sportsId === SportsIdMap.DOTA2) return DOTA;
  return sportsId === SportsIdMap.KOG ? KOG : undefined;
}

type Games = { payload?: PlayerGameDto[] | Record<string, PlayerGameDto> | null };

/** The log of a player's games. An empty result gives the header alone. */
export function getPlayerStatistic(
  sportsId: number,
  result?: Games | null,
  position?: string,
  keepOpponentId = false,
): StatisticTable {
  const columns = getColumns(sportsId, position);
  // An unknown sport or football position loses the header as well, whereas known columns without
  // games keep theirs.
  if (!columns) return { header: [], data: [] };
  // Object.values reads an array and a keyed object alike. Arrays keep their order, but
  // integer-like keys of an object come out in ascending order.
  const data = Object.values(result?.payload ?? {}).map((game): StatisticRow => {
    // This writes into the caller's record, which keeps the empty statistic after the call.
    game.statistic ??= {};
    const cells = columns.map(([, cell]) => cell(game));
    // The id becomes a property of the array itself, not another cell, so the row's length still
    // matches the header.
    return keepOpponentId
      ? Object.assign(cells, { opponentTeamUniqueId: game.opponentTeamUniqueId })
      : cells;
  });
  return { header: columns.map(([title]) => title), data };
}
