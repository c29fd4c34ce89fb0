import { VictoryStatus } from '@/foundation/codes/contests';
import { DAY } from '../core/clock';
import { leagueTables } from '../data/leagues';
import { roundPoints, type Statistic } from '../data/scoring';
import type { Line } from './boxScore';
import type { Player, Team } from './players';
import type { Game, Season } from './season';

export type PastGame = { game: Game; line: Line };

type SeasonSummary = {
  average: number;
  /** Games in which the player took part. */
  played: number;
  won: number;
  total: Statistic;
};

type Kept<T> = { value: T; until: number };

/** The players' recent form, cached until their team's next game ends. */
export class Form {
  private readonly teamGames = new Map<Team, Kept<Game[]>>();
  private readonly logs = new Map<Player | Team, Kept<PastGame[]>>();
  private readonly summaries = new Map<Player | Team, Kept<SeasonSummary>>();

  constructor(private readonly season: Season) {}

  /** The season's games so far, latest first, including those that the player sat out. */
  log(subject: Player | Team, now: number): PastGame[] {
    const team = 'team' in subject ? subject.team : subject;
    return this.keep(this.logs, subject, now, team, games =>
      games.flatMap(game => {
        const line = this.season.box(game, game.end).lines.get(subject.id);
        const before = 'team' in subject && game.day < -(subject.newcomerSince ?? 1000);
        return line && !before ? [{ game, line }] : [];
      }),
    );
  }

  summary(subject: Player | Team, now: number): SeasonSummary {
    const team = 'team' in subject ? subject.team : subject;
    return this.keep(this.summaries, subject, now, team, () => {
      const played = this.log(subject, now).filter(entry => entry.line.played);
      const total: Statistic = {};
      for (const { line } of played) {
        for (const field in line.statistic)
          total[field] = (total[field] ?? 0) + line.statistic[field];
      }
      const points = played.reduce((sum, entry) => sum + entry.line.points, 0);
      return {
        average: played.length ? roundPoints(points / played.length) : 0,
        played: played.length,
        won: played.filter(({ game }) => this.hasWon(team, game)).length,
        total,
      };
    });
  }

  resultOf(team: Team, game: Game, now: number): VictoryStatus | undefined {
    if (now < game.end) return undefined;
    const { home, away } = this.season.box(game, now);
    if (home === away) return VictoryStatus.DRAW;
    return home > away === (game.home === team) ? VictoryStatus.WIN : VictoryStatus.LOSE;
  }

  private hasWon(team: Team, game: Game): boolean {
    return this.resultOf(team, game, game.end) === VictoryStatus.WIN;
  }

  private keep<Key, T>(
    cache: Map<Key, Kept<T>>,
    key: Key,
    now: number,
    team: Team,
    make: (games: Game[]) => T,
  ): T {
    const kept = cache.get(key);
    if (kept && now < kept.until) return kept.value;
    const games = this.gamesOf(team, now);
    const value = make(games.value);
    cache.set(key, { value, until: games.until });
    return value;
  }

  private gamesOf(team: Team, now: number): Kept<Game[]> {
    const kept = this.teamGames.get(team);
    if (kept && now < kept.until) return kept;
    const from = now - leagueTables[team.sportsId].history * DAY;
    const own = this.season
      .gamesBetween(team.sportsId, from, now + 4 * DAY)
      .filter(game => (game.home === team || game.away === team) && !game.calledOff);
    const next = own.find(game => game.end > now);
    const value = own.filter(game => game.end <= now).reverse();
    const found = { value, until: next?.end ?? now + DAY };
    this.teamGames.set(team, found);
    return found;
  }
}
