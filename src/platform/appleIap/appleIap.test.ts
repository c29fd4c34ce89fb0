import { buildSettings } from '../buildSettings';
import { makeEmitter } from '../emitter';
import { bindStore } from './bindStore';
import { standInStore } from './standInStore';

jest.mock('../buildSettings', () => ({ buildSettings: { STAND_INS: 'on' } }));
jest.mock('../ask', () => ({ ask: async () => 0 }));
jest.useFakeTimers();

const appAccountToken = '00000000-0000-4000-8000-000000000007';
const paid = (id: string) => ({
  id,
  appAccountToken,
  productId: 't60',
  purchaseState: 'purchased',
  transactionDate: 1,
});
const never = () => new Promise(() => {});

function fakeStore(unfinished: object[] = []) {
  const events = makeEmitter<{ updated: object; error: object }>();
  const listen = (name: 'updated' | 'error') => (listener: (event: object) => void) => ({
    remove: events.on(name, listener),
  });
  const sdk = {
    ErrorCode: { UserCancelled: 'user-cancelled' },
    initConnection: jest.fn(async () => true),
    fetchProducts: jest.fn(),
    requestPurchase: jest.fn(),
    purchaseUpdatedListener: listen('updated'),
    purchaseErrorListener: listen('error'),
    getPendingTransactionsIOS: jest.fn(async () => unfinished),
    getReceiptDataIOS: jest.fn(async () => 'receipt'),
    requestReceiptRefreshIOS: jest.fn(async () => 'fresh'),
    finishTransaction: jest.fn(async () => {}),
  };
  jest.resetModules();
  jest.doMock('expo-iap', () => sdk);
  return { sdk, emit: events.emit, store: bindStore(require('expo-iap')) };
}

async function outcomeOf(work: Promise<unknown>) {
  const outcome = work.catch(error => error.code);
  await jest.runAllTimersAsync();
  return outcome;
}

type Emit = ReturnType<typeof fakeStore>['emit'];
const bought = {
  transactionId: 'new',
  productIdentifier: 't60',
  transactionReceipt: 'receipt',
  buyerId: 7,
};

test.each<[string, (emit: Emit) => unknown, unknown]>([
  ['done, as the result', () => paid('new'), bought],
  [
    'done, as a later event',
    emit => void setTimeout(() => emit('updated', paid('new')), 99),
    bought,
  ],
  ['cancelled, as an event', emit => emit('error', { code: 'user-cancelled' }), 'ESKERRORDOMAIN2'],
  [
    'cancelled, as a rejection',
    () => Promise.reject({ code: 'user-cancelled' }),
    'ESKERRORDOMAIN2',
  ],
  ['failed', emit => emit('error', { code: 'network-error' }), 'ESKERRORDOMAIN3'],
  ['waiting for a parent', () => ({ ...paid('new'), purchaseState: 'pending' }), 'ESKERRORDOMAIN3'],
  ['answered by an older event only', emit => emit('updated', paid('old')), 'ESKERRORDOMAIN3'],
  ['answered by an older one as the result', () => paid('old'), 'ESKERRORDOMAIN3'],
  ['never answered', never, 'ESKERRORDOMAIN3'],
])('a purchase that is %s', async (_, result, expected) => {
  const { sdk, emit, store } = fakeStore([paid('old')]);
  sdk.getReceiptDataIOS.mockResolvedValueOnce('before');
  sdk.requestPurchase.mockImplementation(async () => result(emit));
  expect(await outcomeOf(store.purchaseProduct('t60', 7))).toEqual(expected);
  const request = { apple: { sku: 't60', appAccountToken } };
  expect(sdk.requestPurchase).toHaveBeenCalledWith({ type: 'in-app', request });
  expect(sdk.finishTransaction).not.toHaveBeenCalled();
});

test.each([
  ['is empty', '', undefined],
  ['is the same as before the purchase', 'receipt', 'receipt'],
])(
  'a receipt that %s is refreshed, and without a new one the purchase is not lost',
  async (_, stored, left) => {
    const { sdk, store } = fakeStore();
    sdk.requestPurchase.mockResolvedValue(paid('new'));
    sdk.getReceiptDataIOS.mockResolvedValue(stored);
    expect(await store.purchaseProduct('t60', 7)).toEqual({
      ...bought,
      transactionReceipt: 'fresh',
    });
    sdk.requestReceiptRefreshIOS.mockRejectedValue(new Error('offline'));
    expect(await store.purchaseProduct('t60', 7)).toEqual({
      ...bought,
      transactionReceipt: left,
    });
  },
);

test.each([
  ['never', 'stale', 'stale'],
  ['ifMissing', 'stale', 'stale'],
  ['always', 'stale', 'fresh'],
  ['never', '', undefined],
  ['ifMissing', '', 'fresh'],
] as const)(
  'with the refresh "%s" the receipt "%s" is listed as %s',
  async (refresh, stored, shown) => {
    const { sdk, store } = fakeStore([paid('new')]);
    sdk.getReceiptDataIOS.mockResolvedValue(stored);
    expect(await store.getUnfinishedPurchases(refresh)).toEqual([
      { ...bought, transactionReceipt: shown },
    ]);
    expect(sdk.requestReceiptRefreshIOS).toHaveBeenCalledTimes(shown === 'fresh' ? 1 : 0);
  },
);

test('a purchase from before a restart is listed, and finished by its id', async () => {
  expect(await fakeStore([paid('new')]).store.getUnfinishedPurchases('never')).toEqual([bought]);
  const { sdk, store } = fakeStore([paid('new')]);
  await store.finishPurchase('unknown');
  await store.finishPurchase('new');
  expect(sdk.finishTransaction.mock.calls).toEqual([
    [{ purchase: paid('new'), isConsumable: true }],
  ]);
});

test('a store that cannot be asked is no store without purchases', async () => {
  const { sdk, store } = fakeStore();
  expect(await store.getUnfinishedPurchases('never')).toEqual([]);
  sdk.getPendingTransactionsIOS.mockRejectedValue(new Error('offline'));
  expect(await store.getUnfinishedPurchases('never')).toBeUndefined();
});

test('a failed store connection is retried', async () => {
  const { sdk, store } = fakeStore();
  sdk.initConnection.mockRejectedValueOnce(new Error('offline'));
  expect(await store.canMakePayments()).toBe(false);
  sdk.fetchProducts.mockImplementationOnce(never).mockResolvedValue([{ id: 't60' }]);
  expect(await outcomeOf(store.loadProducts(['t60']))).toBe('ESKERRORDOMAIN3');
  expect(await store.loadProducts(['t60'])).toEqual([{ identifier: 't60' }]);
});

test('the stand-in keeps a purchase until it is finished, and sells nothing when off', async () => {
  const purchase = await standInStore.purchaseProduct('t60', 7);
  expect(await standInStore.getUnfinishedPurchases('never')).toEqual([purchase]);
  await standInStore.finishPurchase(purchase.transactionId);
  expect(await standInStore.getUnfinishedPurchases('never')).toEqual([]);

  Object.assign(buildSettings, { STAND_INS: undefined });
  expect(await standInStore.canMakePayments()).toBe(false);
  expect(await outcomeOf(standInStore.purchaseProduct('t60', 7))).toBe('ESKERRORDOMAIN3');
});
