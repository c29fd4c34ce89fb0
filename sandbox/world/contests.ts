import {
  ContestRewardType,
  ContestStatus,
  ContestType,
  CustomizeType,
  EntryFeeType,
} from '@/foundation/codes/contests';
import { DAY, MINUTE } from '../core/clock';
import { Random } from '../core/random';
import {
  bigEvening,
  type Recipe,
  type Shares,
  shortLineups,
  smallEvening,
  superstars,
} from '../data/contests';
import { contestTags } from '../data/tags';
import type { Accounts, User } from './accounts';
import type { Lineup } from './lineups';
import { splitPool, toReward } from './prizes';
import { hasBigEvening, type Slate, type Slates } from './slates';
import type { Payment } from './wallet';

/** A real user's entry. */
export type Entry = {
  id: number;
  contest: Contest;
  user: User;
  lineup: Lineup;
  payment: Payment;
  time: number;
  /** Set when the contest is settled. */
  award?: number;
};

export type Contest = Omit<Recipe, 'tags' | 'shares' | 'feeTypes' | 'entries'> & {
  id: number;
  slate: Slate;
  feeTypes: EntryFeeType[];
  entriesPerUser: number;
  reward: ContestRewardType;
  /** The prizes by rank. */
  payouts: number[];
  tags: (typeof contestTags)[keyof typeof contestTags][];
  customize: CustomizeType;
  createdBy?: User;
  created: number;
  invited: Set<number>;
  /** The contest is canceled if it has fewer participants at its start. */
  needed: number;
  celebrityUser?: User;
  entries: Entry[];
  state: 'open' | 'settled' | 'canceled';
};

type ContestPlan = Recipe &
  Partial<Pick<Contest, 'customize' | 'createdBy' | 'invited' | 'needed'>>;

const FIRST_CONTEST = 10_001;
/** The delay between the end of the last game and the settlement. */
export const SETTLING_TIME = 15 * MINUTE;

export class Contests {
  private readonly contests = new Map<number, Contest>();
  private nextId = FIRST_CONTEST;

  constructor(
    private readonly slates: Slates,
    private readonly accounts: Accounts,
    private readonly seed: number,
  ) {}

  find(id: number): Contest | undefined {
    return this.contests.get(id);
  }

  get all(): Contest[] {
    return [...this.contests.values()];
  }

  /** Contests that haven't begun, the next one first. Full ones are shown too. */
  joinable(now: number, user?: User): Contest[] {
    return this.all
      .filter(
        contest => ContestStatus.IsUpcoming(statusOf(contest, now)) && isVisibleTo(contest, user),
      )
      .sort((a, b) => a.slate.start - b.slate.start || a.id - b.id);
  }

  /** Opens the usual contests of one day of a league. */
  openDay(sportsId: number, day: number): Contest[] {
    return this.slates
      .on(sportsId, day)
      .flatMap(slate =>
        recipesFor(slate).map(recipe => this.open(slate, recipe, slate.start - 2 * DAY)),
      );
  }

  open(slate: Slate, plan: ContestPlan, created: number): Contest {
    const { shares, entries, tags, ...recipe } = plan;
    const id = this.nextId++;
    const random = new Random(this.seed, 'contest', id);
    const contest: Contest = {
      invited: new Set(),
      customize: CustomizeType.NotCustom,
      needed: plan.guaranteed ? 1 : Math.max(2, Math.ceil(plan.places / 2)),
      ...recipe,
      id,
      slate,
      created,
      feeTypes: plan.feeTypes ?? [EntryFeeType.Ticket],
      reward: plan.reward ?? ContestRewardType.GoldCoin,
      entriesPerUser: entries ?? 1,
      payouts: payoutsOf(plan.prize, plan.places, shares),
      tags: (tags ?? []).map(name => contestTags[name]),
      celebrityUser: plan.celebrity ? random.pick(this.accounts.invented) : undefined,
      entries: [],
      state: 'open',
    };
    this.contests.set(id, contest);
    return contest;
  }
}

function recipesFor(slate: Slate): Recipe[] {
  if (slate.template.salaryCap === undefined) return superstars;
  const ordinary = slate.id % 10 === 0;
  if (!ordinary) return shortLineups;
  return hasBigEvening(slate) ? bigEvening : smallEvening;
}

function payoutsOf(prize: number, places: number, shares: Shares): number[] {
  if (shares.kind === 'places') return splitPool(prize, shares.percent.slice(0, places));
  const winners = Math.max(1, Math.round((places * shares.percent) / 100));
  return Array<number>(winners).fill(toReward(prize / winners));
}

/**
 * How many simulated users have entered. They join gradually until the start, and never displace a
 * real user.
 */
export function crowdOf(contest: Contest, now: number): number {
  const { places, crowd, created, slate, entries } = contest;
  const passed = Math.min(Math.max((now - created) / (slate.start - created), 0), 1);
  const come = crowd >= 1 ? places : Math.ceil(places * crowd * (0.5 + passed / 2));
  return Math.max(0, Math.min(crowd === 0 ? 0 : come, places - entries.length));
}

export const participantsOf = (contest: Contest, now: number): number =>
  contest.entries.length + crowdOf(contest, now);

export function statusOf(contest: Contest, now: number): number {
  if (contest.state === 'canceled') return ContestStatus.Canceled;
  if (now >= contest.slate.end) return ContestStatus.Completed;
  if (now >= contest.slate.start) return ContestStatus.Live;
  const full = participantsOf(contest, now) >= contest.places;
  return full ? ContestStatus.Full : ContestStatus.Upcoming;
}

/** A private contest is visible only to its creator and the invited users. */
export function isVisibleTo(contest: Contest, user?: User): boolean {
  if (contest.customize !== CustomizeType.CustomPrivate) return true;
  return user !== undefined && (contest.createdBy === user || contest.invited.has(user.id));
}

export const isCelebrityRoom = (contest: Contest) => contest.type === ContestType.CelebrityRoom;
