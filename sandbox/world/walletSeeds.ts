import {
  PaymentType,
  PointEventType,
  PurchasableItemType,
  RedeemStatus,
} from '@/foundation/codes/commerce';
import { DAY, HOUR, MINUTE } from '../core/clock';
import { rechargeBonusOf } from '../data/rewards';
import type { User } from './accounts';
import { Source } from './orders';
import type { World } from './world';

const rechargeBonus = { id: 1, name: '充值返利' };
const signInWeek = { id: 1, name: '连续登录礼包' };

const recharges = [
  { daysAgo: 27, price: 6, payment: PaymentType.AppleIAP },
  { daysAgo: 22, price: 128, payment: PaymentType.AlipayAPP, status: RedeemStatus.Failure },
  { daysAgo: 21, price: 68, payment: PaymentType.AlipayAPP },
  { daysAgo: 15, price: 30, payment: PaymentType.WechatAPP, activity: rechargeBonus },
  { daysAgo: 4, price: 30, payment: PaymentType.WechatAPP, status: RedeemStatus.PendingPayment },
];

/** Earlier recharges and coupon gifts. Each was spent the same day, so the balances stay as they are. */
export function seedWalletHistory({ orders, wallet, clock }: World, user: User): void {
  const ago = (days: number) => clock.now() - days * DAY - ((days * 37) % 300) * MINUTE;

  for (const { daysAgo, status = RedeemStatus.Success, ...recharge } of recharges) {
    const time = ago(daysAgo);
    const tickets = recharge.price * 10;
    const order = {
      ...recharge,
      source: recharge.payment === PaymentType.AppleIAP ? Source.Apple : Source.Recharge,
      itemType: PurchasableItemType.Ticket,
      description: `${tickets}点券`,
      status,
      tickets,
      extras: [],
      fields: [],
    };
    orders.add(user, order, time);
    if (status !== RedeemStatus.Success) continue;
    const bonus = recharge.activity ? rechargeBonusOf(tickets) : 0;
    wallet.change(user, 'tickets', tickets, PointEventType.PointTopup, time);
    wallet.change(user, 'tickets', bonus, PointEventType.SystemReward, time, recharge.activity);
    wallet.change(user, 'tickets', -tickets - bonus, PointEventType.EnterContest, time + HOUR);
  }

  for (let daysAgo = 12; daysAgo > 5; daysAgo -= 1) {
    const time = ago(daysAgo);
    const activity = daysAgo === 6 ? signInWeek : undefined;
    const gift = activity ? 50 : 10;
    wallet.change(user, 'coupons', gift, PointEventType.DailySigninPromotionReward, time, activity);
    wallet.change(user, 'coupons', -gift, PointEventType.EnterContestPromotionPoint, time + HOUR);
  }
}
