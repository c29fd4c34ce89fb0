import { CHINESE_DASH } from './appConstants';
import { GameStatus } from './codes/contests';
import { NbaTeamCityMap, SportsIdMap } from './codes/sports';
import { getConfig } from './config';
import { isESports } from './contestRules';
import { createDate, getFriendlyWeek, parseDateTimeCached } from './dates';
import type { ContestDto, GameDto, GamesMap, GamesMapEntry, TeamMap } from './records';

export * from './playerDisplay';

/** The games of a contest's response. */
export const gamesOf = (contest?: Pick<ContestDto, 'contestGames'>): GameDto[] =>
  (contest?.contestGames ?? []).flatMap(({ game }) => game?.data ?? []);

/** Builds the match-ups by team alias, and the options of the game filter. */
export function buildTeamMap(games?: GameDto[] | null, sportsId?: number): TeamMap {
  const teamMap: TeamMap = { gameFilters: [] };
  for (const game of games ?? []) {
    const { awayTeamAlias: away = '', homeTeamAlias: home = '' } = game;
    const awayName = game.awayTeamAliasZhCn || away;
    const homeName = game.homeTeamAliasZhCn || home;
    const gameLabel =
      (game.sportsId ?? sportsId) === SportsIdMap.NBA
        ? `${awayName} @ ${homeName}`
        : `${homeName} vs ${awayName}`;
    teamMap[home] = {
      alias: homeName,
      isHome: true,
      opponent: away,
      uniqueId: game.homeTeamUniqueId,
      gameLabel,
    };
    teamMap[away] = {
      alias: awayName,
      isHome: false,
      opponent: home,
      uniqueId: game.awayTeamUniqueId,
      gameLabel,
    };
    teamMap.gameFilters.push({ key: [away, home], value: gameLabel });
  }
  return teamMap;
}

export const getTeamMap = (contest?: ContestDto): TeamMap =>
  buildTeamMap(gamesOf(contest), contest?.sportsId);

/** Builds the display data of each game's row, by game id. */
export const buildGamesMap = (
  games?: GameDto[] | null,
  withDateParts = false,
  sportsId?: number,
): GamesMap =>
  Object.fromEntries(
    (games ?? []).map(game => [
      game.uniqueId,
      {
        sportsId: game.sportsId ?? sportsId,
        dateTime: game.dateTime,
        gameStatus: game.status,
        externalUrl: game.externalUrl,
        ...(withDateParts && getDateParts(game)),
        ...getSides(game, game.sportsId ?? sportsId),
      },
    ]),
  );

export const getGamesMap = (contest?: ContestDto, withDateParts = false): GamesMap =>
  buildGamesMap(gamesOf(contest), withDateParts, contest?.sportsId);

function getDateParts({ dateTime }: GameDto): Partial<GamesMapEntry> {
  const date = parseDateTimeCached(dateTime);
  return {
    dateTimeAsMoment: date,
    gameStartTime: createDate(date, 'HH:mm'),
    gameDate: createDate(date, 'M月D日'),
    gameWeek: getFriendlyWeek(date.day()),
  };
}

function getSides(game: GameDto, sportsId?: number): Partial<GamesMapEntry> {
  const { getTeamLogoCreator } = getConfig();
  const getLogo = getTeamLogoCreator(sportsId);
  const getDarkLogo = isESports(sportsId) ? getTeamLogoCreator(sportsId, true) : getLogo;
  const home = {
    logo: getLogo(game.homeTeamAlias),
    darkLogo: getDarkLogo(game.homeTeamAlias),
    alias: game.homeTeamAliasZhCn || game.homeTeamAlias,
    score: game.homeTeamScore,
    uniqueId: game.homeTeamUniqueId,
  };
  const away = {
    logo: getLogo(game.awayTeamAlias),
    darkLogo: getDarkLogo(game.awayTeamAlias),
    alias: game.awayTeamAliasZhCn || game.awayTeamAlias,
    score: game.awayTeamScore,
    uniqueId: game.awayTeamUniqueId,
  };
  const { vsChar, team1, team2 } = getMatchUpDisplay(sportsId, home, away);
  return {
    team1Logo: team1.logo,
    team1LogoDark: team1.darkLogo,
    team1Alias: team1.alias,
    team1Score: team1.score,
    team1UniqueId: team1.uniqueId,
    vsChar,
    team2Logo: team2.logo,
    team2LogoDark: team2.darkLogo,
    team2Alias: team2.alias,
    team2Score: team2.score,
    team2UniqueId: team2.uniqueId,
    ...(sportsId === SportsIdMap.NBA && {
      team1Abbreviation: game.awayTeamAlias,
      team2Abbreviation: game.homeTeamAlias,
    }),
    ...(isESports(sportsId) && { tournamentAliasZhCn: game.tournamentAliasZhCn }),
  };
}

/** The home team comes first, in the NBA the away team. */
export const getMatchUpDisplay = <Team>(sportsId: number | undefined, home: Team, away: Team) =>
  sportsId === SportsIdMap.NBA
    ? { vsChar: '@', team1: away, team2: home }
    : { vsChar: 'vs', team1: home, team2: away };

export const getTeamPoints = (team?: { fantasyPoint?: number } | null): number | undefined =>
  team ? (team.fantasyPoint ?? 0) : undefined;

const WITH_SCORE: readonly (number | undefined)[] = [
  GameStatus.Started,
  GameStatus.Final,
  GameStatus.FinalOT,
  GameStatus.Suspended,
  GameStatus.Awarded,
  GameStatus.Break,
];

export const getSportsScore = <Score>(status: number | undefined, score: Score): Score | string =>
  WITH_SCORE.includes(status) ? score : CHINESE_DASH;

export const getNbaCityName = (alias: string): string => NbaTeamCityMap[alias] ?? alias;

/** The tournament's name, if all games that name one agree. */
export function tryGetSameTournamentName(
  games?: { tournamentAliasZhCn?: string }[] | null,
): string | undefined {
  const names = new Set((games ?? []).map(game => game.tournamentAliasZhCn).filter(Boolean));
  return names.size === 1 ? [...names][0] : undefined;
}
