import type { Purchase } from 'expo-iap';
import type { StoreSdk } from '../sdks';
import { withTimeout } from '../timeouts';
import {
  type AppleIap,
  type ReceiptRefresh,
  StoreError,
  StoreErrorCode,
  type StorePurchase,
} from './types';

const QUERY_LIMIT_MS = 30_000;
/**
 * Apple's sheets can ask for a password or a new card. A purchase that completes after this timeout
 * is listed as unfinished.
 */
const SHEET_LIMIT_MS = 10 * 60_000;
/** How long to wait for a purchase event after the request has resolved without one. */
const EVENT_LIMIT_MS = 5000;

/** Apple keeps one UUID with a purchase. Ours ends with the buyer's id. */
const ACCOUNT = '00000000-0000-4000-8000-';
const toAccountToken = (userId: number) => ACCOUNT + String(userId).padStart(12, '0');

function readBuyerId(purchase: Purchase): number | undefined {
  const token = 'appAccountToken' in purchase ? purchase.appAccountToken : undefined;
  return token?.startsWith(ACCOUNT) ? Number(token.slice(ACCOUNT.length)) : undefined;
}

const isPaid = (purchase: Purchase) => purchase.purchaseState === 'purchased';

/** Apple's in-app purchase through StoreKit 2. */
export function bindStore(sdk: StoreSdk): AppleIap {
  /**
   * Purchases by id: StoreKit needs the whole object to finish one, and the app keeps only the id.
   */
  const known = new Map<string, Purchase>();
  let isConnected = false;

  async function queryStore<T>(query: () => Promise<T>): Promise<T> {
    // `initConnection` resolves to false on a device that can't make payments.
    isConnected ||= Boolean(await withTimeout(QUERY_LIMIT_MS, sdk.initConnection()));
    const answer = isConnected ? await withTimeout(QUERY_LIMIT_MS, query()) : undefined;
    if (answer === undefined) throw new StoreError(StoreErrorCode.Failed);
    return answer;
  }

  /** Returns undefined when the store can't be asked. */
  async function listUnfinished(): Promise<Purchase[] | undefined> {
    const query = queryStore(() => sdk.getPendingTransactionsIOS());
    const purchases = await query.catch(() => undefined);
    for (const purchase of purchases ?? []) known.set(purchase.id, purchase);
    return purchases?.filter(isPaid).sort((a, b) => a.transactionDate - b.transactionDate);
  }

  /**
   * StoreKit 2 has no receipt for one purchase, only the app's. One that is still the same as before
   * the purchase lacks it, and counts as missing.
   */
  async function readReceipt(refresh: ReceiptRefresh, before?: string) {
    const stored = await queryStore(() => sdk.getReceiptDataIOS()).catch(() => undefined);
    const isMissing = !stored || stored === before;
    if (refresh === 'never' || (!isMissing && refresh === 'ifMissing')) return stored || undefined;
    const fresh = withTimeout(SHEET_LIMIT_MS, sdk.requestReceiptRefreshIOS());
    return (await fresh.catch(() => undefined)) || stored || undefined;
  }

  const describe = (purchase: Purchase, transactionReceipt?: string): StorePurchase => ({
    transactionId: purchase.id,
    productIdentifier: purchase.productId,
    transactionReceipt,
    buyerId: readBuyerId(purchase),
  });

  /** The outcome can come as the request's result, as an event, or as both. */
  async function requestPurchase(sku: string, buyerId: number): Promise<Purchase | undefined> {
    // The store also announces older unfinished purchases of the same product.
    const older = (await listUnfinished())?.map(purchase => purchase.id);
    if (!isConnected) return undefined;
    const isOurs = (purchase: Purchase) =>
      purchase.productId === sku && isPaid(purchase) && !older?.includes(purchase.id);
    const appAccountToken = toAccountToken(buyerId);
    const subscriptions: { remove(): void }[] = [];
    const event = new Promise<Purchase>((resolve, reject) => {
      subscriptions.push(
        sdk.purchaseUpdatedListener(purchase => {
          if (isOurs(purchase)) resolve(purchase);
        }),
        sdk.purchaseErrorListener(error => {
          if (!error.productId || error.productId === sku) reject(error);
        }),
      );
    });
    const result = sdk
      .requestPurchase({ type: 'in-app', request: { apple: { sku, appAccountToken } } })
      .then(answer => [answer ?? []].flat().find(isOurs) ?? withTimeout(EVENT_LIMIT_MS, event));
    try {
      return await withTimeout(SHEET_LIMIT_MS, Promise.race([event, result]));
    } finally {
      for (const subscription of subscriptions) subscription.remove();
    }
  }

  return {
    canMakePayments: () => queryStore(async () => true).catch(() => false),
    async loadProducts(identifiers) {
      const products = await queryStore(() =>
        sdk.fetchProducts({ skus: [...identifiers], type: 'in-app' }),
      );
      return (products ?? []).map(product => ({ identifier: product.id }));
    },
    async purchaseProduct(identifier, buyerId) {
      const receiptBefore = await readReceipt('never');
      const request = requestPurchase(identifier, buyerId);
      const purchase = await request.catch((error?: { code?: unknown }) => {
        const isCancelled = error?.code === sdk.ErrorCode.UserCancelled;
        throw new StoreError(isCancelled ? StoreErrorCode.Cancelled : StoreErrorCode.Failed);
      });
      if (!purchase) throw new StoreError(StoreErrorCode.Failed);
      known.set(purchase.id, purchase);
      return describe(purchase, await readReceipt('ifMissing', receiptBefore));
    },
    async getUnfinishedPurchases(refresh) {
      const purchases = await listUnfinished();
      const receipt = purchases?.length ? await readReceipt(refresh) : undefined;
      return purchases?.map(purchase => describe(purchase, receipt));
    },
    async finishPurchase(transactionId) {
      if (!known.has(transactionId)) await listUnfinished();
      const purchase = known.get(transactionId);
      if (!purchase) return;
      known.delete(transactionId);
      const finished = sdk.finishTransaction({ purchase, isConsumable: true });
      await withTimeout(QUERY_LIMIT_MS, finished).catch(() => {});
    },
  };
}
