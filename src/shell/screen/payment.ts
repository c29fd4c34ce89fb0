/**
 * Runs one payment from the press to its outcome. It can outlive its screen, so it uses only the
 * store.
 */
import type { Store } from 'redux';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { getUserInfo } from '@/service/endpoints/user';
import {
  type ApiFailure,
  type ApiResult,
  invalidateFetchResult,
  type RequestPayload,
  requests,
} from '@/service/httpAction';
import { staleRepliesAfter } from '@/service/invalidation';
import { reportProblem } from '@/service/problems';
import { type RootState, selectIsSignedIn } from '@/service/selectors';
import { toggleErrorInfo, toggleLoadingMask } from '@/service/state/commonUI';
import { endSending, isSending, startSending } from '@/service/state/sending';
import { wasRefused } from '@/service/tokens';
import { NOT_ENOUGH_FUNDS } from '../modals/show';
import { navSleep } from '../navigation/navDelays';
import { announceChanges, type Change } from './changes';
import {
  dropLostPayments,
  getLostPayment,
  keepLostPayment,
  type PaidThing,
  recordsOf,
} from './lostPayments';
import { isPersonal, requestKeyOf } from './screenRequests';
import { sendInTurn } from './sendInTurn';
import { whenState } from './whenState';

const SEARCHING = '网络异常，正在确认结果';
const RETRY_MS = 3_000;
/**
 * The lock outlasts a payment by this time. Otherwise a quick tap that was meant for the dialog could
 * hit the pay button beneath it, and the next one would pay again.
 */
const TAP_ON_MS = 1_500;
/** The server may book a payment late, so this many searches must find nothing, in 12 seconds. */
const SEARCHES = 5;
const FREE_SEARCH_MS = 12_000;
/** A payment doesn't wait longer than this for its snapshot. */
const SNAPSHOT_TIMEOUT_MS = 8_000;

/** A request's action creator. */
export type Request<Fields, Reply> = {
  (payload: RequestPayload<Fields, Reply>): { type: string };
  type: string;
};

/**
 * Reads from the server, past the cache and without a toast; rejects with the `ApiFailure`. Screens
 * that show the same request with the same fields get the response too.
 */
export type Read = <Fields, Reply>(
  request: Request<Fields, Reply>,
  fields: NoInfer<Fields>,
) => Promise<Reply>;

export type Proof<Fields, Reply, Before> = {
  /** Reads what `onLost` compares with, just before the request is sent. */
  snapshot?: (read: Read, fields: Fields) => Promise<Before>;
  /**
   * Looks for this very payment on the server after a lost response, and returns what the response
   * would have been, or nothing. It is repeated while a `read` finds no connection. `before` is
   * absent when the snapshot couldn't be read.
   */
  onLost: (read: Read, fields: Fields, before: Before | undefined) => Promise<Reply | undefined>;
  /** Called when a response is lost. The search that follows lasts until there is a connection. */
  onSearch?: () => void;
  /** What the payment changes. Open screens that show it load again, also after a lost response. */
  changes?: readonly Change[];
  /** Whether a refusal means that those records are out of date, so that they load again too. */
  provesChange?: (refusal: ApiFailure) => boolean;
};

type Payment<Fields, Reply, Before> = Proof<Fields, Reply, Before> & {
  request: Request<Fields, Reply>;
  payload: RequestPayload<Fields, Reply>;
  delayMs?: number;
  /** Whether the user who confirmed the payment is still signed in. */
  isOwn: () => boolean;
};

type Outcome<Reply> = { ok: true; res: Reply } | ApiFailure;
type AppStore = Store<RootState>;

/** A payment's outcome. `loss` is the failure with which its response was lost. */
type Attempt<Reply> = { result?: Outcome<Reply>; loss?: ApiFailure };

/**
 * Resolves with undefined when the request wasn't sent: the user has to sign in first, another one is
 * signed in by now, or there is no connection to look for an earlier payment.
 */
export async function pay<Fields, Reply, Before>(
  store: AppStore,
  payment: Payment<Fields, Reply, Before>,
): Promise<Outcome<Reply> | undefined> {
  const { dispatch } = store;
  const { request, payload, isOwn, changes, provesChange } = payment;
  const name = request.type;
  const { costsNothing } = requests[name];

  // The saga's lock covers the request alone. The same lock is held here before and after it.
  dispatch(startSending(name));
  dispatch(toggleLoadingMask(true));
  const sent = JSON.stringify(request(payload));
  const thing: PaidThing = { sent, records: recordsOf(name, changes), isOwn };
  const earlier = await findEarlier(store, payment, thing);
  const { result, loss } = earlier ?? (await sendAndSearch(store, payment, thing));

  if (loss && result?.ok) dispatch(toggleErrorInfo({ visible: false }));
  if (loss && result && !result.ok && isOwn()) toastFailure(store, result);
  const hasChanged = result && (result.ok || (!loss && provesChange?.(result)));
  // The service layer drops the cached responses only when a success arrives.
  if (loss || (hasChanged && !result?.ok)) {
    dispatch(invalidateFetchResult(staleRepliesAfter(name)));
  }
  // Without a connection, a free write's screens couldn't load again and would show an error.
  const isUnfound = costsNothing && result === loss;
  if (hasChanged || (loss && !isUnfound)) announceChanges(changes);
  // The balance that the screens show has been spent on another device.
  if (result && !result.ok && Number(result.code) === NOT_ENOUGH_FUNDS) {
    dispatch(invalidateFetchResult(getUserInfo.type));
  }
  dispatch(toggleLoadingMask(false));
  if (hasChanged && !costsNothing) {
    dispatch(startSending(name));
    setTimeout(() => dispatch(endSending(name)), TAP_ON_MS);
  }
  return result;
}

/** Looks for an equal payment whose response was lost, and that the server may have booked since. */
async function findEarlier<Fields, Reply, Before>(
  store: AppStore,
  { request, payload, isOwn, onLost }: Payment<Fields, Reply, Before>,
  thing: PaidThing,
): Promise<Attempt<Reply> | undefined> {
  const earlier = getLostPayment<Before>(thing);
  if (!earlier) return undefined;
  const { loss, before } = earlier;
  const find = () => onLost(createRead(store), payload, before);
  const result = await search(store, isOwn, loss, find);
  if (result === loss) return undefined;
  store.dispatch(endSending(request.type));
  if (!result.ok && !result.isUnknown) {
    toastFailure(store, result);
    return {};
  }
  // Without a snapshot, the next search couldn't tell more.
  if (result.ok || before === undefined) dropLostPayments(thing);
  return { result, loss };
}

async function sendAndSearch<Fields, Reply, Before>(
  store: AppStore,
  payment: Payment<Fields, Reply, Before>,
  thing: PaidThing,
): Promise<Attempt<Reply>> {
  const { request, payload, delayMs, isOwn, snapshot, onLost, provesChange } = payment;
  const { dispatch, getState } = store;
  const name = request.type;
  const read = createRead(store);
  const reading = selectIsSignedIn(getState()) ? snapshot?.(read, payload) : undefined;
  const [before] = await Promise.all([
    reading && within(SNAPSHOT_TIMEOUT_MS, reading).catch(() => undefined),
    delayMs && navSleep(delayMs),
  ]);
  dispatch(endSending(name));
  if (!isOwn()) return {};

  let result = undefined as Outcome<Reply> | undefined;
  const callback = (response: ApiResult<Reply>) => {
    result = response;
    if (response.ok || wasRefused(response) || !isOwn()) return;
    payment.onSearch?.();
    // The request's own toast would invite a second payment, and it has hidden the mask.
    dispatch(toggleErrorInfo({ visible: true, text: SEARCHING }));
    dispatch(toggleLoadingMask(true));
  };
  // The caller starts over after a sign-in: the snapshot may be another user's by then.
  const onSignInNeeded = () => {};
  const handlers = { onSuccess: { callback }, onFailure: { callback }, onSignInNeeded };
  dispatch(request({ ...payload, ...handlers }));
  await whenState(store, state => !isSending(state, name));
  const loss = result && !result.ok && !wasRefused(result) ? result : undefined;
  if (result && (result.ok || loss || provesChange?.(result))) dropLostPayments(thing);
  if (!loss) return { result };

  dispatch(startSending(name));
  const find = () => onLost(read, payload, before);
  // Without a connection only a payment is worth waiting for.
  const end = requests[name].costsNothing ? Date.now() + FREE_SEARCH_MS : undefined;
  result = await search(store, isOwn, loss, find, SEARCHES, end);
  dispatch(endSending(name));
  // If the outcome is unknown for want of a snapshot, a later search couldn't tell more either.
  if (!result.ok && (before !== undefined || !result.isUnknown)) {
    keepLostPayment(thing, { loss, before });
  }
  return { result, loss };
}

/**
 * Repeats `find` until the server has responded so many times without the payment. If the search
 * itself is refused, nobody knows whether the payment went through.
 */
async function search<Reply>(
  store: AppStore,
  isOwn: () => boolean,
  loss: ApiFailure,
  find: () => Promise<Reply | undefined>,
  searches = 1,
  end = Number.POSITIVE_INFINITY,
): Promise<Outcome<Reply>> {
  let left = searches;
  while (isOwn()) {
    store.dispatch(toggleLoadingMask(true));
    try {
      const res = await find();
      // The response may be about the next user's records.
      if (!isOwn()) return loss;
      if (res !== undefined) return { ok: true, res };
      left -= 1;
      if (left === 0) return loss;
    } catch (error) {
      // The session may have ended, which says nothing about the payment.
      if (!isOwn()) break;
      if (!isFailure(error)) {
        reportProblem(error);
        break;
      }
      if (wasRefused(error) || error.isUnknown) {
        return { ...loss, message: error.message, isUnknown: true };
      }
      // A press that waited for the connection would pay long after the user has given it up.
      if (searches === 1) return { ...loss, message: error.message };
    }
    if (Date.now() > end) return loss;
    await navSleep(RETRY_MS);
  }
  return loss;
}

/**
 * `onLost` throws this when it can't tell the payment from an earlier one, because the snapshot is
 * missing. The text replaces the failure's, which would invite a second payment.
 */
export const unknownOutcome = (message: string): ApiFailure => ({
  ok: false,
  isUnknown: true,
  message,
});

const isFailure = (error: unknown): error is ApiFailure =>
  typeof error === 'object' && error !== null && 'ok' in error;

export function toastFailure({ dispatch, getState }: AppStore, { message }: ApiFailure): void {
  // A request that was cancelled by a sign-out needs no toast.
  if (!message && !selectIsSignedIn(getState())) return;
  dispatch(toggleErrorInfo({ visible: true, text: message || GENERAL_HTTP_ERROR }));
}

const createRead =
  (store: AppStore): Read =>
  <Fields, Reply>(request: Request<Fields, Reply>, fields: Fields) =>
    new Promise<Reply>((resolve, reject) => {
      const onSignInNeeded = () => {
        stop();
        reject({ ok: false });
      };
      const asked = { ...fields, refreshing: true, disableErrorInfo: true };
      const requestKey = requestKeyOf(request, asked, isPersonal(request, asked));
      const payload = { ...asked, requestKey, onSignInNeeded };
      let stop = () => {};
      stop = sendInTurn<Reply>(store, request, payload, result =>
        result.ok ? resolve(result.res) : reject(result),
      );
    });

function within<Value>(ms: number, promise: Promise<Value>) {
  return new Promise<Value | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
