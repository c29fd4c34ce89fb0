import { getPosition } from '@/foundation/playerDisplay';
import type { PlayerRecord } from '../players/types';
import type { GridLineup } from './types';

/** Groups players by position, in lineup order. Utility slots are grouped under "U". */
export function groupByPosition(lineup: GridLineup): Record<string, PlayerRecord[]> {
  const groups: Record<string, PlayerRecord[]> = {};
  for (const player of lineup) {
    const position = getPosition(player.sportsPosition) ?? '';
    groups[position] ??= [];
    groups[position].push(player);
  }
  return groups;
}
