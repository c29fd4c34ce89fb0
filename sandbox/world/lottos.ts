import { PointEventType } from '@/foundation/codes/commerce';
import { EntryFeeType } from '@/foundation/codes/contests';
import { LottoStatus } from '@/foundation/codes/guessGames';
import { SportsIdMap } from '@/foundation/codes/sports';
import { MINUTE } from '../core/clock';
import { badRequest, Codes, found, Problem } from '../core/problem';
import { Random } from '../core/random';
import type { User } from './accounts';
import {
  fitsPlace,
  hasBigEvening,
  type Picks,
  type Slate,
  type Subject,
  subjectSalary,
} from './slates';
import type { World } from './world';

export type Winner = { user: User; amount: number; lineupId: number };

/** One lottery period: an evening's games and the users who bet on picking its best six players. */
export type Lotto = {
  id: number;
  slate: Slate;
  users: Set<User>;
  /** The jackpot carried over from earlier periods. */
  carried: number;
  crowd: number;
  isCanceled?: boolean;
  best?: Picks;
  /** The winners, computed on first use. */
  winners?: Winner[];
};

export const LOTTO_FEE = 1;
export const FEE_RATIO = 5;
export const BASE_PRIZE = 5000;
const CALCULATING_TIME = 60 * MINUTE;
const FIRST_LOTTO = 901;
/** How long a real entrant's result stays on top before the next period opens. */
const RESULT_TIME = 60 * MINUTE;
const PERIODS_KEPT = 22;
/** The number of simulated winners, cycling through the periods. */
const LUCKY_COUNTS = [0, 1, 4];
/** How many days of past periods exist at start-up. */
const DAYS_OF_HISTORY = 50;

const events = {
  tickets: PointEventType.EnterLotto,
  coins: PointEventType.EnterLottoRedeemablePoint,
  coupons: PointEventType.EnterLottoPromotionPoint,
};

export class Lottos {
  private readonly lottos = new Map<number, Lotto>();

  constructor(private readonly world: World) {}

  find(id: number): Lotto {
    return found(this.lottos.get(id), '本期乐透不存在');
  }

  /**
   * The current period, then those before it, the latest first. A period that a real user has
   * entered stays current until an hour after its result; otherwise the next opens at its start.
   */
  get all(): Lotto[] {
    const now = this.world.clock.now();
    const known = [...this.lottos.values()].sort((a, b) => a.slate.start - b.slate.start);
    const next = known.findIndex(({ slate, users }) =>
      users.size > 0 ? slate.end + CALCULATING_TIME + RESULT_TIME > now : slate.start > now,
    );
    return known
      .slice(0, next < 0 ? undefined : next + 1)
      .reverse()
      .slice(0, PERIODS_KEPT);
  }

  openHistory(until: number): void {
    for (let day = until - DAYS_OF_HISTORY; day < until; day++) this.openDay(day);
  }

  /** Opens a period for a big NBA evening, over its six-player lineup template. */
  openDay(day: number): void {
    const { slates, seed, agenda } = this.world;
    const slate = slates
      .on(SportsIdMap.NBA, day)
      .find(entry => entry.template.lineupPositions.length === 6 && hasBigEvening(entry));
    if (!slate) return;
    const random = new Random(seed, 'lotto', day);
    const id = FIRST_LOTTO + this.lottos.size;
    const carried = random.integer(0, 4) * 800;
    const lotto: Lotto = { id, slate, users: new Set(), carried, crowd: random.integer(150, 900) };
    this.lottos.set(id, lotto);
    agenda.at(slate.end + CALCULATING_TIME, time => this.settle(lotto, time));
  }

  /** When the period's status changes next. */
  nextMoment({ slate }: Lotto, now: number): number | undefined {
    return [slate.start, slate.end, slate.end + CALCULATING_TIME].find(time => time > now);
  }

  status({ slate, isCanceled }: Lotto): LottoStatus {
    if (isCanceled) return LottoStatus.Canceled;
    const now = this.world.clock.now();
    if (now < slate.start) return LottoStatus.Initial;
    if (now < slate.end) return LottoStatus.Started;
    return now < slate.end + CALCULATING_TIME ? LottoStatus.Calculating : LottoStatus.Completed;
  }

  participants({ users, crowd }: Lotto): number {
    return users.size + crowd;
  }

  prize(lotto: Lotto): number {
    return BASE_PRIZE + lotto.carried + this.participants(lotto) * LOTTO_FEE * FEE_RATIO;
  }

  enter(user: User, lotto: Lotto): void {
    const { wallet, lineups, clock } = this.world;
    if (this.status(lotto) !== LottoStatus.Initial) throw badRequest('本期已截止');
    if (lotto.users.has(user)) throw badRequest('您已参加本期评选');
    if (lineups.of(user.id, lotto.slate.id).length === 0) {
      throw new Problem(400, '今天您还没有阵容可参加', Codes.NoLineupForLotto);
    }
    wallet.pay(user, LOTTO_FEE, [EntryFeeType.Ticket], events, clock.now());
    lotto.users.add(user);
  }

  /** All entrants who picked the best six players share the pool. */
  winnersOf(lotto: Lotto): Winner[] {
    if (lotto.winners) return lotto.winners;
    const { lineups, accounts, seed } = this.world;
    const names = new Set(this.bestOf(lotto).values());
    const own = [...lotto.users].flatMap(user => {
      const lineup = lineups
        .of(user.id, lotto.slate.id)
        .find(({ picks }) => [...picks.values()].every(subject => names.has(subject)));
      return lineup ? [{ user, lineupId: lineup.id }] : [];
    });
    const random = new Random(seed, 'lotto winners', lotto.id);
    const lucky = random
      .shuffle([...accounts.invented])
      .slice(0, LUCKY_COUNTS[lotto.id % LUCKY_COUNTS.length])
      .map(user => ({ user, lineupId: 0 }));
    const winners = [...own, ...lucky];
    const amount = Math.floor(this.prize(lotto) / Math.max(winners.length, 1));
    lotto.winners = winners.map(winner => ({ ...winner, amount }));
    return lotto.winners;
  }

  private settle(lotto: Lotto, time: number): void {
    // Without real entrants there is nothing to pay, and the winners are computed on demand.
    if (lotto.users.size === 0) return;
    for (const { user, amount } of this.winnersOf(lotto)) {
      if (!lotto.users.has(user)) continue;
      const event = PointEventType.LottoWinnerRedeemablePoint;
      this.world.wallet.change(user, 'coins', amount, event, time);
      user.newWins += amount;
    }
  }

  /** The lineup with the most points that fits the salary cap. */
  bestOf(lotto: Lotto): Picks {
    lotto.best ??= this.bestPicks(lotto.slate);
    return lotto.best;
  }

  private bestPicks(slate: Slate): Picks {
    const { slates } = this.world;
    const { lineupPositions, salaryCap = Number.POSITIVE_INFINITY } = slate.template;
    const ranked = slates
      .pool(slate)
      .map(subject => ({
        subject,
        points: slates.pointsOf(slate, subject, slate.end),
        salary: subjectSalary(subject),
      }))
      .sort((a, b) => b.points - a.points);
    const able = lineupPositions.map(({ sportsPosition }) =>
      ranked.filter(({ subject }) => fitsPlace(sportsPosition, subject)),
    );
    let best: Subject[] = [];
    let most = -1;
    // Tries the candidates of each slot, the best first. `potential` is the most that the open slots
    // could add, so a branch ends as soon as it can't beat the best lineup so far.
    const fill = (chosen: Subject[], points: number, money: number, potential: number) => {
      const candidates = able[chosen.length];
      if (!candidates) {
        best = chosen;
        most = points;
        return;
      }
      const rest = potential - candidates[0].points;
      for (const entry of candidates) {
        if (points + entry.points + rest <= most) return;
        if (entry.salary > money || chosen.includes(entry.subject)) continue;
        fill([...chosen, entry.subject], points + entry.points, money - entry.salary, rest);
      }
    };
    const potential = able.reduce((sum, [first]) => sum + first.points, 0);
    fill([], 0, salaryCap, potential);
    return new Map(lineupPositions.map(({ id }, place) => [id, best[place]]));
  }
}
