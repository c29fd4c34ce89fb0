export type StoreProduct = { identifier: string };

export type StorePurchase = {
  /** The id for `finishPurchase`. It survives a restart; the receipt may change. */
  transactionId: string;
  productIdentifier: string;
  /** Base64. Missing when the store has none yet: `getUnfinishedPurchases` asks for it again. */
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
   * a parent approved one later. Never rejects; empty when the store can't be asked.
   */
  getUnfinishedPurchases(): Promise<StorePurchase[]>;
  /**
   * Call this only once the services have accepted the receipt. Never rejects: a purchase that
   * can't be finished now is listed as unfinished again. An unknown id is ignored.
   */
  finishPurchase(transactionId: string): Promise<void>;
};
