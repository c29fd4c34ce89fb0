/** Picks the progress bar's reference entry, and positions its flag and runner. */
import type { ContestDto, ContestParticipantDto } from '@/foundation/records';
import { ws } from '@/ui/kit/units';

export const BAR_WIDTH = ws(596);
/** The minimum distance between the runner and the flag. */
const GAP = ws(100);

export type Reference = {
  showReferenceUserAtFlag?: boolean;
  referenceUserId?: number;
  referenceUserAvatarUrl?: string;
  referenceUserAwardPoint?: number;
  referenceUserFantasyPoint?: number;
};

/** Entries of equal rank keep their order; those without a rank come last. */
export const sortByRanking = (entries: readonly ContestParticipantDto[] = []) =>
  [...entries].sort((a, b) => (a.ranking ?? Number.MAX_VALUE) - (b.ranking ?? Number.MAX_VALUE));

/** The entry to beat: the room's celebrity, or else the lowest-ranked entry with a prize. */
export function getProgressReferenceUserInfo(
  contest: ContestDto,
  ranking: readonly ContestParticipantDto[],
): Reference {
  const { celebrityUser } = contest;
  if (celebrityUser) {
    return {
      showReferenceUserAtFlag: true,
      referenceUserId: celebrityUser.id,
      referenceUserAvatarUrl: celebrityUser.avatarUrl,
      referenceUserAwardPoint: contest.celebrityRewardPoint,
      referenceUserFantasyPoint: contest.celebrityFantasyPoint,
    };
  }
  const prizeOf = (row: ContestParticipantDto) => row.estimatedPoint || row.awardedPoint || 0;
  const lastPaid = ranking.findLast(row => prizeOf(row) > 0);
  if (!lastPaid) return {};
  return {
    showReferenceUserAtFlag: false,
    referenceUserId: lastPaid.id,
    referenceUserAvatarUrl: lastPaid.user?.avatarUrl,
    referenceUserAwardPoint: prizeOf(lastPaid),
    referenceUserFantasyPoint: lastPaid.fantasyPoint,
  };
}

type Scores = { reference?: number; own?: number; top?: number };

/** Returns the offsets of the flag and the runner from the bar's left end. */
export function placeFlagAndRunner({ reference, own, top }: Scores) {
  const leads = reference !== undefined && top !== undefined && reference > 0 && reference >= top;
  const flag = reference === 0 ? 30 : (leads ? 0.8 : 0.62) * BAR_WIDTH;
  if (own === reference) return { flag, runner: flag + ws(40) };

  let runner = 0;
  if (reference === 0 && own !== undefined && own > 0) runner = flag + 3 * GAP;
  else if (reference !== undefined && reference > 0) runner = (flag * (own ?? 0)) / reference;
  if (runner < flag) runner = Math.min(runner, flag - GAP);
  else if (runner > flag) runner = Math.max(runner, flag + GAP);
  if (runner >= BAR_WIDTH) runner = BAR_WIDTH - 20;
  return { flag, runner: runner <= 0 ? 10 : runner };
}
