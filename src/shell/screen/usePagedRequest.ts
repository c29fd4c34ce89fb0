import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Paging } from '@/service/endpoints/fields';
import type { RequestCreator } from '@/service/httpAction';
import { type RootState, selectIsSignedIn } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import type { FetchPage } from '@/ui/kit/list/ExListView';
import { type FailureReason, reasonOf, useFailureReason } from './failureReasons';
import { type Flags, isPersonal, keyOf, needsUser, releaseSlot } from './screenRequests';
import { sendInTurn } from './sendInTurn';
import { GUEST, useAccount } from './useAccount';

/**
 * Feeds an `ExListView` from a request that takes `pageNo` and `pageSize`. Spread the result:
 *
 *   const pages = usePagedRequest(getUserPointLogs, { pageSize: 20 }, logs => logs);
 *   <ExListView {...pages} renderItem={renderLog} />
 *
 * The list restarts when the fields or the signed-in user change. It ends at the response's total
 * count, or else at a short page. Tokens, guests and other callers of the same request are handled
 * as in `useRequest`, so give the list no `requestName`. The list has its own spinners: no mask.
 *
 * To follow a write that names this request in its `changes`, call the list's `renew` in `useChange`.
 */
export function usePagedRequest<Fields extends Paging, Reply, Row>(
  request: RequestCreator<Fields, Reply>,
  fields: Omit<NoInfer<Fields>, 'pageNo'> & Flags & { pageSize: number },
  rowsOf: (reply: NoInfer<Reply>, pageNo: number) => readonly Row[] | null | undefined,
): { fetchData: FetchPage<Row>; fetchKey: string; pageSize: number } {
  const store = useStore<RootState>();
  const currentAccount = useAccount();
  const account = isPersonal(request, fields) ? currentAccount : GUEST;
  const requestKey = `${request.type} pages ${keyOf(fields)}`;

  const [failure, setFailure] = useState<FailureReason>();
  useFailureReason(failure);

  const stopWaiting = useRef<() => void>(undefined);
  const lastAccount = useRef(account);
  const fetchData: FetchPage<Row> = useStableCallback((pageNo, isPulled, onPage, isQuiet) => {
    stopWaiting.current?.();
    const hasSignedOut = lastAccount.current !== account;
    lastAccount.current = account;
    if (!selectIsSignedIn(store.getState()) && needsUser(request, fields)) {
      if (!hasSignedOut) store.dispatch(startLoginSaga());
      setFailure('signedOut');
      return onPage();
    }
    const refreshing = isPulled || fields.refreshing;
    const payload = { disableLoadingMask: true, ...fields, pageNo, refreshing, requestKey };
    if (isQuiet) payload.disableErrorInfo = true;
    stopWaiting.current = sendInTurn<Reply>(store, request, payload, result => {
      setFailure(result.ok ? undefined : reasonOf(result));
      if (result.ok) onPage(rowsOf(result.res, pageNo) ?? [], {}, result.headers.totalCount);
      else onPage();
    });
  });

  useEffect(() => () => releaseSlot(store, request, requestKey), [store, request, requestKey]);
  useEffect(() => () => stopWaiting.current?.(), []);

  return { fetchData, fetchKey: `${requestKey} ${account}`, pageSize: fields.pageSize };
}
