import type { LoginRewards } from '@/service/state/popupUI';
import { buildReardStringArray, ViewModes } from './rewardTexts';

const { Registration, SignIn, Invitee, Win, Hidden } = ViewModes;

test.each<[LoginRewards, string[]]>([
  [
    { viewMode: SignIn, pointReward: 5, shareReward: 10, shareCouponReward: 2 },
    ['每日登录奖励', '5点券+10点券+2参赛券(好友邀请)'],
  ],
  [
    { viewMode: Registration, pointReward: 20, couponReward: 1 },
    ['恭喜完成注册获', '20点券+1参赛券'],
  ],
  [{ viewMode: Invitee, shareReward: 10 }, ['恭喜获', '10点券(好友邀请)']],
  [{ viewMode: SignIn, pointReward: 0 }, ['每日登录奖励', '']],
  [{ viewMode: Win, winReward: 200, pointReward: 5 }, []],
  [{ viewMode: Hidden }, []],
])('%j', (rewards, lines) => {
  expect(buildReardStringArray(rewards)).toEqual(lines);
});
