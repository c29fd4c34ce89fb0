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

/** The places of a template in their order, all of them open. */
export const getEmptyLineup = (
  positions: LineupTemplateDto['lineupPositions'] = [],
): LineupSlot[] =>
  positions
    .map(({ id, sportsPosition, positionDescZhCn, displayOrder }) => ({
      id,
      sportsPosition,
      positionDescZhCn,
      displayOrder,
    }))
    .sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

const playerOf = ({ playerUniqueId }: LineupSlot, players: Players): PlayerGameDto | undefined =>
  playerUniqueId ? players[playerUniqueId] : undefined;

/** The lineup as it is shown: each place with the data of its player laid over it. */
export const layPlayersOver = (slots: readonly LineupSlot[], players: Players): PlayerRecord[] =>
  slots.map(slot => ({ ...slot, ...playerOf(slot, players) }));

export type Budget = {
  /** Absent where lineups may cost anything. */
  left?: number;
  /** What is left for each open place. */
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

/** Whether a lineup can have been built here: its places are the template's, its players the pool's. */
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
 * What the services take for a lineup: a pick for each place, by the id of the place. Edits leave
 * the match out, entries name it where the place has one.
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
