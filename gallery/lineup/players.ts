/*
 * Builds the player and game records behind the gallery's player rows. Small factories fill in the
 * common fields, and one basketball player serves as the base that the variants copy and override,
 * so a change to it reaches nearly all of them. Players point to games by id, and the ids `own`
 * and `other` tell the player's team from its opponent. The constants build on one another at
 * module load, so their order matters. Copies are shallow, so nested data is shared and should be
 * treated as read-only.
 */
import type { PlayerRecord } from '@/features/lineup/players/types';
import { GameStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { transformRecentPlayerGames } from '@/foundation/playerGames';
import type { GamesMap, GamesMapEntry, PlayerDto, StatisticDto } from '@/foundation/records';
import { longName, picture } from '../samples';

/** Player and game records, one for each variant of a row. */

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * `more` is spread last, so it can replace any default, including the team ids and the start five
 * hours after loading.
 */
const game = (
  [team1Alias, team2Alias]: [string, string],
  gameStatus: number,
  more?: GamesMapEntry,
): GamesMapEntry => ({
  team1Alias,
  team1UniqueId: 'own',
  team2Alias,
  team2UniqueId: 'other',
  team1Score: 0,
  team2Score: 0,
  vsChar: 'vs',
  dateTime: inHours(5),
  gameStatus,
  ...more,
});

const { NotStarted, Started, Final } = GameStatus;

/**
 * The keys are what `gameUniqueId` and the matches' `uniqueId` refer to. Where RNG stands second,
 * as in `lol2`, the two team ids are swapped so that `own` still marks the player's team.
 */
export const gamesMap: GamesMap = {
  nba: game(['勇士', '湖人'], NotStarted, { vsChar: '@' }),
  nbaLong: game(['俄克拉荷马城雷霆', '圣安东尼奥马刺'], NotStarted, { vsChar: '@' }),
  nbaLive: game(['勇士', '湖人'], Started, { team1Score: 98, team2Score: 101 }),
  nbaOver: game(['勇士', '湖人'], Final, { team1Score: 118, team2Score: 121 }),
  epl: game(['布莱顿', '曼彻斯特联'], NotStarted, { dateTime: inHours(40) }),
  lol1: game(['RNG', 'EDG'], NotStarted),
  lol2: game(['IG', 'RNG'], NotStarted, {
    dateTime: inHours(30),
    team1UniqueId: 'other',
    team2UniqueId: 'own',
  }),
  lolLive: game(['RNG', 'EDG'], Started, { team1Score: 1, team2Score: 1 }),
  lolOver: game(['IG', 'RNG'], Final, {
    team1Score: 0,
    team2Score: 2,
    team1UniqueId: 'other',
    team2UniqueId: 'own',
  }),
};

/**
 * `more` can override any field, including the form built from `points`, which becomes one match
 * of a single game per number.
 */
function profile(displayName: string, average: number, points: number[], more?: PlayerDto) {
  const player: PlayerDto = {
    displayName,
    photoUrl: picture(106, 124, '#2A6EFF'),
    playerSeasons: [{ fantasyPointsPerGame: average }],
    recentPlayerMatches: points.map(fantasyPoints => ({ games: 1, fantasyPoints })),
    ...more,
  };
  // The return value is ignored and `player` itself is handed on, so this counts on the call
  // changing the object in place. It has to come after the recent matches are set.
  transformRecentPlayerGames(player);
  return player;
}

/**
 * Salary, team and game set here carry over into each variant that doesn't override them, esports
 * included.
 */
const base: PlayerRecord = {
  sportsId: SportsIdMap.NBA,
  playerUniqueId: 'curry',
  teamUniqueId: 'own',
  gameUniqueId: 'nba',
  position: 'PG',
  sportsPosition: 'PG',
  salary: 10_500,
  draftEnabled: true,
  regularStarter: true,
  player: profile('斯蒂芬-库里', 48.62, [51.2, 38, 60.5, 44, 49.1], {
    projectedFantasyPointsPerGame: 47.9,
  }),
};

/**
 * Returns only the `player` part, ready to spread over a record. The copy keeps the base's photo
 * and form and leaves `base.player` itself unchanged.
 */
const name = (displayName: string): Pick<PlayerRecord, 'player'> => ({
  player: { ...base.player, displayName },
});

const longNamed = name('扬尼斯-阿德托昆博');
const box: StatisticDto = {
  started: 1,
  minutes: 34,
  points: 31,
  rebounds: 6,
  assists: 8,
  steals: 2,
  blockedShots: 0,
  turnovers: 3,
};

/**
 * The id `'none'` has no entry in `gamesMap`, so looking it up gives undefined. In the record
 * without a picture, `player: undefined` is needed to clear the base's player, and the name then
 * stands on the record itself.
 */
export const before: Record<string, PlayerRecord> = {
  plain: base,
  'long names': { ...base, ...longNamed, gameUniqueId: 'nbaLong', injuryStatus: 'Questionable' },
  'far too long, any position': {
    ...base,
    ...name(longName),
    sportsPosition: 'PG|SG|SF|PF|C',
    salary: 125_500,
  },
  'out, unknown game': { ...base, injuryStatus: 'Out', gameUniqueId: 'none' },
  'started and locked': { ...base, draftEnabled: false, statistic: { started: 1 } },
  'without picture and form': {
    ...base,
    regularStarter: false,
    name: '新秀',
    player: undefined,
    salary: 3000,
  },
  football: {
    ...base,
    sportsId: SportsIdMap.EPL,
    gameUniqueId: 'epl',
    sportsPosition: 'GK',
    injuryStatus: 'Probable',
    player: profile('罗伯特-桑切斯', 7.05, [0, 12.5, 3.2, -1.5, 8]),
  },
};

/**
 * Belongs to two matches, of which `gameUniqueId` names the first.
 */
const lol: PlayerRecord = {
  ...base,
  sportsId: SportsIdMap.LOL,
  playerUniqueId: 'tiger',
  gameUniqueId: 'lol1',
  position: 'ADC',
  sportsPosition: 'ADC',
  player: profile('RNGTiger', 82.41, [70, 95.2, 101, 64.8, 88]),
  opponentTeams: [{ alias: 'EDG' }],
  matches: [{ uniqueId: 'lol1' }, { uniqueId: 'lol2' }],
};
const team: PlayerDto = profile('RNG', 21.3, [20, 26, 15.5, 22, 30]);

/**
 * The empty opponent records carry no alias; they only make the list longer.
 */
export const esports: Record<string, PlayerRecord> = {
  'one match': lol,
  'two matches, injured substitute': {
    ...lol,
    regularStarter: false,
    injuryStatus: 'Doubtful',
    opponentTeams: [{}, {}],
  },
  'three matches': { ...lol, opponentTeams: [{}, {}, {}] },
  'a team': { ...lol, position: 'TEAM', sportsPosition: 'TEAM', player: team },
};

/**
 * `more` replaces whole fields and doesn't merge into them. A variant with its own `player` loses
 * the minutes and the 52.7 points set here, which is why `'live, long name'` states its 48 minutes
 * twice.
 */
const settled = (gameUniqueId: string, minutes: number, more?: PlayerRecord): PlayerRecord => ({
  ...base,
  gameUniqueId,
  statistic: box,
  player: { ...base.player, gameRemainingMinutes: minutes, fantasyPoints: 52.7 },
  ...more,
});

/**
 * Two games of one match, with 40.5 + 1 = 41.5 and 40.5 + 2 = 42.5 points.
 */
const series = [1, 2].map(gameNo => ({
  gameNo,
  matchUniqueId: 'lolLive',
  fantasyPoints: 40.5 + gameNo,
  championPhotoUrl: picture(60, 60, gameNo === 1 ? '#F34242' : '#00BA6B'),
  statistic: { kills: 6, deaths: gameNo, assists: 9, lastHits: 288, victory: { id: gameNo } },
}));

/**
 * Doesn't go through `settled`, so it sets its minutes and points itself. The match scores repeat
 * those of `lolLive` and `lolOver` in `gamesMap`; change both together.
 */
const lolSettled: PlayerRecord = {
  ...lol,
  gameUniqueId: 'lolLive',
  statistic: { games: 2, started: 1 },
  opponentTeams: [{}, {}],
  matches: [
    {
      uniqueId: 'lolLive',
      sportsId: SportsIdMap.LOL,
      homeTeamAlias: 'RNG',
      homeTeamUniqueId: 'own',
      awayTeamAlias: 'EDG',
      homeTeamScore: 1,
      awayTeamScore: 1,
    },
    {
      uniqueId: 'lolOver',
      sportsId: SportsIdMap.LOL,
      homeTeamAlias: 'IG',
      homeTeamUniqueId: 'other',
      awayTeamAlias: 'RNG',
      homeTeamScore: 0,
      awayTeamScore: 2,
      matchOver: true,
    },
  ],
  matchGamePlayers: series,
  player: { ...lol.player, gameRemainingMinutes: 35, fantasyPoints: 183.25 },
};

/**
 * An explicit `statistic: undefined` still overwrites the default in a spread, so the player who
 * hasn't started has no statistics at all, while the one who did not play has an empty record. The
 * latter also has no `fantasyPoints`, because its `player` is rebuilt from the base.
 */
export const after: Record<string, PlayerRecord> = {
  live: settled('nbaLive', 14),
  'live, long name': settled('nbaLive', 48, {
    player: { ...base.player, ...longNamed.player, gameRemainingMinutes: 48, fantasyPoints: 8 },
  }),
  'did not play': settled('nbaOver', 0, {
    statistic: {},
    injuryStatus: 'Out',
    player: { ...base.player, gameRemainingMinutes: 0 },
  }),
  'not started': settled('nba', 48, { statistic: undefined }),
  football: settled('nbaOver', 0, {
    ...before.football,
    position: 'D',
    statistic: { minutes: 90 },
  }),
  'two matches': lolSettled,
};
