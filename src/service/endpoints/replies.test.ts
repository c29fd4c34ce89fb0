import { init } from '@/foundation/config';
import type { ScheduleSections, UserContestBuckets } from '@/foundation/records';
import { createClientConfig } from '@/foundation/startup';
import { requests } from '../httpAction';
import { toCombiViewModels } from './guessGames';
import './registry';

init(createClientConfig());

/** Returns what the store receives for this response body. */
function receive<Reply = unknown>(name: string, body: unknown, payload: object = {}): Reply {
  const [, { transformResponseBody }] = requests[name].fetchArgs({
    sportsId: 1,
    ...payload,
  } as never);
  return transformResponseBody?.(body as never) as Reply;
}

const noFields = { refreshToken: 'r', phone: 1, vcode: 1, body: {} };

test('token responses are mapped to camel-case field names', () => {
  const reply = { id_token: 't', expires_in: 9, current_point: 5, other: 1 };
  expect(receive('loginUserRequest', reply, noFields)).toStrictEqual({
    authToken: 't',
    expiresIn: 9,
  });
  expect(receive('registerUserRequest', reply, noFields)).toStrictEqual({
    authToken: 't',
    expiresIn: 9,
    pointReward: 5,
  });
  expect(receive('getServiceToken', { access_token: 's' })).toStrictEqual({ serviceToken: 's' });
});

test('forum sections become a map by name, the later of two winning', () => {
  const sections = [1, 2].map(id => ({ sectionName: 'soccer', tag: { id } }));
  const file = { alerts: [], uiLayout: { sportsOrder: {}, communityForumSections: sections } };
  expect(receive('getAppConfig', file)).toEqual({
    alerts: [],
    uiLayout: { sportsOrder: {}, communityForumSections: { soccer: sections[1] } },
  });
  expect(receive('getAppConfig', { general: {} })).toEqual({ general: {} });
});

test('season schedules hold complete URLs in the order of the game groups', () => {
  const paths = { ALL: 'all.json', C: 'c.json' };
  const file = {
    baseUrl: 'https://media/',
    playerPositionCategories: ['ALL', 'PG'],
    relativeUrlsByGameGroupAndPlayerPosition: { 10: { ALL: '10.json' }, 9: paths, 2: {} },
  };
  const kept = {
    baseUrl: 'https://media/',
    playerPositionCategories: ['ALL', 'PG'],
    absoluteUrlsByGameGroupAndPlayerPosition: [
      {},
      { all: 'https://media/all.json', C: 'c.json' },
      { all: 'https://media/10.json' },
    ],
  };
  expect(receive('getFantasyLeaderboardNBA', file)).toStrictEqual(kept);
  expect(receive('getFantasyLeaderboardLOL', { tournaments: [file] })).toEqual({
    tournaments: [kept],
  });
  expect(receive('getFantasyLeaderboardLOL', { tournaments: [] })).toEqual({ tournaments: [] });
});

test('a player pool lists every player under each position that they can fill', () => {
  const player = (id: string, position: string, rest = {}) => ({
    playerUniqueId: id,
    position,
    player: { customNameZhCn: '张,三' },
    ...rest,
  });
  const pool = receive<Record<string, unknown>>(
    'getContestsPlayerGames',
    {
      data: [
        player('g', 'G', { secondaryPosition: 'SG', projectedFantasyPoints: 0 }),
        player('fc', 'FC', { salary: 7 }),
        player('c', 'C', { secondaryPosition: 'PF' }),
        player('team', 'TEAM', {
          sportsId: 21,
          team: { teamAlias: 'RNG', teamSeasons: [{ matches: 2 }] },
        }),
        player('none', 'TEAM'),
      ],
    },
    { contestsId: 1 },
  );
  const { players, ...lists } = pool as { players: Record<string, object> };
  expect(lists).toEqual({
    C: ['fc', 'c'],
    PF: ['fc', 'c'],
    PG: ['g'],
    SG: ['g'],
    SF: [],
    SUB: [],
    TEAM: ['team', 'none'],
  });
  expect(players).toMatchObject({
    g: { salary: 0, player: { displayName: '张-三', projectedFantasyPointsPerGame: 0 } },
    fc: { salary: 7 },
    team: { player: { displayName: 'RNG', position: 'TEAM', playerSeasons: [{ matches: 2 }] } },
    none: { player: { position: 'TEAM', playerSeasons: undefined } },
  });
  expect(receive('getContestsPlayerGames', {}, { contestsId: 1 })).toHaveProperty('SF', []);
});

const game = (uniqueId: string, dateTime?: string, tournamentAliasZhCn?: string) => ({
  uniqueId,
  dateTime,
  tournamentAliasZhCn,
  homeTeamAlias: `${uniqueId}-home`,
  awayTeamAlias: `${uniqueId}-away`,
});

test('schedules are grouped by league, day, tournament and start time', () => {
  const at = (day: number, hours: number) => new Date(2026, 2, day, hours).toISOString();
  const { gamesMap, asArray } = receive<ScheduleSections>('getGameSchedule', [
    { sportsType: 21, data: [game('late', at(6, 1), 'LPL'), game('b', at(5, 19), 'LPL')] },
    { sportsType: 22, data: [] },
    { sportsType: 21, data: [game('a', at(5, 10), 'LPL'), game('first', at(5, 8))] },
  ]);
  expect(Object.keys(gamesMap ?? {})).toHaveLength(4);
  expect(asArray.map(({ sportsId }) => sportsId)).toEqual([21, 22]);
  const [today, tomorrow] = asArray[0].data;
  expect([today.gameDate, today.gameWeek, today.key]).toEqual([
    '3月5日',
    '周四',
    'section_key_1_3月5日',
  ]);
  expect(tomorrow.data[0].gamesByStartTime['01:00'][0].uniqueId).toBe('late');
  expect(
    today.data.map(group => [group.tournamentAliasZhCn, group.gamesByStartTimeOrderedKeys]),
  ).toEqual([
    [undefined, ['08:00']],
    ['LPL', ['10:00', '19:00']],
  ]);
  expect(receive('getGameSchedule', [])).toEqual({ asArray: [] });
});

test('a game without a date comes last in the schedule', () => {
  const data = [game('undated'), game('dated', new Date(2026, 2, 5, 12).toISOString())];
  const { asArray } = receive<ScheduleSections>('getGameSchedule', [{ sportsType: 1, data }]);
  const days = asArray[0].data.map(({ gameDate, gameWeek }) => `${gameDate} ${gameWeek}`);
  expect(days).toEqual(['3月5日 周四', '日期待定 ']);
});

const slot = (rest = {}, playerGame = {}) => ({
  fantasyPoint: 12,
  salary: 9,
  ...rest,
  playerGame: { data: { nameZhCn: '李,四', player: {}, ...playerGame } },
});

test("the user's entries are sorted into tabs and share lineups that are prepared once", () => {
  const entry = (id: number, status?: number, rest = {}) => ({
    id,
    userLineupId: 1,
    contest: { status },
    ...rest,
  });
  const entries = [
    entry(1, 5),
    entry(2, 4),
    entry(3, 2, { definedUserContestType: 'pending' }),
    entry(4, 2),
    entry(5, 3, { userLineupId: 2, lineupPositions: { 1: {} } }),
    entry(6),
  ];
  const cards = { statistic: { yellowCards: 1, yellowRedCards: 1 } };
  const buckets = receive<UserContestBuckets>('getCurrentUserContests', {
    statusUserContestCount: { 1: 2, 4: 9 },
    sortedUserContestIds: [5, 4, 3, 2, 1, 6, 7],
    userContests: Object.fromEntries(entries.map(each => [each.id, each])),
    userLineups: { 1: { lineupPositions: { 8: slot({}, cards) } } },
  });
  const ids = (bucket: 'upcoming' | 'live' | 'completed') => buckets[bucket].map(({ id }) => id);
  expect([ids('upcoming'), ids('live'), ids('completed')]).toEqual([[3, 1], [4], [5, 2]]);
  expect(buckets.counts).toEqual({ 1: 2 });
  expect(buckets.completed[0].lineupPositions).toBeUndefined();
  const { player, statistic } = buckets.live[0].lineupPositions?.[8].playerGame?.data ?? {};
  expect(player).toMatchObject({ displayName: '李-四', fantasyPoints: 12, salary: 9 });
  expect(statistic?.yellowCards).toBe(2);
  expect(receive('getCurrentUserContests', {})).toMatchObject({ upcoming: [], counts: {} });
});

test('a team replaces the player only in LOL', () => {
  const team = { position: 'TEAM', teamAlias: 'RNG', team: { photoUrl: 'logo' } };
  const lineupPositions = {
    1: slot({ sportsId: 21 }, team),
    2: slot({ sportsId: 22 }, team),
    3: slot({ sportsId: 21 }, { ...team, team: undefined }),
    4: {},
  };
  receive('getReuseLineups', [{ lineupPositions }, {}], { gamesGroupingId: 1 });
  const playerOf = (id: 1 | 2 | 3) => lineupPositions[id].playerGame.data.player;
  expect(playerOf(1)).toMatchObject({ photoUrl: 'logo', displayName: 'RNG', salary: 9 });
  expect(playerOf(2)).not.toHaveProperty('photoUrl');
  expect(playerOf(3)).toEqual({});
});

test('maps are attached to contests, entries and slates', () => {
  const contestGames = [{ game: { data: game('a', '2026-03-05T12:00:00Z') } }, {}];
  const maps = { teamMap: { 'a-home': {}, 'a-away': {} }, gamesMap: { a: {} } };
  const contest = { sportsId: 1, contestGames };
  expect(receive('getContestDetail', contest, { id: 1 })).toMatchObject(maps);
  expect(receive('getUserContestDetail', { contest }, { id: 1 })).toMatchObject({ contest: maps });
  expect(receive('getUserContestDetail', { id: 1 }, { id: 1 })).toEqual({});
  expect(receive('getUserDefinedContestDetail', contest, { id: 1 })).toMatchObject(maps);
  expect(
    receive('getGameGroupings', { gamesGroupings: [{ games: [game('a', '')] }] }),
  ).toMatchObject({
    gamesGroupings: [maps],
  });
  expect(receive('getGameGroupings', { other: 1 })).toEqual({ other: 1 });
});

test('a combination shows beside each question what the user chose', () => {
  const questions = [1, 2, 3].map(id => ({ id, contentZhCn: `${id}?`, answers: [{ id: 9 }] }));
  const userQuestions = [{ questionId: 2, userAnswer: [{ answerId: 9 }] }];
  const model = toCombiViewModels({ survey: { questions } }, { userSurvey: { userQuestions } });
  expect(model.selectedAnswers).toEqual([undefined, 9, undefined]);
  expect(model.questions[0]).toMatchObject({
    questionId: 1,
    question: '1?',
    answers: [{ answerId: 9 }],
  });
  expect(toCombiViewModels()).toEqual({ questions: [], selectedAnswers: [] });
});

test('red pockets of one price, worth and category are merged into one item after the others', () => {
  const item = (id: number, type: number, rest = {}) => ({
    id,
    type,
    points: 10,
    amount: 1,
    category: 1,
    inventoryOnHand: 3,
    ...rest,
  });
  const items = [item(1, 5), item(2, 1), item(3, 6), item(4, 5), item(5, 1, { category: 2 })];
  const merged = [
    { id: 1 },
    { id: 4 },
    { points: 10, inventoryOnHand: 6, purchasableItems: [{ id: 2 }, { id: 3 }] },
    { category: 2, purchasableItems: [{ id: 5 }] },
  ];
  expect(receive('getPurchasableItems', items)).toMatchObject(merged);
  expect(
    receive(
      'getPointMallProfile',
      { sections: [{ id: 1, items }, { id: 2 }] },
      { pointMallProfileId: 1 },
    ),
  ).toMatchObject({ sections: [{ id: 1, items: merged }, { id: 2 }] });
});

test('one unreadable notification leaves the others readable', () => {
  const contents = ['{"title":"x"}', 'not JSON', undefined, { title: 'y' }];
  const messages = contents.map((content, uniqueId) => ({ uniqueId, content }));
  expect(receive('getNotification', messages)).toEqual([
    { uniqueId: 0, content: { title: 'x' } },
    { uniqueId: 1 },
    { uniqueId: 2 },
    { uniqueId: 3, content: { title: 'y' } },
  ]);
});
