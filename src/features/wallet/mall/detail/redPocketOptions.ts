import { PurchasableItemType } from '@/foundation/constants';
import { icons } from '@/ui/kit/registries/icons';
import type { MallItem } from '../itemKinds';

const wallets = [
  { key: 0, label: '支付宝', image: icons.alipay, type: PurchasableItemType.AlipayRedPocket },
  { key: 1, label: '微信', image: icons.wepay, type: PurchasableItemType.WxRedPocket },
];

/** The wallets into which this red pocket can be paid, each with the item to order. */
export const redPocketOptionsOf = (item: MallItem) =>
  wallets.flatMap(wallet => {
    const members = (item.purchasableItems ?? [item]).filter(({ type }) => type === wallet.type);
    const inStock = members.find(({ inventoryOnHand = 0 }) => inventoryOnHand > 0);
    const member = inStock ?? members[0];
    return member ? [{ ...wallet, member, disabled: !inStock }] : [];
  });

export type RedPocketOption = ReturnType<typeof redPocketOptionsOf>[number];

/** The preselected wallet: WeChat if it is in stock, else Alipay. */
export const firstChoiceOf = (options: RedPocketOption[]) =>
  options.filter(({ disabled }) => !disabled).at(-1);
