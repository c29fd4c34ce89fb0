import path from 'node:path';
import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { root } from '../scripts/webBuild';
import { holdRequest, requestsTo } from './harness/network';
import { startApp, startOnMeTab } from './harness/startApp';
import { button, label, rows, signIn, signOut, submitCode, tab, words } from './harness/steps';

const avatarIn = (page: Page, name: string) => label(page, name).locator('img').getAttribute('src');

test('a new avatar, nick and sex show in the profile and on the tab', async () => {
  const app = await startOnMeTab({ os: 'android' });
  const { page } = app;
  const oldAvatar = await avatarIn(page, '个人信息');
  await button(page, '个人信息').click();
  await button(page, '编辑个人信息').click();
  await button(page, '保存').click();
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
  await button(page, '保存').click();
  await words(page, '成功更改').waitFor();
  await words(page, '三分神射手').waitFor();
  await words(page, /^女$/).waitFor();
  const newAvatar = await avatarIn(page, '查看头像');
  expect(newAvatar).not.toBe(oldAvatar);
  await app.shoot('profile-own');

  await button(page, '返回').click();
  await label(page, 'acc-txt-nick').filter({ hasText: '三分神射手' }).waitFor();
  await label(page, '个人信息').locator(`img[src="${newAvatar}"]`).waitFor({ state: 'attached' });
  await app.close();
});

test('a friend is removed and added again from their profile', async () => {
  const app = await startOnMeTab();
  const { page } = app;
  await button(page, /^消息中心/).click();
  await rows(page, '你的好友申请').getByRole('button').click();
  await button(page, '更多').click();
  await app.shoot('profile-friend-menu');
  await button(page, '删除好友').click();
  await button(page, '确定').click();
  await words(page, '已删除').waitFor();

  const held = await holdRequest(page, '/friendRequests');
  await button(page, '加好友').dblclick();
  held.release();
  await words(page, '添加成功').waitFor();
  await label(page, '已是好友').waitFor();
  expect(await requestsTo(app, '/friendRequests')).toHaveLength(1);
  await app.close();
});

test('a notification leads to its sender and its post, and the post to its writers', async () => {
  const app = await startOnMeTab();
  const { page } = app;
  const avatarOfProfile = () => avatarIn(page, '查看头像');
  await button(page, /^消息中心/).click();
  const reply = rows(page, '回复了').first();
  const sender = await reply.getByRole('button').innerText();
  await button(page, sender).click();
  await words(page, 'TA的参赛胜率').waitFor();
  await words(page, sender).waitFor();
  await button(page, '返回').click();

  // The reply's target is a comment: the link opens the post that holds it.
  await reply.getByRole('link', { name: '谢谢大家！' }).click();
  await words(page, '大家好，请多指教').waitFor();
  await app.shoot('notification-post');
  await button(page, /小赞/).click();
  await words(page, '我的参赛胜率').waitFor();
  const own = await avatarOfProfile();

  await button(page, '返回').click();
  await button(page, /不熬夜的咖啡/).click();
  await words(page, 'TA的参赛胜率').waitFor();
  expect(await avatarOfProfile()).not.toBe(own);
  await app.close();
});

test("a new user claims a friend's code, and both are rewarded", async () => {
  const app = await startOnMeTab({ os: 'android' });
  const { page } = app;
  const tickets = async () => {
    const balance = await words(page, /^点券$/)
      .locator('../..')
      .innerText();
    return Number(balance.replace(/\D/g, ''));
  };

  const friendHad = await tickets();
  await button(page, '邀请好友').click();
  await words(page, '已成功邀请4位好友').waitFor();
  const code = await words(page, /^[A-Z\d]{6}$/).innerText();
  await button(page, '返回').click();
  await signOut(page);

  await label(page, 'acc-btn-login').click();
  await submitCode(page, '13912345678');
  await button(page, '关闭').click();
  const nick = await label(page, 'acc-txt-nick').innerText();
  const had = await tickets();
  await button(page, '输入邀请码').click();
  await label(page, '邀请码').fill('WRONG');
  await button(page, '确认').click();
  await words(page, '点券领取失败').waitFor();
  await label(page, '邀请码').fill(code);
  await button(page, '确认').click();
  await words(page, '领取成功: 获得5券').waitFor();
  await words(page, '小赞').waitFor();
  await app.shoot('invite-accepted');
  await button(page, '返回').click();
  await words(page, new RegExp(`^${had + 5}$`)).waitFor();
  await signOut(page);

  await signIn(page, people.demo);
  await label(page, 'acc-txt-nick').waitFor();
  expect(await tickets()).toBe(friendHad + 5);
  await button(page, '邀请好友').click();
  await button(page, '已成功邀请5位好友').click();
  await button(page, nick).waitFor();
  await app.shoot('invite-record');
  await button(page, nick).click();
  await words(page, '已经加入Zembrix 0天').waitFor();
  await app.close();
});

test("a guest's feedback is kept without a network, and sent once", async () => {
  const app = await startApp();
  const { page, context } = app;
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
  expect((await requestsTo(app, '/feedbacks')).map(({ body }) => body)).toEqual([
    { contactInfo: '', feedbacks: '希望增加排球' },
  ]);
  await app.close();
});
