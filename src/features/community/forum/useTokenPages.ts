import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { ForumPage } from '@/foundation/records';
import type { RequestCreator } from '@/service/httpAction';
import type { RootState } from '@/service/selectors';
import { type FailureReason, reasonOf, useFailureReason } from '@/shell/screen/failureReasons';
import type { Flags } from '@/shell/screen/screenRequests';
import { sendInTurn } from '@/shell/screen/sendInTurn';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import type { FetchPage } from '@/ui/kit/list/ExListView';

type SendPage<Row> = <Fields extends object, Reply>(
  request: RequestCreator<Fields, Reply>,
  fields: NoInfer<Fields> & Flags,
  pageOf: (reply: Reply) => ForumPage<Row> | undefined,
) => void;

/**
 * The `fetchData` of a list that the community service pages by token. `requestPage` gets no token
 * for the first page. Only the latest request counts: a late response can't restore an old token.
 */
export function useTokenPages<Row>(
  requestPage: (send: SendPage<Row>, loadMoreToken: string | undefined) => void,
): FetchPage<Row> {
  const store = useStore<RootState>();
  const token = useRef<string>(undefined);
  const cancelRequest = useRef<() => void>(undefined);
  useEffect(() => () => cancelRequest.current?.(), []);
  const [failure, setFailure] = useState<FailureReason>();
  useFailureReason(failure);

  return useStableCallback<Parameters<FetchPage<Row>>, void>(
    (pageNo, refreshing, onPage, isQuiet) => {
      cancelRequest.current?.();
      const sentToken = pageNo === 1 ? undefined : token.current;
      const send: SendPage<Row> = (request, fields, pageOf) => {
        type Reply = Parameters<typeof pageOf>[0];
        cancelRequest.current = sendInTurn<Reply>(
          store,
          request,
          { ...fields, refreshing, disableErrorInfo: isQuiet },
          result => {
            setFailure(result.ok ? undefined : reasonOf(result));
            if (!result.ok) return onPage();
            const { items = [], loadMoreToken } = pageOf(result.res) ?? {};
            token.current = loadMoreToken;
            // A token that doesn't advance would load the same page for ever.
            onPage(items, { allLoaded: !loadMoreToken || loadMoreToken === sentToken });
          },
        );
      };
      requestPage(send, sentToken);
    },
  );
}
