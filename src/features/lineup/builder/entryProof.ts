/** Compares the user's entries before and after a request whose response was lost. */
import { ContestType } from '@/foundation/codes/contests';
import { isUserDefinedContest } from '@/foundation/contestRules';
import type { LineupPick, UserContestDto } from '@/foundation/records';
import { getOpenEntries } from '@/service/endpoints/userContests';
import { type Read, unknownOutcome } from '@/shell/screen/payment';

type Entries = readonly UserContestDto[];

export const readEntries = (read: Read) => read(getOpenEntries, {});

const UNKNOWN = '无法确认是否参赛成功，请先查看我的赛事';

/**
 * Returns a matching entry if more entries match now than before. Counts are compared instead of
 * ids, because a pending match gets a new id when an opponent joins.
 */
export function findAdded(
  before: Entries | undefined,
  after: Entries,
  test: (entry: UserContestDto) => boolean,
): UserContestDto | undefined {
  const found = after.filter(test);
  if (!before) {
    if (found.length) throw unknownOutcome(UNKNOWN);
    return undefined;
  }
  if (found.length <= before.filter(test).length) return undefined;
  return found.find(({ id }) => !before.some(old => old.id === id)) ?? found[0];
}

export const contestIdOf = (entry: UserContestDto) => entry.contestId ?? entry.contest?.id;

export const isOneAgainstOne = (entry: UserContestDto) =>
  isUserDefinedContest(entry) || entry.contest?.contestType === ContestType.HeadToHead;

export const isAmongFriends = (entry: UserContestDto) =>
  entry.contest?.contestType === ContestType.Customize;

export const hasPicks = ({ lineupPositions }: UserContestDto, picks: Record<string, LineupPick>) =>
  Object.entries(picks).every(
    ([id, { playerUniqueId }]) => lineupPositions?.[id]?.playerUniqueId === playerUniqueId,
  );
