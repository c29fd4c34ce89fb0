import { askStandIn, isStandInOn } from './standIn';

export type StoreProduct = { identifier: string };
export type StorePurchase = { productIdentifier: string; transactionReceipt?: string };

/** Refusals of the store carry its code, such as "ESKERRORDOMAIN2" for a cancelled purchase. */
export class StoreError extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}

/** Apple's in-app purchase. A stand-in: bind the store's SDK here. */
export const appleIap = {
  canMakePayments: async (): Promise<boolean> => isStandInOn(),
  loadProducts: async (identifiers: readonly string[]): Promise<StoreProduct[]> =>
    identifiers.map(identifier => ({ identifier })),
  async purchaseProduct(identifier: string): Promise<StorePurchase> {
    const outcome = await askStandIn<'paid' | string>({
      service: 'App Store',
      operation: 'purchaseProduct',
      details: identifier,
      choices: [
        { label: '购买', answer: 'paid' },
        { label: '取消', answer: 'ESKERRORDOMAIN2' },
        { label: '购买失败', answer: 'ESKERRORDOMAIN3' },
      ],
      otherwise: 'ESKERRORDOMAIN2',
    });
    if (outcome !== 'paid') throw new StoreError(outcome);
    const receipt = `development-receipt-${identifier}-${Date.now()}`;
    return { productIdentifier: identifier, transactionReceipt: btoa(receipt) };
  },
};
