import type { Store } from 'redux';
import type { ApiFailure, ApiSuccess, ReservedKeys } from '@/service/httpAction';
import type { RootState } from '@/service/selectors';
import { PATIENCE_MS } from '@/ui/kit/list/pager';
import { takeTurn } from '@/ui/kit/list/turns';
import { asCurrentUser, slotOf } from './screenRequests';
import { whenState } from './whenState';

/**
 * Sends a read until it is answered. A newer request of the same name ends an older one, so screens
 * and lists take turns, and a run that a saga has superseded is sent again after the saga's.
 * Returns a function that gives up waiting.
 */
export function sendInTurn<Reply>(
  store: Store<RootState>,
  request: { type: string },
  fields: object,
  onResult: (result: ApiSuccess<Reply> | ApiFailure) => void,
): () => void {
  let isOver = false;
  let giveTurnBack: (() => void) | undefined;
  const stop = () => {
    isOver = true;
    giveTurnBack?.();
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
    const payload = { ...asCurrentUser(store.getState(), request, fields), ...handlers };
    store.dispatch({ type: request.type, payload });
  }

  giveTurnBack = takeTurn(request.type, send);
  // The result may have come during the dispatch.
  if (isOver) giveTurnBack();
  return stop;
}
