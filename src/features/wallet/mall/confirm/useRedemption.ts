import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { PurchasableItemDto } from '@/foundation/records';
import { redeemPointMallOrders } from '@/service/endpoints/mall';
import { getHistoryOrders } from '@/service/endpoints/user';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { isPushLocked } from '@/shell/navigation/pushLock';
import type { Jump } from '@/shell/navigation/routes';
import { changeOf } from '@/shell/screen/changes';
import { unknownOutcome } from '@/shell/screen/payment';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { findNewOrder, MALL_ORDERS } from '../orders';

/** The server's error code for input that the user can correct on this screen. */
const ORDER_REFUSED = 615;

/**
 * Sends the order and opens the result screen. Once the order is placed, or may be, it can't be sent
 * again.
 */
export function useRedemption(item: PurchasableItemDto, jump: Jump) {
  const dispatch = useDispatch();
  const [hasOrdered, setHasOrdered] = useState(false);

  const { send, isBusy } = usePaidRequest(redeemPointMallOrders, {
    // A recharge buys tickets, but the mall charges coins.
    opensRecharge: false,
    doneText: '兑换已提交，可在兑换记录中查看',
    snapshot: read => read(getHistoryOrders, MALL_ORDERS),
    onLost: async (read, _fields, before) => {
      const order = findNewOrder(item, before ?? [], await read(getHistoryOrders, MALL_ORDERS));
      if (order && !before) throw unknownOutcome('无法确认是否兑换成功，请查看兑换记录');
      return order;
    },
    changes: [changeOf(getHistoryOrders)],
    onDone: successPayload => {
      setHasOrdered(true);
      jump(
        'Setting.PointsMall.MallResult',
        { item, resultContext: { success: true, successPayload } },
        { backButtonHidden: true },
      );
    },
    onRefused: failurePayload => {
      const { code, message, isUnknown } = failurePayload;
      // The result screen shows the message itself, so it needs no toast over it.
      dispatch(toggleErrorInfo({ visible: code === ORDER_REFUSED, text: message }));
      if (code === ORDER_REFUSED) return;
      setHasOrdered(isUnknown === true);
      jump('Setting.PointsMall.MallResult', {
        item,
        resultContext: { success: false, failurePayload },
      });
    },
  });

  const redeem = (fields?: object) => {
    // The previous screen has its button in the same place: a double tap there must not order.
    if (isPushLocked() || item.id === undefined) return;
    // Hide the previous attempt's error toast, which would cover the result screen.
    dispatch(toggleErrorInfo({ visible: false }));
    void send({ itemId: item.id, ...fields });
  };
  return { redeem, isLocked: isBusy || hasOrdered };
}
