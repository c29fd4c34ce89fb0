import { PurchasableItemType as Type } from '@/foundation/codes/commerce';
import { type Fields, record, text } from '../core/input';
import { Codes, Problem } from '../core/problem';
import type { User } from './accounts';

/** One value of an order form, under the app's field id. */
export type OrderField = { id: number; data: string };

const sentToPhone: number[] = [
  Type.PhoneTopUp,
  Type.ChinaMobileDataUsagePackage,
  Type.ChinaUnicomDataUsagePackage,
  Type.ChinaTelecomDataUsagePackage,
];

export const refuse = (message: string) => new Problem(400, message, Codes.OrderRefused);

/**
 * Validates an order form. Field ids: 1 phone, 2 account, 3, 4 and 10 the payee, 5 to 7 the
 * address.
 */
export function readFields(type: number, user: User, body: Fields): OrderField[] {
  const field = (id: number, value: unknown, name: string) => ({
    id,
    data: text(value, name, { max: 200 }),
  });
  if (type === Type.WxRedPocket) {
    if (!user.social[1]?.paymentOpenId) throw refuse('请先绑定微信并关注公众号');
    return [];
  }
  if (type === Type.AlipayRedPocket) {
    const payee = record(body.alipayOrderRequest, 'alipayOrderRequest');
    return [
      field(3, payee.payeeAccount, 'payeeAccount'),
      field(10, payee.payeeRealName, 'payeeRealName'),
      field(4, payee.payeeType ?? 1, 'payeeType'),
    ];
  }
  if (sentToPhone.includes(type)) return [{ id: 1, data: readPhone(body.phone) }];
  if (type === Type.QQCoin) {
    const account = field(2, body.account, 'account');
    if (!/^\d{4,11}$/.test(account.data)) throw refuse('QQ号无效');
    return [account];
  }
  if (type !== Type.Physical) return [];
  const parcel = record(body.physicalProductOrderRequest, 'physicalProductOrderRequest');
  return [
    { id: 1, data: readPhone(body.phone) },
    field(5, parcel.name, 'name'),
    field(6, parcel.address, 'address'),
    { id: 7, data: text(parcel.remark, 'remark', { min: 0 }) },
  ];
}

function readPhone(value: unknown): string {
  const digits = text(value, 'phone').replace(/\D/g, '');
  if (!/^1\d{10}$/.test(digits)) throw refuse('请输入正确的手机号');
  return digits;
}
