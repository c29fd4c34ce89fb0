import { onAppStateChange } from './appState';

/** Resolves like the promise, or to undefined after the timeout. */
export function withTimeout<T>(limitMs: number, promise: Promise<T>): Promise<T | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), limitMs);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** The other app's result can arrive shortly after ours returns to the foreground. */
const AFTER_RETURN_MS = 3000;

/**
 * Waits for a result from another app, however long the user stays there. Resolves to undefined if
 * that app hasn't opened within `openLimitMs`, or if the user returned without a result.
 */
export function waitForOtherApp<T>(
  openLimitMs: number,
  promise: Promise<T>,
): Promise<T | undefined> {
  let stop = () => {};
  const givenUp = new Promise<undefined>(resolve => {
    const giveUpIn = (ms: number) => setTimeout(() => resolve(undefined), ms);
    let timer = giveUpIn(openLimitMs);
    let hasLeft = false;
    const stopListening = onAppStateChange(state => {
      hasLeft ||= state === 'background';
      clearTimeout(timer);
      if (state === 'active') timer = giveUpIn(hasLeft ? AFTER_RETURN_MS : openLimitMs);
    });
    stop = () => {
      clearTimeout(timer);
      stopListening();
    };
  });
  return Promise.race([promise, givenUp]).finally(stop);
}
