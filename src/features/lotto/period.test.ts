import { checkWinLotto, getLottoPeriodName, getSalaryAndFantasyPoints } from './period';

const slots = [12.5, 20.25, 7.333].map(fantasyPoints => ({
  playerGame: { data: { salary: 5000, fantasyPoints } },
}));

test.each([
  ['a list', slots, [15000, 40.08]],
  ['a map with an empty slot', { 7: slots[0], 8: {} }, [5000, 12.5]],
  ['no lineup', undefined, [0, 0]],
])('sums up %s', (_, lineup, sums) => {
  expect(getSalaryAndFantasyPoints(lineup)).toEqual(sums);
});

test('the first payout of the user is the win, and an unknown user never wins', () => {
  const lottoPrizePayouts = [{}, { userId: 7, awardedPoints: 1 }, { userId: 7, awardedPoints: 2 }];
  expect(checkWinLotto({ lottoPrizePayouts }, '7')?.awardedPoints).toBe(1);
  expect(checkWinLotto({ lottoPrizePayouts }, undefined)).toBeUndefined();
  expect(checkWinLotto({}, 7)).toBeUndefined();
});

test('a period is named after its local day', () => {
  const startTime = new Date(2018, 2, 5, 0, 30).toISOString();
  expect(getLottoPeriodName({ startTime }, 'YY.MM.DD')).toBe('18.03.05');
  expect(getLottoPeriodName({})).toBe('');
});
