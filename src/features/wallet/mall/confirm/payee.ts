import { isValidEmail } from '@/foundation/helpers';
import type { PurchaseOrderDetailsDto } from '@/foundation/records';

export type Payee = { payeeType?: string; payeeAccount: string; payeeRealName: string };

const FieldId = { Account: 3, PayeeType: 4, RealName: 10 };

/** The payee of the last Alipay red pocket, if both account and name are known. */
export function lastPayeeOf(details?: PurchaseOrderDetailsDto): Payee | undefined {
  const read = (id: number) => details?.list?.[0]?.find(entry => entry?.field?.id === id)?.data;
  const payeeAccount = read(FieldId.Account);
  const payeeRealName = read(FieldId.RealName);
  if (!payeeAccount || !payeeRealName) return undefined;
  return { payeeType: read(FieldId.PayeeType), payeeAccount, payeeRealName };
}

/** Text that starts with a digit counts as a phone number, which Alipay validates itself. */
export const isAlipayAccount = (text: string) =>
  !Number.isNaN(Number.parseInt(text, 10)) || isValidEmail(text);

export const isChineseName = (text: string) => /^[\u4e00-\u9fa5]+$/.test(text);

export function payeeError(isValidAccount: boolean, isValidRealName: boolean): string {
  if (isValidAccount) return isValidRealName ? '' : '请输入正确的支付宝姓名';
  return isValidRealName ? '请输入正确的支付宝账号' : '请输入正确的支付宝账号和姓名';
}
