import { isESports } from '@/foundation/contestRules';
import type { GamesMap, TimeText } from '@/foundation/records';
import type { PlayerRecord } from '../types';

/** A game from the point of view of one player's team. */
export type MatchUp = {
  team1Name: string;
  team2Name: string;
  vsChar?: string;
  playerIsOnTeamOne: boolean;
  opponentTeamUniqueId?: string;
  dateTime?: TimeText;
  gameStatus?: number;
};

const MISSING = 'N/A';

export function getMatchUp(
  teamUniqueId: string | undefined,
  gameUniqueId: string | undefined,
  gamesMap: GamesMap | undefined,
): MatchUp {
  const game = gamesMap?.[gameUniqueId ?? ''] ?? {};
  const playerIsOnTeamOne = game.team1UniqueId !== undefined && game.team1UniqueId === teamUniqueId;
  return {
    team1Name: game.team1Alias ?? MISSING,
    team2Name: game.team2Alias ?? MISSING,
    vsChar: game.vsChar,
    playerIsOnTeamOne,
    opponentTeamUniqueId: playerIsOnTeamOne ? game.team2UniqueId : game.team1UniqueId,
    dateTime: game.dateTime,
    gameStatus: game.gameStatus,
  };
}

export const getOwnName = ({ playerIsOnTeamOne, team1Name, team2Name }: MatchUp) =>
  playerIsOnTeamOne ? team1Name : team2Name;

/**
 * The games that a row displays: one, or up to two in e-sports. With more than two, only the first
 * is returned, along with the count.
 */
export function getMatchUps(player: PlayerRecord, gamesMap?: GamesMap) {
  const { teamUniqueId, gameUniqueId, matches } = player;
  const matchCount = isESports(player.sportsId) ? (player.opponentTeams?.length ?? 0) : 0;
  const ids =
    matchCount < 2
      ? [gameUniqueId]
      : [matches?.[0]?.uniqueId, matches?.[1]?.uniqueId].slice(0, matchCount === 2 ? 2 : 1);
  const matchUps = ids.map(id => getMatchUp(teamUniqueId, id, gamesMap));
  return { matchCount, ids, matchUps, opponentTeamUniqueId: matchUps[0].opponentTeamUniqueId };
}
