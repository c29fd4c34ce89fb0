import type { Page } from 'playwright-core';
import { GuessGameRewardStatus } from '@/foundation/codes/guessGames';
import type { GuessGameDto } from '@/foundation/records';
import { people } from '../sandbox/world/seeds';
import { atRest } from './harness/atRest';
import { playerOf } from './harness/entries';
import {
  findGuessGame,
  GUESSES,
  ODDS_GAME,
  openGuessGame,
  readGuessBooks,
  TEAM_GAME,
} from './harness/guesses';
import { loseRequest, loseResponse } from './harness/network';
import type { OpenedApp } from './harness/openApp';
import { installApp, startApp } from './harness/startApp';
import { answerSignIn, button, choice, choices, label, openLink, words } from './harness/steps';
import { payInModal } from './harness/wallet';

const quantity = (page: Page) => label(page, 'acc-txt-number-selector');
const submit = (page: Page) => button(page, /^确认(参赛|加注)$/);
const dialogClosed = (page: Page) => quantity(page).waitFor({ state: 'detached' });

/** Opens a team game and its entry dialog, for two entries on the first answer. */
async function prepareTwoEntries(app: OpenedApp) {
  const { page } = app;
  const game = await findGuessGame(app, TEAM_GAME);
  const before = await readGuessBooks(app, game);
  await openGuessGame(app, game);
  await choices(page).first().click();
  await button(page, / 确认参赛$/).click();
  await label(page, '增加').click();
  const expectEntries = async (entries: number, balance = before.balance) =>
    expect(await readGuessBooks(app, game)).toEqual({
      entries,
      balance: balance - entries * game.entryFee,
    });
  return { page, game, expectEntries, control: app.control };
}

test('a single game is entered and raised to its limit, and pays when it is settled', async () => {
  const app = await installApp({ user: people.demo });
  const { page, game, expectEntries, control } = await prepareTwoEntries(app);
  await submit(page).dblclick();
  await words(page, '已参赛 2注').waitFor();
  await dialogClosed(page);
  await expectEntries(2);
  expect(await choices(page).nth(1).isDisabled()).toBe(true);

  // The dialog's pay button covers the right half of this one.
  await button(page, '加注', true).dblclick({ position: { x: 280, y: 27 } });
  await words(page, '注/ 8').waitFor();
  await quantity(page).fill('8');
  await app.shoot('guess-raise');
  await button(page, '确认加注').click();
  await button(page, '加注已达上限').waitFor();
  await expectEntries(10);

  await label(page, '参赛用户').click();
  await page
    .getByRole('listitem')
    .filter({ hasText: /小赞参赛\s10\s次/ })
    .waitFor();

  for (let step = 0; step < 5; step += 1) await control.advancePrediction(game.id);
  const player = await playerOf(app.sandbox.url);
  const settled = await player.call<GuessGameDto>('GET', `/v0/prediction/${game.id}`);
  const question = settled.prediction?.survey?.questions?.[0];
  const { CompletedWinReward, CompletedNoReward } = GuessGameRewardStatus;
  expect(settled.userPredictions?.[0].rewardStatus?.id).toBe(
    question?.resultAnswerId === question?.answers?.[0].id ? CompletedWinReward : CompletedNoReward,
  );
  await app.close();
});

test('an odds game is entered and raised from its card, which stays in view', async () => {
  const app = await installApp({ user: people.demo });
  const { page } = app;
  const game = await findGuessGame(app, ODDS_GAME, 5);
  const before = await readGuessBooks(app, game);
  await openLink(app, 'lobby/guessgamelist?initialTabIdx=1&initialSportsGroup=5');
  const answer = choices(page).first();
  await answer.click();
  await page.getByRole('radio', { checked: true, includeHidden: true }).waitFor();
  await button(page, '取消').click();
  await dialogClosed(page);
  expect(await answer.isChecked()).toBe(false);

  await answer.click();
  await submit(page).click();
  await answer.getByText('1注').waitFor();
  expect(await choices(page).nth(1).isDisabled()).toBe(true);
  await answer.click();
  await button(page, '确认加注').click();
  await answer.getByText('2注').waitFor();
  await app.shoot('guess-odds-entered');
  expect(await readGuessBooks(app, game)).toEqual({
    entries: 2,
    balance: before.balance - 2 * game.entryFee,
  });

  // Back closes the dialog like its cancel button.
  const later = choices(page).nth(12);
  for (let turn = 0; turn < 4 && !(await later.count()); turn += 1) {
    await choices(page).last().scrollIntoViewIfNeeded();
    await atRest(page);
  }
  const picked = await later.elementHandle();
  await picked?.click();
  await quantity(page).waitFor();
  const place = await picked?.boundingBox();
  await app.pressBack();
  await dialogClosed(page);
  await atRest(page);
  expect(await picked?.isChecked()).toBe(false);
  expect(await picked?.boundingBox()).toEqual(place);
  await app.close();
});

test('a guest who signs in on the way is entered without a second press', async () => {
  const app = await installApp();
  const { page, expectEntries } = await prepareTwoEntries(app);
  await submit(page).click();
  await answerSignIn(page);
  await words(page, '已参赛 2注').waitFor();
  await dialogClosed(page);
  expect(await choices(page).first().isChecked()).toBe(true);
  await expectEntries(2);
  await app.close();
});

test('too few tickets lead to the recharge and back with the quantity kept', async () => {
  const app = await installApp({ user: people.demo });
  const { page, expectEntries, control } = await prepareTwoEntries(app);
  await control.setBalance(people.demo, { tickets: 3, coupons: 0 });
  await submit(page).click();
  await choice(page, /^60点券/).click();
  await expectEntries(0, 3);
  await choice(page, '支付宝').click();
  await payInModal(page);
  expect(await quantity(page).inputValue()).toBe('2');
  await submit(page).click();
  await words(page, '已参赛 2注').waitFor();
  await expectEntries(2, 63);
  await app.close();
});

test('a game that has closed meanwhile charges nothing', async () => {
  const app = await installApp({ user: people.demo });
  const { page, game, expectEntries, control } = await prepareTwoEntries(app);
  await control.advancePrediction(game.id);
  await submit(page).click();
  await words(page, '竞猜已截止').waitFor();
  await app.shoot('guess-closed');
  await button(page, '取消').click();
  await dialogClosed(page);
  await expectEntries(0);
  await app.close();
});

test('a lost response counts as a success only when the entry was made', async () => {
  const app = await installApp({ user: people.demo });
  const { page, expectEntries } = await prepareTwoEntries(app);
  await loseRequest(page, GUESSES);
  await submit(page).click();
  await words(page, /网络连接错误/).waitFor();
  await expectEntries(0);

  await loseResponse(page, GUESSES);
  await submit(page).click();
  await words(page, '参赛成功！').waitFor();
  await words(page, '已参赛 2注').waitFor();
  await expectEntries(2);
  await app.close();
});

test("the lobby's cards lead to a game, and those with odds to their list", async () => {
  const app = await startApp();
  const { page } = app;
  await button(page, /疯狂竞猜/).click();
  await words(page, '起投').waitFor();
  await label(page, '返回').click();
  await button(page, /最终分差是多少？\s*\d/).click();
  await words(page, '已参赛 0注').waitFor();
  await app.close();
});
