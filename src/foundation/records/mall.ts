import type { CodeDto, TimeText } from './common';

export type PurchasableItemDto = {
  id?: number;
  /** `PurchasableItemType` */
  type?: number;
  name?: string;
  category?: number | string;
  /** the price in gold coins */
  points?: number;
  /** a ticket package's price in yuan */
  price?: number;
  /** the face value, or a package's number of tickets */
  amount?: number;
  inventoryOnHand?: number;
  description?: string;
  iconUrl?: string;
  descriptionPageIconUrl?: string;
  /** ticket packages only: the enabled ones are offered, sorted by `displayOrder` */
  enabled?: boolean;
  displayOrder?: number;
  /** `PaymentType` */
  paymentOptionsSet?: number[];
  appleIapProductId?: string;
  /** the App Store product id */
  productIdentifier?: string;
  /** present when the running activity gives a bonus */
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
  /** the parameters for the wallet's SDK; for WeChat a JSON string */
  paymentParams?: string;
  activityRemark?: CodeDto;
  extras?: { description?: string; data?: string }[];
};

/** The last orders of one kind. Each is a list of the fields that were filled in. */
export type PurchaseOrderDetailsDto = {
  todayWithdrawCount?: number;
  list?: { field?: CodeDto; data?: string }[][];
};
