import { getHttpResponseHeader, HttpResponseHeaders } from './httpCore';
import type { ApiSuccess, RequestPayload, ReservedKeys } from './requestTypes';

/** How a list takes a page; without rows and count the page has failed. */
type DeliverPage<Row> = (rows?: readonly Row[] | null, options?: object, total?: number) => void;

/**
 * Feeds a paged list from a request. `request` is a request action bound to the store's dispatch;
 * `getRows` finds the page's rows in the result. Own handlers take the place of the list's answer.
 */
export function exListViewFetchDataAction<Fields, Reply, Row>(
  request: ((payload: RequestPayload<Fields, Reply>) => unknown) | undefined,
  payload: NoInfer<Fields> & Omit<ReservedKeys, 'onSuccess' | 'onFailure'>,
  getRows: (result: ApiSuccess<NoInfer<Reply>>) => readonly Row[] | null | undefined,
  deliver: DeliverPage<Row>,
  onFailure: ReservedKeys['onFailure'] = { callback: () => deliver(undefined, {}) },
  onSuccess: ReservedKeys<Reply>['onSuccess'] = {
    callback: result => {
      const total = getHttpResponseHeader(result, HttpResponseHeaders.TotalCount);
      deliver(getRows(result), {}, total as number | undefined);
    },
  },
) {
  // A list that isn't told would wait until it gives up.
  const onSuperseded = () => deliver(undefined, {});
  request?.({ ...payload, onSuccess, onFailure, onSuperseded });
}
