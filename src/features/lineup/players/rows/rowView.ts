import { SelectIcon } from '../codes';
import { getInjuryInfo } from '../labels/getInjuryInfo';
import type { PlayerRecord, ProfileRequest, RowProps } from '../types';

/** What all rows derive from their properties before they draw. */
export function getRowView({ player, icon, hidePosition, type, onPressInjury }: RowProps) {
  const [injuryLabel, injuryNotes, didNotPlay] = getInjuryInfo(player, type);
  return {
    shouldRenderScore: icon === SelectIcon.Score,
    showPosition: hidePosition !== true,
    photoUrl: player.player?.photoUrl,
    displayName: player.player?.displayName || player.name,
    injuryLabel,
    didNotPlay,
    tellInjury:
      injuryLabel && onPressInjury ? () => onPressInjury(injuryNotes || injuryLabel) : undefined,
  };
}

/** Whether the player started: 1 or 0, and nothing as long as nobody knows. */
export const getStarted = ({ statistic, started }: PlayerRecord) => statistic?.started ?? started;

/** Opens the profile with what the row knows; for a player before his game also the price. */
export function askForProfile(props: RowProps, opponentTeamUniqueId?: string, withSalary = false) {
  const { player, icon, type, lineupIndex, hideSalary } = props;
  const request: ProfileRequest = {
    sportsId: player.sportsId,
    playerUniqueId: player.playerUniqueId,
    icon,
    type,
    lineupIndex,
    opponentTeamUniqueId,
  };
  props.showPlayerDetail?.(
    withSalary ? { ...request, hideSalary, salary: player.salary } : request,
  );
}
