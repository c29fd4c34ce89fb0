import type { Random } from '../core/random';
import { isBasketball, isFootball } from '../data/leagues';
import { playBasketball } from './boxScores/basketball';
import { playEsports } from './boxScores/esports';
import { playFootball } from './boxScores/football';
import { type BoxScore, emptyLine } from './boxScores/types';
import type { Game } from './season';

export type { BoxScore, Line } from './boxScores/types';
export { emptyLine } from './boxScores/types';

/**
 * Simulates a game. `random` alone decides the result; `progress` is how much of it has been
 * played.
 */
export function playOut(game: Game, random: Random, progress: number): BoxScore {
  if (game.calledOff || progress <= 0) {
    const everybody = [game.home, game.away].flatMap(team => [team, ...team.players]);
    return { home: 0, away: 0, lines: new Map(everybody.map(({ id }) => [id, emptyLine])) };
  }
  if (isBasketball(game.sportsId)) return playBasketball(game, random, progress);
  if (isFootball(game.sportsId)) return playFootball(game, random, progress);
  return playEsports(game, random, progress);
}
