import type { Page } from 'playwright-core';
import { GuessGameStatus } from '@/foundation/codes/account';
import type { GuessGameDto, PredictionDto, UserPredictionDto } from '@/foundation/records';
import { controlOf } from '../sandbox/controlClient';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import {
  findGuessGame,
  GUESSES,
  ODDS_GAME,
  readGuessBooks,
  readUser,
  TEAM_GAME,
} from './harness/guesses';
import { openSignedIn } from './harness/lineups';
import type { OpenedApp } from './harness/openApp';
import { button, comeBack, label, settle, tab, words } from './harness/steps';

/** Unlike the demo account, this one has no guess games yet. */
const PLAYER = people.networker;

const cards = (page: Page) => page.getByRole('listitem').filter({ visible: true });

async function showGuessGames(page: Page) {
  await tab(page, '我的赛事').click();
  await words(page, /^竞猜$/).click();
}

/** Enters once, on another phone, with the answers that will turn out right. */
async function enterRightly({ sandbox }: OpenedApp, { id = 0, survey }: PredictionDto) {
  const right = await controlOf(sandbox.url).rightAnswers(id);
  const questions = survey?.questions?.map((question, at) => ({
    questionId: question.id,
    userAnswerDtos: [{ answerId: right[at] }],
  }));
  const body = { predictionId: id, entryQuantity: 1, userSurvey: { questions } };
  const player = await playerOf(sandbox.url, PLAYER);
  return player.call<UserPredictionDto>('POST', '/v0/userPredictions', body);
}

async function settleGame({ sandbox }: OpenedApp, id: number) {
  const player = await playerOf(sandbox.url, PLAYER);
  let status = (await player.call<GuessGameDto>('GET', `/v0/prediction/${id}`)).prediction?.status;
  while (status !== GuessGameStatus.RewardEnd) {
    ({ status } = await controlOf(sandbox.url).advancePrediction(id));
  }
}

test('single, odds and combination games are raised, settled and paid out', async () => {
  const app = await openSignedIn(PLAYER);
  const { page, sandbox } = app;
  await controlOf(sandbox.url).setBalance(PLAYER, { tickets: 500, coupons: 0, coins: 0 });
  await showGuessGames(page);
  await words(page, '暂无未开始的比赛').waitFor();
  await app.shoot('my-guesses-empty');

  const single = await findGuessGame(app, TEAM_GAME);
  const odds = await findGuessGame(app, ODDS_GAME);
  const combination = await findGuessGame(app, { title: '今夜全猜中' });
  const games = [single, odds, combination];
  const entries = [];
  for (const game of games) entries.push(await enterRightly(app, game));
  await tab(page, '我的').click();
  await tab(page, '我的赛事').click();

  // The combination's raise is carried out, but its response is lost.
  await page.route(`**${GUESSES}/*/entry/1`, route => route.fetch().then(() => route.abort()));
  const raises = [
    cards(page).filter({ hasText: combination.title }).getByLabel('已参赛1注，加注'),
    label(page, '已参赛1注，加注'),
    cards(page).getByRole('radio', { checked: true }),
  ];
  for (const [done, raise] of raises.entries()) {
    await raise.click();
    await button(page, '确认加注').click();
    await cards(page).filter({ hasText: '2注' }).nth(done).waitFor();
  }
  await app.shoot('my-guesses-upcoming');
  const balance = 500 - 2 * (single.entryFee + odds.entryFee + combination.entryFee);
  for (const game of games) {
    expect(await readGuessBooks(app, game, PLAYER)).toEqual({ entries: 2, balance });
  }

  for (const { id } of games) await settleGame(app, id);
  await comeBack(page);
  await tab(page, '已结束').getByLabel('有新消息').waitFor();
  await tab(page, '已结束').click();
  await label(page, '有新消息').waitFor({ state: 'hidden' });
  const player = await playerOf(sandbox.url, PLAYER);
  const won = [];
  for (const { id } of entries) {
    const entry = await player.call<UserPredictionDto>('GET', `/v0/userPredictions/${id}`);
    expect(entry.rewardAmount).toBeGreaterThan(0);
    await label(page, `赢得${entry.rewardAmount}金币`).waitFor();
    won.push(entry.rewardAmount ?? 0);
  }
  expect((await readGuessBooks(app, single, PLAYER)).balance).toBe(balance);
  expect((await readUser(app, PLAYER)).currentRedeemablePoint).toBeCloseTo(
    won[0] + won[1] + won[2],
  );
  await label(page, '猜对').waitFor();
  await app.shoot('my-guesses-completed');

  await label(page, `赢得${won[0]}金币`).click();
  await label(page, '竞猜获胜').waitFor();
  await words(page, `${won[0]}金币`).waitFor();
  await app.shoot('my-guesses-result');
  await settle(page);
  await label(page, '返回').click();

  await words(page, combination.title ?? '').click();
  await button(page, /答对\s5\s题/).waitFor();
  await app.shoot('my-guesses-combination');
  await button(page, /答对\s5\s题/).click();
  await words(page, /我的排名\s1\//).waitFor();
  await app.shoot('my-guesses-ranking');
  await button(page, /[0-4]题.*次/).click();
  await words(page, 'Q5').waitFor();
  await page.getByRole('img', { name: '答错' }).first().waitFor();
  await app.shoot('my-guesses-comparison');
  await button(page, '关闭').click();
  await words(page, 'Q5').waitFor({ state: 'hidden' });
  await app.close();
});

test('the completed guess games are tried again after a failure, and page to their end', async () => {
  const app = await openSignedIn();
  const { page } = app;
  await showGuessGames(page);
  await cards(page).first().waitFor();
  await page.route(`**${GUESSES}/search*`, route => route.abort(), { times: 1 });
  await tab(page, '已结束').click();
  await button(page, /重试|重新加载/).click();
  await words(page, '结算中').waitFor();
  while (!(await words(page, '没有更多了').isVisible())) {
    await cards(page)
      .last()
      .scrollIntoViewIfNeeded()
      .catch(() => {});
    await page.waitForTimeout(100);
  }
  const asked = (await controlOf(app.sandbox.url).requests())
    .map(({ query }) => decodeURIComponent(query))
    .filter(query => query.includes('predictionStatuses=2,3,4,5,6'));
  expect(asked.map(query => query.match(/pageNo=(\d+)&pageSize=20/)?.[1])).toEqual(['1', '2', '3']);
  await app.close();
});
