/*
 * Builds the slates of a league's day and tells what a lineup may contain, when a pick locks and
 * how many points it has. Slates are made on demand from the season's sessions and the league's
 * templates, and an id is enough to rebuild one. Pools and points are cached by session, so that
 * templates can share them, while slot candidates are cached by slate. Random lineups draw on
 * those candidates.
 */
import { MINUTE } from '../core/clock';
import type { Random } from '../core/random';
import { allLeagues, isEsports, leagueTables } from '../data/leagues';
import { fits } from '../data/positions';
import { roundPoints } from '../data/scoring';
import { type Template, templatesOf } from '../data/templates';
import { emptyLine } from './boxScore';
import type { Player, Team } from './players';
import { type Game, hasStarted, type Season } from './season';

/** The games of one session, with the lineup template that is used for them. */
export type Slate = {
  id: number;
  sportsId: number;
  day: number;
  session: number;
  template: Template;
  games: Game[];
  /**
   * The earliest start and, below, the latest end among the games.
   */
  start: number;
  end: number;
};

/**
 * The code tells the two apart by `'team' in subject`, so `Team` must not gain a property of that
 * name.
 */
export type Subject = Player | Team;

/** The player or team in each slot, by slot id. */
export type Picks = Map<number, Subject>;

/**
 * Keeps the day part of a slate id positive: day -3 is written as 4997.
 */
const DAY_ZERO = 5000;

export class Slates {
  private readonly slates = new Map<number, Slate>();
  private readonly pools = new Map<string, Subject[]>();
  private readonly able = new Map<number, Subject[][]>();
  private readonly points = new Map<string, number>();

  constructor(private readonly season: Season) {}

  /** All slates of one day of a league. */
  on(sportsId: number, day: number): Slate[] {
    const { sessions } = this.season.on(sportsId, day);
    return sessions.flatMap((_, session) =>
      templatesOf[sportsId].map((_, index) => this.make(sportsId, day, session, index)),
    );
  }

  find(id: number): Slate | undefined {
    const known = this.slates.get(id);
    if (known) return known;
    const sportsId = Math.floor(id / 1_000_000);
    // Reverses the formula in `make`, so both must change together.
    const day = Math.floor((id % 1_000_000) / 100) - DAY_ZERO;
    // Stops unknown leagues, and days more than 400 from day 0, before the season is asked for
    // them.
    if (!allLeagues.includes(sportsId) || Math.abs(day) > 400) return undefined;
    return this.on(sportsId, day).find(slate => slate.id === id);
  }

  /** Slates that haven't begun, the next one first. */
  upcoming(sportsId: number, now: number, days = 3): Slate[] {
    const today = this.season.dayAt(now);
    // Begins with yesterday: 3 `days` cover four, up to the day after tomorrow. The filter then
    // decides by start time alone.
    return Array.from({ length: days + 1 }, (_, i) => this.on(sportsId, today - 1 + i))
      .flat()
      .filter(slate => slate.start > now)
      .sort((a, b) => a.start - b.start || a.id - b.id);
  }

  /** All players and teams that can be picked, the most expensive players first. */
  pool(slate: Slate): Subject[] {
    const wantsTeams = slate.template.lineupPositions.some(
      place => place.sportsPosition === 'TEAM',
    );
    const key = `${slate.sportsId}/${slate.day}/${slate.session}/${wantsTeams}`;
    let pool = this.pools.get(key);
    if (!pool) {
      // The set lists a team with two games once. Otherwise its players would be in the pool
      // twice.
      const teams = [...new Set(slate.games.flatMap(game => [game.home, game.away]))];
      const players = teams.flatMap(team => team.players);
      // `flatMap` made a new array, so sorting it leaves each team's own list as it was. Teams
      // follow the players, whatever they cost.
      pool = [...players.sort((a, b) => b.salary - a.salary), ...(wantsTeams ? teams : [])];
      this.pools.set(key, pool);
    }
    return pool;
  }

  pick(slate: Slate, id: string): Subject | undefined {
    return this.pool(slate).find(subject => subject.id === id);
  }

  /**
   * Teams are compared by identity, so the subject must come from the same season objects as the
   * games.
   */
  gamesOf(slate: Slate, subject: Subject): Game[] {
    const team = 'team' in subject ? subject.team : subject;
    return slate.games.filter(game => game.home === team || game.away === team);
  }

  /** A pick is locked once its first game of the slate has started. */
  isLocked(slate: Slate, subject: Subject, now: number): boolean {
    const [first] = this.gamesOf(slate, subject);
    return first !== undefined && hasStarted(first, now);
  }

  /**
   * A pick's fantasy points so far. They are cached, because rankings need them thousands of times.
   */
  pointsOf(slate: Slate, subject: Subject, now: number): number {
    // Points are reused within a quarter of a minute. From the slate's end on, all times share one
    // step.
    const step = now >= slate.end ? 'end' : Math.floor(now / (MINUTE / 4));
    const key = `${slate.sportsId}/${slate.day}/${slate.session}/${subject.id}/${step}`;
    let points = this.points.get(key);
    if (points === undefined) {
      // Bounds the memory. Dropped points are computed again when needed.
      if (this.points.size > 200_000) this.points.clear();
      const sum = this.gamesOf(slate, subject)
        .map(game => (this.season.box(game, now).lines.get(subject.id) ?? emptyLine).points)
        .reduce((total, value) => total + value, 0);
      points = roundPoints(sum);
      this.points.set(key, points);
    }
    return points;
  }

  /** A random valid lineup: within the salary and team caps and with no player twice. */
  randomPicks(slate: Slate, random: Random): Picks {
    const { lineupPositions, salaryCap = Number.POSITIVE_INFINITY } = slate.template;
    const able = this.candidatesFor(slate);
    // Attempts 0 to 19 count only if they keep the caps. Attempt 20 is returned unconditionally,
    // which ends the loop.
    for (let attempt = 0; ; attempt++) {
      const picks: Picks = new Map();
      const chosen = new Set<Subject>();
      lineupPositions.forEach(({ id }, place) => {
        // A function, because `chosen` grows with each slot.
        const free = () => able[place].filter(entry => !chosen.has(entry));
        let subject = random.pick(able[place]);
        if (chosen.has(subject)) subject = random.pick(free());
        // After 20 attempts over a cap, the cheapest players are used.
        if (attempt >= 20) subject = free().at(-1) ?? subject;
        picks.set(id, subject);
        chosen.add(subject);
      });
      const isValid = salaryOf(picks) <= salaryCap && mostOfOneTeam(picks) <= teamCapOf(slate);
      if (isValid || attempt >= 20) return picks;
    }
  }

  /** The candidates for each slot, most expensive first. Healthy starters are preferred. */
  private candidatesFor(slate: Slate): Subject[][] {
    let able = this.able.get(slate.id);
    if (!able) {
      const pool = this.pool(slate);
      const fit = pool.filter(
        entry => !('team' in entry) || (entry.starter && entry.injury?.status !== 'Out'),
      );
      able = slate.template.lineupPositions.map(({ sportsPosition }) => {
        // Filtering keeps the pool's order, on which `randomPicks` relies when it takes the last
        // entry as the cheapest.
        const among = (list: Subject[]) => list.filter(entry => fitsPlace(sportsPosition, entry));
        // With fewer than three fit candidates, the slot opens to reserves and injured players
        // too.
        return among(fit).length >= 3 ? among(fit) : among(pool);
      });
      this.able.set(slate.id, able);
    }
    return able;
  }

  private make(sportsId: number, day: number, session: number, index: number): Slate {
    // League 5, day 12, session 1 and template 2 give 5,000,000 + 501,200 + 10 + 2 = 5,501,212.
    // Session and template have one digit each, so an index above 9 would make ids collide.
    const id = sportsId * 1_000_000 + (day + DAY_ZERO) * 100 + session * 10 + index;
    const known = this.slates.get(id);
    if (known) return known;
    const games = this.season.on(sportsId, day).sessions[session];
    // Needs at least one game, as `Math.min` of nothing is Infinity.
    const slate: Slate = {
      id,
      sportsId,
      day,
      session,
      template: templatesOf[sportsId][index],
      games,
      start: Math.min(...games.map(game => game.start)),
      end: Math.max(...games.map(game => game.end)),
    };
    this.slates.set(id, slate);
    return slate;
  }
}

/**
 * A team's price comes from its strength: 0.5 gives 3000 + 30 * 100 = 6000.
 */
export const subjectSalary = (subject: Subject): number =>
  'team' in subject ? subject.salary : 3000 + Math.round(subject.strength * 60) * 100;

export const salaryOf = (picks: Picks): number =>
  [...picks.values()].reduce((sum, subject) => sum + subjectSalary(subject), 0);

/** How many players of one team a lineup may have. */
const teamCapOf = ({ sportsId, template }: Slate): number => {
  if (isEsports(sportsId)) return 3;
  return template.lineupPositions.length > 6 ? 4 : Number.POSITIVE_INFINITY;
};

/**
 * Picked teams are left out, so they don't count towards the cap. Without players the result is
 * -Infinity, which is within any cap.
 */
function mostOfOneTeam(picks: Picks): number {
  const teams = [...picks.values()].flatMap(subject => ('team' in subject ? subject.team : []));
  return Math.max(...teams.map(team => teams.filter(other => other === team).length));
}

export const fitsPlace = (place: string, subject: Subject): boolean =>
  'team' in subject ? fits(place, subject.position, subject.secondary) : fits(place, 'TEAM');

/**
 * True from one game below the league's largest session: if that has 8 games, 7 are enough.
 */
export const hasBigEvening = (slate: Slate): boolean => {
  const sessions = leagueTables[slate.sportsId].days.flat();
  return slate.games.length >= Math.max(...sessions.map(session => session.games)) - 1;
};
