/*
 * Signs users in and registers them, by phone with an SMS code or a password, or through a social
 * account. Raw request fields pass through `readPhone`, `readPassword` and `readSocial`, which
 * reject bad input. The `waiting` set links the calls: `sendCode` puts a phone in it, `checkCode`
 * only tests it, and a flow that succeeds with a code removes the phone, so a refused attempt can
 * be repeated with the same code. Rewards are paid through the world's wallet.
 */
import { BindUserTypeMapping, SocialPlatform } from '@/foundation/codes/account';
import { PointEventType } from '@/foundation/codes/commerce';
import { dayOf, MINUTE } from '../core/clock';
import type { Fields } from '../core/input';
import { integer, sameDigits, text } from '../core/input';
import { badRequest, Codes, notFound, Problem } from '../core/problem';
import { daily, INVITATION_LIMIT, invitee, inviter, testPhones, welcome } from '../data/rewards';
import { faceUrl, hashPassword, matchesPassword, type SocialAccount, type User } from './accounts';
import type { World } from './world';

/** The SMS code for every phone. */
const SMS_CODE = '123456';

const WECHAT = BindUserTypeMapping[SocialPlatform.Wechat];
const QQ = BindUserTypeMapping[SocialPlatform.QQ];
/** By account type, as in `BindUserTypeMapping`. */
const networks: Record<number, string> = { 1: '微信', 2: 'QQ', 3: '微博' };

/** Sign-in and registration, by phone or through a social network. */
export class SignIn {
  /** Phones with an unused SMS code. */
  private readonly waiting = new Set<number>();

  constructor(private readonly world: World) {}

  /**
   * The refusal comes before the phone is added, so the `noCode` test phone can't pass `checkCode`
   * later.
   */
  sendCode(phone: string): void {
    const digits = readPhone(phone);
    if (sameDigits(digits, testPhones.noCode)) throw badRequest('验证码发送过于频繁，请稍后再试');
    this.waiting.add(Number(digits));
  }

  /**
   * Leaves the phone in `waiting`. The caller removes it once its own checks have passed.
   */
  checkCode(phone: unknown, code: unknown): void {
    const isRight = this.waiting.has(Number(readPhone(phone))) && sameDigits(code, SMS_CODE);
    if (!isRight) throw badRequest('验证码错误或已过期');
  }

  login(body: Fields): User {
    if (body.type) return this.bySocial(body);
    const user = this.world.accounts.byPhone(readPhone(body.phone));
    if (body.password !== undefined) {
      // An unknown phone and a wrong password give the same message, so this reply doesn't tell
      // them apart.
      if (!user || !matchesPassword(String(body.password), user.password))
        throw badRequest('手机号或密码错误');
      return user;
    }
    // Comes before the unknown-phone error, so that error is reached only with a right code.
    this.checkCode(body.phone, body.vcode);
    // The code stays valid, because the app registers an unknown phone with it.
    if (!user) throw notFound('该手机号尚未注册');
    this.waiting.delete(Number(user.phone));
    return user;
  }

  private bySocial(body: Fields): User {
    const { type, account } = readSocial(body);
    const user = this.world.accounts.bySocial(type, account.key);
    if (!user) throw notFound('该账号尚未注册');
    // This error has its own code, because the account exists and `bindPhone` can still give it a
    // phone.
    if (!user.phone) {
      throw new Problem(403, '请先绑定手机号', Codes.ThirdPartyAccountWithoutPhone);
    }
    return user;
  }

  /**
   * Every check runs before the account is created, so a refused request leaves no account behind.
   */
  register(body: Fields): { user: User; rewards: Record<string, number> } {
    this.checkCode(body.phone, body.vcode);
    const phone = readPhone(body.phone);
    if (this.world.accounts.byPhone(phone)) throw new Problem(409, '该手机号已注册');
    const social = body.type ? readSocial(body) : undefined;
    if (social) this.refuseTaken(social.type, social.account.key);
    // The password is optional here, and `resetPassword` can set one later.
    const password = body.password === undefined ? undefined : readPassword(body.password);
    const now = this.world.clock.now();
    const user = this.world.accounts.create({
      phone,
      password,
      registered: now,
      ...(social && { nick: social.account.nick, social: { [social.type]: social.account } }),
    });
    this.waiting.delete(Number(phone));
    return { user, rewards: this.welcome(user) };
  }

  /** Adds a phone to a social account that has none, or the social account to the phone's owner. */
  bindPhone(body: Fields): { user: User; rewards: Record<string, number> } {
    this.checkCode(body.phone, body.vcode);
    const phone = readPhone(body.phone);
    const { type, account } = readSocial(body);
    const { accounts } = this.world;
    // Four cases follow. If neither exists, it is an error. A social user alone gets the phone, a
    // phone owner alone gets the social account, and if both exist, the owner takes the social
    // account over.
    const [social, owner] = [accounts.bySocial(type, account.key), accounts.byPhone(phone)];
    // Also refuses a social account that is already bound to this very phone.
    if (social?.phone) throw badRequest(`该${networks[type]}账号已绑定手机号`);
    if (owner?.social[type]) throw badRequest(`该手机号已绑定其他${networks[type]}账号`);
    if (!owner && !social) throw notFound('该账号尚未注册');
    this.waiting.delete(Number(phone));
    if (owner) {
      // Unlinked from the phoneless user first, so that the social account doesn't belong to two
      // users.
      if (social) delete social.social[type];
      owner.social[type] = account;
      return { user: owner, rewards: noRewards };
    }
    // Can't be undefined: without an owner, a missing social user has thrown above.
    const user = social as User;
    user.phone = phone;
    return { user, rewards: this.welcome(user) };
  }

  bindSocial(user: User, body: Fields): void {
    const { type, account } = readSocial(body);
    // Binding the same account again is no error, and it schedules nothing a second time.
    if (user.social[type]?.key === account.key) return;
    if (user.social[type]) throw badRequest(`您已绑定${networks[type]}账号`);
    this.refuseTaken(type, account.key);
    user.social[type] = account;
    // Simulates the user following the official WeChat account, which red pockets require.
    this.world.agenda.at(this.world.clock.now() + MINUTE, () => {
      // `account` is the object stored in `user.social`, so the id appears there a minute later on
      // the world's clock.
      account.paymentOpenId = `open-${account.key}`;
    });
  }

  resetPassword(body: Fields): void {
    this.checkCode(body.phone, body.vcode);
    const user = this.world.accounts.byPhone(body.phone);
    if (!user) throw notFound('该手机号尚未注册');
    user.password = hashPassword(readPassword(body.password));
    this.waiting.delete(Number(user.phone));
  }

  /** Rewards the first check-in of a day, and reports the coins won since the last check-in. */
  daily(user: User) {
    const now = this.world.clock.now();
    const today = dayOf(now);
    const isFirst = user.signedInOn !== today;
    // Read before the reset, because wins are reported once: a second call returns 0 unless more
    // were won in between.
    const won = user.newWins;
    user.newWins = 0;
    if (isFirst) {
      user.signedInOn = today;
      const { wallet } = this.world;
      wallet.change(user, 'tickets', daily.tickets, PointEventType.DailySignin, now);
      wallet.change(user, 'coupons', daily.coupons, PointEventType.DailySigninPromotionReward, now);
    }
    // Won coins are rounded to one decimal, so 12.34 is reported as 12.3.
    return {
      hasDailySignin: isFirst,
      awardedPoint: isFirst ? daily.tickets : 0,
      awardedPromotionPoint: isFirst ? daily.coupons : 0,
      shareRegRewardPoint: 0,
      shareRegRewardPromotionPoint: 0,
      recentlyWonRedeemablePoint: Math.round(won * 10) / 10,
    };
  }

  /** Claims an invitation code and rewards both users. */
  claimInvitation(user: User, code: string): number {
    const { accounts, wallet, clock } = this.world;
    if (user.inviterId) throw badRequest('您已经领取过邀请奖励');
    const friend = accounts.byInviteCode(code);
    if (!friend) throw badRequest('邀请码不存在');
    if (friend === user) throw badRequest('不能使用自己的邀请码');
    const now = clock.now();
    user.inviterId = friend.id;
    user.invitedAt = now;
    wallet.change(user, 'tickets', invitee.tickets, PointEventType.ShareReg, now);
    wallet.change(user, 'coupons', invitee.coupons, PointEventType.ShareRegPromotionReward, now);
    // This user is counted too, as `inviterId` is already set. If the limit were 10, the tenth
    // invitation would still pay the friend and the eleventh would not. The invitee is paid either
    // way.
    const invited = [...accounts.all].filter(other => other.inviterId === friend.id);
    if (invited.length <= INVITATION_LIMIT) {
      wallet.change(friend, 'tickets', inviter.tickets, PointEventType.ShareInvite, now);
      wallet.change(
        friend,
        'coupons',
        inviter.coupons,
        PointEventType.ShareInvitePromotionReward,
        now,
      );
    }
    return invitee.tickets;
  }

  private welcome(user: User): Record<string, number> {
    // This test phone gets neither a balance change nor a ledger entry.
    if (sameDigits(user.phone, testPhones.noRewards)) return noRewards;
    const { wallet, clock } = this.world;
    const { tickets, coupons } = welcome;
    const now = clock.now();
    wallet.change(user, 'tickets', tickets, PointEventType.NewUserRegistration, now);
    wallet.change(user, 'coupons', coupons, PointEventType.NewUserRegistrationPromotionReward, now);
    return { ...noRewards, current_point: tickets, current_promotion_point: coupons };
  }

  /**
   * Doesn't ask who holds the account, so `bindSocial` must deal with the user's own link first.
   */
  private refuseTaken(type: number, key: string): void {
    if (this.world.accounts.bySocial(type, key)) {
      throw badRequest(`该${networks[type]}账号已绑定其他用户`);
    }
  }
}

/**
 * Several replies share this object, so copy it, as `welcome` does, and don't change it in place.
 */
const noRewards = {
  current_point: 0,
  share_register_point: 0,
  current_promotion_point: 0,
  share_register_promotion_point: 0,
};

/**
 * Drops everything but digits before the check, so spaces and dashes are accepted. A leading +86
 * is not: it leaves 13 digits.
 */
function readPhone(value: unknown): string {
  const digits = text(value, 'phone').replace(/\D/g, '');
  if (!/^1\d{10}$/.test(digits)) throw badRequest('请输入正确的手机号');
  return digits;
}

function readPassword(value: unknown): string {
  if (typeof value !== 'string' || value.length < 6 || value.length > 64) {
    throw badRequest('密码长度应为6到64位');
  }
  return value;
}

/** WeChat sends a code; QQ and Weibo send a token and a user id. */
function readSocial(body: Fields): { type: number; account: SocialAccount } {
  const type = integer(body.type, 'type', 1, 3);
  const id = type === WECHAT ? body.code : type === QQ ? body.openId : body.weiboUserId;
  const key = text(id, 'code');
  // Called for its check alone, as the token isn't kept.
  if (type !== WECHAT) text(body.accessToken, 'accessToken', { max: 2000 });
  // Gives the same key the same nick each time: "ab" gives 97 + 98 = 195. "ba" gives 195 too, so
  // only the key identifies an account.
  const number = [...key].reduce((sum, sign) => sum + sign.charCodeAt(0), 0);
  return {
    type,
    account: { key, nick: `${networks[type]}用户${number}`, avatarUrl: faceUrl(number) },
  };
}
