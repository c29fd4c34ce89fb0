import type { LineupSlot } from '@/foundation/lineupRules';
import type {
  LineupPick,
  LineupTemplateDto,
  PlayerGameDto,
  PlayerPool,
} from '@/foundation/records';
import type { PlayerRecord } from '../players/types';

export type Players = PlayerPool['players'];

export const isOpen = ({ playerUniqueId }: LineupSlot) => !playerUniqueId;

/** Creates the empty slots of a template, in display order. Some arrive without a position. */
export const getEmptyLineup = (
  positions: LineupTemplateDto['lineupPositions'] = [],
): LineupSlot[] =>
  positions
    .map(({ id, sportsPosition = '', positionDescZhCn, displayOrder }) => ({
      id,
      sportsPosition,
      positionDescZhCn,
      displayOrder,
    }))
    .sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

const playerOf = ({ playerUniqueId }: LineupSlot, players: Players): PlayerGameDto | undefined =>
  playerUniqueId ? players[playerUniqueId] : undefined;

/** Merges each slot with its player's data, for display. */
export const mergePlayers = (slots: readonly LineupSlot[], players: Players): PlayerRecord[] =>
  slots.map(slot => ({ ...slot, ...playerOf(slot, players) }));

type Budget = {
  /** The remaining salary; undefined when there is no cap. */
  left?: number;
  /** The remaining salary per open slot. */
  average?: number;
  hasOpenSlot: boolean;
};

export function getBudget(
  slots: readonly LineupSlot[],
  players: Players,
  salaryCap?: number | null,
): Budget {
  const openCount = slots.filter(isOpen).length;
  const hasOpenSlot = openCount > 0;
  if (salaryCap == null) return { hasOpenSlot };
  const spent = slots.reduce((sum, slot) => sum + (playerOf(slot, players)?.salary ?? 0), 0);
  const left = salaryCap - spent;
  return { left, average: Math.round(left / Math.max(openCount, 1)), hasOpenSlot };
}

/** Whether all of a lineup's slots belong to the template, and all its players to the pool. */
export function fitsContest(
  slots: readonly LineupSlot[],
  template: LineupTemplateDto | undefined,
  players: Players,
): boolean {
  const ids = new Set(template?.lineupPositions?.map(({ id }) => id));
  return (
    slots.length > 0 &&
    slots.every(slot => ids.has(slot.id) && (isOpen(slot) || playerOf(slot, players)))
  );
}

type Picked = Partial<Pick<LineupSlot, 'id' | 'playerUniqueId' | 'gameUniqueId' | 'matchUniqueId'>>;

/**
 * Builds the request's `lineupPositions`: one pick per slot, keyed by slot id. Entries send a
 * slot's match id if it has one; edits omit it.
 */
export const toLineupPositions = (
  slots: readonly Picked[],
  { withMatch }: { withMatch: boolean },
): Record<string, LineupPick> =>
  Object.fromEntries(
    slots.flatMap(({ id, playerUniqueId = '', gameUniqueId, matchUniqueId }) => {
      if (id === undefined) return [];
      const match = withMatch && matchUniqueId ? { matchUniqueId } : undefined;
      return [[id, { playerUniqueId, gameUniqueId, ...match, lineupPositionId: id }]];
    }),
  );
