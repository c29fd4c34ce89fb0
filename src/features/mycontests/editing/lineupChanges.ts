import type { PlayerRecord, Players } from '@/features/lineup';
import type { LineupSlot } from '@/foundation/lineupRules';
import { getPositionZhCn } from '@/foundation/playerDisplay';
import type { LineupPositions } from '@/foundation/records';

const inOrder = <Place extends { displayOrder?: number }>(places: Place[]) =>
  places.sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

/** A saved lineup as one that can be edited. */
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

/** A saved lineup as it is looked at. */
export const toRows = (saved: LineupPositions): PlayerRecord[] =>
  inOrder(Object.values(saved)).map(({ playerGame, sportsPosition }) => ({
    ...playerGame?.data,
    sportsPosition,
  }));

/** The places that have another player now, or none. */
export const getChanges = (saved: LineupPositions, slots: readonly LineupSlot[]) =>
  slots.filter(({ id, playerUniqueId }) => saved[id]?.playerUniqueId !== playerUniqueId);

/** The edited lineup as it will be received once it is saved. */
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
