import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { put, takeEvery } from 'redux-saga/effects';
import { getConfig } from '@/foundation/config';
import { invalidateFetchResult, namesOf, removeFetchResult } from './httpAction';
import { emptyMemoryCache, removeCacheValues } from './responseCache';
import { guarded } from './sagas/guarded';
import type { ApiRequestName } from './selectors';
import { setAuthTokens } from './state/storage';

type Stale = {
  /** Outcomes that the store forgets. */
  remove?: ApiRequestName[];
  /** Cached replies that are dropped, so that the next request reaches the server. */
  invalidate: ApiRequestName[];
};

const slates: ApiRequestName[] = ['getGameGroupings', 'getGameGroupingsForHeadToHead'];
const entered: Stale = {
  remove: ['getCurrentUserContests', 'getUserInfo', ...slates],
  invalidate: ['getCurrentUserContests', 'getAvailableContests', 'getUserInfo', ...slates],
};

const both = (...names: ApiRequestName[]): Stale => ({ remove: names, invalidate: names });
const lineupsEdited = both(
  'getCurrentUserContests',
  'getUserContestDetail',
  'getUserDefinedContestDetail',
);

/** What a successful write makes out of date. */
const staleAfter: { [Write in ApiRequestName]?: Stale } = {
  createUserContests: entered,
  createUserDefinedContests: entered,
  createUserContestsBulk: entered,
  createCustomContest: entered,
  editUserContests: both('getCurrentUserContests', 'getUserContestDetail'),
  editUserDefinedContest: both('getCurrentUserContests', 'getUserDefinedContestDetail'),
  bulkEditUserContests: lineupsEdited,
  bulkEditLateSwapUserContests: lineupsEdited,
  createPurchaseOrder: { invalidate: ['getUserInfo'] },
  redeemPointMallOrders: { invalidate: ['getUserInfo', 'getPurchaseOrderDetails'] },
  createUserGuessGame: {
    invalidate: ['getAvailableGuessGames', 'getCurrentUserGuessGames', 'getUserInfo'],
  },
};

const byAction = new Map(
  Object.entries(staleAfter).map(([write, stale]) => [`${write}.success`, stale]),
);

/** After these somebody else may be signed in. A mere refresh of the token is not among them. */
const signIns = ['loginUserRequest', 'registerUserRequest', 'bindPhoneToThirdPartyUser'];

function forgetAccount({ type, payload }: UnknownAction) {
  if (type !== setAuthTokens.type || !payload) emptyMemoryCache();
}

function dropReplies({ payload }: ReturnType<typeof invalidateFetchResult>) {
  for (const name of namesOf(payload)) {
    removeCacheValues(name);
    // Nobody waits for the device, and a copy that stays is asked about again anyway.
    getConfig()
      .httpLocalStorage.removeCacheItem(name)
      .catch(() => {});
  }
}

function* forgetStale({ type }: UnknownAction): SagaIterator<void> {
  const { remove, invalidate } = byAction.get(type) as Stale;
  if (remove) yield put(removeFetchResult(remove));
  yield put(invalidateFetchResult(invalidate));
}

export function* invalidateFetchResultSaga(): SagaIterator<void> {
  yield takeEvery(invalidateFetchResult, guarded(dropReplies));
  yield takeEvery([...byAction.keys()], guarded(forgetStale));
  yield takeEvery(
    [...signIns.map(name => `${name}.success`), setAuthTokens.type],
    guarded(forgetAccount),
  );
}
