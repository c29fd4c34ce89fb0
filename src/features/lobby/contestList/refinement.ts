import type { ContestDto } from '@/foundation/records';

/** An inclusive range of entry fees. Without `to` it has no upper limit. */
export type FeeRange = readonly [from: number, to?: number];

export type SortField =
  'curParticipant' | 'maxParticipant' | 'entryFee' | 'totalPrize' | 'winningPercentage';

export type SortDirection = 'asc' | 'desc';

export type Refinement = {
  onlyShowNotFull?: boolean;
  fee?: FeeRange;
  /** Ignored unless `direction` is set too. */
  field?: SortField;
  direction?: SortDirection;
};

/** Filters and sorts the loaded contests on the device, without a request. */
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
    // Reversing, unlike a descending sort, also flips the order of equal rows.
    if (direction === 'desc') refined = [...refined].reverse();
  }
  return refined;
}
