import { View } from 'react-native';
import type { PurchaseOrderDto } from '@/foundation/records';
import { getHistoryOrders } from '@/service/endpoints/user';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { BillRow } from './BillRow';

/** Orders paid with a wallet, and through Apple. */
const RECHARGE_SOURCES = '2,3';

const renderOrder = ({ item }: { item: PurchaseOrderDto }) => <BillRow order={item} />;
const keyOf = ({ orderNumber }: PurchaseOrderDto, index: number) => `${orderNumber}_${index}`;

/** The user's recharge orders. */
export function BillRecord() {
  const { data, status, reload } = useRequest(getHistoryOrders, {
    sources: RECHARGE_SOURCES,
    pageNo: 1,
    pageSize: 1000,
    expand: 'purchase_order_extra',
    disableLoadingMask: true,
  });
  return (
    <Loadable
      status={status}
      hasData={Boolean(data?.length)}
      onRetry={reload}
      empty="暂无记录"
      ground="light"
    >
      <ExListView
        mode={ExListViewMode.Local}
        dataSource={data ?? []}
        pageSize={20}
        initialNumToRender={20}
        renderItem={renderOrder}
        keyExtractor={keyOf}
        paginationAllLoadedView={<View />}
        ground="light"
      />
    </Loadable>
  );
}
