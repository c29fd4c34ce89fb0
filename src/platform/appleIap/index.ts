import { loadStore } from '../sdks';
import { bindStore } from './bindStore';
import { standInStore } from './standInStore';
import type { AppleIap } from './types';

export {
  type ReceiptRefresh,
  StoreError,
  StoreErrorCode,
  type StoreProduct,
  type StorePurchase,
} from './types';

const sdk = loadStore();

/** Apple's in-app purchase. */
export const appleIap: AppleIap = sdk ? bindStore(sdk) : standInStore;
