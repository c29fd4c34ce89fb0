import { SportsIdMap } from '@/foundation/codes/sports';
import type { PlayerDto, RecentPlayerMatchDto, StatisticDto } from '@/foundation/records';
import { DAY } from '../core/clock';
import { HOST } from '../core/http';
import { positionLabel } from '../data/positions';
import type { PastGame } from '../world/form';
import type { Player, Team } from '../world/players';
import { subjectSalary } from '../world/slates';
import type { World } from '../world/world';
import { badgeUrl } from './games';

export const isTeam = (subject: Player | Team): subject is Team => 'players' in subject;

/** The NBA measures in inches and pounds, other leagues in centimetres and kilograms. */
const measures = ({ sportsId, height, weight }: Player) =>
  sportsId === SportsIdMap.NBA
    ? { height: Math.round(height / 2.54), weight: Math.round(weight / 0.4535924) }
    : { height, weight };

const recent = ({ line }: PastGame): RecentPlayerMatchDto => ({
  games: line.played ? (line.statistic.games ?? 1) : 0,
  started: line.started ? 1 : 0,
  fantasyPoints: line.points,
  kills: line.statistic.kills,
  deaths: line.statistic.deaths,
  assists: line.statistic.assists,
});

function seasonView(world: World, subject: Player | Team) {
  const { average, played, won, total } = world.form.summary(subject, world.clock.now());
  const statistic: StatisticDto = { ...total, matches: played, matchVictories: won };
  return [{ fantasyPointsPerGame: average, matches: played, matchVictories: won, statistic }];
}

/** The last five matches, the oldest first, as the chart expects them. */
function recentMatches(world: World, subject: Player | Team): RecentPlayerMatchDto[] {
  const log = world.form.log(subject, world.clock.now()).slice(0, 5);
  const team = isTeam(subject) ? subject : subject.team;
  return log.reverse().map(entry => {
    const victory = world.form.resultOf(team, entry.game, world.clock.now());
    return { ...recent(entry), victory: victory && { id: victory } };
  });
}

export function playerView(world: World, player: Player): PlayerDto {
  const { team, name, position, secondary, sportsId } = player;
  const fullName = [name.firstName, name.lastName].filter(Boolean).join(' ');
  return {
    ...name,
    ...measures(player),
    playerUniqueId: player.id,
    teamUniqueId: team.id,
    name: name.customName ?? fullName,
    nameZhCn: name.customNameZhCn,
    position,
    positionZhCn: positionLabel(position, sportsId),
    secondaryPosition: secondary,
    secondaryPositionZhCn: secondary && positionLabel(secondary, sportsId),
    teamAlias: team.alias,
    teamAliasZhCn: team.aliasZhCn,
    jersey: player.jersey,
    photoUrl: player.hasPhoto ? `${HOST}/pictures/players/${player.number}.png` : undefined,
    birthDate: world.clock.iso(
      world.season.origin - (player.age * 365.25 + (player.number % 365)) * DAY,
    ),
    playerSalaries: [{ currentSalary: player.salary }],
    playerSeasons: seasonView(world, player),
    recentPlayerMatches: recentMatches(world, player),
  };
}

/** A team that lineups pick like a player. */
export function teamView(world: World, team: Team): PlayerDto {
  return {
    playerUniqueId: team.id,
    teamUniqueId: team.id,
    name: team.alias,
    nameZhCn: team.aliasZhCn,
    position: 'TEAM',
    positionZhCn: positionLabel('TEAM', team.sportsId),
    teamAlias: team.alias,
    teamAliasZhCn: team.aliasZhCn,
    photoUrl: badgeUrl(team),
    playerSalaries: [{ currentSalary: subjectSalary(team) }],
    teamSeasons: seasonView(world, team),
    recentPlayerMatches: recentMatches(world, team),
  };
}

export const positionIn = (subject: Player | Team): string =>
  isTeam(subject) ? 'TEAM' : subject.position;
