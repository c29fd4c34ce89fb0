import type { UnknownAction } from '@reduxjs/toolkit';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { init } from '@/foundation/config';
import { createClientConfig } from '@/foundation/startup';
import { createRootReducer, type RootState } from '../rootReducer';

/** One saga over the real state. Nothing is sent: the test plays the answers of the services. */
export function startSaga(saga: () => SagaIterator) {
  init(createClientConfig());
  const actions: UnknownAction[] = [];
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    actions.push(action as UnknownAction);
    return next(action);
  };
  const sagas = createSagaMiddleware();
  const reduce = createRootReducer();
  const store = createStore(
    (state: RootState | undefined, action: UnknownAction) => reduce(state, action),
    applyMiddleware(record, sagas),
  );
  sagas.run(function* () {
    yield call(saga);
  });
  let played: UnknownAction[] = [];
  /** What the sagas have dispatched since the last play. */
  const sent = () => actions.filter(action => !played.includes(action));
  return {
    sent,
    read: <Value>(select: (state: RootState) => Value) => select(store.getState()),
    /** Dispatches, and lets the sagas do what they can at once. */
    async play(...given: UnknownAction[]) {
      played = given;
      actions.length = 0;
      for (const action of given) store.dispatch(action);
      await settle();
      return sent();
    },
  };
}

/** The device's storage answers within some turns; no clock is needed. */
export async function settle() {
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
}
