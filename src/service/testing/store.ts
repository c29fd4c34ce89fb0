import type { Middleware, UnknownAction } from 'redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type SagaIterator } from 'redux-saga';
import { createRootReducer, type RootState } from '../rootReducer';
import { dropWhileSending } from '../state/sending';

/** Creates a store with the real reducers and one saga, and records every action. */
export function startStore(saga: () => SagaIterator) {
  const actions: UnknownAction[] = [];
  const record: Middleware = () => next => action => {
    actions.push(action as UnknownAction);
    return next(action);
  };
  const sagas = createSagaMiddleware();
  const reduce = createRootReducer();
  const store = createStore(
    (state: RootState | undefined, action: UnknownAction) => reduce(state, action),
    applyMiddleware(dropWhileSending, record, sagas),
  );
  sagas.run(saga);
  return { store, actions };
}
