import { EntryFeeType } from './codes/contests';
import type { ContestDto } from './records';

/** What is charged in each currency, and how much of it the user lacks. */
export type TotalCost = {
  totalCostCoupon: number;
  totalCostTicket: number;
  couponMissing: number;
  ticketsMissing: number;
};

export const canUseSpecificPoint = (
  contest: ContestDto | undefined,
  feeType: EntryFeeType,
): boolean => !!contest?.entryFeeTypesSet?.some(({ id }) => id === feeType);

/** The currency that a contest's fee is shown in. */
export const getEntryFeeType = (contest?: ContestDto): EntryFeeType | undefined =>
  canUseSpecificPoint(contest, EntryFeeType.Coupon)
    ? EntryFeeType.Coupon
    : contest?.entryFeeTypesSet?.[0]?.id;

/** The shortfall of a balance. An unknown balance has none. */
const getMissing = (cost: number, balance?: number | null) =>
  balance == null ? 0 : Math.round(Math.max(cost - balance, 0));

/**
 * Splits the fees between the user's coupons and tickets, contest by contest: coupons first, where
 * they are accepted.
 */
export function getTotalCost(
  contests: readonly ContestDto[],
  couponBalance?: number | null,
  ticketBalance?: number | null,
): TotalCost {
  const coupons = couponBalance ?? 0;
  let totalCostCoupon = 0;
  let totalCostTicket = 0;
  for (const contest of contests) {
    const fee = contest.entryFee ?? 0;
    if (!canUseSpecificPoint(contest, EntryFeeType.Coupon)) {
      totalCostTicket += fee;
    } else if (
      totalCostCoupon + fee <= coupons ||
      !canUseSpecificPoint(contest, EntryFeeType.Ticket)
    ) {
      totalCostCoupon += fee;
    } else {
      const part = Math.max(coupons - totalCostCoupon, 0);
      totalCostCoupon += part;
      totalCostTicket += fee - part;
    }
  }
  return {
    totalCostCoupon,
    totalCostTicket,
    couponMissing: getMissing(totalCostCoupon, couponBalance),
    ticketsMissing: getMissing(totalCostTicket, ticketBalance),
  };
}
