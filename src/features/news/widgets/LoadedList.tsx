import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { Loaded } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import type { ListLook } from '@/ui/kit/list/ListBody';
import { NoNews } from './NoNews';

type Props<Row> = Omit<ListLook<Row>, 'noDataView'> & {
  request: Loaded<unknown>;
  rows?: readonly Row[];
  noDataView?: ReactElement;
};

const NOT_FOUND = 404;
const NO_ROWS: never[] = [];

/** The rows of one response, with pull to refresh and the views for loading, failed and empty. */
export function LoadedList<Row>(props: Props<Row>) {
  const { request, rows = NO_ROWS, noDataView = <NoNews />, ...look } = props;
  const { data, status, error, reload, refresh } = request;
  // A board without entries has no file on the media server, so a 404 means empty.
  const isMissing = error?.status === NOT_FOUND;
  return (
    <Loadable
      status={status}
      hasData={data !== undefined || isMissing}
      onRetry={reload}
      empty={noDataView}
    >
      <ExListView
        mode={ExListViewMode.Local}
        dataSource={rows}
        pageSize={Number.MAX_SAFE_INTEGER}
        isRefreshing={status === 'refreshing'}
        onRefresh={refresh}
        noDataView={noDataView}
        paginationAllLoadedView={<View />}
        {...look}
      />
    </Loadable>
  );
}
