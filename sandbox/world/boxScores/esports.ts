import { MatchModeMap, VictoryStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { Random } from '../../core/random';
import {
  pointsFor,
  roundPoints,
  type ScoringRow,
  type Statistic,
  scoring,
} from '../../data/scoring';
import type { Player, Team } from '../players';
import type { Game } from '../season';
import { type BoxScore, emptyLine, type GameLine, type Line, soFar, takesPart } from './types';

const playerScoring: Record<number, readonly ScoringRow[]> = {
  [SportsIdMap.LOL]: scoring.lolPlayer,
  [SportsIdMap.DOTA2]: scoring.dota,
  [SportsIdMap.KOG]: scoring.kog,
};

/** A match lasts until one side has won enough games. The games divide its time evenly. */
export function playEsports(game: Game, random: Random, progress: number): BoxScore {
  const winners = drawWinners(game, random);
  const position = progress * winners.length;
  const lines = new Map<string, Line>();
  for (const team of [game.home, game.away]) {
    for (const player of team.players) {
      const playing = player.starter && takesPart(player, game);
      const games = winners.map(winner => playerCounts(player, winner === team, random));
      const rows = playerScoring[game.sportsId];
      lines.set(player.id, playing ? series(games, winners, team, position, rows) : emptyLine);
    }
    const games = winners.map(winner => teamCounts(winner === team, random));
    lines.set(team.id, series(games, winners, team, position, scoring.lolTeam));
  }
  const finished = winners.slice(0, Math.floor(position));
  return {
    home: finished.filter(winner => winner === game.home).length,
    away: finished.filter(winner => winner === game.away).length,
    lines,
  };
}

function drawWinners(game: Game, random: Random): Team[] {
  const { winGames = 2 } = MatchModeMap[game.mode ?? 1] ?? {};
  const homeChance = 0.5 + (game.home.strength - game.away.strength) * 0.4;
  const winners: Team[] = [];
  const wins = new Map([game.home, game.away].map(team => [team, 0]));
  while (Math.max(...wins.values()) < winGames) {
    const winner = random.chance(homeChance) ? game.home : game.away;
    winners.push(winner);
    wins.set(winner, (wins.get(winner) ?? 0) + 1);
  }
  return winners;
}

function series(
  finals: Statistic[],
  winners: Team[],
  team: Team,
  position: number,
  rows: readonly ScoringRow[],
): Line {
  const games: GameLine[] = [];
  const total: Statistic = {};
  for (let i = 0; i < finals.length && i < position; i++) {
    const over = position >= i + 1;
    const statistic = soFar(finals[i], Math.min(position - i, 1));
    statistic.games = 1;
    for (const field in statistic) total[field] = (total[field] ?? 0) + statistic[field];
    games.push({
      gameNo: i + 1,
      statistic,
      points: pointsFor(rows, statistic),
      victory: over ? (winners[i] === team ? VictoryStatus.WIN : VictoryStatus.LOSE) : undefined,
    });
  }
  if (games.length === 0) return { ...emptyLine, started: true };
  const points = roundPoints(games.reduce((sum, game) => sum + game.points, 0));
  return {
    played: true,
    started: true,
    minutes: games.length * 35,
    statistic: total,
    points,
    games,
  };
}

function playerCounts({ position, level }: Player, won: boolean, random: Random): Statistic {
  const count = (perGame: number, swing = 0.6) =>
    Math.max(0, Math.round(perGame * (1 + random.bell() * swing)));
  const helper = position === 'SUP' || position === 'RAN';
  const kills = count((helper ? 0.8 : 2.2 + 3 * level) * (won ? 1.3 : 0.8));
  const assists = count((helper ? 9 : 5) * (won ? 1.3 : 0.7));
  return {
    kills,
    assists,
    deaths: count(won ? 1.8 : 3.6),
    lastHits: count(helper ? 45 : 240, 0.3),
    denies: count(6),
    achievementKillsAssists: kills >= 10 || assists >= 10 ? 1 : 0,
    games: 1,
    teamWinGame: won ? 1 : 0,
    teamWinScoreAddition: 0,
  };
}

function teamCounts(won: boolean, random: Random): Statistic {
  return {
    firstBlood: random.chance(won ? 0.6 : 0.4) ? 1 : 0,
    towersDestroyed: won ? random.integer(7, 11) : random.integer(0, 5),
    dragonsDestroyed: won ? random.integer(1, 4) : random.integer(0, 2),
    barons: won ? random.integer(0, 2) : random.chance(0.2) ? 1 : 0,
    teamWinGame: won ? 1 : 0,
    teamWinScoreAddition: 0,
    games: 1,
  };
}
