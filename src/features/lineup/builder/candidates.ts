import { SUBSTITUTE_KEY } from '@/foundation/appConstants';
import { PlayerPositionConstants, SportsIdMap } from '@/foundation/codes/sports';
import type { LineupSlot } from '@/foundation/lineupRules';
import { getAdjustedMaxPriceForSelectPosition } from '@/foundation/lineupRules';
import type { PlayerGameDto, PlayerPool } from '@/foundation/records';
import { isOpen } from './slots';

/** Who may fill a place: everybody of its positions who is free and may still be picked. */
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

export type PlaceBudget = {
  available: number;
  /** What is left for each open place, this one included. */
  average: number;
  /** With a dearer player the other places can't all be filled. 0: nobody can be afforded. */
  suggestedMaximum: number;
};

/** Nobody costs more; where even the cheapest does, the list has nobody. */
const HIGHEST_SALARY = 60_000;

/** What the player for one place may cost. */
export function getPlaceBudget(
  slot: LineupSlot,
  lineup: readonly LineupSlot[],
  salaryCapLeft: number,
  pool: PlayerPool,
  candidates: readonly PlayerGameDto[],
): PlaceBudget {
  const current = slot.playerUniqueId ? pool.players[slot.playerUniqueId] : undefined;
  const available = (current?.salary ?? 0) + salaryCapLeft;
  const openPositions = lineup.filter(isOpen).map(({ sportsPosition }) => sportsPosition);
  // The place of the player who may go counts as open too.
  if (!isOpen(slot)) openPositions.push(current?.position ?? slot.sportsPosition);
  const average = Math.round(available / Math.max(openPositions.length, 1));

  const salaries = candidates.map(({ salary }) => salary ?? 0);
  const dearest = Math.max(0, ...salaries);
  const cheapest = Math.min(HIGHEST_SALARY, ...salaries);
  const maximum = getAdjustedMaxPriceForSelectPosition(
    slot.sportsPosition,
    available,
    openPositions,
    pool.players,
  );
  const suggestedMaximum = maximum < cheapest ? 0 : Math.min(maximum, dearest);
  return { available, average, suggestedMaximum };
}
