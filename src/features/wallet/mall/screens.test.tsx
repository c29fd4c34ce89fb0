import { act, fireEvent, screen } from '@testing-library/react-native';
import { RedeemStatus, PurchasableItemType as Type } from '@/foundation/constants';
import { dismissModal, showModal } from '@/platform/navigation';
import { getUserInfo } from '@/service/endpoints/user';
import { syncRedDotFlags } from '@/service/state/commonUI';
import { setAuthTokens } from '@/service/state/storage';
import { setUserInfo } from '@/service/state/userInfo';
import { openScreen, type Services, settle, signedIn } from '@/shell/testing';

const card = { id: 7, type: Type.JDCard, name: '京东卡', points: 1000, inventoryOnHand: 1 };
const user = (coins: number) => ({ id: 1, currentRedeemablePoint: coins });
const noDots = { lobbyTab: {}, userContestLobby: {}, message: {}, community: {}, redPacket: {} };
const button = (name: string) => screen.findByRole('button', { name });

test('the home leaves out what it cannot sell, and tickets are never sold out', async () => {
  const sections = [
    { title: '未来商品', items: [{ id: 1, type: 99 }] },
    { title: '卡券', items: [card, { ...card, type: Type.Ticket, id: 8, inventoryOnHand: 0 }] },
  ];
  await openScreen('Setting.PointsMall', {}, () => ({
    body: { sections, access_token: 'service', id_token: 'service' },
  }));
  expect(await screen.findByText('卡券')).toBeOnTheScreen();
  expect(screen.getByText('登录')).toBeOnTheScreen();
  expect(screen.queryByText('未来商品')).toBeNull();
  expect(screen.queryByText('已售罄')).toBeNull();
});

test.each([
  [1000, 1, '立即兑换'],
  [1000, 0, '已售罄'],
  [999, 0, '金币不足'],
])('with %i coins and %i in stock the button reads %s', async (coins, inventoryOnHand, label) => {
  const item = { ...card, inventoryOnHand };
  await openScreen('Setting.PointsMall.MallDetail', { item }, undefined, signedIn(user(coins)));
  expect(await button(label)).toBeOnTheScreen();
});

test.each([
  [2, 1, '确认兑换', '剩余1次'],
  [2, 3, '已达到可兑换次数上限', '剩余-1次'],
  [2, undefined, '已达到可兑换次数上限', '剩余0次'],
  [undefined, 5, '确认兑换', undefined],
])('a daily limit of %s with %s used', async (limit, todayWithdrawCount, label, row) => {
  await openScreen(
    'Setting.PointsMall.MallConfirm',
    { item: { ...card, type: Type.QQCoin } },
    url => (url.includes('purchaseOrderDetails') ? { body: { todayWithdrawCount } } : undefined),
    [
      ...signedIn(user(1000)),
      syncRedDotFlags({ ...noDots, withdrawLimits: { qqCoinWithdrawPerDayLimit: limit } }),
    ],
  );
  expect(await button(label)).toBeOnTheScreen();
  expect(screen.queryByText(/^剩余.*次$/)?.props.children).toBe(row);
});

test('the confirmation of a red pocket reads whether the user follows the account by now', async () => {
  const pocket = { id: 9, type: Type.WxRedPocket, name: '2元红包', points: 2000 };
  let wechatUser: object = { nick: 'n' };
  const services: Services = url =>
    url.includes('signedin/users') ? { body: { ...user(5000), wechatUser } } : { body: {} };
  await openScreen('Setting.PointsMall', {}, services, [...signedIn(user(5000)), getUserInfo()]);
  await settle(100);
  const open = () =>
    act(async () =>
      showModal({ screen: 'Setting.PointsMall.MallConfirm', passProps: { item: pocket } }),
    );
  wechatUser = { nick: 'n', paymentOpenId: 'open' };
  await open();
  await settle(600);
  // The first confirmation may keep its text: it doesn't follow the record.
  await act(async () => dismissModal());
  await settle(600);
  await open();
  expect(await button('确认兑换')).toBeOnTheScreen();
});

describe('an order', () => {
  /** `records` are the responses to the searches for the user's orders. */
  async function order(response: ReturnType<Services>, records: ReturnType<Services>[] = []) {
    const sent: unknown[] = [];
    const services: Services = (url, { body }) => {
      if (url.includes('purchaseOrders/search')) return records.shift() ?? { body: [] };
      if (url.includes('signedin/users')) return { body: user(5000) };
      if (!url.includes('pointMallOrders')) return undefined;
      sent.push(JSON.parse(String(body)));
      return response;
    };
    await openScreen(
      'Setting.PointsMall.MallConfirm',
      { item: card },
      services,
      signedIn(user(5000)),
    );
    const confirm = await button('确认兑换');
    // Wait out the push lock that the previous test's result screen may have left.
    await settle(600);
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    return sent;
  }

  test('is sent once, and its result has no way back', async () => {
    const sent = await order({ body: { extras: [{ data: 'KEY-1' }] } });
    expect(await screen.findByText('KEY-1')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: '返回' })).toBeNull();
    expect(sent).toEqual([{ itemId: 7 }]);
  });

  test('that the server refuses for its input can be sent again', async () => {
    await order({ status: 400, body: { code: 615, message: '号码无效' } });
    expect(await screen.findByText('号码无效')).toBeOnTheScreen();
    expect(await button('确认兑换')).toBeEnabled();
  });

  const equal = { orderDesc: '京东卡', totalPoints: 1000 };
  test.each([
    ['结果未知', 'an equal one, which may be older,', [equal]],
    ['兑换失败', 'none', []],
  ])(
    'whose response is lost is told as %s when only afterwards %s is found',
    async (title, _, found) => {
      await order(undefined, [{ status: 400 }, { body: found }]);
      expect(await screen.findByText(title)).toBeOnTheScreen();
      // Back leads to the confirmation, and to a second order.
      const back = screen.queryByRole('button', { name: '返回' });
      expect(back === null).toBe(title === '结果未知');
    },
  );

  test('that finds too few coins ends on the result, not in the recharge', async () => {
    await order({ status: 400, body: { code: 303, message: '金币不足' } });
    expect(await screen.findByText('兑换失败')).toBeOnTheScreen();
    await settle(600);
    expect(await button('返回')).toBeOnTheScreen();
  });
});

describe('an order that was begun by one user', () => {
  const phoneOf = (id: number) => `1390000000${id}`;
  const signIn = (id: number) => signedIn({ ...user(5000), id, phone: phoneOf(id) });
  const proceed = async () => {
    fireEvent.press(await button('立即兑换'));
    await settle(600);
  };

  async function open(type: Type) {
    const services: Services = url =>
      url.includes('purchaseOrderDetails') ? { body: { todayWithdrawCount: 0 } } : undefined;
    const item = { ...card, type };
    const store = await openScreen('Setting.PointsMall.MallDetail', { item }, services, signIn(1));
    await proceed();
    return async function changeUser(id: number) {
      for (const actions of [[setUserInfo({}), setAuthTokens()], signIn(id)]) {
        await act(async () => actions.forEach(store.dispatch));
        await settle(600);
      }
    };
  }

  test('keeps its phone number for this user, and never shows it to the next', async () => {
    const changeUser = await open(Type.PhoneTopUp);
    fireEvent.changeText(screen.getByDisplayValue(phoneOf(1)), `+86 ${phoneOf(7)}`);
    await changeUser(1);
    expect(screen.getByDisplayValue(phoneOf(7))).toBeOnTheScreen();
    await changeUser(2);
    await proceed();
    expect(screen.getByDisplayValue(phoneOf(2))).toBeOnTheScreen();
  });

  test('closes with its form when another signs in', async () => {
    const changeUser = await open(Type.QQCoin);
    fireEvent.changeText(screen.getByPlaceholderText(/QQ/), '10001');
    await proceed();
    expect(screen.getByText('10001')).toBeOnTheScreen();
    await changeUser(2);
    await proceed();
    expect(screen.getByPlaceholderText(/QQ/)).toHaveDisplayValue('');
  });
});

test('the records of one status leave out orders that are being shipped', async () => {
  const orders = [
    { id: 1, orderDesc: '话费', status: { id: RedeemStatus.Processing, name: '充值中' } },
    { id: 2, orderDesc: '篮球', status: { id: RedeemStatus.Shipping, name: '配送中' } },
  ];
  const services: Services = url => (url.includes('sources=1') ? { body: orders } : undefined);
  await openScreen('Setting.PointsMall.MallRecord', {}, services, signedIn());
  expect(await screen.findByText('篮球')).toBeOnTheScreen();
  fireEvent.press(screen.getByText(/全部订单/));
  fireEvent.press(await screen.findByText('处理中'));
  expect(await screen.findByText('话费')).toBeOnTheScreen();
  expect(screen.queryByText('篮球')).toBeNull();
});
