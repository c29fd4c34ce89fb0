/** Helpers shared by `useRequest`, `usePagedRequest` and `useSubmit`. */
import type { Store } from 'redux';
import { type ReservedKeys, removeFetchResult, requests } from '@/service/httpAction';
import {
  type ApiRequestName,
  type FetchResult,
  type RootState,
  selectIsSignedIn,
  selectResult,
} from '@/service/selectors';

type Request = { type: string };

export type Flags = Pick<ReservedKeys, 'refreshing' | 'disableLoadingMask' | 'disableErrorInfo'>;

/** The store's one slot for all runs of a request. */
export const slotOf = (state: RootState, { type }: Request): FetchResult<unknown> =>
  selectResult(type as ApiRequestName)(state);

/** Equal fields give equal keys. Flags are left out, since they don't change the response. */
export function keyOf(fields: Flags): string {
  const { refreshing, disableLoadingMask, disableErrorInfo, ...asked } = fields;
  return JSON.stringify(asked);
}

/** The `requestKey` by which open screens recognise a response that they show. */
export const requestKeyOf = ({ type }: Request, fields: Flags, isForUser: boolean) =>
  `${type} ${keyOf(fields)} ${isForUser ? 'user' : 'guest'}`;

function sendsUserToken({ type }: Request, payload: object): boolean {
  try {
    return Boolean(requests[type].fetchArgs(payload as never)[1].requireAuthToken);
  } catch {
    // The request saga reports fields that can't be sent.
    return false;
  }
}

/** Whether the request requires a user token. */
export const needsUser = (request: Request, fields: object) => sendsUserToken(request, fields);

/** Whether the response depends on who is signed in. */
export const isPersonal = (request: Request, fields: object) =>
  sendsUserToken(request, { authToken: true, ...fields });

/** An endpoint that takes either token gets the user's, unless the fields say otherwise. */
export function asCurrentUser(state: RootState, request: Request, fields: object): object {
  const isOptional = isPersonal(request, fields) && !needsUser(request, fields);
  return isOptional ? { ...fields, authToken: selectIsSignedIn(state) } : fields;
}

/** Empties the slot, unless another caller's request has taken it since. */
export function releaseSlot(store: Store<RootState>, request: Request, requestKey: string): void {
  if (slotOf(store.getState(), request).requestKey !== requestKey) return;
  store.dispatch(removeFetchResult(request));
}
