import { CouponEventTypes, PointEventType as Event } from '@/foundation/constants';
import { icons } from '../../registries/icons';

type Picture = (typeof icons)['gift'];

/** The icons of ledger rows by event type. Gifts between users have none. */
const rows: [Picture, readonly Event[]][] = [
  [icons['clock-bold'], [Event.DailySignin]],
  [icons['share-bold'], [Event.ShareInvite, Event.ShareReg]],
  [
    icons['ticket-bold'],
    [
      Event.EnterContest,
      Event.ContestCanceledRefund,
      Event.WithdrawContest,
      Event.PointTopup,
      Event.NewUserRegistration,
      Event.PointTopupPointmall,
      Event.ContestWinnerPoint,
      Event.SystemReward,
      Event.EnterPrediction,
      Event.PredictionWinnerPoint,
      Event.PredictionCanceledRefund,
      Event.ContestWinnerPointRemoval,
      Event.EnterLotto,
      Event.LottoWinnerPoint,
      Event.LottoCanceledRefund,
    ],
  ],
  [
    icons['trophy-bold'],
    [
      Event.ContestWinner,
      Event.PredictionWinner,
      Event.ContestWinnerRemoval,
      Event.PredictionWinnerRemovoval,
      Event.ConvertIntoCurrencyGift,
      Event.EnterLottoRedeemablePoint,
      Event.LottoWinnerRedeemablePoint,
      Event.LottoCanceledRefundRedeemablePoint,
      Event.RedeemablePointConvert,
    ],
  ],
  [
    icons.gift,
    [
      Event.PointmallRedemption,
      Event.PointmallRedemptionFailedRefund,
      Event.SystemRedeemableReward,
    ],
  ],
  [icons['coupon-dark'], CouponEventTypes],
  [
    icons['coin-gold'],
    [
      Event.EnterContestRedeemablePoint,
      Event.EnterPredictionRedeemablePoint,
      Event.WithDrawContestRedeemablePoint,
      Event.ContestCanceledRefundRedeemablePoint,
      Event.PredictionCanceledRefundRedeemablePoint,
    ],
  ],
];

const pictures = new Map<number | undefined, Picture>(
  rows.flatMap(([picture, events]) => events.map(event => [event, picture] as const)),
);

export const getTicketIcon = (event?: number): Picture | undefined => pictures.get(event);
