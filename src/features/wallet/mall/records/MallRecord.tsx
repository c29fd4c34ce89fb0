import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { height, RedeemStatus } from '@/foundation/constants';
import type { PurchaseOrderDto } from '@/foundation/records';
import { getHistoryOrders } from '@/service/endpoints/user';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { ListViewWithAddons } from '@/ui/kit/list/ListViewWithAddons';
import { ALL } from '@/ui/kit/refinement/labels';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { FilterPicker, useFilterKey } from '../../common/FilterPicker';
import { MALL_ORDERS } from '../orders';
import { ORDER_ROW_HEIGHT, OrderRow } from './OrderRow';

const LIST = 'Record';

/** Orders with any other status are listed only under the first filter. */
const filters = [
  { key: ALL, value: '全部订单' },
  { key: 'success', value: '兑换成功', status: RedeemStatus.Success },
  { key: 'fail', value: '兑换失败', status: RedeemStatus.Failure },
  { key: 'refunded', value: '失效', status: RedeemStatus.Refunded },
  { key: 'progress', value: '处理中', status: RedeemStatus.Processing },
];

const getItemLayout = getFixedRowLayout(ORDER_ROW_HEIGHT);

/** The list of the user's mall orders. */
export function MallRecord({ jump, navigator }: ScreenProps<'Setting.PointsMall.MallRecord'>) {
  const { data, status, reload } = useRequest(getHistoryOrders, MALL_ORDERS);
  const bottomInset = useBottomInset();
  const filterKey = useFilterKey(LIST);
  const orders = useMemo(() => {
    const wanted = filters.find(({ key }) => key === filterKey)?.status;
    return (data ?? []).filter(order => !wanted || order.status?.id === wanted);
  }, [data, filterKey]);

  const open = useStableCallback((detail: PurchaseOrderDto) =>
    jump('Setting.PointsMall.MallRecordDetail', { detail }),
  );
  const renderRow = useCallback(
    (order: PurchaseOrderDto) => <OrderRow order={order} onOpen={open} />,
    [open],
  );

  const withoutOrders =
    status === 'failure' && !data ? (
      <RetryView ground="light" onRetry={reload} />
    ) : (
      <NoData
        theme={NoDataTheme.Light}
        imageSource={require('@/assets/no-data-pointmall-log.png')}
        imageStyle={styles.noData}
        text="暂无兑换记录"
      />
    );
  return (
    <>
      <NavBar
        navigator={navigator}
        title="兑换记录"
        renderRightButton={() => <FilterPicker field={LIST} labels={filters} />}
      />
      {orders.length > 0 ? (
        <ListViewWithAddons
          key={filterKey}
          dataSource={orders}
          renderRow={renderRow}
          getItemLayout={getItemLayout}
          initialListSize={Math.ceil(height / ORDER_ROW_HEIGHT)}
        />
      ) : (
        withoutOrders
      )}
      <Disclaimer style={{ marginTop: space.s, marginBottom: space.m + bottomInset }} />
    </>
  );
}

const styles = StyleSheet.create({ noData: { width: ws(180), height: ws(180) } });
