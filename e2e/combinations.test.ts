import type { Page } from 'playwright-core';
import type { GuessGameDto, PredictionDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { playerOf } from './harness/entries';
import { findGuessGame, GUESSES, readGuessBooks } from './harness/guesses';
import { loseRequest, loseResponse } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp, type StartOptions } from './harness/startApp';
import {
  answerSignIn,
  button,
  choices,
  label,
  openLink,
  selectedTab,
  tab,
  words,
} from './harness/steps';

const questionsOf = (game: PredictionDto) => game.survey?.questions ?? [];
const textOf = (game: PredictionDto, at: number) => questionsOf(game)[at].contentZhCn ?? '';

async function openCombination(options: StartOptions) {
  const app = await installApp(options);
  const game = await findGuessGame(app, { title: '今夜全猜中' });
  await openLink(app, `lobby/guessgameinfo?predictionId=${game.id}`);
  await choices(app.page).first().waitFor();
  return { app, page: app.page, game, before: await readGuessBooks(app, game) };
}

/** Picks the first answer of the question at this index, once its page has come to rest. */
async function answer(page: Page, at: number) {
  await selectedTab(page, `第${at + 1}题`).waitFor();
  await atRest(page);
  await choices(page).first().click();
}

async function answerAll(page: Page, game: PredictionDto) {
  for (const at of questionsOf(game).keys()) await answer(page, at);
  await button(page, '确认参赛').waitFor();
}

/** For each question, the index of the answer that the services have saved. */
async function readPicks({ sandbox }: OpenedApp, game: PredictionDto) {
  const player = await playerOf(sandbox.url);
  const { userPredictions } = await player.call<GuessGameDto>('GET', `/v0/prediction/${game.id}`);
  return userPredictions?.[0].userSurvey?.userQuestions?.map(({ userAnswer }, at) =>
    questionsOf(game)[at].answers?.findIndex(({ id }) => id === userAnswer?.[0].answerId),
  );
}

async function changeAnswer(page: Page, game: PredictionDto, at: number) {
  await button(page, textOf(game, at)).click();
  await atRest(page);
  await choices(page).nth(1).click();
  await button(page, '保存').waitFor();
}

test('a combination is answered, entered, raised and edited', async () => {
  const { app, page, game, before } = await openCombination({ user: people.demo, os: 'android' });
  await answer(page, 0);
  await selectedTab(page, '第2题').waitFor();
  await app.shoot('combi-question');

  // After the rules the picker is still on the same question.
  await label(page, '帮助').click();
  await words(page, '如最终名次相同').waitFor();
  await app.shoot('combi-rules');
  await tab(page, '奖励设置').click();
  await words(page, '第 1 名').waitFor();
  await app.shoot('combi-prizes');
  await tab(page, '参赛者').click();
  await label(page, '用户主页').waitFor();
  await app.shoot('combi-members');
  await app.pressBack();
  for (const at of [1, 2, 3, 4]) await answer(page, at);

  await label(page, '增加').click();
  await app.shoot('combi-summary');
  await button(page, '确认参赛').dblclick();
  await words(page, '参赛成功').waitFor();
  await words(page, /^2注$/).waitFor();
  await app.shoot('combi-success');
  const paid = (entries: number) => ({
    entries,
    balance: before.balance - entries * game.entryFee,
  });
  expect(await readGuessBooks(app, game)).toEqual(paid(2));
  await app.pressBack();
  await button(page, '竞猜大厅').click();
  await words(page, game.title ?? '').waitFor();
  await button(page, '竞猜大厅').waitFor({ state: 'hidden' });

  await openLink(app, `lobby/guessgameinfo?predictionId=${game.id}`);
  await button(page, '加注').click();
  await button(page, '确认加注').click();
  await button(page, '加注已达上限').waitFor();
  expect(await readGuessBooks(app, game)).toEqual(paid(3));

  await button(page, '编辑答案').click();
  await changeAnswer(page, game, 4);
  await app.shoot('combi-editing');
  await button(page, '保存').click();
  await words(page, '保存成功').waitFor();
  await button(page, '编辑答案').click();
  await changeAnswer(page, game, 0);
  await button(page, '取消').click();
  await words(page, /^不会$/).waitFor();
  expect(await readPicks(app, game)).toEqual([0, 0, 0, 0, 1]);
  expect(await readGuessBooks(app, game)).toEqual(paid(3));
  await app.close();
});

test('a guest who signs in on the way is entered with the picked answers', async () => {
  const { app, page, game, before } = await openCombination({});
  await answerAll(page, game);
  await button(page, '确认参赛').click();
  await answerSignIn(page);
  await button(page, '分享竞猜').click();
  await words(page, '小赞分享了TA的答卷').waitFor();
  await app.shoot('combi-share');
  expect(await readGuessBooks(app, game)).toEqual({
    entries: 1,
    balance: before.balance - game.entryFee,
  });
  expect(await readPicks(app, game)).toEqual([0, 0, 0, 0, 0]);
  await app.close();
});

test('picks and quantity survive a lack of tickets and lost responses, and are paid once', async () => {
  const { app, page, game, before } = await openCombination({ user: people.demo });
  const { control } = app;
  await answerAll(page, game);
  await label(page, '增加').click();

  await control.setBalance(people.demo, { tickets: 0, coupons: 0 });
  await button(page, '确认参赛').click();
  await words(page, /^充值$/).waitFor();
  await control.setBalance(people.demo, { tickets: before.balance });
  await app.pressBack();

  await loseRequest(page, GUESSES);
  await button(page, '确认参赛').click();
  await words(page, /网络连接错误/).waitFor();

  await loseResponse(page, GUESSES);
  await button(page, '确认参赛').click();
  await button(page, '分享竞猜').waitFor();
  await words(page, /^2注$/).waitFor();
  expect(await readGuessBooks(app, game)).toEqual({
    entries: 2,
    balance: before.balance - 2 * game.entryFee,
  });
  await app.close();
});
