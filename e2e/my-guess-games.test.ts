import type { Page } from 'playwright-core';
import { GuessGameStatus } from '@/foundation/codes/guessGames';
import type { GuessGameDto, PredictionDto, UserPredictionDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { playerOf } from './harness/entries';
import { findGuessGame, GUESSES, ODDS_GAME, readGuessBooks, TEAM_GAME } from './harness/guesses';
import { loseRequest } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp, startApp } from './harness/startApp';
import { button, comeBack, label, launch, listEnd, rows, tab, words } from './harness/steps';
import { readUser } from './harness/users';
import { scrollUntil } from './harness/waiting';

/** Unlike the demo account, this one has no guess games yet. */
const PLAYER = people.networker;

async function showGuessGames(page: Page) {
  await tab(page, '我的赛事').click();
  await words(page, /^竞猜$/).click();
}

/** Enters once, on another phone, with the answers that will turn out right. */
async function enterWithRightAnswers(app: OpenedApp, { id = 0, survey }: PredictionDto) {
  const right = await app.control.rightAnswers(id);
  const questions = survey?.questions?.map((question, at) => ({
    questionId: question.id,
    userAnswerDtos: [{ answerId: right[at] }],
  }));
  const body = { predictionId: id, entryQuantity: 1, userSurvey: { questions } };
  const player = await playerOf(app.sandbox.url, PLAYER);
  return player.call<UserPredictionDto>('POST', '/v0/userPredictions', body);
}

async function advanceTo(app: OpenedApp, id: number, wanted: number) {
  const player = await playerOf(app.sandbox.url, PLAYER);
  let status = (await player.call<GuessGameDto>('GET', `/v0/prediction/${id}`)).prediction?.status;
  while (status !== wanted) {
    ({ status } = await app.control.advancePrediction(id));
  }
}

test('single, odds and combination games are raised, settled and paid out', async () => {
  const app = await installApp({ user: PLAYER });
  const { page } = app;
  await app.control.setBalance(PLAYER, { tickets: 500, coupons: 0, coins: 0 });
  await launch(app);
  await showGuessGames(page);
  await words(page, '暂无未开始的比赛').waitFor();
  await app.shoot('my-guesses-empty');

  const single = await findGuessGame(app, TEAM_GAME);
  const odds = await findGuessGame(app, ODDS_GAME);
  const combination = await findGuessGame(app, { title: '今夜全猜中' });
  const games = [single, odds, combination];
  const entries = [];
  for (const game of games) entries.push(await enterWithRightAnswers(app, game));
  await tab(page, '我的').click();
  await tab(page, '我的赛事').click();

  // The combination's raise is carried out, but its response is lost.
  await page.route(`**${GUESSES}/*/entry/1`, route => route.fetch().then(() => route.abort()));
  const raises = [
    rows(page).filter({ hasText: combination.title }).getByLabel('已参赛1注，加注'),
    label(page, '已参赛1注，加注'),
    rows(page).getByRole('radio', { checked: true }),
  ];
  for (const [done, raise] of raises.entries()) {
    await raise.click();
    await button(page, '确认加注').click();
    await rows(page).filter({ hasText: '2注' }).nth(done).waitFor();
  }
  await app.shoot('my-guesses-upcoming');
  const balance = 500 - 2 * (single.entryFee + odds.entryFee + combination.entryFee);
  for (const game of games) {
    expect(await readGuessBooks(app, game, PLAYER)).toEqual({ entries: 2, balance });
  }

  // A return shows the started games. The prizes come under the same dot, and show with its press.
  await tab(page, '已结束').click();
  await words(page, '暂无已结束的比赛').waitFor();
  await advanceTo(app, single.id, GuessGameStatus.Started);
  await comeBack(page);
  await tab(page, '已结束').getByLabel('有新消息').waitFor();
  await words(page, '结算中').waitFor();
  for (const { id } of games) await advanceTo(app, id, GuessGameStatus.RewardEnd);
  await tab(page, '已结束').click();
  await label(page, '有新消息').waitFor({ state: 'hidden' });
  const player = await playerOf(app.sandbox.url, PLAYER);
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
  const app = await startApp({ user: people.demo });
  const { page } = app;
  await showGuessGames(page);
  await rows(page).first().waitFor();
  await loseRequest(page, `${GUESSES}/search*`);
  await tab(page, '已结束').click();
  await button(page, /重试|重新加载/).click();
  await words(page, '结算中').waitFor();
  await scrollUntil(listEnd(page), 1500);
  const queries = (await app.control.requests())
    .map(({ query }) => decodeURIComponent(query))
    .filter(query => query.includes('predictionStatuses=2,3,4,5,6'));
  expect(queries.map(query => query.match(/pageNo=(\d+)&pageSize=20/)?.[1])).toEqual([
    '1',
    '2',
    '3',
  ]);
  await app.close();
});
