import { RedPocketItemTypes } from '@/foundation/helpers';
import type {
  PointMallProfileDto,
  PurchasableItemDto,
  PurchaseOrderDetailsDto,
  PurchaseOrderDto,
  RedPocketItemGroup,
} from '@/foundation/records';
import { endpoint, withoutCallbacks } from '../httpAction';
import type { Id, Values } from './fields';

type MallItem = PurchasableItemDto | RedPocketItemGroup;

export const getPurchasableItems = endpoint<{ categories?: Values }, MallItem[] | undefined>(
  'getPurchasableItems',
  'GET fantasy/v0/purchasableItems',
  { token: 'service', cache: 120, query: ['categories'], reply: mergeRedPockets },
);

export const getPointMallProfile = endpoint<
  { pointMallProfileId: Id },
  PointMallProfileDto<MallItem>
>('getPointMallProfile', 'GET fantasy/v0/pointMall/profiles/{pointMallProfileId}', {
  token: 'service',
  cache: 120,
  reply: (profile: PointMallProfileDto) => ({
    ...profile,
    sections: profile.sections?.map(section => ({
      ...section,
      items: mergeRedPockets(section.items),
    })),
  }),
});

/** Buys tickets. An Apple purchase carries its receipt and goes to a separate path. */
export const createPurchaseOrder = endpoint<
  { itemId: Id; paymentOption: number; iapReceiptInBase64?: string },
  PurchaseOrderDto
>(
  'createPurchaseOrder',
  ({ iapReceiptInBase64 }) =>
    iapReceiptInBase64 ? 'POST fantasy/v0/purchaseOrders/iap' : 'POST fantasy/v0/purchaseOrders',
  { token: 'user', sentOnce: true, body: ['itemId', 'paymentOption', 'iapReceiptInBase64'] },
);

export const queryAppleIapTransactions = endpoint<{ transactionIds: readonly string[] }>(
  'queryAppleIapTransactions',
  'POST fantasy/v0/purchaseOrders/iap/transactions',
  { token: 'user', body: withoutCallbacks },
);

export const restoreAppleIapTransaction = endpoint<{
  productIdentifier: string;
  transactionId: string;
  iapReceiptInBase64: string;
}>('restoreAppleIapTransaction', 'POST fantasy/v0/purchaseOrders/iap/restore', {
  token: 'user',
  sentOnce: true,
  body: withoutCallbacks,
});

/** Redeems gold coins for an item. The other fields come from that item's order form. */
export const redeemPointMallOrders = endpoint<
  { itemId: Id; [field: string]: unknown },
  PurchaseOrderDto
>('redeemPointMallOrders', 'POST fantasy/v0/pointMallOrders', {
  token: 'user',
  disableErrorInfo: true,
  sentOnce: true,
  body: withoutCallbacks,
});

export const getPurchaseOrderDetails = endpoint<
  { itemType: Id; lastNumber: Id },
  PurchaseOrderDetailsDto
>('getPurchaseOrderDetails', 'GET fantasy/v0/purchaseOrderDetails/{itemType}/last/{lastNumber}', {
  token: 'user',
  disableErrorInfo: true,
});

export const wechatSdkSignature = endpoint<{ url: string }>(
  'wechatSdkSignature',
  'GET account/wechat/jssdk/signature',
  { token: 'user', disableErrorInfo: true, query: ['url'] },
);

/** The auto-login URL of the external points mall. */
export const getDuibaMallUrl = endpoint<object, { result?: string }>(
  'getDuibaMallUrl',
  'GET fantasy/v0/duiba/autoLoginUrl',
  { token: 'user', supportsImmutable: true },
);

/** Merges red pockets of equal price, value and category into one item, after all other items. */
function mergeRedPockets(items?: PurchasableItemDto[]): MallItem[] | undefined {
  if (!Array.isArray(items)) return undefined;
  const plain: PurchasableItemDto[] = [];
  const groups: RedPocketItemGroup[] = [];
  for (const item of items.filter(Boolean)) {
    if (!RedPocketItemTypes.has(item.type)) {
      plain.push(item);
      continue;
    }
    const { name, category, points, amount, inventoryOnHand = 0 } = item;
    let group = groups.find(
      known => known.points === points && known.amount === amount && known.category === category,
    );
    if (!group) {
      group = { name, category, points, amount, purchasableItems: [], inventoryOnHand: 0 };
      groups.push(group);
    }
    group.purchasableItems.push(item);
    group.inventoryOnHand += inventoryOnHand;
  }
  return [...plain, ...groups];
}
