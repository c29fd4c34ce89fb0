import { PaymentType } from '@/foundation/constants';
import type { PurchasableItemDto } from '@/foundation/records';

export enum PayMethod {
  WECHAT = 1,
  ALIPAY = 2,
  APPLE = 3,
}

const methodByType: Record<number, PayMethod | undefined> = {
  [PaymentType.AlipayAPP]: PayMethod.ALIPAY,
  [PaymentType.AlipayWAP]: PayMethod.ALIPAY,
  [PaymentType.WechatAPP]: PayMethod.WECHAT,
  [PaymentType.WechatWAP]: PayMethod.WECHAT,
  [PaymentType.AppleIAP]: PayMethod.APPLE,
};

export const mapPaymentTypeToPayMethod = (type?: number) =>
  type === undefined ? undefined : methodByType[type];

export type TicketPackage = PurchasableItemDto & { id: number };

export type PayOption = { method: PayMethod; packages: TicketPackage[] };

/** The methods that at least one package accepts, each with its packages in display order. */
export function buildPayOptions(items: readonly PurchasableItemDto[]): PayOption[] {
  const offered = items
    .filter((item): item is TicketPackage => item.enabled === true && item.id != null)
    .sort((a, b) => (a.displayOrder ?? 0) - (b.displayOrder ?? 0));
  return [PayMethod.WECHAT, PayMethod.ALIPAY, PayMethod.APPLE]
    .map(method => ({
      method,
      packages: offered.filter(({ paymentOptionsSet }) =>
        paymentOptionsSet?.some(type => mapPaymentTypeToPayMethod(type) === method),
      ),
    }))
    .filter(({ packages }) => packages.length > 0);
}
