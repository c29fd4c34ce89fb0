import { standInStore } from './standInStore';
import type { AppleIap } from './types';

export { StoreError, StoreErrorCode, type StoreProduct, type StorePurchase } from './types';

/** Apple's in-app purchase. */
export const appleIap: AppleIap = standInStore;
