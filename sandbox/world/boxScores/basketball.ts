import type { Random } from '../../core/random';
import { type Statistic, scoring } from '../../data/scoring';
import type { Player, Team } from '../players';
import type { Game } from '../season';
import { type BoxScore, emptyLine, type Line, line, soFar, takesPart } from './types';

export function playBasketball(game: Game, random: Random, progress: number): BoxScore {
  const lines = new Map<string, Line>();
  const finals = [game.home, game.away].map(team => finalCounts(team, game, random));
  breakTie(finals);
  const scores = finals.map(counts => {
    let score = 0;
    for (const [player, final] of counts) {
      const statistic = soFar(final, progress);
      statistic.points = pointsOf(statistic);
      statistic.rebounds = statistic.offensiveRebounds + statistic.defensiveRebounds;
      score += statistic.points;
      lines.set(player.id, line(scoring.basketball, statistic, statistic.minutes, player.starter));
    }
    return score;
  });
  for (const team of [game.home, game.away]) {
    for (const player of team.players) if (!lines.has(player.id)) lines.set(player.id, emptyLine);
  }
  const [home, away] = scores;
  for (const player of game.home.players) setMargin(lines.get(player.id), home - away);
  for (const player of game.away.players) setMargin(lines.get(player.id), away - home);
  return { home, away, lines };
}

const pointsOf = (s: Statistic) => 2 * s.fieldGoalsMade + s.threePointersMade + s.freeThrowsMade;

/** Sets a player's plus-minus: the team's margin, scaled by the minutes played. */
function setMargin(entry: Line | undefined, margin: number) {
  if (entry?.played) entry.statistic.plusMinus = Math.round((margin * entry.minutes) / 48);
}

function finalCounts(team: Team, game: Game, random: Random): Map<Player, Statistic> {
  const counts = new Map<Player, Statistic>();
  for (const player of team.players) {
    const statistic = finalOf(player, random, game.overtime ? 1.1 : 1);
    const rests = !player.starter && random.chance(0.18);
    if (takesPart(player, game) && !rests) counts.set(player, statistic);
  }
  return counts;
}

function finalOf(player: Player, random: Random, length: number): Statistic {
  const { level } = player;
  const big = player.position === 'C' || player.position === 'PF' || player.position === 'FC';
  const guard = player.position.endsWith('G');
  const minutes = Math.round(
    (player.starter ? 31 + random.bell() * 5 : 13 + random.bell() * 6) * length,
  );
  const share = minutes / 36;
  const count = (perGame: number, swing = 0.45) =>
    Math.max(0, Math.round(perGame * share * (1 + random.bell() * swing)));
  const fieldGoalsMade = count(2.6 + 7 * level);
  const threePointersMade = Math.min(fieldGoalsMade, count(big ? 0.5 : 1.2 + 2 * level, 0.8));
  const freeThrowsMade = count(0.8 + 4.5 * level, 0.7);
  return {
    minutes,
    started: player.starter ? 1 : 0,
    games: 1,
    fieldGoalsMade,
    fieldGoalsAttempted: fieldGoalsMade + count(3 + 5 * level),
    threePointersMade,
    freeThrowsMade,
    freeThrowsAttempted: freeThrowsMade + count(0.8),
    offensiveRebounds: count(big ? 2.4 : 0.7, 0.8),
    defensiveRebounds: count(big ? 4 + 4 * level : 2 + 2 * level),
    assists: count(guard ? 2.5 + 5.5 * level : 1 + 2 * level),
    steals: count(0.6 + 0.9 * level, 0.9),
    blockedShots: count(big ? 0.5 + 1.2 * level : 0.3, 0.9),
    turnovers: count(1 + 1.8 * level, 0.7),
    personalFouls: Math.min(6, count(2.4, 0.6)),
  };
}

function breakTie([home, away]: Map<Player, Statistic>[]) {
  const score = (counts: Map<Player, Statistic>) =>
    [...counts.values()].reduce((sum, statistic) => sum + pointsOf(statistic), 0);
  const [winner] = home.values();
  if (winner && score(home) === score(away)) {
    winner.freeThrowsMade++;
    winner.freeThrowsAttempted++;
  }
}
