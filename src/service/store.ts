import type { UnknownAction } from 'redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { createAction } from './createAction';
// Every request must be described before reducers and watchers are made for them.
import './endpoints/registry';
import { loadInitialState } from './initialState';
import { reportProblem } from './problems';
import { createRootReducer, type RootState } from './rootReducer';
import { rootSaga } from './sagas/root';
import { dropWhileSending } from './state/sending';
import { deepMerge, type ImmutableRecord } from './state/slice';

const initialStateLoaded = createAction<ImmutableRecord>('initialStateLoaded');

/**
 * Creates the one store and starts to read what the device has kept; `storage.isLoaded` tells when
 * that is done. Call it after the configuration is set and the ports are filled.
 */
export function configureStore(preloaded?: RootState) {
  const reduce = createRootReducer();
  // What happened meanwhile stays: the loaded parts are laid over the state as it is by then.
  const reduceOrLoad = (state: RootState | undefined, action: UnknownAction) =>
    initialStateLoaded.match(action) && state
      ? deepMerge(state, action.payload)
      : reduce(state, action);

  const sagas = createSagaMiddleware({ onError: reportProblem });
  const store = createStore(reduceOrLoad, preloaded, applyMiddleware(dropWhileSending, sagas));
  loadInitialState().then(loaded => store.dispatch(initialStateLoaded(loaded)), reportProblem);
  return { store, runSaga: () => sagas.run(rootSaga) };
}
