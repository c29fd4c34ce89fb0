import { SelectIcon } from '../codes';
import { getInjuryInfo } from '../labels/getInjuryInfo';
import type { PlayerRecord, ProfileRequest, RowProps } from '../types';

/** The values that all row components derive from their props. */
export function getRowView({ player, icon, hidePosition, type, onPressInjury }: RowProps) {
  const [injuryLabel, injuryNotes, didNotPlay] = getInjuryInfo(player, type);
  return {
    shouldRenderScore: icon === SelectIcon.Score,
    showPosition: hidePosition !== true,
    photoUrl: player.player?.photoUrl,
    displayName: player.player?.displayName || player.name,
    injuryLabel,
    didNotPlay,
    showInjury:
      injuryLabel && onPressInjury ? () => onPressInjury(injuryNotes || injuryLabel) : undefined,
  };
}

/** 1 if the player started, 0 if not, and undefined while that is unknown. */
export const getStarted = ({ statistic, started }: PlayerRecord) => statistic?.started ?? started;

/** Opens the profile of a row's player. Pre-game rows also pass the salary. */
export function showProfile(props: RowProps, opponentTeamUniqueId?: string, withSalary = false) {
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
