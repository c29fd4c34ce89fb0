import { ContestRewardType } from '@/foundation/constants';
import { blueTicket, goldCoin } from '@/ui/icons/currency';

/** The icon function of a prize's currency. Any type but gold coins counts as tickets. */
export const getRewardMark = (rewardTypeId?: number) =>
  rewardTypeId === ContestRewardType.GoldCoin ? goldCoin : blueTicket;
