import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { IsIOS } from '@/foundation/constants';
import type { PurchasableItemDto } from '@/foundation/records';
import type { StoreProduct } from '@/platform/appleIap';
import { removeFetchResult } from '@/service/httpAction';
import {
  getAppleInAppProducts,
  restoreAppleInAppProducts,
  setAppleInAppProducts,
  setBuyIapStatus,
} from '@/service/sagaActions';
import { type RootState, selectPurchaseStatus, selectUserId } from '@/service/selectors';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import type { TicketPackage } from './payOptions';

const selectProducts = selectPurchaseStatus('setAppleInAppProducts');

/**
 * Returns the packages that Apple's store sells; none on Android. The products load when Apple is
 * the selected method. Purchases that were charged but never finished are restored at once, even if
 * their item is no longer on offer.
 */
export function useAppleProducts(
  items: readonly PurchasableItemDto[] | undefined,
  packages: TicketPackage[] | undefined,
  isSelected: boolean,
) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const userId = useSelector(selectUserId);
  const entry = useSelector(selectProducts);
  const itemIdByProduct = useMemo(() => {
    // An item on offer comes last and replaces a disabled one with the same product.
    const pairs = [...(items ?? [])]
      .sort((a, b) => Number(a.enabled === true) - Number(b.enabled === true))
      .flatMap(({ id, appleIapProductId }) =>
        appleIapProductId ? [[appleIapProductId, id] as const] : [],
      );
    return IsIOS && pairs.length > 0 ? Object.fromEntries(pairs) : undefined;
  }, [items]);

  const load = useStableCallback(() => {
    const status = selectProducts(store.getState())?.__fetchStatus;
    if (!itemIdByProduct || status === 'fetching' || status === 'success') return;
    dispatch(getAppleInAppProducts({ products: Object.keys(itemIdByProduct) }));
  });
  useEffect(() => {
    if (isSelected && itemIdByProduct) load();
  }, [isSelected, itemIdByProduct, load]);

  useEffect(() => {
    if (userId && itemIdByProduct) dispatch(restoreAppleInAppProducts({ itemIdByProduct }));
  }, [userId, itemIdByProduct, dispatch]);

  // Drop the products on unmount and when the packages change, so that they are loaded again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the products belong to these packages
  useEffect(
    () => () => void dispatch(removeFetchResult(setAppleInAppProducts)),
    [itemIdByProduct, dispatch],
  );
  useEffect(() => () => void dispatch(removeFetchResult(setBuyIapStatus)), [dispatch]);

  const products = entry?.payload as StoreProduct[] | undefined;
  return {
    status: itemIdByProduct ? entry?.__fetchStatus : ('success' as const),
    packages: (packages ?? []).filter(({ appleIapProductId }) =>
      products?.some(({ identifier }) => identifier === appleIapProductId),
    ),
    reload: load,
  };
}
