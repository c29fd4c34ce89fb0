import { toTwoDecimals } from '@/foundation/helpers';
import type { LineupViewModel, LineupViewPosition } from '@/foundation/lineupViews';
import { getPlayerNameFromPlayerGame } from '@/foundation/playerDisplay';
import type { LineupPositionDto, UserLineupDto } from '@/foundation/records';

function toViewPosition(position: LineupPositionDto): LineupViewPosition {
  const { playerUniqueId, gameUniqueId, matchUniqueId, lineupPositionId, playerGame } = position;
  const game = playerGame?.data;
  const projected = game?.projectedFantasyPoints;
  const player = game?.player;
  return {
    id: lineupPositionId,
    playerUniqueId,
    gameUniqueId,
    matchUniqueId,
    sportsPosition: position.sportsPosition,
    sportsId: position.sportsId,
    displayOrder: position.displayOrder,
    projectedFantasyPointsPerGame: typeof projected === 'number' ? projected : undefined,
    fantasyPointsPerGame: player?.playerSeasons?.[0]?.fantasyPointsPerGame ?? 0,
    player: {
      photoUrl: player?.photoUrl ?? '',
      displayName: player ? getPlayerNameFromPlayerGame(game) : '',
      lastNameZhCn: player?.lastNameZhCn,
    },
    tournamentAliasZhCn: game?.tournamentAliasZhCn,
  };
}

export const parseLineupFromContest = (positions: readonly LineupPositionDto[]) =>
  positions.map(toViewPosition);

const sum = (values: (number | undefined)[]) =>
  toTwoDecimals(values.reduce<number>((total, value) => total + (value ?? Number.NaN), 0));

export function createViewModel(
  positions?: readonly LineupPositionDto[],
  lineupId?: number,
  count?: number,
): LineupViewModel {
  const lineup = positions && parseLineupFromContest(positions);
  const hasProjectedPoints = lineup?.[0]?.projectedFantasyPointsPerGame !== undefined;
  const figures = lineup ?? [];
  return {
    lineupId,
    lineup: lineup && [...lineup].sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0)),
    count,
    hasProjectedPoints,
    totalPoints: sum(figures.map(one => one.fantasyPointsPerGame)),
    totalProjectedPoints: hasProjectedPoints
      ? sum(figures.map(one => one.projectedFantasyPointsPerGame))
      : 0,
  };
}

/** The score that a list sorts its lineups by, or 0 if the lineup has none. */
export const getKeyFigure = (row: LineupViewModel, hasProjectedPoints: boolean): number =>
  (hasProjectedPoints ? row.totalProjectedPoints : row.totalPoints) || 0;

/** Sorts lineups by score, descending. The response's first lineup decides if projections count. */
export function prepareLineupData(
  lineups?: readonly UserLineupDto[],
): [rows: LineupViewModel[], hasProjectedPoints: boolean] {
  const rows = (lineups ?? []).map(({ id, lineupPositions, usageCount = 0 }) =>
    createViewModel(Object.values(lineupPositions ?? {}), id, usageCount),
  );
  const hasProjectedPoints = rows[0]?.hasProjectedPoints ?? false;
  const figure = (row: LineupViewModel) => getKeyFigure(row, hasProjectedPoints);
  return [rows.sort((a, b) => figure(b) - figure(a)), hasProjectedPoints];
}
