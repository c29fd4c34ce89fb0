import type { ContestDto } from '@/foundation/records';

/** From the first fee to the second, both included; without a second one there is no limit. */
export type FeeRange = readonly [from: number, to?: number];

export type SortField =
  'curParticipant' | 'maxParticipant' | 'entryFee' | 'totalPrize' | 'winningPercentage';

export type SortDirection = 'asc' | 'desc';

export type Refinement = {
  onlyShowNotFull?: boolean;
  fee?: FeeRange;
  /** Sorts only together with a direction. */
  field?: SortField;
  direction?: SortDirection;
};

/** Of the rows that are there already; nothing is asked of the server. */
export function applyContestsDataRefinement(
  rows: readonly ContestDto[],
  { onlyShowNotFull, fee, field, direction }: Refinement,
): readonly ContestDto[] {
  let refined = rows;
  if (onlyShowNotFull) {
    refined = refined.filter(row => row.maxParticipant !== row.curParticipant);
  }
  if (fee) {
    const [from, to = Number.POSITIVE_INFINITY] = fee;
    refined = refined.filter(
      ({ entryFee }) => typeof entryFee !== 'number' || (entryFee >= from && entryFee <= to),
    );
  }
  if (field && direction) {
    const amountOf = (row: ContestDto) => row[field] ?? 0;
    refined = [...refined].sort((a, b) => amountOf(a) - amountOf(b));
    // Equal rows turn round as well.
    if (direction === 'desc') refined = [...refined].reverse();
  }
  return refined;
}
