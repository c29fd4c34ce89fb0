import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { loseResponse, requestsTo, withResponse } from './harness/network';
import type { AppOptions } from './harness/openApp';
import { installApp, startApp } from './harness/startApp';
import { answerSignIn, button, comeBack, label, launch, tab, words } from './harness/steps';
import { openFromMeTab } from './harness/wallet';

const ORDERS = '/fantasy/api/v0/pointMallOrders';

/** Opens the mall's home as the demo account, with 30,000 coins. */
async function openMall(options?: AppOptions) {
  const app = await installApp({ user: people.demo, ...options });
  await app.control.setBalance(people.demo, { coins: 30_000 });
  await launch(app);
  await openFromMeTab(app.page, '兑换商城');
  await words(app.page, '红包专区').waitFor();
  return app;
}

async function choose(page: Page, item: string | RegExp) {
  await button(page, item).click();
  await button(page, '立即兑换').click();
}

async function backToMall(page: Page, balance: string) {
  await button(page, '回到商城首页').click();
  await words(page, '红包专区').waitFor();
  await words(page, balance).waitFor();
}

test('a red pocket, a top-up and goods: balance, records and ledger agree', async () => {
  const app = await openMall();
  const { page } = app;

  await button(page, /^2元红包/).click();
  await page.getByRole('radio', { name: '支付宝' }).click();
  await button(page, '立即兑换').click();
  await label(page, '支付宝账号').fill('ming');
  await label(page, '姓名').fill('王小明');
  await button(page, '确认兑换').click();
  await words(page, '请输入正确的支付宝账号').waitFor();
  await label(page, '支付宝账号').fill('mi\u2006ng@example.com'); // Unfinished pinyin.
  await button(page, '确认兑换').dblclick();
  await words(page, '到账1～2小时内').waitFor();
  await backToMall(page, '28,000');

  await choose(page, /^10元话费/);
  await label(page, 'acc-txtinput-phonenumber-1').fill('1391234');
  await button(page, '确认兑换').click();
  await words(page, '请输入正确的手机号').waitFor();
  await label(page, 'acc-txtinput-phonenumber-1').fill('13912345678');
  await button(page, '确认兑换').click();
  await words(page, '处理中').waitFor();
  await backToMall(page, '18,000');

  await choose(page, /^比赛用篮球/);
  await label(page, '收货人地址(必填项)').fill('上海市南京路1号');
  await button(page, '立即兑换').click();
  await words(page, '请填写您的姓名').waitFor();
  await label(page, '收货人姓名(必填项)').fill('王小明');
  await label(page, '收货人电话(必填项)').fill('13912345678');
  await button(page, '立即兑换').click();
  await button(page, '确认兑换').click();
  await words(page, '兑换成功!').waitFor();
  await backToMall(page, '6,000');

  expect((await requestsTo(app, ORDERS)).map(({ body }) => body)).toEqual([
    {
      itemId: 102,
      alipayOrderRequest: {
        payeeType: 'ALIPAY_LOGONID',
        payeeAccount: 'ming@example.com',
        payeeRealName: '王小明',
      },
    },
    { itemId: 301, phone: '13912345678' },
    {
      itemId: 501,
      phone: '13912345678',
      physicalProductOrderRequest: { name: '王小明', address: '上海市南京路1号' },
    },
  ]);

  await app.control.skipMinutes(2);
  await button(page, '兑换记录').click();
  for (const row of [/2元红包.*2,000.*成功/, /10元话费.*10,000.*成功/, /篮球.*12,000.*配送中/]) {
    await button(page, row).waitFor();
  }
  await button(page, '返回').click();
  await words(page, '红包专区').waitFor();
  // The checkout screens have left the stack: one more step back reaches the tab.
  await button(page, '返回').click();
  await words(page, /^6,?000$/).waitFor();
  await button(page, '明细').click();
  await tab(page, '金币明细').click();
  for (const amount of [/-\s?2,?000/, /-\s?10,?000/, /-\s?12,?000/]) {
    await words(page, amount).waitFor();
  }
  await app.close();
});

test('a WeChat red pocket needs the binding and the official account, up to the daily limit', async () => {
  const app = await openMall({ os: 'android' });
  const { page } = app;
  await choose(page, /^2元红包/);
  await button(page, '授权：新账号').click();
  await words(page, '请先在微信中搜索关注').waitFor();
  expect(await button(page, '请先关注公众号').getAttribute('aria-disabled')).toBe('true');
  await button(page, '帮助').click();
  await words(page, '领取红包方法').click();
  await words(page, '领取红包方法').waitFor({ state: 'hidden' });

  await app.control.skipMinutes(2);
  await withResponse(page, /signedin\/users/, () => comeBack(page));
  await app.pressBack();
  await button(page, '立即兑换').click();
  for (const [left, balance] of [
    [3, '28,000'],
    [2, '26,000'],
    [1, '24,000'],
  ] as const) {
    await words(page, `剩余${left}次`).waitFor();
    await button(page, '确认兑换').click();
    await words(page, '处理中').waitFor();
    await app.pressBack();
    await backToMall(page, balance);
    await choose(page, /^2元红包/);
  }
  await button(page, '已达到可兑换次数上限').waitFor();
  expect((await requestsTo(app, ORDERS)).map(({ body }) => body)).toEqual(
    Array(3).fill({ itemId: 101 }),
  );
  await app.close();
});

test('an order whose response is lost counts only if the server has it', async () => {
  const app = await openMall({ os: 'android' });
  const { page } = app;
  await choose(page, /^5元京东卡/);
  await app.control.stub({ path: ORDERS, status: 502, times: 1 });
  await button(page, '确认兑换').click();
  await words(page, '兑换失败').waitFor();
  await button(page, '返回').click();

  await loseResponse(page, ORDERS);
  await button(page, '确认兑换').click();
  await words(page, /^[0-9A-F]{16}$/).waitFor();
  await backToMall(page, '25,000');
  await app.close();
});

test("the history brings back a user's order for them, but not for the next user", async () => {
  const app = await openMall();
  const { page, control } = app;
  await choose(page, /^比赛用篮球/);
  await label(page, '收货人地址(必填项)').fill('上海市南京路1号');
  await label(page, '收货人姓名(必填项)').fill('王小明');
  await label(page, '收货人电话(必填项)').fill('13912345678');
  await button(page, '立即兑换').click();
  const order = button(page, '确认兑换');
  await order.waitFor();
  await app.pressBack();
  await order.waitFor({ state: 'hidden' });
  await page.goForward();
  await order.waitFor();

  await atRest(page);
  await control.expireTokens('user');
  await control.expireTokens('refresh');
  await order.click();
  await answerSignIn(page, people.administrator);
  await order.waitFor({ state: 'hidden' });
  await page.waitForFunction('navigation.canGoForward');
  await atRest(page);
  await app.shoot('mall-next-user');
  await page.goForward();
  await atRest(page);
  expect(await order.count()).toBe(0);
  await app.close();
});

test.each(['the arrow', 'the back key'])(
  'leaving the outside mall by %s shows what a guest who signed in on the way has spent',
  async way => {
    const app = await startApp({ os: 'android', config: { general: { useZembrixMall: false } } });
    const { page, control } = app;
    await tab(page, '我的').click();
    await button(page, '兑换商城').click();
    await answerSignIn(page);

    const mall = page.frameLocator('iframe');
    await mall.getByRole('heading', { name: '积分商城' }).waitFor();
    await control.setBalance(people.demo, { coins: 789 });
    if (way === 'the arrow') {
      for (const name of ['纪念水杯', '球迷围巾']) {
        // In a sandboxed frame, Playwright can't check what a click hits. A key press would wait for an
        // answer from the page that the link has just replaced.
        await mall.getByRole('link', { name }).dispatchEvent('click');
        await mall.getByRole('heading', { name }).waitFor();
      }
      for (const name of ['纪念水杯', '积分商城']) {
        await button(page, '返回').click();
        await mall.getByRole('heading', { name }).waitFor();
      }
      await button(page, '返回').click();
    } else {
      await app.pressBack();
    }
    await words(page, /^789$/).waitFor();
    await app.close();
  },
);
