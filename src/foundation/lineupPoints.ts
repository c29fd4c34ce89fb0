import { toTwoDecimals } from './helpers';
import type { LineupPositionDto, LineupPositions, PlayerGameDto, UserContestDto } from './records';

/** In ascending order of their ids, as an object yields such keys. */
const slotsOf = (positions?: LineupPositions | null): LineupPositionDto[] =>
  Object.values(positions ?? {});

/** The injury status itself: any text in it means injured or doubtful. */
export const isInjuredPlayer = (playerGame?: PlayerGameDto | null) =>
  playerGame ? playerGame.injuryStatus : false;

export const containsInjuredPlayer = (userContest?: UserContestDto): boolean =>
  slotsOf(userContest?.lineupPositions).some(slot => !!isInjuredPlayer(slot.playerGame?.data));

/** Whether the points are projected ones. The first slot speaks for all. */
export const checkProjected = (positions?: LineupPositions | null): boolean =>
  Number(slotsOf(positions)[0]?.playerGame?.data?.projectedFantasyPoints) >= 0;

const sum = (values: unknown[]) =>
  toTwoDecimals(values.reduce<number>((total, value) => total + (Number(value) || 0), 0));

export const getProjectionTotalPoints = (positions?: LineupPositions | null): number =>
  sum(slotsOf(positions).map(slot => slot.playerGame?.data?.projectedFantasyPoints));

export const getTotalFantasyPoints = (positions?: LineupPositions | null): number =>
  sum(
    slotsOf(positions).map(
      slot => slot.playerGame?.data?.player?.playerSeasons?.[0]?.fantasyPointsPerGame,
    ),
  );

export const getLineupProjectedOrAveragePoints = (
  positions?: LineupPositions | null,
): number | 'N/A' =>
  (checkProjected(positions)
    ? getProjectionTotalPoints(positions)
    : getTotalFantasyPoints(positions)) || 'N/A';

/** The slots in display order, those with injured players first. */
export function sortPlayersByInjuredStatus(
  positions?: LineupPositions | null,
): LineupPositionDto[] {
  const isHurt = (slot: LineupPositionDto) => Number(!!isInjuredPlayer(slot.playerGame?.data));
  return slotsOf(positions)
    .sort((a, b) => (a.displayOrder ?? Number.NaN) - (b.displayOrder ?? Number.NaN) || 0)
    .sort((a, b) => isHurt(b) - isHurt(a));
}
