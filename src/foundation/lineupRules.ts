import { SUBSTITUTE_KEY } from './appConstants';
import { PlayerPositionConstants, SportsIdMap } from './codes/sports';
import { isESports } from './contestRules';
import type { LineupTemplatePositionDto, PlayerGameDto, PlayerPool } from './records';

export * from './costRules';

type PlayerMap = PlayerPool['players'];

export type SlotPick = {
  /** empty when no player was found */
  playerUniqueId: string;
  teamUniqueId: string;
  salary: number;
  gameUniqueId?: string;
};

/**
 * One slot of the lineup that is being built or edited. It is empty without a `playerUniqueId`.
 * Screens read a player's salary from the pool, never from here.
 */
export type LineupSlot = LineupTemplatePositionDto &
  Partial<SlotPick> & {
    /** Set only in slots that come from a saved lineup. */
    matchUniqueId?: string;
  };

type PositionPrice = { position?: string; salary: number };

const EMPTY_PICK: SlotPick = { playerUniqueId: '', teamUniqueId: '', salary: 0 };
const TEAM = PlayerPositionConstants.LOL.Team;

const salaryOf = (player: PlayerGameDto) => player.salary ?? 0;
const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

const toPick = (playerUniqueId: string, player: PlayerGameDto): SlotPick => ({
  playerUniqueId,
  teamUniqueId: player.teamUniqueId ?? '',
  salary: salaryOf(player),
  gameUniqueId: player.gameUniqueId,
});

/** A slot whose position is missing takes nobody, not even players whose own is missing. */
const canPlay = ({ position, secondaryPosition }: PlayerGameDto, alternatives: string[]) =>
  [position, secondaryPosition].some(own => own && alternatives.includes(own));

/**
 * `seeds` is the number of slots that get the most expensive player; `teamCap` limits players per
 * team.
 */
function getLimits(slotCount: number, sportsId: number): { seeds: number; teamCap: number } {
  if (slotCount === 6) return { seeds: 1, teamCap: isESports(sportsId) ? 3 : 6 };
  return { seeds: sportsId === SportsIdMap.LOL ? 1 : 3, teamCap: isESports(sportsId) ? 3 : 4 };
}

/**
 * Fills the given slots in place: a few with the most expensive players, the rest at random within
 * the remaining budget. Without a salary cap the budget is unlimited.
 */
export function getRandomTeam(
  players: PlayerMap,
  slots: LineupSlot[],
  salaryCap: number | null | undefined,
  sportsId: number,
): LineupSlot[] {
  const { seeds, teamCap } = getLimits(slots.length, sportsId);
  const drawn = [0, 1, 2].map(() => randomBelow(slots.length));
  const byPrice = sortByPrice(players);
  const pickedIds: string[] = [];
  const pickedTeamIds: string[] = [];
  const openPositions: string[] = [];
  const openSlots: LineupSlot[] = [];
  let budget = salaryCap ?? Number.POSITIVE_INFINITY;
  let seedsLeft = seeds;

  const fill = (slot: LineupSlot, pick: SlotPick) => {
    pickedIds.push(pick.playerUniqueId);
    pickedTeamIds.push(pick.teamUniqueId);
    budget -= pick.salary;
    Object.assign(slot, pick);
  };

  slots.forEach((slot, index) => {
    const isSeed = seedsLeft > 0 && drawn.includes(index);
    if (isSeed) {
      seedsLeft -= 1;
      fill(slot, getMaxSalaryPlayerForPosition(players, slot.sportsPosition, pickedIds));
    }
    // Without salaries a seed slot may have stayed empty, so it is filled at random too.
    if (!isSeed || (salaryCap == null && !slot.playerUniqueId)) {
      openPositions.push(slot.sportsPosition);
      openSlots.push(slot);
    }
  });

  for (const slot of openSlots) {
    const position = slot.sportsPosition;
    const limit = getPriceLimit(position, budget, openPositions, byPrice);
    fill(
      slot,
      getRandomPlayerForPosition(
        players,
        position,
        pickedIds,
        limit,
        pickedTeamIds,
        sportsId,
        teamCap,
      ),
    );
  }
  return slots;
}

/** The most expensive player who can fill a slot; on a tie, the first. */
export function getMaxSalaryPlayerForPosition(
  players: PlayerMap,
  slotPosition: string,
  pickedIds: readonly string[],
): SlotPick {
  const alternatives = slotPosition.split('|');
  let best = EMPTY_PICK;
  for (const [id, player] of Object.entries(players)) {
    if (
      salaryOf(player) > best.salary &&
      canPlay(player, alternatives) &&
      !pickedIds.includes(id)
    ) {
      best = toPick(id, player);
    }
  }
  return { ...best };
}

/** A random eligible player for a slot. Earlier players in the list are slightly more likely. */
export function getRandomPlayerForPosition(
  players: PlayerMap,
  slotPosition: string,
  pickedIds: readonly string[],
  priceLimit: number,
  pickedTeamIds: readonly string[],
  _sportsId: number,
  teamCap: number,
): SlotPick {
  const alternatives = slotPosition.split('|');
  if (slotPosition !== TEAM) alternatives.push(SUBSTITUTE_KEY);
  let choice = EMPTY_PICK;
  let counter = 1;
  for (const [id, player] of Object.entries(players)) {
    const isEligible =
      salaryOf(player) <= priceLimit &&
      canPlay(player, alternatives) &&
      !pickedIds.includes(id) &&
      (player.position === TEAM ||
        countItemInArray(pickedTeamIds, player.teamUniqueId ?? '') < teamCap);
    if (isEligible && randomBelow(counter) === 0) {
      choice = toPick(id, player);
      counter += 1;
    }
  }
  return { ...choice };
}

export const countItemInArray = <Item>(list: readonly Item[], item: Item): number =>
  list.reduce((count, other) => (other === item ? count + 1 : count), 0);

const sortByPrice = (players: PlayerMap): PositionPrice[] =>
  Object.values(players)
    .map(player => ({ position: player.position, salary: salaryOf(player) }))
    .sort((a, b) => a.salary - b.salary);

/** The cheapest player for each empty slot, with no player used twice. */
export const getMinPriceForAllPositions = (players: PlayerMap, openPositions: readonly string[]) =>
  getCheapest(sortByPrice(players), openPositions);

function getCheapest(byPrice: readonly PositionPrice[], openPositions: readonly string[]) {
  const taken = new Set<PositionPrice>();
  return openPositions.map(openPosition => {
    const alternatives = openPosition.split('|');
    const cheapest = byPrice.find(
      price => alternatives.includes(price.position ?? '') && !taken.has(price),
    );
    if (cheapest) taken.add(cheapest);
    return cheapest;
  });
}

/**
 * The highest salary for this slot that still lets the other slots be filled. It also removes the
 * slot from `openPositions`: the first equal entry, or else the last, which is the position of the
 * player being replaced.
 */
export const getAdjustedMaxPriceForSelectPosition = (
  slotPosition: string,
  budget: number,
  openPositions: string[],
  players: PlayerMap,
): number => getPriceLimit(slotPosition, budget, openPositions, sortByPrice(players));

function getPriceLimit(
  slotPosition: string,
  budget: number,
  openPositions: string[],
  byPrice: readonly PositionPrice[],
): number {
  if (budget <= 0) return 0;
  // If there is no match, the index is -1 and `splice` removes the last entry.
  openPositions.splice(openPositions.indexOf(slotPosition), 1);
  return getCheapest(byPrice, openPositions).reduce(
    (rest, price) => rest - (price?.salary ?? 0),
    budget,
  );
}
