import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { SUBSTITUTE_KEY } from '@/foundation/constants';
import { getPlayerNameFromPlayer } from '@/foundation/playerDisplay';
import { preparePlayerGameDto, transformRecentPlayerGames } from '@/foundation/playerGames';
import type { PlayerDto, PlayerGameDto, PlayerPool } from '@/foundation/records';

/** The `expand` with which the lineup screens request the players. */
export const PLAYER_FIELDS = 'player,player-season,player-recent_player_match';

export const TEAM = PlayerPositionConstants.LOL.Team;

/** A player at one of these positions can fill either of two slots. */
const spreadPositions: Readonly<Record<string, string[] | undefined>> = {
  F: ['SF', 'PF'],
  G: ['PG', 'SG'],
  FC: ['PF', 'C'],
};

/** Wraps an esports team as a player, so that a lineup can pick it. */
export const teamAsPlayer = (team?: PlayerDto): PlayerDto => ({
  ...team,
  playerSeasons: team?.teamSeasons,
  position: TEAM,
});

/** Indexes a contest's or slate's players by id, and their ids by the positions they can fill. */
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
