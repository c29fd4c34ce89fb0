import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { type ApiFailure, invalidateFetchResult, type RequestCreator } from '@/service/httpAction';
import { type RootState, selectIsSignedIn } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import type { FetchStatus } from '@/service/state/fetchResult';
import { keepEqual } from '@/service/state/keepEqual';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useChange } from './changes';
import { takeEarlyRequest } from './earlyRequests';
import { reasonOf, useFailureReason } from './failureReasons';
import {
  type Flags,
  isPersonal,
  keyOf,
  needsUser,
  releaseSlot,
  requestKeyOf,
  slotOf,
} from './screenRequests';
import { sendInTurn } from './sendInTurn';
import { GUEST, useAccount } from './useAccount';
import { useReappearance } from './useReappearance';

const QUIETLY = { disableLoadingMask: true, disableErrorInfo: true };

type Options<Reply> = {
  /** Loads again each time the screen comes back into view. */
  reloadOnAppear?: boolean;
  /**
   * Does so only after the app has been away for a while, and quietly. For scores and offers. A
   * function says whether the data needs it.
   */
  reloadOnReturn?: boolean | ((data: Reply) => boolean);
  /** Leaves the store's entry in place on unmount, for other screens or sagas that read it. */
  keepResult?: boolean;
  /** Both run only while the screen is mounted and its fields are unchanged. */
  onSuccess?: (data: Reply) => void;
  onFailure?: (failure: ApiFailure) => void;
};

type Outcome<Reply> = { data?: Reply; status?: FetchStatus; error?: ApiFailure };

export type Loaded<Reply> = Outcome<Reply> & {
  /** Repeats the request, possibly from the cache. For a retry button. */
  reload: () => void;
  /**
   * Repeats it without the cache, with the status 'refreshing'. For pull-to-refresh and after a
   * write.
   */
  refresh: () => void;
  /**
   * Refreshes under the loading mask, and then calls back. For a press that must not act on an old
   * record; after a failure it has no effect.
   */
  refreshFirst: (onFresh: (data: Reply) => void) => void;
};

/**
 * Loads what a screen shows: on mount, and again when the fields or the signed-in user change.
 *
 *   const { data, status, reload } = useRequest(getContestDetail, id ? { id } : undefined);
 *   <Loadable status={status} hasData={!!data} onRetry={reload} empty="…">
 *
 * - Fields are compared by value. While they are `undefined` nothing is sent and there is no status.
 *   They may hold the flags `disableLoadingMask`, `disableErrorInfo` and `refreshing`.
 * - `data` is the reply itself (a list is a list) and belongs to this caller: other screens may send
 *   the same request. It stays through a reload and a failed one, and is dropped when the fields or the
 *   user change. After a write that names this request in its `changes` it is loaded again, with the
 *   status 'refreshing'; if that fails it is dropped too, because it is known to be out of date.
 * - The endpoint's loading mask shows only while there is no data.
 * - Don't pass `authToken`: the user's token is sent where the endpoint takes one. If it needs one, a
 *   guest gets the sign-in dialog and the status 'failure'; pass `undefined` to spare them that.
 *
 * For a list that pages see `usePagedRequest`, for writes `useSubmit` and `usePaidRequest`.
 */
export function useRequest<Fields extends object, Reply>(
  request: RequestCreator<Fields, Reply>,
  fields: (NoInfer<Fields> & Flags) | undefined,
  options: Options<NoInfer<Reply>> = {},
): Loaded<Reply> {
  const store = useStore<RootState>();
  const currentAccount = useAccount();
  const account = fields && isPersonal(request, fields) ? currentAccount : GUEST;
  const key = fields && `${request.type} ${keyOf(fields)}`;
  const requestKey = requestKeyOf(request, fields ?? {}, account !== GUEST);

  type Held = Outcome<Reply> & { key?: string; account?: number };
  const [held, setHeld] = useState<Held>({});
  // A guest's data is kept during the sign-in: the action that required the sign-in may need it.
  const isOwn = (old: Held) => old.key === key && [account, GUEST].includes(old.account ?? GUEST);
  const update = useStableCallback(({ status, error, ...reply }: Outcome<Reply>) =>
    setHeld(old => {
      const kept = isOwn(old) ? old.data : undefined;
      const data = 'data' in reply ? keepEqual(kept, reply.data) : kept;
      return { key, account, data, status, error };
    }),
  );
  const { data, status, error }: Outcome<Reply> =
    key && isOwn(held) ? held : { status: key ? 'fetching' : undefined };

  const lacksUser = currentAccount === GUEST && !!fields && needsUser(request, fields);
  useFailureReason(error && (lacksUser ? 'signedOut' : reasonOf(error)));

  // Ahead of the render: two screens that both lack the data could otherwise request it in turns.
  const latestData = useRef(data);
  latestData.current = data;
  const isOutdated = useRef(false);
  const latest = useRef(options);
  latest.current = options;
  const stopWaiting = useRef<() => void>(undefined);
  type OnFresh = (data: Reply) => void;
  const load = useStableCallback((flags: Flags = {}, mayAskForSignIn = true, onFresh?: OnFresh) => {
    stopWaiting.current?.();
    stopWaiting.current = undefined;
    if (!fields) return;
    if (!selectIsSignedIn(store.getState()) && needsUser(request, fields)) {
      if (mayAskForSignIn) store.dispatch(startLoginSaga());
      return update({ status: 'failure', error: { ok: false } });
    }
    const payload = { ...fields, ...flags, requestKey };
    if (data !== undefined && !onFresh) payload.disableLoadingMask = true;
    update({ status: flags.refreshing || onFresh ? 'refreshing' : 'fetching' });
    const send = takeEarlyRequest(requestKey) ?? sendInTurn;
    stopWaiting.current = send<Reply>(store, request, payload, result => {
      stopWaiting.current = undefined;
      if (result.ok) {
        isOutdated.current = false;
        latestData.current = result.res;
        update({ status: 'success', data: result.res });
        latest.current.onSuccess?.(result.res);
        onFresh?.(result.res);
      } else {
        const dropped = isOutdated.current && { data: undefined };
        update({ status: 'failure', error: result, ...dropped });
        latest.current.onFailure?.(result);
      }
    });
  });

  // Adopts a response to the same request from a second screen, or from a saga after a lost
  // response.
  const adopt = useStableCallback((stored: unknown) => {
    if (stopWaiting.current) return;
    const { current } = latestData;
    if (current === undefined) return load(QUIETLY, false);
    // The store wraps a list into a record.
    const reply = Array.isArray(current) ? (stored as { asArray: unknown }).asArray : stored;
    update({ status: 'success', data: reply as Reply });
  });

  const reloadChanged = () => {
    isOutdated.current = true;
    load({ ...QUIETLY, refreshing: true }, false);
  };
  useChange(request, fields, reloadChanged, Object(data));

  const lastAccount = useRef(currentAccount);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `key` covers request and fields
  useEffect(() => {
    if (!key) return setHeld(old => (old.key ? {} : old));
    // Covered screens follow a change of user too, and must not raise a mask or a dialog.
    if (lastAccount.current === currentAccount) load();
    else load({ disableLoadingMask: true }, false);

    let seen = slotOf(store.getState(), request);
    const unsubscribe = store.subscribe(() => {
      const slot = slotOf(store.getState(), request);
      if (slot === seen) return;
      seen = slot;
      if (slot.requestKey === requestKey && slot.status === 'success') adopt(slot.payload);
    });
    return () => {
      unsubscribe();
      if (!latest.current.keepResult) releaseSlot(store, request, requestKey);
      stopWaiting.current?.();
    };
  }, [key, account]);
  useEffect(() => {
    lastAccount.current = currentAccount;
  }, [currentAccount]);

  useReappearance(wasAway => {
    if (status === 'fetching' || status === 'refreshing') return;
    // A write has made the entry stale, a reload has failed, or another screen has taken the slot
    // that others read.
    const slot = slotOf(store.getState(), request);
    const isCurrent = slot.requestKey === requestKey && slot.status === 'success';
    const { reloadOnAppear, reloadOnReturn = false } = options;
    const mayBeOld =
      typeof reloadOnReturn === 'function'
        ? data !== undefined && reloadOnReturn(data)
        : reloadOnReturn;
    if (reloadOnAppear) load({}, false);
    else if (!isCurrent || (wasAway && mayBeOld)) load(QUIETLY, false);
  });

  const reload = useStableCallback(() => load());
  const refresh = useStableCallback(() => load({ refreshing: true }));
  const refreshFirst = useStableCallback((onFresh: OnFresh) => {
    // The flag `refreshing` would hide the mask.
    store.dispatch(invalidateFetchResult(request));
    load({}, true, onFresh);
  });
  return { data, status, error, reload, refresh, refreshFirst };
}
