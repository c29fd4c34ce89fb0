import type { Page } from 'playwright-core';
import { controlOf } from '../sandbox/controlClient';
import { type AppOptions, openApp } from './harness/openApp';
import {
  answerSignIn,
  button,
  passIntro,
  settle,
  tab,
  withoutDailyReward,
  words,
} from './harness/steps';

/** The lobby without the tips of the first days. */
async function openLobby(options?: AppOptions, config: object = {}) {
  const app = await openApp(options);
  await controlOf(app.sandbox.url).changeConfig(config);
  await passIntro(app.page);
  await button(app.page, '新手教程，带你上场').click();
  await button(app.page, '六人阵容，赢累积奖池').click();
  return app;
}

async function comeBack(page: Page) {
  await settle(page);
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
  await button(page, 'NBA', true).click();
  await words(page, '巅峰锦标赛').waitFor();
  await comeBack(page);
  // Whoever has seen the lobby knows the news.
  await words(page, /^新$/).waitFor({ state: 'detached' });

  await page.reload();
  await button(page, 'NBA', true).waitFor();
  await app.shoot('lobby-open');
  await button(page, /巅峰锦标赛/).click();
  await tab(page, '真实比赛').waitFor();
  expect(app.errors).toEqual([]);
  await app.close();
});

test('what the operator promotes leads where it says', async () => {
  const general = { showLaligaPromotionButton: true, showFIFAWorldCupPromotionButton: true };
  const app = await openLobby({}, { general });
  const { page } = app;
  await button(page, '2018世界杯').waitFor();
  await button(page, '西甲').click();
  await button(page, '筛选').waitFor();
  await button(page, '西甲').waitFor();
  await comeBack(page);

  await settle(page);
  await page.getByRole('link', { name: '今夜篮球嘉年华' }).first().click();
  await button(page, '筛选').waitFor();
  await button(page, 'NBA').waitFor();
  expect(app.errors).toEqual([]);
  await app.close();
});

test('without the services the lobby says so, and fills when they are back', async () => {
  const app = await openLobby();
  const { page, sandbox } = app;
  const services = `${sandbox.url}/**`;
  await page.route(services, route => route.abort());
  await page.reload();
  await button(page, /比分加载失败/).waitFor();
  await app.shoot('lobby-no-network');
  await page.unroute(services);
  await button(page, /赛事加载失败/).click();
  await button(page, /赛事加载失败/).waitFor({ state: 'detached' });
  await button(page, /比分加载失败/).click();
  await button(page, /未开始/).waitFor();
  expect(app.errors).toEqual([]);
  await app.close();
});

test('a match of two begins with a league, and a contest of one’s own with signing in', async () => {
  const app = await openLobby({ viewport: { width: 320, height: 568 } });
  const { page } = app;
  await withoutDailyReward(app);
  await button(page, '随机挑战').click();
  await page.getByRole('radio', { name: 'NBA', checked: true }).waitFor();
  await app.shoot('lobby-leagues');
  await comeBack(page);
  await button(page, '创建自由竞赛').click();
  await answerSignIn(page);
  await words(page, '创建竞赛').waitFor();
  expect(app.errors).toEqual([]);
  await app.close();
});
