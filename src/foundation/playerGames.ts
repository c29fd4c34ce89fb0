import type { PlayerDto, PlayerGameDto, RecentMatchesChart, StatisticDto } from './records';

// Entries with the same lineup share their records, so one record can be prepared several times.
const withAllCards = new WeakSet<StatisticDto>();

/** Normalises a player's points and yellow cards into the fields that screens read. */
export function preparePlayerGameDto(playerGame?: PlayerGameDto | null): void {
  if (!playerGame) return;
  if (playerGame.averageFantasyPoints != null) {
    playerGame.fantasyPoints = playerGame.averageFantasyPoints;
  }
  const { statistic } = playerGame;
  if (!statistic?.yellowRedCards || statistic.yellowRedCards < 0) return;
  if (withAllCards.has(statistic)) return;
  withAllCards.add(statistic);
  statistic.yellowCards = (statistic.yellowCards ?? 0) + statistic.yellowRedCards;
}

const COLUMNS = 5;

/** Adds the data for the chart of a player's recent form. */
export function transformRecentPlayerGames(
  player: PlayerDto | null | undefined,
  average: number | undefined = player?.playerSeasons?.[0]?.fantasyPointsPerGame,
): void {
  const matches = player?.recentPlayerMatches;
  if (!matches) return;
  const played = matches
    .slice(0, COLUMNS)
    .map(({ games, fantasyPoints }) => (games ? (fantasyPoints ?? 0) : undefined));
  const columns = [...Array<undefined>(COLUMNS - played.length).fill(undefined), ...played];
  player._xformedRecentPlayerMatches = {
    recentMatchesFantasyPoints: columns,
    dataDomainY: getRange(
      columns.map(points => points ?? 0),
      average,
    ),
    nonZeroFFPG: average || undefined,
  };
}

/** The chart's y range, centred on the average if there is one. */
function getRange(points: number[], average?: number | null): RecentMatchesChart['dataDomainY'] {
  const hasAverage = typeof average === 'number';
  const values = hasAverage ? [...points, average] : points;
  const low = Math.min(...values);
  const high = Math.max(...values);
  if (high <= 0) return { start: low, end: low + 10 };
  const centre = hasAverage ? average : points.reduce((sum, value) => sum + value, 0) / COLUMNS;
  const half = Math.max(high - centre, centre - low);
  return { start: centre - half, end: centre + half };
}
