import { randomUUID } from 'node:crypto';
import { PaymentType, RedeemStatus } from '@/foundation/codes/commerce';
import type {
  PointMallProfileDto,
  PurchaseOrderDetailsDto,
  PurchaseOrderDto,
} from '@/foundation/records';
import { HOST } from '../core/http';
import { integer, numbers, text } from '../core/input';
import { pageOf } from '../core/paging';
import { found } from '../core/problem';
import { type Call, route, under } from '../core/router';
import { mallSections, ticketPackages } from '../data/mall';
import { type Order, Source } from '../world/orders';
import type { World } from '../world/world';

/** The app treats an order as paid only if its status name is exactly "成功". */
const statusNames: Record<number, string> = {
  [RedeemStatus.Success]: '成功',
  [RedeemStatus.Failure]: '失败',
  [RedeemStatus.Refunded]: '已退款',
  [RedeemStatus.Processing]: '处理中',
  [RedeemStatus.Shipping]: '配送中',
  [RedeemStatus.PendingPayment]: '待支付',
  [RedeemStatus.Refunding]: '退款中',
};

const MALL = 1;

function profile({ world, params }: Call): PointMallProfileDto {
  const id = integer(params.id, 'id');
  if (id !== MALL) {
    const items = found(ticketPackages[id], '商城不存在');
    return { sections: [{ id: 1, title: '充值', items }] };
  }
  return {
    sections: mallSections.map(section => ({
      ...section,
      items: section.items?.map(item => ({
        ...item,
        inventoryOnHand: world.orders.stockOf(item.id),
      })),
    })),
  };
}

const orderView = (world: World, order: Order): PurchaseOrderDto => ({
  id: order.id,
  orderNumber: `ZX${String(order.id).padStart(12, '0')}`,
  orderDesc: order.description,
  status: { id: order.status, name: statusNames[order.status] },
  errorMessage: order.error,
  createdTime: world.clock.iso(order.created),
  updatedTime: world.clock.iso(order.updated),
  totalPoints: order.coins,
  totalPrice: order.price,
  totalAmount: order.tickets,
  paymentOption: order.payment,
  activityRemark: order.activity,
  extras: order.extras,
});

/** The parameters that the app passes to the wallet's SDK. */
function paymentParams({ id, payment, price }: Order): string {
  if (payment !== PaymentType.WechatAPP) {
    return `app_id=0000000000000000&out_trade_no=${id}&total_amount=${price}&sign=development`;
  }
  return JSON.stringify({
    partnerid: '0000000000',
    prepayid: `wx${id}`,
    noncestr: `n${id}`,
    timestamp: '1500000000',
    package: 'Sign=WXPay',
    sign: 'development',
  });
}

function buy({ world, user, body }: Call<'user'>): PurchaseOrderDto {
  const payment = integer(body.paymentOption, 'paymentOption', 1, 10) as PaymentType;
  const order = world.orders.buy(user, integer(body.itemId, 'itemId'), payment);
  return { ...orderView(world, order), paymentParams: paymentParams(order) };
}

function buyWithReceipt({ world, user, body }: Call<'user'>): PurchaseOrderDto {
  const receipt = text(body.iapReceiptInBase64, 'iapReceiptInBase64', { max: 5_000_000 });
  return orderView(
    world,
    world.orders.buyWithReceipt(user, integer(body.itemId, 'itemId'), receipt),
  );
}

function paymentStatus({ world, user, params }: Call<'user'>): PurchaseOrderDto {
  const order = found(world.orders.find(user, integer(params.id, 'id')), '订单不存在');
  return orderView(world, order);
}

function history(call: Call<'user'>): PurchaseOrderDto[] {
  const { world, user, query } = call;
  const sources = numbers(query.sources, 'sources');
  const orders = world.orders.of(user, sources.length ? sources : Object.values(Source));
  return pageOf(call, orders).map(order => orderView(world, order));
}

function lastDetails({ world, user, params }: Call<'user'>): PurchaseOrderDetailsDto {
  const type = integer(params.itemType, 'itemType');
  const count = integer(params.count, 'count', 1, 100);
  const orders = world.orders.of(user, [Source.Mall]).filter(({ itemType }) => itemType === type);
  return {
    todayWithdrawCount: world.orders.countToday(user, type),
    list: orders
      .slice(0, count)
      .map(({ fields }) => fields.map(({ id, data }) => ({ field: { id }, data }))),
  };
}

/** Where the app's stand-ins for WeChat Pay and Alipay report that an order was paid. */
export const walletRoutes = [
  route('POST', '/wallets/payments/:id', 'none', ({ world, params }) => {
    world.orders.confirm(found(world.orders.byId(integer(params.id, 'id')), '订单不存在'));
  }),
];

export const mallRoutes = under('/fantasy/api/v0', [
  route('GET', '/pointMall/profiles/:id', 'service', profile),
  route('POST', '/pointMallOrders', 'user', ({ world, user, body }) =>
    orderView(world, world.orders.redeem(user, integer(body.itemId, 'itemId'), body)),
  ),
  route('GET', '/purchaseOrderDetails/:itemType/last/:count', 'user', lastDetails),
  route('GET', '/purchaseOrders/search', 'user', history),
  route('POST', '/purchaseOrders', 'user', buy),
  route('POST', '/purchaseOrders/iap', 'user', buyWithReceipt),
  route('POST', '/purchaseOrders/:id/paymentStatus', 'user', paymentStatus),
  route('GET', '/duiba/autoLoginUrl', 'user', () => ({
    result: `${HOST}/web/autoLogin?ticket=${randomUUID()}`,
  })),
]);
