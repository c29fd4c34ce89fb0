import { ContestRewardType } from '@/foundation/codes/contests';
import { blueTicket, goldCoin } from '@/ui/icons/currency';

export const RewardIcon = ({ rewardType }: { rewardType?: number }) =>
  rewardType === ContestRewardType.GoldCoin ? goldCoin({ width: 18, height: 18 }) : blueTicket({});
