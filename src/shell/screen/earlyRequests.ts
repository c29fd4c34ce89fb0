import type { Store } from 'redux';
import type { RequestCreator } from '@/service/httpAction';
import type { RootState } from '@/service/selectors';
import { type Flags, requestKeyOf } from './screenRequests';
import { sendInTurn } from './sendInTurn';

type Send = typeof sendInTurn;
type OnResult<Reply> = Parameters<typeof sendInTurn<Reply>>[3];
type Result<Reply> = Parameters<OnResult<Reply>>[0];

const waiting = new Map<string, Promise<Result<unknown>>>();

/**
 * Sends a request that needs no user before its screen is mounted, so that the response travels
 * during the first render. The first `useRequest` with the same fields takes it over.
 */
export function requestEarly<Fields extends object, Reply>(
  store: Store<RootState>,
  request: RequestCreator<Fields, Reply>,
  fields: NoInfer<Fields> & Flags,
): void {
  const requestKey = requestKeyOf(request, fields, false);
  const payload = { ...fields, requestKey };
  waiting.set(requestKey, new Promise(resolve => sendInTurn(store, request, payload, resolve)));
}

/** Returns a replacement for `sendInTurn` that awaits the early request, once for each request. */
export function takeEarlyRequest(requestKey: string): Send | undefined {
  const early = waiting.get(requestKey);
  if (!early) return undefined;
  waiting.delete(requestKey);
  return <Reply>(...[, , , onResult]: Parameters<typeof sendInTurn<Reply>>) => {
    let isWanted = true;
    early.then(result => isWanted && onResult(result as Result<Reply>));
    return () => {
      isWanted = false;
    };
  };
}
