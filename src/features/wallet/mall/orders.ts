import { RedeemStatus } from '@/foundation/constants';
import type { PurchasableItemDto, PurchaseOrderDto } from '@/foundation/records';

/** The fields of `getHistoryOrders` for the mall's orders, with the codes that they delivered. */
export const MALL_ORDERS = {
  sources: 1,
  pageNo: 1,
  pageSize: 1000,
  expand: 'purchase_order_extra',
};

export const hasFailed = ({ status }: PurchaseOrderDto) =>
  status?.id === RedeemStatus.Failure || status?.id === RedeemStatus.Refunded;

/**
 * Finds the order whose response was lost. Orders don't carry their item's id, so it looks for a
 * new order with the item's name and price.
 */
export function findNewOrder(
  { name = '', points }: PurchasableItemDto,
  before: readonly PurchaseOrderDto[],
  after: readonly PurchaseOrderDto[],
): PurchaseOrderDto | undefined {
  const known = new Set(before.map(order => order.orderNumber));
  return after.find(
    order =>
      !known.has(order.orderNumber) &&
      !hasFailed(order) &&
      order.totalPoints === points &&
      order.orderDesc?.includes(name),
  );
}

/** The codes and notes of an order, without empty entries. */
export const extrasOf = (order?: PurchaseOrderDto) =>
  (order?.extras ?? [])
    .filter(extra => extra?.description || extra?.data)
    .map(({ description = '', data = '' }) => ({ description, data }));
