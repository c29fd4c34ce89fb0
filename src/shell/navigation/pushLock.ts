import { markBusy } from '@/platform/busy';

const UNLOCK_MS = 500;

// One push at a time in the whole app: a second tap must not open the same screen twice.
let lockedUntil = 0;

function lockFor(ms: number): void {
  lockedUntil = performance.now() + ms;
  markBusy('push', ms);
}

export const takePushLock = () => lockFor(Number.POSITIVE_INFINITY);

/** Called when any screen mounts. The lock ends shortly afterwards. */
export function releasePushLock(): void {
  if (lockedUntil === Number.POSITIVE_INFINITY) lockFor(UNLOCK_MS);
}

/** Resolves once a push isn't ignored any more. */
export async function whenPushUnlocked(): Promise<void> {
  while (isPushLocked()) await new Promise(resolve => setTimeout(resolve, 50));
}

/** Whether a screen is just opening. A tap on it may be the second half of a double tap. */
export const isPushLocked = () => performance.now() < lockedUntil;
