/*
 * Derives what a row says about an injury from the player's game record and the list mode. Whether
 * the player took part is worked out first, because the label in a live game depends on it.
 */
import { InjuryStatusMap } from '@/foundation/codes/contests';
import { isESports } from '@/foundation/contestRules';
import { getMinutes } from '@/foundation/playerDisplay';
import type { PlayerGameDto } from '@/foundation/records';
import { PlayerListDisplayMode } from '../codes';

type InjuryInfo = [label: string | undefined, notes: string | undefined, didNotPlay: boolean];

/**
 * A player's injury label and notes. In a live game only "Out" is shown, and afterwards nothing.
 */
export function getInjuryInfo(
  record: PlayerGameDto | undefined,
  mode: PlayerListDisplayMode,
): InjuryInfo {
  // An e-sports record without statistics yields false here, because undefined is not 0; only an
  // explicit count of 0 games means absence.
  const didNotPlay = isESports(record?.sportsId)
    ? record?.statistic?.games === 0
    : getMinutes(record) === 0;
  return [getLabel(record?.injuryStatus, mode, didNotPlay), record?.injuryNotes, didNotPlay];
}

function getLabel(status = '', mode: PlayerListDisplayMode, didNotPlay: boolean) {
  if (mode === PlayerListDisplayMode.Completed) return undefined;
  if (mode === PlayerListDisplayMode.Live) {
    return status === 'Out' && didNotPlay ? InjuryStatusMap.Out : undefined;
  }
  // A status that the map doesn't list gives undefined, hence no tag.
  return InjuryStatusMap[status];
}
