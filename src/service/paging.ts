import { getHttpResponseHeader, HttpResponseHeaders } from './httpCore';
import type { ApiSuccess, RequestPayload, ReservedKeys } from './requestTypes';

/** A list's callback for one page. A call without rows and total reports a failure. */
type DeliverPage<Row> = (rows?: readonly Row[] | null, options?: object, total?: number) => void;

/**
 * Feeds a paged list from a request. `request` is a request action bound to the store's dispatch;
 * `getRows` extracts the page's rows. Custom handlers replace the default calls of `deliver`.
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
  // Without this call the list would keep loading until its timeout.
  const onSuperseded = () => deliver(undefined, {});
  request?.({ ...payload, onSuccess, onFailure, onSuperseded });
}
