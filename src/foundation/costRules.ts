import { EntryFeeType } from './codes/contests';
import type { ContestDto } from './records';

/** What is charged in each currency, and how much of it the user lacks. */
export type TotalCost = {
  totalCostCoupon: number;
  totalCostTicket: number;
  totalCostCoin: number;
  couponMissing: number;
  ticketsMissing: number;
  coinsMissing: number;
};

/** A contest, as far as its fee's currency depends on it. */
export type Priced = Pick<ContestDto, 'entryFeeTypesSet'>;

export const canUseSpecificPoint = (contest: Priced | undefined, feeType: EntryFeeType): boolean =>
  !!contest?.entryFeeTypesSet?.some(({ id }) => id === feeType);

/** Whether a contest takes gold coins alone. */
export const isPaidInCoins = (contest?: Priced): boolean =>
  canUseSpecificPoint(contest, EntryFeeType.GoldCoin) &&
  !canUseSpecificPoint(contest, EntryFeeType.Coupon) &&
  !canUseSpecificPoint(contest, EntryFeeType.Ticket);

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
 * they are accepted. Gold coins pay only where nothing else is accepted.
 */
export function getTotalCost(
  contests: readonly ContestDto[],
  couponBalance?: number | null,
  ticketBalance?: number | null,
  coinBalance?: number | null,
): TotalCost {
  const coupons = couponBalance ?? 0;
  let totalCostCoupon = 0;
  let totalCostTicket = 0;
  let totalCostCoin = 0;
  for (const contest of contests) {
    const fee = contest.entryFee ?? 0;
    if (isPaidInCoins(contest)) {
      totalCostCoin += fee;
    } else if (!canUseSpecificPoint(contest, EntryFeeType.Coupon)) {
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
    totalCostCoin,
    couponMissing: getMissing(totalCostCoupon, couponBalance),
    ticketsMissing: getMissing(totalCostTicket, ticketBalance),
    coinsMissing: getMissing(totalCostCoin, coinBalance),
  };
}

/** The toast for a shortage that no recharge can end. */
export function getShortageText({ couponMissing, coinsMissing }: TotalCost): string | undefined {
  if (couponMissing > 0) return `参赛券不足, 缺少${couponMissing}`;
  return coinsMissing > 0 ? `金币不足, 缺少${coinsMissing}` : undefined;
}
