import { DAY, HOUR } from '../core/clock';
import { rechargeBonusOf } from './rewards';

/** The app recognises the recharge activity by this id and type. */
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
