import { SportsIdMap } from '@/foundation/codes/sports';
import type { MatchGamePlayerDto, PlayerGameDto } from '@/foundation/records';
import { MINUTE } from '../core/clock';
import { HOST } from '../core/http';
import { isBasketball, isEsports, isFootball } from '../data/leagues';
import { positionLabel } from '../data/positions';
import { roundPoints, type Statistic } from '../data/scoring';
import { emptyLine, type Line } from '../world/boxScore';
import { positionOf } from '../world/boxScores/football';
import type { PastGame } from '../world/form';
import type { Player, Team } from '../world/players';
import { type Game, hasStarted, progressOf } from '../world/season';
import { subjectSalary } from '../world/slates';
import type { World } from '../world/world';
import { matchView } from './games';
import { isTeam, playerView, positionIn, teamView } from './players';

/** Sums a player's or team's statistics over its games in a slate. */
function lineIn(world: World, subject: Player | Team, games: Game[]): Line {
  const now = world.clock.now();
  const lines = games.map(game =>
    hasStarted(game, now)
      ? (world.season.box(game, now).lines.get(subject.id) ?? emptyLine)
      : emptyLine,
  );
  if (lines.length === 1) return lines[0];
  const statistic: Statistic = {};
  for (const line of lines) {
    for (const field in line.statistic) {
      statistic[field] = (statistic[field] ?? 0) + line.statistic[field];
    }
  }
  const sum = (field: 'points' | 'minutes') =>
    lines.reduce((total, line) => total + line[field], 0);
  return {
    played: lines.some(line => line.played),
    started: lines.some(line => line.started),
    minutes: sum('minutes'),
    points: roundPoints(sum('points')),
    statistic,
  };
}

const gameMinutes = (sportsId: number, game: Game): number => {
  if (isBasketball(sportsId)) return 48;
  return isFootball(sportsId) ? 90 : (game.end - game.start) / MINUTE;
};

export function remainingMinutes(games: Game[], now: number): number {
  const left = games.map(game =>
    game.calledOff ? 0 : gameMinutes(game.sportsId, game) * (1 - progressOf(game, now)),
  );
  return Math.round(left.reduce((sum, minutes) => sum + minutes, 0));
}

function matchGames(world: World, subject: Player | Team, games: Game[]): MatchGamePlayerDto[] {
  const now = world.clock.now();
  return games.flatMap(game => {
    const line = hasStarted(game, now)
      ? world.season.box(game, now).lines.get(subject.id)
      : undefined;
    return (line?.games ?? []).map(({ gameNo, statistic, points, victory }) => ({
      gameNo,
      matchUniqueId: game.id,
      fantasyPoints: points,
      championPhotoUrl: isTeam(subject)
        ? undefined
        : `${HOST}/pictures/champions/${(subject.number + gameNo * 7) % 40}.png`,
      statistic: { ...statistic, victory: victory && { id: victory } },
    }));
  });
}

const opponentOf = (team: Team, game: Game): Team => (game.home === team ? game.away : game.home);

/** A player or team in a slate, for the player pool or a lineup. */
export function playerGameView(world: World, subject: Player | Team, games: Game[]): PlayerGameDto {
  const now = world.clock.now();
  const team = isTeam(subject) ? subject : subject.team;
  const player = isTeam(subject) ? undefined : subject;
  const own = games.filter(game => game.home === team || game.away === team);
  const [first] = own;
  const begun = first !== undefined && hasStarted(first, now);
  const line = lineIn(world, subject, own);
  const { average } = world.form.summary(subject, now);
  const position = positionIn(subject);
  const opponent = first && opponentOf(team, first);
  const profile = player ? playerView(world, player) : undefined;
  return {
    uniqueId: `${first?.id}-${subject.id}`,
    playerUniqueId: subject.id,
    teamUniqueId: team.id,
    gameUniqueId: first?.id,
    sportsId: team.sportsId,
    dateTime: first && world.clock.iso(first.start),
    position,
    secondaryPosition: player?.secondary,
    positionZhCn: positionLabel(position, team.sportsId),
    salary: subjectSalary(subject),
    fantasyPoints: line.points,
    projectedFantasyPoints:
      team.sportsId === SportsIdMap.NBA && player ? projected(player, average) : undefined,
    minutes: begun ? line.minutes : undefined,
    regularStarter: player?.starter ?? true,
    draftEnabled: !begun,
    injuryStatus: player?.injury?.status,
    injuryNotes: player?.injury?.notes,
    name: profile?.name ?? team.alias,
    nameZhCn: profile?.nameZhCn ?? team.aliasZhCn,
    shortName: player?.name.customName,
    teamAlias: team.alias,
    teamAliasZhCn: team.aliasZhCn,
    homeGame: first?.home === team,
    opponentTeamAlias: opponent?.alias,
    opponentTeamAliasZhCn: opponent?.aliasZhCn,
    opponentTeamUniqueId: opponent?.id,
    statistic: begun ? { ...line.statistic, started: line.started ? 1 : 0 } : undefined,
    player: profile,
    team: player ? undefined : teamView(world, team),
    ...(isEsports(team.sportsId) && seriesView(world, subject, team, own)),
  };
}

const projected = (player: Player, average: number): number =>
  player.injury?.status === 'Out'
    ? 0
    : Math.round(average * (0.92 + (player.number % 17) / 100) * 10) / 10;

/** E-sports teams may play several matches in one slate. */
function seriesView(world: World, subject: Player | Team, team: Team, games: Game[]) {
  return {
    tournamentAliasZhCn: games[0]?.tournament?.nameZhCn,
    opponentTeams: games.map(game => {
      const { id, alias, aliasZhCn } = opponentOf(team, game);
      return { uniqueId: id, alias, aliasZhCn };
    }),
    matches: games.map(game => matchView(world, game)),
    matchGamePlayers: matchGames(world, subject, games),
  };
}

/** One row of a player's game log. */
export function pastGameView(world: World, subject: Player | Team, entry: PastGame): PlayerGameDto {
  const { game, line } = entry;
  const team = isTeam(subject) ? subject : subject.team;
  const opponent = opponentOf(team, game);
  const position = isTeam(subject) ? 'TEAM' : positionOf(subject, game.day);
  return {
    uniqueId: `${game.id}-${subject.id}`,
    playerUniqueId: subject.id,
    teamUniqueId: team.id,
    gameUniqueId: game.id,
    sportsId: game.sportsId,
    dateTime: world.clock.iso(game.start),
    homeGame: game.home === team,
    position,
    positionZhCn: positionLabel(position, game.sportsId),
    teamAlias: team.alias,
    teamAliasZhCn: team.aliasZhCn,
    opponentTeamAlias: opponent.alias,
    opponentTeamAliasZhCn: opponent.aliasZhCn,
    opponentTeamUniqueId: opponent.id,
    fantasyPoints: line.points,
    effectiveFantasyPoints: line.minutes ? Math.round((line.points / line.minutes) * 360) / 10 : 0,
    minutes: line.minutes,
    statistic: { ...line.statistic, started: line.started ? 1 : 0 },
    match: matchView(world, game),
    matchGamePlayers: isEsports(game.sportsId) ? matchGames(world, subject, [game]) : undefined,
  };
}
