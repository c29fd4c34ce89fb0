/** The state of an order in the mall or of a purchase. */
export enum RedeemStatus {
  Success = 1,
  Failure = 11,
  Refunded = 21,
  Processing = 101,
  Shipping = 102,
  PendingPayment = 111,
  Refunding = 121,
}

/** Kinds of items in the mall. There is no kind 2. */
export enum PurchasableItemType {
  WxRedPocket = 1,
  Ticket = 3,
  PhoneTopUp = 4,
  JDCard = 5,
  AlipayRedPocket = 6,
  Physical = 7,
  KogSkin = 8,
  YouKuMembershipCard = 9,
  IQiYiMembershipCard = 10,
  TencentVideoMembershipCard = 11,
  QQCoin = 12,
  ChinaMobileDataUsagePackage = 13,
  ChinaUnicomDataUsagePackage = 14,
  ChinaTelecomDataUsagePackage = 15,
}

export enum PaymentType {
  AlipayAPP = 1,
  WechatAPP = 2,
  AlipayWAP = 3,
  WechatWAP = 4,
  AppleIAP = 7,
}

/**
 * Ledger event types. The name gives the currency: a plain "Point" is tickets; "RedeemablePoint",
 * winner and mall events are gold coins; "Promotion" is coupons.
 */
export enum PointEventType {
  EnterContest = 1,
  ContestCanceledRefund = 2,
  WithdrawContest = 3,
  PointTopup = 4,
  NewUserRegistration = 5,
  DailySignin = 6,
  PointTopupPointmall = 7,
  ContestWinnerPoint = 8,
  ShareInvite = 9,
  ShareReg = 10,
  SystemReward = 11,
  EnterPrediction = 12,
  PredictionWinnerPoint = 13,
  PredictionCanceledRefund = 14,
  ContestWinnerPointRemoval = 15,
  EnterLotto = 16,
  LottoWinnerPoint = 17,
  LottoCanceledRefund = 18,

  ContestWinner = 101,
  PointmallRedemption = 102,
  PointmallRedemptionFailedRefund = 103,
  SystemRedeemableReward = 104,
  PredictionWinner = 105,
  ContestWinnerRemoval = 106,
  PredictionWinnerRemovoval = 107, // the services use this spelling
  EnterContestRedeemablePoint = 108,
  EnterPredictionRedeemablePoint = 109,
  WithDrawContestRedeemablePoint = 110,
  ContestCanceledRefundRedeemablePoint = 111,
  PredictionCanceledRefundRedeemablePoint = 112,
  ConvertIntoCurrencyGift = 113,
  EnterLottoRedeemablePoint = 114,
  LottoWinnerRedeemablePoint = 115,
  LottoCanceledRefundRedeemablePoint = 116,
  RedeemablePointConvert = 151,
  PresentGift = 152,
  ReceivedGift = 153,

  NewUserRegistrationPromotionReward = 201,
  DailySigninPromotionReward = 202,
  ShareInvitePromotionReward = 203,
  ShareRegPromotionReward = 204,
  SystemPromotionReward = 205,
  EnterContestPromotionPoint = 211,
  EnterPredictionPromotionPoint = 212,
  WithdrawContestPromotionPoint = 213,
  ContestCanceledRefundPromotionPoint = 214,
  PredictionCanceledRefundPromotionPoint = 215,
  EnterLottoPromotionPoint = 216,
  LottoWinnerPromotionPoint = 217,
  LottoCanceledRefundPromotionPoint = 218,
}

/** The ledger entries that move coupons. */
export const CouponEventTypes: readonly PointEventType[] = [
  PointEventType.NewUserRegistrationPromotionReward,
  PointEventType.DailySigninPromotionReward,
  PointEventType.ShareInvitePromotionReward,
  PointEventType.ShareRegPromotionReward,
  PointEventType.SystemPromotionReward,
  PointEventType.EnterContestPromotionPoint,
  PointEventType.EnterPredictionPromotionPoint,
  PointEventType.WithdrawContestPromotionPoint,
  PointEventType.ContestCanceledRefundPromotionPoint,
  PointEventType.PredictionCanceledRefundPromotionPoint,
  PointEventType.EnterLottoPromotionPoint,
  PointEventType.LottoWinnerPromotionPoint,
  PointEventType.LottoCanceledRefundPromotionPoint,
];
