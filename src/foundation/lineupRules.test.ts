import * as rules from './lineupRules';
import type { PlayerGameDto, PlayerPool } from './records';

type Players = PlayerPool['players'];

const NBA = ['PG', 'SG', 'SF', 'PF', 'C', 'PG|SG', 'SF|PF', 'PG|SG|SF|PF|C', 'PG|SG|SF|PF|C'];
const toSlots = (positions: string[]): rules.LineupSlot[] =>
  positions.map((sportsPosition, index) => ({ id: index + 1, sportsPosition }));

/** Salaries from 3,000 to 10,000, spread over positions and ten teams. */
const makePool = (
  salaryOf = (index: number): number | undefined => 3000 + ((index * 370) % 7001),
) =>
  Object.fromEntries(
    Array.from({ length: 150 }, (_, index): [string, PlayerGameDto] => [
      `p${index}`,
      { position: NBA[index % 5], salary: salaryOf(index), teamUniqueId: `t${index % 10}` },
    ]),
  );

/** Mocks the next values of Math.random; after them it returns 0. */
const draw = (...values: number[]) => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  for (const value of values) random.mockReturnValueOnce(value);
};
afterEach(() => jest.restoreAllMocks());

test('a random lineup is full, keeps the cap and picks nobody twice', () => {
  // A seeded sequence keeps the test stable: a truly random lineup can end with an unfillable slot.
  let last = 1;
  jest.spyOn(Math, 'random').mockImplementation(() => {
    last = (last * 48_271) % 2_147_483_647;
    return last / 2_147_483_647;
  });
  const players = makePool();
  for (let run = 0; run < 50; run += 1) {
    const slots = toSlots(NBA);
    const lineup = rules.getRandomTeam(players, slots, 60_000, 1);
    expect(lineup).toBe(slots);
    expect(new Set(lineup.map(slot => slot.playerUniqueId)).size).toBe(9);
    expect(lineup.every(slot => slot.playerUniqueId)).toBe(true);
    expect(lineup.reduce((sum, slot) => sum + Number(slot.salary), 0)).toBeLessThanOrEqual(60_000);
  }
});

test.each([undefined, null])('without a cap (%s) the lineup is full, paid players or not', cap => {
  for (const players of [makePool(), makePool(() => undefined)]) {
    const lineup = rules.getRandomTeam(players, toSlots(NBA.slice(0, 5)), cap, 1);
    expect(lineup.every(slot => slot.playerUniqueId)).toBe(true);
  }
});

test('six slots have one seed, the costliest player of the first drawn slot', () => {
  const players: Players = {
    a: { position: 'A', salary: 10 },
    b: { position: 'B', salary: 20 },
    best: { position: 'B', salary: 90 },
    asGood: { position: 'B', salary: 90 },
  };
  draw(0.9, 0.4, 0.2); // the slots 5, 2 and 1
  const lineup = rules.getRandomTeam(players, toSlots(['A', 'B', 'B', 'C', 'C', 'C']), 120, 1);
  expect(lineup.map(slot => slot.playerUniqueId)).toEqual(['a', 'best', 'b', '', '', '']);
});

test('seeds may use up the budget; then only free players are drawn', () => {
  const players: Players = {
    star: { position: 'A', salary: 90 },
    other: { position: 'B', salary: 1 },
    free: { position: 'SUB', salary: 0 },
  };
  draw(0, 0, 0);
  const lineup = rules.getRandomTeam(players, toSlots(['A', 'B', 'B']), 80, 1);
  expect(lineup.map(slot => slot.playerUniqueId)).toEqual(['star', 'free', '']);
});

test('only eligible players are drawn for a slot', () => {
  const players: Players = {
    team: { position: 'TEAM', salary: 5, teamUniqueId: 't' },
    mate: { position: 'MID', salary: 5, teamUniqueId: 't' },
    dear: { position: 'MID', salary: 50, teamUniqueId: 'u' },
    second: { position: 'TOP', secondaryPosition: 'MID', salary: 5, teamUniqueId: 'u' },
    sub: { position: 'SUB', salary: 5, teamUniqueId: 'u' },
  };
  const canBeDrawn = (position: string, picked: string[] = [], limit = 10) => {
    const drawn = new Set<string>();
    for (let run = 0; run < 200; run += 1) {
      const pick = rules.getRandomPlayerForPosition(
        players,
        position,
        picked,
        limit,
        ['t', 't', 't'],
        21,
        3,
      );
      drawn.add(pick.playerUniqueId);
    }
    return [...drawn].sort();
  };
  expect(canBeDrawn('MID|ADC')).toEqual(['second', 'sub']);
  expect(canBeDrawn('MID', ['second'])).toEqual(['sub']);
  expect(canBeDrawn('MID', ['second', 'sub'], 50)).toEqual(['dear']);
  expect(canBeDrawn('TEAM')).toEqual(['team']);
  expect(canBeDrawn('ADC', ['sub'])).toEqual(['']);
});

test('the highest price leaves enough for the other slots', () => {
  const players: Players = {
    dear: { position: 'C', salary: 50 },
    cheap: { position: 'C', salary: 10 },
    guard: { position: 'PG', salary: 20 },
  };
  const getPrice = rules.getAdjustedMaxPriceForSelectPosition;

  const open = ['PG', 'C', 'C'];
  expect(getPrice('C', 100, open, players)).toBe(70); // leaves enough for a guard and the cheap centre
  expect(open).toEqual(['PG', 'C']);

  const withOwnPlayer = ['PG|C', 'SF'];
  expect(getPrice('C', 5, withOwnPlayer, players)).toBe(-5);
  expect(withOwnPlayer).toEqual(['PG|C']);

  expect(getPrice('C', 0, open, players)).toBe(0);
  expect(open).toEqual(['PG', 'C']);

  expect(rules.getMinPriceForAllPositions(players, ['C', 'C', 'C', 'PG'])).toEqual([
    { position: 'C', salary: 10 },
    { position: 'C', salary: 50 },
    undefined,
    { position: 'PG', salary: 20 },
  ]);
});

describe('fees', () => {
  const [coupon, ticket, coin] = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const contest = (...entryFeeTypesSet: { id: number }[]) => ({ entryFee: 10, entryFeeTypesSet });

  test.each([
    ['both, too few coupons', [contest(coupon, ticket)], 4, 100, [4, 6, 0, 0]],
    ['coupons only', [contest(coupon)], 4, 100, [10, 0, 6, 0]],
    ['two contests', [contest(ticket, coupon), contest(coupon, ticket)], 15, 100, [15, 5, 0, 0]],
    ['overdrawn before', [contest(coupon), contest(coupon, ticket)], 4, 100, [10, 10, 6, 0]],
    ['tickets only', [contest(ticket)], 50, 7.4, [0, 10, 0, 3]],
    ['gold coins or tickets', [contest(coin, ticket)], 50, 100, [0, 10, 0, 0]],
    ['unknown balances', [contest(coupon), contest(ticket)], undefined, undefined, [10, 10, 0, 0]],
  ])('%s', (_, contests, coupons, tickets, expected) => {
    const cost = rules.getTotalCost(contests, coupons, tickets, 0);
    const { totalCostCoupon, totalCostTicket, couponMissing, ticketsMissing } = cost;
    expect([totalCostCoupon, totalCostTicket, couponMissing, ticketsMissing]).toEqual(expected);
    expect(cost).toMatchObject({ totalCostCoin: 0, coinsMissing: 0 });
  });

  test('gold coins pay where nothing else is accepted', () => {
    const cost = rules.getTotalCost([contest(coin), contest(coin), contest(ticket)], 50, 100, 15);
    expect(cost).toEqual({
      totalCostCoupon: 0,
      totalCostTicket: 10,
      totalCostCoin: 20,
      couponMissing: 0,
      ticketsMissing: 0,
      coinsMissing: 5,
    });
  });

  test('a fee is shown in coupons where they are accepted', () => {
    expect(rules.getEntryFeeType(contest(coin, coupon))).toBe(1);
    expect(rules.getEntryFeeType(contest(coin, ticket))).toBe(3);
    expect(rules.getEntryFeeType({})).toBeUndefined();
  });
});
