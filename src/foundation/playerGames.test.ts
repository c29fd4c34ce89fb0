/*
 * Checks the two functions that ready player records for display. Both return nothing and write
 * into the record they are given, so the tests inspect the object they passed in. The first group
 * covers points and yellow cards, the second the five chart columns and their y range.
 */
import { preparePlayerGameDto, transformRecentPlayerGames } from './playerGames';
import type { PlayerDto } from './records';

test('a shared record gets its second-yellow dismissals once', () => {
  const playerGame = { statistic: { yellowCards: 1, yellowRedCards: 1 } };
  preparePlayerGameDto(playerGame);
  preparePlayerGameDto(playerGame);
  expect(playerGame.statistic.yellowCards).toBe(2);
});

test.each([
  [{ averageFantasyPoints: 12.5, fantasyPoints: 3 }, 12.5],
  [{ averageFantasyPoints: 0, fantasyPoints: 3 }, 0],
  [{ averageFantasyPoints: null, fantasyPoints: 3 }, 3],
])('the points of %j are %d', (playerGame, points) => {
  preparePlayerGameDto(playerGame);
  expect(playerGame.fantasyPoints).toBe(points);
});

const _ = undefined;
const match = (fantasyPoints: number, games = 1) => ({ games, fantasyPoints });

// Traced for "few matches": the columns 0, 0, 0, 10, 20 and the average 12 give low 0 and high 20.
// The larger distance from 12 is 12, so the range is 0 to 24. When nothing exceeds 0, the range is
// the lowest value plus 10 instead, as in -2 to 8.
test.each([
  ['few matches', [match(10), match(20)], 12, [_, _, _, 10, 20], 0, 24],
  ['more than five', [1, 2, 3, 4, 5, 6].map(n => match(n)), _, [1, 2, 3, 4, 5], 1, 5],
  ['a match not played', [match(9, 0), match(4)], 2, [_, _, _, _, 4], 0, 4],
  ['no points at all', [0, 0, 0, 0, 0].map(n => match(n)), _, [0, 0, 0, 0, 0], 0, 10],
  ['points below 0', [match(-2)], 0, [_, _, _, _, -2], -2, 8],
  ['an average above all', [match(2)], 10, [_, _, _, _, 2], 0, 20],
])('the chart of %s', (_name, recentPlayerMatches, fantasyPointsPerGame, points, start, end) => {
  const player: PlayerDto = { recentPlayerMatches, playerSeasons: [{ fantasyPointsPerGame }] };
  transformRecentPlayerGames(player);
  expect(player._xformedRecentPlayerMatches).toEqual({
    recentMatchesFantasyPoints: points,
    dataDomainY: { start, end },
    nonZeroFFPG: fantasyPointsPerGame || undefined,
  });
});

test('players without matches have no chart', () => {
  const player = {};
  transformRecentPlayerGames(player);
  expect(player).toEqual({});
});
