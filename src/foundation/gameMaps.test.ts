import { type ClientConfig, init } from './config';
import * as maps from './gameMaps';
import type { GameDto, PlayerGameDto } from './records';

beforeAll(() =>
  init({
    getTeamLogoCreator: (sportsId: number, dark: boolean) => (alias: string) => ({
      uri: `${sportsId}/${alias}${dark ? '-dark' : ''}`,
    }),
  } as unknown as ClientConfig),
);

const game: GameDto = {
  uniqueId: 'g1',
  dateTime: '2018-05-07T20:05:00',
  status: 2,
  homeTeamAlias: 'LAL',
  homeTeamAliasZhCn: '湖人',
  homeTeamUniqueId: 'h',
  homeTeamScore: 99,
  awayTeamAlias: 'BOS',
  awayTeamAliasZhCn: '凯尔特人',
  awayTeamUniqueId: 'a',
  awayTeamScore: 101,
  tournamentAliasZhCn: '夏季赛',
};

test.each([
  [1, game, '凯尔特人 @ 湖人'],
  [2, game, '湖人 vs 凯尔特人'],
  [1, { ...game, sportsId: 2 }, '湖人 vs 凯尔特人'], // the game's own league takes precedence
  [1, { ...game, homeTeamAliasZhCn: undefined, awayTeamAliasZhCn: '' }, 'BOS @ LAL'],
])('the label of a game in league %i', (sportsId, data, gameLabel) => {
  const teamMap = maps.getTeamMap({ sportsId, contestGames: [{ game: { data } }, {}] });
  expect(teamMap.gameFilters).toEqual([{ key: ['BOS', 'LAL'], value: gameLabel }]);
  expect(teamMap.LAL).toMatchObject({ isHome: true, opponent: 'BOS', uniqueId: 'h', gameLabel });
  expect(teamMap.BOS).toMatchObject({ isHome: false, opponent: 'LAL', uniqueId: 'a', gameLabel });
});

test('the NBA shows the away team first, others the home team', () => {
  const { g1: nba } = maps.buildGamesMap([game], true, 1);
  expect(nba).toMatchObject({
    sportsId: 1,
    gameStatus: 2,
    gameStartTime: '20:05',
    gameDate: '5月7日',
    gameWeek: '周一',
    vsChar: '@',
    team1Alias: '凯尔特人',
    team1Abbreviation: 'BOS',
    team1Score: 101,
    team1UniqueId: 'a',
    team1LogoDark: { uri: '1/BOS' },
    team2Logo: { uri: '1/LAL' },
  });
  expect(nba).not.toHaveProperty('tournamentAliasZhCn');

  const { g1: lol } = maps.getGamesMap({ sportsId: 21, contestGames: [{ game: { data: game } }] });
  expect(lol).toMatchObject({
    vsChar: 'vs',
    team1Alias: '湖人',
    team1Logo: { uri: '21/LAL' },
    team1LogoDark: { uri: '21/LAL-dark' },
    tournamentAliasZhCn: '夏季赛',
  });
  expect(lol).not.toHaveProperty('gameDate');
  expect(lol).not.toHaveProperty('team1Abbreviation');
});

test('contests without games have empty maps', () => {
  expect(maps.getTeamMap({})).toEqual({ gameFilters: [] });
  expect(maps.getGamesMap({})).toEqual({});
});

test('team points, scores, cities and tournament names', () => {
  const scores = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(status => maps.getSportsScore(status, 7));
  expect(scores).toEqual(['－', 7, 7, 7, 7, '－', '－', 7, 7]);
  expect(maps.getNbaCityName('OKC')).toBe('俄城');
  expect(maps.getNbaCityName('XYZ')).toBe('XYZ');
  expect(maps.getTeamPoints({})).toBe(0);
  expect(maps.getTeamPoints()).toBeUndefined();
  const [a, b] = [{ tournamentAliasZhCn: 'a' }, { tournamentAliasZhCn: 'b' }];
  expect(maps.tryGetSameTournamentName([a, {}, a])).toBe('a');
  expect(maps.tryGetSameTournamentName([a, b])).toBeUndefined();
  expect(maps.tryGetSameTournamentName([{}])).toBeUndefined();
});

test.each<[string, PlayerGameDto | undefined]>([
  ['', undefined],
  ['RNG', { position: 'TEAM', teamAlias: 'RNG', nameZhCn: '皇族' }],
  ['RNGUzi', { sportsId: 21, teamAlias: 'RNG', shortName: 'Uzi', nameZhCn: '简自豪' }],
  ['Maybe', { sportsId: 22, teamAlias: 'LGD', shortName: 'Maybe' }],
  ['A-B,C', { sportsId: 11, shortName: 'x', nameZhCn: 'A,B,C' }],
  ['梅-西', { player: { customNameZhCn: '梅,西', displayName: 'x' }, name: 'y' }],
  ['x', { player: { displayName: 'x', firstName: 'a' }, name: 'y' }],
  ['勒布朗-James', { player: { firstNameZhCn: '勒布朗', firstName: 'L', lastName: 'James' } }],
  ['', { player: {}, name: 'y' }],
  ['y', { name: 'y' }],
])('a player in a game is named "%s"', (name, playerGame) => {
  expect(maps.getPlayerNameFromPlayerGame(playerGame)).toBe(name);
});

test('a player without a game is named by the same rules', () => {
  const name = maps.getPlayerNameFromPlayer;
  expect(name({ teamAlias: 'RNG', customName: 'Uzi' }, 21)).toBe('RNGUzi');
  expect(name({ teamAlias: 'LGD', customName: 'Maybe' }, 22)).toBe('Maybe');
  expect(name({ customNameZhCn: '斯蒂芬,库里' }, 1)).toBe('斯蒂芬-库里');
  expect(name({}, 1)).toBe('');
});

test('positions and measures', () => {
  expect(maps.getPositionZhCn('MID', 21)).toBe('中单');
  expect(maps.getPositionZhCn('MID', 23)).toBe('中路');
  expect(maps.getPositionZhCn('A|M|D', 8)).toBe('任意');
  expect(maps.getPositionZhCn('U', 21)).toBeUndefined();
  expect(maps.getPositionZhCn('C', 99)).toBe('');
  expect(maps.getPosition('SID|MID|JNG|RAN')).toBe('U');
  expect(maps.getPosition('A|M')).toBe('A|M');
  expect(maps.getPlayerHeight(81, 1)).toBe(206);
  expect(maps.getPlayerHeight(200.5, 2)).toBe(201);
  expect(maps.getPlayerWeight(250, 1)).toBe(113);
  expect(maps.getPlayerWeight(undefined, 1)).toBeNaN();
});

test('playing time', () => {
  expect(maps.getMinutes({ minutes: 30, statistic: { minutes: 32 } })).toBe(32);
  expect(maps.getMinutes()).toBe(0);
  expect(maps.getSumLineupGameTimeInMinutes(1, 1)).toBe(432);
  expect(maps.getSumLineupGameTimeInMinutes(1, 8)).toBe(288);
  expect(maps.getSumLineupGameTimeInMinutes(11, 2)).toBe(720);
  expect(maps.getSumLineupGameTimeInMinutes(21, 6)).toBeUndefined();
  expect(maps.getSumLineupGameTimeInMinutes(1, 99)).toBeNaN();
});
