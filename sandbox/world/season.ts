import { GameStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { DAY, MINUTE } from '../core/clock';
import { Random } from '../core/random';
import { isBasketball, isEsports, isFootball, leagueTables, type Session } from '../data/leagues';
import { tournaments } from '../data/teams';
import { type BoxScore, playOut } from './boxScore';
import { createTeams, type Player, type Team } from './players';

/** One real game; in e-sports a match of several games. */
export type Game = {
  id: string;
  sportsId: number;
  day: number;
  /** Which session of the day it belongs to. */
  session: number;
  home: Team;
  away: Team;
  start: number;
  end: number;
  tournament?: { name: string; nameZhCn: string };
  /** A key of `MatchModeMap`: how many games the match has. */
  mode?: number;
  /** The status of a game that is canceled or postponed. */
  calledOff?: GameStatus;
  /** Whether a basketball game goes to overtime. */
  overtime?: boolean;
};

type GameDay = { day: number; sessions: Game[][] };

/** All teams, players and games, generated on first use. */
export class Season {
  private readonly teams = new Map<number, Team[]>();
  private readonly days = new Map<string, GameDay>();
  private readonly boxes = new Map<string, BoxScore>();
  private readonly players = new Map<string, Player>();
  private static latest: Season | undefined;

  /** Sandboxes that start at about the same time share one season, since it never changes. */
  static of(seed: number, origin: number): Season {
    const { latest } = Season;
    const isSame = latest?.seed === seed && latest.origin === origin;
    Season.latest = isSame ? latest : new Season(seed, origin);
    return Season.latest;
  }

  private constructor(
    readonly seed: number,
    /** The moment from which all days are counted. */
    readonly origin: number,
  ) {}

  teamsOf(sportsId: number): Team[] {
    let teams = this.teams.get(sportsId);
    if (!teams) {
      teams = createTeams(this.seed, sportsId);
      this.teams.set(sportsId, teams);
      for (const team of teams)
        for (const player of team.players) this.players.set(player.id, player);
    }
    return teams;
  }

  findPlayer(sportsId: number, id: string): Player | undefined {
    if (!leagueTables[sportsId]) return undefined;
    this.teamsOf(sportsId);
    const player = this.players.get(id);
    return player?.sportsId === sportsId ? player : undefined;
  }

  findTeam(sportsId: number, id: string): Team | undefined {
    return leagueTables[sportsId] && this.teamsOf(sportsId).find(team => team.id === id);
  }

  dayAt(time: number): number {
    return Math.floor((time - this.origin) / DAY);
  }

  on(sportsId: number, day: number): GameDay {
    const key = `${sportsId}/${day}`;
    let found = this.days.get(key);
    if (!found) {
      const plan = leagueTables[sportsId].days;
      const sessions = plan[((day % plan.length) + plan.length) % plan.length];
      const random = new Random(this.seed, 'day', key);
      const busy = new Set<Team>();
      found = {
        day,
        sessions: sessions.map((plan, session) =>
          this.draw(random, { sportsId, day, session }, plan, busy),
        ),
      };
      this.days.set(key, found);
    }
    return found;
  }

  gamesBetween(sportsId: number, from: number, to: number): Game[] {
    const games: Game[] = [];
    // Some sessions begin hours before or after their own day.
    for (let day = this.dayAt(from) - 2; day <= this.dayAt(to) + 1; day++) {
      games.push(...this.on(sportsId, day).sessions.flat());
    }
    return games
      .filter(game => game.start >= from && game.start <= to)
      .sort((a, b) => a.start - b.start);
  }

  /** The box score of a game so far. */
  box(game: Game, now: number): BoxScore {
    const progress = progressOf(game, now);
    const step = progress >= 1 ? 'end' : Math.floor(progress * 400);
    const key = `${game.id}/${step}`;
    let box = this.boxes.get(key);
    if (!box) {
      // A live game's box score is stale within a minute, so the cache is bounded.
      if (this.boxes.size > 20_000) this.boxes.clear();
      box = playOut(game, new Random(this.seed, game.id), step === 'end' ? 1 : Number(step) / 400);
      this.boxes.set(key, box);
    }
    return box;
  }

  private draw(
    random: Random,
    place: Pick<Game, 'sportsId' | 'day' | 'session'>,
    plan: Session,
    /** The teams that already have a game on this day. */
    busy: Set<Team>,
  ): Game[] {
    const { sportsId, day, session } = place;
    const series = tournaments[sportsId];
    const tournament = series?.[(Math.abs(day) + session) % series.length];
    const all = this.teamsOf(sportsId);
    const free = (tournament ? all.slice(...tournament.teams) : all).filter(
      team => !busy.has(team),
    );
    const teams = random.shuffle(free);
    const games: Game[] = [];
    for (let i = 0; i < plan.games; i++) {
      const [home, away] = plan.roundRobin
        ? [teams[[0, 2, 0, 0][i]], teams[[1, 3, 2, 3][i]]]
        : [teams[i * 2], teams[i * 2 + 1]];
      if (!away) break;
      const hours = plan.at + ((plan.spread ?? 0) * i) / Math.max(plan.games - 1, 1);
      const start = this.origin + day * DAY + Math.round(hours * 12) * 5 * MINUTE;
      const mode = series ? random.pick([1, 1, 2]) : undefined;
      const overtime = isBasketball(sportsId) && random.chance(0.06);
      const postponed = day === -1 && i > 1 && i === plan.games - 1 && !series;
      games.push({
        ...place,
        id: `G${sportsId}-${day}-${session}${i}`,
        home,
        away,
        start,
        end: start + durationOf(sportsId, mode),
        tournament,
        mode,
        overtime,
        calledOff: postponed ? GameStatus.Postponed : undefined,
      });
      busy.add(home).add(away);
    }
    return games;
  }
}

function durationOf(sportsId: number, mode?: number): number {
  if (isFootball(sportsId)) return 110 * MINUTE;
  if (isEsports(sportsId)) return (mode === 2 ? 200 : 120) * MINUTE;
  return (sportsId === SportsIdMap.NBA ? 140 : 120) * MINUTE;
}

export const progressOf = (game: Game, now: number): number =>
  Math.min(Math.max((now - game.start) / (game.end - game.start), 0), 1);

export const isOver = (game: Game, now: number): boolean => now >= game.end;
export const hasStarted = (game: Game, now: number): boolean => now >= game.start;

export function statusOf(game: Game, now: number): GameStatus {
  if (game.calledOff && now >= game.start) return game.calledOff;
  const progress = progressOf(game, now);
  if (now < game.start) return GameStatus.NotStarted;
  if (progress >= 1) return game.overtime ? GameStatus.FinalOT : GameStatus.Final;
  const interval = isFootball(game.sportsId) && progress > 0.43 && progress < 0.57;
  return interval ? GameStatus.Break : GameStatus.Started;
}
