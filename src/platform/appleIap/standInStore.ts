import { keyValueStorage } from '../keyValueStorage';
import { askStandIn, isStandInOn, recordStandInCall } from '../standIn';
import { makeUuid } from '../uuid';
import { type AppleIap, StoreError, StoreErrorCode, type StorePurchase } from './types';

const NAME = 'App Store';
/** The key prefix of unfinished purchases. Like the real store's, they survive a restart. */
const UNFINISHED = 'standIn.unfinishedPurchase.';

async function readUnfinished(): Promise<StorePurchase[]> {
  const keys = (await keyValueStorage.getAllKeys()).filter(key => key.startsWith(UNFINISHED));
  const texts = await Promise.all(keys.sort().map(keyValueStorage.getItem));
  return texts.flatMap(text => (text ? [JSON.parse(text)] : []));
}

/**
 * Simulates the App Store in development. With stand-ins off it acts as a device that can't pay.
 */
export const standInStore: AppleIap = {
  canMakePayments: async () => isStandInOn(),
  loadProducts: async identifiers =>
    isStandInOn() ? identifiers.map(identifier => ({ identifier })) : [],
  async purchaseProduct(identifier, buyerId) {
    const outcome = await askStandIn<'paid' | StoreErrorCode>({
      service: NAME,
      operation: 'purchaseProduct',
      details: identifier,
      choices: [
        { label: '购买', answer: 'paid' },
        { label: '取消', answer: StoreErrorCode.Cancelled },
        { label: '购买失败', answer: StoreErrorCode.Failed },
      ],
      otherwise: isStandInOn() ? StoreErrorCode.Cancelled : StoreErrorCode.Failed,
    });
    if (outcome !== 'paid') throw new StoreError(outcome);
    const transactionId = `${Date.now()}-${makeUuid()}`;
    const purchase = {
      transactionId,
      productIdentifier: identifier,
      transactionReceipt: btoa(`development-receipt-${transactionId}`),
      buyerId,
    };
    await keyValueStorage
      .setItem(UNFINISHED + transactionId, JSON.stringify(purchase))
      .catch(() => {});
    return purchase;
  },
  async getUnfinishedPurchases(refresh) {
    if (refresh === 'always') recordStandInCall(NAME, 'refreshReceipt');
    return isStandInOn() ? readUnfinished().catch(() => undefined) : undefined;
  },
  async finishPurchase(transactionId) {
    recordStandInCall(NAME, 'finishPurchase', transactionId);
    await keyValueStorage.removeItems([UNFINISHED + transactionId]).catch(() => {});
  },
};
