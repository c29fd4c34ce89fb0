/*
 * Pins down the text and numbers that the statistics screens show, in three groups: the scoring
 * breakdown, the log of a player's games, and the helpers for esports series. Expected values are
 * spelled out literally, so a changed title, column order or number format fails here. The scoring
 * tables are module state that one test replaces, which is why they are reset after each test.
 */
import * as statistics from './playerStatistics';
import type { PlayerGameDto } from './records';
import { setScoring } from './scoring';

const { getPlayerGameStatistic, getPlayerStatistic } = statistics;

// Without the reset, the tables set in one test would still apply in those that run after it.
afterEach(() => setScoring({}));

describe('the scoring breakdown', () => {
  const labels = (...args: Parameters<typeof getPlayerGameStatistic>) =>
    getPlayerGameStatistic(...args).map(({ label, value }) => `${label} ${value}`);

  test('lists the items of the sport with their counts', () => {
    expect(labels(1, 'C', { points: 30, rebounds: 12, steals: null })).toEqual([
      '得分(1分) 30',
      '篮板(1.2分) 12',
      '助攻(1.5分) 0',
      '盖帽(2分) 0',
      '抢断(2分) 0',
      '失误(-1分) 0',
    ]);
    expect(labels(22, 'MID', { lastHits: 300, achievementKillsAssists: 1 })).toEqual([
      '击杀(3) 0',
      '补刀(0.02) 300',
      '阵亡(-1) 0',
      '反补(0.1) 0',
      '助攻(2) 0',
      '获胜(2) 0',
      'K/A10+(2) 1',
      '出赛(2) 0',
    ]);
  });

  test.each([
    [11, 'M', 22],
    [11, 'D', 23],
    [8, 'GK', 16],
    [11, 'U', 0],
    [11, undefined, 0],
    [21, 'MID', 6],
    [21, 'TEAM', 5],
    [23, 'MID', 6],
    [99, 'C', 0],
  ])('in league %i a "%s" has %i items, all counted', (sportsId, position, count) => {
    // No statistic is passed at all, and each item must still come out as 0 rather than undefined.
    const rows = getPlayerGameStatistic(sportsId, position);
    expect(rows).toHaveLength(count);
    expect(rows.every(row => row.value === 0)).toBe(true);
  });

  test('one label may stand for several counts', () => {
    const statistic = {
      defenderCleanSheets: 1,
      goalkeeperCleanSheets: 2,
      tacklesWon: 3,
      steals: 4,
    };
    // The same title reads another field for each position: a defender's clean sheets come from
    // defenderCleanSheets (1), a goalkeeper's from goalkeeperCleanSheets (2). In football 抢断
    // counts tacklesWon (3), not steals (4).
    expect(labels(11, 'D', statistic)[2]).toBe('零封对手(3) 1');
    expect(labels(11, 'GK', statistic)[0]).toBe('零封对手(5) 2');
    expect(labels(11, 'GK', statistic)[5]).toBe('抢断(1) 3');
  });

  test("follows the operator's tables", () => {
    setScoring({ soccerGk: [['进球', 9]], dota: null });
    // The replaced row names no field to count, so it has no value even though goals is 1. toEqual
    // ignores undefined properties, so an undefined value would pass too.
    expect(getPlayerGameStatistic(11, 'GK', { goals: 1 })).toEqual([{ label: '进球(9)' }]);
    expect(getPlayerGameStatistic(22, 'MID')).toEqual([]);
    // Basketball was not part of the override and keeps its six default items.
    expect(getPlayerGameStatistic(1, 'C')).toHaveLength(6);
  });
});

describe('the log of games', () => {
  const headerOf = (sportsId: number, position?: string) =>
    getPlayerStatistic(sportsId, {}, position).header.join(' ');

  // The run of columns that attackers and defenders share. Goalkeepers have their own list and
  // order.
  const soccerPlayed =
    '射门 射正 罚球得分 点球射失 过人 成功传球 关键传球 传中 拦截 解围 争顶成功 拦截射门 抢断 最终抢断 制造点球 被判点球 犯规 被犯规 红牌 黄牌';

  test.each([
    [
      1,
      'C',
      '日期 对手 比分 评分 时间 得分 投篮 三分 罚球 助攻 篮板 前板 后板 抢断 盖帽 失误 犯规 +/- 效率评分',
    ],
    [11, 'A', `日期 联赛 对手 比分 评分 时间 进球 助攻 乌龙球 ${soccerPlayed}`],
    [15, 'D', `日期 联赛 对手 比分 评分 时间 进球 助攻 乌龙球 零封对手 ${soccerPlayed}`],
    [
      8,
      'GK',
      '日期 联赛 对手 比分 评分 时间 获胜 零封对手 被进球 扑救 扑救点球 成功传球 拦截 解围 抢断 摘下高空球 成功出击 被判点球 点球射失 乌龙球 犯规 被犯规 红牌 黄牌',
    ],
    [11, 'U', ''],
    [21, 'TEAM', '日期 对阵 评分 推塔 小龙 大龙 一血 获胜 提前获胜'],
    [21, 'MID', '日期 对阵 评分 K/A10+每局 击杀 阵亡 助攻 补刀 提前获胜'],
    [22, 'MID', '日期 对阵 评分 K/A10+每局 击杀 阵亡 助攻 补刀 反补 获胜 提前获胜'],
    [23, 'MID', '日期 对阵 评分 K/A10+每局 击杀 阵亡 助攻 获胜 提前获胜'],
    [99, 'C', ''],
  ])('the columns of league %i, position %s', (sportsId, position, titles) => {
    expect(headerOf(sportsId, position)).toBe(titles);
  });

  // homeGame is absent, so this counts as an away game and the opponent gets an "@".
  const game: PlayerGameDto = {
    sportsId: 11,
    dateTime: '2018-05-07T20:05:00',
    opponentTeamAlias: 'BOS',
    opponentTeamUniqueId: 'b',
    match: { homeTeamScore: 99, awayTeamScore: 0 },
    fantasyPoints: 41.5,
    minutes: 38,
  };

  test('formats the cells of basketball', () => {
    const statistic = { points: 30, fieldGoalsMade: 11, fieldGoalsAttempted: 20, plusMinus: 5 };
    // The payload is an object keyed by game here and an array in the next test; both forms must
    // work.
    const payload = { g1: { ...game, statistic, effectiveFantasyPoints: 1.1 } };
    const { data } = getPlayerStatistic(1, { payload }, 'C', true);
    // The away score comes first, hence 0-99. Missing counts show 0, a missing made-and-attempted
    // pair shows 0-0, and a positive plus-minus gets its sign.
    const cells = '18/05/07 @BOS 0-99 41.5 38 30 11-20 0 0-0 0 0 0 0 0 0 0 0 +5 1.1';
    // join sees only the array's elements, so the opponent's id attached to the row does not show
    // up in the text.
    expect(data[0].join(' ')).toBe(cells);
    expect(data[0].opponentTeamUniqueId).toBe('b');
  });

  test('formats the cells of football and esports', () => {
    const home = { ...game, homeGame: true, opponentTeamAliasZhCn: '切尔西', match: undefined };
    // The first game has neither match nor matches and shows "--". The second has both, and its
    // match wins over the empty entry in matches, giving 0:99.
    const payload = [home, { ...game, matches: [{}] }];
    const [first, second] = getPlayerStatistic(11, { payload }, 'A').data;
    expect(first.slice(0, 7)).toEqual(['18/05/07', '英超', '切尔西', '--', 41.5, 38, 0]);
    expect(second.slice(2, 4)).toEqual(['@BOS', '0:99']);
    expect(first).not.toHaveProperty('opponentTeamUniqueId');
    // Building the table fills a missing statistic in the caller's own record.
    expect(home).toHaveProperty('statistic', {});
    expect(getPlayerStatistic(21, { payload: [game] }, 'MID').data[0][1]).toBe('BOS');
  });

  test.each([
    [{ plusMinus: 0 }, '0'],
    [{ plusMinus: -3 }, '-3'],
    [{ plusMinus: null }, '--'],
    [undefined, '--'],
  ])('the plus-minus of %j is %s', (statistic, text) => {
    expect(statistics.getBasketballPlusMinus(statistic)).toBe(text);
  });
});

describe('esports', () => {
  test('averages leave out matches without games', () => {
    // The match with 0 games is dropped with its 99 kills. The averages are per match, not per
    // game: 7 + 4 = 11 kills over 2 matches is 5.5, although 5 games were played.
    const matches = [
      { games: 2, kills: 7, deaths: 1 },
      { games: 0, kills: 99 },
      { games: 3, kills: 4, assists: 5 },
    ];
    expect(statistics.getESportsKdaFromRecentPlayerMatches(matches)).toMatchObject({
      matchesPlayed: 2,
      killsTotal: 11,
      killsAvg: 5.5,
      kdaSummary: '5.5/0.5/2.5',
    });
    const none = { kdaSummary: '0.0/0.0/0.0' };
    expect(statistics.getESportsKdaFromRecentPlayerMatches()).toEqual(none);
    expect(statistics.getESportsKdaFromRecentPlayerMatches([])).toMatchObject(none);
  });

  test('games of a series are counted', () => {
    const count = statistics.getGameCountFromESportsMatch;
    // While a match is open, the game in progress counts as well: 1 + 1 + 1 = 3. Once it is over
    // only the scores count, and a missing score adds 0.
    expect(count({ homeTeamScore: 1, awayTeamScore: 1 })).toBe(3);
    expect(count({ homeTeamScore: 2, matchOver: true })).toBe(2);
    expect(count()).toBeUndefined();

    const ofPlayer = statistics.getGameCountFromFlbESportsPlayerDto;
    expect(ofPlayer({ gameOver: true, teamScore: 2, opponentTeamScore: 1 })).toBe(3);
    // The highest game number in the statistics, 10, outweighs what the score of 2 suggests.
    expect(ofPlayer({ teamScore: 2, esportsGameStatistic: { 1: {}, 10: {} } })).toBe(10);
    expect(ofPlayer({})).toBe(0);
    expect(ofPlayer()).toBeUndefined();
  });

  // The visits run from game 1 to the larger of the count and the highest numeric key, with
  // undefined for gaps. In the third row key 2 exceeds 1.5 and "total" is ignored, so there are
  // two visits. Without a lookup or a count there is still one.
  test.each([
    [{}, 3, [undefined, undefined, undefined]],
    [{ 1: 'a', 4: 'd' }, undefined, ['a', undefined, undefined, 'd']],
    [{ 2: 'b', total: 'x' }, 1.5, [undefined, 'b']],
    [undefined, undefined, [undefined]],
  ])('games of %j, at least %s', (lookup, count, entries) => {
    const visit = jest.fn();
    statistics.iterateByGameNumber<string>(lookup, count, visit);
    expect(visit.mock.calls).toEqual(entries.map((entry, index) => [index + 1, entry, index]));
  });

  test('the first game of a lookup', () => {
    // Keys are compared as numbers; as text, "10" would sort before "3". The key x is no number
    // and is skipped.
    expect(statistics.getMinGameNumberFromLookupMap({ 10: 'a', 3: 'b', x: 'c' })).toBe(3);
    expect(statistics.getMinGameNumberFromLookupMap({})).toBeUndefined();
  });

  test.each([
    [21, 'MID', 110],
    [21, 'TEAM', 90],
    [22, 'MID', 130],
    [23, 'TEAM', 110],
  ])('the grid of league %i, %s, is %i high', (sportsId, position, height) => {
    expect(statistics.getESportsPlayerStatisticGridHeight(sportsId, position)).toBe(height);
  });
});
