import { call, put } from 'redux-saga/effects';
import { reportProblem } from '../problems';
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
      reportProblem(error);
      yield put(toggleLoadingMask(false));
    }
  };
}
