import { call, put } from 'redux-saga/effects';
import { getConfig } from '@/foundation/config';
import { toggleLoadingMask } from '../state/commonUI';

/**
 * Runs a saga handler so that an unexpected error ends this run only, never the other sagas. The
 * loading mask that the run may have left behind is lowered.
 */
export function guarded<Arguments extends unknown[]>(handler: (...args: Arguments) => unknown) {
  return function* guardedHandler(...args: Arguments): Generator {
    try {
      return yield call(handler, ...args);
    } catch (error) {
      reportError(error);
      yield put(toggleLoadingMask(false));
    }
  };
}

/** Tells the analytics what went wrong, in the error's own words and nothing more. */
export function reportError(error: unknown) {
  const message = error instanceof Error ? error.message : 'Unknown error';
  getConfig()?.analyticsTracker?.trackException(message, false);
}
