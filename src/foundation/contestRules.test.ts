import { fromJS } from 'immutable';
import * as rules from './contestRules';
import type { LineupPositions, UserContestDto } from './records';

const opening =
  '每个参赛者需要花费10点券加入竞赛，选择球员创建阵容，比赛结束后，根据阵容评分排名，';

test.each([
  [1, '前2名将均分500金币！每人最多可加入本群1次。'],
  [2, '前2名将分享500金币！每人最多可加入本群1次。'],
  [3, '第一名将独享500金币！每人最多可加入本群1次。'],
  [5, '前2名都将赢得1.8倍入场费的金币！每人最多可加入本群1次。'],
])('the rule of type %i', (contestType, rest) => {
  const contest = { entryFee: 10, totalPrize: 500, prizePayouts: [{ amount: 18 }, { amount: 9 }] };
  expect(rules.getContestRule({ ...contest, contestType })).toBe(opening + rest);
});

test('a rule without a ratio or without a text', () => {
  const none = '前0名都将赢得N倍入场费的金币！每人最多可加入本群1次。';
  expect(rules.getContestRule({ contestType: 5, entryFee: 10 })).toBe(opening + none);
  expect(
    rules.getContestRule({ contestType: 5, entryFee: 0, prizePayouts: [{ amount: 5 }] }),
  ).toContain('赢得N倍');
  expect(rules.getContestRule({ contestType: 4 })).toBe('');
  expect(rules.getContestRule({ contestType: 6 })).toBeUndefined();
  expect(rules.getContestRule({ contestType: 11 })).toBeUndefined();
});

test.each([
  [1, '获奖率50%', '入门赛（均分）'],
  [2, '根据竞赛规则，前N名获得奖励', '锦标赛'],
  [3, '两人对战，分数高的用户获得奖励', '1 VS 1'],
  [4, '不需要积分就能参加的比赛', '免费赛'],
  [5, '一次投入，多倍率奖励', '翻倍赛'],
  [7, '新手房', '新手房'],
  [8, '', ''],
])('summary and title of type %i', (type, summary, title) => {
  expect(rules.getContestRuleByType(type)).toBe(summary);
  expect(rules.getContestTypeName(type)).toBe(title);
});

test.each([
  [{ name: '', sportsId: 1, totalPrize: 500, contestType: 2 }, 'NBA 500 锦标赛'],
  [{ sportsId: 22, totalPrize: 5, contestType: 3 }, 'DOTA 2 5 1vs1'],
  [{ sportsId: 99, totalPrize: 5, contestType: 11 }, 'Unknown 5 Unknown'],
  [{ name: '周末赛', sportsId: 1 }, '周末赛'],
  [undefined, ''],
])('the name of %j is %s', (contest, name) => {
  expect(rules.generateContestName(contest)).toBe(name);
});

test('match-making contests are named after the prize', () => {
  expect(rules.createMatchMakeContestName(1, 100, '金币')).toBe('1VS1 赢家获得100金币');
  expect(rules.createMatchMakeContestName(2, 100, '金币')).toBeUndefined();
});

test('codes may be strings, except for football', () => {
  expect(rules.isNoobContest('7')).toBe(true);
  expect(rules.isSuperstarLineup(9)).toBe(false);
  expect(rules.isBasketball('1')).toBe(true);
  expect(rules.isESports('23')).toBe(true);
  expect(rules.isSoccer(8)).toBe(true);
  expect(rules.isSoccer('11')).toBe(false);
  expect(rules.isBasketball(undefined)).toBe(false);
});

test.each([
  [7, 1, undefined, false],
  [7, 1, null, false],
  [7, 1, false, true],
  [7, 1, true, false],
  [2, 1, false, false],
  [7, 11, false, false], // the flag belongs to another sports group
])('a room of type %i in league %i, beginner: %s, closed: %s', (type, league, flag, closed) => {
  expect(rules.isRestrictedNewbieContest(type, league, flag)).toBe(closed);
});

test('counts and rankings', () => {
  const contest = { maxParticipant: 2000, curParticipant: 2000, multiEntry: 3 };
  expect(rules.isContestFull(contest)).toBe(true);
  expect(rules.getRanking({ contest, ranking: 0 })).toBe('1/2000');
  expect(rules.getRanking({ contest, ranking: 12 }, true)).toBe('12/2k');
  expect(rules.getRanking({ ranking: 1 })).toBe('');
  expect([0, 1000, 1_000_000, 1500].map(rules.shortenNumber)).toEqual([0, '1k', '1000k', '1500']);

  const room = { ...contest, contestType: 8, celebrityUser: { id: 5 } };
  expect(rules.getTotalAvailableTimes(room, 5)).toBe(1);
  expect(rules.getTotalAvailableTimes(room, 6)).toBe(3);
  expect(rules.getTotalAvailableTimes({ ...room, contestType: 2 }, 5)).toBe(3);
  expect(rules.getTotalAvailableTimes({})).toBe(0);
});

test('tags are found by name or by a predicate', () => {
  const contest = { contestTags: [{ name: '热门' }, { name: '世界杯' }] };
  expect(rules.findTag(contest, '世界杯')).toBe(contest.contestTags[1]);
  expect(rules.findTag(contest, name => name.startsWith('热'))).toBe(contest.contestTags[0]);
  expect(rules.findTag({}, '热门')).toBeUndefined();
});

test('contests of one type come from a state map', () => {
  const lists = fromJS({ '2': [7, 5], map: { '5': { name: 'b' }, '7': { name: 'a' } } }) as never;
  expect(rules.getContestsByType(lists, 2)).toEqual([fromJS({ name: 'a' }), fromJS({ name: 'b' })]);
  expect(rules.getContestsByType(lists, 3)).toEqual([]);
});

describe('the points of a lineup', () => {
  const slot = (projected: unknown, average?: number, injuryStatus = '', displayOrder = 0) => ({
    displayOrder,
    playerGame: {
      data: {
        injuryStatus,
        projectedFantasyPoints: projected as number,
        player: { playerSeasons: [{ fantasyPointsPerGame: average }] },
      },
    },
  });

  test.each<[string, LineupPositions | undefined, number | 'N/A']>([
    ['projected', { 1: slot(10.005), 2: slot(0.1), 3: slot(0.2) }, 10.31],
    ['the first slot decides', { 2: slot(5, 1), 1: slot(undefined, 2.5) }, 3.5],
    ['null counts as 0', { 1: slot(null, 9) }, 'N/A'],
    ['nothing at all', { 1: slot(0), 2: slot(0) }, 'N/A'],
    ['no lineup', undefined, 'N/A'],
  ])('%s', (_, positions, points) => {
    expect(rules.getLineupProjectedOrAveragePoints(positions)).toBe(points);
  });

  test('the injured come first, both parts in display order', () => {
    const lineupPositions: LineupPositions = {
      10: slot(0, 0, '', 2),
      9: slot(0, 0, 'Out', 4),
      8: slot(0, 0, '', 1),
      7: slot(0, 0, 'Doubtful', 3),
    };
    const sorted = rules.sortPlayersByInjuredStatus(lineupPositions);
    expect(sorted.map(({ displayOrder }) => displayOrder)).toEqual([3, 4, 1, 2]);
    const entry: UserContestDto = { lineupPositions };
    expect(rules.containsInjuredPlayer(entry)).toBe(true);
    expect(rules.containsInjuredPlayer({})).toBe(false);
  });
});
