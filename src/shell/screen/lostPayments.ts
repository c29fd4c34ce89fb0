/**
 * Payments that the server didn't have after a lost response. It may book one late, so the next press
 * for the same thing looks for it before it pays again.
 */
import type { ApiFailure } from '@/service/httpAction';

const KEPT_MS = 10 * 60_000;

export type PaidThing = {
  /** The user, and the records that the payment changes. */
  records: string;
  /** The request. */
  sent: string;
};

type LostPayment<Before> = { loss: ApiFailure; before: Before | undefined };
type Kept = LostPayment<unknown> & { sent: string; lostAt: number };

const lostPayments = new Map<string, Kept>();

export function keepLostPayment({ records, sent }: PaidThing, payment: LostPayment<unknown>): void {
  lostPayments.set(records, { ...payment, sent, lostAt: Date.now() });
}

export function getLostPayment<Before>({ records, sent }: PaidThing) {
  const payment = lostPayments.get(records);
  if (payment?.sent !== sent || Date.now() > payment.lostAt + KEPT_MS) return undefined;
  return payment as LostPayment<Before>;
}

/** Called before any payment changes the same records, because `before` is out of date then. */
export const dropLostPayment = ({ records }: PaidThing) => lostPayments.delete(records);

export const dropLostPayments = () => lostPayments.clear();
