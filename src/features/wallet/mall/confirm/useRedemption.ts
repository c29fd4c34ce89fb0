import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { PurchasableItemDto } from '@/foundation/records';
import { redeemPointMallOrders } from '@/service/endpoints/mall';
import { getHistoryOrders, getUserInfo } from '@/service/endpoints/user';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { isPushLocked } from '@/shell/navigation/pushLock';
import type { Jump } from '@/shell/navigation/routes';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { findNewOrder, MALL_ORDERS } from '../orders';

/** The server objects to something that the user can change on this screen. */
const ORDER_REFUSED = 615;

/** Orders the item, at most once with success, and opens the result. */
export function useRedemption(item: PurchasableItemDto, jump: Jump) {
  const dispatch = useDispatch();
  const [hasOrdered, setHasOrdered] = useState(false);
  const refreshBalance = () =>
    dispatch(getUserInfo({ refreshing: true, disableLoadingMask: true, disableErrorInfo: true }));

  const { send, isBusy } = usePaidRequest(redeemPointMallOrders, {
    // A recharge buys tickets, which are of no use here.
    opensRecharge: false,
    doneText: '兑换已提交，可在兑换记录中查看',
    snapshot: read => read(getHistoryOrders, MALL_ORDERS),
    onLost: async (read, _fields, before) =>
      before && findNewOrder(item, before, await read(getHistoryOrders, MALL_ORDERS)),
    onPaid: refreshBalance,
    onDone: successPayload => {
      setHasOrdered(true);
      jump(
        'Setting.PointsMall.MallResult',
        { item, resultContext: { success: true, successPayload } },
        { backButtonHidden: true },
      );
    },
    onRefused: failurePayload => {
      const { code, message } = failurePayload;
      // The result screen shows the message itself, so it needs no toast over it.
      dispatch(toggleErrorInfo({ visible: code === ORDER_REFUSED, text: message }));
      if (code === ORDER_REFUSED) return;
      jump('Setting.PointsMall.MallResult', {
        item,
        resultContext: { success: false, failurePayload },
      });
    },
  });

  const redeem = (fields?: object) => {
    // The previous screen has its button in the same place: a double tap there must not order.
    if (isPushLocked() || item.id === undefined) return;
    // The refusal of the last try would lie over this one's result.
    dispatch(toggleErrorInfo({ visible: false }));
    void send({ itemId: item.id, ...fields });
  };
  return { redeem, isLocked: isBusy || hasOrdered };
}
