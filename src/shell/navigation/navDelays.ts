import { delay } from 'redux-saga/effects';
import { IsAndroid } from '@/foundation/constants';

/** How long a screen takes to come or go, and a dialog to close. */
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

/** Where no wait is needed the function has run when this returns. */
export function navSetTimeout(
  run: () => void,
  ms = DEFAULT_NAV_DELAY_MS,
  allPlatforms = DEFAULT_NAV_ALL_PLATFORMS,
): void {
  if (isWaitNeeded(allPlatforms)) setTimeout(run, ms);
  else run();
}

/** For sagas. */
export function* navDelay(
  ms = DEFAULT_NAV_DELAY_MS,
  allPlatforms = DEFAULT_NAV_ALL_PLATFORMS,
): Generator {
  if (isWaitNeeded(allPlatforms)) yield delay(ms);
}

/** For sagas. Without a length it only lets what is under way finish first. */
export function* modalDelay(ms = 0): Generator {
  yield delay(ms);
}
