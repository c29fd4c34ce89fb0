import { call, put } from 'redux-saga/effects';
import { reportProblem } from '../problems';
import { toggleLoadingMask } from '../state/commonUI';

/**
 * Wraps a saga handler so that an unexpected error ends only this run, never the other sagas. It
 * also hides the loading mask that the run may have left on.
 */
export function guarded<Arguments extends unknown[]>(handler: (...args: Arguments) => unknown) {
  return function* guardedHandler(...args: Arguments): Generator {
    try {
      return yield call(handler, ...args);
    } catch (error) {
      reportProblem(error);
      yield put(toggleLoadingMask(false));
    }
  };
}
