import { ProfileId } from '@/foundation/codes/account';
import { PaymentType, PurchasableItemType as Type } from '@/foundation/codes/commerce';
import type { PointMallSectionDto, PurchasableItemDto } from '@/foundation/records';
import { HOST } from '../core/http';

type Item = PurchasableItemDto & { id: number; type: number; name: string };

const goods = (name: string) => `${HOST}/pictures/goods/${name}.png`;

/** Builds an item from its price in gold coins, face value and stock. */
const item = (
  id: number,
  type: Type,
  name: string,
  points: number,
  amount: number,
  stock: number,
  more = {},
): Item => ({
  id,
  type,
  name,
  points,
  amount,
  inventoryOnHand: stock,
  category: 1,
  ...more,
});

const picture = (name: string) => ({ iconUrl: goods(name), descriptionPageIconUrl: goods(name) });

/** Orders of these two always fail: one is refused, the other is paid for and refunded. */
export const REFUSED_ITEM = 601;
export const REFUNDED_ITEM = 602;

export const mallSections: PointMallSectionDto<Item>[] = [
  {
    id: 1,
    title: '红包专区',
    subtitle: '每日三次',
    items: [
      item(101, Type.WxRedPocket, '2元红包', 2000, 2, 50),
      item(102, Type.AlipayRedPocket, '2元红包', 2000, 2, 30),
      item(103, Type.WxRedPocket, '10元红包', 10_000, 10, 0),
      item(104, Type.AlipayRedPocket, '10元红包', 10_000, 10, 8),
      item(105, Type.WxRedPocket, '50元红包', 50_000, 50, 0),
      item(106, Type.AlipayRedPocket, '50元红包', 50_000, 50, 0),
      item(107, Type.WxRedPocket, '2元节日红包', 2000, 2, 20, { category: 2 }),
      item(108, Type.AlipayRedPocket, '2元节日红包', 2000, 2, 20, { category: 2 }),
    ],
  },
  {
    id: 2,
    title: '点券兑换',
    items: [
      item(201, Type.Ticket, '10点券', 900, 10, 999, { description: '9折' }),
      item(202, Type.Ticket, '100点券', 8000, 100, 999, { description: '8折' }),
    ],
  },
  {
    id: 3,
    title: '话费与流量',
    items: [
      item(301, Type.PhoneTopUp, '10元话费', 10_000, 10, 20),
      item(302, Type.PhoneTopUp, '30元话费', 29_000, 30, 20),
      item(
        303,
        Type.ChinaMobileDataUsagePackage,
        '移动流量 500M',
        8000,
        500,
        10,
        picture('mobile'),
      ),
      item(
        304,
        Type.ChinaUnicomDataUsagePackage,
        '联通流量 500M',
        8000,
        500,
        10,
        picture('unicom'),
      ),
      item(
        305,
        Type.ChinaTelecomDataUsagePackage,
        '电信流量 500M',
        8000,
        500,
        0,
        picture('telecom'),
      ),
    ],
  },
  {
    id: 4,
    title: '礼品卡与会员',
    items: [
      item(401, Type.JDCard, '50元京东卡', 50_000, 50, 0),
      item(402, Type.JDCard, '5元京东卡', 5000, 5, 40),
      item(403, Type.QQCoin, '5个Q币', 5000, 5, 30, picture('qq')),
      item(404, Type.YouKuMembershipCard, '优酷会员月卡', 11_000, 1, 12, picture('youku')),
      item(405, Type.IQiYiMembershipCard, '爱奇艺会员月卡', 11_000, 1, 12, picture('iqiyi')),
      item(
        406,
        Type.TencentVideoMembershipCard,
        '腾讯视频会员月卡',
        11_000,
        1,
        12,
        picture('tencent'),
      ),
    ],
  },
  {
    id: 5,
    title: '实物好礼',
    items: [
      item(501, Type.Physical, '比赛用篮球', 12_000, 1, 3, {
        ...picture('ball'),
        description: '室内外通用，七号标准球。',
      }),
      item(502, Type.Physical, '训练足球', 90_000, 1, 3, picture('boots')),
      item(503, Type.KogSkin, '限定皮肤', 6000, 1, 15, {
        ...picture('skin'),
        description: '请在记录详情中联系客服领取。',
      }),
    ],
  },
  {
    id: 6,
    title: '限时特惠',
    subtitle: '数量有限',
    items: [
      item(REFUSED_ITEM, Type.PhoneTopUp, '5元新人话费', 3000, 5, 99),
      item(REFUNDED_ITEM, Type.JDCard, '10元特惠京东卡', 7000, 10, 99),
    ],
  },
];

export const itemById = new Map(
  mallSections.flatMap(({ items = [] }) => items.map(entry => [entry.id, entry])),
);

export type TicketPackage = Item & { price: number; amount: number; paymentOptionsSet: number[] };

const { AlipayAPP, AlipayWAP, WechatAPP, AppleIAP } = PaymentType;

/** Not every wallet takes every package. */
const refusedMethods: Record<number, number[] | undefined> = {
  648: [WechatAPP],
  328: [AlipayAPP, AlipayWAP],
};

/** Packages of tickets; the price is in yuan. */
const packages = (first: number, methods: number[], prices: number[]): TicketPackage[] =>
  prices.map((price, index) => ({
    ...item(first + index, Type.Ticket, `${price * 10}点券`, 0, price * 10, 9999),
    price,
    amount: price * 10,
    enabled: index !== 3,
    displayOrder: prices.length - index,
    paymentOptionsSet: methods.filter(method => !refusedMethods[price]?.includes(method)),
    appleIapProductId: methods.includes(AppleIAP)
      ? `com.zembrix.app.tickets.${price * 10}`
      : undefined,
    activityRemark: index % 2 ? { id: 1, name: '充值返利' } : undefined,
  }));

const prices = [648, 328, 128, 99, 68, 30, 6];

/** The ticket packages for each client profile. */
export const ticketPackages: Record<number, TicketPackage[]> = {
  [ProfileId.IOS]: packages(1001, [AppleIAP, WechatAPP, AlipayAPP], prices),
  [ProfileId.Android]: packages(1101, [WechatAPP, AlipayAPP, AlipayWAP], prices),
  [ProfileId.WEB]: packages(1201, [WechatAPP, AlipayAPP], prices),
  [ProfileId.InReviewIOS]: packages(1301, [AppleIAP], prices.slice(4)),
  [ProfileId.InReviewAndroid]: packages(1401, [AlipayAPP], prices.slice(4)),
};

export const packageById = new Map(
  Object.values(ticketPackages).flatMap(list => list.map(entry => [entry.id, entry])),
);
