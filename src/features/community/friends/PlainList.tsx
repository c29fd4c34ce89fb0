import type { ReactElement, Ref } from 'react';
import { View } from 'react-native';
import { ExListView, type ExListViewHandle, ExListViewMode } from '@/ui/kit/list/ExListView';
import type { ListLook } from '@/ui/kit/list/ListBody';

type Props<Row> = ListLook<Row> & { rows: readonly Row[]; ref?: Ref<ExListViewHandle> };

const nothing: ReactElement = <View />;

/** A list on a light page whose rows came in one response: no paging, refresh or footer. */
export function PlainList<Row>({ rows, ...list }: Props<Row>) {
  return (
    <ExListView
      mode={ExListViewMode.Local}
      ground="light"
      dataSource={rows}
      pageSize={Number.POSITIVE_INFINITY}
      initialNumToRender={15}
      paginationAllLoadedView={nothing}
      noDataView={nothing}
      {...list}
    />
  );
}
