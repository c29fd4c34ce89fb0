import type { Page, Request } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { cutServices } from './harness/network';
import { startApp } from './harness/startApp';
import {
  answerSignIn,
  button,
  label,
  launch,
  quit,
  restart,
  signIn,
  signOut,
  submitCode,
  tab,
  words,
} from './harness/steps';

async function openAccount(settings?: Record<string, string>) {
  const app = await startApp({ settings });
  await tab(app.page, '我的').click();
  return app;
}

const nick = (page: Page, name: string | RegExp) =>
  label(page, 'acc-txt-nick').filter({ hasText: name });

test('a new phone number registers with its code and gets the welcome gift', async () => {
  const app = await openAccount();
  const { page } = app;
  await app.control.clearStubs(); // This journey wants the daily reward.
  await app.shoot('account-guest');
  await label(page, 'acc-btn-login').click();
  await label(page, 'acc-btn-register').waitFor();
  await app.shoot('account-dialog');

  await submitCode(page, '1390000');
  await words(page, '请输入正确的手机号').waitFor();
  await submitCode(page, '13912345678', '654321');
  await words(page, '验证码错误或已过期').waitFor();
  await app.shoot('account-wrong-code');
  await label(page, 'acc-txtinput-vcode').fill('123456');
  await label(page, 'acc-btn-login-submit').click();

  await words(page, '100点券+50参赛券').waitFor();
  await button(page, '关闭').click();
  await words(page, '每日登录奖励').waitFor();
  await button(page, '关闭').click();
  await nick(page, /用户/).waitFor();
  // The balances include the daily reward.
  await words(page, '105').waitFor();
  await words(page, '剩余52').waitFor();
  await app.shoot('account-new-user');
  await app.close();
});

test('a password is set at the registration, opens the account and can be replaced', async () => {
  const app = await openAccount();
  const { page } = app;
  await label(page, 'acc-btn-login').click();
  await label(page, 'acc-btn-register').click();
  await submitCode(page, '13900000000');
  await page.getByPlaceholder('新密码').fill('12345');
  await label(page, 'acc-btn-change-password').click();
  await words(page, '密码需要6-16位数字、字母').waitFor();
  await page.getByPlaceholder('新密码').fill('secret-1');
  await label(page, 'acc-btn-change-password').click();
  await nick(page, /用户/).waitFor();

  await button(page, '设置', true).click();
  await button(page, '修改密码').click();
  await words(page, '手机验证').waitFor();
  await submitCode(page, '13900000000');
  await page.getByPlaceholder('新密码').fill('secret-2');
  await label(page, 'acc-btn-change-password').click();
  await page.getByPlaceholder('新密码').waitFor({ state: 'detached' });
  await button(page, '返回').click();
  await signOut(page);

  await label(page, 'acc-btn-login').click();
  await label(page, 'acc-btn-login-with-password').click();
  await label(page, 'acc-txtinput-login-password').fill('secret-1');
  await label(page, 'acc-btn-login-password').click();
  await words(page, '手机号或密码错误').waitFor();
  await label(page, 'acc-txtinput-login-password').fill('secret-2');
  await label(page, 'acc-btn-login-password').click();
  await nick(page, /用户/).waitFor();
  await app.close();
});

const networks = [
  { name: '微信', id: 'wechat' },
  { name: 'QQ', id: 'qq' },
  { name: '微博', id: 'weibo' },
];

test.each(networks)(
  '$name signs in, and asks an account without a phone number to bind one',
  async network => {
    const others = networks.filter(other => other !== network);
    const app = await openAccount({ MISSING_APPS: others.map(other => other.id).join() });
    const { page } = app;
    const choose = async (answer: string) => {
      await label(page, 'acc-btn-login').click();
      await button(page, `${network.name}登录`).click();
      await button(page, answer).click();
    };

    await choose('取消');
    await words(page, network.id === 'wechat' ? '已取消' : '请重试或使用手机号码登陆').waitFor();
    for (const other of others) expect(await words(page, `${other.name}登录`).count()).toBe(0);
    expect(await button(page, /登录$/).count()).toBe(1);
    await label(page, 'acc-btn-close').click();

    await choose('授权：没有绑定手机的账号');
    await words(page, '绑定手机号').waitFor();
    await submitCode(page, '13711112222');
    await nick(page, '还没有手机号').waitFor();
    await signOut(page);

    await choose('授权：新账号');
    await words(page, '绑定手机号').waitFor();
    await submitCode(page, '13900000000'); // registered without a gift
    await nick(page, `${network.name}用户`).waitFor();
    await signOut(page);

    await choose('授权：已注册的账号');
    await nick(page, '社交达人').waitFor();
    await app.close();
  },
);

test('a cancelled sign-in drops the pending action, and a completed one resumes it', async () => {
  const app = await openAccount();
  const { page } = app;
  // This page needs a user, so the sign-in dialog opens first.
  await button(page, '明细').click();
  await label(page, 'acc-btn-login-with-password').click();
  await label(page, 'acc-btn-close').click();
  await label(page, 'acc-btn-close').waitFor({ state: 'detached' });
  await button(page, '设置', true).click();
  await words(page, '账号绑定').waitFor();
  expect(await label(page, 'acc-btn-quit').count()).toBe(0);

  // Binding comes right after the sign-in, without a second press.
  await button(page, /^QQ/).click();
  await answerSignIn(page, people.poor);
  await button(page, '授权：新账号').click();
  await button(page, 'QQ，已绑定').waitFor();
  await app.shoot('account-settings');
  await button(page, '返回').click();
  await nick(page, '月光族').waitFor();
  await app.close();
});

test('nothing of one user is left for the next', async () => {
  const app = await openAccount();
  const { page } = app;
  await app.control.setBalance(people.demo, { tickets: 77_777 });
  await signIn(page);
  await nick(page, '小赞').waitFor();
  await words(page, '77,777').waitFor();
  await app.shoot('account-home');

  await signOut(page);
  await words(page, '游客').waitFor();
  expect(await words(page, '77,777').count()).toBe(0);
  await label(page, 'acc-btn-login').click();
  expect(await label(page, 'acc-txtinput-phonenumber-1').inputValue()).toBe(people.demo);
  await answerSignIn(page, people.celebrity);
  await nick(page, '超级玩家阿泽').waitFor();
  await words(page, '5,000').waitFor();
  expect(await words(page, '77,777').count()).toBe(0);
  await app.close();
});

test('the session survives a restart, also one without a connection', async () => {
  const app = await openAccount();
  const { page, control } = app;
  await control.setTokens({ userSeconds: 600 });
  await signIn(page);
  await nick(page, '小赞').waitFor();
  await restart(page);
  await tab(page, '我的').click();
  await nick(page, '小赞').waitFor();

  // The token expires while the phone has no connection.
  await quit(app);
  await page.clock.setSystemTime(Date.now() + 660_000);
  await control.expireTokens('user');
  const reconnect = await cutServices(app);
  const isRefresh = (request: Request) => Boolean(request.postData()?.includes('refresh_token'));
  await Promise.all([page.waitForEvent('requestfailed', isRefresh), launch(app)]);
  await tab(page, '我的').click();
  await words(page, '游客').waitFor();
  await atRest(page);
  await reconnect();
  await restart(page);
  await tab(page, '我的').click();
  await nick(page, '小赞').waitFor();

  // Only the server's own refusal ends the session.
  await control.expireTokens('user');
  await control.setTokens({ refuseRefresh: true });
  await restart(page);
  await label(page, 'acc-btn-login-with-password').waitFor();
  await label(page, 'acc-btn-close').click();
  await tab(page, '我的').click();
  await label(page, 'acc-btn-login').waitFor();
  await app.close();
});
