import type { Random } from '../../core/random';
import { type ScoringRow, type Statistic, scoring } from '../../data/scoring';
import type { Player, Team } from '../players';
import type { Game } from '../season';
import { type BoxScore, emptyLine, type Line, line, soFar, takesPart } from './types';

type Goal = { minute: number; team: Team; scorer: Player; helper?: Player };

const scoringFor: Record<string, readonly ScoringRow[]> = {
  A: scoring.soccerAttMid,
  M: scoring.soccerAttMid,
  D: scoring.soccerDef,
  GK: scoring.soccerGk,
};

const threat: Record<string, number> = { A: 6, M: 3, D: 1, GK: 0 };

/** When each player came on and went off. */
type Spell = { from: number; to: number };

export function playFootball(game: Game, random: Random, progress: number): BoxScore {
  const minute = Math.round(progress * 90);
  const spells = new Map([game.home, game.away].map(team => [team, lineUp(team, game, random)]));
  const goals = [game.home, game.away].flatMap(team =>
    goalsOf(team, team === game.home ? 0.25 : 0, spells.get(team) as Map<Player, Spell>, random),
  );
  const scored = goals.filter(goal => goal.minute <= minute);
  const scoreOf = (team: Team) => scored.filter(goal => goal.team === team).length;
  const lines = new Map<string, Line>();
  for (const [team, players] of spells) {
    const opponent = team === game.home ? game.away : game.home;
    for (const player of team.players) {
      const spell = players.get(player);
      const final = countsOf(player, random);
      if (!spell || spell.from > minute) {
        lines.set(player.id, emptyLine);
        continue;
      }
      const minutes = Math.min(minute, spell.to) - spell.from;
      const statistic = soFar(final, minutes / 90);
      addGoals(statistic, player, scored);
      addResult(statistic, player, minutes, progress >= 1, scoreOf(team), scoreOf(opponent));
      statistic.minutes = minutes;
      statistic.games = 1;
      statistic.started = spell.from === 0 ? 1 : 0;
      const position = positionOf(player, game.day);
      lines.set(player.id, line(scoringFor[position], statistic, minutes, spell.from === 0));
    }
  }
  return { home: scoreOf(game.home), away: scoreOf(game.away), lines };
}

/** Some players were moved to another position a month ago. */
export const positionOf = (player: Player, day: number): string =>
  player.formerPosition && day < -30 ? player.formerPosition : player.position;

function lineUp(team: Team, game: Game, random: Random): Map<Player, Spell> {
  const able = team.players.filter(player => takesPart(player, game));
  const first = able.filter(player => player.starter);
  const bench = able.filter(player => !player.starter && player.position !== 'GK');
  const spells = new Map<Player, Spell>(first.map(player => [player, { from: 0, to: 90 }]));
  for (const substitute of random.shuffle(bench).slice(0, 3)) {
    const off = first.find(
      player => player.position === substitute.position && spells.get(player)?.to === 90,
    );
    const minute = random.integer(55, 80);
    if (!off) continue;
    spells.set(off, { from: 0, to: minute });
    spells.set(substitute, { from: minute, to: 90 });
  }
  return spells;
}

function goalsOf(team: Team, bonus: number, spells: Map<Player, Spell>, random: Random): Goal[] {
  const expected = 0.7 + team.strength * 1.4 + bonus;
  const goals: Goal[] = [];
  for (let chance = 0; chance < 8; chance++) {
    const minute = random.integer(2, 90);
    const [scorer, helper] = [0, 1].map(() => drawPlayer(spells, minute, random));
    if (scorer && random.chance(expected / 8)) {
      goals.push({ minute, team, scorer, helper: helper === scorer ? undefined : helper });
    }
  }
  return goals;
}

function drawPlayer(
  spells: Map<Player, Spell>,
  minute: number,
  random: Random,
): Player | undefined {
  const tickets = [...spells].flatMap(([player, { from, to }]) =>
    from <= minute && minute <= to ? Array<Player>(threat[player.position]).fill(player) : [],
  );
  return tickets.length ? random.pick(tickets) : undefined;
}

function addGoals(statistic: Statistic, player: Player, goals: Goal[]) {
  statistic.goals = goals.filter(goal => goal.scorer === player).length;
  statistic.assists = goals.filter(goal => goal.helper === player).length;
  statistic.shotsOnGoal = Math.max(statistic.shotsOnGoal, statistic.goals);
  statistic.shots = Math.max(statistic.shots, statistic.shotsOnGoal);
}

function addResult(
  statistic: Statistic,
  { position }: Player,
  minutes: number,
  over: boolean,
  scored: number,
  conceded: number,
) {
  const clean = over && conceded === 0 && minutes >= 60 ? 1 : 0;
  if (position === 'D') statistic.defenderCleanSheets = clean;
  if (position !== 'GK') return;
  statistic.goalkeeperCleanSheets = clean;
  statistic.goalkeeperGoalsAgainst = conceded;
  statistic.goalkeeperWins = over && scored > conceded ? 1 : 0;
}

/** A player's statistics over ninety minutes, without the goals. */
function countsOf({ position, level }: Player, random: Random): Statistic {
  const count = (perGame: number) => Math.max(0, Math.round(perGame * (1 + random.bell() * 0.7)));
  const rare = (probability: number) => (random.chance(probability) ? 1 : 0);
  const attack = { A: 1, M: 0.6, D: 0.2, GK: 0 }[position] ?? 0;
  const defence = { A: 0.2, M: 0.6, D: 1, GK: 0.3 }[position] ?? 0;
  const secondYellow = rare(0.01);
  return {
    shots: count(3.5 * attack * (0.5 + level)),
    shotsOnGoal: count(1.4 * attack * (0.5 + level)),
    directGoalFromFreeKick: 0,
    penaltyKickMisses: rare(0.01 * attack),
    successfulDribble: count(2 * attack),
    passesCompleted: count(28 + 30 * level),
    keyPasses: count(2.2 * attack * (0.4 + level)),
    crosses: count(1.6 * attack),
    interceptions: count(2 * defence),
    clearance: count(4 * defence),
    aerialWon: count(1.8),
    blockedShots: count(0.5 * defence),
    tacklesWon: count(2 * defence),
    lastManTackle: rare(0.04 * defence),
    penaltyWon: rare(0.04 * attack),
    penaltyConceded: rare(0.03 * defence),
    fouls: count(1.2),
    fouled: count(1.2),
    ownGoals: 0,
    yellowCards: secondYellow || rare(0.13),
    yellowRedCards: secondYellow,
    redCards: secondYellow || rare(0.008),
    ...(position === 'GK' && {
      goalkeeperSaves: count(3.2),
      penaltyKickSaves: rare(0.03),
      goodHighClaim: count(1.5),
      smother: count(0.8),
    }),
  };
}
