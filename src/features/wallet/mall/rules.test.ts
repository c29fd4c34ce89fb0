import { RedeemStatus, PurchasableItemType as Type } from '@/foundation/constants';
import { isAlipayAccount, isChineseName } from './confirm/payee';
import { firstChoiceOf, redPocketOptionsOf } from './detail/redPocketOptions';
import { PhysicalItemFormEnhance, QQCoinFormEnhance } from './form/formEnhance';
import { findNewOrder } from './orders';

const address = { name: '王小明', phone: '13912345678', address: '南京路1号' };

test.each([
  [{}, '请填写您的姓名'],
  [{ ...address, name: '  ' }, '请填写您的姓名'],
  [{ ...address, phone: '1391234567' }, '电话号码格式不正确'],
  [{ ...address, address: '' }, '请填写您的收货地址'],
  [{ ...address, phone: '+86 139 1234 5678' }, undefined],
  [address, undefined],
])('the address %j gives the error %s', (value, message) => {
  const { form, onValidateForm } = PhysicalItemFormEnhance;
  expect(onValidateForm(form, value)).toBe(message);
});

test('the address is sent without what a paste or unfinished pinyin adds to it', () => {
  const jump = jest.fn();
  const { form, onSubmit } = PhysicalItemFormEnhance;
  const value = { name: 'wang\u2006ming', phone: '+86 139 1234 5678', address: '南京路 1号' };
  onSubmit({ item: {}, form, value, jump });
  const formValues = { name: 'wangming', phone: '13912345678', address: '南京路 1号' };
  expect(jump).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ formValues }));
});

test.each([
  ['01234', true],
  ['1234567890', true],
  ['123', false],
  ['12345678901', false],
  ['0000', false],
  ['12ab5', false],
  [undefined, false],
])('the QQ number %s is valid: %s', (qqAccountNumber, isValid) => {
  const { form, onValidateForm } = QQCoinFormEnhance;
  expect(onValidateForm(form, { qqAccountNumber }) === undefined).toBe(isValid);
});

test('a payee has a phone number or an e-mail address, and a Chinese name', () => {
  expect(['139', 'a@b.cn', 'ming', ''].filter(isAlipayAccount)).toEqual(['139', 'a@b.cn']);
  expect(['王小明', '王 明', 'Ming', ''].filter(isChineseName)).toEqual(['王小明']);
});

test.each([
  [5, 5, '微信'],
  [0, 5, '支付宝'],
  [0, undefined, undefined],
])('with %s WeChat and %s Alipay red pockets the first choice is %s', (wechat, alipay, label) => {
  const purchasableItems = [
    { type: Type.WxRedPocket, inventoryOnHand: wechat },
    { type: Type.AlipayRedPocket, inventoryOnHand: alipay },
  ];
  expect(firstChoiceOf(redPocketOptionsOf({ purchasableItems }))?.label).toBe(label);
});

const earlier = { orderNumber: 'A', orderDesc: '10元话费', totalPoints: 100 };
const later = { ...earlier, orderNumber: 'B' };

test.each([
  ['a new order of the item', later, true],
  ['an earlier order of the item', earlier, false],
  ['a new order of another item', { ...later, orderDesc: '10元红包' }, false],
  ['a new order at another price', { ...later, totalPoints: 90 }, false],
  ['a new order that was refunded', { ...later, status: { id: RedeemStatus.Refunded } }, false],
])('after a lost response, %s', (_name, order, isProof) => {
  const found = findNewOrder({ name: '10元话费', points: 100 }, [earlier], [order, earlier]);
  expect(found).toBe(isProof ? order : undefined);
});
