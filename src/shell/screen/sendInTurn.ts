import type { Store } from 'redux';
import type { ApiFailure, ApiSuccess, ReservedKeys } from '@/service/httpAction';
import type { RootState } from '@/service/selectors';
import { PATIENCE_MS } from '@/ui/kit/list/pager';
import { takeTurn } from '@/ui/kit/list/turns';
import { asCurrentUser, slotOf } from './screenRequests';
import { whenState } from './whenState';

/**
 * Sends a read request and reports its result. A newer request of the same name cancels an older
 * one, so screens and lists queue up, and a request that a saga has superseded is resent after the
 * saga's. Returns a function that stops waiting.
 */
export function sendInTurn<Reply>(
  store: Store<RootState>,
  request: { type: string },
  fields: object,
  onResult: (result: ApiSuccess<Reply> | ApiFailure) => void,
): () => void {
  let isOver = false;
  let releaseTurn: (() => void) | undefined;
  const stop = () => {
    isOver = true;
    releaseTurn?.();
  };
  const callback = (result: ApiSuccess<Reply> | ApiFailure) => {
    if (isOver) return;
    stop();
    onResult(result);
  };
  const isSlotFree = (state: RootState) => {
    const { status } = slotOf(state, request);
    return isOver || (status !== 'fetching' && status !== 'refreshing');
  };
  const handlers: ReservedKeys<Reply> = {
    onSuccess: { callback },
    onFailure: { callback },
    onSuperseded: () => void whenState(store, isSlotFree, PATIENCE_MS).then(send),
  };
  function send() {
    if (isOver) return;
    const state = store.getState();
    const payload = { ...asCurrentUser(state, request, fields), ...handlers };
    store.dispatch({ type: request.type, payload });
  }

  releaseTurn = takeTurn(request.type, send);
  // The result may have come during the dispatch.
  if (isOver) releaseTurn();
  return stop;
}
