import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, select, takeEvery } from 'redux-saga/effects';
import { getConfig } from '@/foundation/config';
import { invalidateFetchResult, namesOf, removeFetchResult, requests } from './httpAction';
import { emptyMemoryCache, removeCacheValues } from './responseCache';
import { guarded } from './sagas/guarded';
import { clearUserRedDots } from './sagas/redDots';
import { type ApiRequestName, selectIsSignedIn } from './selectors';
import { clearGuessGameSession } from './state/guessGame';
import { setAuthTokens } from './state/storage';
import { isAccountChange } from './tokens';

type Stale = {
  /** Outcomes to remove from the store. */
  remove?: ApiRequestName[];
  /** Cached responses that are dropped, so that the next request reaches the server. */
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

const guessed: Stale = {
  invalidate: ['getAvailableGuessGames', 'getCurrentUserGuessGames', 'getUserInfo'],
};

/** What a successful write makes out of date. */
const staleAfter: { [Write in ApiRequestName]?: Stale } = {
  createUserContests: entered,
  // The templates' response includes the counts of waiting matches.
  createUserDefinedContests: {
    ...entered,
    invalidate: [...entered.invalidate, 'getContestTemplate'],
  },
  createUserContestsBulk: entered,
  createCustomContest: entered,
  editUserContests: both('getCurrentUserContests', 'getUserContestDetail'),
  editUserDefinedContest: both('getCurrentUserContests', 'getUserDefinedContestDetail'),
  bulkEditUserContests: lineupsEdited,
  bulkEditLateSwapUserContests: lineupsEdited,
  adminNewsHide: { invalidate: ['getSportsNews'] },
  // These are reads, but they may reveal prizes and refunds that the balance lacks.
  getCompletedUserContests: { invalidate: ['getUserInfo'] },
  getCurrentUserGuessGames: { invalidate: ['getUserInfo'] },
  getUserPredictionDetail: { invalidate: ['getUserInfo'] },
  getLottoDetail: { invalidate: ['getUserInfo'] },
  createPurchaseOrder: { invalidate: ['getUserInfo'] },
  redeemPointMallOrders: {
    invalidate: ['getUserInfo', 'getPurchaseOrderDetails', 'getPointMallProfile'],
  },
  gainInviteePoints: { invalidate: ['getShareInfo', 'getUserInfo'] },
  updateUserInfo: { invalidate: ['getUserInfo'] },
  bindWechatUser: { invalidate: ['getUserInfo'] },
  bindQQUser: { invalidate: ['getUserInfo'] },
  bindWeiboUser: { invalidate: ['getUserInfo'] },
  createUserLotto: { invalidate: ['getLatestLotto', 'getUserInfo'] },
  createUserGuessGame: guessed,
  createUserGuessGameCombi: guessed,
  addGuessGameEntries: guessed,
};

const byAction = new Map(
  Object.entries(staleAfter).map(([write, stale]) => [`${write}.success`, stale]),
);

/** The requests whose cached responses this write makes stale. */
export const staleRepliesAfter = (write: string): string[] =>
  byAction.get(`${write}.success`)?.invalidate ?? [];

/** Every request that can be sent with the user's token. */
const personalRequests = () =>
  Object.values(requests)
    .filter(({ token }) => token === 'user' || token === 'userOrService')
    .map(({ name }) => name);

/** Clears everything that was fetched for one user, so that the next user never sees it. */
function* forgetAccount(action: UnknownAction): SagaIterator<void> {
  emptyMemoryCache();
  // A sign-in's tokens aren't stored yet, so this reads the previous state. A guest's data stays.
  const hadUser: boolean = setAuthTokens.match(action) || (yield select(selectIsSignedIn));
  if (!hadUser) return;
  yield put(removeFetchResult(personalRequests()));
  yield put(clearGuessGameSession());
  yield call(clearUserRedDots);
}

function dropReplies({ payload }: ReturnType<typeof invalidateFetchResult>) {
  for (const name of namesOf(payload)) {
    removeCacheValues(name);
    // The removal isn't awaited: a copy that survives is revalidated anyway.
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
  yield takeEvery(isAccountChange, guarded(forgetAccount));
}
