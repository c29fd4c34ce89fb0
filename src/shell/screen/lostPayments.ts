/**
 * Payments that the server didn't have after a lost response. It may book one late, so the next press
 * for the same thing looks for it before it pays again.
 */
import type { ApiFailure } from '@/service/httpAction';
import type { Change } from './changes';

const KEPT_MS = 10 * 60_000;

export type PaidThing = {
  /** The request as it is sent. */
  sent: string;
  /** The records that only payments for the same contest, guess game or post change. */
  records: readonly string[];
  /** Whether the user who confirmed it is signed in. */
  isOwn: () => boolean;
};

/** Payments that name no record of their own, such as the mall's, share that of their request. */
export function recordsOf(name: string, changes: readonly Change[] = []): string[] {
  const own = changes.filter(({ fields }) => Object.keys(fields).length > 0);
  return own.length > 0 ? own.map(change => JSON.stringify(change)) : [name];
}

type LostPayment<Before> = { loss: ApiFailure; before: Before | undefined };
type Kept = PaidThing & LostPayment<unknown> & { lostAt: number };

let lostPayments: Kept[] = [];

export function keepLostPayment(thing: PaidThing, payment: LostPayment<unknown>): void {
  lostPayments.push({ ...thing, ...payment, lostAt: Date.now() });
}

export const getLostPayment = <Before>({ sent }: PaidThing) =>
  lostPayments.find(
    lost => lost.sent === sent && lost.isOwn() && Date.now() < lost.lostAt + KEPT_MS,
  ) as LostPayment<Before> | undefined;

/** Called when a payment may have changed the same records, because `before` is out of date then. */
export function dropLostPayments({ records }: PaidThing): void {
  const isSame = (lost: Kept) => lost.isOwn() && lost.records.some(one => records.includes(one));
  lostPayments = lostPayments.filter(lost => !isSame(lost));
}

export function dropAllLostPayments(): void {
  lostPayments = [];
}
