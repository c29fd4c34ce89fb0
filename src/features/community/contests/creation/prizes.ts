/*
 * Holds the fee and payout choices of a custom contest and turns a choice into amounts and texts.
 * `calculatePrizes` does the arithmetic; `constructTitle` and `describeShares` pick a wording by
 * payout type and take their computed figures from it.
 */
import { ContestRewardType, PrizePayoutType } from '@/foundation/codes/contests';
import type { CustomContestCreationDto } from '@/foundation/records';

/** What the creator chooses about fees and prizes. */
export type Wager = Pick<CustomContestCreationDto, 'entryFee' | 'prizePayoutDto' | 'rewardType'>;

/** `payoutPercentage` is the share of all fees that is paid out. */
export type Stakes = Wager & { participants: number; payoutPercentage: number };

export const entryFees = [2, 5, 10, 20, 50, 100];

/**
 * Percentages of the pool by rank, adding up to 100. The first must stay the winner's, because
 * `bestOfTopThree` reads it.
 */
const TOP_THREE_SHARES = [50, 30, 20];

export const payoutOptions = [
  {
    label: '第1名有奖',
    minParticipants: 2,
    payout: { allocation: '100', prizePayoutType: PrizePayoutType.First },
  },
  {
    label: '前3名有奖',
    minParticipants: 3,
    payout: { allocation: TOP_THREE_SHARES.join(), prizePayoutType: PrizePayoutType.TopFew },
  },
  {
    label: '前50%均分',
    minParticipants: 2,
    payout: { allocation: '50', prizePayoutType: PrizePayoutType.PercentageEqually },
  },
];

/** Amounts are rounded as whole tenths: `toFixed(1)` would turn 10.35 into 10.3. */
export function calculatePrizes({ participants, entryFee, payoutPercentage, rewardType }: Stakes) {
  // 10 participants paying 5 at 90% give 450 tenths: a pool of 45 and a best top-three prize of
  // 22.5. An odd count rounds the upper half up, so 5 participants give 3 winners.
  const tenths = Math.round((participants * entryFee * payoutPercentage) / 10);
  return {
    pool: tenths / 10,
    bestOfTopThree: Math.round((tenths * TOP_THREE_SHARES[0]) / 100) / 10,
    upperHalf: Math.round(participants / 2),
    unit: rewardType === ContestRewardType.GoldCoin ? '金币' : '点券',
  };
}

export function constructTitle(stakes: Stakes): string {
  const { pool, bestOfTopThree, upperHalf, unit } = calculatePrizes(stakes);
  switch (stakes.prizePayoutDto?.prizePayoutType) {
    case PrizePayoutType.First:
      return `第1名${pool}${unit}`;
    case PrizePayoutType.TopFew:
      return `最高${bestOfTopThree}${unit}：前3名有奖`;
    case PrizePayoutType.PercentageEqually:
      return `前${upperHalf}名均分奖池`;
    // No payout has been chosen yet, so there is no title.
    default:
      return '';
  }
}

/** Describes the payout, one line for each share of the pool. */
export function describeShares(stakes: Stakes): string[] {
  switch (stakes.prizePayoutDto?.prizePayoutType) {
    case PrizePayoutType.TopFew:
      return TOP_THREE_SHARES.map((share, index) => `第${index + 1}名 奖池${share}%`);
    case PrizePayoutType.PercentageEqually:
      return [`前${calculatePrizes(stakes).upperHalf}名平分奖池`];
    // Covers both the winner-takes-all payout and a payout not chosen yet.
    default:
      return ['第1名包揽全部奖励'];
  }
}
