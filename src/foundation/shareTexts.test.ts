import type { UserContestDto } from './records';
import * as texts from './shareTexts';

test.each([
  [1, 10, '他强任他强，我阵容最亮'],
  [8, 8, '选择他是我的梦想 也是一生的梦想'],
  [23, 12, '顺风浪 逆风不反抗'],
  [22, 14, '顺风浪 逆风不反抗'],
])('league %i has %i slogans', (sportsId, count, first) => {
  const random = jest.spyOn(Math, 'random');
  const slogans = Array.from({ length: count }, (_, index) => {
    random.mockReturnValueOnce((index + 0.5) / count);
    return texts.getRandomShareQuote(sportsId);
  });
  expect(new Set(slogans).size).toBe(count);
  expect(slogans[0]).toBe(first);
  expect(texts.getRandomShareQuote(99)).toBeUndefined();
  random.mockRestore();
});

test('share texts for contests, guess games and rewards', () => {
  expect(texts.getContestShareQuote(10)).toBe('天天全明星，乱战赢不停');
  expect(texts.getContestShareDescription(10)).toBe('球星乱战房');
  expect(texts.getContestShareQuote(6)).toBe('全民范特西，尽在Zembrix！');
  expect(texts.getContestShareDescription()).toBe('竞赛房');
  expect(texts.getPredictionQuote('小明')).toBe('小明邀你来竞猜，轻松赢大奖！');
  expect(texts.getShareRewardsText([{ name: '金币' }, { name: '点券' }])).toBe('金币+点券');
  expect(texts.getShareRewardsText()).toBe('');
});

const pending = (typeId: number): UserContestDto => ({
  definedUserContestType: 'pending',
  contestTemplateId: 3,
  gamesGroupingId: 4,
  type: { id: typeId },
});

test('by lineup, an entry without one gets its own group', () => {
  const entries = [{ userLineupId: 5 }, { userLineupId: 0 }, {}, { userLineupId: 5 }];
  expect(texts.groupByLineup(entries)).toEqual([
    { lineupId: 5, lineupKeyItem: entries[0], contestArray: [entries[0], entries[3]] },
    { lineupId: -999, lineupKeyItem: entries[1], contestArray: [entries[1]] },
    { lineupId: -999, lineupKeyItem: entries[2], contestArray: [entries[2]] },
  ]);
});

test('by contest, entries that will be matched together share a group', () => {
  const entries = [pending(1), { contestId: 7 }, {}, pending(1), pending(2), { contestId: 7 }];
  const groups = texts.groupByContest(entries);
  expect(
    groups.map(group => [
      group.contestId ?? group.userDefinedContestGroupingId,
      group.contestArray.length,
    ]),
  ).toEqual([
    ['3||4||1', 2],
    [7, 2],
    ['3||4||2', 1],
  ]);
  expect(groups[1]).toEqual({
    contestId: 7,
    contestKeyItem: entries[1],
    contestArray: [entries[1], entries[5]],
  });
});
