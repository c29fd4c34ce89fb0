import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appleIap } from '@/platform/appleIap';
import { weixin } from '@/platform/social/weixin';
import { setSocialNetworkState } from '@/service/state/outside';
import { openScreen, settle, signedIn } from '@/shell/testing';
import { buildPayOptions, PayMethod } from './payOptions';

const pack = (id: number, paymentOptionsSet?: number[], more = {}) => ({
  id,
  enabled: true,
  displayOrder: id,
  amount: id * 10,
  price: id,
  paymentOptionsSet,
  ...more,
});

test('a package is listed once under each method that it accepts, in display order', () => {
  const items = [
    pack(3, [1, 3, 4]),
    pack(2, [1]),
    pack(4, [7], { enabled: false }),
    pack(5),
    pack(6, [9]),
  ];
  expect(
    buildPayOptions(items).map(({ method, packages }) => [method, packages.map(({ id }) => id)]),
  ).toEqual([
    [PayMethod.WECHAT, [3]],
    [PayMethod.ALIPAY, [2, 3]],
  ]);
});

let balance: Promise<number>;
beforeEach(() => {
  balance = Promise.resolve(1_234_567);
});

const packs = [pack(1, [2]), pack(2, [1, 2], { activityRemark: { id: 1 } })];

async function open(items = packs) {
  const orders: unknown[] = [];
  const successCallback = jest.fn();
  await openScreen(
    'Setting.AddFund',
    { shownInModal: true, successCallback },
    (url, { body }) => {
      if (url.includes('/oauth/token')) return { body: { access_token: 'service' } };
      if (url.includes('/profiles/')) return { body: { sections: [{ items }] } };
      if (url.includes('/signedin/'))
        return balance.then(currentPoint => ({ body: { id: 1, currentPoint } }));
      if (url.endsWith('/paymentStatus')) return { body: { status: { name: '成功' } } };
      if (!/\/purchaseOrders(\/iap)?$/.test(url)) return undefined;
      orders.push(JSON.parse(String(body)));
      return { body: { id: 7, paymentParams: '{}' } };
    },
    [...signedIn(), setSocialNetworkState({ wechat: { installed: true } })],
  );
  await screen.findByRole('radio', { name: '20点券 2元' });
  return { orders, successCallback };
}

const press = (role: 'button' | 'radio', name: string) =>
  fireEvent.press(screen.getByRole(role, { name }));

const payButton = () => screen.getByRole('button', { name: '去充值' });

afterEach(() => jest.restoreAllMocks());

test('a selected package that the method does not accept cannot be ordered', async () => {
  jest.spyOn(weixin.operations, 'pay').mockResolvedValue({ outcome: 'paid' });
  const { orders, successCallback } = await open();
  await screen.findByText('1,234,567');
  press('radio', '支付宝');
  expect(payButton()).toBeDisabled();
  press('radio', '微信支付');
  press('button', '去充值');
  await screen.findAllByText('支付成功');
  expect(orders).toEqual([{ itemId: 1, paymentOption: 2 }]);
  expect(successCallback).toHaveBeenCalledTimes(1);
});

test('Apple sells nothing while earlier purchases are being restored', async () => {
  let finishListing = () => {};
  jest.spyOn(appleIap, 'canMakePayments').mockResolvedValue(true);
  jest.spyOn(appleIap, 'loadProducts').mockResolvedValue([{ identifier: 'p20' }]);
  jest.spyOn(appleIap, 'getUnfinishedPurchases').mockReturnValue(
    new Promise(resolve => {
      finishListing = () => resolve([]);
    }),
  );
  await open([pack(2, [7], { appleIapProductId: 'p20' })]);
  expect(payButton()).toBeDisabled();
  finishListing();
  await waitFor(() => expect(payButton()).toBeEnabled());
});

test('an Apple purchase is restored as the item on offer, or else as the disabled one', async () => {
  const purchases = ['p20', 'p30'].map(productIdentifier => ({
    transactionId: productIdentifier,
    productIdentifier,
    transactionReceipt: `receipt of ${productIdentifier}`,
  }));
  jest.spyOn(appleIap, 'getUnfinishedPurchases').mockResolvedValue(purchases);
  const { orders } = await open([
    pack(2, [1, 7], { appleIapProductId: 'p20' }),
    pack(3, [7], { appleIapProductId: 'p30', enabled: false }),
    pack(4, [7], { appleIapProductId: 'p20', enabled: false }),
  ]);
  await waitFor(() => expect(orders).toMatchObject([{ itemId: 2 }, { itemId: 3 }]));
});

test('a payment that ends after the screen was closed only shows a toast', async () => {
  let finishPayment = () => {};
  jest.spyOn(weixin.operations, 'pay').mockReturnValue(
    new Promise(resolve => {
      finishPayment = () => resolve({ outcome: 'paid' });
    }),
  );
  const { successCallback } = await open();
  press('button', '去充值');
  await settle();
  press('button', '关闭');
  await settle();
  finishPayment();
  await screen.findAllByText('支付成功');
  expect(successCallback).not.toHaveBeenCalled();
});

test('after a payment the old balance is hidden until the new one arrives', async () => {
  jest.spyOn(weixin.operations, 'pay').mockResolvedValue({ outcome: 'paid' });
  await open();
  await screen.findByText('1,234,567');
  let respond = (_tickets: number) => {};
  balance = new Promise(resolve => {
    respond = resolve;
  });
  press('button', '去充值');
  await screen.findAllByText('支付成功');
  expect(screen.queryByText('1,234,567')).toBeNull();
  respond(1_234_577);
  await screen.findByText('1,234,577');
});
