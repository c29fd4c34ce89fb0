import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { SUBSTITUTE_KEY } from '@/foundation/constants';
import { getPlayerNameFromPlayer } from '@/foundation/playerDisplay';
import { preparePlayerGameDto, transformRecentPlayerGames } from '@/foundation/playerGames';
import type { PlayerDto, PlayerGameDto, PlayerPool } from '@/foundation/records';

export const TEAM = PlayerPositionConstants.LOL.Team;

/** Players of these positions fill either of two. */
const spreadPositions: Readonly<Record<string, string[] | undefined>> = {
  F: ['SF', 'PF'],
  G: ['PG', 'SG'],
  FC: ['PF', 'C'],
};

/** An esports team as the player that a lineup picks. */
export const teamAsPlayer = (team?: PlayerDto): PlayerDto => ({
  ...team,
  playerSeasons: team?.teamSeasons,
  position: TEAM,
});

/** The players of a contest or slate, and under each position the ids of those who can fill it. */
export function toPlayerPool(reply: { data?: PlayerGameDto[] }): PlayerPool {
  const players: PlayerPool['players'] = {};
  const byPosition: Record<string, string[]> = {
    C: [],
    SF: [],
    PF: [],
    PG: [],
    SG: [],
    [SUBSTITUTE_KEY]: [],
  };
  const list = (position: string, id: string) => {
    byPosition[position] ??= [];
    byPosition[position].push(id);
  };

  for (const entry of reply.data ?? []) {
    const { playerUniqueId: id = '', position = '', secondaryPosition } = entry;
    preparePoolEntry(entry);
    players[id] = entry;
    for (const filled of spreadPositions[position] ?? [position]) list(filled, id);
    if (secondaryPosition && !byPosition[secondaryPosition]?.includes(id)) {
      list(secondaryPosition, id);
    }
  }
  return { ...byPosition, players } as PlayerPool;
}

function preparePoolEntry(entry: PlayerGameDto) {
  preparePlayerGameDto(entry);
  entry.salary ??= 0;
  if (entry.position === TEAM) entry.player = teamAsPlayer(entry.team);
  const { player, projectedFantasyPoints } = entry;
  if (!player) return;
  transformRecentPlayerGames(player);
  player.displayName = getPlayerNameFromPlayer(player, entry.sportsId);
  if (projectedFantasyPoints != null) player.projectedFantasyPointsPerGame = projectedFantasyPoints;
}
