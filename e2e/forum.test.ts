import type { Page } from 'playwright-core';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { editorOf, insertPhoto, openSection } from './harness/forum';
import { startApp } from './harness/startApp';
import {
  answerSignIn,
  button,
  label,
  listEnd,
  openLink,
  rows,
  signIn,
  signOut,
  tab,
  words,
} from './harness/steps';
import { scrollUntil } from './harness/waiting';

async function changeUser(page: Page, phone?: string) {
  await signOut(page);
  if (phone) await signIn(page, phone);
}

const hide = `{
  Object.defineProperty(document, 'hidden', { value: true });
  document.dispatchEvent(new Event('visibilitychange'));
}`;

/**
 * Starts the editor's page anew, as a phone does that needs the memory. The new page is hidden before
 * it has got the draft.
 */
async function losePageOf(page: Page) {
  await page.locator('iframe[title=帖子编辑器]').evaluate(
    (frame: HTMLIFrameElement, script) =>
      new Promise(loaded => {
        frame.onload = loaded;
        frame.srcdoc += script;
      }),
    `<script>${hide}</script>`,
  );
  await editorOf(page).body.locator('img').waitFor();
}

const goBack = (page: Page) => button(page, '返回').click();

async function moderate(page: Page, action: string) {
  await button(page, '管理', true).click();
  await button(page, action, true).click();
  await button(page, '确定').click();
  await words(page, '操作成功').waitFor();
  await button(page, action, true).waitFor({ state: 'hidden' });
}

test('one user writes a post, another replies, and an administrator pins and hides it', async () => {
  const app = await startApp({ user: people.demo });
  const { page } = app;
  await openSection(page, '足球');
  await button(page, '发帖').click();
  const { title, body } = editorOf(page);
  await title.waitFor();
  await app.shoot('forum-editor-empty');
  await button(page, '发布', true).click();
  await words(page, '标题不能为空').waitFor();

  await title.fill('今晚');
  await body.pressSequentially('客队<b>不败</b>就看他');
  for (let step = 0; step < 3; step += 1) await page.keyboard.press('ArrowLeft');
  await insertPhoto(page);
  await insertPhoto(page);
  // The first press joins the lines, the second removes the picture.
  for (let press = 0; press < 2; press += 1) await body.press('Backspace');
  expect(await body.locator('img').count()).toBe(1);
  await body.evaluate(hide);
  for (let loss = 0; loss < 2; loss += 1) await losePageOf(page);
  await title.fill('今晚的冷门门将');
  await body.focus();
  await button(page, '添加图片').click({ delay: 100 });
  await losePageOf(page);
  await button(page, '取消').click();
  expect(await title.inputValue()).toBe('今晚的冷门门将');
  await words(page, '还剩2986个字').waitFor();
  await button(page, '添加标签').click();
  for (const name of ['西甲', '攻略']) await page.getByRole('checkbox', { name }).click();
  await app.shoot('forum-tags');
  await goBack(page);
  await button(page, '移除攻略').click();
  await app.shoot('forum-editor');
  await button(page, '发布', true).dblclick();
  await words(page, '发布成功').waitFor();
  await button(page, '今晚的冷门门将').waitFor();
  expect(await rows(page).filter({ hasText: '今晚的冷门门将' }).count()).toBe(1);
  await goBack(page);

  await changeUser(page);
  await openSection(page, '足球');
  await button(page, '今晚的冷门门将').click();
  await button(page, '查看图片').waitFor();
  expect(await rows(page).first().innerText()).toMatch(/客队<b>不败<\/b>\s+就看他\s+足球\s+西甲/);
  await button(page, '登录后评论').click();
  await answerSignIn(page, people.poor);
  await label(page, '评论内容').fill('  我也选他 ');
  await button(page, '发送').dblclick();
  await words(page, '全部1条评论').waitFor();
  await button(page, '回复', true).click();
  await page.getByPlaceholder('回复 月光族').fill('补充：别忘了看首发');
  await app.shoot('forum-reply');
  await button(page, '发送').click();
  await words(page, '回复 月光族：补充：别忘了看首发').waitFor();
  expect(await button(page, '管理', true).count()).toBe(0);
  await goBack(page);
  await goBack(page);

  await changeUser(page, people.administrator);
  await openSection(page, '足球');
  await button(page, '今晚的冷门门将').click();
  await words(page, '我也选他').click();
  await button(page, '删除评论').click();
  await button(page, '确定').click();
  await words(page, '操作成功').waitFor();
  await moderate(page, '置顶');
  await goBack(page);
  await button(page, /^顶\s*今晚的冷门门将/).click();
  await words(page, '全部1条评论').waitFor();
  expect(await words(page, '我也选他').count()).toBe(0);
  await moderate(page, '删除帖子');
  await goBack(page);
  await button(page, '边后卫').waitFor();
  await words(page, '今晚的冷门门将').waitFor({ state: 'hidden' });
  await app.close();
});

test('the tab sends no request until it is selected, and its lists page to their ends', async () => {
  const app = await startApp();
  const { page, control } = app;
  await words(page, 'NBA').waitFor();
  expect((await control.requests()).filter(({ path }) => path.includes('/forum'))).toEqual([]);

  await control.stub({ path: '/community/api/forum', status: 500, times: 1 });
  await tab(page, '社区').click();
  await button(page, /重试|重新加载/).click();
  await button(page, '新手必看').waitFor();
  await app.shoot('forum-home');
  await scrollUntil(listEnd(page));
  await words(page, '往期｜我的赛季总结').waitFor();

  await openSection(page, '篮球');
  await app.shoot('forum-section');
  await button(page, '新手必看').click();
  await words(page, '全部27条评论').waitFor();
  await app.shoot('forum-post');
  await button(page, '查看图片').click();
  await button(page, '关闭图片').click();
  await scrollUntil(listEnd(page));
  await app.close();
});

test("on Android a link opens the editor, and the back key doesn't lose a half-written post", async () => {
  const context = { permissions: ['clipboard-read', 'clipboard-write'] };
  const app = await startApp({ os: 'android', context });
  const { page } = app;
  await openSection(page, '闲谈');
  expect(await button(page, '发帖', true).count()).toBe(0);

  await openLink(app, 'community/createpost?selectedTags=3&successCallback=x');
  const { body } = editorOf(page);
  await body.waitFor();
  await atRest(page);
  await page.evaluate(() => navigator.clipboard.writeText('一<img src=x>\n二\r\n三'));
  await body.press('ControlOrMeta+V');
  await words(page, '还剩2986个字').waitFor();
  expect(await body.innerHTML()).toBe('一&lt;img src=x&gt;<br>二<br>三');

  await app.pressBack();
  await words(page, '您的大作还未提交').waitFor();
  await app.shoot('forum-leaving');
  await button(page, '接着写').click();
  expect(await body.innerText()).toContain('三');
  await app.pressBack();
  await button(page, '放弃投稿').click();
  await words(page, '精 选 贴').waitFor();
  await app.close();
});
