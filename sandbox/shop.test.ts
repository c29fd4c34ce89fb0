/*
 * Tests the shop from outside, through HTTP calls to a sandbox started afresh for each test. A
 * test sets a balance through the control client, places orders as the signed-up user, and then
 * checks the balance and the order history. Parallel requests check that a price, a stock limit or
 * a payment counts only once, and skipped minutes stand in for waiting.
 */
import { openServices, type Services, type User } from './testing/client';

let services: Services;
let user: User;
const phone = '13612345678';

beforeEach(async () => {
  services = await openServices();
  user = await services.signUp(phone);
});
afterEach(() => services.close());

/**
 * Resolves to the reply whatever its status, so tests can inspect refusals. `more` adds the fields
 * that a kind of item needs, such as a payee or an address.
 */
const redeem = (itemId: number, more: object = {}) =>
  user.call('POST', '/fantasy/api/v0/pointMallOrders', { itemId, ...more });
const coins = async () => (await user.info()).currentRedeemablePoint;
const history = async (sources: string) =>
  (await user.call('GET', `/fantasy/api/v0/purchaseOrders/search?sources=${sources}`)).body;

test('goods cost their price once, and can not be oversold', async () => {
  await services.control.setBalance(phone, { coins: 60_000 });
  const parcel = { phone, physicalProductOrderRequest: { name: '王小明', address: '北京路1号' } };
  // 60,000 coins would pay for five items at 12,000 each, so when only three of four orders
  // succeed, stock is the limit and not the balance.
  const answers = await Promise.all([1, 2, 3, 4].map(() => redeem(501, parcel)));
  expect(answers.filter(({ status }) => status === 200)).toHaveLength(3);
  expect(await coins()).toBe(60_000 - 3 * 12_000);
  expect(await history('1')).toHaveLength(3);

  // An insufficient balance and an invalid field each have their own error code.
  expect((await redeem(401)).body.code).toBe(303);
  expect((await redeem(301, { phone: '12' })).body.code).toBe(615);
  // 60,000 less three times 12,000 is 24,000; the two refused orders have taken nothing.
  expect(await coins()).toBe(24_000);
});

test('red pockets have a daily limit', async () => {
  await services.control.setBalance(phone, { coins: 60_000 });
  const payee = { payeeAccount: 'a@b.c', payeeRealName: '王小明', payeeType: 1 };
  const pocket = () => redeem(102, { alipayOrderRequest: payee });
  for (let i = 0; i < 3; i++) expect((await pocket()).status).toBe(200);
  // This is the same code that an invalid phone gives in the test above, so the three successes
  // before it are what point to the limit.
  expect((await pocket()).body.code).toBe(615);
  const last = await user.call('GET', '/fantasy/api/v0/purchaseOrderDetails/6/last/1');
  expect(last.body.todayWithdrawCount).toBe(3);
  expect(last.body.list[0]).toContainEqual({ field: { id: 3 }, data: 'a@b.c' });
  // A full day always lands on the next date, whatever the time at which the test runs.
  await services.control.skipMinutes(24 * 60);
  expect((await pocket()).status).toBe(200);
});

test('a top-up that fails refunds the coins', async () => {
  await services.control.setBalance(phone, { coins: 10_000 });
  expect((await redeem(301, { phone: '138 0000 0000' })).status).toBe(200);
  // The coins go when the order is placed, before its outcome is known. The refund shows only
  // after the clock has moved on.
  expect(await coins()).toBe(0);
  await services.control.skipMinutes(60);
  expect(await coins()).toBe(10_000);
  expect(await history('1')).toMatchObject([{ status: { name: '已退款' } }]);
});

test('tickets arrive once they are paid for, and once for each receipt', async () => {
  const before = (await user.info()).currentPoint as number;
  const order = await user.call('POST', '/fantasy/api/v0/purchaseOrders', {
    itemId: 1107,
    paymentOption: 2,
  });
  const status = () =>
    user.call('POST', `/fantasy/api/v0/purchaseOrders/${order.body.id}/paymentStatus`);
  const pay = () => user.call('POST', `/wallets/payments/${order.body.id}`);
  expect((await status()).body.status.name).toBe('待支付');
  // While payments fail, paying must leave both the order and the balance as they were, and the
  // same order can be paid later.
  await services.control.failPayments(true);
  await pay();
  expect((await status()).body.status.name).toBe('待支付');
  expect((await user.info()).currentPoint).toBe(before);
  await services.control.failPayments(false);
  // Two payments of one order at the same moment must add its 60 tickets once.
  await Promise.all([pay(), pay()]);
  expect((await status()).body.status.name).toBe('成功');
  expect((await user.info()).currentPoint).toBe(before + 60);

  const receipt = { itemId: 1007, iapReceiptInBase64: 'bWluZQ==' };
  const iap = () => user.call('POST', '/fantasy/api/v0/purchaseOrders/iap', receipt);
  const [first, second] = await Promise.all([iap(), iap()]);
  // Sending a receipt again returns the order it already made. The total is then 120 above the
  // start: 60 from the paid order and 60 from the receipt.
  expect(first.body.id).toBe(second.body.id);
  expect((await user.info()).currentPoint).toBe(before + 120);
  // A receipt belongs to the first user who sent it, so another account is refused.
  const other = await services.signUp('13712345678');
  expect((await other.call('POST', '/fantasy/api/v0/purchaseOrders/iap', receipt)).status).toBe(
    400,
  );
  // Needs a receipt of its own, since the one above is already used.
  const disabled = { itemId: 1004, iapReceiptInBase64: 'b2xk' };
  expect((await user.call('POST', '/fantasy/api/v0/purchaseOrders/iap', disabled)).status).toBe(
    200,
  );
});
