/** The operator's gifts, in tickets and coupons. */
export const welcome = { tickets: 100, coupons: 50 };
export const invitee = { tickets: 5, coupons: 3 };
export const inviter = { tickets: 5, coupons: 3 };
export const daily = { tickets: 5, coupons: 2 };

/** The bonus on a recharge during the recharge activity: a tenth of the amount. */
export const rechargeBonusOf = (amount: number) => Math.round(amount / 10);

/** More invitations than this earn nothing. */
export const INVITATION_LIMIT = 20;

/** Phone numbers that trigger a failed SMS code or a registration without gifts. */
export const testPhones = {
  noCode: '13900000001',
  noRewards: '13900000000',
};
