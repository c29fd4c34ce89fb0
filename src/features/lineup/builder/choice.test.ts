import { SportsIdMap } from '@/foundation/codes/sports';
import { getRandomTeam, type LineupSlot } from '@/foundation/lineupRules';
import type { PlayerGameDto, PlayerPool } from '@/foundation/records';
import { getCandidates, getSlotBudget } from './candidates';
import { refinePlayers } from './refinePlayers';
import { fitsContest, getBudget, getEmptyLineup, toLineupPositions } from './slots';

const { NBA, LOL } = SportsIdMap;

const player = (id: string, position: string, salary = 5_000): PlayerGameDto => ({
  playerUniqueId: id,
  gameUniqueId: `game of ${id}`,
  position,
  salary,
  draftEnabled: true,
});

const poolOf = (lists: Record<string, string[]>, players: PlayerGameDto[]) =>
  ({
    ...lists,
    players: Object.fromEntries(players.map(one => [one.playerUniqueId, one])),
  }) as unknown as PlayerPool;

const slot = (id: number, sportsPosition: string, playerUniqueId?: string): LineupSlot => ({
  id,
  sportsPosition,
  playerUniqueId,
});

describe('the candidates for a slot', () => {
  const pool = poolOf({ PG: ['a', 'b', 'locked'], SG: ['b', 'c'], SUB: ['s'], TEAM: ['t'] }, [
    player('a', 'PG'),
    player('b', 'PG'),
    player('c', 'SG'),
    player('s', 'SUB'),
    player('t', 'TEAM'),
    { ...player('locked', 'PG'), draftEnabled: false },
  ]);

  test.each([
    ['include each player of its positions once', 'PG|SG', NBA, [], 'a b c'],
    ['exclude players who are already in the lineup', 'PG|SG', NBA, [slot(1, 'PG', 'a')], 'b c'],
    ['include substitutes in LOL', 'PG', LOL, [], 'a b s'],
    ['exclude substitutes for the team slot', 'TEAM', LOL, [], 't'],
    ['are empty for an unknown position', 'XX', NBA, [], ''],
  ])('%s', (_, position, sportsId, lineup, ids) => {
    const found = getCandidates(position, sportsId, pool, lineup);
    expect(found.map(one => one.playerUniqueId).join(' ')).toBe(ids);
  });
});

test('the random lineup leaves out a slot that the service sent without a position', () => {
  const unnamed = { id: 2 } as LineupSlot;
  const slots = getEmptyLineup([{ id: 1, sportsPosition: 'C' }, unnamed]);
  const players = { a: player('a', 'C'), b: player('b', 'C') };
  const lineup = getRandomTeam(players, slots, 10_000, NBA);
  expect(lineup.map(({ playerUniqueId }) => Boolean(playerUniqueId))).toEqual([true, false]);
});

describe('the suggested maximum salary for a slot', () => {
  const pool = poolOf({}, [
    player('star', 'PG', 9_000),
    player('good', 'PG', 6_000),
    player('cheap', 'PG', 3_000),
    player('centre', 'C', 4_000),
  ]);
  const { star, good, cheap } = pool.players;

  test.each([
    ['leaves enough for the rest', [slot(1, 'PG'), slot(2, 'C')], 11_000, [star, good], 7_000],
    ['is capped at the highest salary', [slot(1, 'PG'), slot(2, 'C')], 50_000, [star, good], 9_000],
    ['is 0 when no candidate is affordable', [slot(1, 'PG'), slot(2, 'C')], 9_500, [star, good], 0],
    ['is 0 when the budget is spent', [slot(1, 'PG'), slot(2, 'C')], 0, [cheap], 0],
    ['is 0 without candidates', [slot(1, 'PG')], 50_000, [], 0],
    [
      'includes the salary of the replaced player',
      [slot(1, 'PG', 'good'), slot(2, 'C')],
      2_000,
      [star, cheap],
      4_000,
    ],
  ])('%s', (_, lineup, left, candidates, suggested) => {
    const budget = getSlotBudget(lineup[0], lineup, left, pool, candidates);
    expect(budget.suggestedMaximum).toBe(suggested);
  });

  test('the average counts the slot of the replaced player', () => {
    const lineup = [slot(1, 'PG', 'good'), slot(2, 'C'), slot(3, 'PG')];
    expect(getSlotBudget(lineup[0], lineup, 6_500, pool, [])).toMatchObject({
      available: 12_500,
      average: 4_167,
    });
  });
});

describe('the order of the players', () => {
  const named = (name: string, salary: number, more: object = {}): PlayerGameDto => ({
    name,
    salary,
    teamAlias: 'A',
    player: { firstName: 'Le', lastName: name },
    ...more,
  });
  const players = [
    named('Bron', 5_000),
    named('Curry', 9_000, { teamAlias: 'B' }),
    named('Ball', 5_000, { teamAlias: undefined }),
    named('Zion', 7_000, { teamAlias: undefined, player: { teamAlias: 'B' } }),
  ];

  test.each([
    ['by salary, with a stable sort', { sortFieldKey: 'salary' }, 'Curry Zion Bron Ball'],
    [
      'the cheapest first',
      { sortFieldKey: 'salary', sortOrder: 'ASC' as const },
      'Bron Ball Zion Curry',
    ],
    ['of one game', { teams: ['B', 'C'] }, 'Curry Zion'],
    ['by name, whatever its case', { search: 'LE-b' }, 'Bron Ball'],
    ['game before name', { teams: ['A'], search: 'b' }, 'Bron'],
  ])('%s', (_, refinement, names) => {
    const refined = refinePlayers(players, { sortOrder: 'DESC', ...refinement });
    expect(refined.map(({ name }) => name).join(' ')).toBe(names);
  });
});

describe('a lineup', () => {
  const { players } = poolOf({}, [player('a', 'PG', 9_000), player('b', 'C', 4_500)]);
  const full = [{ ...slot(7, 'PG', 'a'), salary: 1 }, slot(8, 'C', 'b')];

  test('costs what its players cost in this contest', () => {
    expect(getBudget(full, players, 13_500)).toEqual({ left: 0, average: 0, hasOpenSlot: false });
    expect(getBudget([slot(7, 'PG', '')], players, null)).toEqual({ hasOpenSlot: true });
  });

  test('fits a contest that has its slots and players', () => {
    const template = { id: 1, lineupPositions: [slot(7, 'PG'), slot(8, 'C')] };
    expect(fitsContest(full, template, players)).toBe(true);
    expect(fitsContest([slot(7, 'PG', 'stranger')], template, players)).toBe(false);
    expect(fitsContest([slot(9, 'PG')], template, players)).toBe(false);
    expect(fitsContest([], template, players)).toBe(false);
  });

  test('sends a slot match id for an entry, but not for an edit', () => {
    const slots = [{ ...full[0], gameUniqueId: 'g', matchUniqueId: 'm' }, full[1]];
    const pick = { playerUniqueId: 'a', gameUniqueId: 'g', lineupPositionId: 7 };
    const other = { playerUniqueId: 'b', lineupPositionId: 8 };
    const sent = (withMatch: boolean) =>
      JSON.parse(JSON.stringify(toLineupPositions(slots, { withMatch })));
    expect(sent(true)).toEqual({ 7: { ...pick, matchUniqueId: 'm' }, 8: other });
    expect(sent(false)).toEqual({ 7: pick, 8: other });
  });
});
