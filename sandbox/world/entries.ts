import { PointEventType } from '@/foundation/codes/commerce';
import { ContestRewardType, ContestStatus, ContestType } from '@/foundation/codes/contests';
import type { SportsGroupsMap } from '@/foundation/codes/sports';
import { badRequest, found, type Problem } from '../core/problem';
import { groupOf } from '../data/leagues';
import type { User } from './accounts';
import {
  type Contest,
  type Entry,
  isVisibleTo,
  participantsOf,
  SETTLING_TIME,
  statusOf,
} from './contests';
import type { Lineup } from './lineups';
import { type Picks, type Slate, salaryOf } from './slates';
import { FIRST_ENTRY } from './standings';
import { type Payment, Refunding, Spending } from './wallet';
import type { World } from './world';

/** A user stops being a beginner in a sports group after this many entries. */
const BEGINNERS_CONTESTS = 50;
/** In a poison room nearly all of the salary must be spent. */
const POISON_LEFTOVER = 500;

export const CONTEST_FULL = '竞赛人数已满';

/** Contest entries: entering, lineup changes, cancellation and settlement. */
export class Entries {
  private readonly entries = new Map<number, Entry>();
  private nextId = FIRST_ENTRY;

  constructor(private readonly world: World) {}

  find(id: number): Entry | undefined {
    return this.entries.get(id);
  }

  of(user: User): Entry[] {
    return [...this.entries.values()].filter(entry => entry.user === user);
  }

  countIn(user: User, contest: Contest): number {
    return contest.entries.filter(entry => entry.user === user).length;
  }

  isBeginner(user: User, group: SportsGroupsMap): boolean {
    const own = this.of(user).filter(entry => groupOf(entry.contest.slate.sportsId) === group);
    return own.length < BEGINNERS_CONTESTS && !user.veteranIn.includes(group);
  }

  /**
   * Validates first and then writes, all synchronously. So concurrent requests can't pay twice for
   * one entry or overfill the contest.
   */
  enter(user: User, contest: Contest, picks: Picks, password?: unknown): Entry {
    const now = this.world.clock.now();
    const problem = this.obstacle(user, contest, picks, password);
    if (problem) throw problem;
    const payment = this.world.wallet.pay(
      user,
      contest.fee,
      contest.feeTypes,
      Spending.contest,
      now,
    );
    const lineup = this.world.lineups.save(user.id, contest.slate, picks);
    return this.add(user, contest, lineup, payment);
  }

  /** Adds an entry that is already paid for. */
  add(
    user: User,
    contest: Contest,
    lineup: Lineup,
    payment: Payment,
    time = this.world.clock.now(),
  ): Entry {
    const entry: Entry = { id: this.nextId++, contest, user, lineup, payment, time };
    contest.entries.push(entry);
    this.entries.set(entry.id, entry);
    return entry;
  }

  private obstacle(
    user: User,
    contest: Contest,
    picks: Picks,
    password: unknown,
  ): Problem | undefined {
    const now = this.world.clock.now();
    const status = statusOf(contest, now);
    if (!ContestStatus.IsUpcoming(status)) return badRequest('竞赛已开始或已取消，不能参加');
    if (contest.password && contest.password !== password) return badRequest('房间密码错误');
    if (!isVisibleTo(contest, user)) return badRequest('该竞赛仅限受邀的好友参加');
    const own = this.countIn(user, contest);
    const limit = contest.celebrityUser === user ? 1 : contest.entriesPerUser;
    if (own >= limit) return badRequest('您已达到该竞赛的参赛次数上限');
    if (participantsOf(contest, now) >= contest.places) return badRequest(CONTEST_FULL);
    if (
      contest.type === ContestType.Noob &&
      !this.isBeginner(user, groupOf(contest.slate.sportsId))
    ) {
      return badRequest('该竞赛仅限新手参加');
    }
    const left = (contest.slate.template.salaryCap ?? 0) - salaryOf(picks);
    return contest.type === ContestType.PoisonRoom && left > POISON_LEFTOVER
      ? badRequest(`毒奶房的剩余工资不能高于${POISON_LEFTOVER}`)
      : undefined;
  }

  /** Gives these entries a new lineup. Other entries that shared the old one keep it. */
  changeLineup(entries: Entry[], picks: Picks): void {
    const { lineups } = this.world;
    for (const entry of entries)
      entry.lineup = lineups.save(entry.user.id, entry.contest.slate, picks);
  }

  using(lineup: Lineup): Entry[] {
    return [...this.entries.values()].filter(entry => entry.lineup === lineup);
  }

  /**
   * Filters the entries whose lineup may change: before the start all that aren't canceled,
   * afterwards only those in late-swap contests.
   */
  editable(entries: Entry[], late: boolean): Entry[] {
    const now = this.world.clock.now();
    const able = entries.filter(({ contest }) => {
      const status = statusOf(contest, now);
      const swapping = late && contest.lateSwap && status === ContestStatus.Live;
      return ContestStatus.IsUpcoming(status) || swapping;
    });
    if (entries.length > 0 && able.length === 0)
      throw badRequest('竞赛已开始或已取消，不能修改阵容');
    return able;
  }

  /** Puts a contest's start and settlement on the agenda. */
  schedule(contest: Contest): void {
    const { agenda } = this.world;
    agenda.at(contest.slate.start, time => {
      if (participantsOf(contest, time - 1) < contest.needed) this.cancel(contest, time);
    });
    agenda.at(contest.slate.end + SETTLING_TIME, time => this.settle(contest, time));
  }

  cancel(contest: Contest, time: number): void {
    if (contest.state !== 'open') return;
    contest.state = 'canceled';
    for (const { user, payment } of contest.entries) {
      this.world.wallet.refund(user, payment, Refunding.contest, time);
    }
  }

  private settle(contest: Contest, time: number): void {
    if (contest.state !== 'open') return;
    contest.state = 'settled';
    // Without real entries there is nothing to pay.
    if (contest.entries.length === 0) return;
    const inCoins = contest.reward === ContestRewardType.GoldCoin;
    const event = inCoins ? PointEventType.ContestWinner : PointEventType.ContestWinnerPoint;
    for (const { entry, prize } of this.world.standings.of(contest, time)) {
      if (!entry) continue;
      entry.award = prize;
      this.world.wallet.change(entry.user, inCoins ? 'coins' : 'tickets', prize, event, time);
      if (inCoins) entry.user.newWins += prize;
    }
  }

  /** Returns the slate, or throws if it is unknown or has started. */
  openSlate(id: number): Slate {
    const slate = found(this.world.slates.find(id), '场次不存在');
    if (this.world.clock.now() >= slate.start) throw badRequest('该场次已开始');
    return slate;
  }
}
