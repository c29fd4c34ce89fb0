import type { PlayerRecord, Players } from '@/features/lineup';
import type { LineupSlot } from '@/foundation/lineupRules';
import { getPositionZhCn } from '@/foundation/playerDisplay';
import type { LineupPositions } from '@/foundation/records';

const inOrder = <Slot extends { displayOrder?: number }>(slots: Slot[]) =>
  slots.sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

/** Converts a saved lineup to editable slots. */
export const toSlots = (saved: LineupPositions = {}): LineupSlot[] =>
  inOrder(
    Object.entries(saved).map(([id, position]) => {
      const { sportsPosition = '', sportsId = 0, displayOrder } = position;
      const { playerUniqueId, gameUniqueId } = position;
      return {
        id: Number(id),
        sportsPosition,
        positionDescZhCn: getPositionZhCn(sportsPosition, sportsId),
        displayOrder,
        playerUniqueId,
        gameUniqueId,
      };
    }),
  );

/** Converts a saved lineup to the rows of a player list. */
export const toRows = (saved: LineupPositions): PlayerRecord[] =>
  inOrder(Object.values(saved)).map(({ playerGame, sportsPosition }) => ({
    ...playerGame?.data,
    sportsPosition,
  }));

/** The slots whose player was replaced or removed. */
export const getChanges = (saved: LineupPositions, slots: readonly LineupSlot[]) =>
  slots.filter(({ id, playerUniqueId }) => saved[id]?.playerUniqueId !== playerUniqueId);

/** Converts edited slots to the shape in which the server returns a saved lineup. */
export const toPositions = (
  slots: readonly LineupSlot[],
  players: Players,
  sportsId: number,
): LineupPositions =>
  Object.fromEntries(
    slots.map(slot => {
      const playerGame = { data: players[slot.playerUniqueId ?? ''] };
      return [slot.id, { ...slot, lineupPositionId: slot.id, sportsId, playerGame }];
    }),
  );
