import { ws } from '@/ui/kit/units';
import {
  getProgressReferenceUserInfo,
  placeFlagAndRunner,
  sortByRanking,
  BAR_WIDTH as W,
} from './race';

const D = ws(100);
const F = 0.62 * W;

test.each([
  ['half the reference', { reference: 100, own: 50, top: 150 }, F, 0.31 * W],
  ['just behind', { reference: 100, own: 95, top: 150 }, F, F - D],
  ['just ahead', { reference: 100, own: 101, top: 150 }, F, F + D],
  ['level', { reference: 100, own: 100, top: 150 }, F, F + ws(40)],
  ['far ahead', { reference: 10, own: 150, top: 150 }, F, W - 20],
  ['behind a leader', { reference: 100, own: 0, top: 100 }, 0.8 * W, 10],
  ['ahead of zero', { reference: 0, own: 5, top: 5 }, 30, 30 + 3 * D],
  ['below zero', { reference: 0, own: -2, top: 5 }, 30, 10],
  ['without a score', { reference: 100, top: 150 }, F, 10],
  ['without a ranking', {}, F, F + ws(40)],
])('flag and runner: %s', (_, scores, flag, runner) => {
  expect(placeFlagAndRunner(scores)).toEqual({
    flag: expect.closeTo(flag),
    runner: expect.closeTo(runner),
  });
});

test('the reference is the celebrity, or else the last entry that is paid', () => {
  const ranking = sortByRanking([
    { id: 4, ranking: 4, estimatedPoint: 0 },
    { id: 2, ranking: 2, estimatedPoint: 5 },
    { id: 3, ranking: 2, estimatedPoint: 0, awardedPoint: 5, fantasyPoint: 70 },
    { id: 1, ranking: 1, estimatedPoint: 9 },
  ]);
  expect(getProgressReferenceUserInfo({}, ranking)).toMatchObject({
    referenceUserId: 3,
    referenceUserAwardPoint: 5,
    referenceUserFantasyPoint: 70,
  });
  const room = { celebrityUser: { id: 8 }, celebrityFantasyPoint: 12 };
  expect(getProgressReferenceUserInfo(room, ranking)).toMatchObject({
    showReferenceUserAtFlag: true,
    referenceUserId: 8,
    referenceUserFantasyPoint: 12,
  });
  expect(getProgressReferenceUserInfo({}, [{ id: 1 }])).toEqual({});
});
