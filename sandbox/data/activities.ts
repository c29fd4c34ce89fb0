import { DAY, HOUR } from '../core/clock';

/** The recharge activity is known by its id and its type. */
export const rechargeActivity = (now: number) => ({
  id: 10,
  activityType: 8,
  name: '充值返利',
  start: now - HOUR,
  end: now + 7 * DAY,
  activityRewards: [
    { name: '100', rewardAmount: 10 },
    { name: '500', rewardAmount: 60 },
    { name: '1000', rewardAmount: 150 },
  ],
});
