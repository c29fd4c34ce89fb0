import {
  ContestRewardType,
  ContestType,
  CustomizeType,
  EntryFeeType,
  UserDefinedContestType,
} from '@/foundation/codes/contests';
import type { ContestTemplateDto } from '@/foundation/records';
import type { User } from './accounts';
import type { Contest } from './contests';
import type { Lineup } from './lineups';
import type { Picks, Slate } from './slates';
import { type Payment, Spending } from './wallet';
import type { World } from './world';

type Wager = Required<ContestTemplateDto> & { rewardType: { id: number; name: string } };

/** A one-against-one entry that is waiting for an opponent. */
export type PendingMatch = {
  id: number;
  user: User;
  slate: Slate;
  wager: Wager;
  lineup: Lineup;
  payment: Payment;
  time: number;
};

const coins = { id: ContestRewardType.GoldCoin, name: '金币' };
const tickets = { id: ContestRewardType.Ticket, name: '点券' };

/** Fee and prize of each offer. */
export const wagers: Wager[] = [
  { fee: 2, amount: 3.6, rewardType: coins },
  { fee: 10, amount: 18, rewardType: coins },
  { fee: 50, amount: 90, rewardType: coins },
  { fee: 100, amount: 180, rewardType: tickets },
  { fee: 500, amount: 900, rewardType: coins },
].map(({ fee, ...wager }, index) => ({
  ...wager,
  id: index + 1,
  type: { id: UserDefinedContestType.HeadToHead, name: '1vs1' },
  entryFee: fee,
}));

const FIRST_MATCH = 700_001;

export class Matchmaking {
  private readonly waiting = new Map<number, PendingMatch>();
  private nextId = FIRST_MATCH;

  constructor(private readonly world: World) {}

  find(id: number): PendingMatch | undefined {
    return this.waiting.get(id);
  }

  of(user: User): PendingMatch[] {
    return [...this.waiting.values()].filter(match => match.user === user);
  }

  /** How many offers wait on each slate. */
  counts(sportsId: number): Record<number, number> {
    const counts: Record<number, number> = {};
    for (const { slate } of this.waiting.values()) {
      if (slate.sportsId === sportsId) counts[slate.id] = (counts[slate.id] ?? 0) + 1;
    }
    return counts;
  }

  offer(user: User, slate: Slate, wager: Wager, picks: Picks): PendingMatch {
    const { clock, wallet, lineups, agenda } = this.world;
    const time = clock.now();
    const payment = wallet.pay(user, wager.entryFee, [EntryFeeType.Ticket], Spending.contest, time);
    const lineup = lineups.save(user.id, slate, picks);
    const match = { id: this.nextId++, user, slate, wager, lineup, payment, time };
    this.waiting.set(match.id, match);
    const rival = [...this.waiting.values()].find(
      other => other.slate === slate && other.wager === wager && other.user !== user,
    );
    if (rival) this.begin(match, rival);
    // Otherwise a simulated opponent joins halfway to the start.
    else agenda.at((time + slate.start) / 2, () => this.begin(match));
    return match;
  }

  /** Creates the match's contest. Without a real rival a simulated user is the opponent. */
  begin(match: PendingMatch, rival?: PendingMatch): Contest | undefined {
    if (!this.waiting.has(match.id)) return undefined;
    const { contests, entries, clock } = this.world;
    const { slate, wager } = match;
    const contest = contests.open(
      slate,
      {
        type: ContestType.HeadToHead,
        name: `1VS1 赢家获得${wager.amount}${wager.rewardType.name}`,
        customize: CustomizeType.HeadToHeadMatching,
        fee: wager.entryFee,
        places: 2,
        prize: wager.amount,
        reward: wager.rewardType.id,
        shares: { kind: 'places', percent: [100] },
        crowd: rival ? 0 : 1,
        guaranteed: true,
      },
      clock.now(),
    );
    for (const side of rival ? [rival, match] : [match]) {
      this.waiting.delete(side.id);
      entries.add(side.user, contest, side.lineup, side.payment);
    }
    entries.schedule(contest);
    return contest;
  }
}
