import { fork, put, takeEvery } from 'redux-saga/effects';
import { init } from '@/foundation/config';
import { balanceSaga } from '../balance';
import type { PayloadAction } from '../createAction';
import { refreshAuthToken } from '../endpoints/account';
import { invalidateFetchResultSaga } from '../invalidation';
import { requestSaga } from '../requestSaga';
import { emptyMemoryCache } from '../responseCache';
import { setAuthTokens } from '../state/storage';
import { type Handler, nodeFetch, startLocalServer } from './localServer';
import { startStore } from './store';

/** Starts the request saga, HTTP core and reducers against a real local server, without the UI. */
export async function startEngine(handlers: Record<string, Handler>) {
  const server = await startLocalServer(handlers);
  const files = new Map<string, object>();
  const problems: string[] = [];
  init({
    device: { platform: 'android', uniqueId: 'phone-1' },
    authDomain: server.url,
    authRootPath: 'account',
    fantasyDomain: server.url,
    fantasyRootPath: 'fantasy',
    staticMediaDomain: `${server.url}/media`,
    appendGzipHttpHeaders: false,
    isReviewVersionDefault: true,
    analyticsTracker: { trackException: (message: string) => problems.push(message) },
    httpLocalStorage: {
      getCacheItem: async (id: string) => files.get(id),
      saveCacheItem: async (id: string, entry: object) => void files.set(id, entry),
      removeCacheItem: async (id: string) => void files.delete(id),
    },
  } as never);
  globalThis.fetch = nodeFetch;
  emptyMemoryCache();

  const { store, actions } = startStore(function* () {
    yield fork(requestSaga);
    yield fork(invalidateFetchResultSaga);
    yield fork(balanceSaga);
    // Stands in for the auth saga, which stores refreshed tokens.
    yield takeEvery(refreshAuthToken.success, function* ({ payload }: PayloadAction<object>) {
      yield put(setAuthTokens(payload));
    });
  });

  /** Resolves with the action once one of these types was dispatched after the call. */
  const next = async (...types: { toString(): string }[]): Promise<PayloadAction<never>> => {
    const from = actions.length;
    const wanted = types.map(String);
    for (;;) {
      const found = actions.slice(from).find(({ type }) => wanted.includes(type));
      if (found) return found as PayloadAction<never>;
      await new Promise(setImmediate);
    }
  };
  return { ...server, files, problems, actions, store, next, state: () => store.getState() };
}
