import { sharePrizes, splitPool, toReward } from './prizes';

test.each([
  // The example of the service terms.
  { scores: [9, 8, 8, 7], prizes: [100, 60, 40], shares: [100, 50, 50, 0] },
  { scores: [5, 5, 5], prizes: [10], shares: [3.3, 3.3, 3.3] },
  { scores: [2], prizes: [50, 30], shares: [50] },
])('scores of $scores win $shares', ({ scores, prizes, shares }) => {
  expect(sharePrizes(scores, prizes)).toEqual(shares);
});

test('prizes are rounded half up, but never exceed their pool', () => {
  expect(splitPool(5.7, [50, 30, 20])).toEqual([2.9, 1.7, 1.1]);
  expect(splitPool(9.5, [50, 30, 20])).toEqual([4.8, 2.9, 1.8]);
});

test('a reward loses its binary error, and is never rounded up', () => {
  expect([14.7 * 3, 20 * 1.15, 6.99].map(toReward)).toEqual([44.1, 23, 6.9]);
});
