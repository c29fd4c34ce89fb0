import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { init } from '@/foundation/config';
import { createClientConfig } from '@/foundation/startup';
import type { RootState } from '../rootReducer';
import { startStore } from './store';

/** One saga over the real state. Nothing is sent: the test plays the answers of the services. */
export function startSaga(saga: () => SagaIterator) {
  init(createClientConfig());
  const { store, actions } = startStore(saga);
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
