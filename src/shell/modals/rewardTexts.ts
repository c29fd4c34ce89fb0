import { type LoginRewards, LoginRewardsView } from '@/service/state/popupUI';

/** The view modes of the reward dialog. */
export const ViewModes = LoginRewardsView;

const titles: { readonly [mode in LoginRewardsView]?: string } = {
  [ViewModes.Registration]: '恭喜完成注册获',
  [ViewModes.SignIn]: '每日登录奖励',
  [ViewModes.Invitee]: '恭喜获',
};

type Amount = { value: number; unit: string };

export const getRewardStr = (amounts: Amount[]): string =>
  amounts
    .filter(({ value }) => value)
    .map(({ value, unit }) => value + unit)
    .join('+');

/** Returns the reward card's title and amounts, or nothing for the modes without a card. */
export function buildReardStringArray({
  viewMode,
  pointReward = 0,
  couponReward = 0,
  shareReward = 0,
  shareCouponReward = 0,
}: LoginRewards): [title: string, amounts: string] | [] {
  const title = titles[viewMode];
  if (!title) return [];
  const amounts = getRewardStr([
    { value: pointReward, unit: '点券' },
    { value: couponReward, unit: '参赛券' },
    { value: shareReward, unit: '点券' },
    { value: shareCouponReward, unit: '参赛券' },
  ]);
  return [title, shareReward + shareCouponReward > 0 ? `${amounts}(好友邀请)` : amounts];
}
