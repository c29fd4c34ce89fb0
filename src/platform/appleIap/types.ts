export type StoreProduct = { identifier: string };

export type StorePurchase = {
  /** The id for `finishPurchase`. It survives a restart; the receipt may change. */
  transactionId: string;
  productIdentifier: string;
  /**
   * The app's receipt in base64, as it is now. It proves every unfinished purchase, but the store
   * can add one hours late, and may have no receipt at all yet.
   */
  transactionReceipt?: string;
  /** Absent if the purchase was made outside the app, or by a version that didn't pass the id. */
  buyerId?: number;
};

export const StoreErrorCode = {
  SignInCancelled: 'ESKERRORDOMAIN0',
  Cancelled: 'ESKERRORDOMAIN2',
  Failed: 'ESKERRORDOMAIN3',
} as const;

export type StoreErrorCode = (typeof StoreErrorCode)[keyof typeof StoreErrorCode];

export class StoreError extends Error {
  constructor(readonly code: StoreErrorCode) {
    super(code);
  }
}

/**
 * When the store is asked for a new receipt. That can prompt for the user's password, so it needs a
 * press.
 */
export type ReceiptRefresh = 'never' | 'ifMissing' | 'always';

export type AppleIap = {
  /** Never rejects. False on Android and in a build without the store. */
  canMakePayments(): Promise<boolean>;
  /** The products that the store knows. Rejects when the store can't be reached. */
  loadProducts(identifiers: readonly string[]): Promise<StoreProduct[]>;
  /**
   * Charges the user. The purchase stays unfinished, and the store keeps our user's id with it.
   * Rejects with a `StoreError` only.
   */
  purchaseProduct(identifier: string, buyerId: number): Promise<StorePurchase>;
  /**
   * Purchases that were paid and never finished, oldest first: the app was killed in between, or
   * a parent approved one later. Never rejects; undefined when the store can't be asked.
   */
  getUnfinishedPurchases(refresh: ReceiptRefresh): Promise<StorePurchase[] | undefined>;
  /**
   * Call this only once the services have accepted the receipt. Never rejects: a purchase that
   * can't be finished now is listed as unfinished again. An unknown id is ignored.
   */
  finishPurchase(transactionId: string): Promise<void>;
};
