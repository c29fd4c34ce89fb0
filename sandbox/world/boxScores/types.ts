import type { VictoryStatus } from '@/foundation/codes/contests';
import { pointsFor, type ScoringRow, type Statistic } from '../../data/scoring';
import type { Player } from '../players';
import type { Game } from '../season';

/** One numbered game of an e-sports match. */
export type GameLine = {
  gameNo: number;
  statistic: Statistic;
  points: number;
  /** Absent while the game is in progress. */
  victory?: VictoryStatus;
};

/** The box score line of one player, or of a team that is picked like one. */
export type Line = {
  played: boolean;
  started: boolean;
  minutes: number;
  statistic: Statistic;
  points: number;
  games?: GameLine[];
};

export type BoxScore = {
  home: number;
  away: number;
  /** By the ids of players and teams. */
  lines: Map<string, Line>;
};

export const emptyLine: Line = {
  played: false,
  started: false,
  minutes: 0,
  statistic: {},
  points: 0,
};

export function line(
  scoring: readonly ScoringRow[],
  statistic: Statistic,
  minutes: number,
  started: boolean,
): Line {
  return { played: true, started, minutes, statistic, points: pointsFor(scoring, statistic) };
}

/** An injured player misses games from four days ago on; a newcomer misses those before joining. */
export function takesPart(player: Player, game: Game): boolean {
  if (player.injury?.status === 'Out' && game.day >= -4) return false;
  return player.newcomerSince === undefined || game.day >= -player.newcomerSince;
}

/** Scales the final statistics to the game's progress. */
export function soFar(final: Statistic, progress: number): Statistic {
  if (progress >= 1) return final;
  const counts: Statistic = {};
  for (const field in final) counts[field] = Math.floor(final[field] * progress);
  return counts;
}
