import { delay } from 'redux-saga/effects';
import { IsAndroid } from '@/foundation/constants';

/** Time for a screen transition, and for a dialog to close. */
export const DEFAULT_NAV_DELAY_MS = 1000;
export const DEFAULT_MODAL_DELAY_MS = 350;
export const DEFAULT_NAV_ALL_PLATFORMS = true;

// Android is ready for the next screen at once; iOS must have finished its animation.
const isWaitNeeded = (allPlatforms: boolean) => allPlatforms || !IsAndroid;

export function navSleep(
  ms = DEFAULT_NAV_DELAY_MS,
  allPlatforms = DEFAULT_NAV_ALL_PLATFORMS,
): Promise<void> {
  if (!isWaitNeeded(allPlatforms)) return Promise.resolve();
  return new Promise(resolve => setTimeout(resolve, ms));
}

/** Without `allPlatforms`, Android calls `run` synchronously. */
export function navSetTimeout(
  run: () => void,
  ms = DEFAULT_NAV_DELAY_MS,
  allPlatforms = DEFAULT_NAV_ALL_PLATFORMS,
): void {
  if (isWaitNeeded(allPlatforms)) setTimeout(run, ms);
  else run();
}

/** The saga form of `navSleep`. */
export function* navDelay(
  ms = DEFAULT_NAV_DELAY_MS,
  allPlatforms = DEFAULT_NAV_ALL_PLATFORMS,
): Generator {
  if (isWaitNeeded(allPlatforms)) yield delay(ms);
}

/** A saga delay on every platform. Without `ms` it only yields to the event loop. */
export function* modalDelay(ms = 0): Generator {
  yield delay(ms);
}
