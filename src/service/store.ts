import type { UnknownAction } from 'redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { createAction } from './createAction';
// Every endpoint must be registered before its reducer and watcher are created.
import './endpoints/registry';
import { loadInitialState } from './initialState';
import { reportProblem } from './problems';
import { createRootReducer, type RootState } from './rootReducer';
import { rootSaga } from './sagas/root';
import { dropWhileSending } from './state/sending';
import { deepMerge, type ImmutableRecord } from './state/slice';

const initialStateLoaded = createAction<ImmutableRecord>('initialStateLoaded');

/**
 * Creates the store and starts loading the persisted state; `storage.isLoaded` turns true when that
 * is done. Call it after the configuration is set and the ports are filled.
 */
export function configureStore(preloaded?: RootState) {
  const reduce = createRootReducer();
  // The loaded values are merged into the current state, so actions dispatched meanwhile aren't
  // lost.
  const reduceOrLoad = (state: RootState | undefined, action: UnknownAction) =>
    initialStateLoaded.match(action) && state
      ? deepMerge(state, action.payload)
      : reduce(state, action);

  const sagas = createSagaMiddleware({ onError: reportProblem });
  const store = createStore(reduceOrLoad, preloaded, applyMiddleware(dropWhileSending, sagas));
  loadInitialState().then(loaded => store.dispatch(initialStateLoaded(loaded)), reportProblem);
  return { store, runSaga: () => sagas.run(rootSaga) };
}
