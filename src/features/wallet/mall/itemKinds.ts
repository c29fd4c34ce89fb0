import type { ImageSourcePropType } from 'react-native';
import { PurchasableItemType as Type } from '@/foundation/constants';
import { getPurchasableItemType, RedPocketItemTypes } from '@/foundation/helpers';
import type { PurchasableItemDto, RedPocketItemGroup } from '@/foundation/records';

/** A tile's data: one item, or a group of red pockets with the same price and value. */
export type MallItem = PurchasableItemDto & Partial<Pick<RedPocketItemGroup, 'purchasableItems'>>;

type ItemKind = {
  /** Our own picture, with the face value on a badge. Other kinds show the server's picture. */
  artwork?: { source: ImageSourcePropType; badgeColor?: string; hasUnit: boolean };
};

const redPocket: ItemKind = {
  artwork: { source: require('@/assets/mall/item-red-pocket.png'), hasUnit: true },
};

const kinds: Record<Type, ItemKind> = {
  [Type.WxRedPocket]: redPocket,
  [Type.AlipayRedPocket]: redPocket,
  [Type.Ticket]: { artwork: { source: require('@/assets/mall/item-ticket.png'), hasUnit: false } },
  [Type.PhoneTopUp]: {
    artwork: {
      source: require('@/assets/mall/item-phone-top-up.png'),
      badgeColor: '#3db9f7',
      hasUnit: true,
    },
  },
  [Type.JDCard]: {
    artwork: {
      source: require('@/assets/mall/item-jd-card.png'),
      badgeColor: '#f67a3d',
      hasUnit: true,
    },
  },
  [Type.Physical]: {},
  [Type.KogSkin]: {},
  [Type.YouKuMembershipCard]: {},
  [Type.IQiYiMembershipCard]: {},
  [Type.TencentVideoMembershipCard]: {},
  [Type.QQCoin]: {},
  [Type.ChinaMobileDataUsagePackage]: {},
  [Type.ChinaUnicomDataUsagePackage]: {},
  [Type.ChinaTelecomDataUsagePackage]: {},
};

const isKnown = (type?: number): type is Type => type !== undefined && type in kinds;

/** Undefined for a kind that this version of the app can't sell. */
export function kindOf(item: MallItem): Type | undefined {
  const type = getPurchasableItemType(item);
  return isKnown(type) ? type : undefined;
}

export function artworkOf(item: MallItem): ItemKind['artwork'] {
  const kind = kindOf(item);
  return kind && kinds[kind].artwork;
}

/** Red pockets are offered only as a group. */
export const hasTile = (item: MallItem) =>
  kindOf(item) !== undefined && !RedPocketItemTypes.has(item.type);

export const isSoldOut = ({ inventoryOnHand }: MallItem) =>
  inventoryOnHand !== undefined && inventoryOnHand <= 0;

export const canAfford = (coins: unknown, { points = 0 }: MallItem) =>
  typeof coins === 'number' && coins >= points;
