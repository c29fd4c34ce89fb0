import { SUBSTITUTE_KEY } from '@/foundation/appConstants';
import { PlayerPositionConstants, SportsIdMap } from '@/foundation/codes/sports';
import type { LineupSlot } from '@/foundation/lineupRules';
import { getAdjustedMaxPriceForSelectPosition } from '@/foundation/lineupRules';
import type { PlayerGameDto, PlayerPool } from '@/foundation/records';
import { isOpen } from './slots';

/** The players who can fill a slot: in one of its positions, not in the lineup, and draftable. */
export function getCandidates(
  sportsPosition: string,
  sportsId: number | undefined,
  pool: PlayerPool,
  lineup: readonly LineupSlot[],
): PlayerGameDto[] {
  const positions = sportsPosition.split('|');
  const isTeam = sportsPosition === PlayerPositionConstants.LOL.Team;
  if (sportsId === SportsIdMap.LOL && !isTeam) positions.push(SUBSTITUTE_KEY);

  const ids = new Set(positions.flatMap(position => (pool[position] as string[]) ?? []));
  for (const { playerUniqueId } of lineup) if (playerUniqueId) ids.delete(playerUniqueId);
  return [...ids].map(id => pool.players[id]).filter(candidate => candidate?.draftEnabled === true);
}

export type SlotBudget = {
  available: number;
  /** The budget per open slot, counting this one. */
  average: number;
  /** The highest salary that still leaves enough for the other slots; 0 if no candidate fits. */
  suggestedMaximum: number;
};

/** An upper bound on salaries, used as the minimum when there are no candidates. */
const HIGHEST_SALARY = 60_000;

/** Computes how much the player in one slot may cost. */
export function getSlotBudget(
  slot: LineupSlot,
  lineup: readonly LineupSlot[],
  salaryCapLeft: number,
  pool: PlayerPool,
  candidates: readonly PlayerGameDto[],
): SlotBudget {
  const current = slot.playerUniqueId ? pool.players[slot.playerUniqueId] : undefined;
  const available = (current?.salary ?? 0) + salaryCapLeft;
  const openPositions = lineup.filter(isOpen).map(({ sportsPosition }) => sportsPosition);
  // The slot whose player is being replaced counts as open too.
  if (!isOpen(slot)) openPositions.push(current?.position ?? slot.sportsPosition);
  const average = Math.round(available / Math.max(openPositions.length, 1));

  const salaries = candidates.map(({ salary }) => salary ?? 0);
  const highest = Math.max(0, ...salaries);
  const lowest = Math.min(HIGHEST_SALARY, ...salaries);
  const maximum = getAdjustedMaxPriceForSelectPosition(
    slot.sportsPosition,
    available,
    openPositions,
    pool.players,
  );
  const suggestedMaximum = maximum < lowest ? 0 : Math.min(maximum, highest);
  return { available, average, suggestedMaximum };
}
