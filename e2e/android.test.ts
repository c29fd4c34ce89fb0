import { startApp } from './harness/startApp';
import { button, label, openLink, tab, words } from './harness/steps';

test('as Android, Back closes a dialog, then a screen, and leaves the app when pressed twice', async () => {
  const app = await startApp({ os: 'android' });
  const { page } = app;
  await tab(page, '我的').click();
  await label(page, 'acc-btn-login').click();
  const signIn = label(page, 'acc-btn-login-with-password');
  await signIn.waitFor();
  await app.pressBack();
  await signIn.waitFor({ state: 'detached' });

  await openLink(app, 'lobby/contestlist?sportsId=1');
  await button(page, /巅峰锦标赛/).click();
  await button(page, '创建阵容').waitFor();
  await app.shoot('android-contest');
  await app.pressBack();
  await button(page, '创建阵容').waitFor({ state: 'detached' });
  await app.pressBack();
  await tab(page, '竞赛大厅').waitFor();

  await app.pressBack();
  await words(page, '再按一次退出应用').waitFor();
  await app.pressBack();
  await page.waitForURL(url => url.search === '');
  await app.close();
});
