import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { markBusy } from '@/platform/busy';
import { DOUBLE_TAP_MS } from '@/platform/navigation';
import {
  buyAppleInAppProduct,
  payAlipay,
  payWechat,
  resubmitFailedIapTransactions,
} from '@/service/sagaActions';
import { selectFailedTransactions, selectPurchaseStatus, selectUserId } from '@/service/selectors';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { Button } from '@/ui/kit/buttons/Button';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { colors, fonts } from '@/ui/kit/theme';
import { selectIsAppleBusy, selectIsOrdering } from '../payment/effects';
import { openOrdersOf } from '../payment/keptOrders';
import { PayMethod } from './payOptions';
import type { RechargeOffer } from './useRechargeOffer';

const selectBuyStatus = selectPurchaseStatus('setBuyIapStatus');

type Props = { offer: RechargeOffer; onPaid: () => void };

/** Pays for the selected package, or submits the kept receipts if it has been paid for already. */
export function PayButton({ offer, onPaid }: Props) {
  const { status, packages, selectedMethod, selectedItem: item } = offer;
  const dispatch = useDispatch();
  const signInFirst = useSignInGate();
  const isOrdering = useSelector(selectIsOrdering);
  const isBuying = useSelector(selectBuyStatus)?.__fetchStatus === 'fetching';
  const openOrders = openOrdersOf(useSelector(selectFailedTransactions), useSelector(selectUserId));
  // A running purchase is among the open orders too.
  const isKept = !isBuying && item && openOrders.some(({ itemId }) => itemId === item.id);
  const isOffered = item && packages.includes(item);
  const isAppleBusy =
    useSelector(selectIsAppleBusy) && (isKept || selectedMethod === PayMethod.APPLE);

  // A guest signs in first, and may then have a kept order.
  const pay = useStableCallback(() => {
    if (isKept) return void dispatch(resubmitFailedIapTransactions({}));
    if (!isOffered) return;
    const payment = { itemId: item.id, successCallback: onPaid };
    const { appleIapProductId: appleProductIdentifier } = item;
    if (selectedMethod === PayMethod.WECHAT) dispatch(payWechat(payment));
    else if (selectedMethod === PayMethod.ALIPAY) dispatch(payAlipay(payment));
    else if (appleProductIdentifier) {
      dispatch(buyAppleInAppProduct({ ...payment, appleProductIdentifier }));
    }
  });

  // On a fast connection the order ends before a double tap's second press, so presses are
  // throttled.
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const press = () => {
    if (performance.now() - lastPress.current < DOUBLE_TAP_MS) return;
    lastPress.current = performance.now();
    markBusy('pay', DOUBLE_TAP_MS);
    signInFirst(pay);
  };

  return (
    <Button
      disabled={
        status === 'fetching' || isOrdering || isBuying || isAppleBusy || !(isKept || isOffered)
      }
      onPress={press}
      style={styles.enabled}
      disabledStyle={styles.disabled}
      textStyle={styles.label}
      disabledTextStyle={styles.label}
    >
      {isKept ? '请刷新（不会重复付款）' : '去充值'}
    </Button>
  );
}

const styles = StyleSheet.create({
  enabled: { marginHorizontal: 0, backgroundColor: colors.good },
  disabled: { marginHorizontal: 0, backgroundColor: colors.unchecked },
  label: { ...fonts.semibold, fontSize: 16 },
});
