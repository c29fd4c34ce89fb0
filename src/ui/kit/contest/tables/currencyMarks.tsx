import type { ReactElement } from 'react';
import { ContestRewardType, EntryFeeType } from '@/foundation/constants';
import type { CodeDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';

type Mark = { icon: ReactElement; name: string };
type Look = { width?: number; height?: number; tintColor?: string; backgroundColor?: string };

const marks = {
  ticket: ({ width, height, tintColor }: Look): Mark => ({
    icon: SvgIcons.blueTicket({ width, height, tintColor }),
    name: '点券',
  }),
  gold: (look: Look): Mark => ({ icon: SvgIcons.goldCoin(look), name: '金币' }),
  coupon: (look: Look): Mark => ({ icon: SvgIcons.coupon(look), name: '参赛券' }),
};

const feeMarks: Readonly<Record<number, ((look: Look) => Mark) | undefined>> = {
  [EntryFeeType.Coupon]: marks.coupon,
  [EntryFeeType.Ticket]: marks.ticket,
  [EntryFeeType.GoldCoin]: marks.gold,
};

const rewardMarks: Readonly<Record<number, ((look: Look) => Mark) | undefined>> = {
  [ContestRewardType.GoldCoin]: marks.gold,
  [ContestRewardType.Ticket]: marks.ticket,
};

/** Picks one of several fee types: gold coins, then tickets, then coupons. */
function pickFeeType(types: readonly CodeDto[]): EntryFeeType {
  const isListed = (type: EntryFeeType) => types.some(({ id }) => Number(id) === type);
  if (isListed(EntryFeeType.GoldCoin)) return EntryFeeType.GoldCoin;
  return isListed(EntryFeeType.Ticket) ? EntryFeeType.Ticket : EntryFeeType.Coupon;
}

/** The icon and name of an entry fee's currency. Both are undefined for an unknown type. */
export function getEntryFeeIcon(
  type?: number | readonly CodeDto[] | null,
  width?: number,
  height?: number,
  tintColor?: string,
  backgroundColor?: string,
): { entryFeeIcon?: ReactElement; entryFeeName?: string } {
  const only = Array.isArray(type) ? pickFeeType(type) : type;
  const mark = typeof only === 'number' ? feeMarks[only] : undefined;
  const { icon, name } = mark?.({ width, height, tintColor, backgroundColor }) ?? {};
  return { entryFeeIcon: icon, entryFeeName: name };
}

/** The icon and name of a prize's currency. Both are undefined for an unknown type. */
export function getRewardIcon(
  type?: number,
  width?: number,
  height?: number,
  tintColor?: string,
  backgroundColor?: string,
): { rewardIcon?: ReactElement; rewardName?: string } {
  const mark = typeof type === 'number' ? rewardMarks[type] : undefined;
  const { icon, name } = mark?.({ width, height, tintColor, backgroundColor }) ?? {};
  return { rewardIcon: icon, rewardName: name };
}
