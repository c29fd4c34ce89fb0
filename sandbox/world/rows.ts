import { ContestStatus } from '@/foundation/codes/contests';
import type { User } from './accounts';
import { type Entry, statusOf } from './contests';
import type { PendingMatch } from './matchmaking';
import type { World } from './world';

/** An entry or a pending match in the user's contest list, with its sort keys. */
export type Row = {
  start: number;
  end: number;
  time: number;
  id: number;
  status: number;
  entry?: Entry;
  match?: PendingMatch;
};

/** The tab of each contest status: 1 upcoming, 2 live, 3 completed. */
const sections: Record<number, number> = {
  [ContestStatus.Upcoming]: 1,
  [ContestStatus.Full]: 1,
  [ContestStatus.Live]: 2,
  [ContestStatus.Completed]: 3,
  [ContestStatus.Canceled]: 3,
};

export function rowsOf(world: World, user: User): Row[] {
  const now = world.clock.now();
  const entries = world.entries.of(user).map(entry => {
    const { start, end } = entry.contest.slate;
    const status = statusOf(entry.contest, now);
    return { start, end, time: entry.time, id: entry.id, status, entry };
  });
  const matches = world.matchmaking.of(user).map(match => {
    const { start, end } = match.slate;
    return { start, end, time: match.time, id: match.id, status: ContestStatus.Upcoming, match };
  });
  return [...entries, ...matches];
}

export function countRows(rows: Row[]): Record<number, number> {
  const counts: Record<number, number> = { 1: 0, 2: 0, 3: 0 };
  for (const { status } of rows) counts[sections[status]]++;
  return counts;
}
