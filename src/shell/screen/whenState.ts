import type { Store } from 'redux';
import type { RootState } from '@/service/selectors';

/** Resolves once the store's state passes the test, and after `maxMs` at the latest. */
export function whenState(
  store: Store<RootState>,
  test: (state: RootState) => boolean,
  maxMs?: number,
): Promise<void> {
  if (test(store.getState())) return Promise.resolve();
  return new Promise(resolve => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = maxMs === undefined ? undefined : setTimeout(end, maxMs);
    const unsubscribe = store.subscribe(() => test(store.getState()) && end());
  });
}
