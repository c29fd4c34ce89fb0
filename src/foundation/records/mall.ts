import type { CodeDto, TimeText } from './common';

export type PurchasableItemDto = {
  id?: number;
  /** `PurchasableItemType` */
  type?: number;
  name?: string;
  category?: number | string;
  /** the price in gold coins */
  points?: number;
  /** the price in yuan of tickets that are bought */
  price?: number;
  /** what it is worth, or how many tickets it holds */
  amount?: number;
  inventoryOnHand?: number;
  description?: string;
  iconUrl?: string;
  descriptionPageIconUrl?: string;
  /** of tickets that are bought: only enabled ones are offered, in this order */
  enabled?: boolean;
  displayOrder?: number;
  /** `PaymentType` */
  paymentOptionsSet?: number[];
  appleIapProductId?: string;
  /** of Apple's store */
  productIdentifier?: string;
  /** present when the running activity adds something */
  activityRemark?: CodeDto;
};

export type PointMallSectionDto<Item = PurchasableItemDto> = {
  id?: number;
  title?: string;
  subtitle?: string;
  items?: Item[];
};

export type PointMallProfileDto<Item = PurchasableItemDto> = {
  sections?: PointMallSectionDto<Item>[];
};

/** An order in the mall, or a purchase of tickets. */
export type PurchaseOrderDto = {
  id?: number;
  orderNumber?: string;
  orderDesc?: string;
  /** `RedeemStatus` */
  status?: CodeDto;
  errorMessage?: string;
  createdTime?: TimeText;
  updatedTime?: TimeText;
  /** in gold coins */
  totalPoints?: number;
  /** in yuan */
  totalPrice?: number;
  /** tickets bought */
  totalAmount?: number;
  /** `PaymentType` */
  paymentOption?: number;
  /** for the wallet's SDK; of WeChat the JSON text of a record */
  paymentParams?: string;
  activityRemark?: CodeDto;
  extras?: { description?: string; data?: string }[];
};

/** The last orders of one kind. Each is a list of the fields that were filled in. */
export type PurchaseOrderDetailsDto = {
  todayWithdrawCount?: number;
  list?: { field?: CodeDto; data?: string }[][];
};
