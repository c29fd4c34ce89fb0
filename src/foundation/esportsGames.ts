import { PlayerPositionConstants, SportsIdMap } from './codes/sports';
import type { FlbPlayerDto, MatchDto, RecentPlayerMatchDto } from './records';

/** Without a list of matches only `kdaSummary` is set. */
export type KdaSummary = {
  matchesPlayed?: number;
  killsTotal?: number;
  deathsTotal?: number;
  assistsTotal?: number;
  killsAvg?: number;
  deathsAvg?: number;
  assistsAvg?: number;
  /** averages of kills, deaths and assists */
  kdaSummary: string;
};

export function getESportsKdaFromRecentPlayerMatches(
  matches?: RecentPlayerMatchDto[] | null,
): KdaSummary {
  if (!matches) return { kdaSummary: '0.0/0.0/0.0' };
  const played = matches.filter(match => match.games);
  const total = (field: 'kills' | 'deaths' | 'assists') =>
    played.reduce((sum, match) => sum + (match[field] ?? 0), 0);
  const average = (sum: number) => (played.length ? sum / played.length : 0);
  const killsTotal = total('kills');
  const deathsTotal = total('deaths');
  const assistsTotal = total('assists');
  const averages = [killsTotal, deathsTotal, assistsTotal].map(average);
  const [killsAvg, deathsAvg, assistsAvg] = averages;
  return {
    matchesPlayed: played.length,
    killsTotal,
    deathsTotal,
    assistsTotal,
    killsAvg,
    deathsAvg,
    assistsAvg,
    kdaSummary: averages.map(value => value.toFixed(1)).join('/'),
  };
}

/** How many games of a series were played or are in play. */
export const getGameCountFromESportsMatch = (match?: MatchDto | null): number | undefined =>
  match
    ? (match.homeTeamScore ?? 0) + (match.awayTeamScore ?? 0) + (match.matchOver ? 0 : 1)
    : undefined;

/** Records by game number: 1, 2 and so on within a series. */
type GameLookup<Entry> = Readonly<Record<string, Entry>> | null;

const gameNumbersOf = (lookup?: GameLookup<unknown>): number[] =>
  Object.keys(lookup ?? {})
    .map(Number)
    .filter(Number.isInteger);

export function getGameCountFromFlbESportsPlayerDto(
  entry?: FlbPlayerDto | null,
): number | undefined {
  if (!entry) return undefined;
  return entry.gameOver
    ? (entry.teamScore ?? 0) + (entry.opponentTeamScore ?? 0)
    : Math.max(0, ...gameNumbersOf(entry.esportsGameStatistic));
}

export const getMinGameNumberFromLookupMap = (lookup?: GameLookup<unknown>): number | undefined => {
  const numbers = gameNumbersOf(lookup);
  return numbers.length ? Math.min(...numbers) : undefined;
};

/** Calls `visit` for each game number from 1 to the highest in the lookup or the count. */
export function iterateByGameNumber<Entry>(
  lookup: GameLookup<Entry> | undefined,
  count: number | null | undefined,
  visit: (gameNumber: number, entry: Entry | undefined, index: number) => void,
): void {
  const last = Math.max(1, ...gameNumbersOf(lookup), Number.isInteger(count) ? Number(count) : 1);
  for (let gameNumber = 1; gameNumber <= last; gameNumber += 1) {
    visit(gameNumber, lookup?.[gameNumber], gameNumber - 1);
  }
}

/** The height of the grid with a player's numbers of one game. */
export function getESportsPlayerStatisticGridHeight(sportsId: number, position?: string): number {
  if (sportsId === SportsIdMap.DOTA2) return 130;
  const isTeam = position === PlayerPositionConstants.LOL.Team;
  return sportsId === SportsIdMap.LOL && isTeam ? 90 : 110;
}
