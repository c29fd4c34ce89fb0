import { useEffect, useMemo, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { PurchasableItemType } from '@/foundation/constants';
import { RedPocketItemTypes } from '@/foundation/helpers';
import { onAppStateChange } from '@/platform/appState';
import { getPurchaseOrderDetails } from '@/service/endpoints/mall';
import { getUserInfo } from '@/service/endpoints/user';
import { invalidateFetchResult } from '@/service/httpAction';
import { type RootState, selectUserId, selectUserInfo } from '@/service/selectors';
import type { MallConfirmParams } from '@/shell/navigation/mallParams';
import { useRequest } from '@/shell/screen/useRequest';
import type { SingleFieldInputHandle } from '../form/SingleFieldInput';
import { useDailyLimits } from '../useDailyLimits';
import type { AlipayPayeeInputHandle } from './AlipayPayeeInput';
import { createConfirmViewModel } from './confirmViewModels';
import { lastPayeeOf } from './payee';

/** Builds the view model for the item's kind, and loads the remaining daily limit if it has one. */
export function useConfirmation({ item, formValues }: MallConfirmParams) {
  const store = useStore<RootState>();
  const userId = useSelector(selectUserId);
  const phoneInput = useRef<SingleFieldInputHandle>(null);
  const payeeInput = useRef<AlipayPayeeInputHandle>(null);

  const limits = useDailyLimits();
  const isQQCoin = item.type === PurchasableItemType.QQCoin;
  const isLimited = isQQCoin || RedPocketItemTypes.has(item.type);
  const limit = isQQCoin ? limits.qqCoinWithdrawPerDayLimit : limits.redPackWithdrawPerDayLimit;
  const { data, status, reload } = useRequest(
    getPurchaseOrderDetails,
    isLimited && item.type
      ? { itemType: item.type, lastNumber: 1, disableLoadingMask: true }
      : undefined,
  );

  // The user may have followed the official account since the last read, or may leave to do so.
  useEffect(() => {
    const hasFollowed = selectUserInfo(store.getState()).wechatUser?.paymentOpenId;
    if (!isLimited || hasFollowed) return;
    const readUser = () => void store.dispatch(invalidateFetchResult(getUserInfo));
    readUser();
    return onAppStateChange(state => {
      if (state === 'active') readUser();
    });
  }, [isLimited, store]);

  // The balance after an order must not turn the button into "金币不足", so the user is read once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another user needs another view model
  const viewModel = useMemo(() => {
    const userInfo = selectUserInfo(store.getState());
    const lastPayee = lastPayeeOf(data);
    return createConfirmViewModel({
      item,
      userInfo,
      formValues,
      lastPayee,
      phoneInput,
      payeeInput,
    });
  }, [store, item, formValues, data, userId]);

  const used = data?.todayWithdrawCount;
  const remainRedeemCounts = isLimited && limit !== undefined ? limit - (used ?? limit) : undefined;
  const isAtLimit = remainRedeemCounts !== undefined && remainRedeemCounts <= 0;
  return {
    viewModel,
    remainRedeemCounts,
    warning: viewModel?.submitWarning ?? (isAtLimit ? '已达到可兑换次数上限' : undefined),
    isReady: !isLimited || data !== undefined || status === 'success',
    status,
    reload,
  };
}
