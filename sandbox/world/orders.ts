import { randomBytes } from 'node:crypto';
import {
  PaymentType,
  PointEventType,
  RedeemStatus,
  PurchasableItemType as Type,
} from '@/foundation/codes/commerce';
import { DAY, dayOf, MINUTE } from '../core/clock';
import { type Fields, sameDigits } from '../core/input';
import { badRequest, notEnoughFunds } from '../core/problem';
import {
  itemById,
  packageById,
  REFUNDED_ITEM,
  REFUSED_ITEM,
  type TicketPackage,
} from '../data/mall';
import { rechargeBonusOf } from '../data/rewards';
import type { User } from './accounts';
import { type OrderField, readFields, refuse } from './orderFields';
import type { World } from './world';

/** Where an order was made: in the mall, or when buying tickets. */
export const Source = { Mall: 1, Recharge: 2, Apple: 3 } as const;

export type Order = {
  id: number;
  user: User;
  source: number;
  itemType: number;
  description: string;
  status: RedeemStatus;
  created: number;
  updated: number;
  coins?: number;
  price?: number;
  tickets?: number;
  payment?: PaymentType;
  receipt?: string;
  error?: string;
  activity?: { id: number; name: string };
  extras: { description: string; data: string }[];
  fields: OrderField[];
};

export const DAILY_RED_POCKETS = 3;
export const DAILY_QQ_COINS = 2;
/** Topping this phone up fails, and the coins come back. */
const UNREACHABLE_PHONE = '13800000000';

const redPockets: number[] = [Type.WxRedPocket, Type.AlipayRedPocket];
const memberships: number[] = [
  Type.YouKuMembershipCard,
  Type.IQiYiMembershipCard,
  Type.TencentVideoMembershipCard,
];

export class Orders {
  private readonly orders: Order[] = [];
  private readonly stock = new Map<number, number>();
  /** While this is set, orders stay unpaid whatever the wallets report. */
  paymentsFail = false;

  constructor(private readonly world: World) {}

  /** The latest first. */
  of(user: User, sources: number[]): Order[] {
    return this.orders
      .filter(order => order.user === user && sources.includes(order.source))
      .sort((a, b) => b.created - a.created || b.id - a.id);
  }

  find(user: User, id: number): Order | undefined {
    return this.orders.find(order => order.user === user && order.id === id);
  }

  stockOf(itemId: number): number {
    return this.stock.get(itemId) ?? itemById.get(itemId)?.inventoryOnHand ?? 0;
  }

  countToday(user: User, itemType: number): number {
    const types = redPockets.includes(itemType) ? redPockets : [itemType];
    const today = dayOf(this.world.clock.now());
    return this.of(user, [Source.Mall]).filter(
      order => types.includes(order.itemType) && dayOf(order.created) === today,
    ).length;
  }

  // The mall

  redeem(user: User, itemId: number, body: Fields): Order {
    const item = itemById.get(itemId);
    if (!item) throw refuse('商品已下架');
    if (itemId === REFUSED_ITEM) throw refuse('该商品仅限新用户兑换');
    const { points = 0, type } = item;
    const fields = readFields(type, user, body);
    this.checkLimit(user, type);
    if (user.coins < points) throw notEnoughFunds('金币不足');
    if (this.stockOf(itemId) <= 0) throw badRequest('商品已售罄');
    const now = this.world.clock.now();
    this.world.wallet.change(user, 'coins', -points, PointEventType.PointmallRedemption, now);
    this.stock.set(itemId, this.stockOf(itemId) - 1);
    const order = this.add(user, {
      source: Source.Mall,
      itemType: type,
      description: item.name,
      status: RedeemStatus.Processing,
      coins: points,
      fields,
      extras: itemId === REFUNDED_ITEM ? [] : codesFor(type),
    });
    if (itemId === REFUNDED_ITEM) {
      const reason = '发卡失败，金币已返还';
      this.refund(order, reason, now);
      throw badRequest(reason);
    }
    this.deliver(order, item.amount ?? 0);
    return order;
  }

  private checkLimit(user: User, type: number): void {
    const limit = redPockets.includes(type)
      ? DAILY_RED_POCKETS
      : type === Type.QQCoin
        ? DAILY_QQ_COINS
        : undefined;
    if (limit !== undefined && this.countToday(user, type) >= limit)
      throw refuse('已达到可兑换次数上限');
  }

  private deliver(order: Order, amount: number): void {
    const { agenda, wallet, clock } = this.world;
    const { itemType: type, user } = order;
    const now = clock.now();
    const atOnce = [Type.JDCard, Type.QQCoin, ...memberships];
    if (type === Type.Ticket)
      wallet.change(user, 'tickets', amount, PointEventType.PointTopupPointmall, now);
    if (type === Type.Ticket || atOnce.includes(type))
      this.finish(order, RedeemStatus.Success, now);
    else if (type === Type.Physical) {
      this.finish(order, RedeemStatus.Shipping, now);
      agenda.at(now + 3 * DAY, time => this.finish(order, RedeemStatus.Success, time));
    } else agenda.at(now + MINUTE, time => this.complete(order, time));
  }

  private complete(order: Order, time: number): void {
    const failed = order.fields.some(({ data }) => sameDigits(data, UNREACHABLE_PHONE));
    if (failed) this.refund(order, '充值失败，金币已返还', time);
    else this.finish(order, RedeemStatus.Success, time);
  }

  private refund(order: Order, reason: string, time: number): void {
    this.finish(order, RedeemStatus.Refunded, time);
    order.error = reason;
    const refund = PointEventType.PointmallRedemptionFailedRefund;
    this.world.wallet.change(order.user, 'coins', order.coins ?? 0, refund, time);
  }

  private finish(order: Order, status: RedeemStatus, time: number): void {
    order.status = status;
    order.updated = time;
  }

  // Buying tickets

  buy(user: User, itemId: number, payment: PaymentType): Order {
    const offer = this.packageOf(itemId, payment);
    return this.add(user, this.recharge(offer, payment, Source.Recharge));
  }

  /** A receipt is credited once, however often it is submitted. */
  buyWithReceipt(user: User, itemId: number, receipt: string): Order {
    const known = this.orders.find(order => order.receipt === receipt);
    if (known) {
      if (known.user !== user) throw badRequest('该凭证已被使用');
      return known;
    }
    const offer = this.packageOf(itemId, PaymentType.AppleIAP);
    const order = this.add(user, {
      ...this.recharge(offer, PaymentType.AppleIAP, Source.Apple),
      receipt,
    });
    this.confirm(order);
    return order;
  }

  byId(id: number): Order | undefined {
    return this.orders.find(order => order.id === id);
  }

  /** Marks an order as paid and credits it, after the wallet has reported the payment. */
  confirm(order: Order): void {
    if (order.status !== RedeemStatus.PendingPayment || this.paymentsFail) return;
    const { wallet, clock, activities } = this.world;
    const now = clock.now();
    this.finish(order, RedeemStatus.Success, now);
    wallet.change(order.user, 'tickets', order.tickets ?? 0, PointEventType.PointTopup, now);
    if (!order.activity || activities.length === 0) return;
    const bonus = rechargeBonusOf(order.tickets ?? 0);
    wallet.change(order.user, 'tickets', bonus, PointEventType.SystemReward, now, order.activity);
  }

  private packageOf(itemId: number, payment: PaymentType): TicketPackage {
    const offer = packageById.get(itemId);
    // Apple has taken the money before the order arrives, so a package may be disabled by then.
    const isSold = offer?.enabled || payment === PaymentType.AppleIAP;
    if (!offer || !isSold) throw badRequest('该充值项目不存在');
    if (!offer.paymentOptionsSet.includes(payment)) throw badRequest('不支持的支付方式');
    return offer;
  }

  private recharge(offer: TicketPackage, payment: PaymentType, source: number) {
    const { name, price, amount, activityRemark } = offer;
    return {
      source,
      payment,
      price,
      tickets: amount,
      itemType: Type.Ticket,
      description: name,
      status: RedeemStatus.PendingPayment,
      activity: this.world.activities.length ? (activityRemark as Order['activity']) : undefined,
      extras: [],
      fields: [],
    };
  }

  add(
    user: User,
    order: Omit<Order, 'id' | 'user' | 'created' | 'updated'>,
    now = this.world.clock.now(),
  ): Order {
    const added: Order = {
      ...order,
      id: 60_001 + this.orders.length,
      user,
      created: now,
      updated: now,
    };
    this.orders.push(added);
    return added;
  }
}

function codesFor(type: number): Order['extras'] {
  const code = () => randomBytes(8).toString('hex').toUpperCase();
  if (type === Type.JDCard) return [{ description: '京东密钥', data: code() }];
  if (!memberships.includes(type)) return [];
  return [
    { description: '激活码', data: code() },
    { description: '有效期', data: '30天' },
  ];
}
