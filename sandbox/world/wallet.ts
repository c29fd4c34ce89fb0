/*
 * Keeps users' balances of tickets, coins and coupons, with a ledger of the changes. A payment is
 * first divided among currencies by `split`, which also checks the funds, and then `change` books
 * each part. The caller keeps the returned payment, because `refund` needs it to give back the
 * same amounts. `Spending` and `Refunding` supply the ledger event for each currency.
 */
import { PointEventType } from '@/foundation/codes/commerce';
import { EntryFeeType } from '@/foundation/codes/contests';
import { badRequest, notEnoughFunds } from '../core/problem';
import type { User } from './accounts';

/**
 * These are also the names of the balance fields on `User`, which `change` reads and writes by
 * them.
 */
type Currency = 'tickets' | 'coins' | 'coupons';

type LedgerEntry = {
  userId: number;
  time: number;
  event: PointEventType;
  /**
   * Signed: negative when the user pays.
   */
  amount: number;
  activity?: { id: number; name: string };
};

/** The amounts paid, so that a refund can use the same currencies. */
export type Payment = Partial<Record<Currency, number>>;

const names: Partial<Record<PointEventType, string>> = {
  [PointEventType.EnterContest]: '参加竞赛',
  [PointEventType.ContestCanceledRefund]: '竞赛取消返还',
  [PointEventType.PointTopup]: '充值',
  [PointEventType.NewUserRegistration]: '新用户注册',
  [PointEventType.DailySignin]: '每日登录',
  [PointEventType.PointTopupPointmall]: '商城兑换点券',
  [PointEventType.ContestWinnerPoint]: '竞赛奖励',
  [PointEventType.ShareInvite]: '邀请好友奖励',
  [PointEventType.ShareReg]: '受邀注册奖励',
  [PointEventType.SystemReward]: '系统奖励',
  [PointEventType.EnterPrediction]: '参加竞猜',
  [PointEventType.PredictionWinnerPoint]: '竞猜奖励',
  [PointEventType.PredictionCanceledRefund]: '竞猜取消返还',
  [PointEventType.EnterLotto]: '参加超级乐透',
  [PointEventType.LottoWinnerPoint]: '超级乐透奖励',
  [PointEventType.ContestWinner]: '竞赛奖励',
  [PointEventType.PointmallRedemption]: '商城兑换',
  [PointEventType.PointmallRedemptionFailedRefund]: '兑换失败返还',
  [PointEventType.SystemRedeemableReward]: '系统奖励',
  [PointEventType.PredictionWinner]: '竞猜奖励',
  [PointEventType.EnterContestRedeemablePoint]: '参加竞赛',
  [PointEventType.ContestCanceledRefundRedeemablePoint]: '竞赛取消返还',
  [PointEventType.EnterPredictionRedeemablePoint]: '参加竞猜',
  [PointEventType.PredictionCanceledRefundRedeemablePoint]: '竞猜取消返还',
  [PointEventType.EnterLottoRedeemablePoint]: '参加超级乐透',
  [PointEventType.LottoWinnerRedeemablePoint]: '超级乐透奖励',
  [PointEventType.NewUserRegistrationPromotionReward]: '新用户注册赠券',
  [PointEventType.DailySigninPromotionReward]: '每日登录赠券',
  [PointEventType.ShareInvitePromotionReward]: '邀请好友赠券',
  [PointEventType.ShareRegPromotionReward]: '受邀注册赠券',
  [PointEventType.SystemPromotionReward]: '系统赠券',
  [PointEventType.EnterContestPromotionPoint]: '参加竞赛',
  [PointEventType.EnterPredictionPromotionPoint]: '参加竞猜',
  [PointEventType.EnterLottoPromotionPoint]: '参加超级乐透',
  [PointEventType.ContestCanceledRefundPromotionPoint]: '竞赛取消返还',
  [PointEventType.PredictionCanceledRefundPromotionPoint]: '竞猜取消返还',
};

/**
 * An event without an entry in `names` shows its enum key, found through the reverse mapping of
 * numeric enums.
 */
export const eventName = (event: PointEventType): string => names[event] ?? PointEventType[event];

/** The ledger event of each kind of purchase, by currency. */
export const Spending = {
  contest: {
    tickets: PointEventType.EnterContest,
    coins: PointEventType.EnterContestRedeemablePoint,
    coupons: PointEventType.EnterContestPromotionPoint,
  },
  prediction: {
    tickets: PointEventType.EnterPrediction,
    coins: PointEventType.EnterPredictionRedeemablePoint,
    coupons: PointEventType.EnterPredictionPromotionPoint,
  },
} as const;

/**
 * Has the same shape as `Spending`, so a payment's currencies select the matching refund events.
 */
export const Refunding = {
  contest: {
    tickets: PointEventType.ContestCanceledRefund,
    coins: PointEventType.ContestCanceledRefundRedeemablePoint,
    coupons: PointEventType.ContestCanceledRefundPromotionPoint,
  },
  prediction: {
    tickets: PointEventType.PredictionCanceledRefund,
    coins: PointEventType.PredictionCanceledRefundRedeemablePoint,
    coupons: PointEventType.PredictionCanceledRefundPromotionPoint,
  },
} as const;

/** All balance changes go through here, and each is recorded in the ledger. */
export class Wallet {
  private readonly ledger: LedgerEntry[] = [];

  /** The latest first. */
  entriesOf(user: User): LedgerEntry[] {
    // `filter` returns a new array, so the ledger keeps its order. Reversing matters because the
    // sort is stable: of two entries with the same time, the one recorded later comes first.
    return this.ledger
      .filter(entry => entry.userId === user.id)
      .reverse()
      .sort((a, b) => b.time - a.time);
  }

  change(
    user: User,
    currency: Currency,
    amount: number,
    event: PointEventType,
    time: number,
    activity?: LedgerEntry['activity'],
  ): void {
    // `split` can return a part of 0, which must not leave an empty line in the ledger.
    if (amount === 0) return;
    // Rounding to two decimals stops floating-point errors from piling up: 0.1 + 0.2 is stored as
    // 0.3.
    const balance = Math.round((user[currency] + amount) * 100) / 100;
    // Thrown before the balance or the ledger is touched. Exactly 0 is allowed.
    if (balance < 0) throw notEnoughFunds();
    user[currency] = balance;
    this.ledger.push({ userId: user.id, time, event, amount, activity });
  }

  /**
   * Pays with coupons first where they are accepted, then tickets. The payment is all or nothing.
   */
  pay(
    user: User,
    fee: number,
    feeTypes: readonly number[],
    events: Record<Currency, PointEventType>,
    time: number,
  ): Payment {
    // Throws if funds are short, before the first `change`, so coupons aren't taken when the
    // tickets don't suffice.
    const payment = this.split(user, fee, feeTypes);
    for (const currency of Object.keys(payment) as Currency[]) {
      this.change(user, currency, -(payment[currency] ?? 0), events[currency], time);
    }
    return payment;
  }

  /**
   * Expects what `pay` returned. Nothing here records that a payment was refunded, so the caller
   * must see to it that this runs once per payment.
   */
  refund(
    user: User,
    payment: Payment,
    events: Record<Currency, PointEventType>,
    time: number,
  ): void {
    for (const currency of Object.keys(payment) as Currency[]) {
      this.change(user, currency, payment[currency] ?? 0, events[currency], time);
    }
  }

  private split(user: User, fee: number, feeTypes: readonly number[]): Payment {
    const takes = (type: EntryFeeType) => feeTypes.includes(type);
    // Coins are used only where neither tickets nor coupons are accepted. In a mix they are
    // ignored, even if the user has enough of them.
    if (
      takes(EntryFeeType.GoldCoin) &&
      !takes(EntryFeeType.Ticket) &&
      !takes(EntryFeeType.Coupon)
    ) {
      if (user.coins < fee) throw notEnoughFunds('金币不足');
      return { coins: fee };
    }
    // With a fee of 10, 4 coupons and both types accepted, this takes 4 coupons and leaves 6 to
    // pay in tickets.
    const coupons = takes(EntryFeeType.Coupon) ? Math.min(fee, user.coupons) : 0;
    const tickets = fee - coupons;
    // Where coupons are accepted without tickets, the rest can't be paid, and the message states
    // how many coupons are lacking.
    if (tickets > 0 && takes(EntryFeeType.Coupon) && !takes(EntryFeeType.Ticket)) {
      throw badRequest(`参赛券不足, 缺少${tickets}`);
    }
    if (tickets > user.tickets) throw notEnoughFunds('点券不足，请先充值');
    return { coupons, tickets };
  }
}
