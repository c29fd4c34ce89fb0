import { PointEventType as Event } from '@/foundation/constants';
import type { PointLogDto } from '@/foundation/records';

/** The sign of an entry comes from this list, never from its amount. */
const debitKinds = new Set<number | undefined>([
  Event.EnterContest,
  Event.EnterPrediction,
  Event.ContestWinnerPointRemoval,
  Event.EnterLotto,
  Event.PointmallRedemption,
  Event.ContestWinnerRemoval,
  Event.PredictionWinnerRemovoval,
  Event.EnterContestRedeemablePoint,
  Event.EnterPredictionRedeemablePoint,
  Event.EnterLottoRedeemablePoint,
  Event.PresentGift,
  Event.EnterContestPromotionPoint,
  Event.EnterPredictionPromotionPoint,
  Event.EnterLottoPromotionPoint,
]);

/** An entry of the service's log as a row shows it. */
export type LedgerEntry = {
  time: PointLogDto['createdTime'];
  label?: string;
  /** The `PointEventType` whose icon is shown. */
  shownKind?: number;
  amount: number;
  isDeduction: boolean;
};

export const isActivity = ({ activityRemark }: Pick<PointLogDto, 'activityRemark'>) =>
  activityRemark?.id === 1;

const isCoinKind = (kind = 0) => kind > 100 && kind <= 200;

function toEntry(log: PointLogDto): LedgerEntry {
  const kind = log.pointEventType?.id;
  const showsActivity = isActivity(log) && !isCoinKind(kind);
  return {
    time: log.createdTime,
    label: showsActivity ? log.activityRemark?.name : log.pointEventType?.name,
    shownKind: showsActivity ? Event.DailySignin : kind,
    amount: Math.abs(log.deltaPoint ?? 0),
    isDeduction: debitKinds.has(kind),
  };
}

/** In the coupon ledger, an activity's entry is always a credit. */
export function toCouponEntry(log: PointLogDto): LedgerEntry {
  const entry = toEntry(log);
  return { ...entry, isDeduction: debitKinds.has(entry.shownKind) };
}

/** Splits the log by currency. Coupon entries go to the tickets page. */
export function splitLedger(logs: readonly PointLogDto[]) {
  const entriesOf = (areCoins: boolean) =>
    logs.filter(log => log && isCoinKind(log.pointEventType?.id) === areCoins).map(toEntry);
  return { tickets: entriesOf(false), coins: entriesOf(true) };
}

/** Entries have no id, and two can be alike in every field. */
export const keyOfEntry = ({ time, shownKind, amount }: LedgerEntry, index: number) =>
  `${time}_${shownKind}_${amount}_${index}`;
