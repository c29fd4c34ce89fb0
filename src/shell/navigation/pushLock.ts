const UNLOCK_MS = 500;

// One push at a time in the whole app: a second tap must not open the same screen twice.
let lockedUntil = 0;

export function takePushLock(): void {
  lockedUntil = Number.POSITIVE_INFINITY;
}

/** Whatever screen has mounted, soon the next one may be pushed. */
export function releasePushLock(): void {
  if (lockedUntil === Number.POSITIVE_INFINITY) lockedUntil = performance.now() + UNLOCK_MS;
}

/** Whether a screen is just opening. A tap on it may be the second half of a double tap. */
export const isPushLocked = () => performance.now() < lockedUntil;
