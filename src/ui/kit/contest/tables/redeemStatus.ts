import { RedeemStatus } from '@/foundation/constants';
import { colors } from '../../theme';
import type { Picture } from './sportTables';

type Look = { color: string; picture: Picture };

const waiting: Look = { color: colors.good, picture: require('@/assets/redeem-processing.png') };

const looks: Readonly<Record<number, Look | undefined>> = {
  [RedeemStatus.Success]: { color: '#bfc2c5', picture: require('@/assets/redeem-success.png') },
  [RedeemStatus.Refunded]: { color: '#e50707', picture: require('@/assets/redeem-refunded.png') },
  [RedeemStatus.Failure]: { color: '#e50707', picture: require('@/assets/redeem-failure.png') },
  [RedeemStatus.Processing]: waiting,
  [RedeemStatus.PendingPayment]: waiting,
  [RedeemStatus.Refunding]: waiting,
  [RedeemStatus.Shipping]: waiting,
};

/** The text colour for the status of a mall order. */
export const getPurchaseStatusColor = (status?: number): string =>
  looks[status ?? 0]?.color ?? colors.black;

export const getRedeemStatusImageSource = (status?: number): Picture | undefined =>
  looks[status ?? 0]?.picture;
