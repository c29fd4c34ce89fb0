import path from 'node:path';
import type { Page } from 'playwright-core';
import { controlOf } from '../sandbox/controlClient';
import { people } from '../sandbox/world/seeds';
import { root } from '../scripts/webBuild';
import { type AppOptions, type OpenedApp, openApp } from './harness/openApp';
import {
  button,
  label,
  passIntro,
  settle,
  signIn,
  tab,
  withoutDailyReward,
  words,
} from './harness/steps';

async function openSignedIn(options?: AppOptions) {
  const app = await openApp(options);
  await withoutDailyReward(app);
  await passIntro(app.page);
  await signIn(app.page);
  await label(app.page, 'acc-txt-nick').waitFor();
  return app;
}

async function press(page: Page, name: string | RegExp) {
  await settle(page);
  await button(page, name).click();
}

const sent = async ({ sandbox }: OpenedApp, method: string, end: string) =>
  (await controlOf(sandbox.url).requests()).filter(
    request => request.method === method && request.path.endsWith(end),
  );

const avatarIn = (page: Page, name: string) => label(page, name).locator('img').getAttribute('src');

test('a new avatar, nick and sex show in the profile and on the tab', async () => {
  const app = await openSignedIn({ os: 'android' });
  const { page } = app;
  const oldAvatar = await avatarIn(page, '个人信息');
  await press(page, '个人信息');
  await press(page, '编辑个人信息');
  await press(page, '保存');
  await words(page, '没有任何修改').waitFor();

  await button(page, /^头像/).click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, '从相册中选取').click();
  await (await choosing).setFiles(path.join(root, 'src/assets/icon/nb-basketball.png'));
  await page.locator('img[src^="data:image/jpeg"]').waitFor({ state: 'attached' });
  await label(page, '昵称').fill(' 三分神射手 ');
  await button(page, '性别').click();
  await page.getByRole('radio', { name: '女' }).click();
  await app.shoot('profile-edit');
  await button(page, '关闭', true).click();
  await page.getByRole('radiogroup').waitFor({ state: 'detached' });

  await app.pressBack();
  await words(page, '已修改内容将不做保存').waitFor();
  await button(page, '取消').click();
  await press(page, '保存');
  await words(page, '成功更改').waitFor();
  await words(page, '三分神射手').waitFor();
  await words(page, /^女$/).waitFor();
  const newAvatar = await avatarIn(page, '查看头像');
  expect(newAvatar).not.toBe(oldAvatar);
  await app.shoot('profile-own');

  await press(page, '返回');
  await label(page, 'acc-txt-nick').filter({ hasText: '三分神射手' }).waitFor();
  await label(page, '个人信息').locator(`img[src="${newAvatar}"]`).waitFor({ state: 'attached' });
  await app.close();
});

test('a friend is removed and added again from their profile', async () => {
  const app = await openSignedIn();
  const { page } = app;
  await press(page, /^消息中心/);
  await settle(page);
  await page.getByRole('listitem').filter({ hasText: '你的好友申请' }).getByRole('button').click();
  await press(page, '更多');
  await app.shoot('profile-friend-menu');
  await button(page, '删除好友').click();
  await button(page, '确定').click();
  await words(page, '已删除').waitFor();

  await controlOf(app.sandbox.url).stub({
    method: 'POST',
    path: '/uc/api/friendRequests',
    delay: 500,
  });
  await button(page, '加好友').dblclick();
  await words(page, '添加成功').waitFor();
  await label(page, '已是好友').waitFor();
  expect(await sent(app, 'POST', '/friendRequests')).toHaveLength(1);
  await app.close();
});

test('a notification leads to its sender and its post, and the post to its writers', async () => {
  const app = await openSignedIn();
  const { page } = app;
  const avatarOfProfile = () => avatarIn(page, '查看头像');
  await press(page, /^消息中心/);
  const reply = page.getByRole('listitem').filter({ hasText: '回复了' }).first();
  const sender = await reply.getByRole('button').innerText();
  await press(page, sender);
  await words(page, 'TA的参赛胜率').waitFor();
  await words(page, sender).waitFor();
  await press(page, '返回');

  // The reply's target is a comment: the link opens the post that holds it.
  await settle(page);
  await reply.getByRole('link', { name: '谢谢大家！' }).click();
  await words(page, '大家好，请多指教').waitFor();
  await app.shoot('notification-post');
  await press(page, /小赞/);
  await words(page, '我的参赛胜率').waitFor();
  const own = await avatarOfProfile();

  await press(page, '返回');
  await press(page, /不熬夜的咖啡/);
  await words(page, 'TA的参赛胜率').waitFor();
  expect(await avatarOfProfile()).not.toBe(own);
  await app.close();
});

test("a new user claims a friend's code, and both are rewarded", async () => {
  const app = await openSignedIn({ os: 'android' });
  const { page } = app;
  const tickets = async () => {
    const balance = await words(page, /^点券$/)
      .locator('../..')
      .innerText();
    return Number(balance.replace(/\D/g, ''));
  };
  const signOut = async () => {
    await press(page, /^设置$/);
    await label(page, 'acc-btn-quit').click();
    await button(page, '确定').click();
    await label(page, 'acc-btn-login').waitFor();
  };
  const friendHad = await tickets();
  await press(page, '邀请好友');
  await words(page, '已成功邀请4位好友').waitFor();
  const code = await words(page, /^[A-Z\d]{6}$/).innerText();
  await press(page, '返回');
  await signOut();

  await label(page, 'acc-btn-login').click();
  await label(page, 'acc-txtinput-phonenumber-1').fill('13912345678');
  await label(page, 'acc-btn-vcode').click();
  await label(page, 'acc-txtinput-vcode').fill('123456');
  await label(page, 'acc-btn-login-submit').click();
  await button(page, '关闭').click();
  const nick = await label(page, 'acc-txt-nick').innerText();
  const had = await tickets();
  await press(page, '输入邀请码');
  await label(page, '邀请码').fill('WRONG');
  await button(page, '确认').click();
  await words(page, '点券领取失败').waitFor();
  await label(page, '邀请码').fill(code);
  await button(page, '确认').click();
  await words(page, '领取成功: 获得5券').waitFor();
  await words(page, '小赞').waitFor();
  await app.shoot('invite-accepted');
  await press(page, '返回');
  await words(page, new RegExp(`^${had + 5}$`)).waitFor();
  await signOut();

  await signIn(page, people.demo);
  await label(page, 'acc-txt-nick').waitFor();
  expect(await tickets()).toBe(friendHad + 5);
  await press(page, '邀请好友');
  await press(page, '已成功邀请5位好友');
  await button(page, nick).waitFor();
  await app.shoot('invite-record');
  await press(page, nick);
  await words(page, '已经加入Zembrix 0天').waitFor();
  await app.close();
});

test("a guest's feedback is kept without a network, and sent once", async () => {
  const app = await openApp();
  const { page, context } = app;
  await passIntro(page);
  await tab(page, '我的').click();
  await button(page, '意见反馈').click();
  await label(page, '问题或建议').fill('  ');
  await button(page, '提交').click();
  await words(page, '问题／建议不能为空').waitFor();

  await label(page, '问题或建议').fill(' 希望增加排球 ');
  await context.setOffline(true);
  await button(page, '提交').click();
  await words(page, '请求失败，请重试').waitFor();
  await app.shoot('feedback-offline');
  await context.setOffline(false);
  await button(page, '提交').dblclick();
  await words(page, '提交成功！谢谢您的反馈').waitFor();
  expect((await sent(app, 'POST', '/feedbacks')).map(({ body }) => body)).toEqual([
    { contactInfo: '', feedbacks: '希望增加排球' },
  ]);
  await app.close();
});
