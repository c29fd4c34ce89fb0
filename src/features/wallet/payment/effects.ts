import { channel, type SagaIterator } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';
import type { PurchaseOrderDto } from '@/foundation/records';
import { createPurchaseOrder } from '@/service/endpoints/mall';
import type { ApiResult, RequestCreator, RequestPayload } from '@/service/httpAction';
import { selectIsSending } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { endSending } from '@/service/state/sending';

export const selectIsOrdering = selectIsSending('createPurchaseOrder');

export const toast = (text: string) => put(toggleErrorInfo({ visible: true, text }));

/**
 * Sends a request and returns its own result, never another caller's. For a guest it opens the
 * sign-in dialog and fails; the request isn't resumed, since the caller has returned by then.
 */
export function* send<Fields, Reply>(
  request: RequestCreator<Fields, Reply>,
  payload: RequestPayload<Fields, Reply>,
): SagaIterator<ApiResult<Reply>> {
  const results = channel<ApiResult<Reply>>();
  const callback = (result: ApiResult<Reply>) => results.put(result);
  let needsSignIn = false;
  yield put({
    type: request.type,
    payload: {
      ...payload,
      onSuccess: { callback },
      onFailure: { callback },
      onSuperseded: () => callback({ ok: false }),
      onSignInNeeded: () => {
        needsSignIn = true;
        callback({ ok: false });
      },
    },
  });
  const result: ApiResult<Reply> = yield take(results);
  if (needsSignIn) yield put(startLoginSaga());
  return result;
}

export type OrderResult = ApiResult<PurchaseOrderDto | undefined>;

/** Waits for a running order first: one dispatched meanwhile would be dropped without a result. */
export function* sendOrder(
  order: Parameters<typeof createPurchaseOrder>[0],
): SagaIterator<OrderResult> {
  while (yield select(selectIsOrdering)) yield take(endSending);
  return yield call(() => send(createPurchaseOrder, order));
}
