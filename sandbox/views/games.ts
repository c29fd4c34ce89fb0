import type { ContestGameDto, GameDto, MatchDto } from '@/foundation/records';
import { HOST } from '../core/http';
import { isBasketball, isEsports } from '../data/leagues';
import type { Team } from '../world/players';
import { type Game, hasStarted, isOver, statusOf } from '../world/season';
import type { World } from '../world/world';

/**
 * The media host's folder for a team's badge. Leagues of one sport share one, except in esports.
 */
const badgeFolder = (sportsId: number): number => {
  if (isEsports(sportsId)) return sportsId;
  return isBasketball(sportsId) ? 1 : 2;
};

export function badgeUrl({ sportsId, alias }: Team, dark = false): string {
  const key = encodeURIComponent(alias) + (dark ? '-dark' : '');
  return `${HOST}/webcontent/sports/${badgeFolder(sportsId)}/teams/logos/custom/${key}`;
}

export function gameView(world: World, game: Game): GameDto {
  const now = world.clock.now();
  const box = hasStarted(game, now) ? world.season.box(game, now) : undefined;
  return {
    uniqueId: game.id,
    sportsId: game.sportsId,
    dateTime: world.clock.iso(game.start),
    status: statusOf(game, now),
    homeTeamAlias: game.home.alias,
    homeTeamAliasZhCn: game.home.aliasZhCn,
    homeTeamUniqueId: game.home.id,
    homeTeamScore: box?.home ?? 0,
    awayTeamAlias: game.away.alias,
    awayTeamAliasZhCn: game.away.aliasZhCn,
    awayTeamUniqueId: game.away.id,
    awayTeamScore: box?.away ?? 0,
    tournamentAliasZhCn: game.tournament?.nameZhCn,
    externalUrl: `${HOST}/web/games/${game.id}`,
  };
}

export const contestGames = (world: World, games: Game[]): ContestGameDto[] =>
  games.map(game => ({ game: { data: gameView(world, game) } }));

export function matchView(
  world: World,
  game: Game,
): MatchDto & { sportsId: number; gameStatus: number } {
  const { status, uniqueId, externalUrl: _, ...teams } = gameView(world, game);
  return {
    ...teams,
    uniqueId,
    sportsId: game.sportsId,
    gameStatus: status ?? 1,
    matchOver: isOver(game, world.clock.now()),
    matchMode: game.mode,
    tournamentAlias: game.tournament?.name,
  };
}
