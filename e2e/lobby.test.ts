import type { Page } from 'playwright-core';
import { atRest } from './harness/atRest';
import { cutServices } from './harness/network';
import { type StartOptions, startApp } from './harness/startApp';
import { answerSignIn, button, restart, tab, words } from './harness/steps';

/** Starts in the lobby and closes the tips for new users. */
async function openLobby(options?: StartOptions) {
  const app = await startApp(options);
  await button(app.page, '新手教程，带你上场').click();
  await button(app.page, '六人阵容，赢累积奖池').click();
  return app;
}

async function backToLobby(page: Page) {
  await button(page, '返回').click();
  await tab(page, '竞赛大厅').waitFor();
}

test('the lobby leads to games, leagues and contests, and remembers what was open', async () => {
  const app = await openLobby();
  const { page } = app;
  await button(page, /未开始/).waitFor();
  await words(page, /^新$/).waitFor();
  await app.shoot('lobby');

  await button(page, '足球', true).click();
  await button(page, '英超', true).waitFor();
  await button(page, '篮球', true).click();
  await button(page, '英超', true).waitFor({ state: 'detached' });
  await atRest(page);
  await button(page, 'NBA', true).click();
  await words(page, '巅峰锦标赛').waitFor();
  await backToLobby(page);
  // The "new" badge is shown only until the user first leaves the lobby.
  await words(page, /^新$/).waitFor({ state: 'detached' });

  await restart(page);
  await button(page, 'NBA', true).waitFor();
  await app.shoot('lobby-open');
  await button(page, /巅峰锦标赛/).click();
  await tab(page, '真实比赛').waitFor();
  await app.close();
});

test("the operator's promotion buttons and banners open their targets", async () => {
  const general = { showLaligaPromotionButton: true, showFIFAWorldCupPromotionButton: true };
  const app = await openLobby({ config: { general } });
  const { page } = app;
  await button(page, '2018世界杯').waitFor();
  await button(page, '西甲').click();
  await button(page, '筛选').waitFor();
  await button(page, '西甲').waitFor();
  await backToLobby(page);

  await page.getByRole('link', { name: '今夜篮球嘉年华' }).first().click();
  await button(page, '筛选').waitFor();
  await button(page, 'NBA').waitFor();
  await app.close();
});

test('without the services the lobby says so, and fills when they are back', async () => {
  const app = await openLobby();
  const { page } = app;
  const reconnect = await cutServices(app);
  await restart(page);
  await button(page, /比分加载失败/).waitFor();
  await app.shoot('lobby-no-network');
  await reconnect();
  await button(page, /赛事加载失败/).click();
  await button(page, /赛事加载失败/).waitFor({ state: 'detached' });
  await button(page, /比分加载失败/).click();
  await button(page, /未开始/).waitFor();
  await app.close();
});

test('a random challenge asks for a league, and creating a contest asks a guest to sign in', async () => {
  const app = await openLobby({ viewport: { width: 320, height: 568 } });
  const { page } = app;

  await button(page, '随机挑战').click();
  await page.getByRole('radio', { name: 'NBA', checked: true }).waitFor();
  await app.shoot('lobby-leagues');
  await backToLobby(page);
  await button(page, '创建自由竞赛').click();
  await answerSignIn(page);
  await words(page, '创建竞赛').waitFor();
  await app.close();
});
