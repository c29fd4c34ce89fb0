import { DAY, HOUR } from '../core/clock';
import { rechargeBonusOf } from './rewards';

/** The recharge activity is known by its id and its type. */
export const rechargeActivity = (now: number) => ({
  id: 10,
  activityType: 8,
  name: '充值返利',
  start: now - HOUR,
  end: now + 7 * DAY,
  activityRewards: [100, 500, 1000].map(yuan => ({
    name: String(yuan),
    rewardAmount: rechargeBonusOf(yuan),
  })),
});
