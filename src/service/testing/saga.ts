import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { init } from '@/foundation/config';
import { createClientConfig } from '@/foundation/startup';
import type { RootState } from '../rootReducer';
import { startStore } from './store';

/** Runs one saga over the real reducers. Nothing is sent: the test dispatches the responses. */
export function startSaga(saga: () => SagaIterator) {
  init(createClientConfig());
  const { store, actions } = startStore(saga);
  let played: UnknownAction[] = [];
  /** What the sagas have dispatched since the last play. */
  const sent = () => actions.filter(action => !played.includes(action));
  return {
    sent,
    read: <Value>(select: (state: RootState) => Value) => select(store.getState()),
    /** Dispatches the actions and lets the sagas run until they block. */
    async play(...given: UnknownAction[]) {
      played = given;
      actions.length = 0;
      for (const action of given) store.dispatch(action);
      await settle();
      return sent();
    },
  };
}

/** Flushes microtasks. The mocked storage resolves within a few of them, so no timer is needed. */
export async function settle() {
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
}
