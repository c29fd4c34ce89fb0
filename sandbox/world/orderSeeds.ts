import { PurchasableItemType, RedeemStatus } from '@/foundation/codes/commerce';
import { DAY } from '../core/clock';
import type { User } from './accounts';
import { Source } from './orders';
import type { World } from './world';

/** Seeds past orders in every status. They don't affect the balance. */
export function seedOrders({ orders, clock }: World, user: User): void {
  const now = clock.now();
  const redeemed = (itemType: number, description: string, coins: number) => ({
    source: Source.Mall,
    itemType,
    description,
    coins,
    status: RedeemStatus.Success,
    extras: [],
    fields: [],
  });
  const { PhoneTopUp, JDCard, Physical, QQCoin, KogSkin, YouKuMembershipCard } =
    PurchasableItemType;
  const phone = [{ id: 1, data: user.phone ?? '' }];
  orders.add(user, { ...redeemed(PhoneTopUp, '10元话费', 10_000), fields: phone }, now - 21 * DAY);
  orders.add(
    user,
    {
      ...redeemed(PhoneTopUp, '30元话费', 29_000),
      fields: phone,
      status: RedeemStatus.Refunded,
      error: '充值失败，金币已返还',
    },
    now - 12 * DAY,
  );
  orders.add(
    user,
    {
      ...redeemed(JDCard, '5元京东卡', 5000),
      extras: [{ description: '京东密钥', data: '0C3A-7F21-90BE-51D4' }],
    },
    now - 6 * DAY,
  );
  orders.add(
    user,
    { ...redeemed(Physical, '比赛用篮球', 12_000), status: RedeemStatus.Shipping },
    now - 2 * DAY,
  );
  const { Failure, Processing, PendingPayment, Refunding } = RedeemStatus;
  const byDaysAgo = {
    17: { ...redeemed(QQCoin, '5个Q币', 5000), status: Failure, error: 'QQ号不存在' },
    9: { ...redeemed(YouKuMembershipCard, '优酷会员月卡', 11_000), status: Refunding },
    3: { ...redeemed(JDCard, '5元京东卡', 5000), status: PendingPayment },
    1: { ...redeemed(KogSkin, '限定皮肤', 6000), status: Processing },
  };
  for (const [days, order] of Object.entries(byDaysAgo)) {
    orders.add(user, order, now - Number(days) * DAY);
  }
}
