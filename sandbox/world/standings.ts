import { MINUTE } from '../core/clock';
import { Random } from '../core/random';
import { roundPoints } from '../data/scoring';
import type { Accounts, User } from './accounts';
import { type Contest, crowdOf, type Entry, isCelebrityRoom } from './contests';
import type { Lineups } from './lineups';
import { sharePrizes, toReward } from './prizes';
import type { Picks, Slates } from './slates';

/** One row of a contest's ranking. */
export type Standing = {
  id: number;
  user: User;
  picks: Picks;
  points: number;
  rank: number;
  prize: number;
  entry?: Entry;
};

type Rival = { id: number; user: User; picks: Picks };

/** A simulated entry's id is its contest's id times this, plus its index. */
const RIVALS_PER_CONTEST = 10_000;
export const FIRST_ENTRY = 900_000_001;

/** The percentage of a celebrity room's prize that the celebrity always gets. */
export const OWNER_SHARE = 10;

export class Standings {
  private readonly rivals = new Map<number, Rival[]>();
  private readonly tables = new Map<number, { key: string; table: Standing[] }>();

  constructor(
    private readonly slates: Slates,
    private readonly lineups: Lineups,
    private readonly accounts: Accounts,
    private readonly seed: number,
  ) {}

  /** All entries of the contest, best first. */
  of(contest: Contest, now: number): Standing[] {
    const { slate, entries } = contest;
    const crowd = crowdOf(contest, Math.min(now, slate.start));
    const step = now < slate.start ? 0 : now >= slate.end ? 'end' : Math.floor(now / (MINUTE / 4));
    const key = [step, entries.length, crowd, this.lineups.version(slate)].join('/');
    const known = this.tables.get(contest.id);
    if (known?.key === key) return known.table;
    const everybody = [
      ...entries.map(entry => ({
        id: entry.id,
        user: entry.user,
        picks: entry.lineup.picks,
        entry,
      })),
      ...this.rivalsOf(contest, crowd),
    ];
    const table = everybody.map(row => ({ ...row, points: this.points(contest, row.picks, now) }));
    // On equal points the lower entry id ranks higher.
    table.sort((a, b) => b.points - a.points || a.id - b.id);
    const ranked = table.map((row, index) => ({ ...row, rank: index + 1, prize: 0 }));
    givePrizes(contest, ranked);
    this.tables.set(contest.id, { key, table: ranked });
    return ranked;
  }

  /** The contest id of a simulated user's entry. */
  static contestOfRival(entryId: number): number {
    return Math.floor(entryId / RIVALS_PER_CONTEST);
  }

  private points({ slate }: Contest, picks: Picks, now: number): number {
    if (now < slate.start) return 0;
    let sum = 0;
    for (const subject of picks.values()) sum += this.slates.pointsOf(slate, subject, now);
    return roundPoints(sum);
  }

  private rivalsOf(contest: Contest, count: number): Rival[] {
    const rivals = this.rivals.get(contest.id) ?? [];
    this.rivals.set(contest.id, rivals);
    const others = this.accounts.invented.filter(user => user !== contest.celebrityUser);
    const users = new Random(this.seed, 'field', contest.id).shuffle(others);
    while (rivals.length < count) {
      const number = rivals.length;
      const random = new Random(this.seed, 'rival', contest.id, number);
      rivals.push({
        id: contest.id * RIVALS_PER_CONTEST + number,
        // The celebrity is the first to enter the room.
        user:
          number === 0 && contest.celebrityUser?.invented
            ? contest.celebrityUser
            : users[number % users.length],
        picks: this.slates.randomPicks(contest.slate, random),
      });
    }
    return rivals.slice(0, count);
  }
}

function givePrizes(contest: Contest, table: Standing[]): void {
  const celebrity = isCelebrityRoom(contest)
    ? table.find(row => row.user === contest.celebrityUser)
    : undefined;
  if (!celebrity) {
    const shares = sharePrizes(
      table.map(row => row.points),
      contest.payouts,
    );
    for (const [index, row] of table.entries()) row.prize = shares[index];
    return;
  }
  // Entries that beat the celebrity share the rest of the prize. An unbeaten celebrity shares it
  // with those who tied.
  const own = toReward((contest.prize * OWNER_SHARE) / 100);
  const better = table.filter(row => row.points > celebrity.points);
  const winners = better.length ? better : table.filter(row => row.points === celebrity.points);
  for (const row of winners) row.prize = toReward((contest.prize - own) / winners.length);
  celebrity.prize = toReward(celebrity.prize + own);
}
