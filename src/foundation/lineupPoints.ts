import { toTwoDecimals } from './helpers';
import type { LineupPositionDto, LineupPositions, PlayerGameDto, UserContestDto } from './records';

/** The slots in ascending id order, which is how an object yields integer keys. */
const slotsOf = (positions?: LineupPositions | null): LineupPositionDto[] =>
  Object.values(positions ?? {});

/** Returns the injury status. Any non-empty status means injured or doubtful. */
export const isInjuredPlayer = (playerGame?: PlayerGameDto | null) =>
  playerGame ? playerGame.injuryStatus : false;

export const containsInjuredPlayer = (userContest?: UserContestDto): boolean =>
  slotsOf(userContest?.lineupPositions).some(slot => !!isInjuredPlayer(slot.playerGame?.data));

/** Whether the lineup has projected points. Only the first slot is checked. */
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
